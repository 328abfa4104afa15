import os from 'node:os';
import type { FastifyRequest } from 'fastify';
import { findOrigin, findSafeOrigin } from './origins';

const OWN = '192.168.1.20';

test.each([
  // The host of the request, the address in a link for a phone, the one in a letter.
  ['localhost:8080', `http://${OWN}:8080`, `http://${OWN}:8081`],
  ['[::1]:8080', `http://${OWN}:8080`, `http://${OWN}:8081`],
  [`${OWN}:8080`, `http://${OWN}:8080`, `http://${OWN}:8081`],
  // A letter must not lead to a host that a stranger has named.
  ['tablet.example', 'http://tablet.example', `http://${OWN}:8081`],
])('links made at %s open on phones, too', (host, shown, sent) => {
  const entries = [
    { address: '127.0.0.1', family: 'IPv4', internal: true },
    { address: OWN, family: 'IPv4', internal: false },
  ];
  jest.spyOn(os, 'networkInterfaces').mockReturnValue({ any: entries as os.NetworkInterfaceInfo[] });
  const hostname = host.replace(/:\d+$/, '');
  // The backend listens at another port than the page's server, as in `npm run dev`.
  const request = { protocol: 'http', host, hostname, socket: { localPort: 8081 } } as FastifyRequest;
  expect([findOrigin(request), findSafeOrigin(request)]).toEqual([shown, sent]);
  const publicUrl = 'https://zendry.example/any';
  expect(findOrigin(request, publicUrl)).toBe('https://zendry.example');
  expect(findSafeOrigin(request, publicUrl)).toBe('https://zendry.example');
});
