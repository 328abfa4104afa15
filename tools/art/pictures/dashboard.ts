/*
 * Builds pictures as SVG strings, each paired with the file it belongs in and its size in pixels.
 * The lists are put together when the module loads, and nothing is written to disk here. Shared
 * marks are mostly drawn in a box of 100 and scaled down, while the rest is drawn directly in the
 * picture's own pixels. `png` supplies the usual folder and ending, and an entry that belongs
 * elsewhere spreads its result and then replaces `file`. In SVG later shapes cover earlier ones,
 * so the order of joined strings is the stacking order.
 */
import { playButton } from '../../../art/compose';
import { at, box, disc, inked, path, stroke } from '../../../art/ink';
import {
  arrowMark,
  checkMark,
  chevronMark,
  cloud,
  goldStar,
  motif,
  padlock,
  sprinkle,
  starPath,
  tick,
} from '../../../art/scenery';
import { PALETTE, shade } from '../../../art/style';
import { COLORS } from '../../../src/modules/cabinet-dashboard/components/dashboard/logic/stripeColors';
import { drawMascot, MASCOT_POSES } from '../mascot';
import type { Picture } from '../picture';

const FOLDER = 'src/modules/cabinet-dashboard/images';
const WHITE = PALETTE.white;

const png = (name: string, width: number, height: number, art: string): Picture => ({
  file: `${FOLDER}/${name}@opt.png`,
  width,
  height,
  art,
});

/** A parcel with a bow; open, it shows light and a star. */
function present(open: boolean): string {
  // Only the outer box has an outline. The dark strip from 66 to 78 is the shade under the lid,
  // and the ribbon is painted again there in a darker yellow, so that the shade seems to cross it.
  const box1 =
    inked(box(20, 62, 96, 62, 10, '#7B5BF0'), 3.5) +
    path('M20 66H116V78H20Z', '#6546D4') +
    box(58, 62, 20, 62, 0, PALETTE.yellow) +
    box(58, 66, 20, 12, 0, '#F0B02E');
  // `y` is the lid's upper edge. At 44 the lid reaches down to 68, which hides the box's top edge
  // at 62 and leaves 68 to 78 of the dark strip in view. It stands out 8 units beyond the box on
  // both sides.
  const lid = (y: number) => `${inked(box(12, y, 112, 24, 8, '#9A7CF0'), 3.5)}${box(58, y, 20, 24, 0, PALETTE.yellow)}`;
  // The bow is drawn for a lid at 44, so `y - 44` moves it along with the lid. Its knot spans 32
  // to 48 and so overlaps the lid by 4 units.
  const bow = (y: number) =>
    at(
      0,
      y - 44,
      1,
      inked(
        path('M68 42C48 8 22 18 34 36Q42 46 68 42ZM68 42C88 8 114 18 102 36Q94 46 68 42Z', PALETTE.yellow) +
          disc(68, 40, 8, '#F7B32B'),
        3.5,
      ),
    );
  if (!open) return box1 + lid(44) + bow(44);
  // The beams start at 64, just below the box's top edge at 62. The box is painted after them and
  // hides their ends.
  const light = `<g opacity=".9">${path('M28 64L2 8H40L52 64ZM60 64L54 0H84L78 64ZM86 64L100 8H134L110 64Z', '#FFF0B8')}</g>`;
  // The box comes after the stars, so the big one, which reaches down to about 67, seems to rise
  // out of it. SVG applies the lid's transforms from right to left: the middle of its top edge
  // moves to the origin, then it shrinks, tilts and lands at 100, 104, leaning in front of the
  // box.
  return `${light}${goldStar(68, 42, 25)}${goldStar(33, 40, 11, 2)}${goldStar(103, 40, 11, 2)}${box1}<g transform="translate(100 104) rotate(24) scale(.62) translate(-68 -44)">${lid(44)}${bow(44)}</g>`;
}

/**
 * A pointing hand in a box of 165, its tip near the top left corner. It has a cuff at its end, as it moves about
 * without an arm.
 */
export const CUFFED_HAND =
  inked(
    path(
      'M34 22C28 14 40 4 48 12L78 46L86 38Q94 32 101 40L105 44Q113 38 119 45L122 49Q130 45 135 53C146 72 150 92 138 112L130 122L92 142L64 116C50 102 40 96 34 88Q28 76 42 74Q50 74 62 82Z',
      '#FFD9B3',
    ),
    4,
  ) +
  stroke('M92 56L102 68M108 58L116 70M124 62L130 74', '#EBB184', 4) +
  `<g transform="translate(112 131) rotate(-35)">${inked(box(-33, -13, 66, 27, 10, PALETTE.sky), 4)}${box(-25, -7, 40, 5, 2.5, shade(PALETTE.sky, 0.5))}</g>`;

/** A hand with a pointing finger, whose tip lies at 26 and 10 percent of the picture. */
export const pointingHand = (size: number): string => at(0, 0, size / 150, at(3.9, 1.5, 0.9, CUFFED_HAND));

/**
 * The slash is drawn twice. The violet stroke of 15 covers the arcs, and the white one of 7 on top
 * leaves 4 units of violet on either side, which keeps the slash apart from them.
 */
const wifi = `${stroke('M22 46Q54 16 86 46M35 60Q54 42 73 60', WHITE, 8)}${disc(54, 76, 7, WHITE)}${stroke('M24 86L84 22', '#8A71F6', 15)}${stroke('M24 86L84 22', WHITE, 7)}`;

const separators: Picture[] = COLORS.map((color, i) => {
  // The colour of the stripe before flows over the next one in waves.
  const height = 480;
  // Drawn too tall, as the app squeezes the picture to the screen's height. The lesson's number stands on this plaque.
  const plaque = '<rect x="22" y="166" width="192" height="192" rx="60" ry="80" fill="#21254D" opacity=".32"/>';
  // Eight curves of 60 units add up to the height of 480, so a new height needs a new count. A
  // curve swings out by half its control offset, 33 units, so the edge that starts at 84 runs
  // between 51 and 117. Both edges share these waves, which keeps the lighter band 26 units wide
  // all the way down.
  const waves = Array.from({ length: 8 }, (_, n) => `q${n % 2 ? -66 : 66} 30 0 60`).join('');
  // `file` must come after the spread, or the placeholder name `x` would stay and all stripes
  // would share one path.
  return {
    ...png(
      `x`,
      236,
      height,
      `${path(`M0 0H110${waves}H0Z`, shade(color, 0.2))}${path(`M0 0H84${waves}H0Z`, color)}${plaque}`,
    ),
    file: `src/modules/cabinet-dashboard/components/dashboard/logic/assets/images/${i + 1}@opt.png`,
    sharpness: 1,
  };
});

/** A star that isn't earned. */
const paleStar = (x: number, y: number, r: number): string =>
  at(
    x,
    y,
    1,
    `<path d="${starPath(r * 0.8)}" fill="#DDE3F2" stroke="#DDE3F2" stroke-width="${r * 0.3}" stroke-linejoin="round"/>`,
  );

/**
 * Scales follow from the box of 100: a lock for 54 pixels uses 0.54. The rings of `tap-waves`
 * overlap, so their opacities of 0.2, 0.34 and 0.48 build up to about 0.73 in the middle. In
 * `complexity2` the stars at index 0 and 1 are gold and the last one is pale. The crayons turn
 * from -26 to 26 degrees round a point below the picture's lower edge, which spreads them like a
 * fan.
 */
const small: Picture[] = [
  png('wifi-108', 108, 108, wifi),
  {
    ...png(
      'shadow',
      216,
      42,
      `<defs><linearGradient id="fall" x2="0" y2="1"><stop stop-color="#21254D" stop-opacity="0"/><stop offset="1" stop-color="#21254D" stop-opacity=".06"/></linearGradient></defs><rect width="216" height="42" fill="url(#fall)"/>`,
    ),
  },
  png('lock-54', 54, 54, at(0, 0, 0.54, padlock(0, 0, 100))),
  png('lock-42', 42, 42, at(0, 0, 0.42, padlock(0, 0, 100))),
  png('badge-advanced-complete-48', 48, 48, at(0, 0, 0.48, tick(0, 0, 100))),
  png('complete-30', 30, 30, at(0, 0, 0.3, tick(0, 0, 100))),
  png('present-136', 136, 136, present(false)),
  png('present-completed-136', 136, 136, present(true)),
  png(
    'stars-72',
    72,
    72,
    goldStar(36, 13, 11, 1.5) +
      goldStar(12, 34, 10, 1.5) +
      goldStar(60, 34, 10, 1.5) +
      goldStar(22, 60, 9, 1.5) +
      goldStar(50, 60, 9, 1.5),
  ),
  png('hand-150', 150, 150, pointingHand(150)),
  png(
    'tap-waves',
    120,
    120,
    [56, 42, 28]
      .map((r, i) => `<circle cx="60" cy="60" r="${r}" fill="#FFFFFF" fill-opacity="${0.2 + i * 0.14}"/>`)
      .join(''),
  ),
  png('arrow-right-36', 36, 36, arrowMark(36, WHITE, 'right', 5)),
  png('arrow-right-green-30', 30, 30, arrowMark(30, '#5CBB73', 'right', 4.6)),
  png(
    'header-corner-white-opacity',
    60,
    174,
    '<path d="M0 1H6L57 81Q60 87 57 93L6 173H0" fill="none" stroke="#FFFFFF" stroke-opacity=".3" stroke-width="2" stroke-linejoin="round"/>',
  ),
  png(
    'header-corner-halloween',
    60,
    174,
    '<path d="M0 1H6L57 81Q60 87 57 93L6 173H0" fill="none" stroke="#FFFFFF" stroke-width="2" stroke-linejoin="round"/>',
  ),
  png(
    'finish-shadow',
    576,
    276,
    `<defs><radialGradient id="soft"><stop stop-color="#1B0F5C" stop-opacity=".5"/><stop offset="1" stop-color="#1B0F5C" stop-opacity="0"/></radialGradient></defs><ellipse cx="288" cy="138" rx="288" ry="138" fill="url(#soft)"/>`,
  ),
  png(
    'cheering-cub',
    190,
    196,
    `${goldStar(20, 40, 16)}${goldStar(168, 30, 19)}${at(25, 9, 0.7, drawMascot(MASCOT_POSES.cheer))}`,
  ),
  png('select-icon', 20, 20, chevronMark(20, '#858BAD', 'down', 3)),
  png('tab-rewards', 54, 54, at(0, 0, 0.54, motif('trophy', 4, 4, 92))),
  png(
    'tab-bow-icon',
    42,
    18,
    inked(
      path('M21 9C12 -3 2 0 3 8Q4 17 21 9ZM21 9C30 -3 40 0 39 8Q38 17 21 9Z', PALETTE.red) +
        disc(21, 9, 3.5, PALETTE.yellow),
      1.5,
    ),
  ),
  png(
    'printables-icon',
    42,
    36,
    `<g transform="rotate(-8 16 18)">${inked(box(6, 5, 21, 27, 3, WHITE), 1.8)}${stroke('M11 12H22M11 17H22M11 22H18', '#B9A6F8', 2)}</g>${motif('pencil', 18, 8, 24)}`,
  ),
  png(
    'categories-30',
    30,
    30,
    [
      [4, 4, PALETTE.yellow],
      [16.5, 4, PALETTE.pink],
      [4, 16.5, PALETTE.sky],
      [16.5, 16.5, PALETTE.lime],
    ]
      .map(([x, y, color]) => box(Number(x), Number(y), 9.5, 9.5, 3, String(color)))
      .join(''),
  ),
  { ...png('play', 60, 60, playButton(60)), file: 'src/shared/images/play@opt.png' },
  {
    ...png(
      'pencils',
      216,
      186,
      `${path('M0 0H216V186H0Z', '#F4F7FF')}${['red', 'yellow', 'green', 'sky', 'violet'].map((name, i) => `<g transform="rotate(${(i - 2) * 13} 108 210)">${motif('crayon', 70, 22 + Math.abs(i - 2) * 4, 76, { color: PALETTE[name as 'red'], rotate: -45 })}</g>`).join('')}${motif('paints', 62, 96, 92)}`,
    ),
    file: 'src/shared/images/pencils@opt.png',
  },
  ...[1, 2, 3].map(level =>
    png(
      `complexity${level}`,
      24,
      24,
      [0, 1, 2]
        .map(i =>
          i < level ? goldStar([6, 18, 12][i], [8, 8, 17][i], 6, 0.8) : paleStar([6, 18, 12][i], [8, 8, 17][i], 6),
        )
        .join(''),
    ),
  ),
  png('check-24', 24, 24, checkMark(24, '#5CBB73', 3.6)),
];

const CATEGORIES = 'src/modules/cabinet-categories/images';
/**
 * Positions are squeezed towards the middle: 0 becomes 30 and 300 becomes 270, which leaves room
 * at the edges for the shapes' own size. The opacity sits on the group, so overlapping shapes
 * don't grow denser.
 */
const tile = (draw: (x: number, y: number, size: number, i: number) => string, seed: number) =>
  `<g opacity=".14">${sprinkle(300, 300, 16, seed, (x, y, size, i) => draw(30 + x * 0.8, 30 + y * 0.8, size, i))}</g>`;
/**
 * The three patterns get their shared size in `map`; the two pictures of other sizes join
 * afterwards. The border's line of 6 lies on a rectangle inset by 3, so its outer edge meets the
 * picture's edge without being cut.
 */
const categories: Picture[] = [
  {
    name: 'stars-300',
    art: tile(
      (x, y, size) =>
        at(
          x,
          y,
          1,
          `<path d="${starPath(9 + size * 8)}" fill="#fff" stroke="#fff" stroke-width="4" stroke-linejoin="round"/>`,
          Math.round(size * 70),
        ),
      3,
    ),
  },
  { name: 'points-300', art: tile((x, y, size) => disc(x, y, 5 + size * 13, WHITE), 5) },
  { name: 'cloud-300', art: tile((x, y, size) => cloud(x - 22, y - 14, 34 + size * 22), 8) },
]
  .map(({ name, art }): Picture => ({ file: `${CATEGORIES}/${name}@opt.png`, width: 300, height: 300, art }))
  .concat([
    {
      file: `${CATEGORIES}/complete-border@opt.png`,
      width: 120,
      height: 120,
      art: `<rect x="3" y="3" width="114" height="114" rx="17" fill="none" stroke="#5CBB73" stroke-width="6"/>${at(84, 2, 0.34, tick(0, 0, 100))}`,
    },
    { file: `${CATEGORIES}/close-24@opt.png`, width: 24, height: 24, art: stroke('M6 6L18 18M18 6L6 18', WHITE, 3.6) },
  ]);

export const dashboard: Picture[] = [...small, ...categories];
/**
 * These are not part of `dashboard`, so code that wants every picture from here has to take both
 * lists.
 */
export const stripes = separators;
