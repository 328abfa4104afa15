export interface Touch {
  id: number;
  x: number;
  y: number;
}

/** Keeps which finger holds which key of an instrument. A key is the number of its place in the instrument's table. */
export class Fingers {
  private readonly keys = new Map<number, number>();

  constructor(private readonly findKey: (x: number, y: number) => number | undefined) {}

  /** The keys that at least one finger holds. */
  get held(): readonly number[] {
    return [...new Set(this.keys.values())].sort((a, b) => a - b);
  }

  /** Called when fingers have come down or moved. Gives the keys that no finger held before. */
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
