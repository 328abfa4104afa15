import { openServerLink } from '#/core/http/openServerLink';
import { DashboardService } from './DashboardService';

type IssuedCertificate = (typeof DashboardService.userCertificates)[number];

/** Opens a child's certificate outside the app, where it can be printed, as soon as the server has issued it. */
export async function openIssuedCertificate(issuing: Promise<IssuedCertificate | undefined>): Promise<void> {
  const link = issuing.then(issued => {
    if (!issued) throw new Error('The certificate was not issued');
    return issued.url;
  });
  await openServerLink(link);
  const opened = await issuing;
  DashboardService.userCertificates = DashboardService.userCertificates.map(known =>
    known === opened ? { ...known, downloadedAt: new Date().toISOString() } : known,
  );
}
