import { useTranslation } from '#/core/language/i18n';
import type { ModalProps } from '#/core/modals/modals';
import { useModalData } from '#/shell/useModalData';
import { FilterModal } from '../FilterModal';
import { AGE_FILTERS, isOffered } from './certificates';

/** Chooses the age whose certificates the tab lists. */
export function AgeFilterVerticalModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const { activeFilter, setFilter } = useModalData<'AgeFilterVerticalModal'>();
  return (
    <FilterModal
      picture={require('../images/certificate-icon-36@opt.png')}
      title={t('personal:certificates.Filter.title')}
      subtitle={t('personal:certificates.Filter.subtitle')}
      options={AGE_FILTERS.filter(isOffered).map(({ id }) => ({
        id,
        title: t(`personal:certificates.CertificateScreen.${id}`),
      }))}
      activeId={activeFilter}
      onSelect={setFilter}
      onClose={onClose}
    />
  );
}
