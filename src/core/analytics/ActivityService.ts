import { AppState } from 'react-native';
import type { ActivityReport, ActivityState } from '#contract/activeTime';
import { deviceEvents } from '../deviceEvents';
import { ApiClient } from '../http/ApiClient';
import { appStore } from '../store/appStore';
import { setActivityState } from '../store/globalActions';

/** Time counts for so long after a touch. */
const IDLE_AFTER_MS = 60_000;
const REPORT_EVERY_MS = 30_000;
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
  private activeUntil = 0;
  private trackedUntil = 0;
  private interval: ReturnType<typeof setInterval> | undefined;
  private stops: (() => void)[] = [];

  /** Called whenever a child's profile is loaded. Another child gets a record of its own. */
  init(userId: number): void {
    if (userId !== this.userId) {
      this.userId = userId;
      this.activityId = null;
      this.activeUntil = 0;
      this.durationsByType = {};
    }
    // Only the answer to a report tells whether this child has used up the daily limit.
    if (!appStore.getState().global.activityState) this.sendActivity();
    if (this.stops.length > 0) return;
    const subscription = AppState.addEventListener('change', state => state === 'background' && this.rest());
    this.stops = [deviceEvents.subscribe('user:tap', () => this.handleTap()), () => subscription.remove()];
  }

  destroy(): void {
    this.rest();
    for (const stop of this.stops) stop();
    this.stops = [];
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
    const played = Math.max(0, Math.min(now, this.activeUntil) - this.trackedUntil);
    this.trackedUntil = now;
    this.durationsByType[this.activityType] = (this.durationsByType[this.activityType] ?? 0) + played;
  }

  private handleTap(): void {
    // Nobody touches an app that can't be seen, but a film may still be playing in it.
    if (AppState.currentState === 'background') return;
    this.trackTime();
    const now = this.trackedUntil;
    const wasActive = now < this.activeUntil;
    if (now - this.activeUntil > LONGEST_BREAK_MS) this.activityId = null;
    this.activeUntil = now + IDLE_AFTER_MS;
    if (wasActive) return;
    this.sendActivity();
    clearInterval(this.interval);
    this.interval = setInterval(() => {
      this.sendActivity();
      if (this.trackedUntil >= this.activeUntil) clearInterval(this.interval);
    }, REPORT_EVERY_MS);
  }

  /** The child has left the app: time counts again from the next touch. */
  private rest(): void {
    clearInterval(this.interval);
    if (this.trackedUntil >= this.activeUntil) return;
    this.sendActivity();
    this.activeUntil = this.trackedUntil;
  }
})();
