import { EventEmitter } from '#/core/EventEmitter';
import { offlineCopies } from '#/core/storage/offlineCopies';
import { takeEarlyAnswer } from '#/platform/earlyAnswer';
import { keyValueStore } from '#/platform/keyValueStore';
import { getUserAgentHeader } from '#/platform/userAgent';
import { getApiUrl } from './ApiService';
import { getUserAgent } from './getUserAgent';
import { LOST_AFTER_MS } from './requestOptions';

/** An access token is renewed this long before it expires, so that none expires on its way to the server. */
const TOKEN_RESERVE_S = 300;

/**
 * Whether what the device has kept can be a refresh token. It may be damaged: a request whose header holds other
 * letters than these fails as if there were no network.
 */
export const isToken = (stored: unknown): stored is string => typeof stored === 'string' && /^[!-~]+$/.test(stored);

/** Reads the contents of an access token, and fails if the text isn't one. */
const readClaims = (token: string) => JSON.parse(atob(token.split('.')[1].replace(/-/g, '+').replace(/_/g, '/')));

/** The id of the child that an access token signs in, as our own server writes it. */
export const readChild = (token: string): string => String(readClaims(token).sub);

/** Where the device notes that an access token has named this child. */
const getNamedKey = (child: string) => `${child}:isNamedByTokens`;

/** How long a new token can be used. Its times come from the server's clock, so only the span between them counts. */
function getLifetime(token: string): number {
  const { exp, iat } = readClaims(token);
  return Math.max(exp - iat - TOKEN_RESERVE_S, 0) * 1000;
}

/** The signed-in account's refresh token, and the short-lived access token that the server gives for it. */
export class SessionTokens<Events extends object> extends EventEmitter<Events> {
  /** The refresh token. */
  _authToken = '';
  /** The access token. */
  _token = '';
  _tokenExpDate = 0;
  _tokenLoadingPromise: Promise<string | undefined> | undefined;

  /** Counts how often the access token was dropped: one that was asked for before that may be another child's. */
  private drops = 0;
  /** The children that access tokens have named since the app was started. */
  private readonly named = new Set<string>();
  /** The last question for an access token got no answer. */
  protected isTokenServiceDown = false;

  setToken(refreshToken: string | null | undefined): void {
    if (!refreshToken) return;
    this.resetToken();
    this._authToken = refreshToken;
  }

  getRefreshToken(): string {
    return this._authToken;
  }

  /** Names the signed-in account and the child that plays: it changes with either. */
  protected getOwner(): string {
    return `${offlineCopies.session}:${this._authToken}`;
  }

  resetToken(): void {
    this._authToken = '';
    this.resetAccessToken();
  }

  resetAccessToken(): void {
    this._token = '';
    this._tokenExpDate = 0;
    this._tokenLoadingPromise = undefined;
    this.drops += 1;
  }

  /** Drops the access token, unless another refused request has dropped it already and there is a new one. */
  protected dropAccessToken(refused: string | undefined): void {
    if (refused && refused === this._token) this.resetAccessToken();
  }

  setAccessToken(token: string): void {
    this._tokenExpDate = Date.now() + getLifetime(token);
    this._token = token;
    const child = readChild(token);
    this.named.add(child);
    // If this fails, `named` still has the child until the app ends.
    keyValueStore.setItem(getNamedKey(child), '1').catch(() => {});
  }

  /**
   * Whether the token signs in another child than `userId`. Tokens of other servers may not name the child at all. So
   * this is only true for a child whom a token has named before, perhaps in an earlier run of the app.
   */
  protected async isForAnother(token: string | undefined, userId: number | null): Promise<boolean> {
    const child = String(userId);
    if (!token || readChild(token) === child) return false;
    return this.named.has(child) || (await keyValueStore.getItem(getNamedKey(child))) !== null;
  }

  getTokenExpDate(): number {
    return this._tokenExpDate;
  }

  /** The access token to use now. Requests that need a new one at the same time share one question for it. */
  async getAccessToken(): Promise<string | undefined> {
    if (this._token && Date.now() < this._tokenExpDate) return this._token;
    const { drops } = this;
    const loading = this._tokenLoadingPromise ?? this.loadAccessToken();
    this._tokenLoadingPromise = loading;
    const token = await loading;
    if (drops !== this.drops) return this.getAccessToken();
    if (this._tokenLoadingPromise === loading) this._tokenLoadingPromise = undefined;
    return token;
  }

  /** Asks for a new access token now. The label tells the server which link brought the user. */
  async loadAccessToken(label?: string): Promise<string | undefined> {
    const { drops } = this;
    try {
      const token = await this.askForToken(this._authToken, label);
      if (drops !== this.drops) return undefined;
      if (token) this.setAccessToken(token);
      this.isTokenServiceDown = false;
      return token;
    } catch {
      // The request goes out without a token, and its own answer is what the caller hears of.
      if (drops === this.drops) this.isTokenServiceDown = true;
      return undefined;
    }
  }

  /** The id of the child that the refresh token signs in; null when the server doesn't know it. Fails in an outage. */
  async findChild(refreshToken: string): Promise<string | null> {
    const token = await this.askForToken(refreshToken);
    return token === undefined ? null : readChild(token);
  }

  /**
   * Asks the server for an access token. Returns `undefined` if there is no session, or if the server doesn't know it,
   * which it tells by a 403. Any other answer without a token counts as an outage, and fails.
   */
  private async askForToken(refreshToken: string, label?: string): Promise<string | undefined> {
    const query = label ? `&zd=${encodeURIComponent(label)}` : '';
    const address = `${getApiUrl()}/api/user/gettoken?type=jwt${query}`;
    const authorization = `Bearer ${refreshToken}`;
    const patience = new AbortController();
    const timer = setTimeout(() => patience.abort(), LOST_AFTER_MS);
    try {
      const early = await takeEarlyAnswer(address, authorization);
      const response =
        early ??
        (await fetch(address, {
          credentials: 'omit',
          // With their cache, browsers hold a GET back until an earlier one to the same address is answered.
          cache: 'no-store',
          signal: patience.signal,
          headers: {
            Accept: 'application/json',
            'Content-Type': 'application/json',
            Authorization: authorization,
            ...getUserAgentHeader(getUserAgent()),
          },
        }));
      const { token } = await response.json();
      const isStranger = !refreshToken && response.status < 500;
      if (!token && !isStranger && response.status !== 403) throw new Error(`No token: ${response.status}`);
      return token || undefined;
    } finally {
      clearTimeout(timer);
    }
  }
}
