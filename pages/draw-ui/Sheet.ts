import type { Point } from '#contract/arrange';
import { Crayon, type Stroke } from './Crayon';
import type { Keeper } from './Keeper';

/** The red crayon lies ready. */
const FIRST_COLOR = '#EC161E';
/** Milliseconds until lines that a browser couldn't load are asked for again. */
const AGAIN = 1000;

/** The page of a colouring book under the child's fingers. */
export class Sheet {
  private readonly context: CanvasRenderingContext2D;
  private crayon: Crayon;
  private readonly strokes = new Map<number, Stroke>();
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
    // Also beside the sheet: a stroke may begin on the desk and run onto the paper.
    window.addEventListener('pointerdown', this.press);
    canvas.addEventListener('pointermove', this.move);
    canvas.addEventListener('pointerup', this.lift);
    canvas.addEventListener('pointercancel', this.lift);
    // Under a finger that rests while the device is turned, the sheet moves on: no line leads to its new place.
    window.addEventListener('resize', () => this.strokes.clear());
  }

  /** Nothing can be drawn before the child's earlier work is there: it would be lost. */
  async open(contour: string, drawing: string): Promise<void> {
    this.drawnLines = this.drawLines(contour);
    if (drawing) {
      const image = await loadImage(drawing);
      this.context.globalCompositeOperation = 'source-over';
      if (image) this.context.drawImage(image, 0, 0, this.canvas.width, this.canvas.height);
    }
    this.isOpen = true;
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

  /** A curious press costs no picture: the next one brings it back. */
  clear(): void {
    if (!this.isOpen) return;
    const { context, canvas, cleared } = this;
    this.cleared = cleared ? undefined : copy(canvas);
    context.globalCompositeOperation = 'source-over';
    if (cleared) context.drawImage(cleared, 0, 0);
    else context.clearRect(0, 0, canvas.width, canvas.height);
    this.keeper.change(true);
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
    if (event.target === this.canvas) this.cleared = undefined;
    this.strokes.set(event.pointerId, this.crayon.begin(this.locate(event)));
    this.keeper.change(false);
  };

  private readonly move = (event: PointerEvent): void => {
    const stroke = this.strokes.get(event.pointerId);
    if (!stroke) return;
    const events = event.getCoalescedEvents?.() ?? [];
    for (const place of events.length ? events : [event]) this.crayon.draw(stroke, this.locate(place));
    this.keeper.change(false);
  };

  private readonly lift = ({ pointerId }: PointerEvent): void => {
    const stroke = this.strokes.get(pointerId);
    if (!stroke) return;
    this.crayon.draw(stroke, stroke.last);
    this.strokes.delete(pointerId);
    this.keeper.change(true);
  };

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

/** Nothing when it is damaged: then the child begins anew. */
function loadImage(address: string): Promise<HTMLImageElement | undefined> {
  const image = new Image();
  image.src = address;
  return image.decode().then(
    () => image,
    () => undefined,
  );
}
