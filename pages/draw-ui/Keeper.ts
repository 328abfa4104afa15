/**
 * Milliseconds until the app gets what was drawn: after the last finger was lifted, and at the latest while the child
 * draws on. A full sheet is work for more than a frame, which fingers would feel.
 */
const PAUSE = 300;
const LONGEST = 3000;

/** Gives the drawing to the app, which stores it, without holding up the finger. */
export class Keeper {
  /** Changes of the drawing, and how many of them the app has. */
  private made = 0;
  private given = 0;
  private timer = 0;
  private due = 0;
  private latest = 0;

  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly give: (image: string) => void,
  ) {}

  change(isOver: boolean): void {
    this.made += 1;
    const now = Date.now();
    this.latest ||= now + LONGEST;
    const due = isOver ? Math.min(now + PAUSE, this.latest) : this.latest;
    if (due === this.due) return;
    clearTimeout(this.timer);
    this.due = due;
    this.timer = window.setTimeout(() => this.keep(), due - now);
  }

  /** At once, in the middle of a stroke, too. */
  keepNow(): void {
    if (this.given < this.made) this.hand(this.made, this.canvas.toDataURL());
  }

  private keep(): void {
    const { made } = this;
    this.due = 0;
    this.latest = 0;
    this.canvas.toBlob(blob => {
      const reader = new FileReader();
      reader.onload = () => this.hand(made, reader.result as string);
      if (blob) reader.readAsDataURL(blob);
    });
  }

  /** What took longer than something newer comes too late. */
  private hand(made: number, image: string): void {
    if (made <= this.given) return;
    this.given = made;
    this.give(image);
  }
}
