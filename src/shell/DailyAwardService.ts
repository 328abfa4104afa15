import { getStoreUser } from '#/core/store/selectors';
import { DailyAwardApi } from './DailyAwardApi';

/** Claims the award that welcomes a new child. */
class WelcomeAward {
  async getWelcomeAward(): Promise<void> {
    const { data } = await DailyAwardApi.welcomeAward();
    const userId = getStoreUser()?.userId;
    if (data?.[0]?.isAvailableToAccrue && userId) await DailyAwardApi.updateWelcomeAward(userId);
  }
}

export const DailyAwardService = new WelcomeAward();
