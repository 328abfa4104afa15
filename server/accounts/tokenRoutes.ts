import { Type } from 'typebox';
import type { Service } from '../Backend';
import { getBearer } from '../http/addAccess';
import { forbidden, HttpError } from '../http/HttpError';
import { localeOf, say } from '../texts/say';
import { GuessingError, GuessLimits } from './GuessLimits';
import { isPasswordRight } from './passwords';

/** Signing in and out, and the tokens that follow from it. */
export const tokenRoutes: Service = (app, { accounts, tokens }) => {
  const guesses = new GuessLimits();

  app.get(
    '/api/user/gettoken',
    {
      config: { access: 'anyone' },
      schema: {
        querystring: Type.Object({ type: Type.Optional(Type.String()), 'a-token': Type.Optional(Type.String()) }),
      },
    },
    request => {
      const linkToken = request.query['a-token'];
      if (linkToken !== undefined) {
        const userId = tokens.findLinkUser(linkToken);
        return userId ? { refreshToken: tokens.createSession(userId) } : {};
      }
      if (request.userId) return { token: tokens.createAccessToken(request.userId, request.sessionId) };
      // A device gives up its session only after a 403. A new device has none, and gets an empty answer.
      if (getBearer(request)) throw forbidden();
      return {};
    },
  );

  app.post(
    '/user/registration',
    {
      config: { access: 'anyone' },
      schema: { body: Type.Object({ type: Type.Integer(), registrationDeviceId: Type.Optional(Type.String()) }) },
    },
    request => {
      const userId = accounts.addFamily({
        registrationType: request.body.type,
        locale: localeOf(request),
      });
      return { authorization: tokens.createSession(userId) };
    },
  );

  app.post(
    '/auth/authenticate.json',
    {
      config: { access: 'anyone' },
      schema: { body: Type.Object({ login: Type.String(), password: Type.String({ maxLength: 200 }) }) },
      // Checking a password is slow, so it is done before the handler's transaction begins.
      preHandler: async (request, reply) => {
        const { login, password } = request.body;
        const account = accounts.findByLogin(login);
        const guess = () => isPasswordRight(password, account?.password);
        try {
          const isRight = await guesses.check(String(account?.accountId ?? login), request.ip, guess);
          request.signedInUserId = isRight && account ? account.userId : 0;
        } catch (error) {
          if (!(error instanceof GuessingError)) throw error;
          reply.header('retry-after', Math.ceil(error.waitMs / 1000));
          const minutes = Math.ceil(error.waitMs / 60_000);
          throw new HttpError(429, say(localeOf(request), 'Too many tries. Minutes to wait: {amount}', minutes));
        }
      },
    },
    request => {
      const userId = request.signedInUserId;
      if (!userId) return {};
      const { refreshToken, accessToken } = tokens.signIn(userId);
      return { refreshToken, token: accessToken };
    },
  );

  app.get('/auth/logout', { config: { access: 'device' } }, request => {
    tokens.endSession(request.sessionId);
    return {};
  });

  app.post(
    '/auth/switch-user.json',
    { config: { access: 'device' }, schema: { body: Type.Object({ userId: Type.Integer() }) } },
    request => {
      accounts.checkOwn(request.userId, request.body.userId);
      tokens.switchUser(request.sessionId, request.body.userId);
      return {};
    },
  );

  app.get('/user/user-token.json', request => ({ token: tokens.createLinkToken(request.userId) }));
};

declare module 'fastify' {
  interface FastifyRequest {
    /** Set by a sign-in with a password: the child's id, or 0 if the password was wrong. */
    signedInUserId: number;
  }
}
