import { AppState } from 'react-native';
import type { ActivityReport, ActivityState } from '#contract/activeTime';
import { ApiClient } from '../http/ApiClient';
import { appStore } from '../store/appStore';
import { setActivityState } from '../store/globalActions';
import { IdleTimer } from './IdleTimer';

/** Time counts for so long after a touch. */
const IDLE_AFTER_MS = 60_000;
const REPORT_EVERY_MS = 30_000;
/** A longer gap between two measurements means that the device slept. */
const LONGEST_GAP_MS = 60_000;
/** When the child comes back after a longer break, the reports go to a new record on the server. */
const LONGEST_BREAK_MS = 40 * 60_000;
const PATIENCE_MS = 20_000;

/**
 * Measures how long the child plays, books it to what is on the screen and reports it. Only the child begins a minute:
 * by a touch, or by a film, which counts as one while it plays. Times are in milliseconds.
 */
export const ActivityService = new (class ActivityService {
  private userId = 0;
  private activityType = 'other';
  /** The server's record that the next report continues. */
  private activityId: number | null = null;
  /** Milliseconds since the last report, by activity. */
  private durationsByType: Record<string, number> = {};
  private isActive = false;
  private lastActiveStateChanged = 0;
  private lastTimeTracked = 0;
  private interval: ReturnType<typeof setInterval> | undefined;
  private readonly idleTimer = new IdleTimer({
    idle: IDLE_AFTER_MS,
    onActive: () => this.changeActiveState(true),
    onIdle: () => this.changeActiveState(false),
    onHide: () => this.rest(false),
    onShow: () => this.rest(true),
  });

  /** Called whenever a child's profile is loaded. Another child gets a record of its own. */
  init(userId: number): void {
    if (userId !== this.userId) {
      this.userId = userId;
      this.activityId = null;
      // The time since the last report was another child's.
      this.isActive = false;
      this.durationsByType = {};
      clearInterval(this.interval);
      this.idleTimer.reset({ idle: true, visible: true }).start();
    }
    // Only the answer to a report tells whether this child has used up the daily limit.
    if (!appStore.getState().global.activityState) this.sendActivity();
  }

  destroy(): void {
    this.rest(true);
    this.idleTimer.stop();
    this.userId = 0;
  }

  setActivityType(type: string | undefined): void {
    this.trackTime();
    this.activityType = type || 'other';
  }

  /** Reports the time since the last report. The answer tells whether the child has used up the daily limit. */
  async sendActivity(params?: Record<string, string>): Promise<void> {
    this.trackTime();
    const durations = Object.entries(this.durationsByType);
    const report: ActivityReport = {
      id: this.activityId,
      duration: Math.trunc(durations.reduce((sum, [, duration]) => sum + duration, 0)),
      durationsByType: Object.fromEntries(durations.map(([type, duration]) => [type, Math.trunc(duration)])),
      isDiffDuration: true,
    };
    this.durationsByType = {};
    await this.post(report, params);
  }

  private async post(report: ActivityReport, params?: Record<string, string>): Promise<void> {
    try {
      const { data } = await ApiClient.post<{ id: number; state?: ActivityState }>(
        '/service/analytics/api/activity',
        report,
        { saveCase: true, params, timeout: PATIENCE_MS, retries: 0, outlivesPage: true },
      );
      this.activityId = data.id;
      appStore.dispatch(setActivityState(data.state ?? ''));
    } catch {
      // The time in this report is lost. The next report counts from here.
    }
  }

  private trackTime(): void {
    const now = performance.now();
    const delta = now - this.lastTimeTracked;
    this.lastTimeTracked = now;
    const played = this.isActive && delta <= LONGEST_GAP_MS ? delta : 0;
    this.durationsByType[this.activityType] = (this.durationsByType[this.activityType] ?? 0) + played;
  }

  private changeActiveState(isActive: boolean): void {
    // Nobody touches an app that can't be seen, but a film may still be playing in it.
    if (isActive === this.isActive || (isActive && AppState.currentState === 'background')) return;
    this.trackTime();
    const now = this.lastTimeTracked;
    if (isActive && now - this.lastActiveStateChanged > LONGEST_BREAK_MS) this.activityId = null;
    this.lastActiveStateChanged = now;
    this.isActive = isActive;
    clearInterval(this.interval);
    if (isActive) this.interval = setInterval(() => this.sendActivity(), REPORT_EVERY_MS);
    this.sendActivity();
  }

  /** Time counts again from the next touch. */
  private rest(isVisible: boolean): void {
    this.changeActiveState(false);
    this.idleTimer.reset({ idle: true, visible: isVisible });
  }
})();
