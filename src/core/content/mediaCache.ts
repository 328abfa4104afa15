const CAPACITY = 200;

/** Forgets the oldest entries, so that an afternoon of puzzles doesn't fill the memory. */
class LimitedMap extends Map<string, unknown> {
  override set(key: string, value: unknown): this {
    // An entry that is set again becomes the newest.
    this.delete(key);
    super.set(key, value);
    if (this.size > CAPACITY) this.delete(this.keys().next().value as string);
    return this;
  }
}

/** What was fetched ahead of display, by address: svg texts, proxied addresses, prepared records. */
export const mediaCache: Map<string, unknown> = new LimitedMap();
