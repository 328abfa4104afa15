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

/** Reports what the child and the parent do. Nothing here ever fails towards its caller. */
export const Analytics = new (class Analytics {
  private readonly userParams = new Map<number, Params>();
  /** By event: the parameters it was already reported with since the last start. */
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

  /** Once per installation, as "first_" and the name; later, if asked to, under its own name. */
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

  /** Once per child and set of parameters. */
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

  /** Once per start of the app and set of parameters. */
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
