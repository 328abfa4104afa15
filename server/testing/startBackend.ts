import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type RunningServer, startServer } from '../startServer';

export interface Answer {
  status: number;
  // Answers are read field by field in tests, as the app reads them.
  // biome-ignore lint/suspicious/noExplicitAny: any shape may come
  body: any;
}

/** A device that talks to the backend the way the app does. */
export class Device {
  refreshToken = '';
  accessToken = '';
  /** The time zone that it sends with each request. Empty for none. */
  timezone = '';

  constructor(private readonly address: string) {}

  async call(
    method: string,
    path: string,
    body?: unknown,
    options: { token?: string; key?: string; age?: number; chosenAt?: number } = {},
  ): Promise<Answer> {
    const { token = this.accessToken, key, age, chosenAt } = options;
    const answer = await fetch(this.address + path, {
      method,
      headers: {
        ...(token && { authorization: `Bearer ${token}` }),
        ...(this.timezone && { 'time-zone': this.timezone }),
        ...(key && { 'idempotency-key': key }),
        ...(age && { 'request-age': String(age) }),
        ...(chosenAt && { 'chosen-at': String(chosenAt) }),
        ...(body !== undefined && { 'content-type': 'application/json' }),
      },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    const text = await answer.text();
    return { status: answer.status, body: text.startsWith('{') ? JSON.parse(text) : text };
  }

  async get(path: string) {
    return (await this.call('GET', path)).body;
  }

  async post(path: string, body: unknown = {}) {
    return (await this.call('POST', path, body)).body;
  }

  async save(settings: object) {
    return (await this.call('POST', '/user/settings.json', settings, { token: this.refreshToken })).body;
  }

  async signIn(refreshToken: string): Promise<this> {
    this.refreshToken = refreshToken;
    const { body } = await this.call('GET', '/api/user/gettoken?type=jwt', undefined, { token: refreshToken });
    this.accessToken = body.token;
    return this;
  }

  async register(): Promise<this> {
    const { authorization } = await this.post('/user/registration', { type: 24, needToken: true });
    return this.signIn(authorization);
  }
}

export interface TestBackend extends RunningServer {
  address: string;
  newDevice(): Device;
}

export async function startBackend(): Promise<TestBackend> {
  const dataFolder = mkdtempSync(join(tmpdir(), 'zendry-'));
  const server = await startServer({ port: 0, dataFolder, webFolder: dataFolder, control: true });
  const address = `http://localhost:${server.port}`;
  return {
    ...server,
    address,
    newDevice: () => new Device(address),
    async close() {
      await server.close();
      rmSync(dataFolder, { recursive: true });
    },
  };
}
