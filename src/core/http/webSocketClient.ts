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

/**
 * The shortest time until the access token is sent again, in case the server gives tokens that have already expired.
 */
const SHORTEST_RENEWAL_MS = 30_000;

/** `renew` keeps a connection that is younger than this, as it can't have died yet. */
const YOUNG_MS = 10_000;

const getReconnectionDelay = () => 1000 + Math.random() * 1000;

/**
 * The connection over which the server sends events to the app. From `open` to `close` it is opened again after every
 * loss. Events that the server sent in between are lost. So the new connection tells its listeners that the profile has
 * changed ("zendry_by.profileUpdated"): they then load everything that the family may have changed.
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
  /** The server may have sent events while there was no connection. */
  private hasMissed = false;

  constructor() {
    NetInfoWatcher.subscribe('back', () => this.renew());
  }

  /** `hasMissed` is true if the app shows a profile that was kept on the device, and may be out of date. */
  open(hasMissed = false): void {
    if (this.isActive) return;
    this.isActive = true;
    this.connectedAt = 0;
    this.hasMissed = hasMissed;
    this.connect();
  }

  /** Opens a new connection when the network or the app is back, as the old one may have died unnoticed. */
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

  /** Calls `callback` for each event of this name until `close`, also after reconnections. */
  listen<Name extends keyof ServerEvents>(
    name: Name,
    callback: (params: ServerEvents[Name]) => void,
  ): SocketListener<Name> {
    const listener = { name, callback };
    this.listeners.push(listener as unknown as SocketListener);
    return listener;
  }

  /** Sends a request, as soon as there is a connection. */
  sendRequest<Name extends keyof ClientEvents>(name: Name, params = {} as ClientEvents[Name]): void {
    this.requestStack.push({ name, params });
    this.sendWaiting();
  }

  private connect(): void {
    const socket = new WebSocket(`${getApiUrl().replace(/^http/, 'ws')}/notification?version=3`);
    this.socket = socket;
    // Events of a connection that was replaced are ignored.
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

  /** Sends the access token, which tells the server whose connection this is, and the next one when it has expired. */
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

/** Sends the request. Returns false if the connection isn't open. */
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
    // The frame isn't an event of the server.
    return null;
  }
}
