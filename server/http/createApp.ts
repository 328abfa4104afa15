import fastify, { type FastifyRequest } from 'fastify';
import type { App } from '../Backend';
import type { AnswerOnce } from './AnswerOnce';
import { HttpError } from './HttpError';
import { fromWire, queryFromWire, toWire } from './wire';

declare module 'fastify' {
  interface FastifyContextConfig {
    /** A GET that changes something, as all other methods do. */
    changes?: boolean;
  }
}

/** How deeply a body may be nested. The app stays far below; code that walks through deeper ones runs out of stack. */
const MAX_DEPTH = 50;

function isDeeperThan(depth: number, value: unknown): boolean {
  if (value === null || typeof value !== 'object') return false;
  return depth === 0 || Object.values(value).some(item => isDeeperThan(depth - 1, item));
}

/** A Fastify app that reads the bodies that our app sends, and answers errors as it expects them. */
export function createApp(): App {
  const app = fastify({
    bodyLimit: 1024 * 1024,
    // Behind a proxy on this machine, callers keep their own addresses.
    trustProxy: 'loopback',
    forceCloseConnections: true,
    // Long enough for a drawing over a poor line.
    requestTimeout: 120_000,
    routerOptions: { ignoreTrailingSlash: true, maxParamLength: 200 },
    // With strict numbers, a text that reads as infinite ("1e400") would pass every limit.
    ajv: { customOptions: { coerceTypes: 'array', removeAdditional: false, strictNumbers: false } },
  }) as unknown as App;

  app.removeAllContentTypeParsers();
  const parseJson = app.getDefaultJsonParser('error', 'error');
  app.addContentTypeParser('application/json', { parseAs: 'string' }, (request, body, done) => {
    // Several calls of the app have a JSON type and no body.
    if (body === '') return done(null, {});
    parseJson(request, body as string, (error, value) => {
      if (!error && isDeeperThan(MAX_DEPTH, value)) done(new HttpError(400, 'The body is nested too deeply'));
      else done(error, value);
    });
  });
  app.addContentTypeParser(
    'multipart/form-data',
    { parseAs: 'buffer' },
    async (request: FastifyRequest, body: Buffer) => {
      const form = await new Response(new Uint8Array(body), {
        headers: { 'content-type': request.headers['content-type']! },
      })
        .formData()
        .catch(() => {
          throw new HttpError(400, 'The form can’t be read');
        });
      // React Native's own FormData type, which can't be walked, wins over the platform's here.
      return Object.fromEntries(form as unknown as Iterable<[string, unknown]>);
    },
  );

  app.setErrorHandler((error: Error & { statusCode?: number }, _request, reply) => {
    // Without its disk the backend is out of service: the app then waits instead of asking again and again.
    const isOutage = 'code' in error && /^SQLITE_(FULL|IOERR|CORRUPT|NOTADB)/.test(String(error.code));
    const status = isOutage ? 503 : (error.statusCode ?? 500);
    if (status >= 500) console.error(error);
    return reply.code(status).send({ message: status >= 500 ? 'Something broke in the backend' : error.message });
  });
  return app;
}

/** Handlers of routes added after this read and answer camelCase keys. */
export function speakCamelCase(app: App): void {
  app.addHook('preValidation', async request => {
    request.query = queryFromWire(request.query as Record<string, string>);
    if (request.body !== undefined) request.body = fromWire(request.body);
  });
  app.addHook('preSerialization', async (request, _reply, payload) =>
    toWire(payload, `${request.protocol}://${request.host}`),
  );
}

/** Routes added after this change the database by `answerOnce`. Their handlers are synchronous. */
export function changeOnce(app: App, answerOnce: AnswerOnce): void {
  app.addHook('onRoute', route => {
    if (route.method === 'HEAD' || (route.method === 'GET' && !route.config?.changes)) return;
    const handle = route.handler as (request: FastifyRequest) => unknown;
    route.handler = async request => answerOnce.run(request, () => handle.call(app, request));
  });
}

/** Phones and development builds load the app from elsewhere. They send no cookies: every call carries its token. */
export function allowOtherOrigins(app: App): void {
  app.addHook('onRequest', async (request, reply) => {
    reply.headers({ 'access-control-allow-origin': '*', 'access-control-expose-headers': 'date' });
    if (request.method !== 'OPTIONS') return;
    await reply
      .headers({
        'access-control-allow-methods': 'GET, POST, PUT, DELETE',
        'access-control-allow-headers': request.headers['access-control-request-headers'] ?? '*',
        'access-control-max-age': '86400',
      })
      .code(204)
      .send();
  });
  app.options('/*', (_request, reply) => reply.code(204).send());
}
