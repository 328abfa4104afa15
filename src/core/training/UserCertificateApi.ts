import { UserCertificate } from '#/core/content/Certificate';
import { ApiClient } from '#/core/http/ApiClient';
import type { UserCertificateRecord } from '#contract/certificate';
import { trainingPath } from './trainingPath';

/** Side-course certificates that were issued to the child. */
export class UserCertificateApi {
  static async list(params: object = {}, tenant = '', offlineKey?: string): Promise<{ data: UserCertificateRecord[] }> {
    const address = trainingPath(tenant, '/api/user/certificate');
    return (await ApiClient.get<{ data: UserCertificateRecord[] }>(address, { params, offlineKey, canWait: true }))
      .data;
  }

  static async store(body: { certificateId: number }, tenant = ''): Promise<UserCertificate> {
    const { data } = await ApiClient.post<{ data: UserCertificateRecord; shareLink: string }>(
      trainingPath(tenant, '/api/user/certificate'),
      body,
    );
    return new UserCertificate({ ...data.data, shareLink: data.shareLink });
  }
}
