import type { FastifyReply, FastifyRequest } from 'fastify';

export interface Fault {
  path: string;
  method?: string;
  status?: number;
  delayMs?: number;
  drop?: boolean;
  times: number;
}

export interface SeenRequest {
  at: number;
  method: string;
  path: string;
  query: unknown;
  body: unknown;
  headers: Record<string, unknown>;
}

const KEPT_REQUESTS = 5000;
const isSecret = (key: string) => /token|password|authorization|cookie|^code$/i.test(key);

function withoutSecrets(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutSecrets);
  if (value === null || typeof value !== 'object') return value;
  const entries = Object.entries(value).filter(([key]) => !isSecret(key));
  return Object.fromEntries(entries.map(([key, item]) => [key, withoutSecrets(item)]));
}

/** Remembers the app's requests for tests, and lets chosen ones fail. */
export class TestDoors {
  private faults: Fault[] = [];
  private requests: SeenRequest[] = [];
  private readonly open = new WeakMap<FastifyRequest, SeenRequest>();

  addFault(fault: Fault): void {
    this.faults.push(fault);
  }

  clear(): void {
    this.faults = [];
    this.requests = [];
  }

  getRequests(prefix: string): SeenRequest[] {
    return this.requests.filter(request => request.path.startsWith(prefix));
  }

  /** Notes a request before anything else handles it. `seeBody` adds the body once it was read. */
  see(request: FastifyRequest): void {
    const seen: SeenRequest = {
      at: Date.now(),
      method: request.method,
      path: request.url.split('?')[0],
      query: withoutSecrets(request.query),
      body: null,
      headers: withoutSecrets(request.headers) as Record<string, unknown>,
    };
    this.open.set(request, seen);
    this.requests.push(seen);
    if (this.requests.length > KEPT_REQUESTS) this.requests.shift();
  }

  seeBody(request: FastifyRequest): void {
    const seen = this.open.get(request);
    if (seen) seen.body = withoutSecrets(request.body ?? null);
  }

  /**
   * Applies the first fault that fits the request. With `drop` the request is carried out and only its answer is lost,
   * which is the hardest case for the app.
   */
  async fail(request: FastifyRequest, reply: FastifyReply): Promise<void> {
    const path = request.url.split('?')[0];
    const fault = this.faults.find(
      ({ path: prefix, method, times }) =>
        times > 0 && path.startsWith(prefix) && (!method || method.toUpperCase() === request.method),
    );
    if (!fault) return;
    fault.times -= 1;
    if (fault.delayMs) await new Promise(resolve => setTimeout(resolve, fault.delayMs));
    if (fault.drop) reply.isDropped = true;
    else if (fault.status) await reply.code(fault.status).send({ message: 'A test asked for this' });
  }
}

declare module 'fastify' {
  interface FastifyReply {
    isDropped: boolean;
  }
}
