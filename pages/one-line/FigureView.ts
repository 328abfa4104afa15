import type { Point } from '#contract/arrange';
import type { OneLinePageOutput } from '#contract/pageMessages';
import { add } from '../svg';
import { countEnds, findWay, type Step } from './findWay';
import { type Drawing, EMPTY, type Figure, type Finger, getTip, isStuck, isWhole, moveFinger, placeOn } from './judge';

/** Room round the paper for the ink and the mark. */
const MARGIN = 14;
const PAPER = { width: 591, height: 420 };
/**
 * After `PATIENCE` failed tries the mark shows the next line, whenever the child has paused for `WAITING` milliseconds.
 */
const PATIENCE = 2;
const WAITING = 2500;
/** Milliseconds in which the mark moves from one place of the line to the next. */
const LEAD_PACE = 9;

/** A figure to draw in one line: its pale lines, the ink on them, and the mark where the ink goes on. */
export class FigureView {
  private readonly svg: SVGSVGElement;
  private readonly inks: readonly SVGElement[];
  /** The ink on the line that is being drawn. */
  private readonly tip: SVGElement;
  private readonly mark: SVGElement;
  private drawing: Drawing = EMPTY;
  private finger: Finger | null = null;
  private pointer: number | null = null;
  private faults = 0;
  private frame = 0;
  private leadTimer = 0;

  constructor(
    root: HTMLElement,
    private readonly figure: Figure,
    private readonly send: (message: OneLinePageOutput) => void,
  ) {
    const { width, height } = PAPER;
    this.svg = add(root, 'svg', {
      viewBox: [-MARGIN, -MARGIN, width + 2 * MARGIN, height + 2 * MARGIN].join(' '),
      role: 'img',
    }) as SVGSVGElement;
    const drawLines = (name: string) =>
      figure.edges.map(({ line }) => add(this.svg, 'path', { class: name, d: toPath(line) }));
    drawLines('line');
    for (const { x, y } of figure.points) add(this.svg, 'circle', { class: 'point', cx: x, cy: y, r: 5 });
    this.inks = drawLines('ink');
    this.tip = add(this.svg, 'path', { class: 'ink drawn' });
    this.mark = add(this.svg, 'g', { class: 'mark' });
    add(this.mark, 'circle', { r: 19 });

    this.svg.addEventListener('pointerdown', this.touch);
    this.svg.addEventListener('pointermove', this.touch);
    this.svg.addEventListener('pointerup', this.lift);
    this.svg.addEventListener('pointercancel', this.lift);
    this.begin();
  }

  destroy(): void {
    cancelAnimationFrame(this.frame);
    clearTimeout(this.leadTimer);
    this.svg.remove();
  }

  /** An empty figure, ready for the next try. */
  begin(): void {
    this.drawing = EMPTY;
    this.finger = null;
    this.pointer = null;
    this.svg.classList.remove('whole', 'stuck');
    this.waitForHelp();
    this.draw();
  }

  private get isOver(): boolean {
    return isWhole(this.figure, this.drawing) || isStuck(this.figure, this.drawing);
  }

  private readonly touch = (event: PointerEvent): void => {
    // A new first finger takes over. The end of the last touch may never have been reported, as when a phone call came.
    if (event.type === 'pointerdown' && (this.pointer === null || event.isPrimary)) {
      this.pointer = event.pointerId;
      this.finger = null;
      this.svg.setPointerCapture(event.pointerId);
    }
    // Other fingers may rest on the screen, and a mouse also moves without being pressed.
    if (event.pointerId !== this.pointer || this.isOver) return;
    const toFigure = this.svg.getScreenCTM()!.inverse();
    const events = event.getCoalescedEvents?.() ?? [];
    for (const { clientX, clientY } of events.length ? events : [event]) {
      const { x, y } = new DOMPoint(clientX, clientY).matrixTransform(toFigure);
      const moved = moveFinger(this.figure, this.drawing, this.finger, { x, y });
      this.drawing = moved.drawing;
      this.finger = moved.finger;
    }
    this.waitForHelp();
    this.draw();
    if (this.isOver) this.end();
  };

  private readonly lift = ({ pointerId }: PointerEvent): void => {
    if (pointerId !== this.pointer) return;
    this.pointer = null;
    this.draw();
  };

  private end(): void {
    clearTimeout(this.leadTimer);
    const isGood = isWhole(this.figure, this.drawing);
    if (!isGood) this.faults++;
    this.svg.classList.add(isGood ? 'whole' : 'stuck');
    this.send({ type: isGood ? 'success' : 'fail' });
  }

  /** Draws at most once in a frame, however many touches come. */
  private draw(): void {
    cancelAnimationFrame(this.frame);
    this.frame = requestAnimationFrame(() => {
      const { steps, tip } = this.drawing;
      const drawn = new Set(steps.map(({ edge }) => edge));
      for (const [edge, ink] of this.inks.entries()) ink.classList.toggle('drawn', drawn.has(edge));
      const line = tip ? this.figure.edges[tip.edge].line : [];
      const places = tip?.turned ? line.slice(line.length - 1 - tip.place) : line.slice(0, (tip?.place ?? 0) + 1);
      this.tip.setAttribute('d', toPath(places));
      this.svg.classList.toggle('held', this.pointer !== null && Boolean(this.finger?.holds));
      this.moveMark(getTip(this.figure, this.drawing) ?? this.figure.points[this.findStart()]);
    });
  }

  private moveMark({ x, y }: Point): void {
    this.mark.setAttribute('transform', `translate(${x.toFixed(1)} ${y.toFixed(1)})`);
  }

  /** A point from which the whole figure can be drawn. */
  private findStart(): number {
    const { points, edges } = this.figure;
    return Math.max(
      0,
      points.findIndex((_, point) => countEnds(edges, point) % 2 === 1),
    );
  }

  private waitForHelp(): void {
    clearTimeout(this.leadTimer);
    if (this.faults >= PATIENCE) this.leadTimer = window.setTimeout(() => this.lead(), WAITING);
  }

  /** The mark runs ahead along the next line and comes back. */
  private lead(): void {
    const step = this.findNext();
    if (!step || this.isOver) return;
    const { line } = this.figure.edges[step.edge];
    const first = this.drawing.tip?.place ?? 0;
    const started = performance.now();
    const run = (now: number) => {
      const place = first + Math.floor((now - started) / LEAD_PACE);
      if (place >= line.length) {
        this.waitForHelp();
        this.draw();
        return;
      }
      this.moveMark(placeOn(line, step, Math.max(0, place)));
      this.frame = requestAnimationFrame(run);
    };
    cancelAnimationFrame(this.frame);
    this.frame = requestAnimationFrame(run);
  }

  /** The next line to draw. Undefined if the figure can't be finished any more in this try. */
  private findNext(): Step | undefined {
    const { steps, point = this.findStart(), tip } = this.drawing;
    const { edges } = this.figure;
    const drawn = new Set(steps.map(({ edge }) => edge));
    if (!tip) return findWay(edges, point, drawn)?.[0];
    const end = tip.turned ? edges[tip.edge].from : edges[tip.edge].to;
    return findWay(edges, end, drawn.add(tip.edge)) && tip;
  }
}

const toPath = (places: readonly Point[]): string =>
  places.length < 2 ? '' : `M${places.map(({ x, y }) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}`;
