import type { FastifyRequest } from 'fastify';

/**
 * Whether a page of another address sends the request. Phones and scripts name no page, or the backend's own address.
 */
export function isFromForeignPage({ headers: { origin }, host }: FastifyRequest): boolean {
  return origin !== undefined && !(URL.canParse(origin) && new URL(origin).host === host);
}
