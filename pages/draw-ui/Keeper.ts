import type { DrawPageOutput, DrawStep } from '#contract/pageMessages';

/**
 * Milliseconds until the app gets a picture of what was drawn: `PAUSE` after a finger was lifted, but at most `LONGEST`
 * while the child goes on drawing. To make the picture takes longer than a frame, so that lines lag behind the finger.
 */
const PAUSE = 300;
const LONGEST = 3000;

/**
 * Sends the drawing to the app, which stores it. Each step is sent at once, as the app may be closed at any moment. Now
 * and then a picture follows, which replaces the steps that it shows.
 */
export class Keeper {
  /** How many steps were drawn. */
  private made = 0;
  /** How many of them the app's latest picture shows. */
  private given = 0;
  private timer = 0;
  private due = 0;
  private latest = 0;

  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly send: (message: DrawPageOutput) => void,
  ) {}

  tell(step: DrawStep): void {
    this.made += 1;
    this.send({ type: 'step', data: step });
  }

  /** Counts steps that came from the app, which has stored them already. */
  count(steps: readonly DrawStep[]): void {
    this.made += steps.length;
  }

  keepSoon(isOver: boolean): void {
    const now = Date.now();
    this.latest ||= now + LONGEST;
    const due = isOver ? Math.min(now + PAUSE, this.latest) : this.latest;
    if (due === this.due) return;
    clearTimeout(this.timer);
    this.due = due;
    this.timer = window.setTimeout(() => this.keep(), due - now);
  }

  /** Sends no picture until `keepSoon` is called again. */
  cancel(): void {
    clearTimeout(this.timer);
    this.due = 0;
    this.latest = 0;
  }

  /** Sends a picture at once, even in the middle of a stroke. */
  keepNow(): void {
    if (this.given < this.made) this.give(this.made, this.canvas.toDataURL());
  }

  private keep(): void {
    const { made } = this;
    this.cancel();
    this.canvas.toBlob(blob => {
      const reader = new FileReader();
      reader.onload = () => this.give(made, reader.result as string);
      if (blob) reader.readAsDataURL(blob);
    });
  }

  /** Sends a picture, unless a newer one was ready sooner. */
  private give(made: number, image: string): void {
    if (made <= this.given) return;
    this.given = made;
    this.send({ type: 'drawImage', image, later: this.made - made });
  }
}
