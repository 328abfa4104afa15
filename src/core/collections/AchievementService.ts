import { appStore } from '#/core/store/appStore';
import { setSessionAward } from '#/core/store/globalActions';
import type { AchievementRecord } from '#contract/collection';
import { webSocketClient } from '../http/webSocketClient';
import { AchievementApi } from './AchievementApi';

type Announced = Pick<AchievementRecord, 'id'>;

/** Keeps newly earned achievements until the child is back on the dashboard, which counts as having seen them. */
export const AchievementService = new (class AchievementService {
  pendingAchievements: Announced[] = [];

  watch(): void {
    webSocketClient.listen('updateAchievements', ({ newAchievements }) => {
      for (const achievement of newAchievements ?? []) {
        const isKnown = this.isPending(achievement.id);
        // Only numbers, as the id becomes part of an address (`AchievementApi.look`).
        if (Number.isInteger(achievement.id) && !isKnown) this.pendingAchievements.push(achievement);
      }
    });
    webSocketClient.sendRequest('getNewAchievements');
  }

  showAchievements(): void {
    for (const { id } of [...this.pendingAchievements]) {
      // Nothing is lost when this fails: the achievements page lists every achievement.
      this.look(id).catch(() => {});
    }
  }

  look(id: number): Promise<unknown> {
    this.pendingAchievements = this.pendingAchievements.filter(achievement => achievement.id !== id);
    appStore.dispatch(setSessionAward(1, 'achievements'));
    return AchievementApi.look(id);
  }

  loadAchievements(): Promise<AchievementRecord[]> {
    return AchievementApi.getAchievements();
  }

  clearPendingAchievements(): void {
    this.pendingAchievements = [];
  }

  private isPending(id: number): boolean {
    return this.pendingAchievements.some(achievement => achievement.id === id);
  }
})();
