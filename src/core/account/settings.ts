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

/** What the server tells of a child, as far as the family chooses it. */
export interface Records {
  profile: User;
  limit: AnalyticsPreferences;
  bans: Bans;
}
export type RecordName = keyof Records;

/** Where the app keeps each of them. */
export const SHOWN: {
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
  /** How its row or field is called. */
  getTitle(value: Value): string;
  record: Name;
  /** Tells one from others of the same name. */
  getId?(value: Value): string;
  /** What it changes in that record. */
  change(record: Records[Name], value: Value): Partial<Records[Name]>;
  /** The request that carries it alone. Gives a text when the server refuses. */
  send(value: Value, userId: number, options: RequestOptions): Promise<unknown>;
}

const PUPIL = { settingType: SETTING_TYPE.SETTINGS } as const;
const PUPIL_FORM = { settingType: SETTING_TYPE.PUPIL_SETTINGS } as const;
const ACCOUNT = { settingsType: SETTING_TYPE.ACCOUNT_SETTINGS } as const;

/** A part of the profile, with the form that tells the server of it. */
const inProfile = <Value>(
  title: TextKey,
  change: Setting<Value, 'profile'>['change'],
  tell: (value: Value) => SettingsBody,
): Setting<Value, 'profile'> => ({
  getTitle: () => i18n.t(title),
  record: 'profile',
  change,
  send: (value, userId, options) => SettingsService.submitForm({ ...tell(value), userId }, options),
});

/** One that the form calls as the profile does. */
const field = <Name extends keyof User>(title: TextKey, form: SettingsBody, name: Name) =>
  inProfile<User[Name]>(
    title,
    (_user, value) => ({ [name]: value }),
    value => ({ ...form, [name]: value }),
  );

const audio = (title: TextKey, name: keyof AudioSettings) =>
  inProfile<boolean>(
    title,
    (user, isOn) => ({ audio: { ...user.audio, [name]: isOn } }),
    isOn => ({ ...ACCOUNT, audio: { [name]: isOn } }),
  );

const name = (title: TextKey, part: keyof NamesRecord, formName: string) =>
  inProfile<string>(
    title,
    (user, text) => {
      const names = { ...user.names, [part]: text };
      return { names, name: [names.first, names.last].filter(Boolean).join(' ') };
    },
    text => ({ ...PUPIL_FORM, [formName]: text }),
  );

/** The form names a picture by its id, and no border by "null". */
const picture = (
  title: TextKey,
  shown: 'avatar' | 'avatarBorderUrl',
  formName: string,
): Setting<{ id: number | null; url: string }, 'profile'> => ({
  getTitle: () => i18n.t(title),
  record: 'profile',
  change: (_user, { url }) => ({ [shown]: url }),
  async send({ id }, userId, options) {
    // The client makes a form of it.
    const headers = { ...options.headers, 'Content-Type': 'multipart/form-data', Accept: 'application/json' };
    await ApiClient.post('/service/profiles/api/avatars', { userId, [formName]: String(id) }, { ...options, headers });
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

/** A course, a game or a part of the logic course. */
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

/** Everything that a family chooses: how it lies over what the server tells, and how the server hears of it. */
export const SETTINGS = {
  narration: audio('settings:SettingsScreen.narration', 'autoplay'),
  music: audio('settings:SettingsScreen.music', 'appMusic'),
  puzzleTexts: field('settings:SettingsScreen.problemsTexts', ACCOUNT, 'withProblemsTextsApp'),
  confirmation: inProfile<boolean>(
    'settings:SettingsScreen.answerConfirming',
    (_user, isOn) => ({ webAutoAnswerEnabled: !isOn }),
    isOn => ({ ...ACCOUNT, webAutoAnswerEnabled: !isOn }),
  ),
  firstName: name('cabinet:EditUserModal.name', 'first', 'firstName'),
  lastName: name('cabinet:EditUserModal.surname', 'last', 'lastName'),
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
    targetLessons => ({ ...PUPIL, targetLessons, courseTl: targetLessons }),
  ),
  grade: field('settings:SettingsScreen.modals.gradeSettings.header', PUPIL, 'gradeId'),
  goal: field('cabinet:CourseFilterModal.title', ACCOUNT, 'goal'),
  language: inProfile<string>(
    'personal:SettingsScreen.changeLanguage',
    (_user, locale) => ({ locale }),
    locale => ({ ...ACCOUNT, preferLocale: locale, locale }),
  ),
  timeLimit,
  ban,
};

export type SettingName = keyof typeof SETTINGS;
export type ValueOf<Name extends SettingName> = Parameters<(typeof SETTINGS)[Name]['send']>[0];
