import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { useAppDispatch, useAppSelector } from '#/core/store/appStore';
import { TEXT } from '#/shared/colors';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { Spinner } from '#/shared/Spinner';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { Waiting } from '#/shared/Waiting';
import { ZImage } from '#/shared/ZImage';
import { BLUE } from '../colors';
import { dayOf, formatDay, getNow } from '../dates';
import { capitalize, getDaysInMonth, getWeekDays } from './calendarGrid';
import { fetchCalendarMonthStats, onCalendarDaySelect } from './calendarThunks';
import { SECONDS_IN_MINUTE } from './durations';

/** A month of days: yellow when the child has played, white when selected. */
export function Calendar({ style, ...props }: ViewProps) {
  return (
    <View {...props} style={[styles.calendar, style]}>
      <CalendarHeader />
      <CalendarWeekDays />
      <CalendarDays />
    </View>
  );
}

const ARROWS = {
  previous: { months: -1, image: require('../images/arrow-left-icon-24@opt.png') },
  next: { months: 1, image: require('../images/arrow-right-icon-24@opt.png') },
};

function CalendarHeader() {
  const dispatch = useAppDispatch();
  const { date, isLoading } = useAppSelector(state => state.parentZone.calendarInfo);
  const isSlow = useIsSlow(isLoading && date !== null);
  const shown = date ?? getNow();

  const drawArrow = ({ months, image }: (typeof ARROWS)['next']) => {
    const target = shown.add(months, 'month');
    return (
      <SoundOpacityTouchable
        accessibilityLabel={capitalize(target.format('MMMM YYYY'))}
        style={styles.arrow}
        onPress={() => dispatch(fetchCalendarMonthStats(target))}
      >
        <ZImage source={image} style={styles.arrowIcon} />
      </SoundOpacityTouchable>
    );
  };

  return (
    <View style={styles.header}>
      {drawArrow(ARROWS.previous)}
      <View style={styles.month}>
        <Text role="heading" style={styles.monthName}>
          {capitalize(shown.format('MMMM'))} <Text style={styles.year}>{shown.format('YYYY')}</Text>
        </Text>
        {isSlow && <Spinner size={moderateScale(18)} style={styles.busy} />}
      </View>
      {drawArrow(ARROWS.next)}
    </View>
  );
}

/** Whether a month loads for long enough to show a spinner. */
function useIsSlow(isLoading: boolean): boolean {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setIsSlow(true), 400);
    return () => {
      clearTimeout(timer);
      setIsSlow(false);
    };
  }, [isLoading]);
  return isSlow;
}

function CalendarWeekDays() {
  return (
    <View style={styles.week}>
      {getWeekDays().map((name, day) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two days may share their letters
        <Text key={day} style={styles.weekDay}>
          {name}
        </Text>
      ))}
    </View>
  );
}

function CalendarDays() {
  const dispatch = useAppDispatch();
  const { date, failedDate, dailyActivities } = useAppSelector(state => state.parentZone.calendarInfo);
  const retry = () => dispatch(fetchCalendarMonthStats(failedDate ?? date ?? getNow()));

  if (!date) return <Waiting isOnDark hasFailed={failedDate !== null} onRetry={retry} style={styles.waiting} />;

  // Parents who open the app come by the child's home. A day without a whole minute of play isn't one of the child's.
  const playedDays = dailyActivities.filter(({ duration }) => duration >= SECONDS_IN_MINUTE);
  const activeDays = new Set(playedDays.map(({ date: day }) => day));
  return (
    <View role="radiogroup">
      {getDaysInMonth(date).map(week => (
        <View key={week.find(Boolean)} style={styles.week}>
          {week.map((day, place) => {
            // biome-ignore lint/suspicious/noArrayIndexKey: an empty place is known by nothing else
            if (day === null) return <View key={`empty ${place}`} style={styles.cell} />;
            const dayDate = date.date(day);
            return (
              <CalendarDay
                key={day}
                day={day}
                label={formatDay(dayDate)}
                isSelected={day === date.date()}
                hasActivity={activeDays.has(dayOf(dayDate))}
                onPress={hasActivity => {
                  Analytics.reportEvent('pz_date_pressed', { status: hasActivity ? 'full' : 'empty' });
                  if (day !== date.date()) dispatch(onCalendarDaySelect(dayDate));
                }}
              />
            );
          })}
        </View>
      ))}
      {failedDate && <Waiting isOnDark hasFailed onRetry={retry} />}
    </View>
  );
}

interface DayProps {
  day: number;
  label: string;
  isSelected: boolean;
  hasActivity: boolean;
  onPress: (hasActivity: boolean) => void;
}

function CalendarDay({ day, label, isSelected, hasActivity, onPress }: DayProps) {
  return (
    <SoundOpacityTouchable
      role="radio"
      aria-checked={isSelected}
      accessibilityLabel={label}
      style={styles.cell}
      onPress={() => onPress(hasActivity)}
    >
      <View style={[styles.day, hasActivity && styles.active, isSelected && styles.selected]}>
        <Text style={[styles.number, hasActivity && styles.activeNumber, isSelected && styles.selectedNumber]}>
          {day}
        </Text>
      </View>
      {isSelected && <View style={styles.dot} />}
    </SoundOpacityTouchable>
  );
}

const DAY = moderateScale(30);

const styles = StyleSheet.create({
  // Seven columns of 49 points. On a smaller phone they share its width.
  calendar: { alignSelf: 'center', width: '100%', maxWidth: moderateScale(343), paddingBottom: moderateScale(6) },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  arrow: { alignItems: 'center', justifyContent: 'center', width: moderateScale(49), height: moderateScale(48) },
  arrowIcon: { width: moderateScale(24), height: moderateScale(24) },
  month: { flexDirection: 'row', alignItems: 'center' },
  monthName: { ...textObject('bold', 'regular'), color: 'white' },
  year: { ...textObject('regular', 'regular'), color: 'white' },
  // Beside the month's name, without moving it out of the middle.
  busy: { position: 'absolute', left: '100%', marginLeft: moderateScale(SPACING.tiny) },
  week: { flexDirection: 'row' },
  weekDay: {
    ...textObject('bold', 'tiny'),
    flex: 1,
    paddingVertical: moderateScale(SPACING.tiny),
    color: 'white',
    textAlign: 'center',
  },
  waiting: { height: moderateScale(240) },
  // A press counts in the whole cell of a day, and not beyond it, as the neighbouring days need their whole cells.
  cell: {
    alignItems: 'center',
    justifyContent: 'center',
    width: `${100 / 7}%`,
    height: DAY + moderateScale(18),
    overflow: 'hidden',
  },
  day: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DAY,
    height: DAY,
    borderRadius: moderateScale(SPACING.small),
  },
  active: { backgroundColor: '#FFDF60' },
  selected: { backgroundColor: 'white' },
  number: { ...textObject('bold', 'small'), color: 'white' },
  activeNumber: { color: TEXT },
  selectedNumber: { color: BLUE },
  dot: {
    position: 'absolute',
    bottom: moderateScale(1),
    width: moderateScale(4),
    height: moderateScale(4),
    borderRadius: moderateScale(2),
    backgroundColor: 'white',
  },
});
