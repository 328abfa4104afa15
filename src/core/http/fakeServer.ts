import axios, { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { ApiClient } from './ApiClient';

interface Request {
  method: string;
  address: string;
  query: unknown;
  body: unknown;
  headers: Record<string, string>;
}

type Reply = { status?: number; body?: unknown } | 'no network';
type Handler = (request: Request) => Reply | Promise<Reply>;

/** Stands in for the backend in unit tests: answers the client's requests and its plain token requests. */
export class FakeServer {
  requests: Request[] = [];
  tokenRequests: string[] = [];
  private handler: Handler = () => ({});
  private tokenHandler: (refreshToken: string) => Reply | Promise<Reply> = () => ({ body: { token: makeToken() } });

  constructor() {
    // biome-ignore lint/complexity/useLiteralKeys: opens what is private to all but this fixture.
    ApiClient['client'].defaults.adapter = config => this.handle(config);
    globalThis.fetch = (async (address: string, init: { headers: Record<string, string> }) => {
      // The question whether the server is there goes out without a token.
      if (!address.includes('gettoken')) return new Response('{}', { headers: { 'Content-Type': 'application/json' } });
      const refreshToken = init.headers.Authorization.replace('Bearer ', '');
      this.tokenRequests.push(refreshToken);
      const reply = await this.tokenHandler(refreshToken);
      if (reply === 'no network') throw new TypeError('Network request failed');
      return { status: reply.status ?? 200, json: async () => reply.body };
    }) as unknown as typeof fetch;
  }

  answer(handler: Handler): void {
    this.handler = handler;
  }

  answerToken(handler: (refreshToken: string) => Reply | Promise<Reply>): void {
    this.tokenHandler = handler;
  }

  /** The requests to an address, oldest first. */
  to(address: string): Request[] {
    return this.requests.filter(request => request.address === address);
  }

  private async handle(config: InternalAxiosRequestConfig): Promise<AxiosResponse> {
    const request = {
      method: (config.method ?? 'get').toUpperCase(),
      address: config.url ?? '',
      query: config.params,
      body: typeof config.data === 'string' ? JSON.parse(config.data) : config.data,
      headers: config.headers.toJSON() as Record<string, string>,
    };
    this.requests.push(request);
    const reply = await this.handler(request);
    if (config.signal?.aborted) throw new axios.CanceledError(undefined, config);
    if (reply === 'no network') throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
    const { status = 200, body = {} } = reply;
    const response = { status, data: body, statusText: '', headers: {}, config };
    if (status >= 300) throw new AxiosError(`Status ${status}`, undefined, config, undefined, response);
    return response;
  }
}

/** An access token that lives for an hour. */
export function makeToken(owner = 'child', lifetime = 3600): string {
  return `head.${btoa(JSON.stringify({ iat: 1000, exp: 1000 + lifetime, sub: owner }))}.signature`;
}
