import { type ChildProcess, spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { createServer } from 'node:net';
import { tmpdir } from 'node:os';
import path from 'node:path';

export interface SignedInUser {
  user_id: number;
  refresh_token: string;
}

interface SeenRequest {
  method: string;
  path: string;
  query: object;
  body: unknown;
  headers: Record<string, string>;
}

/** A backend of its own for one test worker: a free port, an empty data folder, the doors for tests open. */
export class Backend {
  readonly url: string;
  private readonly folder = mkdtempSync(path.join(tmpdir(), 'zendry-'));
  private server!: ChildProcess;

  private constructor(
    private readonly port: number,
    private readonly settings: Record<string, string | undefined>,
  ) {
    this.url = `http://localhost:${port}`;
  }

  static async start(settings: Record<string, string | undefined> = {}): Promise<Backend> {
    const backend = new Backend(await findFreePort(), settings);
    await backend.run('data');
    return backend;
  }

  async stop(): Promise<void> {
    await this.end();
    rmSync(this.folder, { recursive: true, force: true });
  }

  /** Starts anew at the same address with the data of another folder, "data" being the first one. */
  async changeData(name: string): Promise<void> {
    await this.end();
    await this.run(name);
  }

  private async run(name: string): Promise<void> {
    const { port, folder, settings } = this;
    const DATA_DIR = path.join(folder, name);
    this.server = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], {
      cwd: path.resolve(__dirname, '..'),
      env: { ...process.env, PORT: String(port), DATA_DIR, CONTROL: '1', MAIL_URL: '', ...settings },
      stdio: ['ignore', 'ignore', 'inherit'],
    });
    await this.waitUntilReady();
  }

  private async end(): Promise<void> {
    const ended = new Promise(resolve => this.server.once('exit', resolve));
    this.server.kill();
    await ended;
  }

  /** One of the doors under `/__control`: "reset", "user", "app-config", "fault", "push", "clock". */
  async control<Answer = unknown>(door: string, body: object = {}): Promise<Answer> {
    const response = await fetch(`${this.url}/__control/${door}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
    if (!response.ok) throw new Error(`${door}: ${response.status} ${await response.text()}`);
    return response.json() as Promise<Answer>;
  }

  addUser(fields: object = {}): Promise<SignedInUser> {
    return this.control('user', fields);
  }

  /** What the app has asked for, oldest first. */
  async requests(prefix: string): Promise<SeenRequest[]> {
    const response = await fetch(`${this.url}/__control/requests?path=${encodeURIComponent(prefix)}`);
    return (await response.json()).requests;
  }

  private async waitUntilReady(): Promise<void> {
    // There is no time limit here, as the test runner has its own.
    while (this.server.exitCode === null) {
      const answer = await fetch(`${this.url}/server-time.php`).catch(() => null);
      if (answer?.ok) return;
      await new Promise(resolve => setTimeout(resolve, 50));
    }
    throw new Error('The backend has ended instead of starting');
  }
}

function findFreePort(): Promise<number> {
  return new Promise((resolve, reject) => {
    const probe = createServer();
    probe.on('error', reject);
    probe.listen(0, () => {
      const { port } = probe.address() as { port: number };
      probe.close(() => resolve(port));
    });
  });
}
