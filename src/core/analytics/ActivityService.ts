import type { ActivityReport, ActivityState } from '#contract/activeTime';
import { deviceEvents } from '../deviceEvents';
import { ApiClient } from '../http/ApiClient';
import { appStore } from '../store/appStore';
import { setActivityState } from '../store/globalActions';
import { IdleTimer } from './IdleTimer';

const IDLE_AFTER_MS = 60_000;
const REPORT_EVERY_MS = 30_000;
/** A longer silence means that the device slept: nobody played meanwhile. */
const LONGEST_GAP_MS = 60_000;
/** After a longer break the child begins a new record. */
const LONGEST_BREAK_MS = 40 * 60_000;
const PATIENCE_MS = 20_000;

/** Measures the child's active time, books it to what is on the screen and reports it. Times are in milliseconds. */
export const ActivityService = new (class ActivityService {
  private isActive = false;
  private activityType = 'other';
  /** The server's record that the next report continues. */
  private activityId: number | null = null;
  /** Booked since the last report. */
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
    // Whoever takes over may have played enough for today.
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

  async sendActivity(now = performance.now(), params?: Record<string, string>): Promise<void> {
    const wasJustChanged = now === this.lastActiveStateChanged;
    // Where nobody plays, the question for the limit doesn't begin to count.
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
      // Refused: the time is lost, and the next report goes on from here.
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
    // Who watches a film doesn't touch it.
    if (this.activityType === 'video' || this.activityType.startsWith('video:'))
      deviceEvents.emit('user:tap', undefined);
    else this.changeActiveState(false);
  }
})();
