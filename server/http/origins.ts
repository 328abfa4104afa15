import { networkInterfaces } from 'node:os';
import type { FastifyRequest } from 'fastify';

/** Names by which a machine calls itself. On any other device they lead to that device. */
export const LOOPBACK = /^(localhost|\[?::1\]?|(::ffff:)?127\.\d+\.\d+\.\d+)$/;

/** Addresses of this machine that phones of the same network reach. */
const getAddresses = (): string[] =>
  Object.values(networkInterfaces()).flatMap(list =>
    (list ?? []).filter(({ family, internal }) => family === 'IPv4' && !internal).map(({ address }) => address),
  );

/**
 * The address under which phones reach this backend, for a link that the caller passes on. Its name and port are those
 * that the caller's browser has used, but for `localhost`.
 */
export function findOrigin({ protocol, host, hostname }: FastifyRequest, publicUrl?: string): string {
  if (publicUrl) return new URL(publicUrl).origin;
  const address = LOOPBACK.test(hostname) ? getAddresses()[0] : null;
  return `${protocol}://${address ? host.replace(hostname, address) : host}`;
}

/**
 * The same for a link that is sent to somebody else, such as a parent. The request's host counts only if it is an
 * address of this machine: a stranger could name another server there, which would get the link's secret code as soon
 * as the parent opens it.
 */
export function findSafeOrigin({ hostname, socket }: FastifyRequest, publicUrl?: string): string {
  if (publicUrl) return new URL(publicUrl).origin;
  const addresses = getAddresses();
  const address = addresses.includes(hostname) ? hostname : (addresses[0] ?? 'localhost');
  return `http://${address}:${socket.localPort}`;
}
