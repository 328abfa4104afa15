import { ApiClient } from '#/core/http/ApiClient';
import { type RequestOptions, WATCHED } from '#/core/http/requestOptions';
import type { ErrorMessages, MultiSettingsRecord } from '#contract/profile';

export const SETTING_TYPE = {
  SETTINGS: 0,
  RATING_AGREE: 1,
  ADDING_PUPIL: 2,
  PUPIL_SETTINGS: 3,
  ACCOUNT_SETTINGS: 4,
  PASSWORD: 5,
  RATING_UPDATE: 6,
  ACTIVATE_EMAIL: 8,
  SAVE_PROGRESS: 9,
  SET_TARGET_LESSONS: 10,
  RATING_CITY: 11,
  RATING_CITY_AND_INSTITUTION: 12,
  CHANGE_NICKNAME: 13,
} as const;

type SettingType = (typeof SETTING_TYPE)[keyof typeof SETTING_TYPE];

/** Forms name their type `settingType`; only those for the account name it `settingsType`. */
export type SettingsBody = Record<string, unknown> &
  (
    | { settingsType: typeof SETTING_TYPE.ACCOUNT_SETTINGS; settingType?: never }
    | { settingType: Exclude<SettingType, typeof SETTING_TYPE.ACCOUNT_SETTINGS>; settingsType?: never }
  );

/** Sends the forms that change an account or a child. */
export const SettingsService = new (class SettingsService {
  async saveSettings(body: SettingsBody, options: RequestOptions = {}): Promise<{ errorMessages?: ErrorMessages }> {
    const { data } = await ApiClient.post<{ errorMessages?: ErrorMessages }>('/user/settings.json', body, {
      ...options,
      withRefreshToken: true,
      saveCase: true,
    });
    return data;
  }

  /** Fails soon without a network. Gives the server's reason if it refuses the form. */
  async submitForm(body: SettingsBody, options: RequestOptions = {}): Promise<string | undefined> {
    const { errorMessages = {} } = await this.saveSettings(body, { ...WATCHED, ...options });
    return Object.values(errorMessages).flatMap(reasons => Object.values(reasons))[0];
  }

  async loadMultiSettings(): Promise<{ multiSettings: MultiSettingsRecord }> {
    const { data } = await ApiClient.get<{ multiSettings: MultiSettingsRecord }>('/user/multi-settings.json', {
      saveCase: true,
    });
    return data;
  }
})();
