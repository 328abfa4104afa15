import type { ServerEvents } from '../../contract/socketEvents';
import type { Identity } from '../accounts/Tokens';

interface Connection {
  /** Null while nobody is signed in. */
  getIdentity(): Identity | null;
  send(frame: string): void;
}

/** Pushes events to the open sockets of a child. */
export class Notifications {
  private readonly connections = new Set<Connection>();

  add(connection: Connection): () => void {
    this.connections.add(connection);
    return () => this.connections.delete(connection);
  }

  /** To all of the child's devices, or to all but one. Tells whether there was any. */
  push<Name extends keyof ServerEvents>(
    userId: number,
    name: Name,
    args: ServerEvents[Name],
    exceptSessionId?: number,
  ): boolean {
    // Frames keep their keys: the app reads them without conversion.
    const frame = `json:${JSON.stringify({ name, arguments: args })}`;
    const reached = [...this.connections].filter(connection => {
      const identity = connection.getIdentity();
      return identity?.userId === userId && identity.sessionId !== exceptSessionId;
    });
    for (const connection of reached) connection.send(frame);
    return reached.length > 0;
  }

  /** The device that changed something about a child knows of it; the child's others load it anew. */
  tellOthers({ sessionId }: { sessionId: number }, userId: number): void {
    this.push(userId, 'zendry_by.profileUpdated', {}, sessionId);
  }
}
