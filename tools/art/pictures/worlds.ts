/** The three worlds behind the track: forest, moon and ocean. They are drawn in blocks that fit together. */

import { at, dice, disc, inked, oval, path, round, stroke } from '../../../art/ink';
import {
  bubbles,
  bush,
  cloud,
  coral,
  flower,
  grass,
  motif,
  padlock,
  pine,
  planet,
  roundTree,
  seaweed,
  sparkle,
  sprinkle,
} from '../../../art/scenery';
import { PALETTE } from '../../../art/style';
import { TEXT } from '../../../src/shared/colors';
import type { Picture } from '../picture';

const FOLDER = 'src/modules/cabinet-dashboard/components/dashboard/logic-three-bg/assets';
/**
 * The width of one card, which is the unit of the landscape: blocks are one, two or three of these
 * wide.
 */
const CARD = 234;
const TOP = 642;
const BOTTOM = 90;
/**
 * The width of a crossing between two worlds. It is 1.26 cards and rounds to one, so ridge draws a
 * single hill stretched to 294, and plots draws one set of things, starting at 0.
 */
const BETWEEN = 294;

type World = 'forest' | 'moon' | 'ocean';
const GROUND: Record<World, string> = { forest: '#7FD262', moon: '#A0A8F3', ocean: '#39B2DA' };

/**
 * Hills that repeat with each card's width and begin and end at the same height, so that blocks of any length fit
 * together.
 */
function ridge(width: number, y: number, bottom: number, height: number, color: string): string {
  // At least one hill, even for a width under half a card. The step is then fitted to the width:
  // 468 gives two hills of 234, and 294 gives one of 294.
  const count = Math.max(1, Math.round(width / CARD));
  const step = width / count;
  // Starts 2 outside the picture, as the end does on the right, so that no thin gap shows at the
  // seam between two blocks.
  let d = `M-2 ${bottom}V${y}H0`;
  // Each turn goes up by the height in half a step and down again in the other half, with level
  // tangents at both ends. With y = 104 and a height of 10 the crest is at 94 and the hill ends at
  // 104, where the next one or the next block takes over.
  for (let i = 0; i < count; i++)
    d += `c${round(step * 0.18)} 0 ${round(step * 0.3)} ${-height} ${round(step * 0.5)} ${-height}s${round(step * 0.32)} ${height} ${round(step * 0.5)} ${height}`;
  return path(`${d}H${width + 2}V${bottom}Z`, color);
}

const sheet = (width: number, height: number, color: string) =>
  `<path d="M-2 0H${width + 2}V${height}H-2Z" fill="${color}"/>`;

/** Each card's width of landscape has its own things, so that a long block doesn't repeat itself. */
const plots = (width: number, seed: number, draw: (x: number, random: () => number, index: number) => string): string =>
  Array.from({ length: Math.max(1, Math.round(width / CARD)) }, (_, i) =>
    draw(i * CARD, dice(seed + i * 7 + Math.round(width / CARD) * 31), i),
  ).join('');

/**
 * Layers are listed from far to near. Each ridge fills down to TOP and so hides whatever the
 * layers before it have below its line; moving a layer changes what is covered. Every plots call
 * in a world has its own seed, to which the card's index and the block's length are added: seed 11
 * in a two-card block gives 73 and 80. Within a plot the random calls are taken in turn, so an
 * extra one changes those after it.
 */
const UPPER: Record<World, (width: number) => string> = {
  // The squirrel and the bush take turns by card, so a one-card block has the bush. In the meadow
  // every fourth place is a flower and the others are grass. The seed for sprinkle is a roll
  // rounded to a whole number, plus 1, which keeps it above zero.
  forest: width =>
    // A deep blue, so that the white words on it can be read.
    sheet(width, TOP, '#3C9AD6') +
    ridge(width, 104, TOP, 10, '#5BAFE2') +
    ridge(width, 142, TOP, 12, '#8ACBEF') +
    plots(
      width,
      11,
      (x, random) =>
        cloud(x + 14 + random() * 50, 8 + random() * 10, 60 + random() * 24, '#5FB1E2') +
        cloud(x + 150, 92 + random() * 10, 52 + random() * 20, '#C4E7F9'),
    ) +
    ridge(width, 186, TOP, 40, '#BDEBB4') +
    plots(width, 21, (x, random) =>
      [30, 76, 120, 168, 208]
        .map(offset => pine(x + offset, 200 + random() * 8, 66 + random() * 34, '#97DB94', '#8CC68C'))
        .join(''),
    ) +
    ridge(width, 214, TOP, 22, '#97DB7C') +
    plots(
      width,
      31,
      (x, random, i) =>
        roundTree(x + 54, 234 + random() * 6, 128 + random() * 22, '#5CC271') +
        pine(x + 168, 236, 130 + random() * 30, '#45B381') +
        (i % 2 ? motif('squirrel', x + 100, 198, 42) : bush(x + 92, 206, 56, '#56BC66')),
    ) +
    ridge(width, 240, TOP, 12, GROUND.forest) +
    plots(width, 41, (x, random) =>
      sprinkle(CARD, 340, 20, Math.round(random() * 900) + 1, (px, py, size, i) =>
        i % 4
          ? grass(x + px, 268 + py, 9 + size * 6, '#68BF4C')
          : flower(x + px, 264 + py, 5, [PALETTE.white, PALETTE.pink, '#FFE27A'][i % 3]),
      ),
    ),
  // Adding the number of cards to the index picks the planet: one card shows the second, two cards
  // the third and then the first, three cards all of them in order. Neighbours in a block so never
  // match. The house stands on even cards and the rocket on odd ones. Stars are scattered down to
  // 180, and the ridges painted later cover the lowest.
  moon: width =>
    sheet(width, TOP, '#4B4FA8') +
    plots(
      width,
      13,
      (x, random, i) =>
        sprinkle(CARD, 180, 17, Math.round(random() * 900) + 1, (px, py, size) =>
          size > 0.7 ? sparkle(x + px, py, 4 + size * 4, '#FFF3B8') : disc(x + px, py, 1 + size * 1.6, '#D9DCFF'),
        ) +
        [
          planet(x + 168, 30, 17, '#F9A26C', '#FFD9A8'),
          planet(x + 64, 28, 14, '#7BD8D0'),
          planet(x + 116, 30, 15, '#F492BE'),
        ][(i + Math.round(width / CARD)) % 3],
    ) +
    ridge(width, 190, TOP, 44, '#6A70C9') +
    ridge(width, 220, TOP, 20, '#858DE2') +
    plots(
      width,
      23,
      (x, random, i) =>
        (i % 2 ? motif('rocket', x + 30, 146, 84, { rotate: -8 }) : moonHouse(x + 60, 242)) +
        rocks(x + 186, 242, 0.9 + random() * 0.4),
    ) +
    ridge(width, 240, TOP, 12, GROUND.moon) +
    plots(width, 33, (x, random) =>
      sprinkle(CARD, 330, 11, Math.round(random() * 900) + 1, (px, py, size) =>
        crater(x + 20 + px * 0.8, 272 + py, 13 + size * 18),
      ),
    ),
  // The shafts of light are drawn down to 260, but the ridges begin at 150 and higher, so their
  // slanted ends never show. The animals are picked like the moon's planets: a single card gets
  // the turtle, two cards the whale and then the fish. On the floor every third place is a shell,
  // and its x is narrowed to 0.8 to keep it from the card's edges.
  ocean: width =>
    sheet(width, TOP, '#2389BC') +
    plots(width, 15, x =>
      path(
        `M${x + 40} 0H${x + 92}L${x + 66} 260H${x + 8}ZM${x + 150} 0H${x + 176}L${x + 158} 260H${x + 122}Z`,
        '#3397C8',
      ),
    ) +
    ridge(width, 150, TOP, 40, '#2F9BCB') +
    ridge(width, 190, TOP, 34, '#37A5D3') +
    plots(
      width,
      25,
      (x, random, i) =>
        bubbles(x + 170, 170, 6, Math.round(random() * 900) + 1, 60, 150) +
        [
          motif('fish', x + 46, 8 + random() * 8, 34, { flip: true }),
          motif('turtle', x + 60, 4 + random() * 8, 40),
          motif('whale', x + 40, 2, 46),
        ][(i + Math.round(width / CARD)) % 3],
    ) +
    ridge(width, 216, TOP, 24, '#38ADD7') +
    plots(
      width,
      35,
      (x, random) =>
        seaweed(x + 26, 252, 96 + random() * 34, '#36B98A') +
        seaweed(x + 44, 254, 64, '#5CCB9B') +
        coral(x + 196, 256, 74 + random() * 20, '#FF8FA6') +
        coral(x + 146, 256, 46, '#FFB86B'),
    ) +
    ridge(width, 240, TOP, 12, GROUND.ocean) +
    plots(width, 45, (x, random) =>
      sprinkle(CARD, 330, 11, Math.round(random() * 900) + 1, (px, py, size, i) =>
        i % 3
          ? oval(x + px, 272 + py, 9 + size * 8, 3.5 + size * 2, '#2E9FC8')
          : motif('shell', x + 10 + px * 0.8, 262 + py, 20, { rotate: Math.round(size * 60) - 20 }),
      ),
    ),
};

/**
 * The point given is the middle of the foot, and the drawing goes up from there: walls to -20, the
 * dome to -60 and the lamp on its mast at -80. The ridge at 240 is painted after the house and
 * covers its foot at 242.
 */
function moonHouse(x: number, y: number): string {
  return at(
    x,
    y,
    1,
    `${inked(path('M-40 0V-20A40 40 0 0 1 40 -20V0Z', '#EDEFFF'), 3.5)}${path('M10 -58A40 40 0 0 1 40 -20V0H18Q34 -30 10 -58Z', '#CDD3FA')}${disc(-12, -28, 11, '#6FCBF7')}${path('M8 0V-18A9 9 0 0 1 26 -18V0Z', PALETTE.orange)}${stroke('M0 -60V-78', PALETTE.ink, 3)}${disc(0, -80, 5, PALETTE.red)}`,
  );
}

/**
 * Its base lies on the origin, so a larger scale makes the rocks grow upwards while they stay on
 * the same line.
 */
const rocks = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    scale,
    path('M-30 0Q-30 -26 -8 -24Q2 -40 18 -24Q34 -20 32 0Z', '#7780DA') +
      path('M-22 -6Q-20 -18 -8 -18Q-2 -28 8 -22Q-6 -16 -8 -4Z', '#939BEE'),
  );

/**
 * The dark rim is the area between two arcs that both pass over the top, one 0.36 and the other
 * 0.26 of the radius high. For a radius of 20 that is 7.2 and 5.2, a crescent 2 thick in the
 * middle that runs out to nothing at the sides.
 */
const crater = (x: number, y: number, r: number) =>
  oval(x, y, r, r * 0.36, '#8A93E6') +
  path(
    `M${round(x - r)} ${round(y)}A${round(r)} ${round(r * 0.36)} 0 0 1 ${round(x + r)} ${round(y)}A${round(r)} ${round(r * 0.26)} 0 0 0 ${round(x - r)} ${round(y)}Z`,
    '#747DD6',
  );

/**
 * The strip in front, only 90 high. Its plants or rocks are set between two ridges, so the nearer
 * one, at 66, hides their lower ends. There is no sheet behind them, unlike in UPPER, so the space
 * over the first ridge is left unpainted.
 */
const LOWER: Record<World, (width: number) => string> = {
  forest: width =>
    ridge(width, 38, BOTTOM, 14, '#5DB74E') +
    plots(
      width,
      51,
      (x, random, i) =>
        bush(x + 6, 22, 78, '#4CAA55') +
        bush(x + 158, 30, 66 - i * 4, '#56B55C') +
        flower(x + 112, 50, 5, '#C9F0B8') +
        grass(x + 140, 62 + random() * 4, 20, '#8ADB6E'),
    ) +
    ridge(width, 66, BOTTOM, 8, '#4BA646'),
  // The larger rocks move 6 further along with each card, at 46, 52 and 58 from the card's start,
  // so a long block isn't an exact repeat even without random rolls.
  moon: width =>
    ridge(width, 38, BOTTOM, 14, '#7C84DC') +
    plots(width, 53, (x, _random, i) => rocks(x + 46 + i * 6, 56, 1) + rocks(x + 196, 60, 0.8)) +
    ridge(width, 66, BOTTOM, 8, '#6870CB'),
  ocean: width =>
    ridge(width, 38, BOTTOM, 14, '#F4DCA0') +
    plots(
      width,
      55,
      (x, _random, i) => seaweed(x + 20, 70, 52 + i * 4, '#2FAF82') + coral(x + 190, 72, 50, '#F5A9A9'),
    ) +
    ridge(width, 66, BOTTOM, 8, '#E8C77F'),
};

/** One world runs out, the next begins: a wavy border with a rim of light between them. */
function crossing(from: World, to: World, height: number, draw: Record<World, (width: number) => string>): string {
  // The id joins world and height, such as forest642 and forest90, so the clip paths of different
  // crossings don't share a name.
  const name = `${from}${height}`;
  // Outlines the part that the first world keeps: everything left of a line that winds about the
  // middle, near 150 of 294. In the tall form each T mirrors the previous control point, which
  // makes the bends flow into one another.
  const edge =
    height > 200
      ? `M-4 0H136Q176 50 150 110T154 220T146 330T154 440T150 540V${height}H-4Z`
      : `M-4 0H154Q146 40 150 ${height}H-4Z`;
  // Turns the closed outline into the open border alone: "M-4 0H136Q…" becomes "M136 0Q…" and the
  // final "H-4Z" is dropped. Otherwise the white stroke would also run along the picture's edges.
  // These replacements depend on how edge is written, so change them together.
  const rim =
    height < 200
      ? ''
      : stroke(
          edge
            .replace('M-4 0H', 'M')
            .replace(/^M(\d+)/, 'M$1 0')
            .replace(/H-4Z$/, ''),
          PALETTE.white,
          12,
        ).replace('<path', '<path opacity=".7"');
  // The lesson's number stands here in white.
  const plaque = height < 200 ? '' : oval(147, 197, 122, 88, '#21254D').replace('<ellipse', '<ellipse opacity=".34"');
  // The second world fills the whole width and the first is laid over it, clipped. As the rim is
  // painted between them, the first world covers its left half and about 6 of the 12 remain as
  // light on the other side. The plaque comes last, over both.
  return `${draw[to](BETWEEN)}<clipPath id="${name}"><path d="${edge}"/></clipPath>${rim}<g clip-path="url(#${name})">${draw[from](BETWEEN)}</g>${plaque}`;
}

/**
 * The order decides which crossings exist: each world leads to the one after it.
 */
const worlds3: World[] = ['forest', 'moon', 'ocean'];

/**
 * Every world gets three lengths, each with a tall top and a low bottom of the same width, which
 * makes 18 pictures; the crossings add 6. The art is drawn here on load, so this list must stay
 * below the tables and arrow helpers it calls.
 */
export const worlds: Picture[] = [
  ...worlds3.flatMap(world =>
    [1, 2, 3].flatMap((cards): Picture[] => [
      {
        file: `${FOLDER}/${world === 'forest' && cards === 1 ? 'foreset' : world}-top-${cards}@opt.webp`,
        width: CARD * cards,
        height: TOP,
        art: UPPER[world](CARD * cards),
        sharpness: 1.2,
      },
      {
        file: `${FOLDER}/${world}-bottom-${cards}@opt.png`,
        width: CARD * cards,
        height: BOTTOM,
        art: LOWER[world](CARD * cards),
        sharpness: 1.2,
      },
    ]),
  ),
  ...worlds3.flatMap((world, i): Picture[] => {
    // The remainder closes the circle: after ocean, at index 2, comes forest again.
    const next = worlds3[(i + 1) % 3];
    return [
      {
        file: `${FOLDER}/${world}-${next}-top@opt.webp`,
        width: BETWEEN,
        height: TOP,
        art: crossing(world, next, TOP, UPPER),
        sharpness: 1.2,
      },
      {
        file: `${FOLDER}/${world}-${next}-bottom@opt.png`,
        width: BETWEEN,
        height: BOTTOM,
        art: crossing(world, next, BOTTOM, LOWER),
        sharpness: 1.2,
      },
    ];
  }),
  {
    file: `${FOLDER}/footer-bg@opt.png`,
    width: 324,
    height: 324,
    art: `<defs><radialGradient id="dusk"><stop offset=".55" stop-color="#21254D" stop-opacity=".62"/><stop offset="1" stop-color="#21254D" stop-opacity="0"/></radialGradient></defs><circle cx="162" cy="162" r="162" fill="url(#dusk)"/>`,
  },
  { file: `${FOLDER}/lock-66@opt.png`, width: 66, height: 66, art: at(0, 0, 0.66, padlock(0, 0, 100)) },
  {
    file: `${FOLDER}/arrow-back-30@opt.png`,
    width: 30,
    height: 30,
    art: stroke('M24 15H6M13 7L5 15L13 23', TEXT, 4),
  },
];
