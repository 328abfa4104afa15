import type { FastifyRequest } from 'fastify';
import type { Service } from '../Backend';
import { getBearer } from '../http/addAccess';
import { forbidden } from '../http/HttpError';
import { isFromForeignPage } from '../http/isFromForeignPage';

/** Browsers send the cookie to this address alone, so that no other request is signed in by it. */
const PATH = '/auth/kept-session';
/** Browsers keep no cookie for longer. Each start of the app renews it. */
const LIFE_SECONDS = 400 * 24 * 3600;
const MOST_SESSIONS = 20;

/** Browsers send a cookie to all ports of a machine. With the port in its name, two backends don't share one. */
const nameOf = (request: FastifyRequest) => `session${request.port ?? ''}`;

function makeCookie(request: FastifyRequest, sessions: string[]): string {
  const safety = request.protocol === 'https' ? '; Secure' : '';
  const life = sessions.length > 0 ? LIFE_SECONDS : 0;
  return `${nameOf(request)}=${sessions.join('.')}; Path=${PATH}; Max-Age=${life}; HttpOnly; SameSite=Strict${safety}`;
}

const readCookie = (request: FastifyRequest): string[] =>
  new RegExp(`(?:^|; )${nameOf(request)}=([\\w.]+)`).exec(request.headers.cookie ?? '')?.[1].split('.') ?? [];

/**
 * Keeps the app's refresh token in a cookie, too, as Safari deletes what the app has stored when nobody comes for a
 * week, but no cookies. Both hold the same session, so that a sign-out or a switch to another child counts for both.
 *
 * The cookie also keeps earlier tokens that this backend doesn't know. They belong to another data folder, on which it
 * may run again tomorrow.
 */
export const keptSessionRoutes: Service = (app, { tokens }) => {
  const refuseForeignPages = async (request: FastifyRequest) => {
    if (isFromForeignPage(request)) throw forbidden();
  };
  const findSession = (token: string) => {
    const identity = tokens.identify(token);
    return identity?.kind === 'refresh' ? identity : null;
  };

  app.put(
    PATH,
    {
      config: { access: 'device' },
      onRequest: refuseForeignPages,
      preHandler: async (request, reply) => {
        const strangers = readCookie(request).filter(token => !findSession(token));
        const sessions = [getBearer(request)!, ...strangers].slice(0, MOST_SESSIONS);
        reply.header('set-cookie', makeCookie(request, sessions));
      },
    },
    () => ({}),
  );

  // Not a GET, as browsers always name the page that asks (`Origin`) only with other methods.
  app.post(PATH, { config: { access: 'anyone' }, onRequest: refuseForeignPages }, request => {
    // Without a session the answer says null, so that the app can't take any other answer for "none".
    const refreshToken = readCookie(request).find(findSession) ?? null;
    return { refreshToken };
  });

  app.delete(
    PATH,
    {
      config: { access: 'anyone' },
      onRequest: refuseForeignPages,
      preHandler: async (request, reply) => {
        const others = readCookie(request).filter(token => token !== getBearer(request));
        reply.header('set-cookie', makeCookie(request, others));
      },
    },
    request => {
      const session = findSession(getBearer(request) ?? '');
      if (session) tokens.endSession(session.sessionId);
    },
  );
};
