import type { ServerEvents } from '../../contract/socketEvents';

interface Connection {
  /** 0 while nobody is signed in. */
  getUserId(): number;
  send(frame: string): void;
}

/** Pushes events to the open sockets of a child. */
export class Notifications {
  private readonly connections = new Set<Connection>();

  add(connection: Connection): () => void {
    this.connections.add(connection);
    return () => this.connections.delete(connection);
  }

  push<Name extends keyof ServerEvents>(userId: number, name: Name, args: ServerEvents[Name]): void {
    // Frames keep their keys: the app reads them without conversion.
    const frame = `json:${JSON.stringify({ name, arguments: args })}`;
    for (const connection of this.connections) if (connection.getUserId() === userId) connection.send(frame);
  }
}
