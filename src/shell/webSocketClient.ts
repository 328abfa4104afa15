/*
 * Keeps a list of listeners for server events, typed so that a callback takes the parameters of
 * the event it is registered under. Closing drops the whole list, so whoever still wants events
 * must listen again.
 */
import type { ClientEvents, ServerEvents } from '#contract/socketEvents';

export interface SocketListener<Name extends keyof ServerEvents = keyof ServerEvents> {
  name: Name;
  callback: (params: ServerEvents[Name]) => void;
}

/** The one connection over which the server speaks first. */
class NotificationSocket {
  private listeners: SocketListener<never>[] = [];

  open(): void {}

  close(): void {
    this.listeners = [];
  }

  listen<Name extends keyof ServerEvents>(
    name: Name,
    callback: (params: ServerEvents[Name]) => void,
  ): SocketListener<Name> {
    const listener = { name, callback };
    // The list mixes listeners of different events, which no single Name fits, hence the cast
    // through unknown.
    this.listeners.push(listener as unknown as SocketListener<never>);
    return listener;
  }

  sendRequest<Name extends keyof ClientEvents>(_name: Name, _params?: ClientEvents[Name]): void {}
}

export const webSocketClient = new NotificationSocket();
