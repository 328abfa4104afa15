import type { FastifyRequest } from 'fastify';
import { REPEATED_FOR_MS } from '../../contract/repeatedRequests';
import type { Clock } from '../Clock';

/**
 * When somebody did what a request reports: it may have waited for a network since. Two headers tell this.
 *
 * `Chosen-At` comes with each setting that somebody has chosen: the moment, by the server's clock as the app knows it.
 * It stays the same however often the request is sent, so that the last of several choices is found to the millisecond.
 *
 * `Request-Age` comes with every change: the milliseconds since the app made it. It leaves out the time that the
 * request spends on its way, but is right on a device whose clock is wrong. That is enough to find the day of an answer
 * to a puzzle. Earlier apps send their settings with this header alone.
 */
export function madeAt({ headers }: FastifyRequest, clock: Clock): number {
  const now = clock.now();
  const chosenAt = Math.trunc(Number(headers['chosen-at']));
  if (chosenAt) {
    // Any other moment comes from a device whose clock is wrong. The setting then counts as chosen now.
    return chosenAt > now - REPEATED_FOR_MS && chosenAt <= now ? chosenAt : now;
  }
  const age = Number(headers['request-age']) || 0;
  return now - Math.trunc(Math.min(Math.max(age, 0), REPEATED_FOR_MS));
}
