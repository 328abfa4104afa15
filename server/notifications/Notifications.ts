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

  /** Sends an event to all of the child's devices but `exceptSessionId`. Tells whether any is connected. */
  push<Name extends keyof ServerEvents>(
    userId: number,
    name: Name,
    args: ServerEvents[Name],
    exceptSessionId?: number,
  ): boolean {
    // Keys aren't changed to snake_case, unlike those of answers: the app reads frames as they are.
    const frame = `json:${JSON.stringify({ name, arguments: args })}`;
    const reached = [...this.connections].filter(connection => {
      const identity = connection.getIdentity();
      return identity?.userId === userId && identity.sessionId !== exceptSessionId;
    });
    for (const connection of reached) connection.send(frame);
    return reached.length > 0;
  }

  /** Has the child's devices load the profile again, all but the one whose request has changed it. */
  tellOthers({ sessionId }: { sessionId: number }, userId: number): void {
    this.push(userId, 'zendry_by.profileUpdated', {}, sessionId);
  }
}
