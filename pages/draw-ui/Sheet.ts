import type { Point } from '#contract/arrange';
import type { DrawStep, DrawStroke } from '#contract/pageMessages';
import { Crayon } from './Crayon';
import type { Keeper } from './Keeper';

/** The red of the app's crayons. */
const FIRST_COLOR = '#EC161E';
/** Milliseconds until the lines of the picture are loaded again after a failure. */
const AGAIN = 1000;

/** The page of a colouring book under the child's fingers. */
export class Sheet {
  private readonly context: CanvasRenderingContext2D;
  private crayon: Crayon;
  private readonly strokes = new Map<number, DrawStroke>();
  private isOpen = false;
  private drawnLines?: Promise<void>;
  /** What lay on the sheet before it was cleared, until something new is drawn. */
  private cleared?: HTMLCanvasElement;

  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly lines: HTMLImageElement,
    private readonly keeper: Keeper,
  ) {
    this.context = canvas.getContext('2d')!;
    this.crayon = new Crayon(this.context, FIRST_COLOR);
    // Listens on the whole window, as a stroke may begin beside the sheet.
    window.addEventListener('pointerdown', this.press);
    canvas.addEventListener('pointermove', this.move);
    canvas.addEventListener('pointerup', this.lift);
    canvas.addEventListener('pointercancel', this.lift);
    // A turn of the device moves the sheet under a resting finger. The stroke ends, or a line would lead to the new
    // place.
    window.addEventListener('resize', () => this.strokes.clear());
  }

  /**
   * Shows the child's earlier drawing. Nothing can be drawn before, as the next picture for the app would lack the
   * earlier drawing. Gives false if that is damaged: the child then begins with an empty sheet.
   */
  async open(contour: string, drawing: string, steps: readonly DrawStep[] = []): Promise<boolean> {
    this.drawnLines = this.drawLines(contour);
    const image = drawing ? await loadImage(drawing) : undefined;
    this.context.globalCompositeOperation = 'source-over';
    if (image) this.context.drawImage(image, 0, 0, this.canvas.width, this.canvas.height);
    this.isOpen = true;
    this.repeat(steps);
    return Boolean(image) || !drawing;
  }

  /** Draws steps again that the app's picture doesn't show, as the app was closed before it got the next one. */
  private repeat(steps: readonly DrawStep[]): void {
    if (!steps.length) return;
    const { crayon } = this;
    for (const step of steps) {
      if ('type' in step) this.wipe();
      else {
        if (step.color !== this.crayon.color) this.take(step.color);
        this.draw(step.to, step.from);
      }
    }
    this.crayon = crayon;
    this.keeper.count(steps);
    this.keep(true);
  }

  private async drawLines(contour: string): Promise<void> {
    this.lines.src = contour;
    try {
      await this.lines.decode();
    } catch {
      await new Promise(resolve => setTimeout(resolve, AGAIN));
      await this.drawLines(contour);
    }
  }

  take(color: string): void {
    this.crayon = new Crayon(this.context, color);
  }

  clear(): void {
    if (!this.isOpen) return;
    this.keeper.tell({ type: 'clear' });
    this.wipe();
    this.keep(true);
  }

  /** Clears the sheet or, if nothing was drawn since it was cleared, brings the drawing back. */
  private wipe(): void {
    const { context, canvas, cleared } = this;
    this.cleared = cleared ? undefined : copy(canvas);
    context.globalCompositeOperation = 'source-over';
    if (cleared) context.drawImage(cleared, 0, 0);
    else context.clearRect(0, 0, canvas.width, canvas.height);
  }

  /**
   * Has a picture sent to the app, but none of a cleared sheet: as long as the app stores the last picture, another
   * press on "clear" can bring the drawing back, even after the next start.
   */
  private keep(isOver: boolean): void {
    if (this.cleared) this.keeper.cancel();
    else this.keeper.keepSoon(isOver);
  }

  /** The finished picture: paper, colours and lines. */
  async print(): Promise<string> {
    await this.drawnLines;
    const print = copy(this.canvas);
    const context = print.getContext('2d')!;
    context.drawImage(this.lines, 0, 0, print.width, print.height);
    context.globalCompositeOperation = 'destination-over';
    context.fillStyle = '#fff';
    context.fillRect(0, 0, print.width, print.height);
    return print.toDataURL();
  }

  private readonly press = (event: PointerEvent): void => {
    if (!this.isOpen || event.button > 0) return;
    this.canvas.setPointerCapture(event.pointerId);
    this.strokes.set(event.pointerId, this.follow([this.locate(event)]));
  };

  private readonly move = (event: PointerEvent): void => {
    const stroke = this.strokes.get(event.pointerId);
    if (!stroke) return;
    const events = event.getCoalescedEvents?.() ?? [];
    this.follow(
      (events.length ? events : [event]).map(place => this.locate(place)),
      stroke,
    );
  };

  private readonly lift = ({ pointerId }: PointerEvent): void => {
    const stroke = this.strokes.get(pointerId);
    if (!stroke) return;
    this.strokes.delete(pointerId);
    this.follow([stroke.last], stroke, true);
  };

  /** Draws to the points that the finger has reached, and tells the app. Without `from` a stroke begins. */
  private follow(to: Point[], from?: DrawStroke, isOver = false): DrawStroke {
    this.keeper.tell({ color: this.crayon.color, from, to });
    const stroke = this.draw(to, from);
    this.keep(isOver);
    return stroke;
  }

  private draw(to: Point[], from?: DrawStroke): DrawStroke {
    const stroke = from ?? this.crayon.begin(to[0]);
    for (const place of to) this.crayon.draw(stroke, place);
    const { width, height } = this.canvas;
    if (to.some(({ x, y }) => x >= 0 && x <= width && y >= 0 && y <= height)) this.cleared = undefined;
    return stroke;
  }

  private locate({ clientX, clientY }: PointerEvent): Point {
    const { left, top, width } = this.canvas.getBoundingClientRect();
    const scale = this.canvas.width / width;
    return { x: (clientX - left) * scale, y: (clientY - top) * scale };
  }
}

function copy(sheet: HTMLCanvasElement): HTMLCanvasElement {
  const { width, height } = sheet;
  const twin = Object.assign(document.createElement('canvas'), { width, height });
  twin.getContext('2d')!.drawImage(sheet, 0, 0);
  return twin;
}

/** Gives undefined if the picture is damaged. */
function loadImage(address: string): Promise<HTMLImageElement | undefined> {
  const image = new Image();
  image.src = address;
  return image.decode().then(
    () => image,
    () => undefined,
  );
}
