import type { ServerEvents } from '../../contract/socketEvents';
import type { Clock } from '../Clock';

interface Connection {
  userId: number;
  expiresAt: number;
  send(frame: string): void;
}

/** Pushes events to the open sockets of a child. */
export class Notifications {
  private readonly connections = new Set<Connection>();

  constructor(private readonly clock: Clock) {}

  add(connection: Connection): () => void {
    this.connections.add(connection);
    return () => this.connections.delete(connection);
  }

  push<Name extends keyof ServerEvents>(userId: number, name: Name, args: ServerEvents[Name]): void {
    // Frames keep their keys: the app reads them without conversion.
    const frame = `json:${JSON.stringify({ name, arguments: args })}`;
    for (const connection of this.connections) {
      if (connection.userId === userId && connection.expiresAt > this.clock.now()) connection.send(frame);
    }
  }
}
