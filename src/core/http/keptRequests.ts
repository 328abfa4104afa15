import type { AxiosRequestConfig } from 'axios';
import { keyValueStore } from '#/platform/keyValueStore';
import { REPEATED_FOR_MS } from '#contract/repeatedRequests';
import { Storage } from '../storage/Storage';
import type { RequestOptions } from './requestOptions';

/** What is stored of a request: enough to repeat it with the same `Idempotency-Key`, so that it doesn't count twice. */
export type KeptRequest = Pick<AxiosRequestConfig, 'method' | 'url' | 'params' | 'data' | 'headers' | 'timeout'> & {
  options: RequestOptions;
  /** When it was first sent. */
  at?: number;
};

const PREFIX = 'unconfirmed:';

/** Storage keys of the requests that are being sent now, or were answered and can't be removed. */
const onTheWay = new Set<string>();

/** Requests that a full device couldn't store. They wait here until the app ends, also while another child plays. */
const notStored = new Map<string, string>();

const findKeys = async () => [...new Set([...(await keyValueStore.getAllKeys()), ...notStored.keys()])];

/**
 * Statuses that the next try may not get: an expired token (401, 403), a backend on another data folder (404), a
 * timeout (408), too many requests (429).
 */
const NO_VERDICT = [401, 403, 404, 408, 429];

/** Whether the server has refused the request for good, so that it isn't worth repeating. */
export const isVerdict = (error: unknown): boolean => {
  const { status = 0 } = (error as { response?: { status?: number } }).response ?? {};
  return status >= 400 && status < 500 && !NO_VERDICT.includes(status);
};

/**
 * The server recognises a repetition for `REPEATED_FOR_MS`. An older request is sent all the same, as its time may come
 * from a wrong clock, but only until the server gives any answer, even an error: else it would be repeated for ever.
 */
const isDone = (error: unknown, at: number): boolean =>
  isVerdict(error) || (Date.now() - at >= REPEATED_FOR_MS && Boolean((error as { response?: unknown }).response));

/** Requests that are stored on the device, under the id of their child, until the server has answered them. */
export const keptRequests = {
  /** Sends a request. After a lost connection, a failure of the server or a change of the child it stays stored. */
  async send<Result>(id: string, request: KeptRequest, send: () => Promise<Result>): Promise<Result> {
    const key = Storage.getKey(PREFIX + id);
    const { method, url, params, data, headers, timeout, options, at = Date.now() } = request;
    const stored: KeptRequest = { method, url, params, data, headers, timeout, options, at };
    const text = JSON.stringify(stored);
    const kept = keyValueStore.setItem(key, text).catch(() => notStored.set(key, text));
    onTheWay.add(key);
    const settle = async (isAnswered: boolean) => {
      await kept;
      try {
        if (isAnswered) {
          notStored.delete(key);
          await keyValueStore.removeItem(key);
        }
        onTheWay.delete(key);
      } catch {
        // The request is sent again after the next start. By its `Idempotency-Key` the server knows it already.
      }
    };
    try {
      const result = await send();
      settle(true);
      return result;
    } catch (error) {
      settle(isDone(error, at));
      throw error;
    }
  },

  /** Whether this device has stored requests of any of these children. */
  async hasAnyOf(children: readonly { userId: number }[]): Promise<boolean> {
    const keys = await findKeys();
    return children.some(({ userId }) => keys.some(key => key.startsWith(`${userId}:${PREFIX}`)));
  },

  /** This child's requests that had no answer when the app was closed, the oldest first. */
  async findLeft(): Promise<{ id: string; request: KeptRequest }[]> {
    const prefix = Storage.getKey(PREFIX);
    const keys = (await findKeys()).filter(key => key.startsWith(prefix) && !onTheWay.has(key));
    const found = await Promise.all(
      keys.map(async key => {
        try {
          const text = notStored.get(key) ?? (await keyValueStore.getItem(key));
          // Another tab may have sent it meanwhile.
          if (!text) return [];
          const request: KeptRequest = JSON.parse(text);
          return [{ id: key.slice(prefix.length), at: request.at ?? 0, request }];
        } catch {
          // A damaged one must not keep the others from being sent.
        }
        return [];
      }),
    );
    return found.flat().sort((a, b) => a.at - b.at);
  },
};
