import type { CertificateManagerRecord } from '#contract/certificate';
import { Certificate, CertificateRequest } from './Certificate';
import { fill } from './fill';

/** The certificates of the logic course, the requests for them and the child's way towards them. */
export class CertificateManager {
  progress = 0;
  certificates: Certificate[] = [];
  tlCertificatesMap: Record<number, Certificate[]> = {};
  requests: CertificateRequest[] = [];
  /** Percent, by age level and then by kind of certificate. */
  progressByTl: CertificateManagerRecord['progressByTl'] = {};

  constructor(record: Partial<CertificateManagerRecord>) {
    fill(this, record);
    this.certificates = (record.certificates ?? []).map(certificate => new Certificate(certificate));
    this.requests = (record.requests ?? []).map(request => new CertificateRequest(request));
    for (const certificate of this.certificates) {
      this.tlCertificatesMap[certificate.targetLesson] ??= [];
      this.tlCertificatesMap[certificate.targetLesson].push(certificate);
    }
  }

  /** The request for a certificate. If there is none, a new one is returned, which isn't added to `requests`. */
  findOrCreateCertificateRequest(certificateId: number): CertificateRequest {
    const existing = this.requests.find(request => request.certificateId === certificateId);
    return existing ?? new CertificateRequest({ certificateId });
  }

  /** Percent to show for the certificate. */
  getProgressByCertificate({ id, targetLesson, kind }: Certificate): number | undefined {
    const own = this.certificates.find(certificate => certificate.id === id);
    return own?.requested || own?.canDoRequest ? 100 : this.progressByTl[targetLesson]?.[kind];
  }
}
