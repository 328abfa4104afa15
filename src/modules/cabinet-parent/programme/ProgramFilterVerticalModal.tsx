import { useEffect } from 'react';
import { Analytics } from '#/core/analytics/Analytics';
import { CONFIG } from '#/core/config/ageLevels';
import { useTranslation } from '#/core/language/i18n';
import { ModalService } from '#/core/modals/ModalService';
import type { ModalProps } from '#/core/modals/modals';
import { useAppDispatch, useAppSelector } from '#/core/store/appStore';
import { setTl } from '#/core/store/courseThunks';
import { useModalData } from '#/shell/useModalData';
import { FilterModal } from '../FilterModal';

/** Chooses the child's age, which decides what the whole app offers. */
export function ProgramFilterVerticalModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const { trigger } = useModalData<'ProgramFilterVerticalModal'>();
  const dispatch = useAppDispatch();
  const tl = useAppSelector(state => state.course.tl);

  useEffect(() => {
    Analytics.reportEvent('change_age_showed', { trigger }, ['appsFlyer']);
  }, [trigger]);

  const select = (chosen: number) => {
    Analytics.reportEvent('age_changed', { trigger, start_age: tl, end_age: chosen }, ['appsFlyer']);
    dispatch(setTl(chosen, 1));
    // This notice waits in the queue of modals until `ProgramFilterVerticalModal` has closed.
    ModalService.tryToActivateModal('SuccessVerticalModal', { text: t('personal:AgeFilter.programChanged') });
  };

  return (
    <FilterModal
      picture={require('../images/book-icon-36@opt.png')}
      title={t('personal:AgeFilter.title')}
      subtitle={t('personal:AgeFilter.subtitle')}
      options={CONFIG.filter(level => level.isVisible()).map(level => ({ id: level.tl, title: level.title(t) }))}
      activeId={tl}
      onSelect={select}
      onClose={onClose}
    />
  );
}
