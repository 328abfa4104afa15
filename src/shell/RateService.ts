import { NavigationService } from '#/core/navigation/NavigationService';
import { CabinetService } from '#/core/storage/CabinetService';
import { Storage } from '#/core/storage/Storage';
import { deviceInfo } from '#/platform/deviceInfo';
import { askForStoreReview, hasStore } from '#/platform/storePrompt';

export const RATE_TRIGGERS = {
  EVEN_SESSION: 'even_session',
  AWARD_CLOSED: 'collections_closed',
  COMPLETED_TASKS_COUNT: 'tasks_completed',
} as const;

const KEYS = {
  hasPrompted: 'rateAppHasPrompted',
  isBadRateSet: 'androidBadRateWasSet',
  isRateCancelled: 'rateAppWasCancelled',
  lastTasksPrompted: 'androidLastTasksPrompted',
} as const;

const TASKS_BEFORE_FIRST_PROMPT = 8;
const TASKS_BETWEEN_PROMPTS = 12;

/** Decides when the app may ask for a rating, so that it never nags. */
export const RateService = new (class RateService {
  /** The count of completed tasks at the last check on Android; the Android modal reports it. */
  tasksCompleted: number | null = null;
  private hasPrompted = false;
  /** Never ask on Android. The app itself doesn't set this, but obeys it where the device has it stored. */
  private isBadRateSet = false;
  private isRateCancelled = false;

  async configure(): Promise<void> {
    const [hasPrompted, isBadRateSet, isRateCancelled] = await Promise.all([
      Storage.getItem(KEYS.hasPrompted),
      Storage.getItem(KEYS.isBadRateSet),
      Storage.getItem(KEYS.isRateCancelled),
    ]);
    this.hasPrompted = Boolean(hasPrompted);
    this.isBadRateSet = Boolean(isBadRateSet);
    this.isRateCancelled = Boolean(isRateCancelled);
  }

  async isAllowToShowRateModal({ trigger }: { trigger?: string }): Promise<boolean> {
    if (!hasStore || isFamilyBusy()) return false;
    return deviceInfo.platform === 'ios' ? this.isAllowedOnIos(trigger) : this.isAllowedOnAndroid();
  }

  /** Opens the store's own prompt. */
  rate(): void {
    this.setHasPrompted();
    askForStoreReview().catch(() => {
      // The store decides whether it asks at all.
    });
  }

  setHasPrompted(): void {
    this.hasPrompted = true;
    remember(KEYS.hasPrompted, true);
  }

  /** The family has closed the question: on Android it may come again. */
  setIsCancelled(): void {
    this.isRateCancelled = true;
    remember(KEYS.isRateCancelled, true);
  }

  /** The family has agreed to rate the app: on Android the question doesn't come again. */
  setIsItemSelected(): void {
    this.isRateCancelled = false;
    remember(KEYS.isRateCancelled, false);
  }

  private async isAllowedOnIos(trigger: string | undefined): Promise<boolean> {
    if (trigger === RATE_TRIGGERS.COMPLETED_TASKS_COUNT) return false;
    const launches = await CabinetService.getSessionsCount();
    if (isFamilyBusy()) return false;
    const isEven = launches % 2 === 0;
    const isOtherTrigger = trigger !== RATE_TRIGGERS.EVEN_SESSION;
    if (!this.hasPrompted) return (launches > 0 && isEven) || isOtherTrigger;
    if (isEven || isOtherTrigger) this.rate();
    return false;
  }

  private async isAllowedOnAndroid(): Promise<boolean> {
    const [completed, lastPrompted] = await Promise.all([
      CabinetService.getCompletedTasksCount(),
      Storage.getItem<number>(KEYS.lastTasksPrompted),
    ]);
    // A link may have opened a puzzle over the dashboard meanwhile.
    if (isFamilyBusy()) return false;
    this.tasksCompleted = completed;
    const isDue = this.hasPrompted
      ? completed >= (lastPrompted ?? 0) + TASKS_BETWEEN_PROMPTS
      : completed >= TASKS_BEFORE_FIRST_PROMPT;
    if (isDue) remember(KEYS.lastTasksPrompted, completed);
    if (this.isBadRateSet) return false;
    return isDue && (!this.hasPrompted || this.isRateCancelled);
  }
})();

/** Nobody is asked over a puzzle, nor on the grown-ups' upright screens. */
function isFamilyBusy(): boolean {
  return (
    NavigationService.getCurrentRoute()?.name === 'Training' ||
    NavigationService.getCurrentOptions()?.orientationLock === 'portrait'
  );
}

function remember(key: string, value: unknown): void {
  Storage.setItem(key, value).catch(() => {
    // If this fails, the question may come once more.
  });
}
