import fastifyStatic from '@fastify/static';
import type { App } from '../Backend';

/** Bundled files carry a hash of their content in their names, so a browser may keep them for ever. */
const HASHED = /[-.][0-9a-f]{16,}(@[23]x)?\./;

/** Serves the browser build. Addresses below `/app` that are no file are screens: the app opens them itself. */
export async function serveWeb(app: App, folder: string): Promise<void> {
  await app.register(fastifyStatic, {
    root: folder,
    preCompressed: true,
    cacheControl: false,
    setHeaders: (reply, path) => {
      reply.setHeader('cache-control', HASHED.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache');
    },
  });
  app.setNotFoundHandler((request, reply) => {
    const path = request.url.split('?')[0];
    const isScreen = request.method === 'GET' && /^\/app(\/[^.]*)?$/.test(path);
    if (isScreen) return reply.sendFile('app/index.html');
    return reply.code(404).send({ message: `Nothing is at ${path}` });
  });
}
