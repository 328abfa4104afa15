import { ApiClient } from '#/core/http/ApiClient';
import { WATCHED } from '#/core/http/requestOptions';
import type { CertificateManagerRecord, CertificateRequestRecord } from '#contract/certificate';

/** Certificates of the logic course. */
export class CertificateManagerApi {
  /** Parts of the answer. Several are asked for by combining their bits. */
  static readonly PART = { CERTIFICATES: 1, PROGRESS: 2, REQUESTS: 4, SET_READ: 8 } as const;

  static async show(params: {
    parts: number;
    targetLessons: number[];
  }): Promise<{ manager: CertificateManagerRecord }> {
    const options = { ...WATCHED, params };
    return (await ApiClient.get<{ manager: CertificateManagerRecord }>('/user/certificate/list.json', options)).data;
  }

  /** The status "error" means that the server has refused the request. */
  static async saveRequest(request: CertificateRequestRecord): Promise<{ status: string }> {
    const address = '/user/certificate/save-request.json';
    return (await ApiClient.post<{ status: string }>(address, request, { ...WATCHED, saveCase: true })).data;
  }
}
