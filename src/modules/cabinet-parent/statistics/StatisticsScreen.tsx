import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '#/core/store/appStore';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { useTranslation } from '#/shell/i18n';
import { BLUE, GREEN, GREY, INK } from '../colors';
import { dayOf, formatDay, isToday } from '../dates';
import { ParentZoneTabBar } from '../ParentZoneTabBar';
import { ScrollViewWrapper } from '../ScrollViewWrapper';
import { useReportPage } from '../useReportPage';
import type { TabParams } from '../zoneRoutes';
import { Calendar } from './Calendar';
import { ProgressBlocks } from './ProgressBlocks';
import { ShareKidsSuccess } from './ShareKidsSuccess';
import { TotalProgress } from './TotalProgress';

/** What the child did today, or on any day of the calendar. */
export function StatisticsScreen({ route: { params } }: { route: { params?: TabParams } }) {
  useReportPage('statistics', params?.trigger);
  return (
    <View style={styles.screen}>
      <ScrollViewWrapper
        style={styles.ground}
        topIndent={moderateScale(SPACING.tiny)}
        scrollPaddings={{ paddingBottom: 0 }}
      >
        <Calendar />
        <View style={styles.panel}>
          <DayTitle />
          <ProgressBlocks />
          <TotalProgress />
          <ShareKidsSuccess />
        </View>
      </ScrollViewWrapper>
      <ParentZoneTabBar />
    </View>
  );
}

function DayTitle() {
  const { t } = useTranslation();
  const { date, dailyGoalStates } = useAppSelector(state => state.parentZone.calendarInfo);
  const isAchieved = date && dailyGoalStates.find(state => state.date === dayOf(date))?.isAchieved;
  const title = date && (isToday(date) ? t('personal:calendar.DayInfo.today') : formatDay(date));
  return (
    <View style={styles.day}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={[styles.goal, isAchieved && styles.achieved]}>
        {t(`personal:calendar.DayInfo.${isAchieved ? 'dailyGoalCompleted' : 'dailyGoalNotCompleted'}`)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  ground: { backgroundColor: BLUE },
  panel: {
    flexGrow: 1,
    gap: moderateScale(SPACING.regular),
    paddingHorizontal: moderateScale(SPACING.regular),
    paddingTop: moderateScale(SPACING.regular),
    // The tab bar lies over its end.
    paddingBottom: moderateScale(117),
    borderTopLeftRadius: moderateScale(SPACING.medium),
    borderTopRightRadius: moderateScale(SPACING.medium),
    backgroundColor: 'white',
  },
  day: { gap: moderateScale(SPACING.xtiny) },
  title: { ...textObject('bold', 'big'), color: INK },
  goal: { ...textObject('regular', 'small', 'text'), color: GREY },
  achieved: { color: GREEN },
});
