/*
 * Draws the scenery, tiles and toys of the counting games and gathers them in one list for the
 * writer. Small helpers build grass, bushes, fences or reeds as SVG strings, and picture and cover
 * wrap the result in a record with its path. Backdrops and loose foreground parts are separate
 * pictures that belong together by folder, such as "rabbit/1" to "rabbit/4". The toys and the
 * friends with their targets go to "pages" as single SVG files instead. Everything is computed
 * while the module loads, so helpers held in constants must stand above their first use.
 */
import { block } from '../../../art/compose';
import { at, box, disc, inked, lettering, oval, path, round, stroke } from '../../../art/ink';
import { bush, cloud, flower, grass, hills, motif, pine, roundTree, sprinkle } from '../../../art/scenery';
import { PALETTE, shade } from '../../../art/style';
import { HOPS } from '../hoppers';
import { drawMascot, MASCOT_POSES } from '../mascot';
import type { Picture } from '../picture';

const FOLDER = 'src/modules/cabinet-elementary-math/images';
const [WIDTH, HEIGHT] = [780, 360];

/**
 * The ending decides how the writer encodes the picture. PNG is the default and keeps transparent
 * edges, which the foreground parts need.
 */
const picture = (name: string, width: number, height: number, art: string, ending = 'png'): Picture => ({
  file: `${FOLDER}/${name}@opt.${ending}`,
  width,
  height,
  art,
});
/**
 * Paints the whole area first, so a cover has no transparent spots. At 780 units the writer takes
 * 1.3 pixels for a unit, which gives 2028 by 936 pixels at density 2.
 */
const cover = (name: string, color: string, art: string): Picture =>
  picture(name, WIDTH, HEIGHT, `<path d="M0 0H${WIDTH}V${HEIGHT}H0Z" fill="${color}"/>${art}`);

const tufts = (color: string, seed: number, count = 26): string =>
  sprinkle(WIDTH, HEIGHT, count, seed, (x, y, size) => grass(x, y, 9 + size * 6, color));

/** Leaves that hang over the upper edge from side to side, the darkest lowest. */
const canopy = (width: number, height: number, colors: string[]): string =>
  colors
    .map((color, row) => {
      // Each row ends 27 percent of the height further up than the one before and is painted over
      // it, so a strip of every colour stays visible. For a height of 74 the rows reach down to
      // 74, 54 and 34.
      const reach = height * (1 - row * 0.27);
      const size = 15 + row * 3;
      // Leaves stand 1.7 radii apart and so overlap their neighbours. The extra leaf covers the
      // right edge, because odd rows are shifted by half a step: row 0 on 640 units has 26 + 1
      // leaves, 25.5 apart.
      const leaves = Array.from({ length: Math.ceil(width / (size * 1.7)) + 1 }, (_, i) =>
        disc((i + (row % 2) / 2) * size * 1.7, reach - size - (i % 3) * 4, size, color),
      );
      // The box fills the area above the leaves and ends 6 units above the lowest leaf centres, so
      // its straight edge stays hidden behind them.
      return box(-10, -20, width + 20, reach - size + 14, 0, color) + leaves.join('');
    })
    .join('');

const MEADOW = '#C4EE92';
const LAWN = '#9FDB58';
const POND = '#3AECF7';

/**
 * The first list holds half of each width in the second, which centres the bands on x = 232. They
 * are 22 high but only 19 apart, so they overlap by 3 and show no gap.
 */
const hive =
  stroke('M232 46V66', '#8A5A34', 7) +
  inked(
    [0, 1, 2, 3]
      .map(i =>
        box(232 - [24, 34, 34, 24][i], 62 + i * 19, [48, 68, 68, 48][i], 22, 11, i % 2 ? '#F7B93E' : PALETTE.yellow),
      )
      .join(''),
    3,
  ) +
  oval(232, 122, 11, 9, PALETTE.ink);

/**
 * Parts may start outside their picture so that they seem to come in from the edge: the branch
 * begins at x = 320 in a picture 308 wide, and the first bush at -24.
 */
const bee = [
  picture(
    'bee/1',
    308,
    215,
    stroke('M320 30C262 18 210 44 150 36C124 32 104 40 84 34', '#A8703F', 17) +
      [
        [300, 12, 60],
        [252, 2, 48],
        [196, 16, 42],
        [140, 12, 36],
        [92, 24, 28],
        [290, 64, 34],
      ]
        .map(([x, y, r], i) => disc(x, y, r, shade('#6CC24A', i % 2 ? 0.14 : 0)))
        .join('') +
      hive,
  ),
  cover(
    'bee/2',
    MEADOW,
    [
      hills(WIDTH, 150, HEIGHT, shade(MEADOW, -0.05), { waves: 2, height: 26 }),
      hills(WIDTH, 262, HEIGHT, shade(MEADOW, -0.1), { waves: 3, height: 22, shift: 60 }),
      tufts(shade(MEADOW, -0.2), 4),
      sprinkle(
        WIDTH,
        HEIGHT,
        16,
        8,
        (x, y, size, i) => `<g opacity=".7">${flower(x, y, 3.5 + size * 2, i % 2 ? '#FFFFFF' : '#FFE08A')}</g>`,
      ),
    ].join(''),
  ),
  picture(
    'bee/3',
    143,
    70,
    bush(-24, 16, 130, '#6CC24A') +
      bush(34, 34, 96, '#85D160') +
      flower(30, 44, 7, PALETTE.pink) +
      flower(74, 54, 6, PALETTE.white),
  ),
];

/**
 * Pickets are 18 wide and repeat every 46 units; one more than needed covers the right edge. For
 * 640 units that makes 15, the last at 644. The rails run 20 past both sides, which keeps their
 * outlined ends out of sight. From top to foot the fence takes 56 units.
 */
const fence = (width: number, top: number): string =>
  inked(
    box(-20, top + 14, width + 40, 9, 4, '#FFF8EC') +
      box(-20, top + 36, width + 40, 9, 4, '#FFF8EC') +
      Array.from({ length: Math.ceil(width / 46) + 1 }, (_, i) =>
        path(`M${i * 46} ${top + 8}L${i * 46 + 9} ${top}L${i * 46 + 18} ${top + 8}V${top + 56}H${i * 46}Z`, '#FFFFFF'),
      ).join(''),
    2,
    '#BFD3C4',
  );

const rabbit = [
  cover(
    'rabbit/1',
    LAWN,
    // Its upper part lies behind the fence.
    at(
      0,
      HEIGHT * 0.6,
      1,
      sprinkle(WIDTH, HEIGHT * 0.38, 24, 11, (x, y, size) => grass(x, y, 9 + size * 6, shade(LAWN, -0.16))),
    ),
  ),
  picture(
    'rabbit/2',
    640,
    166,
    `<path d="M0 0H640V120H0Z" fill="#AEE6FB"/>${disc(560, 26, 22, '#FFE58A')}${cloud(120, 10, 96)}${cloud(330, 20, 120)}${hills(640, 74, 130, '#8BD07F', { waves: 2, height: 22 })}${roundTree(68, 112, 84, '#55BB6C')}${roundTree(596, 114, 96, '#55BB6C')}${hills(640, 112, 158, LAWN, { waves: 3, height: 12 })}${fence(640, 84)}${hills(640, 150, 167, LAWN, { waves: 5, height: 8 })}`,
    'webp',
  ),
  picture(
    'rabbit/3',
    180,
    80,
    bush(-30, 22, 150, '#55BB6C') + bush(62, 44, 92, '#6FCB7C') + motif('carrot', 96, 20, 40, { rotate: -12 }),
  ),
  picture(
    'rabbit/4',
    178,
    90,
    bush(66, 26, 150, '#55BB6C') + bush(22, 52, 90, '#6FCB7C') + motif('mushroom', 62, 34, 38),
  ),
];

/**
 * Takes its arguments in the order in which sprinkle hands them over, so it can be passed on
 * directly. A size of 0.5 gives a wave 24 units wide whose control point lies at 12, its middle.
 */
const ripple = (x: number, y: number, size: number): string =>
  stroke(`M${round(x)} ${round(y)}q${8 + size * 8} 6 ${16 + size * 16} 0`, shade(POND, 0.55), 3.5);

/**
 * The second stalk stands 13 to the right and has 78 percent of the height. Stalks are drawn
 * before the heads, which are thicker and cover their tips. A reed of 58 at y = 78 reaches up to
 * 20, its partner to about 33.
 */
const reeds = (x: number, y: number, height: number): string =>
  stroke(`M${x} ${y}V${y - height}M${x + 13} ${y}V${y - height * 0.78}`, '#4FAF5C', 4.5) +
  stroke(`M${x} ${y - height}v${height * 0.24}M${x + 13} ${y - height * 0.78}v${height * 0.2}`, '#A8703F', 10);

/**
 * In the second picture the pale line runs about 2 units below the edge of the bank and is painted
 * first. The bank hides its upper part, and only a rim on the water remains. If the curve of one
 * changes, the other has to follow.
 */
const frog = [
  cover(
    'frog/1',
    POND,
    [
      hills(WIDTH, 210, HEIGHT, shade(POND, -0.06), { waves: 2, height: 30 }),
      hills(WIDTH, 312, HEIGHT, shade(POND, -0.12), { waves: 3, height: 18, shift: 40 }),
      sprinkle(WIDTH, HEIGHT, 26, 6, ripple),
    ].join(''),
  ),
  picture(
    'frog/2',
    640,
    103,
    `${stroke('M-10 80Q50 64 130 68T300 72T470 68Q560 94 650 60', shade(POND, 0.6), 13)}<path d="M0 0H640V58Q560 92 470 66T300 70T130 66T0 78Z" fill="#8FD068"/><path d="M0 0H640V30Q520 52 400 34T180 38T0 44Z" fill="#7CC258"/>${[
      [120, 78, 58],
      [232, 74, 48],
      [420, 76, 60],
      [560, 80, 66],
    ]
      .map(([x, y, tall]) => reeds(x, y, tall))
      .join('')}${motif('tulip', 330, 20, 34)}${motif('flower', 500, 18, 36)}`,
  ),
];

/**
 * The number size sets both how large an acorn is and how far it is turned, so large ones lean
 * more. The colours for the canopy go from dark to light, because the first one hangs lowest.
 */
const squirrel = [
  cover(
    'squirrel/1',
    MEADOW,
    [
      sprinkle(WIDTH, HEIGHT, 12, 3, (x, y, size) => oval(x, y, 34 + size * 34, 13 + size * 10, shade(MEADOW, 0.35))),
      hills(WIDTH, 300, HEIGHT, shade(MEADOW, -0.08), { waves: 3, height: 16 }),
      tufts(shade(MEADOW, -0.2), 15, 22),
      sprinkle(
        WIDTH,
        HEIGHT,
        12,
        21,
        (x, y, size) => `<g opacity=".8">${motif('acorn', x, y, 14 + size * 6, { rotate: size * 90 })}</g>`,
      ),
    ].join(''),
  ),
  picture(
    'squirrel/2',
    184,
    70,
    bush(-30, 12, 150, '#5DB757') +
      bush(60, 36, 96, '#79C96C') +
      motif('mushroom', 88, 14, 38) +
      motif('acorn', 132, 36, 26),
  ),
  picture('squirrel/3', 640, 74, canopy(640, 74, ['#5DB757', '#79C96C', '#93D884'])),
];

/**
 * These are keys of HOPS, and their order decides who appears on which tile: bee on 3 and 7,
 * rabbit on 4 and 8, frog on 5 and 9, squirrel on 6 and 10.
 */
const FRIENDS = ['bee', 'rabbit', 'frog', 'squirrel'] as const;
/**
 * The number of colours sets the number of tiles. Eight colours give the numbers 3 to 10, and a
 * ninth would add a tile for 11.
 */
const TILES = [MEADOW, '#8ADCF5', '#FFD37A', '#F9A8C4', '#B9A6F8', '#86DDD0', '#FFB38A', '#A8DF8E'];

/** As many dots as the number says, in even rows. */
function dots(count: number, color: string): string {
  // Up to five dots fit in one row. Above that the upper row takes the odd one: 7 becomes 4 and 3.
  const rows = count > 5 ? [Math.ceil(count / 2), Math.floor(count / 2)] : [count];
  // Each row is centred on 78, half the tile's width, with 15 between dots: four stand at 55.5,
  // 70.5, 85.5 and 100.5, three at 63, 78 and 93. A single row lies at 106, midway between the
  // heights 99 and 113 of two rows.
  return rows
    .flatMap((inRow, row) =>
      Array.from({ length: inRow }, (_, i) =>
        disc(78 + (i - (inRow - 1) / 2) * 15, (rows.length === 1 ? 106 : 99) + row * 14, 5, color),
      ),
    )
    .join('');
}

const tiles = TILES.map((color, i) => {
  const number = i + 3;
  const dark = shade(color, -0.5);
  // The number stands on the left and the friend on the right, starting at 88. Two digits need
  // more room, so 10 is set in size 66 instead of 80 and moved 2 to the right. The seed i + 2
  // gives each tile its own pattern of bubbles.
  return picture(
    `count-in-order/${number}`,
    156,
    126,
    `<path d="M0 0H156V126H0Z" fill="${color}"/>${sprinkle(156, 126, 8, i + 2, (x, y, size) => disc(x, y, 5 + size * 11, shade(color, 0.22)))}${at(88, 26, 0.56, HOPS[FRIENDS[i % 4]].friend)}${lettering(String(number), number === 10 ? 48 : 46, 82, number === 10 ? 66 : 80, dark)}${dots(number, dark)}`,
  );
});

/**
 * In the second picture the shadow is the widest part: it ends at 192 units, and 192 × 0.78 - 6 is
 * about 144, just short of the tiles. Check this sum after any change of scale or offset. The
 * mascot is drawn last, in front of the blocks.
 */
const list = [
  picture(
    'count-in-order-list-bg',
    WIDTH,
    HEIGHT,
    `<g opacity=".55">${sprinkle(WIDTH, HEIGHT, 30, 9, (x, y, size) => disc(x, y, 6 + size * 16, shade('#FFA869', 0.25)))}</g>`,
  ),
  picture(
    'count-in-order-list',
    204,
    360,
    // Ends to the left of the tiles, which begin at x = 150.
    at(
      -6,
      78,
      0.78,
      oval(104, 350, 88, 9, PALETTE.ink).replace('<ellipse', '<ellipse opacity=".16"') +
        at(28, 282, 0.7, block('1', PALETTE.red)) +
        at(98, 280, 0.7, block('2', PALETTE.sky, 4)) +
        at(64, 214, 0.7, block('3', PALETTE.green, -4)) +
        at(34, 30, 0.74, drawMascot(MASCOT_POSES.cheer)),
    ),
  ),
];

/**
 * A background for the game with balls: empty in the middle, where they lie, and full at the sides. A tablet shows only
 * the middle two thirds.
 */
const playground = (name: string, sky: string, far: string, near: string, things: string): Picture =>
  cover(
    `count-and-select/${name}`,
    sky,
    [
      hills(WIDTH, 186, HEIGHT, far, { waves: 2, height: 34 }),
      hills(WIDTH, 226, HEIGHT, near, { waves: 3, height: 18, shift: 70 }),
      sprinkle(WIDTH, HEIGHT, 34, 5, (x, y, size) => (y < 262 ? '' : grass(x, y, 8 + size * 6, shade(near, -0.12)))),
      things,
    ].join(''),
  );

/**
 * Flowers above y = 270 are dropped, not moved, so fewer than 30 may remain. The colour follows
 * the original index, and neighbours may therefore share one.
 */
const flowers = (colors: string[], seed: number) =>
  sprinkle(WIDTH, HEIGHT, 30, seed, (x, y, size, i) =>
    y < 270 ? '' : flower(x, y, 4 + size * 3, colors[i % colors.length]),
  );

/**
 * The replacement applies to the first disc alone, as the call binds before the plus. That disc is
 * the pale glow of radius 46, and the solid sun of radius 32 lies on it.
 */
const SUN = disc(610, 54, 46, '#FFFFFF').replace('<circle', '<circle opacity=".45"') + disc(610, 54, 32, '#FFE36B');

/**
 * The middle two thirds of 780 units run from 130 to 650. In the first backdrop the smaller trees
 * at 150 and 640 lie inside that range, the large ones at 52 and 732 outside. Keep large things
 * near the edges, or they get in the way of the balls. Flowers come last, in front of trees and
 * bushes.
 */
const playgrounds = [
  playground(
    'bg-1',
    '#77F7FF',
    '#8FE3A4',
    '#7AD47F',
    SUN +
      cloud(170, 26, 110) +
      cloud(390, 12, 84) +
      cloud(30, 80, 80) +
      roundTree(150, 246, 128, '#4DB873') +
      roundTree(52, 262, 170, '#5CC67E') +
      roundTree(640, 250, 120, '#4DB873') +
      roundTree(732, 264, 168, '#5CC67E') +
      flowers(['#FFFFFF', '#FFE08A'], 3),
  ),
  playground(
    'bg-2',
    '#FF9DBB',
    '#C9A2EE',
    '#A98BE4',
    disc(180, 70, 34, '#FFF0C9') +
      cloud(250, 30, 104, '#FFD3E0') +
      cloud(520, 20, 120, '#FFD3E0') +
      cloud(10, 96, 90, '#FFD3E0') +
      pine(150, 246, 118, '#7E6BD0') +
      pine(60, 264, 166, '#8F7BDF') +
      pine(632, 246, 110, '#7E6BD0') +
      pine(716, 264, 170, '#8F7BDF') +
      flowers(['#FFD3E0', '#FFF0C9'], 9),
  ),
  playground(
    'bg-3',
    '#98E966',
    '#7FD55C',
    '#69C452',
    cloud(180, 18, 120, '#D3F7B8') +
      cloud(480, 34, 130, '#D3F7B8') +
      at(0, 168, 1, fence(WIDTH, 0)) +
      hills(WIDTH, 232, HEIGHT, '#69C452', { waves: 3, height: 12 }) +
      bush(-26, 196, 150, '#3FA65B') +
      bush(100, 218, 100, '#4DB873') +
      bush(574, 216, 104, '#4DB873') +
      bush(664, 194, 150, '#3FA65B') +
      flowers(['#FFFFFF', '#FFB3CC', '#FFE08A'], 4),
  ),
  playground(
    'bg-4',
    '#FFF175',
    '#FFD05C',
    '#F7BC62',
    disc(600, 66, 54, '#FFF9C4') +
      disc(600, 66, 38, '#FFB347') +
      cloud(190, 22, 112, '#FFFBD9') +
      cloud(384, 44, 80, '#FFFBD9') +
      roundTree(70, 262, 168, '#A5CC57') +
      roundTree(162, 248, 108, '#8FBB4B') +
      roundTree(726, 262, 160, '#A5CC57') +
      roundTree(636, 246, 100, '#8FBB4B') +
      flowers(['#FFFFFF', '#FF8A65'], 6),
  ),
];

/** A ball in a box of 100, lit from the top left. */
function ball(color: string): string {
  const stripe = shade(color, 0.72);
  // The radius of 45 leaves 5 units on each side for the outline. The stripe and the dark side
  // follow the outline, so they lie over it. The rotation names 28 and 26 again, the centre of the
  // highlight; without them it would turn about the corner of the picture and move away.
  return (
    inked(disc(50, 50, 45, color), 3) +
    path('M34 8Q8 50 34 92Q50 98 66 92Q34 50 66 8Q50 2 34 8Z', stripe) +
    path('M90 30Q76 50 90 70A45 45 0 0 1 78 85Q58 50 78 15A45 45 0 0 1 90 30Z', shade(color, -0.14)) +
    oval(28, 26, 7, 10, PALETTE.white).replace('<ellipse', '<ellipse opacity=".85" transform="rotate(38 28 26)"')
  );
}

/** A balloon on its string in a box of 100 by 130, with room for a number in its middle. */
function balloon(color: string): string {
  // The string comes first and begins at 100, inside the knot that ends at 103, so its start is
  // hidden. Knot and balloon are outlined together and overlap by 2 units, from 92 to 94. The
  // string ends at 129, within the height of 130.
  return (
    stroke('M50 100Q40 112 50 119Q56 124 52 129', PALETTE.white, 3) +
    inked(path('M50 92L59 103H41Z', shade(color, -0.14)) + oval(50, 49, 42, 45, color), 3) +
    path('M74 18Q94 50 62 90Q88 82 91 50Q91 30 74 18Z', shade(color, -0.12)) +
    oval(26, 26, 6, 11, PALETTE.white).replace('<ellipse', '<ellipse opacity=".8" transform="rotate(36 26 26)"')
  );
}

/**
 * The order of the colours sets the file numbers, from 1 for red to 5 for orange, so a new colour
 * belongs at the end. The ending "svg" makes the writer shrink the drawing and save it once,
 * without densities.
 */
const colored = (page: string, draw: (color: string) => string, height: number): Picture[] =>
  [PALETTE.red, PALETTE.blue, PALETTE.green, PALETTE.violet, PALETTE.orange].map((color, i) => ({
    file: `pages/${page}/art/${i + 1}.svg`,
    width: 100,
    height,
    art: draw(color),
  }));

/**
 * Of each entry in HOPS only friend and target are taken, so other fields make no files. The entry
 * for the bee gives "bee-friend.svg" and "bee-target.svg".
 */
export const counting: Picture[] = [
  ...colored('count-and-select', ball, 100),
  ...colored('find-the-number', balloon, 130),
  ...bee,
  ...rabbit,
  ...frog,
  ...squirrel,
  ...tiles,
  ...list,
  ...playgrounds,
  cover(
    'test',
    POND,
    [
      cloud(90, 40, 150),
      cloud(420, 20, 190),
      cloud(610, 90, 130),
      hills(WIDTH, 300, HEIGHT, '#9FDB58', { waves: 2, height: 40 }),
      hills(WIDTH, 330, HEIGHT, '#86CB45', { waves: 3, height: 22 }),
    ].join(''),
  ),
  ...Object.entries(HOPS).flatMap(([name, { friend, target }]) =>
    Object.entries({ friend, target }).map(([part, art]) => ({
      file: `pages/count-in-order/art/${name}-${part}.svg`,
      width: 100,
      height: 100,
      art,
    })),
  ),
];
