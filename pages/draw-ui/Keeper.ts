/** Milliseconds until the app gets what was drawn: after the finger was lifted, and at the latest during a long stroke. */
const PAUSE = 300;
const LONGEST = 3000;

/** Gives the drawing to the app, which stores it, without holding up the finger. */
export class Keeper {
  /** Changes of the drawing, and how many of them the app has. */
  private made = 0;
  private given = 0;
  private timer = 0;
  private due = Number.POSITIVE_INFINITY;

  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly give: (image: string) => void,
  ) {}

  change(isOver: boolean): void {
    this.made += 1;
    const wait = isOver ? PAUSE : LONGEST;
    if (this.due <= Date.now() + wait) return;
    clearTimeout(this.timer);
    this.due = Date.now() + wait;
    this.timer = window.setTimeout(() => this.keep(), wait);
  }

  /** At once, in the middle of a stroke, too. */
  keepNow(): void {
    if (this.given < this.made) this.hand(this.made, this.canvas.toDataURL());
  }

  private keep(): void {
    const { made } = this;
    this.due = Number.POSITIVE_INFINITY;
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
