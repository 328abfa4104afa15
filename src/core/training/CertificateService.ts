import { Certificate } from '#/core/content/Certificate';
import { CertificateManager } from '#/core/content/CertificateManager';
import type { UserCertificateRecord } from '#contract/certificate';
import { TARGET_LESSON_IDS } from '#contract/targetLessons';
import { CertificateApi } from './CertificateApi';
import { CertificateManagerApi } from './CertificateManagerApi';
import { UserCertificateApi } from './UserCertificateApi';

export const CertificateService = new (class CertificateService {
  async loadCertificateManager(): Promise<CertificateManager> {
    const { CERTIFICATES, PROGRESS, REQUESTS } = CertificateManagerApi.PART;
    const { manager } = await CertificateManagerApi.show({
      parts: CERTIFICATES | PROGRESS | REQUESTS,
      targetLessons: [...TARGET_LESSON_IDS],
    });
    return new CertificateManager(manager);
  }

  async loadSideCertificates(params: object, tenant: string, offlineKey?: string): Promise<Certificate[]> {
    const { data } = await CertificateApi.list(params, tenant, offlineKey);
    return data.map(record => new Certificate(record));
  }

  async loadUserSideCertificate(params: object, tenant: string, offlineKey?: string): Promise<UserCertificateRecord[]> {
    return (await UserCertificateApi.list(params, tenant, offlineKey)).data;
  }
})();
