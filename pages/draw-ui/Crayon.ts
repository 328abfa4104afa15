import type { Point } from '#contract/arrange';
import type { DrawStroke } from '#contract/pageMessages';
import { dye, makeGrain } from './grain';

/** Width of a line, and the distance between two touches of the crayon in it. In pixels of the sheet, as `ERASER`. */
const WIDTH = 32;
const STEP = 4;
const TOUCHES = WIDTH / STEP;
const ERASER = 52;
const GRAIN = makeGrain(TOUCHES);

/** The white crayon erases, as white wax couldn't be seen on the white paper. */
export const ERASING = '#FFFFFF';

/** The crayon that the child has chosen. It draws a line as a row of round touches along the finger's way. */
export class Crayon {
  private readonly wax: CanvasPattern | null;

  constructor(
    private readonly context: CanvasRenderingContext2D,
    readonly color: string,
  ) {
    this.wax = color.toUpperCase() === ERASING ? null : context.createPattern(dye(GRAIN, color), 'repeat');
  }

  /** Begins a stroke: a finger that only taps leaves a dot. */
  begin(point: Point): DrawStroke {
    for (let touch = 0; touch < TOUCHES; touch++) this.touch(point);
    return { last: point, middle: point, left: STEP };
  }

  /** Goes on to a point. The line curves through the middles between the points that the finger reports. */
  draw(stroke: DrawStroke, to: Point): void {
    const { last, middle: from } = stroke;
    const middle = { x: (last.x + to.x) / 2, y: (last.y + to.y) / 2 };
    const length = Math.hypot(last.x - from.x, last.y - from.y) + Math.hypot(middle.x - last.x, middle.y - last.y);
    for (; stroke.left <= length; stroke.left += STEP) {
      const part = stroke.left / length;
      const [start, bend, end] = [(1 - part) ** 2, 2 * part * (1 - part), part ** 2];
      this.touch({
        x: from.x * start + last.x * bend + middle.x * end,
        y: from.y * start + last.y * bend + middle.y * end,
      });
    }
    stroke.left -= length;
    stroke.last = to;
    stroke.middle = middle;
  }

  private touch({ x, y }: Point): void {
    const { context, wax } = this;
    context.globalCompositeOperation = wax ? 'source-over' : 'destination-out';
    context.fillStyle = wax ?? '#000';
    context.beginPath();
    context.arc(x, y, wax ? (WIDTH / 2) * (0.84 + 0.16 * Math.random()) : ERASER / 2, 0, 2 * Math.PI);
    context.fill();
  }
}
