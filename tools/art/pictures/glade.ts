/** Two wide places that a child furnishes, and the toys for it. Skies stay open: clouds drift behind the places. */
import { at, box, dice, disc, inked, lettering, oval, path, round, stroke } from '../../../art/ink';
import { drawChild, SKINS } from '../../../art/people';
import { bush, cloud, flower, grass, hills, motif, pine, roundTree, sprinkle } from '../../../art/scenery';
import { LINE, PALETTE, shade } from '../../../art/style';
import { drawMascot, MASCOT_POSES } from '../mascot';
import type { Picture } from '../picture';

/**
 * Both places are drawn in one box of this size, and x in their lists runs over the whole 2800.
 * They are cut into two pictures of 1400 at the very end.
 */
const [WIDTH, HEIGHT] = [2800, 360];
const WHITE = PALETTE.white;
/**
 * Painted only in the previews. The large pictures of the places leave the sky empty.
 */
const SKY = '#B6E8F1';

/**
 * `name` may carry a folder, as in `items/swing` or `glade-1/preview`, and the file's ending
 * follows `format`, so a changed name or format is a changed path for whoever loads it.
 */
const picture = (name: string, width: number, height: number, art: string, format = 'png'): Picture => ({
  file: `src/modules/glade/assets/images/${name}@opt.${format}`,
  width,
  height,
  art,
});

// --- the places ---

const stone = (x: number, y: number, width: number, fill = '#B9C3CF') =>
  at(
    x,
    y,
    width / 100,
    path('M4 50C-2 26 18 4 44 6C74 0 104 22 96 50Z', fill) +
      path('M16 32C20 16 34 12 48 14C38 20 28 26 24 38Z', shade(fill, 0.4)),
  );

/**
 * `x` and `y` are the middle of the water, and its height follows from the width: 250 gives radii
 * of 125 and 32.5. The grassy bank is 9 wider, 8 higher and 3 lower, so it shows as a rim that is
 * thicker in front.
 */
const pond = (x: number, y: number, width: number) =>
  oval(x, y + 3, width / 2 + 9, width * 0.13 + 8, '#5CAF57') +
  oval(x, y, width / 2, width * 0.13, '#7ED3F3') +
  oval(x - width * 0.08, y - 3, width * 0.36, width * 0.075, '#A5E3F8') +
  stroke(
    `M${x - width * 0.2} ${y + width * 0.06}h${width * 0.12}M${x + width * 0.16} ${y + 2}h${width * 0.14}`,
    WHITE,
    3,
  );

/**
 * The point at `x`, `y` is the tip of the notch. The arc joins two points lying close together
 * and, by its large-arc flag, takes the long way round, which leaves just the small wedge between
 * them open.
 */
const lilyPad = (x: number, y: number) =>
  path(`M${x} ${y}L${x + 17} ${y - 4}A18 8 0 1 1 ${x + 12} ${y - 7}Z`, '#57B868') + flower(x - 5, y - 6, 6, '#FFC3DC');

/**
 * `x` and `y` are the upper left corner, unlike the pond's middle. The sawn end is drawn last,
 * over the right end of the trunk, and sticks out 1 beyond `width`.
 */
const log = (x: number, y: number, width: number) =>
  box(x, y, width, 30, 15, '#A8754E') +
  box(x + 14, y + 3, width - 40, 7, 3.5, '#C08F66') +
  oval(x + width - 9, y + 15, 10, 15, '#E9C79C') +
  oval(x + width - 9, y + 15, 5, 8, '#CFA273');

/**
 * The same line is drawn twice, 56 wide and then 46, which leaves an edge of 5 on either side.
 * Paths that use it begin at -40 and end at 2860, so that the ends of the line stay out of the
 * picture.
 */
const way = (d: string, color: string, edge: string) => stroke(d, edge, 56) + stroke(d, color, 46);

/** Things along a place, each a little out of step. */
function row(count: number, seed: number, draw: (x: number, size: number, index: number) => string): string {
  // The place is divided into `count` equal slots, and each thing stands somewhere in the middle
  // 0.6 of its own, so the order from left to right holds. With 44 things a slot is about 64 wide
  // and the first stands between 13 and 51. Each thing takes two rolls, first for x and then for
  // size; another roll or a swapped order would shift everything after it.
  const random = dice(seed);
  return Array.from({ length: count }, (_, i) => draw(((i + 0.2 + random() * 0.6) * WIDTH) / count, random(), i)).join(
    '',
  );
}

/**
 * Every fourth plant is a flower and the rest are grass. Because `i` is then a multiple of 4, `i /
 * 4` is whole and can pick the colour: 0, 4, 8 and 12 take the four colours in turn, and 16 starts
 * again. `top` is where the growth begins, and the 8 taken from the height is what grass is moved
 * down by.
 */
const meadowGrowth = (seed: number, top: number, color: string) =>
  sprinkle(WIDTH, HEIGHT - top - 8, 150, seed, (x, y, size, i) =>
    i % 4
      ? grass(x, top + y + 8, 8 + size * 6, color)
      : flower(x, top + y, 4 + size * 2, [PALETTE.pink, WHITE, '#FFB86B', '#C9B5FF'][(i / 4) % 4]),
  );

/**
 * Painted from far to near, so the order matters. The pale pines stand at 214 and the first hills,
 * from about 196, hide their feet; the nearer row at 226 is treated the same way by the hills at
 * 220. The path, the ponds and the big things in front come after both. In the list of large trees
 * the position decides the kind: even ones are round, odd ones are pines, so putting one in the
 * middle changes those after it.
 */
const wood =
  row(44, 3, (x, size) => pine(x, 214, 108 + size * 62, '#A9DDB4', '#A9C9A2')) +
  hills(WIDTH, 196, HEIGHT, '#93D58B', { waves: 9, height: 26 }) +
  row(24, 12, (x, size, i) =>
    i % 3
      ? pine(x, 226, 120 + size * 56, '#6CC383', '#94795F')
      : roundTree(x, 226, 124 + size * 40, '#7ACB74', '#94795F'),
  ) +
  hills(WIDTH, 220, HEIGHT, '#7CCB6B', { waves: 7, height: 16, shift: 120 }) +
  meadowGrowth(5, 232, '#5DB553') +
  way('M-40 330C260 330 330 262 620 268S1010 340 1330 312S1750 252 2010 276S2480 344 2860 300', '#EFD9A6', '#DDC088') +
  pond(880, 258, 250) +
  lilyPad(830, 262) +
  lilyPad(938, 252) +
  pond(2320, 256, 210) +
  lilyPad(2350, 260) +
  [
    [70, 250, 210],
    [1120, 246, 190],
    [1690, 250, 224],
    [2130, 244, 176],
    [2720, 252, 216],
  ]
    .map(([x, y, height], i) => (i % 2 ? pine(x, y, height, '#3FAE78') : roundTree(x, y, height, '#4FB765')))
    .join('') +
  [
    [130, 214, 110],
    [420, 206, 140],
    [1180, 210, 120],
    [1560, 206, 130],
    [2540, 206, 150],
  ]
    .map(([x, y, width]) => bush(x, y, width, '#58B862'))
    .join('') +
  log(480, 292, 130) +
  log(1890, 300, 150) +
  stone(1010, 250, 54) +
  stone(1052, 262, 34, '#CBD3DC') +
  stone(1440, 240, 66) +
  stone(2210, 258, 40, '#CBD3DC') +
  stone(2436, 250, 58);

/**
 * Houses stand on y 214 and grow upwards. One 100 wide and 80 high has its wall's top at 134 and
 * the tip of its roof at 92, as the roof rises by 0.42 of the width. The windows are partly
 * see-through, so they take a tint of the wall.
 */
const house = (x: number, width: number, height: number, wall: string, roof: string) =>
  box(x, 214 - height, width, height, 0, wall) +
  path(
    `M${x - 8} ${214 - height}L${x + width / 2} ${214 - height - width * 0.42}L${x + width + 8} ${214 - height}Z`,
    roof,
  ) +
  [0.24, 0.62]
    .map(part => box(round(x + width * part), 214 - height + 14, width * 0.16, width * 0.2, 3, '#FFFFFFB0'))
    .join('');

/**
 * Pickets are 12 wide and start every 22, drawn over the two rails. From 20 to 560 that makes 25,
 * the last from 548 to 560, flush with the rails. A length that divides evenly by 22 would put one
 * more picket at `to`, standing 12 past them.
 */
const fence = (from: number, to: number, y: number) =>
  box(from, y + 10, to - from, 6, 3, '#F4E7D0') +
  box(from, y + 24, to - from, 6, 3, '#F4E7D0') +
  Array.from({ length: Math.floor((to - from) / 22) + 1 }, (_, i) =>
    path(
      `M${from + i * 22} ${y + 38}V${y + 6}L${from + i * 22 + 6} ${y}L${from + i * 22 + 12} ${y + 6}V${y + 38}Z`,
      '#FFF8EA',
    ),
  ).join('');

/**
 * The rim is drawn twice, the darker one 5 lower, which gives it thickness. The heap and the marks
 * in the sand keep fixed distances of up to 82 from the middle, so a pit much narrower than 170
 * would have them on its rim.
 */
const sandpit = (x: number, y: number, width: number) =>
  oval(x, y + 5, width / 2 + 12, width * 0.15 + 9, '#C98F5C') +
  oval(x, y, width / 2 + 12, width * 0.15 + 9, '#E0A972') +
  oval(x, y, width / 2, width * 0.15, '#F9E2A5') +
  path(`M${x - 60} ${y}Q${x - 34} ${y - 44} ${x - 6} ${y}Z`, '#F2D287') +
  stroke(`M${x + 24} ${y + 8}h26M${x + 62} ${y - 4}h20`, '#E9C77A', 4);

/**
 * `x` and `y` are the upper left corner of the backrest and the legs reach 44 below, so a bench at
 * 208 stands on 252. The lowest plank is the seat and has its own colour.
 */
const bench = (x: number, y: number) =>
  box(x + 8, y, 7, 44, 3, '#8A93AD') +
  box(x + 85, y, 7, 44, 3, '#8A93AD') +
  [0, 12, 26].map(down => box(x, y + down, 100, 9, 4, down === 26 ? '#F0A868' : '#E39A5C')).join('');

/**
 * Here `y` is the ground, and the lamp's top is 153 above it.
 */
const lantern = (x: number, y: number) =>
  box(x - 3, y - 130, 6, 130, 3, '#8A93AD') +
  box(x - 12, y - 6, 24, 8, 4, '#8A93AD') +
  disc(x, y - 138, 15, '#FFF1B5') +
  disc(x - 4, y - 142, 5, WHITE);

/** Squares to hop over, lying on the ground. */
const hopscotch = (x: number, y: number) =>
  at(
    x,
    y,
    1,
    `<g transform="skewX(-24)">${[
      [0, 10],
      [38, 10],
      [76, -8],
      [76, 28],
      [114, 10],
      [152, -8],
      [152, 28],
      [190, 10],
    ]
      .map(
        ([left, top], i) =>
          box(left, top, 35, 33, 5, ['#FFB3C7', '#FFD97A', '#A8E0FF', '#C9B5FF'][i % 4]) +
          lettering(String(i + 1), left + 17, top + 25, 24, WHITE),
      )
      .join('')}</g>`,
  );

/**
 * Built from far to near like the wood: houses and pale trees, a hill over their feet, fences, a
 * nearer hill, then the path and the things to play with. Walls and roofs are taken from two lists
 * by the same index, so these need the same length and order to keep their pairs.
 */
const playground =
  row(22, 8, (x, size, i) =>
    house(
      x,
      76 + size * 44,
      62 + size * 46,
      ['#FFE3CF', '#E4DBFF', '#D8EEFF', '#FFF0C4'][i % 4],
      ['#F7B9A4', '#BCAEF0', '#9FCDEE', '#F2CB84'][i % 4],
    ),
  ) +
  row(30, 21, (x, size) => roundTree(x, 222, 70 + size * 44, '#9FDB94', '#B99B80')) +
  hills(WIDTH, 204, HEIGHT, '#A6DF83', { waves: 8, height: 14 }) +
  fence(20, 560, 196) +
  fence(1240, 1720, 192) +
  fence(2260, 2800, 196) +
  hills(WIDTH, 232, HEIGHT, '#8AD26C', { waves: 6, height: 12, shift: 90 }) +
  meadowGrowth(17, 240, '#66BC55') +
  way('M-40 286C320 250 560 330 900 318S1480 262 1830 288S2420 340 2860 290', '#F3DDB4', '#E0C493') +
  sandpit(760, 262, 230) +
  sandpit(2110, 254, 200) +
  hopscotch(1180, 246) +
  [
    [640, 246, 190],
    [1120, 238, 170],
    [1850, 246, 206],
    [2700, 246, 200],
  ]
    .map(([x, y, height]) => roundTree(x, y, height, '#57BD68'))
    .join('') +
  [
    [60, 208, 90],
    [1540, 204, 110],
    [1910, 210, 96],
    [2590, 206, 110],
  ]
    .map(([x, y, width]) => bush(x, y, width, '#63C16B'))
    .join('') +
  bench(230, 208) +
  bench(1600, 206) +
  bench(2400, 210) +
  lantern(400, 248) +
  lantern(1460, 244) +
  lantern(2280, 246);

/** Draws a place as two pictures, which the game puts side by side. */
const halves = (glade: number, art: string): Picture[] =>
  [0, 1].map(half => ({
    ...picture(`glade-${glade}/bg-${half + 1}`, WIDTH / 2, HEIGHT, at((-half * WIDTH) / 2, 0, 1, art), 'webp'),
    // Old phones can't show pictures of more than 4096 pixels.
    sharpness: 1.2,
  }));

/** A look into the place through a round window. */
const preview = (glade: number, art: string, left: number, things: string): Picture =>
  picture(
    `glade-${glade}/preview`,
    186,
    204,
    inked(box(7, 7, 172, 190, 30, WHITE), 3) +
      `<clipPath id="w"><rect x="15" y="15" width="156" height="174" rx="23"/></clipPath><g clip-path="url(#w)">${box(0, 0, 186, 204, 0, SKY)}${cloud(26, 26, 52)}${cloud(112, 44, 44)}${at(-left * 0.62, -24, 0.62, art)}${things}</g>`,
  );

// --- the toys ---

const item = (name: string, width: number, height: number, art: string): Picture =>
  picture(`items/${name}`, width, height, art);

/** One of the motifs in its own size. `box` cuts off the empty sides of narrow and low ones. */
const known = (name: string, size: number, [width, height] = [100, 100]): Picture => {
  // At 150 with a box of 78 by 100 the scale is 1.5 and the picture 117 by 150; the motif is moved
  // 16.5 to the left, so that the same amount is cut from both sides. Above 100 the line is
  // divided by the scale, and at 100 or below it stays `LINE`.
  const scale = size / 100;
  return item(
    name,
    Math.round(width * scale),
    Math.round(height * scale),
    motif(name, ((width - 100) / 2) * scale, ((height - 100) / 2) * scale, size, {
      line: LINE / Math.max(1, scale),
    }),
  );
};

/** A child on its feet, in a box of 100 by 158. */
const child = (look: Parameters<typeof drawChild>[0], trousers: string, shoes: string) => {
  // `side` is -1 for the left arm and 1 for the right, and mirrors the numbers round x 50. The
  // hand is drawn after the sleeve and hides its end.
  const arm = (side: -1 | 1) =>
    stroke(`M${50 + side * 32} 104Q${50 + side * 45} 112 ${50 + side * 42} 126`, look.shirt, 13, 3.2) +
    inked(disc(50 + side * 42, 128, 6.5, look.skin), 3.2);
  // The two shoes are one path, mirrored round x 50, and come after the trousers to cover their
  // lower ends. The caller outlines legs and shoes together.
  const legs =
    box(27, 110, 20, 38, 6, trousers) +
    box(53, 110, 20, 38, 6, trousers) +
    path('M20 152Q20 142 32 142H47V152ZM80 152Q80 142 68 142H53V152Z', shoes);
  // The shirt ends above the legs.
  return inked(legs, 3.2) + arm(-1) + arm(1) + drawChild(look);
};

/**
 * The position gives the file's name, `child-1` for the first, and the first child also appears in
 * the second preview. Add new ones at the end to keep the names.
 */
const CHILDREN = [
  child({ skin: SKINS[0], hair: '#B5653C', shirt: PALETTE.violet, style: 'tails' }, PALETTE.sky, PALETTE.red),
  child({ skin: SKINS[1], hair: '#5B4136', shirt: PALETTE.yellow, style: 'spiky', mood: 'laugh' }, PALETTE.blue, WHITE),
  child(
    { skin: SKINS[4], hair: '#2F2430', shirt: PALETTE.pink, style: 'buns', mood: 'laugh' },
    PALETTE.violet,
    PALETTE.yellow,
  ),
  child(
    { skin: SKINS[2], hair: '#3B2A34', shirt: PALETTE.green, style: 'short', glasses: true },
    '#6C7AA8',
    PALETTE.orange,
  ),
];

/**
 * The ropes come after the beam and the seat after the ropes, so the seat hides the lower ends.
 */
const swing =
  stroke('M18 150L40 12L62 150M158 150L136 12L114 150', PALETTE.red, 8, 3) +
  stroke('M36 12H140', PALETTE.yellow, 10, 3) +
  stroke('M74 16V108M104 16V108', PALETTE.grey, 3.5, 1.5) +
  inked(box(66, 106, 46, 10, 5, PALETTE.blue), 3);

/**
 * Plank and handles turn together round 95, 44, the top of the stand. A negative angle turns to
 * the left, which lowers the left end by about 14 and raises the right one as much. The white pin
 * lies outside the group, on top of it all.
 */
const seesaw =
  inked(path('M72 88L92 44H98L118 88Z', PALETTE.violet), 3) +
  `<g transform="rotate(-9 95 44)">${inked(box(8, 36, 174, 13, 6.5, PALETTE.yellow), 3)}${stroke('M42 34V16M34 16H50M148 34V16M140 16H156', PALETTE.red, 5, 2.5)}</g>` +
  disc(95, 46, 5, WHITE);

/**
 * Sizes are the pictures' own pixels, and whatever is drawn must fit them. A child is 100 by 158,
 * which at 0.62 becomes 62 by 98; moved in by 4 it sits in the middle of 70.
 */
const items: Picture[] = [
  known('tree', 150, [84, 100]),
  known('fir', 150, [78, 100]),
  known('house', 140),
  known('tent', 104, [100, 88]),
  known('fire', 62, [78, 100]),
  item('cub', 82, 104, at(1, 4, 0.38, drawMascot(MASCOT_POSES.wave))),
  known('deer', 104),
  known('rabbit', 58),
  known('hedgehog', 56, [100, 80]),
  known('squirrel', 60),
  known('owl', 56, [82, 100]),
  known('butterfly', 40),
  known('bee', 34),
  known('ladybird', 32),
  known('snail', 42),
  known('mushroom', 46),
  known('flower', 64, [80, 100]),
  known('tulip', 52, [68, 100]),

  ...CHILDREN.map((art, i) => item(`child-${i + 1}`, 70, 98, at(4, 0, 0.62, art))),
  item('swing', 176, 158, swing),
  known('slide', 136),
  item('seesaw', 190, 94, seesaw),
  known('castle', 140),
  known('train', 112),
  known('bicycle', 74, [100, 78]),
  known('scooter', 66),
  known('dog', 62),
  known('cat', 56),
  known('teddy', 52),
  known('football', 34),
  known('bucket', 34),
  known('kite', 62),
  known('balloon', 62, [75, 100]),
  known('iceCream', 44, [76, 100]),
  known('present', 44),
];

// --- controls ---

/** A coloured button with a rim and a shadow under it. */
const button = (size: number, color: string, mark: string) => {
  // For 48 the radius is 24. The shadow, with radius 22 and its middle at 25.5, ends at 47.5, just
  // inside the picture; the white rim of 21.5 round a face of 18.5 leaves a ring of 3.
  const r = size / 2;
  return (
    disc(r, r + 1.5, r - 2, shade(color, -0.3)) +
    disc(r, r - 0.5, r - 2.5, WHITE) +
    disc(r, r - 0.5, r - 5.5, color) +
    mark
  );
};

/**
 * Some controls come in separate parts, the collector and its cap as well as the arrow and its
 * round ground, which has an empty mark for that reason. Marks are given in the picture's own
 * pixels and aren't moved to the middle by `button`.
 */
const controls: Picture[] = [
  picture(
    'collector-cap',
    40,
    14,
    inked(path('M4 11Q4 6 10 6H30Q36 6 36 11Z', PALETTE.sky) + box(15, 2.5, 10, 5, 2.5, PALETTE.sky), 1.6),
  ),
  picture(
    'collector',
    34,
    27,
    inked(path('M3 2H31L28.500 22Q28 25 25 25H9Q6 25 5.500 22Z', PALETTE.blue), 1.6) +
      stroke('M11.500 8L12.500 19M17 8V19M22.500 8L21.500 19', shade(PALETTE.blue, 0.6), 2.2),
  ),
  picture('arrow-bg', 48, 48, button(48, PALETTE.violet, '')),
  picture('arrow', 48, 48, stroke('M15 20.500L24 29.500L33 20.500', WHITE, 5.5)),
  picture(
    'revert',
    40,
    40,
    button(40, PALETTE.teal, path('M17 12V27L8.500 19.500Z', WHITE) + path('M23 12V27L31.500 19.500Z', WHITE)),
  ),
  picture(
    'clean',
    52,
    52,
    disc(26, 26, 19.5, PALETTE.red) + disc(26, 24.5, 18.5, shade(PALETTE.red, 0.12)) + motif('broom', 13.5, 12.5, 25),
  ),
];

/**
 * Width and height are scaled apart, so that a cloud drawn about 94 by 52 fills each box: 49 by 21
 * gives 0.521 and 0.404, a flatter cloud. Names follow the order of the list.
 */
const clouds = [
  [49, 21],
  [57, 22],
  [41, 18],
  [72, 28],
].map(([width, height], i) =>
  picture(
    `cloud-${i + 1}`,
    width,
    height,
    `<g transform="scale(${round(width / 94)} ${round(height / 52)})">${cloud(0, -2, 100)}</g>`,
  ),
);

/**
 * Unlike the two places this one has a filled background. `row` spreads its 44 pines over 2800, so
 * just the first 15 or 16 stand within the 1000 shown here. Every third plant is a flower, its
 * colour picked by `i / 3`.
 */
const entrance =
  box(0, 0, 1000, 500, 0, '#8ADCC0') +
  row(44, 6, (x, size) => pine(x, 300, 150 + size * 90, '#74CDA0', '#74B98F')) +
  hills(1000, 270, 500, '#5FBF74', { waves: 3, height: 40 }) +
  hills(1000, 350, 500, '#46AF57', { waves: 4, height: 24, shift: 90 }) +
  sprinkle(1000, 130, 26, 9, (x, y, size, i) =>
    i % 3
      ? grass(x, 370 + y, 12 + size * 8, '#379A49')
      : flower(x, 362 + y, 8, [PALETTE.pink, WHITE, '#FFD36B'][(i / 3) % 3]),
  );

/**
 * The number in a preview is the x in the place where its cut begins. At a scale of 0.62, 1040
 * makes the window show about 1064 to 1316, which takes in the pine at 1120. The things beside it
 * are placed in the preview's own pixels and lie over the place, so they stay put when that number
 * changes.
 */
export const glade: Picture[] = [
  ...halves(1, wood),
  ...halves(2, playground),
  preview(1, wood, 1040, motif('deer', 30, 92, 62) + motif('hedgehog', 106, 130, 42) + motif('mushroom', 76, 150, 26)),
  preview(
    2,
    playground,
    640,
    motif('slide', 26, 82, 74) + at(110, 92, 0.46, CHILDREN[0]) + motif('football', 84, 150, 22),
  ),
  picture('bg', 1000, 500, entrance, 'webp'),
  ...items,
  ...controls,
  ...clouds,
];
