import type { Answer } from '../http/requestOptions';
import { ActivitiesApi, type ActivityId } from './ActivitiesApi';
import { SIDE_COURSES } from './trainingPath';

/** The server has one list of banned activities for the logic course (`''`), and one for everything else. */
export type Tenant = '' | typeof SIDE_COURSES;

/** The activities that parents have banned for the child. */
export type Bans = Record<Tenant, ReadonlySet<ActivityId>>;

/** First part of the keys of all queries whose answers change when a parent bans an activity. */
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
