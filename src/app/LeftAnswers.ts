import { deviceEvents } from '#/core/deviceEvents';
import { ApiClient } from '#/core/http/ApiClient';
import type { PerUserService } from '#/core/storage/Storage';
import { appStore } from '#/core/store/appStore';
import { loadUser } from '#/core/store/authThunks';
import { captureException } from '#/platform/crashReports';

const FIRST_PAUSE_MS = 5000;
const LONGEST_PAUSE_MS = 300_000;

/**
 * Sends the answers to puzzles that the server hasn't judged yet: when their child is loaded, and then again, after
 * ever longer pauses, as long as one is left. Once the server has booked some, their stars and progress are loaded.
 */
export const LeftAnswers = new (class LeftAnswers implements PerUserService {
  private pause = FIRST_PAUSE_MS;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor() {
    ApiClient.subscribe('left', () => this.sendLater());
  }

  async configure(): Promise<void> {
    this.send().catch(captureException);
  }

  reset(): void {
    clearTimeout(this.timer);
    this.timer = undefined;
    this.pause = FIRST_PAUSE_MS;
  }

  private async send(): Promise<void> {
    if (!(await ApiClient.sendLeft())) return;
    this.pause = FIRST_PAUSE_MS;
    await appStore.dispatch(loadUser());
    deviceEvents.emit('refresh-course', undefined);
  }

  private sendLater(): void {
    if (this.timer) return;
    this.timer = setTimeout(() => {
      this.timer = undefined;
      this.configure();
    }, this.pause);
    this.pause = Math.min(2 * this.pause, LONGEST_PAUSE_MS);
  }
})();
