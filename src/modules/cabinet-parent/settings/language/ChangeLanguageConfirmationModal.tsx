import { useContext, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SETTING_TYPE, SettingsService } from '#/core/account/SettingsService';
import { Analytics } from '#/core/analytics/Analytics';
import { ParentZoneTriggers, ZBasicButtonSizes, ZBasicButtonTypes } from '#/core/enums';
import { WATCHED } from '#/core/http/requestOptions';
import { i18n, useTranslation } from '#/core/language/i18n';
import { LanguageService } from '#/core/language/LanguageService';
import type { ModalProps } from '#/core/modals/modals';
import { appStore } from '#/core/store/appStore';
import { exitApp } from '#/platform/appExit';
import { captureException } from '#/platform/crashReports';
import { GREY, RED } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZBasicButton } from '#/shared/ZBasicButton';
import { RootContext } from '#/shell/RootContext';
import { useModalData } from '#/shell/useModalData';
import { VerticalModal } from '../../VerticalModal';
import { ModalHead } from '../ModalHead';

/** Another language means other puzzles and voices: the parent hears before the change that nothing is lost. */
export function ChangeLanguageConfirmationModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const { reset } = useContext(RootContext);
  const { locale, soundAvailable } = useModalData<'ChangeLanguageConfirmationModal'>();
  const [needsRestart] = useState(() => LanguageService.needToRestart(locale));
  const [state, setState] = useState<'asking' | 'busy' | 'failed'>('asking');

  const change = async () => {
    setState('busy');
    try {
      await changeLanguage(locale, !soundAvailable);
    } catch (error) {
      captureException(error);
      setState('failed');
      return;
    }
    onClose();
    if (needsRestart) exitApp();
    else reset();
  };

  return (
    <VerticalModal onClose={onClose} style={styles.column}>
      <ModalHead
        isDangerous
        icon={require('../images/warning-36@opt.png')}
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
        type={ZBasicButtonTypes.ATTENTION}
        size={ZBasicButtonSizes.MEDIUM}
        text={t('personal:SettingsScreen.changeLanguage')}
        isLoading={state === 'busy'}
        onButtonPress={change}
      />
      <ZBasicButton
        type={ZBasicButtonTypes.PRIMARY}
        size={ZBasicButtonSizes.MEDIUM}
        text={t('shared:cancel')}
        onButtonPress={onClose}
      />
    </VerticalModal>
  );
}

/** The account comes first: a language that it doesn't know would be gone with the next start. */
async function changeLanguage(locale: string, isSilent: boolean): Promise<void> {
  const startLanguage = i18n.language;
  await SettingsService.saveSettings(
    {
      settingsType: SETTING_TYPE.ACCOUNT_SETTINGS,
      preferLocale: locale,
      locale,
      targetLessons: appStore.getState().auth.user?.targetLessons,
      withProblemsTextsApp: isSilent,
    },
    WATCHED,
  );
  await LanguageService.setLocale(locale);
  Analytics.reportEvent('language_changed', {
    trigger: ParentZoneTriggers.PARENT_ZONE,
    start_language: startLanguage,
    end_language: locale,
  });
}

const styles = StyleSheet.create({
  column: { gap: moderateScale(SPACING.small) },
  hint: { ...textObject('regular', 'small', 'text'), color: GREY, textAlign: 'center' },
  error: { ...textObject('bold', 'small', 'text'), color: RED, textAlign: 'center' },
});
