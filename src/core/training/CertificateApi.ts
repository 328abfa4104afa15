import { ApiClient } from '#/core/http/ApiClient';
import type { CertificateRecord } from '#contract/certificate';
import { trainingPath } from './trainingPath';

/** Certificates of the side courses. */
export class CertificateApi {
  static async list(params: object = {}, tenant = '', offlineKey?: string): Promise<{ data: CertificateRecord[] }> {
    const address = trainingPath(tenant, '/api/certificate');
    return (await ApiClient.get<{ data: CertificateRecord[] }>(address, { params, offlineKey, canWait: true })).data;
  }
}
