import { i18n } from '#/core/language/i18n';
import { ModalService } from '#/core/modals/ModalService';
import { copyText } from '#/platform/clipboard';
import { captureException } from '#/platform/crashReports';
import { shareText } from '#/platform/shareSheet';

/** Hands a link, with what is said about it, to the share sheet. Where there is none, it is copied like any other. */
export async function shareLink(text: string): Promise<void> {
  try {
    if (await shareText(text)) await tellCopied();
  } catch (error) {
    captureException(error);
  }
}

export async function copyLink(link: string): Promise<void> {
  try {
    await copyText(link);
    await tellCopied();
  } catch (error) {
    captureException(error);
  }
}

/** Nobody sees a clipboard. */
const tellCopied = () => ModalService.tryToActivateModal('SuccessVerticalModal', { text: i18n.t('shared:linkCopied') });
