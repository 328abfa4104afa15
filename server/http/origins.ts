import { networkInterfaces } from 'node:os';
import type { FastifyRequest } from 'fastify';

/** What a machine calls itself; to any other device these names mean that device. */
export const LOOPBACK = /^(localhost|\[?::1\]?|(::ffff:)?127\.\d+\.\d+\.\d+)$/;

/** Addresses of this machine that phones of the same network reach. */
const getAddresses = (): string[] =>
  Object.values(networkInterfaces()).flatMap(list =>
    (list ?? []).filter(({ family, internal }) => family === 'IPv4' && !internal).map(({ address }) => address),
  );

/**
 * Where phones reach this backend, for a link that whoever asks hands on. Their browser knows the name and the port.
 */
export function findOrigin({ protocol, host, hostname }: FastifyRequest, publicUrl?: string): string {
  if (publicUrl) return new URL(publicUrl).origin;
  const address = LOOPBACK.test(hostname) ? getAddresses()[0] : null;
  return `${protocol}://${address ? host.replace(hostname, address) : host}`;
}

/**
 * The same for a link that is sent to somebody else. The request's own host is no answer: whoever asks could name
 * theirs, and be sent a code by the parent's press.
 */
export function findSafeOrigin({ hostname, socket }: FastifyRequest, publicUrl?: string): string {
  if (publicUrl) return new URL(publicUrl).origin;
  const addresses = getAddresses();
  const address = addresses.includes(hostname) ? hostname : (addresses[0] ?? 'localhost');
  return `http://${address}:${socket.localPort}`;
}
