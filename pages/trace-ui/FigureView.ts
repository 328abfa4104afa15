import type { Point } from '#contract/arrange';
import type { TraceBrush, TracePageInput, TracePageOutput } from '#contract/pageMessages';
import { FIGURES } from './figures';
import { Ink } from './Ink';
import { type Finger, isWritten, type Line, measureLine, moveFinger, type Progress } from './judge';
import { add, frame, turn } from './svg';

/** Units of a figure for one of a brush. */
const BRUSH = 1.35;
/** The guide is drawn first, as the child will do it: milliseconds for a place on its lines, and between them. */
const GUIDE_PACE = 5;
const GUIDE_PAUSE = 140;
/** Milliseconds after which a resting finger counts as put down anew. */
const REST = 250;
/** Milliseconds between two messages that ink flows, and from the last until it is still. */
const SOUND_PACE = 120;
const SILENCE = 260;
/** Milliseconds without a touch until the mark shows the way, and what it takes for a place. */
const WAITING = 5000;
const LEAD_PACE = 9;

const toStroke = ({ size, color, dashed }: TraceBrush) => ({
  stroke: color,
  'stroke-width': size * BRUSH,
  ...(dashed && { 'stroke-dasharray': `${size * 0.1} ${size * 2}` }),
});

/** A figure to trace: its guide, the mark that the finger takes along, and the ink behind it. */
export class FigureView {
  private readonly svg: SVGSVGElement;
  private readonly lines: readonly Line[];
  private readonly inks: readonly { ink: Ink; path: SVGElement }[];
  private readonly trail: SVGElement;
  private readonly mark: SVGElement;
  private readonly fingers = new Map<number, { finger: Finger; movedAt: number }>();
  private progress: Progress = { line: 0, place: 0 };
  private frame = 0;
  private guideTimer = 0;
  private leadTimer = 0;
  private silenceTimer = 0;
  private soundedAt = 0;

  constructor(
    root: HTMLElement,
    { name, type, userBrush, placeholderBrush }: TracePageInput['data'],
    private readonly send: (message: TracePageOutput) => void,
  ) {
    const paths = FIGURES[type][name];
    const pen = userBrush.size * BRUSH;
    this.lines = paths.map(measureLine);
    this.svg = add(root, 'svg', { viewBox: frame(this.lines, pen), role: 'img', 'aria-label': name }) as SVGSVGElement;
    const guide = paths.map(d => add(this.svg, 'path', { ...toStroke(placeholderBrush), d, class: 'guide' }));
    this.inks = this.lines.map(line => ({ ink: new Ink(line), path: add(this.svg, 'path', toStroke(userBrush)) }));
    this.trail = add(this.svg, 'path', {
      class: 'trail',
      'stroke-width': pen * 0.14,
      'stroke-dasharray': `0 ${pen * 0.5}`,
    });
    this.mark = add(this.svg, 'g', { class: 'mark' });
    const body = add(this.mark, 'g', {});
    add(body, 'circle', { r: pen * 0.46 });
    add(body, 'path', { d: 'M-4 -8L5 0L-4 8', transform: `scale(${pen / 46})` });

    this.svg.addEventListener('pointerdown', this.touch);
    this.svg.addEventListener('pointermove', this.touch);
    this.svg.addEventListener('pointerup', this.lift);
    this.svg.addEventListener('pointercancel', this.lift);
    this.drawGuide(guide);
  }

  destroy(): void {
    cancelAnimationFrame(this.frame);
    for (const timer of [this.guideTimer, this.leadTimer, this.silenceTimer]) clearTimeout(timer);
    this.svg.remove();
  }

  private drawGuide(guide: readonly SVGElement[]): void {
    let delay = 0;
    if (!matchMedia('(prefers-reduced-motion: reduce)').matches) {
      for (const [index, path] of guide.entries()) {
        const duration = this.lines[index].length * GUIDE_PACE;
        path.setAttribute('pathLength', '1');
        path.animate(
          [
            { strokeDasharray: '1 2', strokeDashoffset: 1 },
            { strokeDasharray: '1 2', strokeDashoffset: 0 },
          ],
          { duration, delay, fill: 'backwards' },
        );
        delay += duration + GUIDE_PAUSE;
      }
    }
    this.guideTimer = window.setTimeout(() => {
      this.svg.classList.add('open');
      this.beginLine();
      this.send({ type: 'placeholder:end' });
    }, delay);
  }

  private get isOpen(): boolean {
    return this.svg.classList.contains('open');
  }

  private readonly touch = (event: PointerEvent): void => {
    const known = this.fingers.get(event.pointerId);
    // A mouse also moves without being pressed.
    if (!this.isOpen || (event.type === 'pointermove' && !known)) return;
    if (!known) this.svg.setPointerCapture(event.pointerId);
    const hasRested = known && event.timeStamp - known.movedAt > REST;
    let finger = hasRested ? null : (known?.finger ?? null);
    const toFigure = this.svg.getScreenCTM()!.inverse();
    const events = event.getCoalescedEvents?.() ?? [];
    for (const { clientX, clientY } of events.length ? events : [event]) {
      finger = this.follow(finger, new DOMPoint(clientX, clientY).matrixTransform(toFigure));
    }
    this.fingers.set(event.pointerId, { finger: finger!, movedAt: event.timeStamp });
    this.waitForHelp();
    this.draw();
  };

  private readonly lift = ({ pointerId }: PointerEvent): void => {
    this.fingers.delete(pointerId);
    this.silence();
    this.draw();
  };

  private follow(from: Finger | null, to: Point): Finger {
    const before = this.progress;
    const { progress, finger } = moveFinger(this.lines, before, from, to);
    const now = performance.now();
    this.progress = progress;
    for (let done = before.line; done < progress.line; done++) {
      this.inks[done].ink.flowTo(this.lines[done].length - 1, this.lines[done].at(-1)!, now);
    }
    if (finger.holds) this.inks[progress.line].ink.flowTo(progress.place, to, now);
    if (progress !== before && (progress.line !== before.line || progress.place !== before.place)) this.sound(now);
    if (progress.line !== before.line) this.beginLine();
    return finger;
  }

  private beginLine(): void {
    if (!isWritten(this.lines, this.progress)) {
      this.waitForHelp();
      this.draw();
      return;
    }
    clearTimeout(this.leadTimer);
    this.silence();
    this.svg.classList.replace('open', 'written');
    this.send({ type: 'finish' });
  }

  private sound(now: number): void {
    clearTimeout(this.silenceTimer);
    this.silenceTimer = window.setTimeout(() => this.silence(), SILENCE);
    if (now - this.soundedAt < SOUND_PACE) return;
    this.soundedAt = now;
    this.send({ type: 'trace' });
  }

  private silence(): void {
    clearTimeout(this.silenceTimer);
    if (this.soundedAt) this.send({ type: 'trace:end' });
    this.soundedAt = 0;
  }

  /** Who doesn't know on sees the mark run along the line. */
  private waitForHelp(): void {
    clearTimeout(this.leadTimer);
    if (this.isOpen) this.leadTimer = window.setTimeout(() => this.lead(performance.now()), WAITING);
  }

  private lead(since: number): void {
    const { line, place } = this.progress;
    const ahead = place + Math.round((performance.now() - since) / LEAD_PACE);
    if (this.fingers.size > 0 || ahead >= this.lines[line].length) {
      this.waitForHelp();
      this.draw();
      return;
    }
    this.placeMark(this.lines[line], ahead);
    this.frame = requestAnimationFrame(() => this.lead(since));
  }

  private draw(): void {
    cancelAnimationFrame(this.frame);
    this.frame = requestAnimationFrame(() => {
      const now = performance.now();
      for (const { ink, path } of this.inks) path.setAttribute('d', ink.getPath(now));
      const { line, place } = this.progress;
      if (this.lines[line]) this.placeMark(this.lines[line], place);
      if (!this.inks.every(({ ink }) => ink.isSettled(now))) this.draw();
    });
  }

  private placeMark(line: Line, place: number): void {
    const { x, y } = line[place];
    this.mark.style.transform = `translate(${x}px, ${y}px)`;
    (this.mark.firstChild as SVGElement).style.transform = `rotate(${turn(line, place)}deg)`;
    this.trail.setAttribute(
      'd',
      `M${line
        .slice(place)
        .map(point => `${point.x} ${point.y}`)
        .join('L')}`,
    );
  }
}
