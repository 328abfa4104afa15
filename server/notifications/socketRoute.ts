import type { FastifyRequest } from 'fastify';
import type { ClientEvents } from '../../contract/socketEvents';
import type { App, Backend } from '../Backend';
import { HttpError } from '../http/HttpError';
import { isFromForeignPage } from '../http/isFromForeignPage';

/** What to do when the app asks for something over the socket. */
export type SocketRequests = Partial<Record<keyof ClientEvents, (userId: number) => void>>;

/** The notification socket. A connection gets no events before it has sent its `auth` frame. */
export function socketRoute(app: App, { tokens, notifications }: Backend, requests: SocketRequests): void {
  const onRequest = async (request: FastifyRequest) => {
    if (isFromForeignPage(request)) throw new HttpError(403, 'Only for the app itself');
  };
  app.get('/notification', { websocket: true, config: { access: 'anyone' }, onRequest }, socket => {
    let token = '';
    // Asked anew each time: the child may have signed out or be gone while the socket is still open.
    const getIdentity = () => {
      const identity = token ? tokens.identify(token) : null;
      return identity?.kind === 'access' ? identity : null;
    };
    const remove = notifications.add({ getIdentity, send: frame => socket.send(frame) });
    socket.on('close', remove);
    const handleFrame = (text: string) => {
      const frame = parseFrame(text);
      if (frame?.name === 'auth') token = frame.token;
      else if (frame && Object.hasOwn(requests, frame.name)) {
        const userId = getIdentity()?.userId;
        if (userId) requests[frame.name as keyof SocketRequests]?.(userId);
      }
    };
    socket.on('message', (data: Buffer) => {
      try {
        handleFrame(String(data));
      } catch (error) {
        // An error that isn't caught here would end the whole backend.
        console.error(error);
      }
    });
  });
}

function parseFrame(text: string): { name: string; token: string } | null {
  try {
    const { name, arguments: args } = JSON.parse(text.replace(/^json:/, ''));
    const token = args?.token;
    return typeof name === 'string' ? { name, token: typeof token === 'string' ? token : '' } : null;
  } catch {
    return null;
  }
}
