import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { ZBasicButtonSizes, ZBasicButtonTypes } from '#/core/enums';
import { i18n, useTranslation } from '#/core/language/i18n';
import type { ModalProps } from '#/core/modals/modals';
import { shuffle } from '#/core/utilities/shuffle';
import { moderateScale, SPACING } from '#/shared/scaling';
import { textObject } from '#/shared/typography';
import { ZBasicButton } from '#/shared/ZBasicButton';
import { ChooseOptions } from './ChooseOptions';
import { VerticalModal } from './VerticalModal';

const OPTIONS = [
  { id: 'contact_with_support', text: () => i18n.t('personal:VerticalParentZoneSurveyModal.option1') },
  { id: 'more_about_app', text: () => i18n.t('personal:VerticalParentZoneSurveyModal.option2') },
  { id: 'change_account_settings', text: () => i18n.t('personal:VerticalParentZoneSurveyModal.option3') },
  { id: 'other', text: () => i18n.t('cabinet:SurveyAnswers.other') },
];

/** Asks parents on their first visit what brought them. */
export function VerticalParentZoneSurveyModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const [options] = useState(() => shuffle(OPTIONS));
  const [answer, setAnswer] = useState<string>();

  useEffect(() => {
    Analytics.reportEvent('parent_zone_showed', { page_name: 'survey' }, ['appsFlyer']);
  }, []);

  const close = () => {
    Analytics.reportEvent('pz_survey_answered', { answer: answer ?? 'no_answer' }, ['appsFlyer']);
    onClose();
  };

  return (
    <VerticalModal title={t('personal:VerticalParentZoneSurveyModal.title')} onClose={close}>
      <ChooseOptions
        options={options}
        selectedOptionId={answer}
        setSelectedOption={setAnswer}
        wrapperStyles={styles.options}
        textStyles={styles.text}
      />
      <ZBasicButton
        type={ZBasicButtonTypes.PRIMARY}
        size={ZBasicButtonSizes.MEDIUM}
        text={t('shared:continue')}
        disabled={!answer}
        onButtonPress={close}
      />
    </VerticalModal>
  );
}

const styles = StyleSheet.create({
  options: { marginBottom: moderateScale(SPACING.regular) },
  text: textObject('regular', 'small', 'text'),
});
