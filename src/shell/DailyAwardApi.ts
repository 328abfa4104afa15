import { ApiClient } from '#/core/http/ApiClient';

const ADDRESS = '/service/awards/api/user/welcome-award';

export const DailyAwardApi = {
  async welcomeAward(): Promise<{ data?: { isAvailableToAccrue: boolean }[] }> {
    return (await ApiClient.get<{ data?: { isAvailableToAccrue: boolean }[] }>(ADDRESS)).data;
  },

  async updateWelcomeAward(userId: number): Promise<void> {
    await ApiClient.put(`${ADDRESS}/${userId}`);
  },
};
