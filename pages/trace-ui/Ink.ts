import type { Point } from '#contract/arrange';
import type { Line } from '../line';

/** Milliseconds in which ink that was drawn beside the line flows onto it. */
const SETTLING = 320;
/** Ink is never drawn further beside the line than this. */
const WIDEST = 34;

/** The ink at one place of the line: how far beside the line the finger has left it (`x`, `y`), and when. */
interface Drop extends Point {
  since: number;
}

/** The ink on one line. It appears under the finger, and then flows onto the line. */
export class Ink {
  private readonly drops: Drop[] = [];

  constructor(private readonly line: Line) {}

  /** Draws the ink up to this place on the line. The finger may be a little beside it. */
  flowTo(place: number, finger: Point, now: number): void {
    const aside = { x: finger.x - this.line[place].x, y: finger.y - this.line[place].y };
    const scale = Math.min(1, WIDEST / (Math.hypot(aside.x, aside.y) || 1));
    const tip = { x: aside.x * scale, y: aside.y * scale, since: now };
    const first = this.drops.length;
    const last = this.drops[first - 1] ?? tip;
    for (let next = first; next < place; next++) {
      const part = (next - first + 1) / (place - first + 1);
      this.drops.push({ x: last.x + (tip.x - last.x) * part, y: last.y + (tip.y - last.y) * part, since: now });
    }
    this.drops[place] = tip;
  }

  /** Whether all ink has reached the line, and there was time to draw it there. */
  isStill(now: number): boolean {
    return this.drops.every(({ since }) => now - since > SETTLING + 100);
  }

  getPath(now: number): string {
    const places = this.drops.map(({ x, y, since }, place) => {
      const left = Math.max(0, 1 - (now - since) / SETTLING) ** 2;
      return `${(this.line[place].x + x * left).toFixed(1)} ${(this.line[place].y + y * left).toFixed(1)}`;
    });
    // A single place is a dot.
    return places.length === 1 ? `M${places[0]}h.1` : places.length ? `M${places.join('L')}` : '';
  }
}
