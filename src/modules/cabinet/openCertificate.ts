import { openServerLink } from '#/core/http/openServerLink';
import { findIssuedCertificate } from '#/core/training/issueCertificate';

/** Opens the child's certificate for a side course outside the app, where it can be printed, as soon as it is made out. */
export async function openCertificate(threadId: number, makingOut: Promise<unknown>): Promise<void> {
  const finding = makingOut.then(() => {
    const certificate = findIssuedCertificate(threadId);
    if (!certificate) throw new Error('The certificate was not issued');
    return certificate;
  });
  await openServerLink(finding.then(({ url }) => url));
  (await finding).downloadedAt = new Date().toISOString();
}
