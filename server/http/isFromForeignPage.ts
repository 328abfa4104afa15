import type { FastifyRequest } from 'fastify';

/** Browsers name the page that asks. Phones and scripts name none, or the backend's own address. */
export function isFromForeignPage({ headers: { origin }, host }: FastifyRequest): boolean {
  return origin !== undefined && !(URL.canParse(origin) && new URL(origin).host === host);
}
