import { arrangeInZone, type Box, middleOf, type Point } from '#contract/arrange';
import type { GraphicContent, GraphicItem, GraphicState } from '#contract/graphic';
import type { ProblemPageOutput } from '#contract/pageMessages';
import { drawText } from '../glyphs';
import { Board, getOptions } from './Board';
import { followFinger } from './followFinger';
import { findBox } from './geometry';

interface Options {
  texts: Record<string, string>;
  state?: GraphicState;
  /** Whether the child sees this drawing for the first time. Its pieces then appear one after the other. */
  isNew: boolean;
  send(message: ProblemPageOutput): void;
}

interface Node {
  item: GraphicItem;
  element: HTMLElement;
  /** Grows and shrinks, while the element itself only moves. */
  body: HTMLElement;
}

/** How far beside a zone a piece still falls into it, in units of the drawing. */
const REACH = 45;
const LIFTED = 1.14;
/** How long a piece glides to its place, in ms; `problem.css` has the same time. */
const FLIGHT = 340;
/** Room for rings and bounces at the edge, in pixels. */
const MARGIN = 5;
/** After so many ms without a touch, pieces that aren't placed yet move a little. */
const PATIENCE = 7000;

const toAddress = (svg: string) => `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`;

/**
 * The drawing on the screen. Elements are moved by transforms alone, so that the browser needn't compute the layout
 * again while the child drags. Their sizes change only with that of the screen.
 */
export class BoardView {
  private readonly board: Board;
  private readonly nodes = new Map<string, Node>();
  private readonly zoneBoxes = new Map<string, Box>();
  private readonly stop = new AbortController();
  private readonly addresses: string[];
  private scale = 1;
  private origin: Point = { x: 0, y: 0 };
  /** The piece that was pressed. The child can press a zone next, instead of dragging the piece there. */
  private held: string | null = null;
  /** The spot or input for which the app shows pictures or keys. */
  private active: string | null = null;
  private patience = 0;

  constructor(
    private readonly root: HTMLElement,
    private readonly content: GraphicContent,
    private readonly options: Options,
  ) {
    this.board = new Board(content, options.state);
    this.addresses = content.pictures.map(picture => toAddress(picture.svg));
    const elements = content.items.map(item => this.makeNode(item));
    // Before the elements are shown, or the pieces would glide to their places from the corner.
    this.layOut();
    root.replaceChildren(...elements);
    [...root.querySelectorAll<HTMLElement>('.open')].forEach((element, order) => {
      element.style.setProperty('--order', String(order));
    });
    if (options.isNew) this.enter();
    const { signal } = this.stop;
    root.addEventListener('click', event => event.target === root && this.hold(null), { signal });
    root.addEventListener('pointerdown', () => this.wait(), { signal });
    window.addEventListener('keydown', event => this.pressKey(event), { signal });
    this.wait();
    // Has the app show its keys for digits at once, as a small child wouldn't look for them.
    const input = this.board.nextEmptyInput();
    if (input) this.askForDigits(input);
  }

  destroy(): void {
    this.stop.abort();
    clearTimeout(this.patience);
    this.root.replaceChildren();
  }

  /** Fits the drawing into the window; what the child built stays as it is. */
  layOut(): void {
    const { width, height } = this.content;
    const { clientWidth, clientHeight } = this.root;
    this.scale = Math.max(0.1, Math.min((clientWidth - 2 * MARGIN) / width, (clientHeight - 2 * MARGIN) / height));
    this.origin = { x: (clientWidth - width * this.scale) / 2, y: (clientHeight - height * this.scale) / 2 };
    for (const { item, element } of this.nodes.values()) {
      element.style.width = `${item.width * this.scale}px`;
      element.style.height = `${item.height * this.scale}px`;
      element.style.setProperty('--unit', `${this.scale}px`);
      if (!getOptions(item, 'Draggable')) this.move(element, middleOf(item), item);
    }
    this.settle();
  }

  choose(index: number): void {
    if (!this.active) return;
    this.board.choose(this.active, index);
    this.draw(this.active);
    this.pop(this.active);
    this.activate(null);
    this.report();
  }

  type(digit: number): void {
    const input = this.active;
    if (!input || !this.board.type(input, digit)) return;
    this.draw(input);
    this.pop(input);
    this.touch();
    if (this.board.isFull(input)) this.activate(this.board.nextEmptyInput(input) ?? input);
  }

  erase(): void {
    if (!this.active || !this.board.erase(this.active)) return;
    this.draw(this.active);
    this.touch();
  }

  closeTheory(): void {
    for (const { element } of this.nodes.values()) element.classList.remove('explaining');
  }

  /** Waits for the next touch. */
  private wait(): void {
    clearTimeout(this.patience);
    this.root.classList.remove('waiting');
    this.patience = window.setTimeout(() => {
      if (!this.board.isFilled) this.root.classList.add('waiting');
    }, PATIENCE);
  }

  private makeNode(item: GraphicItem): HTMLElement {
    const isActive = item.decorators.length > 0;
    const element = document.createElement(isActive ? 'button' : 'div');
    const body = document.createElement('span');
    element.className = ['node', ...item.decorators.map(({ name }) => name.toLowerCase())].join(' ');
    body.className = 'body';
    element.append(body);
    if (item.picture !== undefined) body.append(this.makePicture(item.picture));
    if (isActive) element.setAttribute('aria-label', this.nameOf(item));
    else element.setAttribute('aria-hidden', 'true');
    this.nodes.set(item.id, { item, element, body });

    if (getOptions(item, 'Draggable')) this.makeDraggable(item, element, body);
    else if (getOptions(item, 'Droppable')) {
      this.zoneBoxes.set(item.id, item);
      element.addEventListener('click', () => this.held && this.drop(this.held, item.id));
    } else if (getOptions(item, 'Replaceable')) element.addEventListener('click', () => this.askForPicture(item));
    else if (getOptions(item, 'Inputable')) element.addEventListener('click', () => this.askForDigits(item.id));
    const theory = getOptions(item, 'Explainable');
    if (theory) {
      element.addEventListener('click', () => {
        element.classList.add('explaining');
        this.options.send({ type: 'theory-open', data: { id: theory.theoryId } });
      });
    }
    this.draw(item.id);
    return element;
  }

  private makePicture(index: number): HTMLImageElement {
    const image = document.createElement('img');
    // A drawing shown as an image can neither run scripts nor load anything.
    image.src = this.addresses[index];
    image.alt = '';
    image.draggable = false;
    return image;
  }

  /** "circle, red": each word in the child's language. */
  private nameOf(item: GraphicItem): string {
    const name = item.label ?? this.content.pictures[item.picture ?? -1]?.name ?? '';
    return name.replace(/[^,; ][^,;]*/g, word => this.options.texts[word] ?? word);
  }

  private makeDraggable(item: GraphicItem, element: HTMLElement, body: HTMLElement): void {
    let grip: Point = { x: 0, y: 0 };
    let center: Point = { x: 0, y: 0 };
    let over: string | null = null;
    const aim = (zone: string | null) => {
      if (zone === over) return;
      if (over) this.nodes.get(over)!.element.classList.remove('aimed');
      if (zone) this.nodes.get(zone)!.element.classList.add('aimed');
      over = zone;
    };
    followFinger(element, {
      onLift: finger => {
        const place = this.placeOf(item.id);
        const at = this.toUnits(finger);
        grip = { x: place.x - at.x, y: place.y - at.y };
        center = place;
        element.classList.add('lifted');
        body.style.transform = `scale(${LIFTED})`;
      },
      onMove: finger => {
        const at = this.toUnits(finger);
        center = { x: at.x + grip.x, y: at.y + grip.y };
        this.move(element, center, item);
        aim(findBox(this.zoneBoxes, center, REACH));
      },
      onDrop: isDone => {
        element.classList.remove('lifted');
        const target = over;
        aim(null);
        if (isDone) this.drop(item.id, target);
        else this.settle();
      },
      onPress: () => this.press(item.id),
    });
  }

  /** Takes the piece, or lets go of it. If another piece is held, that one goes into the zone of the pressed piece. */
  private press(piece: string): void {
    const zone = this.board.zoneOf(piece);
    if (this.held && this.held !== piece && zone) this.drop(this.held, zone);
    else this.hold(this.held === piece ? null : piece);
  }

  private toUnits({ x, y }: Point): Point {
    return { x: (x - this.origin.x) / this.scale, y: (y - this.origin.y) / this.scale };
  }

  private move(element: HTMLElement, center: Point, { width, height }: GraphicItem): void {
    const x = this.origin.x + (center.x - width / 2) * this.scale;
    const y = this.origin.y + (center.y - height / 2) * this.scale;
    element.style.transform = `translate3d(${x}px, ${y}px, 0)`;
  }

  private drop(piece: string, zone: string | null): void {
    const isChanged = this.board.place(piece, zone);
    this.hold(null);
    this.settle();
    if (!isChanged) return;
    if (zone) this.pop(piece);
    this.touch();
  }

  private placeOf(piece: string): Point & { scale: number } {
    const { item } = this.nodes.get(piece)!;
    const zone = this.board.zoneOf(piece);
    if (!zone) return { ...middleOf(item), scale: 1 };
    const lying = this.board.zones.get(zone)!;
    const size = Math.max(item.width, item.height);
    const { scale, places } = arrangeInZone(this.zoneBoxes.get(zone)!, this.board.isSingle(zone), lying.length, size);
    return { ...places[lying.indexOf(piece)], scale };
  }

  /** Lets every piece glide to its place. */
  private settle(): void {
    for (const [id, { item, element, body }] of this.nodes) {
      if (getOptions(item, 'Draggable') && !element.classList.contains('lifted')) {
        const place = this.placeOf(id);
        const before = element.style.transform;
        this.move(element, place, item);
        if (before && before !== element.style.transform) this.letPressesThrough(element);
        body.style.transform = `scale(${place.scale})`;
        element.classList.toggle('open', this.board.zoneOf(id) === null);
      }
      if (getOptions(item, 'Droppable')) {
        element.classList.toggle('taken', this.board.isSingle(id) && this.board.zones.get(id)!.length > 0);
      }
    }
  }

  /** Lets a moving piece ignore presses: a fast child means what lies below it. */
  private letPressesThrough(element: HTMLElement): void {
    element.style.pointerEvents = 'none';
    setTimeout(() => {
      element.style.pointerEvents = '';
    }, FLIGHT);
  }

  private hold(piece: string | null): void {
    if (this.held) this.nodes.get(this.held)!.element.classList.remove('held');
    this.held = piece;
    if (piece) this.nodes.get(piece)!.element.classList.add('held');
    this.root.classList.toggle('choosing', piece !== null);
  }

  private activate(id: string | null): void {
    if (this.active) this.nodes.get(this.active)!.element.classList.remove('active');
    this.active = id;
    if (id) this.nodes.get(id)!.element.classList.add('active');
  }

  private askForPicture(item: GraphicItem): void {
    const { pictures, canBeEmpty } = getOptions(item, 'Replaceable')!;
    this.activate(item.id);
    const variants = pictures.map(picture => ({ svg: this.content.pictures[picture].svg }));
    this.options.send({ type: 'variants', data: { params: { variants, canBeEmpty } } });
  }

  private askForDigits(input: string): void {
    this.activate(input);
    this.options.send({ type: 'input-clicked', data: {} });
  }

  /** Lets digits be typed on a keyboard, too. */
  private pressKey({ key }: KeyboardEvent): void {
    if (key === 'Escape') this.hold(null);
    else if (key === 'Backspace') this.erase();
    else if (/^\d$/.test(key)) this.type(Number(key));
  }

  /** Draws the chosen picture of a spot, or the digits of an input. */
  private draw(id: string): void {
    const { item, element, body } = this.nodes.get(id)!;
    const list = getOptions(item, 'Replaceable');
    if (list) {
      const index = this.board.choiceAt(id);
      element.classList.toggle('taken', index >= 0);
      element.classList.toggle('open', index < 0);
      body.replaceChildren(this.makePicture(index < 0 ? item.picture! : list.pictures[index]));
      const chosen = index < 0 ? '' : this.content.pictures[list.pictures[index]].name;
      element.setAttribute('aria-label', this.nameOf(chosen ? { ...item, label: chosen } : item));
    }
    if (getOptions(item, 'Inputable')) {
      const text = this.board.textAt(id);
      element.classList.toggle('open', text === '');
      body.replaceChildren(this.makePicture(item.picture!), drawText(text));
      element.setAttribute('aria-label', text || this.nameOf(item));
    }
  }

  /** Plays the bounce of a node that was placed or filled. */
  private pop(id: string): void {
    const { element } = this.nodes.get(id)!;
    element.classList.remove('popped');
    // Reading a size in between makes the browser play the animation again.
    void element.offsetWidth;
    element.classList.add('popped');
  }

  private enter(): void {
    for (const { item, element } of this.nodes.values()) {
      if (getOptions(item, 'Draggable')) element.classList.add('entering');
    }
  }

  private touch(): void {
    this.options.send({ type: 'item-changed' });
    this.report();
  }

  private report(): void {
    this.options.send({
      type: 'state',
      data: { state: { store: this.board.toState() }, isFilled: this.board.isFilled },
    });
  }
}
