import { InfoTabsNames } from '#/core/enums';
import { i18n } from '#/core/language/i18n';
import { durationSecondsConverter } from '#/core/utilities/durationSecondsConverter';

export const SECONDS_IN_MINUTE = 60;
export const SECONDS_IN_HOUR = 3600;

/**
 * An activity's time belongs to the first of these categories whose name is in the activity's id:
 * "course:logic:threads:12" is logic.
 */
const SORTED = [InfoTabsNames.LOGIC, InfoTabsNames.GAMES, InfoTabsNames.COURSES] as const;

/** The seconds of each category, from seconds by activity. */
export function getCategoriesTotalDuration(
  durationStats: Record<string, number> | null | undefined,
): Record<InfoTabsNames, number> {
  const totals = { logic: 0, game: 0, course: 0, other: 0 };
  for (const [activity, seconds] of Object.entries(durationStats ?? {})) {
    totals[SORTED.find(name => activity.includes(name)) ?? InfoTabsNames.OTHER] += seconds;
  }
  return totals;
}

/** Such as "45 seconds", "2 minutes" or "1 hr 59 min.", always rounded down. */
export function getDurationText(seconds: number | undefined): string {
  if (seconds === undefined) return '';
  if (seconds > 0 && seconds < SECONDS_IN_MINUTE)
    return i18n.t('personal:StatisticsScreen.seconds', { count: seconds });
  if (seconds < SECONDS_IN_HOUR) {
    return i18n.t('personal:StatisticsScreen.minutes', { count: Math.floor(seconds / SECONDS_IN_MINUTE) });
  }
  return durationSecondsConverter(seconds);
}
