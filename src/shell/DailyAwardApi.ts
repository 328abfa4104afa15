import { ApiClient } from '#/core/http/ApiClient';

const ADDRESS = '/service/awards/api/user/welcome-award';

export const DailyAwardApi = {
  async welcomeAward(): Promise<{ data?: { isAvailableToAccrue: boolean }[] }> {
    return (await ApiClient.get<{ data?: { isAvailableToAccrue: boolean }[] }>(ADDRESS, { canWait: true })).data;
  },

  /** Answers how many stars the child has now, unless it had got the award before. */
  async updateWelcomeAward(userId: number): Promise<{ starsInAll?: number }> {
    return (await ApiClient.put<{ starsInAll?: number }>(`${ADDRESS}/${userId}`)).data;
  },
};
