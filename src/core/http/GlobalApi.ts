import type { AppConfigRecord } from '#contract/appConfig';
import type { LanguageRecord } from '#contract/locales';
import { ApiClient } from './ApiClient';
import { ANSWER_PATIENCE_MS } from './requestOptions';

/** Requests that belong to no subject of their own. */
export const GlobalApi = {
  async loadLanguages(all = false): Promise<{ languagesData: LanguageRecord[] }> {
    const { data } = await ApiClient.get<{ languagesData: LanguageRecord[] }>('/languages', {
      params: { all: all ? 1 : 0, testLangs: true },
      disableTokenInjecting: true,
      offlineKey: '@req:GlobalApiLanguages',
      patience: ANSWER_PATIENCE_MS,
    });
    return data;
  },

  /** `fromOffline` marks the time of an earlier answer. */
  async getServerTime(): Promise<{ serverTime?: number; fromOffline?: true }> {
    const { data, fromOffline } = await ApiClient.get<{ serverTime?: number }>('/server-time.php', {
      disableTokenInjecting: true,
      failOnNetworkError: true,
      offlineKey: '@req:GlobalApiServerTome',
      patience: ANSWER_PATIENCE_MS,
    });
    return { ...data, fromOffline };
  },

  async getAppConfig(query: object): Promise<AppConfigRecord> {
    const { data } = await ApiClient.get<AppConfigRecord>('/service/app/didaru/config', {
      params: query,
      saveCase: true,
      offlineKey: '@req:GlobalApiAppConfig',
      patience: ANSWER_PATIENCE_MS,
    });
    return data;
  },

  async updateUserProperties(property: { name: string; value: unknown }): Promise<unknown> {
    const { data } = await ApiClient.put('/service/app/user-property', property, { saveCase: true, canWait: true });
    return data;
  },
};
