import { isDeepStrictEqual } from 'node:util';
import type { FastifyRequest } from 'fastify';
import type { Backend } from '../Backend';
import { madeAt } from '../http/madeAt';

/**
 * Whether the request brings a single setting, with the moment at which it was chosen. All others are forms. Those of
 * earlier apps also contain settings that nobody touched, as the device had loaded them.
 */
export const isSingleChoice = ({ headers }: Pick<FastifyRequest, 'headers'>): boolean =>
  headers['chosen-at'] !== undefined;

/**
 * Gives those of a request's settings (`fields`) that are to be saved, and notes when they were chosen. Of a form these
 * are only the settings that differ from the saved ones (`known`). None is saved that was chosen again since.
 */
export function findChosen<Fields extends object>(
  request: FastifyRequest,
  { accounts, clock }: Pick<Backend, 'accounts' | 'clock'>,
  userId: number,
  fields: Fields,
  known: Fields,
): Partial<Fields> {
  const chosen = Object.entries(fields).filter(([name, value]) => {
    const isUntouched = !isSingleChoice(request) && isDeepStrictEqual(value, known[name as keyof Fields]);
    if (value === undefined || isUntouched) return false;
    return accounts.choose(userId, name, madeAt(request, clock));
  });
  return Object.fromEntries(chosen) as Partial<Fields>;
}
