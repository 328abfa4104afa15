import { ApiClient } from '#/core/http/ApiClient';
import type { DailyGoalState } from '#/core/store/records';

export const DailyGoalApi = {
  async loadGoalStates(params: { from: string; to: string; types: string[] }): Promise<{ data: DailyGoalState[] }> {
    return (await ApiClient.get<{ data: DailyGoalState[] }>('/service/awards/api/user/daily-goal-state', { params }))
      .data;
  },
};
