import axios, {
  AxiosError,
  type AxiosInstance,
  type AxiosRequestConfig,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios';
import axiosRetry, { exponentialDelay } from 'axios-retry';
import { getCurrentUser, getDeviceId } from '#/core/identity';
import { offlineCopies } from '#/core/storage/offlineCopies';
import { Storage } from '#/core/storage/Storage';
import { takeEarlyAnswer } from '#/platform/earlyAnswer';
import { randomUuid } from '#/platform/randomUuid';
import { lastingRequest, yieldingRequest } from '#/platform/requestKinds';
import { getUserAgentHeader } from '#/platform/userAgent';
import { i18n } from '../language/i18n';
import { DEEP_LINK_DOMAINS } from '../navigation/links';
import { getTimeZone } from '../utilities/getTimeZone';
import { waitAtMost } from '../utilities/waitAtMost';
import { getApiUrl } from './ApiService';
import { CANCELED_BY_USER } from './canceled';
import { camelCase, convertObjectKeys, snakeCase } from './convertObjectKeys';
import { getUserAgent } from './getUserAgent';
import { isVerdict, type KeptRequest, keptRequests } from './keptRequests';
import { NetInfoWatcher } from './NetInfoWatcher';
import { type Answer, LOST_AFTER_MS, type RequestOptions } from './requestOptions';
import { readChild, SessionTokens } from './SessionTokens';
import { checkServer, noteLoss, noteOutage } from './serverState';

/**
 * A 403 to a request that went out without an access token, as the server hadn't answered the question for one. It says
 * nothing about the account: nobody may be signed out for it.
 */
export class TokenUnavailableError extends Error {
  override name = 'TokenUnavailableError';
}

const MAX_RETRIES = 10;

/** Each wait is twice the one before; all ten together last about a minute. */
const RETRY_BASE_MS = 30;

const LONGEST_TRY_MS = 60_000;

/** A request as it is kept until it has been answered. */
interface RequestConfig extends AxiosRequestConfig {
  options: RequestOptions;
  /** When it was made. Without a network it may go out days later. */
  at?: number;
  /** Which account and child made it. */
  owner: string;
  /** The child whose data the app was showing then. While the next child is still loading, this is the one before. */
  userId: number | null;
}

/** One try to send a request. */
interface Attempt extends InternalAxiosRequestConfig, Pick<RequestConfig, 'options' | 'at' | 'owner' | 'userId'> {
  /** The try went out without an access token, as the server had given none. */
  withoutToken?: boolean;
  /** The access token that was sent with this try. */
  token?: string;
}

interface ClientEvents {
  /** A request has succeeded. `date` is the server's time, unless the answer doesn't tell it. */
  answered: { askedAt: number; date?: number };
  /** The server has answered 403: the account is gone, or it may not do this. */
  refused: undefined;
  /** A request with `isKept` has failed and stays on the device, to be sent again. */
  left: undefined;
  /** The session has turned to another child than the one on the screen. */
  turned: undefined;
}

function isOwnServer(address: string): boolean {
  const isRelative = !/^([a-z][a-z\d+\-.]*:)?\/\//i.test(address);
  const origins = [getApiUrl(), ...DEEP_LINK_DOMAINS].filter(Boolean);
  return isRelative || origins.some(origin => address.startsWith(`${origin}/`));
}

/** An empty object is never a real answer; kept as the offline copy, it would replace the good one. */
function isWhole(data: Record<string, unknown> | null | undefined, { answerKey, offlineKey }: RequestOptions): boolean {
  if (answerKey) return Boolean(data?.[answerKey]);
  return !offlineKey || Object.keys(data ?? {}).length > 0;
}

/**
 * Fails for what isn't the server's own JSON: the sign-in page of a hotel's Wi-Fi (a captive portal), or half an answer
 * over a broken line. Either counts as a lost connection.
 */
function checkOrigin({ config, status, data, request }: AxiosResponse): void {
  const { responseType = 'json', url = '', options } = config as Attempt;
  const isPart = status < 300 && !isWhole(data, options);
  if (responseType !== 'json' || !(typeof data === 'string' || isPart) || !isOwnServer(url)) return;
  checkServer();
  throw new AxiosError(
    'Something else answered for the server',
    AxiosError.ERR_BAD_RESPONSE,
    config as Attempt,
    request,
  );
}

/** After a timeout the next try gets twice the time, as the connection may just be slow. */
function getNextTimeout({ code, config }: AxiosError): number | undefined {
  const wasLate = code === AxiosError.ECONNABORTED || code === AxiosError.ETIMEDOUT;
  return config?.timeout && wasLate ? Math.min(2 * config.timeout, LONGEST_TRY_MS) : config?.timeout;
}

const attemptOf = ({ config }: AxiosError) => config as Attempt | undefined;
const isRead = ({ method }: AxiosRequestConfig) => method?.toUpperCase() === 'GET';
/** Without an `Idempotency-Key`, as in deletions, the server takes a repetition for a second request. */
const isRepeatable = (config: RequestConfig) => isRead(config) || Boolean(config.headers?.['Idempotency-Key']);

/** Whether this is a brother or sister of the child on the screen. A sign-in to another account starts the app itself. */
const isSibling = (child: string) =>
  Boolean(getCurrentUser()?.availableUsers.some(({ userId }) => String(userId) === child));

/**
 * Tells the server how long ago a change was made: an age and not a time, as the device's clock may be wrong. It is
 * measured last, as the request may have waited for its token.
 */
function tellAge(attempt: Attempt): Attempt {
  if (!isRead(attempt) && attempt.at) attempt.headers.set('Request-Age', String(Math.max(0, Date.now() - attempt.at)));
  return attempt;
}

/** In browsers `public/index.html` sends some requests while the app's script is still loading: uses their answers. */
async function answerEarly(attempt: Attempt): Promise<Attempt> {
  if (!isRead(attempt)) return attempt;
  const authorization = attempt.headers.get('Authorization')?.toString();
  const early = await takeEarlyAnswer(axios.getUri(attempt), authorization, i18n.language);
  if (early) {
    const data = await early.text();
    attempt.adapter = async config => ({ data, status: early.status, statusText: '', headers: {}, config });
  }
  return attempt;
}

/** The one way to the server: sends each request with the session's token and all else that every request needs. */
export const ApiClient = new (class ApiClient extends SessionTokens<ClientEvents> {
  _cancelToken: AbortController | undefined;
  private readonly client: AxiosInstance;

  constructor() {
    super();
    this.client = axios.create({ withCredentials: false, headers: getUserAgentHeader(getUserAgent()) });
    this.client.interceptors.request.use(async config =>
      answerEarly(tellAge(await this.prepareAttempt(config as Attempt))),
    );
    this.client.interceptors.response.use(
      response => {
        checkOrigin(response);
        return response;
      },
      (error: AxiosError) => {
        // A captive portal may answer 403, too, which would sign the child out.
        if (error.response?.status === 403) checkOrigin(error.response);
        throw error;
      },
    );
    axiosRetry(this.client, {
      retries: MAX_RETRIES,
      shouldResetTimeout: true,
      retryDelay: (count, error) => exponentialDelay(count, error, RETRY_BASE_MS),
      retryCondition: ({ response }) => response !== undefined && response.status >= 500 && response.status !== 503,
    });
  }

  get<Body = unknown>(address: string, options: RequestOptions = {}): Promise<Answer<Body>> {
    return this.request('GET', address, undefined, options);
  }

  post<Body = unknown>(address: string, body?: unknown, options: RequestOptions = {}): Promise<Answer<Body>> {
    return this.request('POST', address, body, options);
  }

  put<Body = unknown>(address: string, body?: unknown, options: RequestOptions = {}): Promise<Answer<Body>> {
    return this.request('PUT', address, body, options);
  }

  delete<Body = unknown>(address: string, options: RequestOptions = {}): Promise<Answer<Body>> {
    return this.request('DELETE', address, undefined, options);
  }

  /** Requests with `endsWithScreen` that are sent from now on are canceled when this controller aborts. */
  setCancelToken(source: AbortController | undefined): void {
    this._cancelToken = source;
  }

  private async request<Body>(
    method: string,
    url: string,
    data: unknown,
    options: RequestOptions,
  ): Promise<Answer<Body>> {
    const { params, headers, responseType, retries, saveCase, setDeviceId } = options;
    const isConvertible = !saveCase && !(data instanceof FormData);
    const body = isConvertible ? convertObjectKeys(data, snakeCase) : data;
    const isWrite = method === 'POST' || method === 'PUT';
    const key = randomUuid();
    const config: RequestConfig = {
      method,
      url,
      params: saveCase ? params : convertObjectKeys(params, snakeCase),
      data: setDeviceId ? { ...(body as object), device_id: await getDeviceId() } : body,
      // A write that is sent again after a lost answer must not count twice.
      headers: { ...headers, ...(isWrite && { 'Idempotency-Key': key }) },
      timeout: options.timeout ?? (options.isKept || method === 'GET' ? LOST_AFTER_MS : undefined),
      responseType,
      ...(retries !== undefined && { 'axios-retry': { retries } }),
      ...(options.canWait && yieldingRequest),
      ...(options.outlivesPage && lastingRequest),
      options,
      at: Date.now(),
      owner: this.getOwner(),
      userId: Storage.userId,
    };
    const send = () => this.send<Body>(config);
    if (options.isKept) return this.dropLate(config, this.sendKept(key, config as KeptRequest, send));
    return this.dropLate(config, options.patience ? this.answerInTime(send(), options) : send());
  }

  /**
   * The answer may come after the device has turned to another child or account, or has signed out. Shown or stored
   * then, it would be taken for the next child's.
   */
  private async dropLate<Result>(config: RequestConfig, answer: Promise<Result>): Promise<Result> {
    await Promise.allSettled([answer]);
    if (!this.isWanted(config)) throw new Error(CANCELED_BY_USER);
    return answer;
  }

  /** Whether the account and its child are still those that the request was made for. */
  private isWanted({ options, owner }: RequestConfig): boolean {
    return options.disableTokenInjecting || options.outlivesChild || owner === this.getOwner();
  }

  private async sendKept<Result>(id: string, request: KeptRequest, send: () => Promise<Result>): Promise<Result> {
    try {
      return await keptRequests.send(id, request, send);
    } catch (error) {
      if (!isVerdict(error)) this.emit('left', undefined);
      throw error;
    }
  }

  /** After `patience` the offline copy is given. The server's answer still replaces that copy when it comes. */
  private async answerInTime<Body>(
    answer: Promise<Answer<Body>>,
    { offlineKey = '', patience = 0 }: RequestOptions,
  ): Promise<Answer<Body>> {
    const copy = (await waitAtMost(patience, answer)) ? null : await offlineCopies.read(offlineKey);
    return copy ? { data: copy.data as Body, fromOffline: true } : answer;
  }

  /** Sends the requests with `isKept` that had no answer when the app was closed. Tells whether any has succeeded. */
  async sendLeft(): Promise<boolean> {
    const [owner, { userId }] = [this.getOwner(), Storage];
    const left = await keptRequests.findLeft();
    const sent = left.map(({ id, request }) =>
      this.sendKept(id, request, () => this.send({ ...request, owner, userId })),
    );
    return (await Promise.allSettled(sent)).some(({ status }) => status === 'fulfilled');
  }

  /** One request with all its retries, and what follows from its outcome. */
  private async send<Body>(config: RequestConfig, isSecond = false): Promise<Answer<Body>> {
    const { offlineKey } = config.options;
    let response: AxiosResponse;
    try {
      response = await this.client.request({ ...config, baseURL: getApiUrl() });
    } catch (error) {
      // When the device's clock was changed, an expired access token may look valid. A 403 can sign the child out, so
      // it is believed only when a new token gets it, too.
      const isRefused = (error as AxiosError).response?.status === 403;
      if (!isRefused || isSecond || !isRepeatable(config)) return this.recover<Body>(error as AxiosError, config);
      this.dropAccessToken(attemptOf(error as AxiosError)?.token);
      return this.send<Body>(config, true);
    }
    NetInfoWatcher.processPendingRequests();
    if (response.data instanceof Blob || response.data instanceof ArrayBuffer) return response;
    const data = convertObjectKeys(response.data, camelCase) as Body;
    if (offlineKey && this.isWanted(config)) offlineCopies.write(offlineKey, data);
    this.emit('answered', { askedAt: config.at ?? 0, date: Date.parse(response.headers.date) || undefined });
    return { data, status: response.status };
  }

  private async recover<Body>(error: AxiosError, config: RequestConfig): Promise<Answer<Body>> {
    const { offlineKey, failOnNetworkError, ignoreRepeat, isKept } = config.options;
    let status = error.response?.status;
    let failure: Error = error;
    if (status === 503) noteOutage(config.url);
    if (status === 403) {
      this.dropAccessToken(attemptOf(error)?.token);
      if (attemptOf(error)?.withoutToken) {
        failure = new TokenUnavailableError();
        status = undefined;
      } else {
        this.emit('refused', undefined);
      }
    }
    const copy = offlineKey ? await offlineCopies.read(offlineKey) : null;
    if (copy) return { data: copy.data as Body, fromOffline: true, status, error: failure };
    if (axios.isCancel(error)) throw new Error(CANCELED_BY_USER);
    // The child's answer also waits for a server that is being repaired.
    const isLost = axios.isAxiosError(error) && (!error.response || (isKept && status === 503));
    if (!isLost || failOnNetworkError || ignoreRepeat) throw failure;
    noteLoss();
    const next = { ...config, timeout: getNextTimeout(error) };
    return new Promise(resolve => {
      const complete = resolve as (answer: Promise<unknown>) => void;
      NetInfoWatcher.addPendingRequest(complete, () => this.send<Body>(next));
    });
  }

  /** Runs before every try: the language, the token and the screen may be others than at the last one. */
  private async prepareAttempt(attempt: Attempt): Promise<Attempt> {
    if (this._cancelToken && attempt.options.endsWithScreen) attempt.signal = this._cancelToken.signal;
    attempt.headers.set('Locale', i18n.language);
    // With their cache, browsers hold a GET back until an earlier one to the same address is answered, perhaps never.
    if (isRead(attempt)) attempt.headers.set('Cache-Control', 'no-cache');
    if (attempt.options.disableTokenInjecting || !isOwnServer(attempt.url ?? '')) return attempt;
    // The server counts days, and tells what "today" is, by the child's time zone.
    attempt.headers.set('Time-Zone', getTimeZone());
    const { userId, options } = attempt;
    const token = options.withRefreshToken ? this._authToken : await this.getAccessToken();
    const isForAnother = !options.withRefreshToken && (await this.isForAnother(token, userId));
    if (isForAnother && isSibling(readChild(token!))) this.emit('turned', undefined);
    // A change may have waited while the device turned to another child. With that child's token the server would book
    // the change to the wrong child.
    const isMisbooked = isForAnother && !isRead(attempt) && !options.outlivesChild;
    if (!this.isWanted(attempt) || isMisbooked) throw new Error(CANCELED_BY_USER);
    if (token) attempt.headers.set('Authorization', `Bearer ${token}`);
    else attempt.headers.delete('Authorization');
    attempt.token = token;
    attempt.withoutToken = !token && this.isTokenServiceDown;
    return attempt;
  }
})();
