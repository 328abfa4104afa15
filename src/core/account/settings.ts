import type { RequestOptions } from '#/core/http/requestOptions';
import { appStore } from '#/core/store/appStore';
import { setAnalyticsPreferences } from '#/core/store/authActions';
import type { AnalyticsPreferences } from '#/core/store/records';
import { getStoreUser } from '#/core/store/selectors';
import { updateUser } from '#/core/store/updateUser';
import type { TextKey } from '#/translations/Translations';
import type { AudioSettings, AvatarRecord, NamesRecord } from '#contract/profile';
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
  /** The request that carries it alone. Gives the server's words when it refuses. */
  send(value: Value, userId: number, options: RequestOptions): Promise<string | undefined>;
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

/** One that the form names as the profile does. */
const field = <Name extends keyof User>(title: TextKey, form: SettingsBody, name: Name) =>
  inProfile<User[Name]>(
    title,
    (_user, value) => ({ [name]: value }),
    value => ({ ...form, [name]: value }),
  );

const audioSwitch = (title: TextKey, name: keyof AudioSettings) =>
  inProfile<boolean>(
    title,
    ({ audio }, isOn) => ({ audio: { ...audio, [name]: isOn } }),
    isOn => ({ ...ACCOUNT, audio: { [name]: isOn } }),
  );

function rename(user: User, change: Partial<NamesRecord>): Partial<User> {
  const names = { ...user.names, ...change };
  return { names, name: [names.first, names.last].filter(Boolean).join(' ') };
}

/** A picture of the child's, or the border round it, by the name of its id in the form. */
const picture = <Picture extends { id: number | null; url: string }>(
  title: TextKey,
  change: (url: string) => Partial<User>,
  field: 'avatarId' | 'avatarBorderId',
): Setting<Picture, 'profile'> => ({
  getTitle: () => i18n.t(title),
  record: 'profile',
  change: (_user, { url }) => change(url),
  async send({ id }, userId, options) {
    // The client makes a form of it.
    const headers = { ...options.headers, 'Content-Type': 'multipart/form-data', Accept: 'application/json' };
    await ApiClient.post('/service/profiles/api/avatars', { userId, [field]: String(id) }, { ...options, headers });
    return undefined;
  },
});

const age: Setting<number, 'profile'> = {
  ...field('settings:Settings.activeProgram', PUPIL, 'targetLessons'),
  async send(targetLessons, userId, options) {
    const form = { ...PUPIL, targetLessons, courseTl: targetLessons, userId };
    const refusal = await SettingsService.submitForm(form, options);
    // The server reads the age from the token.
    ApiClient.resetAccessToken();
    return refusal;
  },
};

/** Milliseconds a day; 0 is no limit. */
const timeLimit: Setting<number, 'limit'> = {
  getTitle: () => i18n.t('settings:SettingsScreen.timeLimit'),
  record: 'limit',
  change: (_limit, maxActiveTime) => ({ maxActiveTime }),
  async send(maxActiveTime, userId, options) {
    await ZDAnalyticsApi.setMaxActiveTime(maxActiveTime, userId, options);
    return undefined;
  },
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
    const others = [...bans[tenant]].filter(other => other !== id);
    return { [tenant]: new Set(isBanned ? [...others, id] : others) };
  },
  async send({ tenant, id, isBanned }, _userId, options) {
    const body = { banned: isBanned ? [id] : [], unbanned: isBanned ? [] : [id] };
    await ActivitiesApi.setBannedActivity(body, tenant, options);
    return undefined;
  },
};

/** Everything that a family chooses: how it lies over what the server tells, and how the server hears of it. */
export const SETTINGS = {
  narration: audioSwitch('settings:SettingsScreen.narration', 'autoplay'),
  music: audioSwitch('settings:SettingsScreen.music', 'appMusic'),
  puzzleTexts: field('settings:SettingsScreen.problemsTexts', ACCOUNT, 'withProblemsTextsApp'),
  autoAnswer: field('settings:SettingsScreen.answerConfirming', ACCOUNT, 'webAutoAnswerEnabled'),
  firstName: inProfile<string>(
    'cabinet:EditUserModal.name',
    (user, first) => rename(user, { first }),
    firstName => ({ ...PUPIL, firstName }),
  ),
  lastName: inProfile<string>(
    'cabinet:EditUserModal.surname',
    (user, last) => rename(user, { last }),
    lastName => ({ ...PUPIL_FORM, lastName }),
  ),
  town: inProfile<Pick<User, 'cityCode' | 'cityOther'>>(
    'cabinet:EditUserModal.city',
    (_user, town) => town,
    town => ({ ...PUPIL_FORM, ...town }),
  ),
  avatar: picture<Pick<AvatarRecord, 'id' | 'url'>>(
    'settings:SettingsScreen.modals.avatarSettings.avatarTab',
    avatar => ({ avatar }),
    'avatarId',
  ),
  border: picture<{ id: number | null; url: string }>(
    'settings:SettingsScreen.modals.avatarSettings.borderTab',
    avatarBorderUrl => ({ avatarBorderUrl }),
    'avatarBorderId',
  ),
  language: inProfile<string>(
    'personal:SettingsScreen.changeLanguage',
    (_user, locale) => ({ locale }),
    locale => ({ ...ACCOUNT, preferLocale: locale, locale }),
  ),
  age,
  grade: field('settings:SettingsScreen.modals.gradeSettings.header', PUPIL, 'gradeId'),
  goal: field('cabinet:CourseFilterModal.title', ACCOUNT, 'goal'),
  timeLimit,
  ban,
};

export type SettingName = keyof typeof SETTINGS;
export type ValueOf<Name extends SettingName> = Parameters<(typeof SETTINGS)[Name]['send']>[0];
