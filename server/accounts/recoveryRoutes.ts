import { Type } from 'typebox';
import isEmail from 'validator/lib/isEmail';
import type { Backend, Service } from '../Backend';
import { HttpError } from '../http/HttpError';
import { findSafeOrigin } from '../http/origins';
import { localeOf, say } from '../texts/say';
import { drawNewPasswordPage, LINK_IS_OVER } from './newPasswordPage';
import { hashPassword } from './passwords';

const anyone = { access: 'anyone' as const };
const Code = Type.String({ maxLength: 100 });

/** For parents who forgot their password: sends a letter with a link to a page that takes a new one. */
export const recoveryRoutes: Service = (app, backend) => {
  const { accounts, mail, publicUrl, tokens } = backend;

  app.post(
    '/user/recovery/create-recovery.json',
    {
      config: anyone,
      schema: { body: Type.Object({ identifier: Type.String({ maxLength: 254 }) }) },
      preHandler: async () => {
        if (!(await mail?.isReady())) throw new HttpError(409, 'No letter can be sent');
      },
    },
    request => {
      const identifier = request.body.identifier.trim();
      if (!isEmail(identifier) && !/^\d+$/.test(identifier)) {
        return { incorrectIdentifier: say(localeOf(request), 'This doesn’t look like an e-mail address') };
      }
      const origin = findSafeOrigin(request, publicUrl);
      // The letter is sent after the answer: neither its text nor its speed tells a stranger whether there is such an
      // account.
      setImmediate(() =>
        sendLetter(backend, identifier, origin, localeOf(request)).catch((error: Error) =>
          console.error(`A letter could not be sent: ${error.message}`),
        ),
      );
      return { recovery: { secureIdentifier: identifier.replace(/^(.)[^@]*/, '$1***') } };
    },
  );

  app.get(
    '/auth/new-password/:code',
    { config: anyone, schema: { params: Type.Object({ code: Code }) } },
    (request, reply) => {
      const { code } = request.params;
      const isAlive = tokens.findRecoveryAccount(code) !== null;
      return reply
        .code(isAlive ? 200 : 410)
        .header('cache-control', 'no-store')
        .type('text/html; charset=utf-8')
        .send(drawNewPasswordPage(isAlive ? code : null, localeOf(request)));
    },
  );

  app.post(
    '/auth/new-password',
    {
      config: anyone,
      schema: { body: Type.Object({ code: Code, password: Type.String({ minLength: 6, maxLength: 200 }) }) },
      preHandler: async request => {
        const { code, password } = request.body;
        if (tokens.findRecoveryAccount(code)) request.newPassword = await hashPassword(password);
      },
    },
    request => {
      // Asked again: the code may have been used while the password was hashed.
      const accountId = tokens.findRecoveryAccount(request.body.code);
      if (!accountId || !request.newPassword) throw new HttpError(410, say(localeOf(request), LINK_IS_OVER));
      accounts.setPassword(accountId, request.newPassword);
      tokens.endRecoveries(accountId);
      return {};
    },
  );
};

async function sendLetter({ accounts, mail, tokens }: Backend, login: string, origin: string, locale: string) {
  const account = accounts.findByLogin(login);
  const code = account?.email ? tokens.createRecoveryCode(account.accountId) : null;
  if (!mail || !account?.email || !code) return;
  const lines = [
    say(locale, 'Choose a new password for your Zendry account here:'),
    `${origin}/auth/new-password/${code}?locale=${locale}`,
    say(locale, 'The link works only once, within an hour. If you didn’t ask for it, just ignore this e-mail.'),
  ];
  await mail.send(account.email, `Zendry: ${say(locale, 'New password')}`, lines.join('\n\n'));
}
