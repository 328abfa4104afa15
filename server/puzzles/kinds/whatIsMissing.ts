import { climb, type Turn } from '../climb';
import { COLOR_NAMES, drawFigure, type Figure, figure, INK, panel, stand, thing, toSvg } from '../draw';
import { mixFeatures } from '../mixChanges';
import type { Puzzle } from '../Puzzle';
import type { Random } from '../Random';
import { NAMED_SHAPES, SHAPES } from '../shapes';
import { DISTINCT, SIDED_ANIMALS } from '../things';

const WIDTH = 640;

/** What stands on a shelf: how it is drawn there, and on a card. */
interface Thing {
  draw(x: number, y: number, size: number): string;
  card: string;
}

const toThing = (name: string, flip = false): Thing => ({
  draw: (x, y, size) => stand(name, x, y, size, { flip }),
  card: thing(name, { flip }),
});

const toFigure = (one: Figure): Thing => ({
  draw: (x, y, size) => drawFigure(one, x - size / 2, y - size / 2, size),
  card: figure(one),
});

function drawShelf(things: Thing[], places: number, y: number): string {
  const step = (WIDTH - 30) / places;
  const size = Math.min(104, step - 6);
  const board = `<rect x="6" y="${y}" width="${WIDTH - 12}" height="18" rx="9" fill="#E0A873" stroke="${INK}" stroke-width="4"/>`;
  const start = 15 + ((places - things.length) * step) / 2;
  return board + things.map((one, at) => one.draw(start + step * (at + 0.5), y - size / 2 + 2, size)).join('');
}

/** `upper` without `gone` stands below; the cards show what is gone and some of what isn't. */
function compareShelves(random: Random, upper: Thing[], gone: Thing[], others: Thing[], isMixed = true): Puzzle {
  const left = upper.filter(one => !gone.includes(one));
  const lower = isMixed ? random.shuffle(left) : left;
  const cards = [...gone, ...others].map(one => ({ picture: one.card, isRight: gone.includes(one) }));
  return {
    question: gone.length === 1 ? 'missingOne' : 'missingTwo',
    scene: toSvg(WIDTH, 270, drawShelf(upper, upper.length, 112) + drawShelf(lower, upper.length, 244)),
    answer: { form: 'choice', cards: random.shuffle(cards) },
  };
}

const things =
  (count: number, gone: number, isMixed = true): Turn =>
  random => {
    const upper = random.sample(DISTINCT, count).map(name => toThing(name));
    const [missing, left] = [upper.slice(0, gone), upper.slice(gone)];
    return compareShelves(random, random.shuffle(upper), missing, left.slice(0, gone + 2), isMixed);
  };

/**
 * Two things are there twice, and one of these four is gone. It doesn't help to look for a thing that is gone
 * altogether.
 */
const twins: Turn = random => {
  const [a, b, c, d] = random.sample(DISTINCT, 4).map(name => toThing(name));
  const [secondA, secondB] = [{ ...a }, { ...b }];
  const upper = random.shuffle([a, secondA, b, secondB, c, d]);
  return { ...compareShelves(random, upper, [a], [b, c, d]), rule: 'oneOfTwo' };
};

/** Two animals, each looking left and right, and a third. */
const sides: Turn = random => {
  const [name, otherName, third] = random.sample(SIDED_ANIMALS, 3);
  const flip = random.chance(0.5);
  const four = mixFeatures(random, { name, flip }, { name: otherName, flip: !flip }).map(one =>
    toThing(one.name, one.flip),
  );
  return compareShelves(random, random.shuffle([...four, toThing(third)]), [four[0]], four.slice(1));
};

/** Shapes that differ in one thing only. */
const lookalikes: Turn = random => {
  const [shape, otherShape] = random.sample(NAMED_SHAPES, 2);
  const [color, otherColor, third] = random.sample(COLOR_NAMES, 3);
  const four = mixFeatures<Figure>(random, { shape, color }, { shape: otherShape, color: otherColor }).map(toFigure);
  const fifth = toFigure({ shape: random.pick([shape, otherShape]), color: third });
  return compareShelves(random, random.shuffle([...four, fifth]), [four[0]], four.slice(1));
};

function layTiles(random: Random, tiles: Figure[]): string {
  const rows = tiles.length > 12 ? 3 : 2;
  const columns = Math.ceil(tiles.length / rows);
  const size = 96;
  const drawn = random.shuffle(tiles).map((tile, at) => {
    const [x, y] = [10 + (at % columns) * (size + 8), 10 + Math.floor(at / columns) * (size + 8)];
    return panel(x, y, size, size, { radius: 18 }) + drawFigure(tile, x + 12, y + 12, size - 24);
  });
  return toSvg(columns * (size + 8) + 12, rows * (size + 8) + 12, drawn.join(''));
}

const toCards = (random: Random, right: Figure[], wrong: Figure[]): Puzzle['answer'] => ({
  form: 'choice',
  cards: random.shuffle([
    ...right.map(one => ({ picture: figure(one), isRight: true })),
    ...wrong.map(one => ({ picture: figure(one), isRight: false })),
  ]),
});

const isLike = (a: Figure) => (b: Figure) => a.shape === b.shape && a.color === b.color;

/**
 * Three or four shapes in three colours. The wrong cards are in the picture ("shown"), have a shape or a colour that
 * the picture doesn't have ("strange"), or there are some of each. Then it helps neither to look for each card nor to
 * look for strange ones.
 */
const set =
  (gone: 1 | 2, wrongCards: 'shown' | 'strange' | 'both', shapeCount: 3 | 4 = 3): Turn =>
  random => {
    const [strange, ...shapes] = random.shuffle(shapeCount === 3 ? NAMED_SHAPES : SHAPES);
    const [strangeColor, ...colors] = random.shuffle(COLOR_NAMES);
    const tiles = shapes.flatMap(shape => colors.map((color): Figure => ({ shape, color })));
    const missing = [0, 1].slice(0, gone).map((at): Figure => ({ shape: shapes[at], color: colors[at] }));
    const shown = tiles.filter(tile => !missing.some(isLike(tile)));
    const areStrange = wrongCards === 'strange';
    const hasStrangeShape = wrongCards === 'both' ? random.chance(0.5) : areStrange;
    const hasStrangeColor = wrongCards === 'both' ? !hasStrangeShape : areStrange;
    const stranger: Figure = {
      shape: hasStrangeShape ? strange : shapes[2],
      color: hasStrangeColor ? strangeColor : colors[2],
    };
    const wrong =
      gone === 1
        ? mixFeatures(random, missing[0], stranger).slice(1)
        : missing.flatMap(({ shape, color }) => [
            { shape, color: stranger.color },
            { shape: stranger.shape, color },
          ]);
    return {
      question: gone === 1 ? 'missingTile' : 'missingTiles',
      scene: layTiles(random, shown),
      answer: toCards(random, missing, wrong),
    };
  };

/** Two or three shapes in two colours, each with one, two and three dots. */
const setWithDots =
  (shapeCount: 2 | 3): Turn =>
  random => {
    const shapes = random.sample(NAMED_SHAPES, shapeCount);
    const colors = random.sample(COLOR_NAMES, 2);
    const dots = random.shuffle([1, 2, 3]);
    const tiles = shapes.flatMap(shape =>
      colors.flatMap(color => dots.map((one): Figure => ({ shape, color, dots: one }))),
    );
    const [missing, ...shown] = tiles;
    const wrong = mixFeatures(random, missing, { shape: shapes[1], color: colors[1], dots: dots[1] }).slice(1);
    return { question: 'missingDots', scene: layTiles(random, shown), answer: toCards(random, [missing], wrong) };
  };

export const whatIsMissing = climb({
  4: [
    [0, things(3, 1, false)],
    [1, things(4, 1)],
    [3, things(5, 1)],
    [4, twins],
    [6, sides],
    [8, things(5, 2)],
  ],
  6: [
    [0, things(5, 1)],
    [1, twins],
    [2, things(5, 2)],
    [3, sides],
    [5, lookalikes],
    [7, set(1, 'shown')],
    [9, set(1, 'strange')],
  ],
  7: [
    [0, twins],
    [0, things(6, 2)],
    [1, sides],
    [2, lookalikes],
    [3, set(1, 'shown')],
    [5, set(1, 'strange')],
    [8, set(2, 'strange')],
  ],
  9: [
    [0, set(2, 'strange')],
    [0, set(2, 'both')],
    [1, setWithDots(2)],
    [3, set(2, 'both', 4)],
    [6, setWithDots(3)],
  ],
  18: [
    [0, setWithDots(2)],
    [0, set(2, 'both', 4)],
    [3, setWithDots(3)],
  ],
});
