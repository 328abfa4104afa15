import { ModalService } from '#/core/modals/ModalService';
import { findIssuedCertificate, issueCertificate } from '#/core/training/issueCertificate';
import { captureException } from '#/platform/crashReports';

/**
 * Gives the child the certificate of a finished side course, once. If that fails, the next visit tries again. Who has
 * just solved the last problem (`isFresh`) sees the certificate each time, also after beginning the course anew.
 */
export async function giveCertificate(threadId: number, isFresh = false): Promise<void> {
  try {
    const isNew = await issueCertificate(threadId);
    const isShown = isNew || (isFresh && findIssuedCertificate(threadId));
    if (isShown) ModalService.tryToActivateModal('SideCourseCertificateModal', { threadId });
  } catch (error) {
    captureException(error);
  }
}
