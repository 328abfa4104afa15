import type { ClientEvents, ServerEvents } from '#contract/socketEvents';
import { ApiClient } from './ApiClient';
import { getApiUrl } from './ApiService';
import { NetInfoWatcher } from './NetInfoWatcher';

export interface SocketListener<Name extends keyof ServerEvents = keyof ServerEvents> {
  name: Name;
  callback: (params: ServerEvents[Name]) => void;
}

interface SocketRequest {
  name: string;
  params: object;
}

const PREFIX = 'json:';

/** A token that is over as soon as it comes must not be renewed without a pause. */
const SHORTEST_RENEWAL_MS = 30_000;

/** One that has just come isn't dead. */
const YOUNG_MS = 10_000;

const getReconnectionDelay = () => 1000 + Math.random() * 1000;

/**
 * The one connection over which the server speaks first. While it is wanted, it is opened again after every loss. What
 * the server said meanwhile is lost: whatever a family changes is then taken as changed.
 */
export const webSocketClient = new (class webSocketClient {
  private isActive = false;
  private socket: WebSocket | undefined;
  /** The connection is open and the server has been told whose it is. */
  private isConnected = false;
  private requestStack: SocketRequest[] = [];
  private listeners: SocketListener[] = [];
  private authTimeout: ReturnType<typeof setTimeout> | undefined;
  private connectedAt = 0;
  /** The server may have spoken while nobody heard it. */
  private hasMissed = false;

  constructor() {
    NetInfoWatcher.subscribe('back', () => this.renew());
  }

  /** `hasMissed` where the app shows what an earlier start has kept. */
  open(hasMissed = false): void {
    if (this.isActive) return;
    this.isActive = true;
    this.connectedAt = 0;
    this.hasMissed = hasMissed;
    this.connect();
  }

  /** After an absence: a connection may have died without a word. */
  renew(): void {
    if (!this.isActive || Date.now() - this.connectedAt < YOUNG_MS) return;
    this.forgetConnection();
    this.connect();
  }

  close(): void {
    this.isActive = false;
    this.forgetConnection();
    this.requestStack = [];
    this.listeners = [];
  }

  /** Heard until `close`, through all reconnections. */
  listen<Name extends keyof ServerEvents>(
    name: Name,
    callback: (params: ServerEvents[Name]) => void,
  ): SocketListener<Name> {
    const listener = { name, callback };
    this.listeners.push(listener as unknown as SocketListener);
    return listener;
  }

  /** Waits for the connection when there is none. */
  sendRequest<Name extends keyof ClientEvents>(name: Name, params = {} as ClientEvents[Name]): void {
    this.requestStack.push({ name, params });
    this.sendWaiting();
  }

  private connect(): void {
    const socket = new WebSocket(`${getApiUrl().replace(/^http/, 'ws')}/notification?version=3`);
    this.socket = socket;
    // What a replaced connection still has to say concerns nobody.
    const isCurrent = () => socket === this.socket;

    socket.onopen = async () => {
      await this.authenticate(socket);
      if (!isCurrent()) return;
      this.isConnected = true;
      this.sendWaiting();
      this.connectedAt = Date.now();
      if (this.hasMissed) this.tell({ name: 'zendry_by.profileUpdated', params: {} });
      this.hasMissed = true;
    };
    socket.onmessage = ({ data }) => {
      if (isCurrent()) this.handleFrame(String(data));
    };
    socket.onclose = () => {
      if (!isCurrent()) return;
      this.forgetConnection();
      setTimeout(() => {
        if (this.isActive && !this.socket) this.connect();
      }, getReconnectionDelay());
    };
  }

  private forgetConnection(): void {
    const { socket } = this;
    this.socket = undefined;
    this.isConnected = false;
    clearTimeout(this.authTimeout);
    socket?.close();
  }

  /** Tells whose connection it is, now and each time the access token is over. */
  private async authenticate(socket: WebSocket): Promise<void> {
    const token = await ApiClient.getAccessToken();
    if (socket !== this.socket) return;
    if (token) write(socket, { name: 'auth', params: { token } });
    const delay = Math.max(ApiClient.getTokenExpDate() - Date.now(), SHORTEST_RENEWAL_MS);
    this.authTimeout = setTimeout(() => this.authenticate(socket), delay);
  }

  private sendWaiting(): void {
    const { socket } = this;
    if (!socket || !this.isConnected) return;
    this.requestStack = this.requestStack.filter(request => !write(socket, request));
  }

  private handleFrame(frame: string): void {
    const event = parseFrame(frame);
    if (!event) return;
    // The server has just told what this request asks for.
    this.requestStack = this.requestStack.filter(({ name }) => name !== event.name);
    this.tell(event);
  }

  private tell(event: SocketRequest): void {
    for (const { name, callback } of this.listeners) if (name === event.name) callback(event.params as never);
  }
})();

/** Whether the request is on its way. */
function write(socket: WebSocket, { name, params }: SocketRequest): boolean {
  if (socket.readyState !== WebSocket.OPEN) return false;
  socket.send(PREFIX + JSON.stringify({ name, arguments: params }));
  return true;
}

function parseFrame(frame: string): SocketRequest | null {
  try {
    const { name, arguments: params = {} } = JSON.parse(frame.slice(frame.startsWith(PREFIX) ? PREFIX.length : 0));
    return { name, params };
  } catch {
    // Not one of ours.
    return null;
  }
}
