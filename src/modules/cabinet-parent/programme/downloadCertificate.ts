import { UserService } from '#/core/account/UserService';
import type { Certificate } from '#/core/content/Certificate';
import { getApiUrl } from '#/core/http/ApiService';
import { openServerLink } from '#/core/http/openServerLink';
import { queryClient } from '#/core/http/queryClient';
import { appStore } from '#/core/store/appStore';
import { CertificateManagerApi } from '#/core/training/CertificateManagerApi';
import { DashboardService } from '#/core/training/DashboardService';
import { openIssuedCertificate } from '#/core/training/openIssuedCertificate';
import { saveChildName } from '#/core/training/saveChildName';
import { getSideCertificates, logicCertificatesQuery, sideCertificatesQuery } from './certificates';

/** Makes the main course's certificate out to the name, unless that is done, and opens it outside the app. */
export const downloadLogicCertificate = (certificate: Certificate, name: string): Promise<void> =>
  openServerLink(makeOut(certificate, name));

async function makeOut({ id }: Certificate, name: string): Promise<string> {
  const manager = await queryClient.ensureQueryData(logicCertificatesQuery);
  let request = manager.findOrCreateCertificateRequest(id);
  if (!request.isStatusReadyForDownload()) {
    const { status } = await CertificateManagerApi.saveRequest({ ...request, name });
    if (status === 'error') throw new Error('The server refused the request');
    const renewed = await queryClient.fetchQuery(logicCertificatesQuery);
    request = renewed.findOrCreateCertificateRequest(id);
  }
  if (!request.id) throw new Error('The request has no certificate yet');
  // The browser that opens the file isn't signed in.
  const { token } = await UserService.getUserToken();
  return `${getApiUrl()}/user/certificate/download/${request.id}?a-token=${encodeURIComponent(token)}`;
}

/** Opens the certificate of a side course or the community, made out to the name. */
export async function downloadSideCertificate({ id }: Certificate, name: string): Promise<void> {
  const saving = appStore.dispatch(saveChildName(name));
  const find = () => DashboardService.userCertificates.find(({ certificateId }) => certificateId === id);
  await openIssuedCertificate(saving.then(find));
  queryClient.setQueryData(sideCertificatesQuery.queryKey, getSideCertificates());
}
