import { climb, type Turn } from '../climb';
import { COLOR_NAMES, type Color, type Figure, figure, thing } from '../draw';
import type { Card, Puzzle } from '../Puzzle';
import type { RuleKey } from '../questions/en';
import type { Random } from '../Random';
import { CORNERED, CORNERS, NAMED_SHAPES, SHOWS, type Shape } from '../shapes';
import { BONDS, DISTINCT, GROUP_NAMES, GROUPS, type Group, PLACES, SIDED_ANIMALS } from '../things';

const choice = (random: Random, question: Puzzle['question'], cards: Card[], rule?: RuleKey): Puzzle => ({
  question,
  rule,
  answer: { form: 'choice', cards: random.shuffle(cards) },
});

const sameThings: Turn = random => {
  const [most, odd] = random.sample(DISTINCT, 2);
  const cards = [odd, most, most, most].map((name, at) => ({ picture: thing(name), isRight: at === 0 }));
  return choice(random, 'oddThing', cards);
};

const GROUP_RULES: Record<Group, RuleKey> = {
  animals: 'allAnimals',
  vehicles: 'allVehicles',
  fruits: 'allFruits',
  clothes: 'allClothes',
};

/** Whether the first belongs with two of the three others as well: then the last could be called odd. */
const hasOtherBond = ([odd, ...rest]: string[]) =>
  BONDS.some(bond => bond.includes(odd) && rest.filter(name => bond.includes(name)).length === 2);

const groups: Turn = random => {
  const [most, odd] = random.sample(GROUP_NAMES, 2);
  let names: string[];
  do names = [random.pick<string>(GROUPS[odd]), ...random.sample<string>(GROUPS[most], 3)];
  while (hasOtherBond(names));
  const cards = names.map((name, at) => ({ picture: thing(name), isRight: at === 0 }));
  return choice(random, 'oddGroup', cards, GROUP_RULES[most]);
};

/** Animals and vehicles that are found in the same place, and one that isn't. */
const places: Turn = random => {
  const home = random.pick(['sky', 'water'] as const);
  const strangers = PLACES[random.pick(['ground', home === 'sky' ? 'water' : 'sky'] as const)];
  const odd = random.pick<string>(random.chance(0.5) ? strangers.animals : strangers.vehicles);
  const names = [
    odd,
    ...random.sample<string>(PLACES[home].animals, 2),
    ...random.sample<string>(PLACES[home].vehicles, 2),
  ];
  const cards = names.map((name, at) => ({ picture: thing(name), isRight: at === 0 }));
  return choice(random, 'oddGroup', cards, home === 'sky' ? 'allFly' : 'allSwim');
};

function lookAway(random: Random, names: readonly string[]): Puzzle {
  const flip = random.chance(0.5);
  const cards = names.map((name, at) => ({
    picture: thing(name, { flip: at === 0 ? !flip : flip }),
    isRight: at === 0,
  }));
  return choice(random, 'oddSide', cards);
}

const oneSide =
  (count: 4 | 6): Turn =>
  random => {
    const name = random.pick(SIDED_ANIMALS);
    return lookAway(
      random,
      Array.from({ length: count }, () => name),
    );
  };

/** Six different animals, of which one looks the other way. */
const manySides: Turn = random => lookAway(random, random.sample(SIDED_ANIMALS, 6));

/** What a child may compare. The last two compare two features of the same figure. */
const FEATURES: Record<string, (figure: Figure) => unknown> = {
  shape: ({ shape }) => shape,
  color: ({ color }) => color,
  dots: ({ dots }) => dots ?? 0,
  inner: ({ inner }) => inner ?? '',
  sameInside: ({ shape, inner }) => shape === inner,
  corners: ({ shape, dots }) => CORNERS[shape] === dots,
};

function groupBy(figures: Figure[], read: (figure: Figure) => unknown): Figure[][] {
  const found = new Map<unknown, Figure[]>();
  for (const one of figures) found.set(read(one), [...(found.get(read(one)) ?? []), one]);
  return [...found.values()];
}

type Feature = keyof Figure;
const LINKS: readonly (readonly [Feature, Feature])[] = [
  ['color', 'shape'],
  ['color', 'dots'],
  ['color', 'inner'],
  ['shape', 'dots'],
  ['shape', 'inner'],
];

/** Whether each value of one feature comes with its own value of the other, such as each colour with its own shape. */
function isLinked(figures: Figure[], one: Feature, other: Feature): boolean {
  const count = (read: (figure: Figure) => unknown) => new Set(figures.map(read)).size;
  const pairs = count(figure => `${figure[one]} ${figure[other]}`);
  return pairs > 1 && pairs === count(figure => figure[one]) && pairs === count(figure => figure[other]);
}

/** The figures that stand alone with something while all the others agree on it. */
export function findLoners(figures: Figure[]): Set<Figure> {
  const loners = new Set<Figure>();
  for (const read of [...Object.values(FEATURES), ...SHOWS]) {
    const found = groupBy(figures, read);
    if (found.length !== 2) continue;
    for (const group of found) if (group.length === 1) loners.add(group[0]);
  }
  for (const link of LINKS) {
    if (isLinked(figures, ...link)) continue;
    for (const one of figures) {
      const rest = figures.filter(other => other !== one);
      if (isLinked(rest, ...link)) loners.add(one);
    }
  }
  return loners;
}

/**
 * Whether a feature that the rule isn't about has a value that only one figure has. That figure would look odd, too.
 */
function distracts(figures: Figure[], rule: Rule): boolean {
  const asked = rule === 'differentInside' ? 'sameInside' : rule;
  return Object.entries(FEATURES).some(
    ([name, read]) => name !== asked && groupBy(figures, read).some(({ length }) => length === 1),
  );
}

/** Two or three values in any order, each at least twice. */
function spread<Value>(random: Random, values: readonly Value[]): Value[] {
  const [a, b, c] = random.sample(values, 3);
  return random.shuffle(
    random.pick([
      [a, a, a, b, b, b],
      [a, a, a, a, b, b],
      [a, a, b, b, c, c],
    ]),
  );
}

type Rule = 'shape' | 'color' | 'dots' | 'sameInside' | 'differentInside' | 'corners' | 'link';

const DOTS = [2, 3, 4] as const;

const RULES: Record<Shape | Color | Exclude<Rule, 'shape' | 'color'>, RuleKey | undefined> = {
  circle: 'allCircles',
  square: 'allSquares',
  triangle: 'allTriangles',
  star: 'allStars',
  heart: undefined,
  pentagon: undefined,
  red: 'allRed',
  blue: 'allBlue',
  yellow: 'allYellow',
  green: 'allGreen',
  dots: 'allDots',
  sameInside: 'allSameInside',
  differentInside: 'allDifferentInside',
  corners: 'allCorners',
  link: 'allLinked',
};

/** Six figures. The first one breaks the rule, and no other one could be called odd by any other rule. */
function makeFigures(random: Random, rule: Rule, hasDots: boolean): Figure[] {
  const hasInner = rule === 'sameInside' || rule === 'differentInside';
  const shapes = rule === 'corners' ? CORNERED : NAMED_SHAPES;
  for (;;) {
    const shapeOf = rule === 'shape' ? Array(6).fill(random.pick(shapes)) : spread(random, shapes);
    const colorOf = rule === 'color' ? Array(6).fill(random.pick(COLOR_NAMES)) : spread(random, COLOR_NAMES);
    const dotsOf = rule === 'dots' ? Array(6).fill(random.pick(DOTS)) : spread(random, DOTS);
    const figures = shapeOf.map((shape: Shape, at): Figure => {
      const color = rule === 'link' ? COLOR_NAMES[shapes.indexOf(shape)] : colorOf[at];
      if (hasInner) return { shape, color, inner: rule === 'sameInside' ? shape : random.pickOther(shapes, shape) };
      if (rule === 'corners') return { shape, color, dots: CORNERS[shape] };
      return { shape, color, ...(hasDots && { dots: dotsOf[at] }) };
    });
    const [odd] = figures;
    if (rule === 'shape') odd.shape = random.pickOther(shapes, odd.shape);
    if (rule === 'color' || rule === 'link') odd.color = random.pickOther(COLOR_NAMES, odd.color);
    if (rule === 'dots' || rule === 'corners')
      odd.dots = random.pickOther(rule === 'dots' ? DOTS : [3, 4, 5], odd.dots);
    if (rule === 'sameInside') odd.inner = random.pickOther(shapes, odd.shape);
    if (rule === 'differentInside') odd.inner = odd.shape;
    const loners = findLoners(figures);
    if (loners.size === 1 && loners.has(odd) && !distracts(figures, rule)) return figures;
  }
}

const figures =
  (question: Puzzle['question'], rules: readonly Rule[], hasDots = false): Turn =>
  random => {
    const rule = random.pick(rules);
    const [odd, ...rest] = makeFigures(random, rule, hasDots);
    const cards = [odd, ...rest].map(one => ({ picture: figure(one), isRight: one === odd }));
    const key = rule === 'shape' || rule === 'color' ? rest[0][rule] : rule;
    return { ...choice(random, question, cards, RULES[key]), values: { dots: rest[0].dots ?? 0 } };
  };

const shapeOrColor = figures('oddFigure', ['shape', 'color']);
const withDots = figures('oddDots', ['shape', 'color', 'dots'], true);
const sameInside = figures('oddInside', ['sameInside']);
const differentInside = figures('oddInside', ['differentInside']);
const corners = figures('oddCorners', ['corners']);
const links = figures('oddLink', ['link'], true);

export const oddOneOut = climb({
  4: [
    [0, sameThings],
    [1, groups],
    [3, oneSide(4)],
    [4, oneSide(6)],
    [5, shapeOrColor],
    [7, places],
    [9, manySides],
  ],
  6: [
    [0, groups],
    [1, oneSide(6)],
    [2, shapeOrColor],
    [4, places],
    [5, manySides],
    [7, withDots],
    [9, sameInside],
  ],
  7: [
    [0, shapeOrColor],
    [1, places],
    [2, manySides],
    [3, withDots],
    [6, sameInside],
    [8, differentInside],
    [9, corners],
  ],
  9: [
    [0, withDots],
    [1, sameInside],
    [3, differentInside],
    [5, corners],
    [7, links],
  ],
  18: [
    [0, sameInside],
    [1, differentInside],
    [3, corners],
    [5, links],
  ],
});
