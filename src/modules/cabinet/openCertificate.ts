import { openServerLink } from '#/core/http/openServerLink';
import { findIssuedCertificate } from '#/core/training/issueCertificate';

/** Opens the child's certificate for a side course outside the app, where it can be printed and kept. */
export async function openCertificate(threadId: number): Promise<void> {
  const certificate = findIssuedCertificate(threadId);
  if (!certificate) return;
  certificate.downloadedAt = new Date().toISOString();
  await openServerLink(certificate.url);
}
