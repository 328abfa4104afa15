/*
 * Offers notifications with two ways on, a button that asks for push and a link that declines.
 * Both report the same event with a different `answer` and then call `next` without answers, so
 * the choice isn't passed on to the next step.
 */
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { OtherTriggers } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { askForPush } from '#/shell/askForPush';
import { ContinueButton } from '../ContinueButton';
import { TextLink } from '../TextLink';
import { PageText } from './PageText';
import type { StepProps } from './stepMachine';

export function NotificationScreen({ next }: StepProps) {
  const { t } = useTranslation();

  // The report and `next` sit in the callback, so this page stays until `askForPush` calls back.
  // The callback takes no argument: 'turn_on' tells which button was pressed, not whether
  // permission was granted.
  const turnOn = () =>
    askForPush(OtherTriggers.ONBOARDING, () => {
      Analytics.reportEvent('onb_notification_selected', { answer: 'turn_on' });
      next();
    });
  // Moves on at once, without calling `askForPush`.
  const skip = () => {
    Analytics.reportEvent('onb_notification_selected', { answer: 'not_now' });
    next();
  };

  return (
    <>
      <View style={styles.invitation}>
        <ZImage source={require('../images/bell-114@opt.png')} style={styles.bell} />
        <PageText title={t('start:Ob3Steps.Notifications.title')} />
      </View>
      <View style={styles.answers}>
        <ContinueButton text={t('start:Ob3Steps.Notifications.turnOn')} onPress={turnOn} />
        <TextLink text={t('start:Ob3Steps.Notifications.notNow')} onPress={skip} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  invitation: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: moderateScale(SPACING.medium) },
  bell: { width: moderateScale(114), height: moderateScale(114) },
  answers: { gap: moderateScale(SPACING.regular) },
});
