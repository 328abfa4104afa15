import type { ClientEvents } from '../../contract/socketEvents';
import type { App, Backend } from '../Backend';

/** What a service answers when the app asks for it over the socket. */
export type SocketRequests = Partial<Record<keyof ClientEvents, (userId: number) => void>>;

/** The notification socket. Until its `auth` frame a connection hears nothing. */
export function socketRoute(app: App, { tokens, notifications }: Backend, requests: SocketRequests): void {
  app.get('/notification', { websocket: true, config: { access: 'anyone' } }, socket => {
    const connection = { userId: 0, expiresAt: 0, send: (frame: string) => socket.send(frame) };
    const remove = notifications.add(connection);
    socket.on('close', remove);
    socket.on('message', (data: Buffer) => {
      const frame = parseFrame(String(data));
      if (!frame) return;
      if (frame.name === 'auth') {
        const identity = tokens.identify(String(frame.arguments.token));
        connection.userId = identity?.kind === 'access' ? identity.userId : 0;
        connection.expiresAt = identity?.expiresAt ?? 0;
      } else if (connection.userId && Object.hasOwn(requests, frame.name)) {
        requests[frame.name as keyof SocketRequests]?.(connection.userId);
      }
    });
  });
}

function parseFrame(text: string): { name: string; arguments: Record<string, unknown> } | null {
  try {
    const { name, arguments: args } = JSON.parse(text.replace(/^json:/, ''));
    return typeof name === 'string' ? { name, arguments: args ?? {} } : null;
  } catch {
    return null;
  }
}
