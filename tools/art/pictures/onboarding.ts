/*
 * Draws the pictures for the onboarding module, from small marks and icons to cards that show
 * sample tasks and larger scenes with the cub. Drawings are SVG strings, where later parts cover
 * earlier ones. Small signs are made in a box of 100 and resized by icon(), while cards, finales
 * and scenes are laid out at their final size. Helpers for each kind of task fill the SKILLS
 * table, whose keys become file names when the exported list at the end gathers everything.
 */
import { block, compose } from '../../../art/compose';
import { at, box, disc, inked, lettering, path, stroke } from '../../../art/ink';
import { BOY, drawChild, GIRL } from '../../../art/people';
import {
  bush,
  checkMark,
  chevronMark,
  cloud,
  crossMark,
  flower,
  goldStar,
  grass,
  hills,
  motif,
  rays,
  roundTree,
  tick,
} from '../../../art/scenery';
import { PALETTE, shade } from '../../../art/style';
import { drawMascot, MASCOT_POSES, type MascotPose } from '../mascot';
import type { Picture } from '../picture';
import { person } from './shared';

const FOLDER = 'src/modules/onboarding/images';
const WHITE = PALETTE.white;

const png = (name: string, width: number, height: number, art: string): Picture => ({
  file: `${FOLDER}/${name}@opt.png`,
  width,
  height,
  art,
});
/**
 * The factor size / 100 lets one drawing serve several sizes: the calendar goes out at 57 and at
 * 114 from the same string. Art passed here should keep within 0 to 100, as the motifs do with 2 +
 * 96 + 2.
 */
const icon = (name: string, size: number, art: string): Picture => png(name, size, size, at(0, 0, size / 100, art));

/** A leaf of a calendar with rings; the days are little dots, some with a star. */
export const calendar = `${inked(box(8, 16, 84, 76, 13, WHITE), 3.2)}${path('M8 40V29Q8 16 21 16H79Q92 16 92 29V40Z', PALETTE.red)}${stroke('M29 9V24M71 9V24', PALETTE.ink, 6)}${Array.from(
  { length: 12 },
  (_, i) => [22 + (i % 4) * 18.7, 51 + Math.floor(i / 4) * 14],
)
  .map(([x, y], i) => (i === 5 ? goldStar(x, y + 1, 10, 1.5) : disc(x, y, 4, '#C9D3EA')))
  .join('')}`;

/**
 * The dark body comes first, then the screen from y 13 to 83, the cub on it, and the round button
 * at 89, in the strip left below the screen.
 */
const phone = `${inked(box(24, 4, 52, 92, 11, PALETTE.ink), 2)}${box(29, 13, 42, 70, 4, '#BDEBFB')}${at(33, 27, 0.17, drawMascot({ bust: true }))}${disc(50, 89, 3, WHITE)}`;

/**
 * Bell and clapper share one outline. The orange band, the shaded side and the white glint follow
 * it, so they cover the fill without lines of their own.
 */
export const bell = `${inked(path('M50 10Q56 10 57 17Q80 24 80 52Q80 66 90 74V78H10V74Q20 66 20 52Q20 24 43 17Q44 10 50 10Z', PALETTE.yellow) + path('M40 80H60Q60 92 50 92Q40 92 40 80Z', PALETTE.orange), 3.4)}${path('M10 74H90V78H10Z', PALETTE.orange)}${path('M64 22Q80 30 80 52Q80 66 90 74H70Q72 40 64 22Z', shade(PALETTE.yellow, -0.1))}${stroke('M31 52Q31 36 40 29', WHITE, 5)}`;

/**
 * The group turns the sheet, the rabbit and the written lines together by -6 degrees about the
 * middle. The pencil stands outside the group, so it keeps its own angle and lies over the paper.
 */
const sheetOfPaper = `<g transform="rotate(-6 50 50)">${inked(box(17, 6, 64, 86, 9, WHITE), 3.2)}${motif('rabbit', 28, 12, 42, { silhouette: '#D8DFF5' })}${stroke('M28 64H70M28 75H58', '#B9A6F8', 5)}</g>${motif('pencil', 50, 44, 50)}`;

/** The picture at the end of a section of questions: the cub, and what has been reached. */
const finale = (color: string, art: string): string =>
  `${disc(106, 110, 98, shade(color, 0.55))}${rays(106, 110, 98, shade(color, 0.7), 12)}${at(44, 22, 0.66, drawMascot(MASCOT_POSES.cheer))}${art}`;

const SHOW = 258;
const HIGH = 180;
/**
 * The card paints its background first, so art must be passed in card coordinates, 258 by 180,
 * with no offset added.
 */
const card = (color: string, art: string): string => `${box(0, 0, SHOW, HIGH, 24, shade(color, 0.62))}${art}`;
/**
 * The rectangle is inset by 2 and its line is 3 wide, so the dashes reach 0.5 from the edge and
 * the tile stays inside the given size. The letter's y is its baseline, hence 0.76 of the size and
 * not half: about 41 for a tile of 54.
 */
const question = (x: number, y: number, size = 54) =>
  `<rect x="${x + 2}" y="${y + 2}" width="${size - 4}" height="${size - 4}" rx="14" fill="#FFFFFF" stroke="#8E9BC4" stroke-width="3" stroke-dasharray="8 6"/>${lettering('?', x + size / 2, y + size * 0.76, size * 0.72, '#8E9BC4')}`;
/**
 * Lays out apples in rows about the middle of the card. Full rows have as many as columns says,
 * and the last takes what is left.
 */
const apples = (count: number, columns: number, size: number) => {
  const rows = Math.ceil(count / columns);
  return Array.from({ length: count }, (_, i) => {
    const row = Math.floor(i / columns);
    // The last row is centred by its own count. Five apples in three columns make two rows: the
    // second holds 5 - 3 = 2, so they start at x 70 and 129, while the first row starts at 40.5. A
    // full last row gives the column count again, as with ten in five columns.
    const inRow = row === rows - 1 ? count - row * columns : columns;
    return motif(
      'apple',
      SHOW / 2 + ((i % columns) - inRow / 2) * (size + 5),
      HIGH / 2 + (row - rows / 2) * (size + 4),
      size,
    );
  }).join('');
};

/** A picture with a piece cut out and the pieces beside it. */
const jigsaw = (name: string, stage: string) =>
  card(
    PALETTE.sky,
    `<clipPath id="cut"><rect x="16" y="24" width="132" height="132" rx="14"/></clipPath>${inked(box(16, 24, 132, 132, 14, WHITE), 3)}<g clip-path="url(#cut)"><g transform="translate(16 24)">${compose({ stage, things: [{ name, tall: 0.86 }] }, 132, 132)}</g></g><rect x="82" y="62" width="46" height="46" rx="8" fill="#FFFFFF" stroke="#8E9BC4" stroke-width="3" stroke-dasharray="8 6"/>${[0, 1, 2].map(i => `<svg x="182" y="${20 + i * 50}" width="44" height="44" viewBox="${[66, 12, 40][i]} ${[38, 14, 92][i]} 46 ${[46, 46, 40][i]}" preserveAspectRatio="xMidYMid slice">${compose({ stage, things: [{ name, tall: 0.86 }] }, 132, 132)}</svg><rect x="182" y="${20 + i * 50}" width="44" height="44" rx="7" fill="none" stroke="${PALETTE.ink}" stroke-width="3.500"/>`).join('')}`,
  );

/**
 * The step of 49 is sized for four names: they start at 7, 56, 105 and 154, and the question tile
 * runs from 203 to 251, leaving 7 at the right as at the left. A fifth name would push the tile
 * off the card.
 */
const pattern = (names: string[], color: string) =>
  card(
    color,
    names.map((name, i) => motif(name, 7 + i * 49, 64, 46)).join('') + question(7 + names.length * 49, 63, 48),
  );

/**
 * Both halves get the same stage, seed and places, so the lists of names are the only input that
 * differs. Places go by index: the first two things stand low at left and right, the third is
 * small and higher up. The tables have three entries, so a fourth name would have no place. Each
 * half needs its own clip id, because both are in one picture.
 */
const differences = (stage: string, left: string[], right: string[]) =>
  card(
    PALETTE.pink,
    [left, right]
      .map(
        (things, i) =>
          `<clipPath id="half${i}"><rect x="${11 + i * 121}" y="30" width="115" height="120" rx="13"/></clipPath>${inked(box(11 + i * 121, 30, 115, 120, 13, WHITE), 3)}<g clip-path="url(#half${i})"><g transform="translate(${11 + i * 121} 30)">${compose({ stage, seed: 2, things: things.map((name, n) => ({ name, cx: [0.3, 0.7, 0.5][n], tall: [0.5, 0.4, 0.26][n], foot: [0.88, 0.88, 0.42][n] })) }, 115, 120)}</g></g>`,
      )
      .join(''),
  );

/**
 * Four tiles 55 wide, set 59 apart, span 13 to 245 and leave 13 at either side. A motif of 47 is
 * inset by 4 in its tile.
 */
const grid = (names: string[], color: string) =>
  card(
    color,
    names
      .map((name, i) => `${inked(box(13 + i * 59, 57, 55, 66, 14, WHITE), 2.5)}${motif(name, 17 + i * 59, 66, 47)}`)
      .join(''),
  );

/**
 * Subtracting the size from 142 puts the bottom of all three at the same height, just above the
 * line, whose upper edge is at 145. The x values are set by hand for the sizes 44, 68 and 100, so
 * changing a size means checking them too.
 */
const growing = (name: string, color: string) =>
  card(
    color,
    [44, 68, 100].map((size, i) => motif(name, [22, 72, 146][i], 142 - size, size)).join('') +
      stroke('M18 148H240', shade(color, 0.1), 6),
  );

/**
 * Sine for x and minus cosine for y start at the top and go clockwise in steps of 30 degrees. The
 * index 0 is falsy, so it is written as 12. For 3 the place is 129 + 48 = 177, and 90 + 6 = 96,
 * where the 6 lowers the baseline to centre the digits. The short red hand points at 2 and the
 * long one at 12, so the clock shows two.
 */
const clockFace = `${inked(disc(SHOW / 2, HIGH / 2, 70, WHITE), 4)}<circle cx="${SHOW / 2}" cy="${HIGH / 2}" r="64" fill="none" stroke="${PALETTE.sky}" stroke-width="8"/>${Array.from({ length: 12 }, (_, i) => lettering(String(i || 12), SHOW / 2 + Math.sin((i * Math.PI) / 6) * 48, HIGH / 2 - Math.cos((i * Math.PI) / 6) * 48 + 6, 16, PALETTE.ink)).join('')}${stroke(`M${SHOW / 2} ${HIGH / 2}L${SHOW / 2 + 24} ${HIGH / 2 - 14}`, PALETTE.red, 7)}${stroke(`M${SHOW / 2} ${HIGH / 2}V${HIGH / 2 - 38}`, PALETTE.ink, 6)}${disc(SHOW / 2, HIGH / 2, 6, PALETTE.ink)}`;

/**
 * The plank falls to the left, from y 114 down to 136, so the heavy one must be the first name.
 * The bottoms follow it: 88 + 46 = 134 on the left and 72 + 40 = 112 on the right.
 */
const seesaw = (x: number, heavy: string, light: string) =>
  `${path(`M${x} 126L${x - 16} 152H${x + 16}Z`, PALETTE.violet)}${stroke(`M${x - 46} 136L${x + 46} 114`, PALETTE.brown, 8, 3)}${motif(heavy, x - 62, 88, 46)}${motif(light, x + 20, 72, 40)}`;

/**
 * The board has five columns and three rows, 42 apart, with the rabbit in the first cell. Arrows
 * are placed and turned by index, each inset by 6 in its cell of 39. Index 5 is the cell with the
 * flag, so it gives an empty string, and the table of turns needs just five entries. A changed
 * route means changing cells and turns together.
 */
const maze = `${Array.from({ length: 15 }, (_, i) => box(24 + (i % 5) * 42, 28 + Math.floor(i / 5) * 42, 39, 39, 8, WHITE)).join('')}${motif('rabbit', 26, 30, 34)}${[
  'right',
  'down',
  'right',
  'right',
  'down',
  'right',
]
  .map((_way, i) => {
    const [x, y] = [
      [66, 28],
      [66, 70],
      [108, 70],
      [150, 70],
      [150, 112],
      [192, 112],
    ][i];
    return i === 5 ? '' : motif('arrow', x + 6, y + 6, 27, { rotate: [90, 0, 0, 90, 0][i] });
  })
  .join('')}${stroke('M202 146V118', PALETTE.ink, 4)}${path('M204 117H226L219 125L226 133H204Z', PALETTE.red)}`;

const SKILLS: Record<string, string> = {
  '4-1': card(PALETTE.lime, apples(5, 3, 54)),
  '5-1': card(PALETTE.lime, apples(10, 5, 42)),
  '1-1': card(
    PALETTE.yellow,
    at(
      -5,
      0,
      1,
      `${at(18, 62, 0.56, block('8', PALETTE.sky))}${motif('cross', 80, 78, 24, { color: PALETTE.orange })}${at(108, 62, 0.56, block('5', PALETTE.pink))}${stroke('M174 84H192M174 96H192', PALETTE.ink, 5)}${question(200, 64, 50)}`,
    ),
  ),
  '4-2': jigsaw('cat', 'meadow'),
  '5-2': jigsaw('castle', 'meadow'),
  '4-3': pattern(['apple', 'banana', 'apple', 'banana'], PALETTE.teal),
  '1-3': pattern(['circle', 'square', 'triangle', 'circle'], PALETTE.teal),
  '5-4': differences('room', ['teddy', 'ball', 'balloon'], ['teddy', 'drum', 'balloon']),
  '1-4': differences('beach', ['crab', 'bucket', 'kite'], ['crab', 'bucket', 'sun']),
  '4-5': grid(['dog', 'bus', 'tree', 'cup'], PALETTE.orange),
  '5-5': grid(['whale', 'tractor', 'cactus', 'teapot'], PALETTE.orange),
  '1-5': card(PALETTE.orange, clockFace),
  '4-6': grid(['apple', 'pear', 'car', 'banana'], PALETTE.violet),
  '5-6': grid(['cow', 'pig', 'whale', 'horse'], PALETTE.violet),
  '1-6': card(PALETTE.violet, `${seesaw(74, 'elephant', 'rabbit')}${seesaw(192, 'rabbit', 'mouse')}`),
  '4-8': growing('teddy', PALETTE.sky),
  '5-8': growing('fir', PALETTE.sky),
  '1-7': card(PALETTE.green, maze),
};

/**
 * The order counts, because the files are numbered from the index: the backpack is type-6-goal-1
 * and the trophy type-6-goal-5. A new sign belongs at the end unless the others are to be
 * renumbered.
 */
const GOAL_SIGNS = [
  motif('backpack', 4, 4, 92),
  motif('balloon', 4, 4, 92),
  motif('rocket', 4, 4, 92),
  motif('medal', 4, 4, 92),
  motif('trophy', 4, 4, 92),
];

/**
 * The clip has the same centre and radius as the coloured disc, so whatever part of the child
 * reaches beyond the circle is cut at its rim.
 */
const circle = (name: string, color: string, child: string) =>
  png(
    name,
    120,
    120,
    `<clipPath id="ring"><circle cx="60" cy="60" r="60"/></clipPath><g clip-path="url(#ring)">${disc(60, 60, 60, color)}${at(10, 16, 1, child)}</g>`,
  );

/**
 * The hands mirror each other about x 100: 28 to each side, with the bend of opposite sign. Moving
 * one means moving the other.
 */
const HANDS_AT_CHIN: MascotPose = {
  left: { x: 72, y: 150, bend: -34, front: true },
  right: { x: 128, y: 150, bend: 34, front: true },
};

/**
 * Painted from back to front: the pale hills, the trees, then the nearer hills, which can cover
 * the trunks' feet, and last the bush, flowers and grass. The width of 640 and height of 66 match
 * the picture it is used for.
 */
const footer = `${hills(640, 26, 66, '#D5F2DA', { waves: 3, height: 12 })}${[40, 118, 520, 590].map((x, i) => roundTree(x, 52, 38 + (i % 2) * 7, '#9BDCA0', '#C9A27F')).join('')}${hills(640, 46, 66, '#A9E3AF', { waves: 4, height: 8 })}${bush(210, 34, 50, '#8FD69B')}${flower(300, 54, 5, PALETTE.pink)}${flower(420, 55, 5, PALETTE.yellow)}${grass(350, 60, 10, '#6FC47C')}`;

/**
 * White fades in from nothing at y 136 to solid at 190, the bottom of the 360 by 190 picture, so
 * the scene melts into a white page.
 */
const MIST =
  '<defs><linearGradient id="mist" x2="0" y2="1"><stop stop-color="#FFF" stop-opacity="0"/><stop offset="1" stop-color="#FFF"/></linearGradient></defs><path d="M0 136H360V190H0Z" fill="url(#mist)"/>';

/**
 * The mist goes after the hills but before the things, so the things near the bottom stay clear.
 * Rows mix text and numbers, which TypeScript types as either, hence the String and Number calls.
 * The turns are matched by index, so a new row needs its own angle.
 */
const laboratory = `${cloud(16, 10, 70, '#E3F4FD')}${cloud(272, 24, 80, '#E3F4FD')}${hills(360, 150, 190, '#D8F3DD', { waves: 2, height: 22 })}${MIST}${[
  ['puzzle', 16, 84, 46],
  ['lamp', 300, 72, 48],
  ['star', 62, 34, 26],
  ['heart', 280, 32, 24],
  ['die', 34, 140, 34],
  ['book', 300, 134, 38],
]
  .map(([name, x, y, size], i) =>
    motif(String(name), Number(x), Number(y), Number(size), { rotate: [-12, 10, 8, -8, 6, -6][i] }),
  )
  .join('')}`;

/**
 * The phone spans 58 to 182 and is centred in 240. The six app squares come from one index: the
 * remainder by 3 gives the column and the whole part the row, so the fourth starts again at x 80,
 * 29 lower.
 */
const widgetPicture = `${inked(box(58, 4, 124, 232, 24, PALETTE.ink), 2)}${box(66, 14, 108, 212, 17, '#BFE6FB')}${path('M66 176Q92 160 120 174T174 172V209Q174 226 157 226H83Q66 226 66 209Z', '#9EDD79')}${inked(box(76, 52, 88, 74, 16, '#7B52F2'), 2.5)}${at(82, 64, 0.24, drawMascot({ bust: true }))}${goldStar(146, 76, 13, 2)}${lettering('12', 146, 112, 22, WHITE)}${[0, 1, 2, 3, 4, 5].map(i => box(80 + (i % 3) * 29, 140 + Math.floor(i / 3) * 29, 21, 21, 7, [PALETTE.red, PALETTE.yellow, PALETTE.green, PALETTE.sky, PALETTE.pink, PALETTE.orange][i])).join('')}`;

/**
 * The index picks the screen colour: 0 is falsy and gives the violet one on the left. The green
 * disc about x 126, the middle of 252, is painted last so that it covers the inner edges of both
 * phones.
 */
const twoPhones = `${[20, 138].map((x, i) => `${inked(box(x, 34, 94, 176, 18, PALETTE.ink), 2)}${box(x + 7, 44, 80, 156, 11, i ? '#DDF5E2' : '#E4DBFF')}`).join('')}${at(37, 78, 0.29, drawMascot(MASCOT_POSES.wave))}${person(146, 88, 78, { long: true, hair: '#A8643C', shirt: PALETTE.teal })}${disc(126, 122, 27, PALETTE.green)}${stroke('M114 116H138M130 108L138 116M138 129H114M122 137L114 129', WHITE, 5)}`;

/**
 * In pictures with two figures the later term lies on top, as with the boy in who-kids.
 */
export const onboarding: Picture[] = [
  png('back-icon-42', 42, 42, chevronMark(42, '#858BAD', 'left', 5)),
  png('back-36', 36, 36, chevronMark(36, '#858BAD', 'left', 4.4)),
  png('cross-30', 30, 30, crossMark(30, '#858BAD', 4)),
  png('check-16-12', 16, 12, stroke('M2.500 6.500L6 10L13.500 2.500', WHITE, 3)),
  png('check-18', 18, 18, checkMark(18, '#5CBB73', 3)),
  png(
    'sound-30',
    30,
    30,
    at(
      0,
      0,
      0.3,
      path('M20 36Q16 36 16 40V60Q16 64 20 64H32L50 79Q56 83 56 76V24Q56 17 50 21L32 36Z', '#858BAD') +
        stroke('M67 38Q75 50 67 62M78 28Q93 50 78 72', '#858BAD', 8),
    ),
  ),
  icon('phone-57', 57, phone),
  icon('check-57', 57, tick(0, 0, 100)),
  icon('calendar-57', 57, calendar),
  icon('calendar-114', 114, calendar),
  icon('bell-114', 114, bell),
  png(
    'step-line-gradient',
    28,
    60,
    '<defs><linearGradient id="fade" x2="0" y2="1"><stop stop-color="#9C56F3"/><stop offset="1" stop-color="#9C56F3" stop-opacity="0"/></linearGradient></defs><path d="M0 0H28V60H0Z" fill="url(#fade)"/>',
  ),
  png('profile-complete', 212, 212, finale(PALETTE.sky, at(138, 126, 0.62, tick(0, 0, 100)))),
  png('skills-complete', 212, 212, finale(PALETTE.yellow, motif('puzzle', 140, 128, 60) + motif('lamp', 10, 120, 56))),
  png('schedule-complete', 212, 212, finale(PALETTE.lime, at(138, 122, 0.64, calendar))),
  ...Object.entries(SKILLS).map(([name, art]) => png(`skill-${name}`, SHOW, HIGH, art)),
  ...GOAL_SIGNS.map((art, i) => icon(`type-6-goal-${i + 1}`, 30, art)),
  icon('logic-58', 58, motif('puzzle', 2, 2, 96)),
  icon('games-58', 58, motif('die', 2, 2, 96)),
  icon('printout-58', 58, sheetOfPaper),
  icon('brainteasers-58', 58, motif('lamp', 2, 2, 96)),
  icon(
    'video-58',
    58,
    motif('television', 2, 0, 96) + path('M33 46Q33 41 38 44L54 53Q58 56 54 59L38 68Q33 71 33 66Z', WHITE),
  ),
  icon('stories-58', 58, motif('books', 2, 2, 96)),
  circle('female', '#FFD9E8', drawChild(GIRL)),
  circle('male', '#CDEEFB', drawChild(BOY)),
  png('cub-looks-up', 176, 220, at(4, 7, 0.84, drawMascot({ ...HANDS_AT_CHIN, eyes: 'up', mouth: 'open' }))),
  png('cub-waves', 176, 220, at(4, 7, 0.84, drawMascot(MASCOT_POSES.wave))),
  png('cub-thinks', 176, 220, at(4, 7, 0.84, drawMascot(MASCOT_POSES.think))),
  png('widget', 240, 240, widgetPicture),
  png('progress-image', 360, 190, laboratory),
  png('change-app', 252, 252, twoPhones),
  png('who-kids', 144, 102, at(4, 10, 0.74, drawChild(GIRL)) + at(66, 10, 0.74, drawChild(BOY))),
  png('who-are-you-footer', 640, 66, footer),
];
