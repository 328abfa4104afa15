import type { Point } from '#contract/arrange';
import type { TraceBrush, TracePageInput, TracePageOutput } from '#contract/pageMessages';
import { type Line, measureLine } from '../line';
import { add } from '../svg';
import { FIGURES } from './figures';
import { frame, turn } from './frame';
import { Ink } from './Ink';
import { calmDown, type Finger, isAimed, isScribbled, isWritten, moveFinger, START } from './judge';

/** The app gives the sizes of brushes in units of its own. One of them is this many units of a figure. */
const BRUSH = 1.35;
/** At first the guide is drawn as the child should write it: milliseconds for each place, and between two lines. */
const GUIDE_PACE = 5;
const GUIDE_PAUSE = 140;
/** Milliseconds after which a resting finger counts as put down anew. */
const REST = 250;
/** Milliseconds without a stroke until a hand that has scribbled is shown the way and may write again. */
const CALM = 500;
/** A shorter pause is enough if the finger then comes down at the right place. */
const RETRY = 350;
/** Milliseconds between two messages that the child is writing, and without progress until the sound ends. */
const SOUND_PACE = 120;
const SILENCE = 260;
/** Milliseconds without progress until the mark shows the way, and for each place on its way. */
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
  private progress = START;
  private frame = 0;
  private guideTimer = 0;
  private leadTimer = 0;
  private silenceTimer = 0;
  private calmTimer = 0;
  private scribbledAt = 0;
  private soundedAt = 0;
  /** When the mark has begun to show the way; 0 if it isn't doing so. */
  private leadsSince = 0;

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
    for (const timer of [this.guideTimer, this.leadTimer, this.silenceTimer, this.calmTimer]) clearTimeout(timer);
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
      this.waitForHelp();
      this.draw();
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
    // A new touch stops a mark that shows the way. It returns to the end of the ink, where the child has to go on.
    if (!known && this.leadsSince) this.waitForHelp();
    const hasRested = known && !known.finger.rests && event.timeStamp - known.movedAt > REST;
    let finger = hasRested ? this.follow(null, known.finger) : (known?.finger ?? null);
    const toFigure = this.svg.getScreenCTM()!.inverse();
    const events = event.getCoalescedEvents?.() ?? [];
    for (const { clientX, clientY } of events.length ? events : [event]) {
      const { x, y } = new DOMPoint(clientX, clientY).matrixTransform(toFigure);
      finger = this.follow(finger, { x, y });
    }
    this.fingers.set(event.pointerId, { finger: finger!, movedAt: event.timeStamp });
    // Only a hand that moves has to pause again. A palm may rest on the screen.
    if (isScribbled(this.progress) && finger!.hand !== known?.finger.hand) this.waitForCalm();
    this.draw();
  };

  private readonly lift = ({ pointerId }: PointerEvent): void => {
    this.fingers.delete(pointerId);
    this.silence();
    this.draw();
  };

  private follow(from: Finger | null, to: Point): Finger {
    const now = performance.now();
    if (
      !from &&
      isScribbled(this.progress) &&
      now - this.scribbledAt > RETRY &&
      isAimed(this.lines, this.progress, to)
    ) {
      this.calmDown();
    }
    const before = this.progress;
    const { progress, finger } = moveFinger(this.lines, before, from, to);
    this.progress = progress;
    for (let done = before.line; done < progress.line; done++) {
      const last = this.lines[done].length - 1;
      this.inks[done].ink.flowTo(last, this.lines[done][last], now);
    }
    if (finger.holds) this.inks[progress.line].ink.flowTo(progress.place, to, now);
    if (isWritten(this.lines, progress)) {
      this.finish();
    } else if (progress.line !== before.line || progress.place !== before.place) {
      for (const touch of this.fingers.values()) touch.finger = { ...touch.finger, rests: true };
      this.waitForHelp();
      this.sound(now);
    }
    return finger;
  }

  private finish(): void {
    if (!this.isOpen) return;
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

  /** Has the mark show the way if the child makes no progress for a while. */
  private waitForHelp(): void {
    clearTimeout(this.leadTimer);
    this.leadsSince = 0;
    this.leadTimer = window.setTimeout(() => this.showWay(), WAITING);
  }

  private waitForCalm(): void {
    clearTimeout(this.calmTimer);
    this.scribbledAt = performance.now();
    this.calmTimer = window.setTimeout(() => {
      this.calmDown();
      this.showWay();
    }, CALM);
  }

  private calmDown(): void {
    clearTimeout(this.calmTimer);
    this.progress = calmDown(this.progress);
  }

  private showWay(): void {
    clearTimeout(this.leadTimer);
    this.leadsSince = performance.now();
    this.draw();
  }

  private draw(): void {
    cancelAnimationFrame(this.frame);
    this.frame = requestAnimationFrame(() => {
      const now = performance.now();
      const flowing = this.inks.filter(({ ink }) => !ink.isStill(now));
      for (const { ink, path } of flowing) path.setAttribute('d', ink.getPath(now));
      this.moveMark(now);
      if (flowing.length > 0 || this.leadsSince) this.draw();
    });
  }

  private moveMark(now: number): void {
    const line = this.lines[this.progress.line];
    if (!line) return;
    const ahead = this.leadsSince ? Math.round((now - this.leadsSince) / LEAD_PACE) : 0;
    const hasArrived = this.progress.place + ahead >= line.length;
    if (hasArrived) this.waitForHelp();
    this.placeMark(line, this.progress.place + (hasArrived ? 0 : ahead));
  }

  private placeMark(line: Line, place: number): void {
    const { x, y } = line[place];
    this.mark.style.transform = `translate(${x}px, ${y}px)`;
    (this.mark.firstChild as SVGElement).style.transform = `rotate(${turn(line, place)}deg)`;
    const left = line.slice(place).map(point => `${point.x} ${point.y}`);
    this.trail.setAttribute('d', `M${left.join('L')}`);
  }
}
