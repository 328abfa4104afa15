import { type Static, Type } from 'typebox';
import { LOCALES } from '../../contract/locales';
import type { Service } from '../Backend';
import { localeOf, say } from '../texts/say';
import { typedText } from '../texts/typedText';
import type { StoredProfile } from './Accounts';
import { checkEmail } from './checkEmail';
import { findChosen, isSingleChoice } from './findChosen';
import { hashPassword } from './passwords';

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
export const settingsRoutes: Service = (app, backend) => {
  const { accounts, notifications } = backend;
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
      const { userId = request.userId } = body;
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
      const choose = <Fields extends object>(fields: Fields, known: Fields) =>
        findChosen(request, backend, userId, fields, known);
      accounts.updateProfile(userId, {
        ...choose(fieldsOf(body, isSingleChoice(request)), profile),
        names: { ...profile.names, ...choose(namesOf(body), profile.names) },
        audio: { ...profile.audio, ...choose(body.audio ?? {}, profile.audio) },
      });
      notifications.tellOthers(request, userId);
      return {};
    },
  );
};

/**
 * In earlier apps, forms for a name, a language or switches also contain the age level, which nobody has chosen there.
 */
const isLevelRepeated = ({ name, locale, audio }: Static<typeof Settings>) =>
  name !== undefined || locale !== undefined || audio !== undefined;

const fieldsOf = (body: Static<typeof Settings>, isSingleChoice: boolean): Partial<StoredProfile> => ({
  displayName: body.nickname,
  targetLessons: isLevelRepeated(body) ? undefined : body.targetLessons,
  gradeId: body.gradeId,
  goal: body.goal ?? undefined,
  cityCode: body.cityCode,
  cityOther: body.cityOther,
  locale: body.locale,
  // Forms of earlier apps always contain "true", as the app didn't use this field. Saved today, it would take away the
  // arrow that sends answers.
  webAutoAnswerEnabled: isSingleChoice ? body.webAutoAnswerEnabled : undefined,
  withProblemsTextsApp: body.withProblemsTextsApp,
});

/** Some forms contain the whole name, others its parts. */
function namesOf({ name, firstName, lastName }: Static<typeof Settings>): Partial<StoredProfile['names']> {
  const [first, ...rest] = name?.trim().split(/\s+/) ?? [];
  const last = name === undefined ? undefined : rest.join(' ');
  return { first: firstName?.trim() ?? first, last: lastName?.trim() ?? last };
}

declare module 'fastify' {
  interface FastifyRequest {
    /** Hash of the password that a settings form brings. */
    newPassword?: string;
  }
}
