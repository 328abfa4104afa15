import { AppState, type AppStateStatus } from 'react-native';
import { deviceEvents } from '../deviceEvents';

const DEFAULTS = {
  /** Milliseconds without a tap after which the user counts as idle. */
  idle: 10_000,
  onIdle: undefined as (() => void) | undefined,
  onActive: undefined as (() => void) | undefined,
  onHide: undefined as (() => void) | undefined,
  onShow: undefined as (() => void) | undefined,
  /** When false, a tap stops the countdown without starting a new one. */
  keepTracking: true,
  startAtIdle: false,
  /** Calls `onIdle` again after each further `idle` milliseconds without a tap. */
  recurIdleCall: false,
};

export type IdleTimerSettings = Partial<typeof DEFAULTS>;

/** Tells when somebody begins or stops using the app: by taps, and by the app going to the background and back. */
export class IdleTimer {
  private readonly settings: typeof DEFAULTS;
  private isIdle = false;
  private isVisible = true;
  private countdown: ReturnType<typeof setInterval> | undefined;
  private stops: (() => void)[] = [];

  constructor(settings: IdleTimerSettings) {
    const unknown = Object.keys(settings).find(name => !(name in DEFAULTS));
    if (unknown) throw new Error(`set: Unknown key ${unknown}`);
    this.settings = { ...DEFAULTS, ...settings };
    this.reset();
  }

  start(): this {
    this.stop();
    this.startCountdown();
    this.stops = [deviceEvents.subscribe('user:tap', () => this.handleTap())];
    if (this.settings.onHide || this.settings.onShow) {
      const subscription = AppState.addEventListener('change', state => this.handleAppState(state));
      this.stops.push(() => subscription.remove());
    }
    return this;
  }

  stop(): this {
    clearInterval(this.countdown);
    for (const stop of this.stops) stop();
    this.stops = [];
    return this;
  }

  reset({ idle = this.settings.startAtIdle, visible = !this.settings.startAtIdle } = {}): this {
    this.isIdle = idle;
    this.isVisible = visible;
    return this;
  }

  private startCountdown(): void {
    this.countdown = setInterval(() => {
      if (!this.settings.recurIdleCall) clearInterval(this.countdown);
      this.isIdle = true;
      this.settings.onIdle?.();
    }, this.settings.idle);
  }

  private handleTap(): void {
    if (this.isIdle) {
      this.isIdle = false;
      this.settings.onActive?.();
    }
    clearInterval(this.countdown);
    if (this.settings.keepTracking) this.startCountdown();
  }

  private handleAppState(state: AppStateStatus): void {
    const isVisible = state !== 'background';
    if (isVisible === this.isVisible) return;
    this.isVisible = isVisible;
    if (isVisible) this.settings.onShow?.();
    else this.settings.onHide?.();
  }
}
