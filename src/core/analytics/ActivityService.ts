import type { ActivityReport, ActivityState } from '#contract/activeTime';
import { deviceEvents } from '../deviceEvents';
import { ApiClient } from '../http/ApiClient';
import { appStore } from '../store/appStore';
import { setActivityState } from '../store/globalActions';
import { IdleTimer } from './IdleTimer';

const IDLE_AFTER_MS = 60_000;
const REPORT_EVERY_MS = 30_000;
/** A longer gap between two measurements means that the device slept. It isn't counted as play. */
const LONGEST_GAP_MS = 60_000;
/** When the child comes back after a longer break, the reports go to a new record on the server. */
const LONGEST_BREAK_MS = 40 * 60_000;
const PATIENCE_MS = 20_000;

/** Measures the child's active time, books it to what is on the screen and reports it. Times are in milliseconds. */
export const ActivityService = new (class ActivityService {
  private isActive = false;
  private activityType = 'other';
  /** The server's record that the next report continues. */
  private activityId: number | null = null;
  /** Milliseconds since the last report, by activity. */
  private durationsByType: Record<string, number> = {};
  private lastActiveStateChanged = 0;
  private lastTimeTracked = 0;
  private lastActivitySend = 0;
  private interval: ReturnType<typeof setInterval> | undefined;
  private readonly idleTimer = new IdleTimer({
    idle: IDLE_AFTER_MS,
    onIdle: () => this.handleIdle(),
    onActive: () => this.changeActiveState(true),
    onShow: () => this.changeActiveState(true),
    onHide: () => this.changeActiveState(false),
  });

  /** Begins a new record for the child who was just loaded. */
  init(): void {
    this.beginRecord();
    // When another child takes over, the measuring goes on and `changeActiveState` reports nothing. But only the answer
    // to a report tells whether this child has used up the daily limit.
    if (this.isActive && !appStore.getState().global.activityState) this.sendActivity();
    this.changeActiveState(true);
    this.idleTimer.start();
  }

  destroy(): void {
    this.changeActiveState(false);
    this.idleTimer.stop().reset();
  }

  setActivityType(type: string | undefined): void {
    this.trackTime();
    this.activityType = type || 'other';
  }

  /** Reports the time since the last report. The answer tells whether the child has used up the daily limit. */
  async sendActivity(now = performance.now(), params?: Record<string, string>): Promise<void> {
    const wasJustChanged = now === this.lastActiveStateChanged;
    // After so long without a report the device has slept, and the measuring begins anew. While nobody plays it must
    // not begin: then this call only asks for the daily limit.
    if (this.isActive && !wasJustChanged && now - this.lastActivitySend > LONGEST_GAP_MS) {
      this.isActive = false;
      this.durationsByType = {};
      await this.changeActiveState(true, params);
      return;
    }
    this.trackTime(now);
    const durations = Object.entries(this.durationsByType);
    const report: ActivityReport = {
      id: this.activityId,
      duration: Math.trunc(durations.reduce((sum, [, duration]) => sum + duration, 0)),
      durationsByType: Object.fromEntries(durations.map(([type, duration]) => [type, Math.trunc(duration)])),
      isDiffDuration: true,
    };
    this.lastActivitySend = now;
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

  private trackTime(now = performance.now()): void {
    const delta = now - this.lastTimeTracked;
    if (delta > LONGEST_GAP_MS) return;
    this.lastTimeTracked = now;
    this.durationsByType[this.activityType] = (this.durationsByType[this.activityType] ?? 0) + delta;
  }

  private async changeActiveState(isActive: boolean, params?: Record<string, string>): Promise<void> {
    if (isActive === this.isActive) return;
    const now = performance.now();
    const isAfterBreak = this.lastActiveStateChanged > 0 && now - this.lastActiveStateChanged > LONGEST_BREAK_MS;
    if (isActive && isAfterBreak) this.beginRecord();
    clearInterval(this.interval);
    if (isActive) {
      this.lastTimeTracked = now;
      this.interval = setInterval(() => this.sendActivity(), REPORT_EVERY_MS);
    }
    this.lastActiveStateChanged = now;
    this.isActive = isActive;
    await this.sendActivity(now, params);
  }

  private beginRecord(): void {
    this.activityId = null;
    this.durationsByType = {};
  }

  private handleIdle(): void {
    // A child who watches a film doesn't touch the screen, but isn't idle. This event restarts the idle timer.
    if (this.activityType === 'video' || this.activityType.startsWith('video:'))
      deviceEvents.emit('user:tap', undefined);
    else this.changeActiveState(false);
  }
})();
