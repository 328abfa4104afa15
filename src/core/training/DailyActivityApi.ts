import { ApiClient } from '#/core/http/ApiClient';
import type { DailyActivity } from '#/core/store/records';

export class DailyActivityApi {
  static async list(params: { from: string; to: string }): Promise<DailyActivity[]> {
    const address = '/service/analytics/api/user/activity/daily';
    return (await ApiClient.get<{ data: DailyActivity[] }>(address, { params })).data.data;
  }
}
