import type { Answer } from '../http/requestOptions';
import { ActivitiesApi, type ActivityId } from './ActivitiesApi';
import { SIDE_COURSES } from './trainingPath';

/** The server has a list for the logic course and one for all else. */
export type Tenant = '' | typeof SIDE_COURSES;

/** What parents keep from the child. */
export type Bans = Record<Tenant, ReadonlySet<ActivityId>>;

export const BANS_KEY = ['bans'] as const;

export async function loadBans(): Promise<Answer<Bans>> {
  const [logic, others] = await Promise.all([
    ActivitiesApi.loadBannedActivities(),
    ActivitiesApi.loadBannedActivities(SIDE_COURSES),
  ]);
  const toSet = (list: typeof logic) => new Set(list.map(({ activityId }) => activityId));
  return { data: { '': toSet(logic), [SIDE_COURSES]: toSet(others) } };
}
