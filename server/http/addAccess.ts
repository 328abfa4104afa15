import type { FastifyRequest } from 'fastify';
import type { App, Backend } from '../Backend';
import { forbidden } from './HttpError';

/**
 * Who may call a route: a signed-in child with an access token (the default), a device with its refresh token, or
 * anyone. In the last case `userId` is 0 if the caller isn't signed in.
 */
export type Access = 'child' | 'device' | 'anyone';

declare module 'fastify' {
  interface FastifyContextConfig {
    access?: Access;
  }
  interface FastifyRequest {
    userId: number;
    sessionId: number;
  }
}

export const getBearer = (request: FastifyRequest) => request.headers.authorization?.match(/^Bearer (\S+)$/)?.[1];

export function addAccess(app: App, { accounts, tokens }: Backend): void {
  app.decorateRequest('userId', 0);
  app.decorateRequest('sessionId', 0);
  app.addHook('onRequest', async request => {
    const access = request.routeOptions.config.access ?? 'child';
    const bearer = getBearer(request);
    const identity = bearer ? tokens.identify(bearer) : null;
    if (access !== 'anyone' && identity?.kind !== (access === 'child' ? 'access' : 'refresh')) throw forbidden();
    request.userId = identity?.userId ?? 0;
    request.sessionId = identity?.sessionId ?? 0;
    const timezone = request.headers['time-zone'];
    if (request.userId && typeof timezone === 'string') accounts.followTimezone(request.userId, timezone);
  });
}
