import dayjs from 'dayjs';
import 'dayjs/locale/de';
import { appStore } from '#/core/store/appStore';
import { DailyActivityApi } from '#/core/training/DailyActivityApi';
import { TimeZoneService } from '#/shell/TimeZoneService';
import { getRange } from '../dates';
import { getDaysInMonth } from './calendarGrid';
import { fetchCalendarMonthStats, onCalendarDaySelect } from './calendarThunks';
import { DailyGoalApi } from './DailyGoalApi';

jest.mock('#/platform/crashReports');

const info = () => appStore.getState().parentZone.calendarInfo;
const load = (day: string) => appStore.dispatch(fetchCalendarMonthStats(dayjs.tz(`${day} 21:10`)));

it.each([
  ['Europe/Moscow', '2024-03-15', '2024-02-29 21:00:00', '2024-03-31 20:59:59'],
  ['UTC', '2024-03-15', '2024-03-01 00:00:00', '2024-03-31 23:59:59'],
  // The clocks change within the month.
  ['Europe/Berlin', '2024-03-15', '2024-02-29 23:00:00', '2024-03-31 21:59:59'],
])('a month in %s begins and ends at its midnights', (zone, day, from, to) => {
  TimeZoneService.setTimeZone(zone);
  expect(getRange(dayjs.tz(`${day} 21:10`), 'month')).toEqual({ from, to });
});

it('of two months asked for, the later one shows; one that fails leaves it there', async () => {
  TimeZoneService.setTimeZone('Europe/Berlin');
  const day = (date: string) => ({ date: `${date}T23:30:00Z`, duration: 60, durationStats: { 'game:glade': 60 } });
  const list = jest.spyOn(DailyActivityApi, 'list');
  jest.spyOn(DailyGoalApi, 'loadGoalStates').mockResolvedValue({ data: [] });

  let answerLate = (_: ReturnType<typeof day>[]) => {};
  list.mockReturnValueOnce(new Promise(resolve => (answerLate = resolve)));
  const late = load('2027-02-10');
  list.mockResolvedValueOnce([day('2027-01-09')]);
  await load('2027-01-10');
  answerLate([day('2027-02-09')]);
  await late;
  expect(info()).toMatchObject({ isLoading: false, selectedDayState: { date: '2027-01-10', duration: 60 } });

  list.mockRejectedValueOnce(new Error('No answer'));
  await load('2027-03-31');
  expect(info().date?.format('YYYY-MM-DD')).toBe('2027-01-10');
  expect(info()).toMatchObject({ isLoading: false, dailyActivities: [{ date: '2027-01-10' }] });
  expect(info().failedDate?.month()).toBe(2);

  appStore.dispatch(onCalendarDaySelect(info().date!.date(11)));
  expect(info().selectedDayState).toEqual({ date: '2027-01-11', duration: 0, durationStats: null });

  // A day that is selected while its month loads anew stays.
  list.mockResolvedValueOnce([day('2027-01-11')]);
  const again = load('2027-01-11');
  appStore.dispatch(onCalendarDaySelect(info().date!.date(12)));
  await again;
  expect(info().selectedDayState).toMatchObject({ date: '2027-01-12', duration: 60 });
});

it('weeks begin as the language has it', () => {
  const getFirstWeek = (locale: string) => {
    dayjs.locale(locale);
    return getDaysInMonth(dayjs('2027-08-15'))[0];
  };
  // A Sunday.
  expect(getFirstWeek('de')).toEqual([null, null, null, null, null, null, 1]);
  expect(getFirstWeek('en')).toEqual([1, 2, 3, 4, 5, 6, 7]);
});
