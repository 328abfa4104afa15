import { gzipSync } from 'node:zlib';
import type { App } from '../Backend';

/** Shorter answers fit into one packet anyway. */
const LEAST_LENGTH = 1024;

/** Texts that are made for each request, such as records and drawings, travel compressed. */
export function compressAnswers(app: App): void {
  app.addHook('onSend', async (request, reply, payload) => {
    if (typeof payload !== 'string') return payload;
    reply.header('vary', 'accept-encoding');
    const acceptsGzip = /\bgzip\b/.test(String(request.headers['accept-encoding']));
    if (!acceptsGzip || payload.length < LEAST_LENGTH || reply.hasHeader('content-encoding')) return payload;
    reply.header('content-encoding', 'gzip').removeHeader('content-length');
    // Not done by another thread: to hand it over would take longer than the work itself.
    return gzipSync(payload);
  });
}
