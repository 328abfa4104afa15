import { ApiClient } from '#/core/http/ApiClient';
import type { Source } from '#/core/http/bringOrKept';
import type { RequestOptions } from '#/core/http/requestOptions';
import type { ActivityRecord } from '#contract/course';
import { trainingPath } from './trainingPath';

export type ActivityId = ActivityRecord['id'];

interface BannedActivity {
  activityId: ActivityId;
}

interface ActivityParams {
  type?: string;
  types?: string[];
  targetLesson?: number;
  /** Also lists the activities that the parent has banned. */
  withBanned?: boolean;
}

/** Games, courses and videos, and which of them the parent keeps from the child. */
export class ActivitiesApi {
  static async loadActivities(
    params: ActivityParams = {},
    tenant = '',
    offlineKey?: string,
    source: Source = ApiClient,
  ): Promise<ActivityRecord[]> {
    const { data } = await source.get<{ data: ActivityRecord[] }>(trainingPath(tenant, '/api/activity'), {
      params,
      // Each combination of `types` has an offline copy of its own.
      offlineKey: offlineKey && [offlineKey, ...(params.types ?? [])].join(':'),
    });
    return data.data;
  }

  static async loadBannedActivities(tenant = ''): Promise<BannedActivity[]> {
    const address = trainingPath(tenant, '/api/user/banned-activity');
    return (await ApiClient.get<{ data: BannedActivity[] }>(address)).data.data;
  }

  static async setBannedActivity(
    body: { banned: ActivityId[]; unbanned: ActivityId[] },
    tenant: string,
    options: RequestOptions,
  ): Promise<void> {
    await ApiClient.post(trainingPath(tenant, '/api/user/banned-activity'), body, { ...options, saveCase: true });
  }
}
