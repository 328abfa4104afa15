import { openServerLink } from '#/core/http/openServerLink';
import { findIssuedCertificate } from '#/core/training/issueCertificate';

/** Opens the child's certificate for a side course outside the app, where it can be printed; tells whether there is one. */
export async function openCertificate(threadId: number): Promise<boolean> {
  const certificate = findIssuedCertificate(threadId);
  if (!certificate) return false;
  certificate.downloadedAt = new Date().toISOString();
  await openServerLink(certificate.url);
  return true;
}
