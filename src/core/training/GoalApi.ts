import { ApiClient } from '#/core/http/ApiClient';
import type { RequestOptions } from '#/core/http/requestOptions';
import type { GoalRecord } from '#contract/course';
import { SIDE_COURSES, trainingPath } from './trainingPath';

export class GoalApi {
  static async list(options?: RequestOptions): Promise<GoalRecord[]> {
    const { data } = await ApiClient.get<{ data: GoalRecord[] }>(trainingPath(SIDE_COURSES, '/api/goal'), {
      ...options,
      offlineKey: '@req:DashboardScreenCabinetGoalsList',
      canWait: true,
    });
    return data.data;
  }
}
