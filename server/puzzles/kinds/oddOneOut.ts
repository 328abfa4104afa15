import { COLORS, type Color, type Figure, figure, SHAPES, type Shape, thing } from '../draw';
import type { Card, Generator } from '../Puzzle';
import type { Random } from '../Random';
import { DISTINCT, GROUP_NAMES, GROUPS, SIDED } from '../things';
import { toLevel } from '../toLevel';

/** What a child may compare. The last one is a rule between two of them. */
const FEATURES: Record<string, (figure: Figure) => unknown> = {
  shape: ({ shape }) => shape,
  color: ({ color }) => color,
  dots: ({ dots }) => dots ?? 0,
  inner: ({ inner }) => inner ?? '',
  sameInside: ({ shape, inner }) => shape === inner,
};

function groupBy(figures: Figure[], read: (figure: Figure) => unknown): Figure[][] {
  const groups = new Map<unknown, Figure[]>();
  for (const one of figures) groups.set(read(one), [...(groups.get(read(one)) ?? []), one]);
  return [...groups.values()];
}

/** The figures that stand alone with something while all the others agree on it. */
export function findLoners(figures: Figure[]): Set<Figure> {
  const loners = new Set<Figure>();
  for (const read of Object.values(FEATURES)) {
    const groups = groupBy(figures, read);
    if (groups.length !== 2) continue;
    for (const group of groups) if (group.length === 1) loners.add(group[0]);
  }
  return loners;
}

/** No value but the odd one's may be there only once: it would look odd too. */
function distracts(figures: Figure[], odd: Figure): boolean {
  return Object.values(FEATURES).some(read =>
    groupBy(figures, read).some(group => group.length === 1 && group[0] !== odd),
  );
}

/** Two or three values, spread evenly. */
function spread<Value>(random: Random, values: readonly Value[], kinds: number, count: number): Value[] {
  const chosen = random.sample(values, kinds);
  return random.shuffle(Array.from({ length: count }, (_, at) => chosen[at % kinds]));
}

function makeFigures(random: Random, level: number): { figures: Figure[]; odd: Figure } {
  const colors = Object.keys(COLORS) as Color[];
  const shapes = SHAPES.filter(shape => shape !== 'heart');
  for (;;) {
    const common =
      level >= 5 ? 'sameInside' : random.pick(level === 3 ? ['shape', 'color'] : ['shape', 'color', 'dots']);
    const figures: Figure[] = Array.from({ length: 6 }, () => ({ shape: 'circle', color: 'red' }));
    const shapeOf = spread(random, shapes, common === 'shape' ? 1 : random.int(2, 3), 6);
    const colorOf = spread(random, colors, common === 'color' ? 1 : random.int(2, 3), 6);
    const dotsOf = spread(random, [1, 2, 3, 4], common === 'dots' ? 1 : random.int(2, 3), 6);
    figures.forEach((one, at) => {
      Object.assign(one, { shape: shapeOf[at], color: colorOf[at] });
      if (level === 4) one.dots = dotsOf[at];
      if (level >= 5) one.inner = one.shape;
    });
    const odd = figures[0];
    if (common === 'shape') odd.shape = random.pick(shapes.filter(shape => shape !== odd.shape)) as Shape;
    if (common === 'color') odd.color = random.pick(colors.filter(color => color !== odd.color));
    if (common === 'dots') odd.dots = random.pick([1, 2, 3, 4].filter(dots => dots !== odd.dots));
    if (common === 'sameInside') {
      // From level 6 on the rule is turned round: inside and outside differ on all but one.
      if (level === 5) odd.inner = random.pick(shapes.filter(shape => shape !== odd.shape)) as Shape;
      else {
        for (const one of figures.slice(1))
          one.inner = random.pick(shapes.filter(shape => shape !== one.shape)) as Shape;
      }
    }
    const loners = findLoners(figures);
    if (loners.size === 1 && loners.has(odd) && !distracts(figures, odd)) return { figures, odd };
  }
}

export const oddOneOut: Generator = (random, demand) => {
  const level = toLevel(demand);
  if (level >= 3) {
    const { figures, odd } = makeFigures(random, level);
    const cards = figures.map(one => ({ picture: figure(one), isRight: one === odd }));
    return { question: 'oddFigure', answer: { form: 'choice', cards: random.shuffle(cards) } };
  }
  const cards: Card[] = [];
  const add = (picture: string, isRight = false) => cards.push({ picture, isRight });
  if (level === 0) {
    const [most, odd] = random.sample(DISTINCT, 2);
    for (let count = 0; count < 3; count++) add(thing(most));
    add(thing(odd), true);
  } else if (level === 1) {
    const [most, odd] = random.sample(GROUP_NAMES, 2);
    for (const name of random.sample<string>(GROUPS[most], 3)) add(thing(name));
    add(thing(random.pick<string>(GROUPS[odd])), true);
  } else {
    const name = random.pick(SIDED);
    const flip = random.chance(0.5);
    for (let count = 0; count < 5; count++) add(thing(name, { flip }));
    add(thing(name, { flip: !flip }), true);
  }
  return {
    question: (['oddThing', 'oddGroup', 'oddSide'] as const)[level],
    answer: { form: 'choice', cards: random.shuffle(cards) },
  };
};
