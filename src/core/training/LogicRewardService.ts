import { Storage } from '#/core/storage/Storage';

const LOGIC_REWARD_STORAGE_KEY = 'LOGIC_REWARD_STORAGE_KEY';

/** Counts the presents that the child has reached in each exercise on this device. */
export const LogicRewardService = new (class LogicRewardService {
  progress: Record<string, number> | null = null;

  async configure(): Promise<void> {
    this.progress = await Storage.getItem(LOGIC_REWARD_STORAGE_KEY);
  }

  reset(): void {
    this.progress = null;
  }

  /** Called when the child's progress is reset. */
  async forget(): Promise<void> {
    this.reset();
    await Storage.removeItem(LOGIC_REWARD_STORAGE_KEY);
  }

  onRewardReceive(exerciseId: string): void {
    this.progress = { ...this.progress, [exerciseId]: (this.progress?.[exerciseId] ?? 0) + 1 };
    this.sync();
  }

  sync(): void {
    Storage.setItem(LOGIC_REWARD_STORAGE_KEY, this.progress).catch(() => {
      // The counts are then only right until the app ends.
    });
  }
})();
