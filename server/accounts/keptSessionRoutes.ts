import type { FastifyRequest } from 'fastify';
import type { Service } from '../Backend';
import { forbidden } from '../http/HttpError';
import { isFromForeignPage } from '../http/isFromForeignPage';

/** The cookie travels to this address alone, so that it opens nothing by itself. */
const PATH = '/auth/kept-session';
/** Browsers keep none for longer. Each start of the app begins it anew. */
const LIFE_SECONDS = 400 * 24 * 3600;

/** Cookies know no ports: two backends on one machine must not take each other's. */
const nameOf = (request: FastifyRequest) => `session${request.port ?? ''}`;

function makeCookie(request: FastifyRequest, token: string, seconds: number): string {
  const safety = request.protocol === 'https' ? '; Secure' : '';
  return `${nameOf(request)}=${token}; Path=${PATH}; Max-Age=${seconds}; HttpOnly; SameSite=Strict${safety}`;
}

const readCookie = (request: FastifyRequest) =>
  new RegExp(`(?:^|; )${nameOf(request)}=(\\w+)`).exec(request.headers.cookie ?? '')?.[1] ?? '';

/**
 * Browsers forget what the app has stored when nobody comes for a week, but not their cookies. One of them holds the
 * same session as the app, so that whatever ends or turns that session holds for both.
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
        const [, token] = request.headers.authorization!.split(' ');
        reply.header('set-cookie', makeCookie(request, token, LIFE_SECONDS));
      },
    },
    () => ({}),
  );

  // No GET: only with other methods do browsers always name the page that asks.
  app.post(PATH, { config: { access: 'anyone' }, onRequest: refuseForeignPages }, request => {
    const refreshToken = readCookie(request);
    return findSession(refreshToken) ? { refreshToken } : {};
  });

  app.delete(
    PATH,
    {
      config: { access: 'anyone' },
      onRequest: refuseForeignPages,
      preHandler: async (request, reply) => {
        reply.header('set-cookie', makeCookie(request, '', 0));
      },
    },
    request => {
      const session = findSession(readCookie(request));
      if (session) tokens.endSession(session.sessionId);
    },
  );
};
