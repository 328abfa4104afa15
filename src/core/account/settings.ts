import type { RequestOptions } from '#/core/http/requestOptions';
import { appStore } from '#/core/store/appStore';
import { setAnalyticsPreferences } from '#/core/store/authActions';
import type { AnalyticsPreferences } from '#/core/store/records';
import { getStoreUser } from '#/core/store/selectors';
import { updateUser } from '#/core/store/updateUser';
import type { TextKey } from '#/translations/Translations';
import type { AudioSettings, NamesRecord } from '#contract/profile';
import { ZDAnalyticsApi } from '../analytics/ZDAnalyticsApi';
import { ApiClient } from '../http/ApiClient';
import { queryClient } from '../http/queryClient';
import { i18n } from '../language/i18n';
import { ActivitiesApi, type ActivityId } from '../training/ActivitiesApi';
import { BANS_KEY, type Bans, type Tenant } from '../training/bans';
import { SETTING_TYPE, type SettingsBody, SettingsService } from './SettingsService';
import type { User } from './User';

/** The server's records that hold a child's settings. */
export interface Records {
  profile: User;
  limit: AnalyticsPreferences;
  bans: Bans;
}
export type RecordName = keyof Records;

/** Reads and replaces each record in the place from which the app's screens take it. */
export const SHOWN_RECORDS: {
  [Name in RecordName]: { get(): Records[Name] | null; set(record: Records[Name]): void };
} = {
  profile: { get: getStoreUser, set: user => appStore.dispatch(updateUser(user)) },
  limit: {
    get: () => appStore.getState().auth.analyticsPreferences,
    set: limit => appStore.dispatch(setAnalyticsPreferences(limit)),
  },
  bans: {
    get: () => queryClient.getQueryData<Bans>(BANS_KEY) ?? null,
    set: bans => queryClient.setQueryData(BANS_KEY, bans),
  },
};

export interface Setting<Value, Name extends RecordName = RecordName> {
  /** The words that parents see beside it. */
  getTitle(value: Value): string;
  /** The record that holds it. */
  record: Name;
  /** For a setting that exists several times, as each activity has a ban of its own: tells them apart. */
  getId?(value: Value): string;
  /** The fields of the record that get new values. */
  change(record: Records[Name], value: Value): Partial<Records[Name]>;
  /** Sends this setting and no other. Gives the server's reason if it refuses. */
  send(value: Value, userId: number, options: RequestOptions): Promise<unknown>;
}

/** Lists the avatars and borders that a child can choose from, and takes the choice. */
export const AVATARS_ADDRESS = '/service/profiles/api/avatars';

const SETTINGS_FORM = { settingType: SETTING_TYPE.SETTINGS } as const;
const PUPIL_FORM = { settingType: SETTING_TYPE.PUPIL_SETTINGS } as const;
const ACCOUNT_FORM = { settingsType: SETTING_TYPE.ACCOUNT_SETTINGS } as const;

/** A setting in the profile. `toForm` makes the form that sends it. */
const inProfile = <Value>(
  title: TextKey,
  change: Setting<Value, 'profile'>['change'],
  toForm: (value: Value) => SettingsBody,
): Setting<Value, 'profile'> => ({
  getTitle: () => i18n.t(title),
  record: 'profile',
  change,
  send: (value, userId, options) => SettingsService.submitForm({ ...toForm(value), userId }, options),
});

/** A field of the profile that has the same name in the form. */
const field = <Name extends keyof User>(title: TextKey, form: SettingsBody, name: Name) =>
  inProfile<User[Name]>(
    title,
    (_user, value) => ({ [name]: value }),
    value => ({ ...form, [name]: value }),
  );

const audioSwitch = (title: TextKey, name: keyof AudioSettings) =>
  inProfile<boolean>(
    title,
    (user, isOn) => ({ audio: { ...user.audio, [name]: isOn } }),
    isOn => ({ ...ACCOUNT_FORM, audio: { [name]: isOn } }),
  );

const partOfName = (title: TextKey, part: keyof NamesRecord, formName: string) =>
  inProfile<string>(
    title,
    (user, text) => {
      const names = { ...user.names, [part]: text };
      return { names, name: [names.first, names.last].filter(Boolean).join(' ') };
    },
    text => ({ ...PUPIL_FORM, [formName]: text }),
  );

/** The avatar or its border. The server is told the picture's id, or "null" for no border. */
const picture = (
  title: TextKey,
  shown: 'avatar' | 'avatarBorderUrl',
  formName: string,
): Setting<{ id: number | null; url: string }, 'profile'> => ({
  getTitle: () => i18n.t(title),
  record: 'profile',
  change: (_user, { url }) => ({ [shown]: url }),
  async send({ id }, userId, options) {
    // With this content type the HTTP client turns the body into a form.
    const headers = { ...options.headers, 'Content-Type': 'multipart/form-data', Accept: 'application/json' };
    await ApiClient.post(AVATARS_ADDRESS, { userId, [formName]: String(id) }, { ...options, headers });
  },
});

/** Milliseconds a day; 0 is no limit. */
const timeLimit: Setting<number, 'limit'> = {
  getTitle: () => i18n.t('settings:SettingsScreen.timeLimit'),
  record: 'limit',
  change: (_limit, maxActiveTime) => ({ maxActiveTime }),
  send: ZDAnalyticsApi.setMaxActiveTime,
};

export interface Ban {
  tenant: Tenant;
  id: ActivityId;
  name: string;
  isBanned: boolean;
}

/** Whether parents keep an activity (a course, a game or a part of the logic course) from the child. */
const ban: Setting<Ban, 'bans'> = {
  getTitle: ({ name }) => name,
  record: 'bans',
  getId: ({ tenant, id }) => `${tenant}/${id}`,
  change(bans, { tenant, id, isBanned }) {
    const ids = new Set(bans[tenant]);
    if (isBanned) ids.add(id);
    else ids.delete(id);
    return { [tenant]: ids };
  },
  send: ({ tenant, id, isBanned }, _userId, options) =>
    ActivitiesApi.setBannedActivity({ banned: isBanned ? [id] : [], unbanned: isBanned ? [] : [id] }, tenant, options),
};

/** The settings that `Choices.choose` takes: what each changes on the screen, and how it is sent to the server. */
export const SETTINGS = {
  narration: audioSwitch('settings:SettingsScreen.narration', 'autoplay'),
  music: audioSwitch('settings:SettingsScreen.music', 'appMusic'),
  puzzleTexts: field('settings:SettingsScreen.problemsTexts', ACCOUNT_FORM, 'withProblemsTextsApp'),
  confirmation: inProfile<boolean>(
    'settings:SettingsScreen.answerConfirming',
    (_user, isOn) => ({ webAutoAnswerEnabled: !isOn }),
    isOn => ({ ...ACCOUNT_FORM, webAutoAnswerEnabled: !isOn }),
  ),
  firstName: partOfName('cabinet:EditUserModal.name', 'first', 'firstName'),
  lastName: partOfName('cabinet:EditUserModal.surname', 'last', 'lastName'),
  town: inProfile<Pick<User, 'cityCode' | 'cityOther'>>(
    'cabinet:EditUserModal.city',
    (_user, town) => town,
    town => ({ ...PUPIL_FORM, ...town }),
  ),
  avatar: picture('settings:SettingsScreen.modals.avatarSettings.avatarTab', 'avatar', 'avatarId'),
  border: picture('settings:SettingsScreen.modals.avatarSettings.borderTab', 'avatarBorderUrl', 'avatarBorderId'),
  age: inProfile<number>(
    'settings:Settings.activeProgram',
    (_user, targetLessons) => ({ targetLessons }),
    targetLessons => ({ ...SETTINGS_FORM, targetLessons, courseTl: targetLessons }),
  ),
  grade: field('settings:SettingsScreen.modals.gradeSettings.header', SETTINGS_FORM, 'gradeId'),
  goal: field('cabinet:CourseFilterModal.title', ACCOUNT_FORM, 'goal'),
  language: inProfile<string>(
    'personal:SettingsScreen.changeLanguage',
    (_user, locale) => ({ locale }),
    locale => ({ ...ACCOUNT_FORM, preferLocale: locale, locale }),
  ),
  timeLimit,
  ban,
};

export type SettingName = keyof typeof SETTINGS;
export type ValueOf<Name extends SettingName> = Parameters<(typeof SETTINGS)[Name]['send']>[0];
