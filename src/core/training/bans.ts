import type { Answer } from '../http/requestOptions';
import { ActivitiesApi, type ActivityId } from './ActivitiesApi';
import { SIDE_COURSES } from './trainingPath';

/** The server has a list for the logic course and one for all else. */
export type Tenant = '' | typeof SIDE_COURSES;

/** What parents keep from the child. */
export type Bans = Record<Tenant, ReadonlySet<ActivityId>>;

/** Begins the keys of all queries that change with what parents keep from the child. */
export const OFFER_KEY = 'offer';

export const BANS_KEY = [OFFER_KEY, 'bans'] as const;

export async function loadBans(): Promise<Answer<Bans>> {
  const [logic, others] = await Promise.all([
    ActivitiesApi.loadBannedActivities(),
    ActivitiesApi.loadBannedActivities(SIDE_COURSES),
  ]);
  const toSet = (list: typeof logic) => new Set(list.map(({ activityId }) => activityId));
  return { data: { '': toSet(logic), [SIDE_COURSES]: toSet(others) } };
}
