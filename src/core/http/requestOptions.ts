export interface RequestOptions {
  params?: object;
  headers?: Record<string, string>;
  /** Milliseconds for one try. By default, reads and kept requests have `LOST_AFTER_MS`, other writes have no limit. */
  timeout?: number;
  responseType?: 'json' | 'text' | 'blob' | 'arraybuffer';
  /** How often a failure of the server is tried again; 10 by default. */
  retries?: number;
  /** Query and body go out with their keys as written. The answer's keys are converted all the same. */
  saveCase?: boolean;
  /** Keeps the last good answer on the device under this key and answers with it when the request fails. */
  offlineKey?: string;
  /** Milliseconds after which that copy answers a request that is still on its way. */
  patience?: number;
  /** A key that every real answer has, as the server writes it. An answer without it counts as a lost connection. */
  answerKey?: string;
  /** Sends no access token; the caller may give an "Authorization" header of its own. */
  disableTokenInjecting?: boolean;
  /** Sends the refresh token in place of an access token, for requests that change what access tokens say. */
  withRefreshToken?: boolean;
  /** Without network the request fails at once instead of waiting for it. */
  failOnNetworkError?: boolean;
  /** The same as `failOnNetworkError`, for requests that their callers repeat, or that aren't worth it. */
  ignoreRepeat?: boolean;
  /** Is canceled when the child leaves the training screen. For content that only this screen shows. */
  endsWithScreen?: boolean;
  /** Is also sent and answered when the device has turned to another child or account, as it concerns everybody. */
  outlivesChild?: boolean;
  /** Goes on when the browser's page is closed or reloaded. For small requests that can't wait for the next start. */
  outlivesPage?: boolean;
  /** Browsers send other requests first, such as those that bring what a child has pressed. */
  canWait?: boolean;
  /** Is stored on the device until the server has answered, and sent again after the next start if it hasn't. */
  isKept?: boolean;
  /** Adds "device_id" to the body. */
  setDeviceId?: boolean;
}

/** When a device changes its network, a request may get neither answer nor error. After this long it counts as lost. */
export const LOST_AFTER_MS = 15_000;

/** For requests during which somebody looks at a spinner: they fail soon instead of waiting for a network. */
export const WATCHED: RequestOptions = { failOnNetworkError: true, retries: 2, timeout: LOST_AFTER_MS };

/** How long to wait for an answer before the offline copy of an earlier one is shown. */
export const ANSWER_PATIENCE_MS = 5000;

/** The server's answer, or the copy of an earlier one. */
export interface Answer<Body> {
  data: Body;
  /**
   * The status that the server sent. If this is a copy, it is that of the failed request, if the server answered at
   * all.
   */
  status?: number;
  fromOffline?: true;
  error?: unknown;
}
