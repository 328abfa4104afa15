import { DashboardService } from './DashboardService';
import { SIDE_COURSES } from './trainingPath';
import { UserCertificateApi } from './UserCertificateApi';

const running = new Map<number, Promise<boolean>>();

/** The certificate that the child already has for a finished side course. */
export function findIssuedCertificate(threadId: number) {
  const certificate = DashboardService.certificates.find(known => known.threadId === threadId);
  return certificate && DashboardService.userCertificates.find(({ certificateId }) => certificateId === certificate.id);
}

async function issue(threadId: number): Promise<boolean> {
  if (DashboardService.certificates.length === 0) await DashboardService.loadCertificates();
  const certificate = DashboardService.certificates.find(known => known.threadId === threadId);
  if (!certificate || findIssuedCertificate(threadId)) return false;
  const issued = await UserCertificateApi.store({ certificateId: certificate.id }, SIDE_COURSES);
  DashboardService.userCertificates = [...DashboardService.userCertificates, issued];
  return true;
}

/** Has the certificate of a finished side course issued, if there is one. Returns true if it is new to the child. */
export function issueCertificate(threadId: number): Promise<boolean> {
  const underWay = running.get(threadId);
  // A second caller waits for the same certificate, but isn't told that it is new: the first caller shows it.
  if (underWay) return underWay.then(() => false);
  const issuing = issue(threadId).finally(() => running.delete(threadId));
  running.set(threadId, issuing);
  return issuing;
}
