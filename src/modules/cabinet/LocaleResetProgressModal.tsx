import { useTranslation } from '#/core/language/i18n';
import { ModalService } from '#/core/modals/ModalService';
import type { ModalProps } from '#/core/modals/modals';
import { useModalData } from '#/shell/useModalData';
import { LanguageQuestion } from './LanguageQuestion';

/** The first of two questions before the learning language changes. `ResetProgressModal` asks the second one. */
export function LocaleResetProgressModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const { onConfirm } = useModalData<'LocaleResetProgressModal'>();
  return (
    <LanguageQuestion
      onClose={onClose}
      height={220}
      title={t('cabinet:LocaleResetProgressModal.title')}
      subtitle={t('cabinet:LocaleResetProgressModal.subtitle')}
      confirmation={t('cabinet:LocaleResetProgressModal.nextButtonText')}
      onConfirm={close => {
        ModalService.tryToActivateModal('ResetProgressModal', { onConfirm });
        close();
      }}
      cancellation={t('cabinet:LocaleResetProgressModal.cancelButton')}
    />
  );
}
