import type { FastifyRequest } from 'fastify';
import type { Service } from '../Backend';
import { getBearer } from '../http/addAccess';
import { forbidden } from '../http/HttpError';
import { isFromForeignPage } from '../http/isFromForeignPage';

/** The cookie travels to this address alone, so that it opens nothing by itself. */
const PATH = '/auth/kept-session';
/** Browsers keep none for longer. Each start of the app begins it anew. */
const LIFE_SECONDS = 400 * 24 * 3600;
const MOST_SESSIONS = 20;

/** Cookies know no ports: two backends on one machine must not take each other's. */
const nameOf = (request: FastifyRequest) => `session${request.port ?? ''}`;

function makeCookie(request: FastifyRequest, sessions: string[]): string {
  const safety = request.protocol === 'https' ? '; Secure' : '';
  const life = sessions.length > 0 ? LIFE_SECONDS : 0;
  return `${nameOf(request)}=${sessions.join('.')}; Path=${PATH}; Max-Age=${life}; HttpOnly; SameSite=Strict${safety}`;
}

const readCookie = (request: FastifyRequest): string[] =>
  new RegExp(`(?:^|; )${nameOf(request)}=([\\w.]+)`).exec(request.headers.cookie ?? '')?.[1].split('.') ?? [];

/**
 * Browsers forget what the app has stored when nobody comes for a week, but not their cookies. One of them holds the
 * same session as the app, so that whatever ends or turns that session holds for both. Behind it stay those that this
 * backend doesn't know: they belong to another data folder, which may be back tomorrow.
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

  // No GET: only with other methods do browsers always name the page that asks.
  app.post(PATH, { config: { access: 'anyone' }, onRequest: refuseForeignPages }, request => {
    // Spelled out: no other answer may pass for "none".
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
