import { ModalService } from '#/core/modals/ModalService';
import { issueCertificate } from '#/core/training/issueCertificate';
import { captureException } from '#/platform/crashReports';

/** Gives the child the certificate of a finished side course, once. If that fails, the next visit tries again. */
export async function giveCertificate(threadId: number): Promise<void> {
  try {
    if (await issueCertificate(threadId)) ModalService.tryToActivateModal('SideCourseCertificateModal', { threadId });
  } catch (error) {
    captureException(error);
  }
}
