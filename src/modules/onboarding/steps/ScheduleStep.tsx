/*
 * Asks how often to practise and takes one tap as the answer. The tap is reported to analytics and
 * `next` is called without answers, so the chosen schedule doesn't enter the walk's settings.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { useTranslation } from '#/core/language/i18n';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { OptionSmall } from './OptionSmall';
import { PageText } from './PageText';
import type { StepProps } from './stepMachine';

/**
 * Shown in this order. `analyticsValue` is also the React key of its row, so it must be unique;
 * `text` is just the translation key.
 */
const OPTIONS = [
  { text: 'start:Ob3Steps.Schedule.everyday', analyticsValue: 'everyday' },
  { text: 'start:Ob3Steps.Schedule.threeDays', analyticsValue: '3 times per week' },
  { text: 'start:Ob3Steps.Schedule.twoDays', analyticsValue: '2 times per week' },
  { text: 'start:Ob3Steps.Schedule.later', analyticsValue: 'later' },
] as const;

export function ScheduleStep({ next }: StepProps) {
  const { t } = useTranslation();
  return (
    <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
      <ZImage source={require('../images/calendar-114@opt.png')} style={styles.picture} />
      <PageText title={t('start:Ob3Steps.Schedule.title')} subtitle={t('start:Ob3Steps.Schedule.subtitle')} />
      <View style={styles.answers}>
        {OPTIONS.map(({ text, analyticsValue }) => (
          <OptionSmall
            key={analyticsValue}
            text={t(text)}
            textAlign="center"
            onPress={() => {
              Analytics.reportEvent('onb_schedule_selected', { answer: analyticsValue });
              next();
            }}
          />
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * `flexGrow` lets the content fill a tall screen, where it is centred, and still scroll on a short
 * one. As the page centres its children, `answers` needs `stretch` to get the full width.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: moderateScale(114), height: moderateScale(114), marginBottom: moderateScale(SPACING.small) },
  answers: { alignSelf: 'stretch', gap: moderateScale(SPACING.small) },
});
