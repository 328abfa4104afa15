import { appStore } from '#/core/store/appStore';
import { getStoreUser } from '#/core/store/selectors';
import { followStars } from '#/core/store/updateUser';
import { DailyAwardApi } from './DailyAwardApi';

/** Claims the award that welcomes a new child. */
export const DailyAwardService = new (class DailyAwardService {
  async getWelcomeAward(): Promise<void> {
    const { data } = await DailyAwardApi.welcomeAward();
    const userId = getStoreUser()?.userId;
    if (!data?.[0]?.isAvailableToAccrue || !userId) return;
    const { starsInAll = 0 } = await DailyAwardApi.updateWelcomeAward(userId);
    appStore.dispatch(followStars(starsInAll));
  }
})();
