import { InfoTabsNames } from '#/core/enums';
import { useZDQuery } from '#/core/http/useZDQuery';
import { useAppSelector } from '#/core/store/appStore';
import { PassingApi } from '#/core/training/PassingApi';
import { SIDE_COURSES } from '#/core/training/trainingPath';
import { getNow, getRange } from '../dates';

/**
 * The puzzles that were finished on the selected day. They are loaded again when the parent comes back from one of
 * them.
 */
export function usePassingsOfDay(type: InfoTabsNames) {
  const date = useAppSelector(state => state.parentZone.calendarInfo.date) ?? getNow();
  const tenant = type === InfoTabsNames.COURSES ? SIDE_COURSES : 'logic';
  const range = getRange(date, 'day');
  const query = useZDQuery(
    {
      queryKey: ['passingsOfDay', tenant, range.from],
      queryFn: () => PassingApi.getStatsByDate(tenant, { ...range, onlyJpeg: true, isFinal: true }),
    },
    true,
  );
  const passings = query.data ?? [];
  return {
    passings,
    withMistakes: passings.filter(({ amountOfMistakes }) => amountOfMistakes > 0),
    withoutMistakes: passings.filter(({ amountOfMistakes }) => amountOfMistakes === 0),
    isLoaded: query.data !== undefined,
    hasFailed: query.isError,
    retry: query.refetch,
  };
}
