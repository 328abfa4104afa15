import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import { useAppSelector } from '#/core/store/appStore';
import { GREEN, GREY, TEXT } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { dayOf, formatDay, isToday } from '../dates';
import { TabPage } from '../TabPage';
import { useFreshNumbers } from '../useFreshNumbers';
import { useReportPage } from '../useReportPage';
import type { TabParams } from '../zoneRoutes';
import { Calendar } from './Calendar';
import { ProgressBlocks } from './ProgressBlocks';
import { ShareKidsSuccess } from './ShareKidsSuccess';
import { TotalProgress } from './TotalProgress';

/** What the child did today, or on any day of the calendar. */
export function StatisticsScreen({ route: { params } }: { route: { params?: TabParams } }) {
  useReportPage('statistics', params?.trigger);
  useFreshNumbers();
  return (
    <TabPage head={<Calendar />}>
      <DayTitle />
      <ProgressBlocks />
      <TotalProgress />
      <ShareKidsSuccess />
    </TabPage>
  );
}

function DayTitle() {
  const { t } = useTranslation();
  const { date, dailyGoalStates } = useAppSelector(state => state.parentZone.calendarInfo);
  // Keeps the place of the rows until the month is loaded.
  if (!date) return <View style={styles.unknown} />;
  const isAchieved = dailyGoalStates.find(state => state.date === dayOf(date))?.isAchieved;
  return (
    <View style={styles.day}>
      <Text role="heading" style={styles.title}>
        {isToday(date) ? t('personal:calendar.DayInfo.today') : formatDay(date)}
      </Text>
      <Text style={[styles.goal, isAchieved && styles.achieved]}>
        {t(`personal:calendar.DayInfo.${isAchieved ? 'dailyGoalCompleted' : 'dailyGoalNotCompleted'}`)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  unknown: { height: moderateScale(51) },
  day: { gap: moderateScale(SPACING.xtiny) },
  title: { ...textObject('bold', 'big'), color: TEXT },
  goal: { ...textObject('regular', 'small', 'text'), color: GREY },
  achieved: { color: GREEN },
});
