import type { FindTheNumberPageOutput } from '#contract/pageMessages';
import { showDrawing } from '../drawing';
import { drawText } from '../glyphs';
import { onPress } from '../onPress';
import { replay } from '../replay';

const COLORS = 5;
const MOST = 9;
const BALLOONS = 8;
/** This many balloons carry the wanted number at first. Later at least one less do. */
const WANTED = 3;
/** Milliseconds until another balloon takes the place of a popped one. */
const PAUSE = 450;

/** Balloons with numbers; those with the wanted one pop. */
export class BalloonsView {
  private readonly root = document.createElement('div');
  private readonly places: HTMLElement[];
  private readonly numbers: number[];
  private readonly timers: number[] = [];

  constructor(
    parent: HTMLElement,
    private readonly wanted: number,
    private readonly send: (message: FindTheNumberPageOutput) => void,
  ) {
    this.root.className = 'sky';
    const sign = document.createElement('div');
    sign.className = 'sign';
    sign.append(drawText(String(wanted)));
    this.root.append(sign);
    const first = Math.floor(Math.random() * BALLOONS);
    // Every third balloon, so that no two of them are side by side.
    const isWanted = (place: number) => (place - first + BALLOONS) % 3 === 0;
    this.numbers = Array.from({ length: BALLOONS }, (_, place) => (isWanted(place) ? wanted : this.pickOther()));
    this.places = this.numbers.map((_, place) => this.addPlace(place));
    parent.append(this.root);
    this.arrange();
    window.addEventListener('resize', this.arrange);
  }

  destroy(): void {
    for (const timer of this.timers) clearTimeout(timer);
    window.removeEventListener('resize', this.arrange);
    this.root.remove();
  }

  private addPlace(place: number): HTMLElement {
    const element = document.createElement('div');
    element.className = 'place';
    element.style.setProperty('--order', String(place));
    this.root.append(element);
    this.inflate(element, place);
    return element;
  }

  private inflate(element: HTMLElement, place: number): void {
    const number = this.numbers[place];
    const balloon = document.createElement('button');
    balloon.setAttribute('aria-label', String(number));
    const picture = showDrawing(import(`./art/${1 + Math.floor(Math.random() * COLORS)}.svg`));
    balloon.append(picture, drawText(String(number)));
    onPress(balloon, () => this.press(balloon, place));
    element.replaceChildren(balloon);
  }

  private press(balloon: HTMLElement, place: number): void {
    if (balloon.classList.contains('popped')) return;
    if (this.numbers[place] !== this.wanted) {
      replay(balloon, 'wrong');
      return;
    }
    balloon.classList.add('popped');
    this.send({ type: 'consume' });
    this.numbers[place] = 0;
    const left = this.numbers.filter(number => number === this.wanted).length;
    this.numbers[place] = left < WANTED - 1 || Math.random() < 0.5 ? this.wanted : this.pickOther();
    this.timers.push(window.setTimeout(() => this.inflate(this.places[place], place), PAUSE));
  }

  private pickOther(): number {
    const other = 1 + Math.floor(Math.random() * (MOST - 1));
    return other < this.wanted ? other : other + 1;
  }

  /** Two rows, under the sign and above the app's progress bar. */
  private readonly arrange = (): void => {
    const [width, height] = [window.innerWidth, window.innerHeight];
    const columns = BALLOONS / 2;
    const step = { x: (width * 0.9) / columns, y: height * 0.32 };
    this.root.style.setProperty('--size', `${Math.min(step.x, step.y) * 0.96}px`);
    for (const [i, element] of this.places.entries()) {
      element.style.left = `${width * 0.05 + ((i % columns) + 0.5) * step.x}px`;
      element.style.top = `${height * 0.24 + (Math.floor(i / columns) + 0.5) * step.y}px`;
    }
  };
}
