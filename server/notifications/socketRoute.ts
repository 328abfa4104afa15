import type { ClientEvents } from '../../contract/socketEvents';
import type { App, Backend } from '../Backend';

/** What a service answers when the app asks for it over the socket. */
export type SocketRequests = Partial<Record<keyof ClientEvents, (userId: number) => void>>;

/** The notification socket. Until its `auth` frame a connection hears nothing. */
export function socketRoute(app: App, { tokens, notifications }: Backend, requests: SocketRequests): void {
  app.get('/notification', { websocket: true, config: { access: 'anyone' } }, socket => {
    let token = '';
    // Asked anew each time: the child may have signed out or be gone while the socket is still open.
    const getUserId = () => {
      const identity = token ? tokens.identify(token) : null;
      return identity?.kind === 'access' ? identity.userId : 0;
    };
    const remove = notifications.add({ getUserId, send: frame => socket.send(frame) });
    socket.on('close', remove);
    socket.on('message', (data: Buffer) => {
      const frame = parseFrame(String(data));
      if (!frame) return;
      if (frame.name === 'auth') token = String(frame.arguments.token);
      else if (Object.hasOwn(requests, frame.name)) {
        const userId = getUserId();
        if (userId) requests[frame.name as keyof SocketRequests]?.(userId);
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
