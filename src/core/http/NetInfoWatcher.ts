import NetInfo from '@react-native-community/netinfo';
import { EventEmitter } from '../EventEmitter';

interface PendingRequest {
  complete: (result: Promise<unknown>) => void;
  resend: () => Promise<unknown>;
}

interface Events {
  /** Internet and server can both be reached. Emitted before the waiting requests are sent. */
  reachable: undefined;
  /** The connection is back after any loss, also one that was too short for "show". */
  back: undefined;
  /** Show the app as offline. */
  show: undefined;
  /** Show the app as online again. */
  close: undefined;
  /** An offline game is open: treat the app as online whatever the connection. */
  hide: undefined;
}

/** Losses of the network that are shorter than this aren't shown. */
const PATIENCE_MS = 5000;

/** Waiting requests are also sent again after pauses, as the network monitor may report a change half a minute late. */
const FIRST_RETRY_MS = 1000;
const LONGEST_RETRY_MS = 30_000;

/** Knows whether the server can be reached, and keeps the requests that wait for it. */
export const NetInfoWatcher = new (class NetInfoWatcher extends EventEmitter<Events> {
  isInternetReachable = true;
  private isServerReachable = true;
  private pendingRequests: PendingRequest[] = [];
  private showTimer: ReturnType<typeof setTimeout> | undefined;
  private retryTimer: ReturnType<typeof setTimeout> | undefined;
  private retryDelay = FIRST_RETRY_MS;
  private offlineGames = 0;
  private hasLoss = false;

  get isOffline(): boolean {
    return !this.isInternetReachable || !this.isServerReachable;
  }

  /** The monitor requests this address now and then. Any answer, also an error, means that there is a network. */
  start(reachabilityUrl: string): void {
    NetInfo.configure({ reachabilityUrl, reachabilityTest: async () => true, useNativeReachability: false });
    NetInfo.addEventListener(({ isInternetReachable }) => {
      // The first report says null, which means "not known yet".
      if (isInternetReachable === false) this.hasLoss = true;
      this.handleReport(isInternetReachable === true);
    });
  }

  getIsServerReachable(): boolean {
    return this.isServerReachable;
  }

  setIsServerReachable(isReachable: boolean): void {
    if (isReachable === this.isServerReachable) return;
    this.isServerReachable = isReachable;
    this.hasLoss = true;
    // Who reaches the server has a network, too. The monitor may notice that later.
    if (isReachable) this.handleReport(true);
    else this.checkAvailability();
  }

  async checkAvailability(): Promise<void> {
    try {
      const { isInternetReachable } = await NetInfo.refresh();
      if (isInternetReachable !== true || !this.isServerReachable) this.show();
    } catch {
      // Without a report the last one holds.
    }
  }

  /** For games that need no network: the app isn't shown as offline until the returned function is called. */
  hideOfflineState(): () => void {
    this.offlineGames += 1;
    this.emit('hide', undefined);
    return () => {
      this.offlineGames -= 1;
      this.checkAvailability();
    };
  }

  addPendingRequest(complete: PendingRequest['complete'], resend: PendingRequest['resend']): void {
    this.pendingRequests.push({ complete, resend });
    this.hasLoss = true;
    // Requests that a server without an answer holds would only come back late.
    if (this.retryTimer || !this.isServerReachable) return;
    this.retryTimer = setTimeout(() => this.resendAll(), this.retryDelay);
    this.retryDelay = Math.min(2 * this.retryDelay, LONGEST_RETRY_MS);
  }

  /** The network is there: sends the requests that wait for it. */
  processPendingRequests(): void {
    this.retryDelay = FIRST_RETRY_MS;
    this.resendAll();
    if (!this.hasLoss) return;
    this.hasLoss = false;
    this.emit('back', undefined);
  }

  private show(): void {
    if (this.offlineGames === 0) this.emit('show', undefined);
  }

  private resendAll(): void {
    clearTimeout(this.retryTimer);
    this.retryTimer = undefined;
    const requests = this.pendingRequests;
    this.pendingRequests = [];
    for (const { complete, resend } of requests) complete(resend());
  }

  private handleReport(isInternetReachable: boolean): void {
    this.isInternetReachable = isInternetReachable;
    clearTimeout(this.showTimer);
    if (this.isOffline) {
      this.showTimer = setTimeout(() => this.show(), PATIENCE_MS);
      return;
    }
    this.emit('reachable', undefined);
    this.processPendingRequests();
    this.emit('close', undefined);
  }
})();
