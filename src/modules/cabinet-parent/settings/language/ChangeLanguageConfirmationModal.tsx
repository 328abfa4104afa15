import { useContext, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Choices } from '#/core/account/Choices';
import { Analytics } from '#/core/analytics/Analytics';
import { ParentZoneTriggers, ZBasicButtonSizes, ZBasicButtonTypes } from '#/core/enums';
import { i18n, useTranslation } from '#/core/language/i18n';
import { LanguageService } from '#/core/language/LanguageService';
import type { ModalProps } from '#/core/modals/modals';
import { exitApp } from '#/platform/appExit';
import { GREY, RED } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZBasicButton } from '#/shared/ZBasicButton';
import { RootContext } from '#/shell/RootContext';
import { useModalData } from '#/shell/useModalData';
import { VerticalModal } from '../../VerticalModal';
import { ModalHead } from '../ModalHead';

/**
 * Asks before the language changes, as puzzles and voices change with it. Nothing is lost, so that this doesn't look
 * like a warning.
 */
export function ChangeLanguageConfirmationModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const { reset } = useContext(RootContext);
  const { locale, soundAvailable } = useModalData<'ChangeLanguageConfirmationModal'>();
  const [needsRestart] = useState(() => LanguageService.needToRestart(locale));
  const [state, setState] = useState<'asking' | 'busy' | 'failed'>('asking');

  const change = async () => {
    setState('busy');
    const event = { trigger: ParentZoneTriggers.PARENT_ZONE, start_language: i18n.language, end_language: locale };
    if (!(await LanguageService.setLocale(locale))) {
      setState('failed');
      return;
    }
    Choices.choose('language', locale);
    // Without voices in the new language the child has to read the puzzles, and so needs their texts.
    Choices.choose('puzzleTexts', !soundAvailable);
    Analytics.reportEvent('language_changed', event);
    onClose();
    if (needsRestart) exitApp();
    else reset();
  };

  return (
    <VerticalModal onClose={onClose} style={styles.column}>
      <ModalHead
        icon={LanguageService.getFlagByLocale(locale)}
        title={t('cabinet:LocaleResetProgressModal.title')}
        subtitle={t('cabinet:LocaleResetProgressModal.subtitle')}
      />
      {needsRestart && <Text style={styles.hint}>{t('cabinet:LocaleResetProgressModal.resetHint')}</Text>}
      {state === 'failed' && (
        <Text role="alert" style={styles.error}>
          {t('personal:certificates.Certificate.somethingWentWrong')}
        </Text>
      )}
      <ZBasicButton
        type={ZBasicButtonTypes.PRIMARY}
        size={ZBasicButtonSizes.MEDIUM}
        text={t('personal:SettingsScreen.changeLanguage')}
        isLoading={state === 'busy'}
        onButtonPress={change}
      />
      <ZBasicButton
        type={ZBasicButtonTypes.SECONDARY}
        size={ZBasicButtonSizes.MEDIUM}
        text={t('shared:cancel')}
        onButtonPress={onClose}
      />
    </VerticalModal>
  );
}

const styles = StyleSheet.create({
  column: { gap: moderateScale(SPACING.small) },
  hint: { ...textObject('regular', 'small', 'text'), color: GREY, textAlign: 'center' },
  error: { ...textObject('bold', 'small', 'text'), color: RED, textAlign: 'center' },
});
