import { i18n } from '#/core/language/i18n';
import { ModalService } from '#/core/modals/ModalService';
import { copyText } from '#/platform/clipboard';
import { captureException } from '#/platform/crashReports';
import { shareText } from '#/platform/shareSheet';

/** Hands a text with a link to the share sheet. Devices without one copy the text, and the parent is told so. */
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

/** Copying shows nothing by itself, so a modal tells that the link was copied. */
const tellCopied = () => ModalService.tryToActivateModal('SuccessVerticalModal', { text: i18n.t('shared:linkCopied') });
