/** Pictures of presents, stickers, cups and the heroes' albums. */

import { compose } from '../../../art/compose';
import { at, box, dice, disc, inked, oval, path, round, stroke } from '../../../art/ink';
import { drawMotif } from '../../../art/motifs';
import {
  checkMark,
  cloud,
  flower,
  goldStar,
  hills,
  motif,
  padlock,
  pine,
  rays,
  sparkle,
  sprinkle,
  starPath,
  tick,
} from '../../../art/scenery';
import { PALETTE, shade } from '../../../art/style';
import { STICKER_ALBUMS } from '../../../contract/stickers';
import { drawHero } from '../costumes';
import { drawMascot, MASCOT_POSES } from '../mascot';
import type { Picture } from '../picture';

/**
 * Stickers go to folders under this one, while albums, cups and most scenes go to `IMAGES`.
 */
const COLLECTIONS = 'src/modules/cabinet-collections';
const IMAGES = `${COLLECTIONS}/images`;
/**
 * Passed as the last argument to `png` and `webp` in place of the default folder.
 */
const DASHBOARD = 'src/modules/cabinet-dashboard/images';
const WHITE = PALETTE.white;

/**
 * A name may hold a slash, so `sticker/beams` lands in a folder `sticker` under the chosen one.
 * Art must be drawn for a box of `width` by `height`.
 */
const png = (name: string, width: number, height: number, art: string, folder = IMAGES): Picture => ({
  file: `${folder}/${name}@opt.png`,
  width,
  height,
  art,
});
/**
 * Differs from `png` by the extension alone, as no other field of the record tells the format.
 */
const webp = (name: string, width: number, height: number, art: string, folder = IMAGES): Picture => ({
  file: `${folder}/${name}@opt.webp`,
  width,
  height,
  art,
});
/**
 * Fits art drawn on a grid of 100 into a square of `size`: 102 gives a factor of 1.02.
 */
const in100 = (size: number, art: string) => at(0, 0, size / 100, art);

// One colour and one hero an album.
const HEROES: Record<
  number,
  { stem: string; color: string; width: number; height: number; signs: string[]; stages: string[] }
> = {
  1: {
    stem: 'charachters',
    color: '#634CBF',
    width: 262,
    height: 254,
    signs: ['star', 'heart', 'puzzle'],
    stages: ['meadow', 'forest', 'snow', 'farm'],
  },
  23: {
    stem: 'scout',
    color: '#60BF60',
    width: 250,
    height: 250,
    signs: ['leaf', 'tent', 'acorn'],
    stages: ['forest', 'meadow', 'night'],
  },
  25: {
    stem: 'sherlok',
    color: '#119E9E',
    width: 216,
    height: 260,
    signs: ['magnifier', 'key', 'candle'],
    stages: ['room', 'night', 'city'],
  },
  26: {
    stem: 'skater',
    color: '#8574EB',
    width: 330,
    height: 290,
    signs: ['skateboard', 'star', 'ball'],
    stages: ['city', 'beach', 'plain'],
  },
  27: {
    stem: 'rockstar',
    color: '#B24155',
    width: 280,
    height: 280,
    signs: ['guitar', 'star', 'drum'],
    stages: ['stage', 'burst'],
  },
  28: {
    stem: 'scientist',
    color: '#4FB3EB',
    width: 356,
    height: 270,
    signs: ['planet', 'magnet', 'telescope'],
    stages: ['space', 'burst', 'board'],
  },
  30: {
    stem: 'business',
    color: '#6287FC',
    width: 380,
    height: 234,
    signs: ['basket', 'truck', 'handbag'],
    stages: ['city', 'shelf', 'sea'],
  },
  31: {
    stem: 'cook',
    color: '#FF8652',
    width: 360,
    height: 320,
    signs: ['spoon', 'egg', 'cheese'],
    stages: ['kitchen', 'plain'],
  },
  32: {
    stem: 'party',
    color: '#8574EB',
    width: 305,
    height: 272,
    signs: ['balloon', 'cupcake', 'present'],
    stages: ['burst', 'stage', 'room'],
  },
  33: {
    stem: 'farmer',
    color: '#FF8652',
    width: 248,
    height: 274,
    signs: ['corn', 'carrot', 'flower'],
    stages: ['farm', 'meadow'],
  },
};

/** The cub waves among those who play with him, the smaller ones in front. */
const friends = `${motif('fox', 150, 84, 128, { line: 2.7 })}${at(-2, 42, 0.82, drawMascot(MASCOT_POSES.wave))}${motif('frog', 112, 176, 84, { line: 4 })}${motif('monkey', 184, 164, 96, { line: 3.5 })}`;

/** A sticker: the thing on its hero's colour, round, with a white edge. */
function sticker(name: string, color: string, place: number): string {
  // Three tints take turns, so neighbours in an album never share one: places 0, 1, 2 and 3 get
  // 0.34, 0.5, 0.66 and 0.34 again.
  const ground = place % 3 === 1 ? shade(color, 0.5) : place % 3 === 2 ? shade(color, 0.66) : shade(color, 0.34);
  // The numbers are for a box of 114. Discs of 57 and 50 leave a white edge of 7, and the thing,
  // 74 wide, is centred by its offset of 20.
  return `${disc(57, 57, 57, WHITE)}${disc(57, 57, 50, ground)}${path('M16 40A45 45 0 0 1 57 10A60 60 0 0 0 16 40Z', shade(ground, 0.4))}${motif(name, 20, 20, 74)}`;
}

/** The same as a large card, 270 by 300, in a place of its own. */
function card(name: string, color: string, stages: string[], place: number): string {
  // Stages repeat when an album has more stickers than stages: with four stages, place 5 takes the
  // one at index 1. The list must not be empty, as the remainder would be NaN and the stage
  // undefined. The size must equal that of the clip below.
  const scene = compose(
    { stage: stages[place % stages.length], seed: place + 3, things: [{ name, tall: 0.78 }] },
    238,
    240,
  );
  // The clip sits on the outer group and the shift on the inner one, so the window stays at 16, 16
  // while the scene is drawn from 0, 0. The window ends at 256 and the coloured box at 292, which
  // leaves a band of 36 for the three stars.
  return `<clipPath id="pane"><rect x="16" y="16" width="238" height="240" rx="20"/></clipPath>${box(0, 0, 270, 300, 30, WHITE)}${box(8, 8, 254, 284, 25, color)}<g clip-path="url(#pane)"><g transform="translate(16 16)">${scene}</g></g>${goldStar(135, 272, 15, 2)}${goldStar(98, 275, 10, 1.6)}${goldStar(172, 275, 10, 1.6)}`;
}

/**
 * Each name gives two pictures with the same number, a small preview and a large card. The number
 * is `firstCardId` plus the place in the list, so moving a name inside its album gives its drawing
 * to another card.
 */
const stickers: Picture[] = STICKER_ALBUMS.flatMap(({ collectionId, firstCardId, stickers: names }) => {
  // An album in `STICKER_ALBUMS` with no entry in `HEROES` throws here, as soon as the module is
  // loaded.
  const { color, stages } = HEROES[collectionId];
  return names.flatMap((name, place) => [
    webp(`preview${firstCardId + place}`, 114, 114, sticker(name, color, place), `${COLLECTIONS}/assets/preview`),
    // A little less sharp than other pictures, as there are many and each shows only for a moment.
    {
      ...webp(
        String(firstCardId + place),
        270,
        300,
        card(name, color, stages, place),
        `${COLLECTIONS}/assets/collections`,
      ),
      sharpness: 1.15,
    },
  ]);
});

/** The album's wall: its colour with quiet signs of the hero, and a floor. */
function wall(signs: string[], color: string, seed: number): string {
  // Keep these equal to the size given to `webp` for the `-bg` picture.
  const [width, height] = [1460, 420];
  // Signs take turns by index. For a `size` from 0 to 1 they are 36 to 70 large and tilt from -30
  // to 30 degrees. Opacity is set on the group, so signs that overlap don't grow brighter where
  // they meet. The hills come last and cover signs that hang below 360.
  return `${`<path d="M0 0H${width}V${height}H0Z" fill="${color}"/>`}<g opacity=".13">${sprinkle(width, height * 0.8, 34, seed, (x, y, size, i) => drawMotif(signs[i % signs.length], { silhouette: '#FFFFFF', x: round(x - 24), y: round(y - 20), size: round(36 + size * 34), rotate: Math.round(size * 60 - 30) }))}</g>${hills(width, height - 60, height, shade(color, -0.14), { waves: 5, height: 14 })}${hills(width, height - 26, height, shade(color, -0.24), { waves: 7, height: 9 })}`;
}

/**
 * Both shapes follow the same wave, but the front one is 12 narrower at its joints, which leaves a
 * darker strip along its right side. They run the full 420, the height of the wall.
 */
const tail = (color: string) =>
  `${path('M0 0H38Q64 52 42 104T44 208T42 312T40 420H0Z', shade(color, 0.22))}${path('M0 0H26Q50 52 30 104T32 208T30 312T28 420H0Z', color)}`;

/**
 * The clip repeats the outline of the coloured cloth, so the art can't spill over the white rim.
 * Change both paths together.
 */
const flag = (color: string, art: string) =>
  `<clipPath id="cloth"><path d="M6 0H48V37A21 21 0 0 1 6 37Z"/></clipPath>${path('M2 0H52V38A25 25 0 0 1 2 38Z', WHITE)}${path('M6 0H48V37A21 21 0 0 1 6 37Z', color)}<g clip-path="url(#cloth)">${art}</g>`;

/**
 * Keys that are whole numbers come out in rising order, however `HEROES` is written. The index
 * also feeds the wall's seed: album 1 gets 3 and album 23 gets 4, so a new album with a low id
 * changes the walls of those after it.
 */
const albums: Picture[] = Object.entries(HEROES).flatMap(([id, { stem, color, width, height, signs }], i) => {
  // The spelling must be the same as in `HEROES`, here and in `head`; with any other stem the
  // group of friends gives way to `drawHero`.
  const hero = stem === 'charachters' ? at(0, 0, 0.95, friends) : drawHero(stem);
  // Heroes are drawn in a box of 300 by 306, and the smaller ratio keeps the whole figure inside.
  // Album 25 has 216 / 300 = 0.72 and 260 / 306 = 0.85, so it takes 0.72.
  const scale = Math.min(width / 300, height / 306);
  // An inner `svg` with its own `viewBox` works as a crop: it shows only 172 by 200 units of the
  // hero, shrunk by 0.24 to fit 42 by 48 without distortion.
  const head =
    stem === 'charachters'
      ? at(10, 14, 0.17, drawMascot({ bust: true }))
      : `<svg x="6" y="10" width="42" height="48" viewBox="64 8 172 200" preserveAspectRatio="xMidYMid meet">${drawHero(stem)}</svg>`;
  // The hero is centred across and stands on the bottom edge, with any spare room above. For album
  // 25 the offsets are 108 - 150 * 0.72 = 0 and 260 - 306 * 0.72 = 39.7. The flag is named by the
  // album's id, the other three by its stem.
  return [
    // Not sharp, as these are wide and faint, and would fill a tablet's memory otherwise.
    { ...webp(`${stem}-bg`, 1460, 420, wall(signs, color, i + 3)), sharpness: 0.65 },
    webp(`${stem}-tail`, 70, 420, tail(color)),
    webp(stem, width, height, at(width / 2 - 150 * scale, height - 306 * scale, scale, hero)),
    png(`flag-${id}`, 54, 66, flag(color, head)),
  ];
});

/**
 * The length of this list decides how many cups there are, and the index ties each colour to a
 * sign and a file number. Add new ones at the end, with a sign to match, or existing cups change
 * their look.
 */
const CUP_COLORS = [
  '#F7B32B',
  '#4FC47A',
  '#4E8DF2',
  '#FB6467',
  '#9A7CF0',
  '#35C2B5',
  '#FF92BE',
  '#FF9A4D',
  '#6FCBF7',
  '#A6DB4E',
  '#C06BEB',
  '#F4607E',
  '#3F8FD8',
  '#FFC93C',
];
/**
 * Read by the same index as `CUP_COLORS`, so both lists must stay equally long.
 */
const CUP_SIGNS = [
  'snowman',
  'heart',
  'tulip',
  'rainbow',
  'strawberry',
  'sun',
  'shell',
  'watermelon',
  'leaf',
  'pumpkin',
  'mushroom',
  'snowflake',
  'rocket',
  'crown',
];

/** A season's cup: the same hands, a form, a colour and a sign for each. */
function cup(place: number): string {
  // Valid places are 0 to 13, one less than the number in the file name. Scenes below also ask for
  // places 0, 1, 2 and 13 directly.
  const color = CUP_COLORS[place];
  // The form repeats every third cup and the stand's colour every second, so the same pair of them
  // returns after six.
  const bowl = [
    'M26 14H74V40Q74 64 50 66Q26 64 26 40Z',
    'M22 14H78Q80 52 58 62Q50 68 42 62Q20 52 22 14Z',
    'M30 10H70L76 34Q70 62 50 66Q30 62 24 34Z',
  ][place % 3];
  // Goes first in the markup, so that the bowl covers the ends of the handles.
  const handles = stroke('M27 22Q8 18 11 36Q14 50 31 49M73 22Q92 18 89 36Q86 50 69 49', shade(color, -0.14), 6, 3);
  // Begins at 62, a little above the bottom of the bowl, so no gap shows between them.
  const stand =
    box(45, 62, 10, 14, 2, shade(color, -0.2)) +
    path('M32 76H68Q72 76 73 80L76 92H24L27 80Q28 76 32 76Z', place % 2 ? '#6D5BB8' : '#8F6A4C');
  // The bowl is drawn twice: once with the stand, to give both a common outline, and once more to
  // hide the top of the stand, which overlaps it. The sign, 32 wide from 34, is centred on 50.
  return `${handles}${inked(path(bowl, color) + stand, 3)}${path(bowl, color)}${path('M31 18Q30 42 40 54', 'none')}${stroke('M32 20Q31 38 38 50', shade(color, 0.55), 4)}${motif(CUP_SIGNS[place], 34, 18, 32)}${goldStar(50, 84, 6, 1.2)}`;
}

const cupCard = (place: number) => {
  // The card takes a changed shade, as the cup in front of it has the plain colour and would merge
  // with it.
  const color = shade(CUP_COLORS[place], -0.1);
  // Rays of 260 reach past the corners, the farthest of which is about 214 from their centre, so
  // the clip has to cut them at the coloured box. The cup is doubled to 200 and starts at 50,
  // which centres it in 300.
  return `${box(0, 0, 300, 334, 32, WHITE)}${box(9, 9, 282, 316, 26, color)}<clipPath id="pane"><rect x="9" y="9" width="282" height="316" rx="26"/></clipPath><g clip-path="url(#pane)">${rays(150, 170, 260, shade(color, 0.16), 14)}</g>${disc(150, 164, 112, shade(color, 0.4))}${at(50, 62, 2, cup(place))}${sparkle(44, 60, 13)}${sparkle(258, 92, 10)}${sparkle(50, 276, 9)}${sparkle(250, 284, 12)}`;
};

/**
 * Place 0 becomes `trophy-1` and `trophy-preview-1`. The first is scaled from the grid of 100,
 * while the second is already drawn at 300 by 334.
 */
const cups: Picture[] = CUP_COLORS.flatMap((_, place) => [
  webp(`trophy-${place + 1}`, 102, 102, in100(102, cup(place))),
  webp(`trophy-preview-${place + 1}`, 300, 334, cupCard(place)),
]);

/**
 * Has shapes for places 0 to 3 only, which are the ones that the scenes ask for. The art is on a
 * grid of 100 and needs `in100`.
 */
const cupShadow = (place: number) =>
  `<g fill="#3D2A8F" opacity=".35">${drawMotif(['trophy', 'medal', 'crown', 'star'][place], { silhouette: '#3D2A8F', x: 8, y: 6, size: 84 })}</g>`;

/** Stars flying out from the middle. */
function burst(size: number, count: number, seed: number): string {
  // Each star draws three numbers in a fixed order: angle, distance, size. One more or one fewer
  // draw would change the stars that follow.
  const random = dice(seed);
  // Each star has its own slice of the circle and moves by at most 0.6 of it, for draws from 0 to
  // 1, so neighbours can't swap or meet at one angle. The greatest distance, star size and last
  // argument add up to 0.45 + 0.046 + 0.004 = 0.5 of the picture, which is just its edge. Raising
  // one of them can push stars out of it.
  return Array.from({ length: count }, (_, i) => {
    const angle = ((i + random() * 0.6) / count) * Math.PI * 2;
    const far = size * (0.2 + random() * 0.25);
    return goldStar(
      size / 2 + Math.cos(angle) * far,
      size / 2 + Math.sin(angle) * far,
      size * (0.018 + random() * 0.028),
      size * 0.004,
    );
  }).join('');
}

/**
 * A gradient is by default fitted to the box of each shape that uses it, which would give every
 * ray a glow of its own. The replacement ties it to the picture instead: for 612 the centre is
 * 306, 306 and the radius 306, so all rays fade from the middle outwards.
 */
const beams = (size: number, count: number, gap: number, opacity: number) =>
  `<defs><radialGradient id="glow"><stop stop-color="#fff" stop-opacity="${opacity}"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient></defs>${rays(size / 2, size / 2, size / 2, 'url(#glow)', count, gap).replace(/<path/g, '<path')}`.replace(
    'id="glow"',
    `id="glow" gradientUnits="userSpaceOnUse" cx="${size / 2}" cy="${size / 2}" r="${size / 2}"`,
  );

function lid(color: string, ribbon: string): string {
  // The two loops mirror each other about 124, half of the picture's 248, and the knot is drawn
  // after them to cover the place where they join.
  const bow = inked(
    path('M124 46C88 -8 44 8 66 34Q82 50 124 46ZM124 46C160 -8 204 8 182 34Q166 50 124 46Z', ribbon) +
      disc(124, 42, 13, shade(ribbon, -0.16)),
    4,
  );
  // The bow comes last, so that it lies over the ribbon. The ribbon, from 106 to 142, shares its
  // centre of 124.
  return `${inked(box(5, 44, 238, 42, 13, color), 4)}${box(5, 44, 238, 16, 10, shade(color, 0.3))}${box(106, 44, 36, 42, 0, ribbon)}${bow}`;
}
/**
 * The box starts at -6, above the picture, so its upper outline is cut off and it looks open
 * towards the lid. The dark strip of 20 is the lid's shadow. The ribbon is 36 wide, as on the lid,
 * and centred on 119, half of 238.
 */
const parcel = (color: string, ribbon: string) =>
  `${inked(path('M8 -6H230V118Q230 133 214 133H24Q8 133 8 118Z', color), 4)}${path('M8 0H230V20H8Z', shade(color, -0.22))}${box(101, 0, 36, 133, 0, ribbon)}${box(101, 0, 36, 20, 0, shade(ribbon, -0.2))}${stroke('M24 36V100', shade(color, 0.35), 8)}`;

/**
 * The lid reaches 6 past the box on either side, from 8 to 92 against 14 to 86. The ribbon is
 * drawn after the outlined shapes, so no line crosses it.
 */
const present = (size: number) =>
  in100(
    size,
    `${inked(box(14, 46, 72, 46, 7, '#7B5BF0') + box(8, 32, 84, 18, 6, '#9A7CF0') + path('M50 32C34 4 12 14 22 26Q30 34 50 32ZM50 32C66 4 88 14 78 26Q70 34 50 32Z', PALETTE.yellow), 4)}${box(43, 32, 14, 60, 0, PALETTE.yellow)}${box(14, 50, 72, 6, 0, '#6546D4')}`,
  );

/**
 * The order gives the file numbers: the first colour is `coloring-reward/1`. `pencils-bg` takes
 * every second one up to index 8: red, yellow, green, sky and violet.
 */
const CRAYONS = [
  PALETTE.red,
  PALETTE.orange,
  PALETTE.yellow,
  PALETTE.lime,
  PALETTE.green,
  PALETTE.teal,
  PALETTE.sky,
  PALETTE.blue,
  PALETTE.violet,
  '#C06BEB',
  PALETTE.pink,
  PALETTE.brown,
  PALETTE.grey,
  PALETTE.night,
];

/** A pencil lying along its box. */
const lyingPencil = (color: string, width = 90, height = 18) =>
  `${inked(path(`M5 ${height / 2}L20 3.500V${height - 3.5}Z`, '#FFD9B3') + box(19, 3.5, width - 34, height - 7, 0, color) + box(width - 16, 3.5, 12, height - 7, 3, PALETTE.pink), 2)}${path(`M5 ${height / 2}L11 ${height / 2 - 2.4}V${height / 2 + 2.4}Z`, color)}${box(19, 3.5, width - 34, 3.5, 0, shade(color, 0.4))}`;

/**
 * Reaches 12 to each side of `x`. The default `y` is half of 234, the height of
 * `coloring-reward/block`; `road` passes its own.
 */
const arrow = (x: number, y = 117) =>
  stroke(`M${x - 12} ${y}H${x + 10}M${x + 2} ${y - 10}L${x + 12} ${y}L${x + 2} ${y + 10}`, WHITE, 7);

/** Leads from solved cards to a reward, for children who can't read. */
const road = (_width: number, height: number, end: string): string => {
  // Cards are 96 wide at a step of 124, so they start at 18, 142 and 266 with gaps of 28, and the
  // last ends at 362.
  const cards = ['apple', 'fish', 'star'].map(
    (name, i) =>
      `${inked(box(18 + i * 124, height / 2 - 44, 96, 88, 16, WHITE), 3.5)}${motif(name, 34 + i * 124, height / 2 - 34, 64)}${at(88 + i * 124, height / 2 + 14, 0.36, tick(0, 0, 100))}`,
  );
  // The arrow spans 392 to 416, between the last card and the reward. `present-info` puts its
  // reward at 424, and at 135 wide it ends at 559, inside 564.
  return `${cards.join('')}${arrow(404, height / 2)}${end}`;
};

/**
 * Inside a picture the order of parts is the order of layers. The frame of `pencils-bg` is filled
 * by the even-odd rule, so its inner outline becomes a hole. Its pencils are turned by -90 degrees
 * and rise from 260 to 182, so they stay below the hole, which ends at 174. In `trophy-modal-icon`
 * the large cup is drawn first and the small ones overlap it.
 */
const scenes: Picture[] = [
  png('bromli-button', 33, 43, at(0, 2, 0.165, drawMascot({ bust: true, mouth: 'open' }))),
  ...[
    ['heroes-section', `${at(28, 28, 0.5, drawMascot(MASCOT_POSES.cheer))}`],
    ['rewards-section', at(24, 22, 1.08, cup(0))],
    [
      'gif-section',
      `${inked(box(30, 40, 96, 78, 16, WHITE), 4)}${box(38, 48, 80, 62, 10, '#4E8DF2')}${path('M66 62Q66 57 71 60L94 75Q98 79 94 83L71 98Q66 101 66 96Z', WHITE)}${goldStar(120, 40, 17)}`,
    ],
    ['achievement-section', motif('medal', 30, 26, 96)],
  ].map(([name, art]) => png(name, 156, 156, art)),
  webp(
    'home-bg',
    800,
    440,
    `<path d="M0 0H800V440H0Z" fill="#6338DC"/>${rays(400, 230, 560, '#6D44E2', 16)}${sprinkle(800, 300, 26, 4, (x, y, size) => sparkle(x, y, 4 + size * 8, '#A48BFA'))}${cloud(60, 60, 110, '#7B55EA')}${cloud(620, 40, 130, '#7B55EA')}${hills(800, 370, 440, '#5229C4', { waves: 3, height: 24 })}${hills(800, 410, 440, '#4520AC', { waves: 4, height: 14 })}`,
  ),
  png(
    'bg-pattern',
    300,
    300,
    `<g opacity=".14">${sprinkle(300, 300, 16, 6, (x, y, size, i) => (i % 2 ? at(30 + x * 0.8, 30 + y * 0.8, 1, `<path d="${starPath(12)}" fill="#fff" stroke="#fff" stroke-width="5" stroke-linejoin="round"/>`, Math.round(size * 70)) : disc(30 + x * 0.8, 30 + y * 0.8, 8 + size * 8, WHITE)))}</g>`,
  ),
  ...['play', 'star', 'heart', 'ball'].map((name, i) =>
    png(
      `media-item-bg-${i + 1}`,
      108,
      108,
      `${box(0, 0, 108, 108, 12, '#4A9C28')}<g opacity=".5">${name === 'play' ? path('M40 30Q40 24 46 28L76 49Q81 54 76 59L46 80Q40 84 40 78Z', '#6DC244') : drawMotif(name, { silhouette: '#6DC244', x: 22, y: 22, size: 64 })}</g>${at(64, 64, 0.36, padlock(0, 0, 100))}`,
    ),
  ),
  png('sticker-present-bg', 138, 138, `${rays(69, 69, 69, '#FFE27A', 16)}${disc(69, 69, 61, '#FFF0B8')}`),
  png(
    'favorite-border',
    114,
    114,
    `<circle cx="57" cy="57" r="53" fill="none" stroke="#F7B32B" stroke-width="7"/><circle cx="57" cy="57" r="53" fill="none" stroke="#FFE27A" stroke-width="2.500"/>${goldStar(57, 12, 12, 1.6)}`,
  ),
  // A lock in the corner, so that the thing that it locks stays visible.
  png('lock-48', 48, 48, at(20, 20, 0.28, padlock(0, 0, 100))),
  png(
    'ready-bg',
    114,
    120,
    `${disc(57, 62, 56, '#4A2FB0')}${disc(57, 57, 56, '#7B5BF0')}${disc(57, 57, 47, '#8F72F8')}`,
  ),
  webp('sticker-stars', 570, 570, burst(570, 26, 5)),
  png('flag-shadow', 60, 74, '<path d="M2 0H58V43A28 28 0 0 1 2 43Z" fill="#1B0F5C" opacity=".22"/>'),
  ...[0, 1, 2, 3].map(place => png(`trophy-shadow-${place + 1}`, 102, 102, in100(102, cupShadow(place)))),
  png(
    'stand-desk',
    102,
    12,
    `${path('M0 0H102V12H0Z', '#B27A50')}${path('M0 0H102V5H0Z', '#D19F72')}${stroke('M51 7V10', '#94633F', 2)}`,
  ),
  png(
    'trophy-modal-icon',
    156,
    102,
    `${rays(78, 54, 76, '#FFF0B8', 14)}${at(30, 4, 0.96, cup(13))}${at(2, 34, 0.56, cup(1))}${at(98, 34, 0.56, cup(2))}`,
  ),
  png('achievement-bg-shadow', 114, 114, `${disc(57, 61, 52, '#CBD2F2')}${disc(57, 57, 53, WHITE)}`),
  webp(
    'achievements-screen-bg',
    800,
    440,
    `<path d="M0 0H800V440H0Z" fill="#8574EB"/><g opacity=".12">${sprinkle(800, 380, 30, 9, (x, y, size, i) => drawMotif(['medal', 'star', 'trophy'][i % 3], { silhouette: '#FFFFFF', x: round(x - 26), y: round(y - 20), size: round(34 + size * 30), rotate: Math.round(size * 50 - 25) }))}</g>${hills(800, 400, 440, '#7362DA', { waves: 4, height: 18 })}`,
  ),
  webp(
    'seasons-bg',
    800,
    440,
    `<path d="M0 0H800V440H0Z" fill="#FF8E6E"/>${rays(400, 220, 560, '#FF9A7C', 14)}${pine(60, 420, 150, '#F57C5C', '#DD6848')}${pine(748, 424, 180, '#F57C5C', '#DD6848')}${hills(800, 400, 440, '#EF7252', { waves: 4, height: 18 })}${flower(140, 420, 8, '#FFD0C0')}${flower(640, 424, 8, '#FFD0C0')}`,
  ),
  // The dashboard's present and its parts.
  png('present-30', 36, 36, present(36), DASHBOARD),
  png('stars-yellow-264', 264, 264, burst(264, 16, 8), DASHBOARD),
  png('check-purple-18', 18, 18, checkMark(18, '#BFB2F2', 3.2), DASHBOARD),
  png('check-white-18', 18, 18, checkMark(18, WHITE, 3.2), DASHBOARD),
  png(
    'tab-collections',
    54,
    54,
    `${disc(27, 27, 25, WHITE)}${disc(27, 27, 21.5, '#FFD37A')}${at(9, 8, 0.18, drawMascot({ bust: true }))}`,
    DASHBOARD,
  ),
  webp(
    'sticker/bg',
    800,
    440,
    `<path d="M0 0H800V440H0Z" fill="#542DBA"/>${disc(400, 220, 330, '#5C34C5')}${disc(400, 220, 210, '#673ED2')}${sprinkle(800, 440, 40, 6, (x, y, size) => sparkle(x, y, 3 + size * 6, '#8E6BEB'))}`,
    DASHBOARD,
  ),
  png('sticker/beams', 612, 612, beams(612, 14, 0.5, 0.34), DASHBOARD),
  png('sticker/beams-small', 480, 480, beams(480, 10, 0.42, 0.42), DASHBOARD),
  png('sticker/stars', 360, 360, burst(360, 20, 11), DASHBOARD),
  png('sticker/present-up', 248, 90, lid('#9A7CF0', PALETTE.yellow), DASHBOARD),
  png('sticker/present-down', 238, 138, parcel('#7B5BF0', PALETTE.yellow), DASHBOARD),
  png('sticker/present-up-yellow', 248, 90, lid('#FFCF3F', PALETTE.red), DASHBOARD),
  png('sticker/present-down-yellow', 238, 138, parcel('#F7B32B', PALETTE.red), DASHBOARD),
  png(
    'sticker/present-shadow',
    272,
    30,
    oval(136, 15, 134, 14, '#2B1470').replace('<ellipse', '<ellipse opacity=".45"'),
    DASHBOARD,
  ),
  png(
    'pencils-bg',
    240,
    268,
    `<path fill-rule="evenodd" d="M24 0H216Q240 0 240 24V244Q240 268 216 268H24Q0 268 0 244V24Q0 0 24 0ZM22 8Q10 8 10 20V162Q10 174 22 174H218Q230 174 230 162V20Q230 8 218 8Z" fill="#FFDF60"/>${[0, 1, 2, 3, 4].map(i => `<g transform="translate(${34 + i * 38} 260) rotate(-90)">${lyingPencil(CRAYONS[i * 2], 78, 22)}</g>`).join('')}`,
    DASHBOARD,
  ),
  // The steps, each drawn above the place of its caption.
  png(
    'coloring-reward/block',
    564,
    234,
    `${inked(box(44, 62, 120, 110, 18, WHITE), 3.5)}${motif('apple', 62, 74, 84)}${at(132, 138, 0.46, tick(0, 0, 100))}${arrow(193)}${goldStar(282, 104, 42, 3.5)}${goldStar(240, 152, 24, 3)}${goldStar(326, 152, 24, 3)}${arrow(371)}${inked(box(399, 44, 122, 146, 16, WHITE), 3.5)}${motif('butterfly', 409, 54, 102, { silhouette: '#D8DFF5' })}${at(403, 158, 1, lyingPencil(PALETTE.red, 112, 22))}`,
    DASHBOARD,
  ),
  png('present-info', 564, 204, road(564, 204, at(424, 34, 1.35, present(100))), DASHBOARD),
  png(
    'coloring-reward/pencils',
    90,
    30,
    [PALETTE.red, PALETTE.yellow, PALETTE.sky]
      .map((color, i) => at(i * 2, i * 9, 1, lyingPencil(color, 84, 12)))
      .join(''),
    DASHBOARD,
  ),
  ...CRAYONS.map((color, i) => png(`coloring-reward/${i + 1}`, 90, 18, lyingPencil(color), DASHBOARD)),
];

/**
 * Stickers are left out of this list, so whoever needs every picture must take `stickerCards` too.
 */
export const rewards: Picture[] = [...albums, ...cups, ...scenes];
export const stickerCards: Picture[] = stickers;
