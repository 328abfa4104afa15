import type { DrawPageOutput, DrawStep } from '#contract/pageMessages';

/**
 * Milliseconds until the app gets a picture of what was drawn: after the last finger was lifted, and at the latest
 * while the child draws on. A full sheet is work for more than a frame, which fingers would feel.
 */
const PAUSE = 300;
const LONGEST = 3000;

/**
 * Gives the drawing to the app, which stores it, without holding up the finger: each step at once, for the app may end
 * at any moment, and now and then a picture, which takes the place of the steps that it shows.
 */
export class Keeper {
  /** Steps of the drawing, and how many of them are in a picture that the app has. */
  private made = 0;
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

  /** The app has told these steps itself. */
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

  wait(): void {
    clearTimeout(this.timer);
    this.due = 0;
    this.latest = 0;
  }

  /** At once, in the middle of a stroke, too. */
  keepNow(): void {
    if (this.given < this.made) this.give(this.made, this.canvas.toDataURL());
  }

  private keep(): void {
    const { made } = this;
    this.wait();
    this.canvas.toBlob(blob => {
      const reader = new FileReader();
      reader.onload = () => this.give(made, reader.result as string);
      if (blob) reader.readAsDataURL(blob);
    });
  }

  /** What took longer than something newer comes too late. */
  private give(made: number, image: string): void {
    if (made <= this.given) return;
    this.given = made;
    this.send({ type: 'drawImage', image, later: this.made - made });
  }
}
