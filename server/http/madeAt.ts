import type { FastifyRequest } from 'fastify';
import { REPEATED_FOR_MS } from '../../contract/repeatedRequests';
import type { Clock } from '../Clock';

/** The moment at which somebody did what a request tells of. It may have waited for a network since. */
export function madeAt({ headers }: FastifyRequest, clock: Clock): number {
  const age = Number(headers['request-age']) || 0;
  return clock.now() - Math.trunc(Math.min(Math.max(age, 0), REPEATED_FOR_MS));
}
