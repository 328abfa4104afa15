export interface Touch {
  id: number;
  x: number;
  y: number;
}

/** Which finger holds which key of an instrument. Keys go by their place in its table. */
export class Fingers {
  private readonly keys = new Map<number, number>();

  constructor(private readonly findKey: (x: number, y: number) => number | undefined) {}

  /** The keys that at least one finger holds. */
  get held(): readonly number[] {
    return [...new Set(this.keys.values())].sort((a, b) => a - b);
  }

  /** These fingers have come down or moved. Answers the keys that nobody held before. */
  place(touches: readonly Touch[]): readonly number[] {
    const before = this.held;
    for (const { id, x, y } of touches) {
      const key = this.findKey(x, y);
      if (key === undefined) this.keys.delete(id);
      else this.keys.set(id, key);
    }
    return this.held.filter(key => !before.includes(key));
  }

  lift(touches: readonly Touch[]): void {
    for (const { id } of touches) this.keys.delete(id);
  }

  liftAll(): void {
    this.keys.clear();
  }
}
