import { appStore } from '#/core/store/appStore';
import { getStoreUser } from '#/core/store/selectors';
import { updateUser } from '#/core/store/updateUser';
import { DailyAwardApi } from './DailyAwardApi';

/** Claims the award that welcomes a new child. */
export const DailyAwardService = new (class DailyAwardService {
  async getWelcomeAward(): Promise<void> {
    const { data } = await DailyAwardApi.welcomeAward();
    const userId = getStoreUser()?.userId;
    if (!data?.[0]?.isAvailableToAccrue || !userId) return;
    const { stars = 0 } = await DailyAwardApi.updateWelcomeAward(userId);
    const user = getStoreUser();
    // The user in the store was loaded before the award, so its stars are added here.
    if (stars && user) {
      appStore.dispatch(updateUser({ stars: user.stars + stars, starsOnBalance: user.starsOnBalance + stars }));
    }
  }
})();
