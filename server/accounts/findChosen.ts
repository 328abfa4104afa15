import { isDeepStrictEqual } from 'node:util';
import type { FastifyRequest } from 'fastify';
import type { Backend } from '../Backend';
import { madeAt } from '../http/madeAt';

/** What the app sends today tells when it was chosen. Its earlier forms didn't. */
export const isForm = ({ headers }: Pick<FastifyRequest, 'headers'>): boolean => headers['chosen-at'] === undefined;

/**
 * Those of a request's settings that hold from now on. One that tells when it was chosen brings nothing else. Forms bring
 * along what their device knew: of them only what differs was chosen.
 */
export function findChosen<Fields extends object>(
  request: FastifyRequest,
  { accounts, clock }: Pick<Backend, 'accounts' | 'clock'>,
  userId: number,
  fields: Fields,
  known: Fields,
): Partial<Fields> {
  const chosen = Object.entries(fields).filter(([name, value]) => {
    if (value === undefined || (isForm(request) && isDeepStrictEqual(value, known[name as keyof Fields]))) return false;
    return accounts.choose(userId, name, madeAt(request, clock));
  });
  return Object.fromEntries(chosen) as Partial<Fields>;
}
