import { GlobalApi } from '#/core/http/GlobalApi';
import { CabinetService } from '#/core/storage/CabinetService';
import { Storage } from '#/core/storage/Storage';
import { appStore } from '#/core/store/appStore';
import { setAppConfig } from '#/core/store/globalActions';
import { deviceInfo } from '#/platform/deviceInfo';
import type { AppConfigRecord } from '#contract/appConfig';
import { isVersionAtLeast } from './isVersionAtLeast';
import { StoreRegionService } from './StoreRegionService';

export const VIEWED_MESSAGES_STORAGE_KEY = 'viewedMessagesStorageKey';
export const LOCAL_APP_SETTINGS_KEY = 'appConfigV2';

const getAppConfig = (): AppConfigRecord | null => appStore.getState().global.appConfig;

/** Messages, experiments and version rules that the server sets for this user and device. */
export const AppConfigService = new (class AppConfigService {
  /** Ids of the messages that somebody has seen on this device. */
  viewedMessages: number[] = [];

  async load(extra: object = {}): Promise<AppConfigRecord> {
    const query = {
      sessionsCount: await CabinetService.getSessionsCount(),
      device_id: appStore.getState().auth.deviceId,
      countryCodeByStore: StoreRegionService.countryCode,
      ...extra,
    };
    const [config, viewedMessages, developerConfig] = await Promise.all([
      GlobalApi.getAppConfig(query),
      Storage.getItem<number[]>(VIEWED_MESSAGES_STORAGE_KEY),
      Storage.getItem<AppConfigRecord>(LOCAL_APP_SETTINGS_KEY),
    ]);
    this.viewedMessages = viewedMessages ?? [];
    return {
      ...config,
      messages: config.messages.filter(({ id }) => !this.viewedMessages.includes(id)),
      experiments: { ...config.experiments, ...developerConfig?.experiments },
    };
  }

  async updateUserProp({ name, value }: { name: string; value: unknown }): Promise<void> {
    await GlobalApi.updateUserProperties({ name, value });
    const config = getAppConfig();
    if (!config) return;
    appStore.dispatch(setAppConfig({ ...config, userProperties: { ...config.userProperties, [name]: value } }));
  }

  /** The developer's choice of experiments wins over the server's until it is reset. */
  async updateLocalConfigWithNewExperiments(experiments: AppConfigRecord['experiments']): Promise<void> {
    const config = getAppConfig();
    if (!config) return;
    const changed = { ...config, experiments };
    await Storage.setItem(LOCAL_APP_SETTINGS_KEY, changed);
    appStore.dispatch(setAppConfig(changed));
  }

  resetLocalAppConfig(): Promise<void> {
    return Storage.removeItem(LOCAL_APP_SETTINGS_KEY);
  }

  isCurrentVersionAvailable(): boolean {
    return isVersionAtLeast(deviceInfo.appVersion, getAppConfig()?.versions?.minVersion ?? '0.0.0');
  }

  markMessageAsViewed(id: number): void {
    this.viewedMessages = [...this.viewedMessages, id];
    // If this fails, the message is shown again at the next start.
    Storage.setItem(VIEWED_MESSAGES_STORAGE_KEY, this.viewedMessages).catch(() => {});
  }
})();
