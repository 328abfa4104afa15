import { gzipSync } from 'node:zlib';
import type { App } from '../Backend';

/** Less fits into one packet anyway. */
const WORTH_IT = 1024;

/** Texts that are made for each request, such as records and drawings, travel compressed. */
export function compressAnswers(app: App): void {
  app.addHook('onSend', async (request, reply, payload) => {
    if (typeof payload !== 'string') return payload;
    reply.header('vary', 'accept-encoding');
    const isUnderstood = /\bgzip\b/.test(String(request.headers['accept-encoding']));
    if (!isUnderstood || payload.length < WORTH_IT || reply.hasHeader('content-encoding')) return payload;
    reply.header('content-encoding', 'gzip').removeHeader('content-length');
    // Another thread would take longer to be asked than this takes.
    return gzipSync(payload);
  });
}
