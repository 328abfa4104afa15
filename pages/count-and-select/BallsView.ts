import { arrange } from '#contract/arrange';
import type { CountAndSelectPageOutput } from '#contract/pageMessages';
import { showDrawing } from '../drawing';
import { drawText } from '../glyphs';
import { onPress } from '../onPress';
import { replay } from '../replay';

const KINDS = 5;
/** Shares of the screen's height: the largest ball, and the free room above and below the balls. */
const BIGGEST = 0.46;
const MARGIN = 0.13;
/** The app shows its answer cards below this share of the height. */
const CARDS_TOP = 0.73;

/** Balls to count one by one, in any order. */
export class BallsView {
  private readonly root = document.createElement('div');
  private readonly balls: HTMLButtonElement[];
  private counted = 0;

  constructor(
    parent: HTMLElement,
    count: number,
    private readonly send: (message: CountAndSelectPageOutput) => void,
  ) {
    const kind = Math.floor(Math.random() * KINDS);
    this.root.className = 'balls';
    this.balls = Array.from({ length: count }, (_, i) => this.addBall(i, kind));
    parent.append(this.root);
    this.place();
    window.addEventListener('resize', this.place);
  }

  destroy(): void {
    window.removeEventListener('resize', this.place);
    this.root.remove();
  }

  private addBall(index: number, kind: number): HTMLButtonElement {
    const ball = document.createElement('button');
    ball.className = 'ball';
    ball.setAttribute('aria-label', 'ball');
    ball.style.setProperty('--order', String(index));
    ball.append(showDrawing(import(`./art/${((kind + index) % KINDS) + 1}.svg`)));
    onPress(ball, () => this.count(ball));
    this.root.append(ball);
    return ball;
  }

  private count(ball: HTMLElement): void {
    if (ball.classList.contains('counted')) {
      replay(ball, 'known');
      return;
    }
    this.counted++;
    const number = drawText(String(this.counted));
    ball.append(number);
    ball.classList.add('counted');
    this.send({ type: 'number', number: this.counted });
    if (this.counted === this.balls.length) this.place();
  }

  /** Lays the balls in even rows. Once all are counted, they make room for the app's answer cards. */
  private readonly place = (): void => {
    const [width, height] = [window.innerWidth, window.innerHeight];
    const bottom = this.counted === this.balls.length ? CARDS_TOP : 1 - MARGIN;
    const size = height * BIGGEST;
    // Leaves room for the close button in the upper left corner, and as much on the right.
    const room = { x: width * 0.12, y: height * MARGIN, width: width * 0.76, height: height * (bottom - MARGIN) };
    const { scale, places } = arrange(room, this.balls.length, size);
    this.root.style.setProperty('--size', `${size * scale}px`);
    for (const [i, ball] of this.balls.entries()) {
      ball.style.left = `${places[i].x}px`;
      ball.style.top = `${places[i].y}px`;
    }
  };
}
