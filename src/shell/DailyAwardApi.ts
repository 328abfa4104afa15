import { ApiClient } from '#/core/http/ApiClient';

const ADDRESS = '/service/awards/api/user/welcome-award';

export const DailyAwardApi = {
  async welcomeAward(): Promise<{ data?: { isAvailableToAccrue: boolean }[] }> {
    return (await ApiClient.get<{ data?: { isAvailableToAccrue: boolean }[] }>(ADDRESS)).data;
  },

  /** Answers how many stars the child has got. */
  async updateWelcomeAward(userId: number): Promise<{ stars?: number }> {
    return (await ApiClient.put<{ stars?: number }>(`${ADDRESS}/${userId}`)).data;
  },
};
