import type { AxiosRequestConfig } from 'axios';
import { keyValueStore } from '#/platform/keyValueStore';
import { REPEATED_FOR_MS } from '#contract/repeatedRequests';
import { Storage } from '../storage/Storage';
import type { RequestOptions } from './requestOptions';

/** What is stored of a request: everything that sends it again as the same one. */
export type KeptRequest = Pick<AxiosRequestConfig, 'method' | 'url' | 'params' | 'data' | 'headers' | 'timeout'> & {
  options: RequestOptions;
  /** When it was first sent. */
  at?: number;
};

const PREFIX = 'unconfirmed:';

/** Keys of those that this run of the app is sending. */
const onTheWay = new Set<string>();

/** Sent too often, to another data folder, beside a token that had ended: none of these says anything about an answer. */
const NO_VERDICT = [401, 403, 404, 408, 429];

/** Whether the server has refused the request itself, and would each time. */
export const isVerdict = (error: unknown): boolean => {
  const { status = 0 } = (error as { response?: { status?: number } }).response ?? {};
  return status >= 400 && status < 500 && !NO_VERDICT.includes(status);
};

/**
 * One that looks older than the server's memory goes out all the same, as the device's clock may have been wrong. But it
 * isn't kept for ever: any answer will do.
 */
const isDone = (error: unknown, at: number): boolean =>
  isVerdict(error) || (Date.now() - at >= REPEATED_FOR_MS && Boolean((error as { response?: unknown }).response));

/** Requests lie on the device, each under its child, until the server has answered them. */
export const keptRequests = {
  /** Sends one. Only a verdict takes it from the device: a lost connection, a broken server and another child don't. */
  async send<Result>(id: string, request: KeptRequest, send: () => Promise<Result>): Promise<Result> {
    const key = Storage.getKey(PREFIX + id);
    const { method, url, params, data, headers, timeout, options, at = Date.now() } = request;
    const stored: KeptRequest = { method, url, params, data, headers, timeout, options, at };
    // A full device only loses what still waits when the app ends.
    const kept = keyValueStore.setItem(key, JSON.stringify(stored)).catch(() => {});
    onTheWay.add(key);
    const settle = async (isAnswered: boolean) => {
      await kept;
      // One that stays goes out again under the same key, and the server knows it.
      if (isAnswered) await keyValueStore.removeItem(key).catch(() => {});
      onTheWay.delete(key);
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

  /** Those that this child's app was closed over. */
  async findLeft(): Promise<{ id: string; request: KeptRequest }[]> {
    const prefix = Storage.getKey(PREFIX);
    const keys = (await keyValueStore.getAllKeys()).filter(key => key.startsWith(prefix) && !onTheWay.has(key));
    const found = await Promise.all(
      keys.map(async key => {
        try {
          const text = await keyValueStore.getItem(key);
          // Another tab may have sent it meanwhile.
          if (!text) return [];
          const request: KeptRequest = JSON.parse(text);
          return [{ id: key.slice(prefix.length), at: request.at ?? 0, request }];
        } catch {
          // One that can't be read must not keep the others from being sent.
        }
        return [];
      }),
    );
    return found.flat().sort((a, b) => a.at - b.at);
  },
};
