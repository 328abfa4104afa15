/** What stands in the pet's rooms and what a child takes into its hand there. */
import { at, box, dice, disc, inked, oval, path, round, stroke } from '../../../art/ink';
import { cloud, motif, sparkle } from '../../../art/scenery';
import { PALETTE, shade } from '../../../art/style';
import { drawPet, HORN } from '../pets';
import type { Picture } from '../picture';
import { CUFFED_HAND } from './dashboard';
import { drawFoods } from './petFoods';

const WHITE = PALETTE.white;
const WOOD = '#D99A67';
const WATER = '#8ADCF7';
const FOAM = '#FFD3E6';

/**
 * Sizes are output pixels and the art is drawn in the same units, so a helper's coordinates have
 * to fit the width and height given in the list at the end. The name becomes the file name.
 */
const thing = (name: string, width: number, height: number, art: string, format = 'png'): Picture => ({
  file: `src/modules/tamagotchi/assets/images/${name}@opt.${format}`,
  width,
  height,
  art,
});
const ink = (parts: string, line = 3) => inked(parts, line);

/**
 * The outline spans x from 4 to 52 and starts from a top left corner, not from its centre. To put
 * a heart around a point, the caller has to subtract half of its scaled size.
 */
const HEART = 'M28 49C18 41 4 33 4 19C4 3 22 1 28 13C34 1 52 3 52 19C52 33 38 41 28 49Z';

/** A heart that fills up as the pet is cared for. */
function heart(level: number): string {
  // The surface of the red filling, for levels 1 to 4. Since y grows downwards, level 1 is the
  // full heart with its surface at 2 and level 4 the emptiest at 37. Another level finds no entry
  // and breaks the path.
  const top = [2, 17, 26, 37][level - 1];
  // Only the full heart, level 1, gets curved, closed eyes and a wide smile; the other levels
  // share dots for eyes and a small mouth.
  const face =
    stroke(level === 1 ? 'M17 21Q20 17 23 21M33 21Q36 17 39 21' : 'M20 20V21M36 20V21', PALETTE.ink, 3.4) +
    stroke(level === 1 ? 'M23 27Q28 33 33 27' : 'M25 28Q28 30 31 28', PALETTE.ink, 2.6);
  // The pale heart is the empty vessel, and the red wave is clipped to the same outline. The face
  // goes on last so that it stays visible whatever the level. The shine gets its opacity by
  // replacing text, which works only while oval writes an `<ellipse` tag.
  return (
    ink(path(HEART, '#FFE3EA')) +
    `<clipPath id="l"><path d="${HEART}"/></clipPath><g clip-path="url(#l)">${path(`M0 ${top}Q14 ${top - 5} 28 ${top}T56 ${top}V52H0Z`, PALETTE.red)}${oval(14, 13, 5, 3.5, WHITE).replace('<ellipse', '<ellipse opacity=".7" transform="rotate(-35 14 13)"')}</g>` +
    face
  );
}

function hearts(): string {
  // The draws from this one sequence are used in a fixed order for each heart: size, x, y, turn.
  // Adding or moving a call changes every heart after it.
  const random = dice(11);
  const colors = [PALETTE.red, PALETTE.pink, '#FF7D9C', PALETTE.violet];
  return Array.from({ length: 24 }, (_, i) => {
    const size = 0.6 + random() * 1.1;
    // The hearts stand in 8 columns and 3 rows with some scatter, which prevents large gaps and
    // heaps. For i = 10 the column is 2, so x starts at 2 × 72 + 8 = 152, and the row is 1, so y
    // starts at 128 + 6 = 134.
    const x = (i % 8) * 72 + 8 + random() * 20;
    const y = Math.floor(i / 8) * 128 + 6 + random() * 80;
    const heart =
      ink(path(HEART, colors[i % colors.length]), 2.6) +
      oval(15, 15, 5, 3.5, WHITE).replace('<ellipse', '<ellipse opacity=".6"');
    return at(x, y, size, heart, round(random() * 30 - 15));
  }).join('');
}

/**
 * The eyes are strokes half a unit long and 2.6 wide, so they read as dots. Only the mouth's path
 * and the colour differ between the three indicators.
 */
const face = (mouth: string, color: string) =>
  ink(disc(13, 13, 10, color), 2.4) +
  stroke('M9.5 10.500V11M16.5 10.500V11', PALETTE.ink, 2.6) +
  stroke(mouth, PALETTE.ink, 2.2);

/**
 * Turns about (75, 75) in the units of the art passed in. The callers shrink and move the result
 * afterwards, so the pivot moves along: with offset 56 and scale 0.5 it lands at x = 93.5.
 */
const turned = (art: string, turn: number) => `<g transform="rotate(${turn} 75 75)">${art}</g>`;
const hand = at(0, 0, 0.9, CUFFED_HAND);

// --- living room ---

const wardrobe =
  ink(
    box(10, 34, 232, 216, 14, WOOD) +
      box(22, 244, 26, 24, 6, shade(WOOD, -0.3)) +
      box(204, 244, 26, 24, 6, shade(WOOD, -0.3)) +
      box(4, 22, 244, 22, 10, shade(WOOD, 0.2)),
  ) +
  box(22, 54, 100, 184, 9, shade(WOOD, 0.28)) +
  box(130, 54, 100, 184, 9, shade(WOOD, 0.28)) +
  stroke('M112 134V158M140 134V158', PALETTE.ink, 6) +
  at(46, 110, 1, path(HEART, shade(WOOD, 0.05))) +
  at(152, 110, 1, path(HEART, shade(WOOD, 0.05)));

/**
 * The middle leaf follows the two side ones and overlaps them, and the pot comes after the leaves
 * to hide where they meet at y = 122.
 */
const plant =
  ink(
    path('M64 122C30 110 6 80 10 44C42 46 66 78 66 122Z', PALETTE.green) +
      path('M70 122C104 108 130 80 124 40C92 44 68 78 68 122Z', shade(PALETTE.green, -0.12)) +
      path('M67 122C44 84 46 34 68 6C90 34 92 84 67 122Z', shade(PALETTE.green, 0.18)),
  ) +
  stroke('M67 112V40M58 100Q42 76 26 62M78 100Q94 76 108 60', shade(PALETTE.green, -0.25), 3) +
  ink(
    path('M30 126H104L96 172Q95 177 89 177H45Q39 177 38 172Z', PALETTE.violet) +
      box(24, 116, 86, 18, 7, shade(PALETTE.violet, 0.2)),
  ) +
  disc(56, 154, 5, shade(PALETTE.violet, 0.4)) +
  disc(78, 154, 5, shade(PALETTE.violet, 0.4));

/**
 * The clip repeats the blue background's rectangle, so the hill and the pets are cut off at the
 * inner edge of the frame. Places are matched to pets by index, and the dog, being last, stands in
 * front. The cast only satisfies the type; the real name is what drawPet receives.
 */
const portrait =
  ink(box(4, 8, 74, 78, 10, PALETTE.yellow)) +
  box(13, 17, 56, 60, 5, '#BFE9FB') +
  `<clipPath id="p"><rect x="13" y="17" width="56" height="60" rx="5"/></clipPath><g clip-path="url(#p)">${path('M10 66Q40 54 72 66V80H10Z', '#7DCB5B')}${['unicorn', 'cat', 'dog'].map((pet, i) => at([12, 49, 28][i], [44, 46, 42][i], 0.2, drawPet(pet as 'cat', { face: 3 }))).join('')}</g>`;

const thought = ink(
  path(
    'M58 104C30 108 22 88 34 78C18 70 24 46 46 46C48 20 84 12 100 26C118 2 158 12 158 38C182 42 182 76 160 80C160 98 132 106 118 96C104 110 74 110 58 104Z',
    WHITE,
  ) +
    disc(20, 92, 8, WHITE) +
    disc(7, 104, 4, WHITE),
);

const showerHead =
  stroke('M8 38V16Q8 6 18 6H22Q30 6 30 14', shade(PALETTE.grey, 0.2), 4, 2) +
  ink(path('M18 24Q18 13 30 13Q42 13 42 24Z', PALETTE.sky), 2.4) +
  stroke('M21 30V33M30 30V34M39 30V33M25 38V41M35 38V41', PALETTE.blue, 3);
/**
 * The moon that stands for sleep. It is broad, upright and pale: beside an apple, a slim one that lies down looks like
 * a banana.
 */
const dream =
  ink(path('M20 4C8 6 3 14 3 23C3 34 11 42 21 42C28 42 33 39 36 34C23 34 14 20 20 4Z', '#FFE58A'), 2.4) +
  stroke('M8 25Q10.500 28 13 26', PALETTE.ink, 2) +
  stroke('M26.500 15H34L26.500 24H34M36.500 4H42L36.500 10H42', PALETTE.violet, 2.8);

// --- kitchen ---

const plate =
  ink(oval(72, 28, 68, 20, '#E4EAF8')) +
  oval(72, 25, 66, 17.5, WHITE) +
  oval(72, 26, 46, 11, '#EDF2FC') +
  stroke('M18 20Q34 12 54 10', '#CFE0FA', 3);

// --- bedroom ---

/** The colours of things in the dark, where white turns blue and not grey. */
const dim = (color: string, isLight: boolean) => (isLight ? color : shade(color === WHITE ? '#C4BDF2' : color, -0.4));

function bedFront(isLight: boolean): string {
  // Passing the three colours through dim at the start lets the rest of the drawing serve day and
  // night without further cases, apart from the strength of the hearts.
  const [quilt, edge, wood] = ['#6FCBF7', WHITE, WOOD].map(color => dim(color, isLight));
  // Used twice, as the quilt's shape and as the clip for its decoration, so that both follow the
  // same edge.
  const cover = 'M14 110C10 60 48 20 96 10C136 3 176 2 192 14C206 28 200 70 192 104L190 118H14Z';
  // The clip cuts off hearts that reach over the quilt and the outer half of the wide border
  // stroke. The rail is last because it covers the quilt's lower edge: the quilt ends at 118, the
  // rail runs from 116 to 128.
  return (
    ink(
      box(10, 138, 20, 21, 6, shade(wood, -0.25)) +
        box(298, 138, 20, 21, 6, shade(wood, -0.25)) +
        box(24, 88, 294, 30, 9, edge) +
        box(4, 104, 320, 42, 14, wood) +
        path(cover, quilt),
    ) +
    `<clipPath id="q"><path d="${cover}"/></clipPath><g clip-path="url(#q)">${[
      [54, 76],
      [102, 44],
      [98, 96],
      [150, 70],
      [158, 22],
    ]
      .map(([x, y]) => at(x - 12, y - 12, 0.5, path(HEART, shade(quilt, isLight ? 0.45 : 0.12))))
      .join('')}${stroke('M192 8C206 28 200 70 188 122', edge, 20)}</g>` +
    box(10, 116, 308, 12, 6, shade(wood, 0.22))
  );
}

/**
 * The headboard is drawn before the pillow, which leans over it.
 */
const bedBack = (isLight: boolean) => {
  const [wood, pillow] = [WOOD, WHITE].map(color => dim(color, isLight));
  return (
    ink(path('M58 108V34Q58 6 82 6Q104 6 104 34V108Z', shade(wood, 0.1))) +
    ink(path('M6 78Q2 48 30 50L76 42Q100 42 98 74L96 104Q94 120 72 118L26 116Q8 114 6 78Z', pillow)) +
    stroke('M20 66Q28 60 40 60', shade(pillow, -0.12), 3.5)
  );
};

/**
 * The third oval repeats the outer colour on top of the inner one, so the inner colour is left as
 * a ring.
 */
const carpet = (isLight: boolean) => {
  const [outer, inner] = ['#35C2B5', '#8FE3D8'].map(color => dim(color, isLight));
  return ink(oval(231.5, 18, 227, 14.5, outer)) + oval(231.5, 17, 200, 9.5, inner) + oval(231.5, 17, 150, 5.5, outer);
};

const moon = path('M15 1.500C6 2 1 9 1 15C1 22 7 27 13 27C17 27 20.5 25 22.5 22C13 22 8.5 10 15 1.500Z', '#FFE58A');

/**
 * Being on also stands for light in the calls to dim: a lit lamp has daytime wood, an unlit one
 * the night colours. The chain and its bead follow the shade so that they hang in front of the
 * foot.
 */
function lamp(isOn: boolean): string {
  const shadeColor = isOn ? PALETTE.yellow : '#8C7BC4';
  return (
    ink(
      box(33, 54, 10, 34, 4, dim(WOOD, isOn)) +
        path('M16 96Q16 84 38 84Q60 84 60 96Z', dim(WOOD, isOn)) +
        path('M24 6H52Q56 6 58 10L72 50Q73 57 66 57H10Q3 57 4 50L18 10Q20 6 24 6Z', shadeColor),
    ) +
    path('M22 12L12 48H24L32 12Z', shade(shadeColor, 0.45)) +
    stroke('M54 60V70', PALETTE.ink, 2.4) +
    disc(54, 72, 3.4, isOn ? PALETTE.red : '#B79AD9')
  );
}

const note = (color: string) =>
  stroke('M13 28V9L29 5V24', color, 4) +
  oval(9, 29, 5.5, 4.5, color) +
  oval(25, 25, 5.5, 4.5, color) +
  stroke('M13 13L29 9', color, 4);

/**
 * Squeezes a cloud of the given width to the wanted height. The factor is 1 where the width is
 * 1.92 times the height; for 52 by 20 it is about 0.74. The list must pass the same two numbers
 * here as for the frame.
 */
const nightCloud = (width: number, height: number) =>
  `<g transform="scale(1 ${round((height / width) * 1.92)})">${cloud(0, -width * 0.02, width, '#7C6BC4')}</g>`;

/**
 * The dark ground fills the whole picture first, and the sky then covers its upper 230 units.
 */
const starryNight =
  box(0, 0, 1000, 500, 0, '#331038') +
  box(0, 0, 1000, 230, 0, '#3A2C7C') +
  Array.from({ length: 46 }, (_, i) => {
    // Each star has a seed of its own, so changing how many there are leaves the others in place.
    const random = dice(i + 40);
    const [x, y, size] = [random() * 1000, random() * 190, random()];
    // A high third draw gives a sparkle of fixed size; otherwise it sets the radius of a dot, so
    // 0.5 makes 1.65.
    return size > 0.8 ? sparkle(x, y, 6, '#B9B2F0') : disc(x, y, 1 + size * 1.3, '#9D94E0');
  }).join('');

// --- bathroom ---

const TUB = '#FFFFFF';
const bathBack = ink(oval(156, 21.5, 152, 18.5, shade(TUB, -0.1))) + oval(156, 25, 143, 14, '#C9D6EE');
const bathFront =
  ink(
    box(52, 88, 30, 16, 6, PALETTE.yellow) +
      box(230, 88, 30, 16, 6, PALETTE.yellow) +
      path('M4 10C30 34 282 34 308 10C312 40 296 94 250 95H62C16 94 0 40 4 10Z', TUB),
  ) +
  stroke('M10 20C44 40 268 40 302 20', '#DCE6F7', 5) +
  stroke('M22 50Q30 74 52 82', '#DCE6F7', 6) +
  at(136, 46, 0.72, path(HEART, '#FFC2DA'));
/**
 * The darker oval is slightly larger and lies half a unit lower, so it remains as a rim around the
 * lighter surface.
 */
const water =
  oval(130, 12.5, 129, 12, '#4FBBE8') +
  oval(130, 12, 126, 10, WATER) +
  stroke('M40 11Q52 7 64 11T88 11M150 15Q162 11 174 15T198 15', '#D6F5FF', 3);

/** Foam grows from the collar over the cheeks to a hat; the face always looks out. */
const FOAM_PLACES = [
  { from: 20, to: 160, count: 9, reach: 72 },
  { from: 168, to: 208, count: 4, reach: 70 },
  { from: 212, to: 328, count: 8, reach: 68 },
];

/**
 * The layer, 1 to 3, picks the place and also the seed, so a layer looks the same on each run and
 * differs from the others. Any other number finds no place, and arc then fails on it.
 */
function foam(layer: number): string {
  const random = dice(layer * 31);
  // Lays two rows of balls along the same arc. The first `count` go 14 units further out and,
  // being earlier in the list, end up beneath the inner row.
  const arc = ({ from, to, count, reach }: (typeof FOAM_PLACES)[number]) =>
    Array.from({ length: count * 2 }, (_, i) => {
      // Spreads the balls evenly with both ends included, then turns degrees into radians. Layer 1
      // has 9 places over 140 degrees, a step of 17.5: i = 0 gives 20, i = 8 gives 160, and i = 9
      // starts the inner row at 20 again. A count of 1 would divide by zero. As y grows downwards,
      // 90 degrees points down and 270 up.
      const angle = ((from + ((to - from) * (i % count)) / (count - 1)) * Math.PI) / 180;
      const distance = reach + (i < count ? 14 : 0) + random() * 8;
      return {
        x: 109 + Math.cos(angle) * distance,
        y: 118 + Math.sin(angle) * distance * 0.86,
        r: 12 + random() * 9,
      };
    });
  const place = FOAM_PLACES[layer - 1];
  // Layer 2 is the cheeks. Its stored range is the left one, and -28 to 12 is that range mirrored
  // for the right. Both take from one random sequence, so the sides match in place but not in
  // detail.
  const balls = layer === 2 ? [...arc(place), ...arc({ ...place, from: -28, to: 12 })] : arc(place);
  // Rims, bodies and highlights are drawn in three passes over all balls. The bodies thus cover
  // every rim that falls inside the foam, and only the outer edge keeps its pink line; ball by
  // ball, the rims would cut across their neighbours.
  return (
    balls.map(({ x, y, r }) => disc(x, y, r + 2, '#F08DB6')).join('') +
    balls.map(({ x, y, r }) => disc(x, y, r, FOAM)).join('') +
    balls
      .map(
        ({ x, y, r }) =>
          disc(x - r * 0.12, y - r * 0.14, r * 0.78, shade(FOAM, 0.5)) +
          oval(x - r * 0.35, y - r * 0.42, r * 0.24, r * 0.17, WHITE),
      )
      .join('')
  );
}

const soap =
  ink(box(4, 5, 60, 27, 13, PALETTE.pink)) +
  box(12, 9, 44, 14, 7, shade(PALETTE.pink, 0.35)) +
  disc(57, 6, 4.5, '#E6F8FF') +
  disc(50, 3.5, 2.5, '#E6F8FF');
const washcloth =
  ink(path('M8 10Q20 2 36 7T68 8Q74 18 70 32Q56 40 40 36T8 35Q1 24 8 10Z', PALETTE.yellow)) +
  [
    [20, 16],
    [38, 14],
    [56, 18],
    [16, 27],
    [32, 26],
    [50, 29],
    [64, 26],
  ]
    .map(([x, y]) => oval(x, y, 3.4, 2.5, shade(PALETTE.orange, 0.25)))
    .join('');
/**
 * The bands and the folds lie on top of the outlined cloth and stay inside its sides, at 10 and
 * 109.
 */
const towel =
  ink(path('M10 6H109V98Q109 108 100 108H19Q10 108 10 98Z', PALETTE.teal)) +
  box(10, 78, 99, 9, 0, WHITE) +
  box(10, 92, 99, 4.5, 0, WHITE) +
  stroke('M36 14V70M84 14V70', shade(PALETTE.teal, -0.14), 3.5) +
  at(46, 28, 0.5, path(HEART, WHITE));
/**
 * The board is 8 narrower and 9 lower than the frame, which leaves room for the outline: 126 by 22
 * holds a board of 118 by 13.
 */
const shelf = (width: number, height: number) =>
  ink(box(4, 4, width - 8, height - 9, 5, WOOD)) + box(9, 6, width - 18, 3, 1.5, shade(WOOD, 0.4));
const towelRail =
  ink(box(4, 6, 159, 8, 4, '#C9D3EA')) + ink(disc(10, 10, 6, PALETTE.yellow) + disc(157, 10, 6, PALETTE.yellow), 2.4);

/** A watering can. The water comes out in the middle of its lower edge. */
const wateringCan =
  stroke('M68 15C88 7 94 28 84 46', shade(PALETTE.blue, -0.15), 6, 3) +
  ink(
    path('M42 48L40 64H56L60 54Z', shade(PALETTE.blue, -0.12)) +
      path('M34 28L60 10Q66 7 70 12L86 36Q89 42 84 46L62 60Q56 63 52 58L32 38Q29 32 34 28Z', PALETTE.blue) +
      path('M41 62H55L66 80H30Z', shade(PALETTE.blue, -0.12)) +
      box(24, 78, 48, 13, 6.5, PALETTE.yellow),
  ) +
  stroke('M42 34L54 48', shade(PALETTE.blue, 0.45), 5) +
  stroke('M34 84.5V84.6M41 84.5V84.6M48 84.5V84.6M55 84.5V84.6M62 84.5V84.6', PALETTE.ink, 3.2);

/**
 * The drop is drawn around (0, 0) and scaled by size / 10, so x and y mark its middle and not a
 * corner. Size 7 reaches 7 above that point and 7.7 below, plus the line.
 */
const drop = (x: number, y: number, size: number, fill = WATER) =>
  at(
    x,
    y,
    size / 10,
    ink(path('M0 -10C4 -4 7 0 7 4A7 7 0 0 1 -7 4C-7 0 -4 -4 0 -10Z', fill), 1.7) + oval(-2.6, 4, 1.5, 2.2, WHITE),
  );
const droplets = [
  [10, 16, 7],
  [31, 10, 6],
  [22, 34, 8],
  [38, 44, 6],
  [8, 52, 6],
  [26, 64, 7],
  [12, 80, 7],
  [36, 82, 6],
]
  .map(([x, y, size]) => drop(x, y, size))
  .join('');
/**
 * Laid out for a frame of 122 by 114, the same as the dirt on the head, so the two share one set
 * of coordinates.
 */
const headDroplets = [
  [24, 30, 6],
  [44, 14, 7],
  [76, 18, 6],
  [97, 34, 7],
  [108, 60, 6],
  [14, 56, 7],
  [30, 98, 6],
  [92, 98, 6],
  [61, 36, 6],
]
  .map(([x, y, size]) => drop(x, y, size))
  .join('');

/** Spots that a wash takes away: mud, not more. */
function dirt(spots: number[][]): string {
  const mud = '#8A6A52';
  // Each spot is x, y and half its width. The outline goes from the left end over the top to the
  // right and back below, with uneven heights so that it does not look round. For [32, 34, 12] it
  // spans 20 to 44, with a speck at (47, 28). One group holds both, so they share the opacity, and
  // neighbours alternate between two browns.
  return spots
    .map(
      ([x, y, r], i) =>
        `<g opacity=".82">${path(`M${x - r} ${y}Q${x - r * 0.9} ${round(y - r * 0.9)} ${x} ${round(y - r * 0.7)}T${x + r} ${y}Q${round(x + r * 0.8)} ${round(y + r * 0.8)} ${x} ${round(y + r * 0.65)}T${x - r} ${y}Z`, i % 2 ? mud : shade(mud, 0.12))}${disc(x + r * 1.25, y - r * 0.5, r * 0.22, mud)}</g>`,
    )
    .join('');
}
const headDirt = dirt([
  [32, 34, 12],
  [88, 28, 9],
  [98, 90, 11],
  [22, 76, 8],
]);
const bodyDirt = dirt([
  [28, 60, 10],
  [62, 74, 11],
  [54, 46, 6],
]);

/**
 * Builds the full list once, on import. Shapes drawn on a smaller field are enlarged here, such as
 * the shower head by 1.4 to fill 66. Variants come from one function called with each state, so
 * day and night, or on and off, keep the same frame and can replace each other without a shift.
 */
export const petThings: Picture[] = [
  thing('indicator-green', 26, 26, face('M8.5 15Q13 20 17.5 15', '#49D457')),
  thing('indicator-orange', 26, 26, face('M9.5 17H16.5', PALETTE.yellow)),
  thing('indicator-red', 26, 26, face('M13 16.6V17.2', '#FF7D6E')),
  thing('food', 66, 66, motif('apple', 3, 3, 60)),
  thing('shower', 66, 66, at(0, 0, 1.4, showerHead)),
  thing('dream', 66, 66, at(0, 0, 1.45, dream)),
  thing('learn', 66, 66, motif('puzzle', 3, 3, 60)),
  thing('home-wardrobe', 252, 271, wardrobe),
  thing('home-plant', 134, 181, plant),
  thing('home-picture', 82, 90, portrait),
  thing('home-cloud', 182, 110, thought),
  ...[1, 2, 3, 4].map(level => thing(`heart-${level}`, 56, 52, heart(level))),
  thing('hearts', 640, 410, hearts(), 'webp'),
  // The hands are small in their frames. Their tips end at the edge of what they point at, so that they hide neither
  // that nor a face.
  thing('finger-left-top', 150, 150, at(26, 58, 0.5, hand)),
  thing('finger-bottom-right', 150, 150, at(56, 24, 0.5, turned(hand, 180))),
  thing('finger-right', 150, 150, at(70, 40, 0.5, turned(hand, 135))),
  thing('horn', HORN.width, HORN.height, HORN.art),
  thing('head-droplets', 122, 114, headDroplets),
  thing('head-dirt', 122, 114, headDirt),
  thing('body-dirt', 88, 94, bodyDirt),
  thing('kitchen-plate', 144, 52, plate),
  ...drawFoods(thing),
  thing('bed-front', 328, 162, bedFront(true)),
  thing('bed-front-dark', 328, 162, bedFront(false)),
  thing('bed-back', 110, 136, bedBack(true)),
  thing('bed-back-dark', 110, 136, bedBack(false)),
  thing('carpet', 463, 36, carpet(true)),
  thing('carpet-dark', 463, 36, carpet(false)),
  thing('moon', 24, 28, moon),
  thing('lamp-on', 76, 100, lamp(true)),
  thing('lamp-off', 76, 100, lamp(false)),
  thing('lullaby-light', 38, 38, note(WHITE)),
  thing('lullaby-dark', 38, 38, note('#C9BEF7')),
  thing('cloud-1', 26, 12, nightCloud(26, 12)),
  thing('cloud-2', 52, 20, nightCloud(52, 20)),
  thing('cloud-3', 60, 30, nightCloud(60, 30)),
  thing('cloud-4', 50, 20, nightCloud(50, 20)),
  thing('stars-bg', 1000, 500, starryNight, 'webp'),
  thing('bath-back', 312, 43, bathBack),
  thing('bath-front', 312, 106, bathFront),
  thing('water', 260, 25, water),
  ...[1, 2, 3].map(layer => thing(`foam-${layer}`, 218, 206, foam(layer), 'webp')),
  thing('soap', 68, 36, soap),
  thing('washcloth', 76, 42, washcloth),
  thing('towel', 119, 114, towel),
  thing('bath-shelf', 126, 22, shelf(126, 22)),
  thing('towel-shelf', 167, 20, towelRail),
  thing('watering-can', 96, 96, wateringCan),
  thing('droplets', 44, 96, droplets),
  thing('shine', 24, 24, sparkle(12, 12, 12, '#FFE36B') + sparkle(12, 12, 7, WHITE)),
];
