import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';

const hashes = new Map<string, string | null>();

/** Short text that changes with a file, so that devices fetch a new one; null when there is no such file. */
export function hashFile(path: string): string | null {
  if (!hashes.has(path)) {
    const hash = existsSync(path) ? createHash('sha1').update(readFileSync(path)).digest('hex').slice(0, 12) : null;
    hashes.set(path, hash);
  }
  return hashes.get(path) ?? null;
}
