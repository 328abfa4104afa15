import { randomBytes } from 'node:crypto';
import type { Clock } from './Clock';

/** At most this many entries are kept, as strangers can cause new ones. The oldest make room. */
const KEPT = 10_000;

/** Values kept in memory for a while, each under a random code that only its receiver knows. */
export class ShortLived<Value> {
  private readonly entries = new Map<string, { value: Value; expiresAt: number }>();

  constructor(
    private readonly clock: Clock,
    private readonly life: number,
  ) {}

  add(value: Value): string {
    const now = this.clock.now();
    // The first entries expire first, as all live equally long.
    for (const [code, { expiresAt }] of this.entries) {
      if (expiresAt > now && this.entries.size < KEPT) break;
      this.entries.delete(code);
    }
    const code = randomBytes(18).toString('base64url');
    this.entries.set(code, { value, expiresAt: now + this.life });
    return code;
  }

  find(code: string): Value | undefined {
    const entry = this.entries.get(code);
    return entry && entry.expiresAt > this.clock.now() ? entry.value : undefined;
  }
}
