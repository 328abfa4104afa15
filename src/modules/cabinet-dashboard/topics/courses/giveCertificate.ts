import { ModalService } from '#/core/modals/ModalService';
import { issueCertificate } from '#/core/training/issueCertificate';
import { captureException } from '#/platform/crashReports';

/** Whoever has finished a side course is given its certificate, once. What fails is tried again with the next visit. */
export async function giveCertificate(threadId: number): Promise<void> {
  try {
    if (await issueCertificate(threadId)) ModalService.tryToActivateModal('SideCourseCertificateModal', { threadId });
  } catch (error) {
    captureException(error);
  }
}
