import type { MemoryPageInput, MemoryPageOutput } from '#contract/pageMessages';

interface Card {
  /** The number of the card's picture. Matching cards have the same one. */
  name: number;
  view: HTMLButtonElement;
}

/** Milliseconds in which a card turns; `memory.css` has the same time. */
const TURN = 450;
/** Milliseconds for which cards that don't match stay open. */
const LOOK = 1100;
const LEAVING = 350;

const isCalm = matchMedia('(prefers-reduced-motion: reduce)');
const LIFT = [{}, { transform: 'translateY(-5%) scale(1.14)', offset: 0.45 }, {}];
const HOP = [{}, { transform: 'translateY(-9%) rotate(-4deg)' }, { transform: 'rotate(3deg)' }, {}];

/** Cards that lie face down, until the child has found all that match. */
export class Board {
  private readonly view = document.createElement('main');
  private readonly cards: readonly Card[];
  private readonly found = new Set<Card>();
  /** The cards that are turned up and not found yet. */
  private open: Card[] = [];
  private timer = 0;

  constructor(
    root: HTMLElement,
    private readonly config: MemoryPageInput['data'],
    private readonly send: (message: MemoryPageOutput) => void,
  ) {
    const { numberOfRows, sequence, groups, folder } = config;
    const back = toPicture(folder);
    const deck = shuffle(groups.flatMap(group => Array.from({ length: sequence }, () => group)));
    this.cards = deck.map(({ name, image }, place) => ({ name, view: drawCard(place, back, toPicture(image)) }));
    for (const card of this.cards) card.view.addEventListener('click', () => this.turn(card));
    this.view.style.setProperty('--rows', String(numberOfRows));
    this.view.style.setProperty('--columns', String(Math.ceil(deck.length / numberOfRows)));
    this.view.append(...this.cards.map(({ view }) => view));
    root.append(this.view);
  }

  /** Moves the cards off the screen. The next board appears meanwhile. */
  leave(): void {
    clearTimeout(this.timer);
    this.view.inert = true;
    this.view.classList.add('leaving');
    setTimeout(() => this.view.remove(), LEAVING);
  }

  private turn(card: Card): void {
    if (this.found.has(card) || this.open.includes(card)) return;
    // A child who presses the next card needn't wait until the wrong ones have turned back.
    if (this.isWrong) this.turnBack();
    this.open.push(card);
    show(card, true);
    this.send({ type: 'turn' });
    if (this.isWrong) this.timer = window.setTimeout(() => this.turnBack(), TURN + LOOK);
    else if (this.open.length === this.config.sequence) this.keep();
  }

  private get isWrong(): boolean {
    return this.open.some(({ name }) => name !== this.open[0].name);
  }

  private turnBack(): void {
    clearTimeout(this.timer);
    for (const card of this.open) show(card, false);
    this.open = [];
  }

  private keep(): void {
    for (const card of this.open) {
      this.found.add(card);
      card.view.classList.add('found');
      move(card, HOP, TURN);
    }
    this.open = [];
    // Waits until the last card has turned, so that the child sees its picture before the app celebrates.
    const isLast = this.found.size === this.cards.length;
    setTimeout(() => {
      this.send({ type: 'match' });
      if (isLast) this.send({ type: 'finish' });
    }, TURN);
  }
}

function shuffle<Item>(items: Item[]): Item[] {
  for (let last = items.length - 1; last > 0; last--) {
    const other = Math.floor(Math.random() * (last + 1));
    [items[last], items[other]] = [items[other], items[last]];
  }
  return items;
}

/** Drawings are shown as pictures, never as part of the page. */
function toPicture(svg: string): HTMLImageElement {
  const picture = new Image();
  picture.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
  picture.alt = '';
  picture.draggable = false;
  return picture;
}

function drawCard(place: number, back: HTMLImageElement, front: HTMLImageElement): HTMLButtonElement {
  const card = document.createElement('button');
  card.ariaLabel = String(place + 1);
  card.ariaPressed = 'false';
  card.style.setProperty('--place', String(place));
  // Cards lie a little askew, as if laid down by hand.
  card.style.setProperty('--tilt', `${(Math.random() * 3 - 1.5).toFixed(2)}deg`);
  const body = document.createElement('span');
  for (const [side, picture] of [
    ['back', back.cloneNode()],
    ['front', front],
  ] as const) {
    const face = document.createElement('span');
    face.className = side;
    face.append(picture);
    body.append(face);
  }
  card.append(body);
  return card;
}

function move({ view }: Card, steps: Keyframe[], delay = 0): void {
  if (!isCalm.matches) view.animate(steps, { duration: TURN, delay, easing: 'ease-in-out' });
}

/** Turns a card up or down. Screen readers then say the number of its picture. */
function show(card: Card, isOpen: boolean): void {
  move(card, LIFT);
  const { name, view } = card;
  const place = view.ariaLabel?.split(':')[0];
  view.ariaLabel = isOpen ? `${place}: ${name + 1}` : `${place}`;
  view.ariaPressed = String(isOpen);
}
