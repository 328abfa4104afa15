import { isDeepStrictEqual } from 'node:util';
import { type Static, Type } from 'typebox';
import { LOCALES } from '../../contract/locales';
import type { Service } from '../Backend';
import { madeAt } from '../http/madeAt';
import { localeOf, say } from '../texts/say';
import { typedText } from '../texts/typedText';
import type { StoredProfile } from './Accounts';
import { checkEmail } from './checkEmail';
import { hashPassword } from './passwords';

const PUPIL_SETTINGS = 3;
const text = Type.Optional(typedText(100));
const flag = Type.Optional(Type.Boolean());

const Settings = Type.Object({
  /** The kind of the form; account settings name it `settingsType`, all others `settingType`. */
  settingType: Type.Optional(Type.Integer()),
  settingsType: Type.Optional(Type.Integer()),
  userId: Type.Optional(Type.Integer()),
  targetLessons: Type.Optional(Type.Integer({ minimum: 1, maximum: 5 })),
  gradeId: Type.Optional(Type.Union([Type.Integer(), Type.Null()])),
  goal: Type.Optional(Type.Union([Type.Integer(), Type.Null()])),
  firstName: text,
  lastName: text,
  nickname: text,
  name: text,
  cityCode: text,
  cityOther: text,
  locale: Type.Optional(Type.Union(LOCALES.map(locale => Type.Literal(locale)))),
  audio: Type.Optional(Type.Object({ autoplay: flag, sound: flag, music: flag, appMusic: flag })),
  webAutoAnswerEnabled: flag,
  withProblemsTextsApp: flag,
  password: Type.Optional(Type.String({ maxLength: 200 })),
  email: Type.Optional(Type.String({ maxLength: 254 })),
});

/** The one form through which the app changes an account; what a body leaves out stays as it was. */
export const settingsRoutes: Service = (app, { accounts, clock, notifications }) => {
  app.post(
    '/user/settings.json',
    {
      config: { access: 'device' },
      schema: { body: Settings },
      preHandler: async request => {
        const { password } = request.body;
        if (password && password.length >= 6) request.newPassword = await hashPassword(password);
      },
    },
    request => {
      const { body } = request;
      const isPupilForm = body.settingType === PUPIL_SETTINGS && body.userId !== undefined;
      const userId = isPupilForm ? body.userId! : request.userId;
      accounts.checkOwn(request.userId, userId);
      const { accountId, profile } = accounts.getUser(userId);

      if (body.email !== undefined) {
        const refusal = checkEmail(accounts, accountId, body.email, localeOf(request));
        if (refusal) return { errorMessages: { email: refusal } };
        accounts.setEmail(accountId, body.email.trim());
      }
      if (body.password !== undefined) {
        if (!request.newPassword)
          return { errorMessages: { password: { tooShort: say(localeOf(request), 'Use six characters or more') } } };
        accounts.setPassword(accountId, request.newPassword);
      }
      const chosenAt = madeAt(request, clock);
      // Forms bring along what their device knew: only what differs was chosen.
      const findChosen = <Fields extends object>(fields: Fields, known: Fields): Partial<Fields> => {
        const differing = Object.entries(fields).filter(
          ([name, value]) => value !== undefined && !isDeepStrictEqual(value, known[name as keyof Fields]),
        );
        return Object.fromEntries(
          differing.filter(([name]) => accounts.choose(userId, name, chosenAt)),
        ) as Partial<Fields>;
      };
      const audio = { ...profile.audio, ...findChosen(body.audio ?? {}, profile.audio) };
      accounts.updateProfile(userId, { ...findChosen(changesOf(body, profile), profile), audio });
      notifications.tellOthers(request, userId);
      return {};
    },
  );
};

/** Forms for a name, a language or switches bring along the age level that their device knew. Nobody has chosen it. */
const isLevelRepeated = ({ name, locale, audio }: Static<typeof Settings>) =>
  name !== undefined || locale !== undefined || audio !== undefined;

function changesOf(body: Static<typeof Settings>, profile: StoredProfile): Partial<StoredProfile> {
  const names = { ...profile.names };
  if (body.name !== undefined) {
    const [first = '', ...rest] = body.name.trim().split(/\s+/);
    Object.assign(names, { first, last: rest.join(' ') });
  }
  if (body.firstName !== undefined) names.first = body.firstName.trim();
  if (body.lastName !== undefined) names.last = body.lastName.trim();

  return {
    names,
    displayName: body.nickname,
    targetLessons: isLevelRepeated(body) ? undefined : body.targetLessons,
    gradeId: body.gradeId,
    goal: body.goal ?? undefined,
    cityCode: body.cityCode,
    cityOther: body.cityOther,
    locale: body.locale,
    webAutoAnswerEnabled: body.webAutoAnswerEnabled,
    withProblemsTextsApp: body.withProblemsTextsApp,
  };
}

declare module 'fastify' {
  interface FastifyRequest {
    /** Hash of the password that a settings form brings. */
    newPassword?: string;
  }
}
