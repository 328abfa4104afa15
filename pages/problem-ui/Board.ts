/*
 * Keeps what lies where in a drawing: the pieces in each zone, the picture chosen for each spot
 * and the digits in each input. The constructor sorts the items by their decorators and takes up a
 * stored state, the other methods query or change the maps it filled, and `toState` turns them
 * back into such a state.
 */
import type {
  GraphicContent,
  GraphicDecorator,
  GraphicDecoratorName,
  GraphicItem,
  GraphicState,
} from '#contract/graphic';

type OptionsOf<Name extends GraphicDecoratorName> = Extract<GraphicDecorator, { name: Name }>['options'];

/**
 * Gives null when the item lacks the decorator, so callers can use the result both as a test and
 * as the options.
 */
export function getOptions<Name extends GraphicDecoratorName>(item: GraphicItem, name: Name): OptionsOf<Name> | null {
  const options = item.decorators.find(one => one.name === name)?.options;
  return (options ?? null) as OptionsOf<Name> | null;
}

/** What the child has built so far. `BoardView` draws it. */
export class Board {
  /** Pieces in each zone, the oldest first. */
  readonly zones = new Map<string, string[]>();
  private readonly capacities = new Map<string, number>();
  private readonly pieces = new Set<string>();
  /**
   * Index into the spot's own list of pictures, or -1 while nothing is chosen.
   */
  private readonly spots = new Map<string, number>();
  private readonly digits = new Map<string, string>();
  private readonly limits = new Map<string, number>();

  constructor(content: GraphicContent, state: GraphicState = {}) {
    for (const item of content.items) {
      const zone = getOptions(item, 'Droppable');
      const input = getOptions(item, 'Inputable');
      const list = getOptions(item, 'Replaceable');
      const node = state[item.id] ?? {};
      if (getOptions(item, 'Draggable')) this.pieces.add(item.id);
      if (zone) {
        this.zones.set(item.id, []);
        this.capacities.set(item.id, zone.capacity);
      }
      if (list) {
        const index = 'replaceable' in node ? node.replaceable.index : -1;
        // An index outside the list finds no picture and becomes -1: with two pictures, a stored 9
        // counts as unchosen.
        this.spots.set(item.id, list.pictures[index] === undefined ? -1 : index);
      }
      if (input) {
        this.limits.set(item.id, input.characterLimit);
        this.digits.set(item.id, 'inputable' in node ? node.inputable.text.slice(0, input.characterLimit) : '');
      }
    }
    // Needs the finished loop above, since a zone may come before its pieces in the items. Going
    // through `place` keeps to the capacity and leaves no piece in two zones.
    for (const zone of this.zones.keys()) {
      const node = state[zone] ?? {};
      if ('droppable' in node)
        for (const piece of node.droppable.items) if (this.pieces.has(piece)) this.place(piece, zone);
    }
  }

  zoneOf(piece: string): string | null {
    for (const [zone, lying] of this.zones) if (lying.includes(piece)) return zone;
    return null;
  }

  /** Puts a piece into a zone, or home; a full zone sends its oldest piece home. Tells whether anything changed. */
  place(piece: string, zone: string | null): boolean {
    const from = this.zoneOf(piece);
    if (from === zone) return false;
    if (from)
      this.zones.set(
        from,
        this.zones.get(from)!.filter(other => other !== piece),
      );
    // The newest piece goes last and the slice cuts from the front: at capacity 2, `a, b` and then
    // `c` leave `b, c`. `a` is home simply because no zone lists it.
    if (zone) this.zones.set(zone, [...this.zones.get(zone)!, piece].slice(-this.capacities.get(zone)!));
    return true;
  }

  isSingle(zone: string): boolean {
    return this.capacities.get(zone) === 1;
  }

  choiceAt(spot: string): number {
    return this.spots.get(spot) ?? -1;
  }

  choose(spot: string, index: number): void {
    this.spots.set(spot, index);
  }

  textAt(input: string): string {
    return this.digits.get(input) ?? '';
  }

  /** False when the input is full. */
  type(input: string, digit: number): boolean {
    if (this.isFull(input)) return false;
    this.digits.set(input, this.textAt(input) + digit);
    return true;
  }

  erase(input: string): boolean {
    const text = this.textAt(input);
    this.digits.set(input, text.slice(0, -1));
    return text !== '';
  }

  /**
   * An unknown input has limit 0 and so counts as full, which makes `type` refuse it.
   */
  isFull(input: string): boolean {
    return this.textAt(input).length >= (this.limits.get(input) ?? 0);
  }

  /** The next empty input after this one. After the last input the search goes on with the first. */
  nextEmptyInput(input = ''): string | null {
    const ids = [...this.digits.keys()];
    // An id that isn't found gives -1, so the search starts at 0. A known input is itself tried
    // last.
    const start = ids.indexOf(input) + 1;
    return [...ids.slice(start), ...ids.slice(0, start)].find(id => this.textAt(id) === '') ?? null;
  }

  /** Every spot and input has something, and either all pieces lie in zones or the zones have no room left. */
  get isFilled(): boolean {
    const isPlaced = [...this.pieces].every(piece => this.zoneOf(piece));
    const isFull = [...this.zones].every(([zone, lying]) => lying.length === this.capacities.get(zone));
    return (
      (this.zones.size === 0 || isPlaced || isFull) &&
      [...this.spots.values()].every(index => index >= 0) &&
      [...this.digits.values()].every(text => text !== '')
    );
  }

  toState(): GraphicState {
    const state: GraphicState = {};
    for (const [zone, items] of this.zones) {
      // The array is shared, not copied. `place` stores a new array instead of changing the old
      // one, so a state handed out earlier stays the same when pieces move.
      state[zone] = { droppable: { items } };
      for (const piece of items) state[piece] = { draggable: { target: zone } };
    }
    for (const [spot, index] of this.spots) state[spot] = { replaceable: { index } };
    for (const [input, text] of this.digits) state[input] = { inputable: { text } };
    return state;
  }
}
