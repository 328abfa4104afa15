import { logAttributionEvent, setAttributionUser } from '#/platform/attribution';
import { addBreadcrumb, captureException } from '#/platform/crashReports';
import { deviceInfo } from '#/platform/deviceInfo';
import { keyValueStore } from '#/platform/keyValueStore';
import { Storage } from '../storage/Storage';
import { appStore } from '../store/appStore';
import { getStoreUser } from '../store/selectors';
import { AnalyticsService } from './AnalyticsService';

/** "zendry" is our own service, "appsFlyer" the attribution vendor; this build has no second vendor, "firebase". */
export type AnalyticsChannel = 'zendry' | 'firebase' | 'appsFlyer';
type Params = Record<string, unknown>;

const USER_PARAMS = ['tl', 'grade_id', 'goal', 'save_type'];

/** Reports what the child and the parent do. Errors go to the crash reports, never to the caller. */
export const Analytics = new (class Analytics {
  private readonly userParams = new Map<number, Params>();
  /** The events of `reportSessionEvent` since the start, each with the parameters (as JSON) that it has had so far. */
  private readonly sessionEvents = new Map<string, string[]>();

  async reportEvent(
    name: string,
    params: Params = {},
    excludedChannels: AnalyticsChannel[] = [],
    extraUserParams: Params = {},
  ): Promise<void> {
    try {
      if (!excludedChannels.includes('appsFlyer')) {
        const store = deviceInfo.platform === 'ios' ? 'appstore' : 'googleplay';
        logAttributionEvent(name, { ...params, store });
      }
    } catch (error) {
      captureException(error);
    }
    if (excludedChannels.includes('zendry')) return;
    await AnalyticsService.logEvent(name, params, this.getUserParams(extraUserParams)).catch(captureException);
  }

  /** Reports the first time in an installation as `first_<name>`; later times, with `reportAgain`, as `<name>`. */
  async reportDisposableEvent(
    name: string,
    params?: Params,
    reportAgain = false,
    excludedChannels: AnalyticsChannel[] = [],
  ): Promise<void> {
    try {
      if (await keyValueStore.getItem(name)) {
        if (reportAgain) await this.reportEvent(name, params, excludedChannels);
        return;
      }
      await keyValueStore.setItem(name, 'true');
      await this.reportEvent(`first_${name}`, params, excludedChannels);
    } catch (error) {
      captureException(error);
    }
  }

  /** Reports the event only once for each child and each set of parameters. */
  async reportDisposableUserEvent(
    name: string,
    params?: Params,
    excludedChannels: AnalyticsChannel[] = [],
    extraUserParams?: Params,
  ): Promise<void> {
    try {
      const reported = addNew(await Storage.getItem<string[]>(name), params);
      if (!reported) return;
      await Storage.setItem(name, reported);
      await this.reportEvent(name, params, excludedChannels, extraUserParams);
    } catch (error) {
      captureException(error);
    }
  }

  /** Reports the event only once after each start of the app for each set of parameters. */
  async reportSessionEvent(
    name: string,
    params?: Params,
    excludedChannels: AnalyticsChannel[] = [],
    extraUserParams?: Params,
  ): Promise<void> {
    const reported = addNew(this.sessionEvents.get(name), params);
    if (!reported) return;
    this.sessionEvents.set(name, reported);
    await this.reportEvent(name, params, excludedChannels, extraUserParams);
  }

  resetSessionEvents(): void {
    this.sessionEvents.clear();
  }

  /** From now on these parameters go with every event of the user. */
  identify(userId: number, params: Params): void {
    this.userParams.set(userId, { ...this.userParams.get(userId), ...params });
  }

  /** Tells the attribution vendor whose events follow. */
  setUserParams({ id }: { id: string }): void {
    setAttributionUser(id);
  }

  /** Tells the crash reports where the user was. */
  logScreenView(screen: string): void {
    addBreadcrumb('navigation', { screen });
  }

  private getUserParams(extraUserParams: Params): Params {
    const user = getStoreUser();
    if (!user) return {};
    const all: Params = { ...user.getAnalyticsParams(), ...this.userParams.get(user.userId), ...extraUserParams };
    const known = Object.entries(all).filter(([name]) => USER_PARAMS.includes(name));
    const { countryTier } = appStore.getState().global.appConfig ?? {};
    return { ...Object.fromEntries(known), ...(countryTier && { country_tier: countryTier }) };
  }
})();

/** The list with these parameters added, or nothing when the event was already reported with them. */
function addNew(reported: string[] | null | undefined, params: Params | undefined): string[] | null {
  const text = params && JSON.stringify(params);
  if (!reported) return text ? [text] : [];
  return text && !reported.includes(text) ? [...reported, text] : null;
}
