import type { FastifyRequest } from 'fastify';
import { REPEATED_FOR_MS } from '../../contract/repeatedRequests';
import type { Clock } from '../Clock';

/** The moment at which somebody did what a request tells of. It may have waited for a network since. */
export function madeAt({ headers }: FastifyRequest, clock: Clock): number {
  const now = clock.now();
  const chosenAt = Math.trunc(Number(headers['chosen-at']));
  if (chosenAt > now - REPEATED_FOR_MS && chosenAt <= now) return chosenAt;
  // Any other date is from a device whose clock was wrong, and keeps nobody from choosing.
  const age = chosenAt ? 0 : Number(headers['request-age']) || 0;
  return now - Math.trunc(Math.min(Math.max(age, 0), REPEATED_FOR_MS));
}
