/**
 * What is worn from the neck to the knees. Bodies are drawn in the box of the bare body, 86 by 74, whose shoulders are
 * 43 apart above and which is 68 wide below; the chin hides the first 12 in the middle. Sleeves are drawn round the arm
 * that hangs to the left, from the shoulder at 62, 20 to the wrist at 30, 54. Backs are drawn in the figure's box: 200
 * wide, the neck at 130, the ground at 262.
 */
import { box, disc, inked, path, round, stroke } from '../../../art/ink';
import { PALETTE, shade } from '../../../art/style';
import {
  bands,
  blossom,
  blossoms,
  charm,
  dots,
  heart,
  pillars,
  sewn,
  slab,
  starry,
  stitches,
  waves,
} from './dressUpCloth';

const { red, orange, yellow, lime, green, sky, blue, violet, pink, white, grey, cream, ink } = PALETTE;
/**
 * NAVY and DENIM stand outside the palette and are each used by more than one piece. The stripes
 * of the sailor shirt and the rings on its sleeve share NAVY, and DENIM colours both the jacket
 * and the dungarees, so a change here moves them together.
 */
const NAVY = '#4B5A9E';
const DENIM = '#5E8FD6';

/**
 * Each field holds a fragment of SVG markup, not a whole picture, so pieces can be joined with
 * `+`. The three fragments use different coordinates: `body` the box of the bare body, `sleeve`
 * the arm that hangs to the left, `back` the whole figure's box. Numbers can't be carried from one
 * to another. `back` is left out where nothing is worn behind.
 */
export interface Top {
  body: string;
  sleeve: string;
  back?: string;
}

/** The neck's edge: up to the chin, or open, so that the figure's own neck is seen. */
const CLOSED = 'H59';
/**
 * Both necks are pieces of a path, put in after `M27 -3`, and both must end at 59, -3, where the
 * right shoulder's curve takes over. This one dips to y 22 at the middle, x 43.
 */
const OPEN = 'C28 14 34 22 43 22S58 14 59 -3';
/**
 * The outline runs clockwise from the left of the neck: right shoulder, right side, hem at 76,
 * then back up the left. The sides mirror each other round x 43, so a point moved on one side
 * needs its partner at 86 - x moved too, as with 72 and 14.
 */
const shirt = (neck: string) =>
  `M27 -3${neck}C67 -3 70 5 72 12L83 66Q84.5 76 77 76H9Q1.5 76 3 66L14 12C16 5 19 -3 27 -3Z`;
/**
 * The closed outline is kept ready because many tops share it. The ones with an open neck call
 * `shirt(OPEN)` themselves.
 */
const SHIRT = shirt(CLOSED);
/** Down over the legs, as wide as `half` on either side. */
const gown = (half: number, to: number, waist = 0, neck = CLOSED) =>
  `M27 -3${neck}C67 -3 70 5 72 12L${78 - waist} 52L${43 + half} ${to - 6}Q43 ${to + 7} ${43 - half} ${to - 6}L${8 + waist} 52L14 12C16 5 19 -3 27 -3Z`;

/** A sleeve that ends `along` the arm: 0 at the shoulder, 1 at the wrist. */
function sleeveOf(color: string, { along = 1, wide = 13, print = '', cuff = '', puff = 14.5 } = {}): string {
  // A step of length 1 down the arm: from 62, 20 to 30, 54 is -32, 34, which divided by its length
  // of about 46.7 gives these two numbers. If the shoulder or the wrist moves, this pair, the one
  // below, the 32 and 34 of the sleeve's end and the turn of 43.3 degrees in `rings` have to
  // follow.
  const [dx, dy] = [-0.685, 0.728];
  // A step of length 1 across the arm, at right angles to the one above. It points down and to the
  // right, so side 1 is the lower edge of the sleeve and side -1 the upper one.
  const [nx, ny] = [0.728, 0.685];
  // The middle of the sleeve's open end. With `along` at 0.5 it is 46, 37, halfway down the arm;
  // with 1 it is the wrist itself.
  const [ex, ey] = [62 - 32 * along, 20 + 34 * along];
  // Finds a point from a middle line: `r` is the distance across the arm, towards `side`, and `on`
  // the distance further down it. A negative `on` goes back towards the shoulder, and side 0 stays
  // on the middle line whatever `r` is.
  const point = (x: number, y: number, side: number, r: number, on = 0) =>
    `${round(x + nx * r * side + dx * on)} ${round(y + ny * r * side + dy * on)}`;
  // Goes down the upper edge, bulges by a control point 4 beyond the end, and returns along the
  // lower edge. The closing arc has radius `puff` and joins two points that are twice `puff`
  // apart, so it makes half a circle on the far side of the shoulder. The edges taper from `puff`
  // to `wide`, or widen where `wide` is larger.
  const d = `M${point(62, 20, -1, puff)}L${point(ex, ey, -1, wide)}Q${point(ex, ey, 0, 0, 4)} ${point(ex, ey, 1, wide)}L${point(62, 20, 1, puff)}A${puff} ${puff} 0 0 0 ${point(62, 20, -1, puff)}Z`;
  // The cuff reaches `width` back from the sleeve's end and stands out 0.6 more on either side, so
  // that it covers the sleeve's edge. Its two curves have control points at 4 and 4 - width, which
  // keeps them parallel: for 6.5 that is 4 and -2.5.
  const band = (width: number) =>
    `M${point(ex, ey, -1, wide + 0.6, -width)}L${point(ex, ey, -1, wide + 0.6)}Q${point(ex, ey, 0, 0, 4)} ${point(ex, ey, 1, wide + 0.6)}L${point(ex, ey, 1, wide + 0.6, -width)}Q${point(ex, ey, 0, 0, 4 - width)} ${point(ex, ey, -1, wide + 0.6, -width)}Z`;
  // The cuff comes after the sleeve because later markup is painted on top. An empty `cuff` adds
  // nothing, and the sleeve then ends in its own plain edge.
  return sewn(d, color, { print, depth: 3 }) + (cuff ? sewn(band(6.5), cuff, { depth: 1.6, line: 2 }) : '');
}
/** Rings round the arm. */
const rings = (color: string, width: number, step: number) =>
  `<g transform="rotate(43.3 62 20)">${bands([30, 12, 94, 90], color, width, step)}</g>`;

/**
 * A column of buttons, not to be mixed up with the neck `CLOSED`. The first sits at `from` and the
 * others follow `step` apart: 5 from 22 with the usual step of 14 gives 22, 36, 50, 64 and 78. Two
 * columns are two calls with different `x`.
 */
const closed = (color: string, count = 4, from = 18, x = 43, step = 14) =>
  Array.from({ length: count }, (_, i) => inked(disc(x, from + i * step, 2.4, color), 1.4)).join('');
/**
 * The line down the front on which buttons sit. Replacing a plain string changes its first
 * occurrence alone, so the opacity lands on the outermost group that `stroke` gives back. This
 * needs `stroke` to return a `<g`; without one the line would stay at full strength.
 */
const placket = (to = 76) => stroke(`M43 10V${to}`, ink, 2).replace('<g', '<g opacity=".55"');
/**
 * Two flaps that mirror each other round x 43 and meet at 43, 16. It has to be added after the
 * cloth and the placket, whose upper end at y 10 it covers.
 */
const collar = (color: string) =>
  sewn('M22 1Q32 10 43 16L34 27Q22 20 17 9ZM64 1Q54 10 43 16L52 27Q64 20 69 9Z', color, { depth: 1.6, line: 2 });
/**
 * `x` and `y` are the upper left corner. The straight sides take 0.6 of `size` and the rounded
 * bottom another 0.4, so a pocket is as deep as it is wide: 17 gives sides of 10.2 and a lowest
 * point 17 below the top.
 */
const pocket = (x: number, y: number, color: string, size = 17) =>
  sewn(
    `M${x} ${y}h${size}v${size * 0.6}q0 ${size * 0.3} ${-size / 2} ${size * 0.4}q${-size / 2} ${-size * 0.1} ${-size / 2} ${-size * 0.4}Z`,
    color,
    { depth: 1.4, line: 1.8 },
  );

/**
 * Keeps the art and adds its reflection, x becoming 200 - x. It suits only things drawn in the
 * figure's box, which is 200 wide, and the art should be the left one of the pair.
 */
const mirrored = (art: string) => `${art}<g transform="translate(200 0) scale(-1 1)">${art}</g>`;
/**
 * The lower wing is painted first so that the upper one lies over its edge. `print` goes on the
 * upper wing alone, and because the whole pair is mirrored, the pattern is mirrored as well.
 */
const wing = (upper: string, lower: string, color: string, print = '') =>
  mirrored(sewn(lower, shade(color, -0.08), { depth: 3 }) + sewn(upper, color, { depth: 3, print }));

/**
 * The lining is added to the print after the pattern, so stars or other marks don't show on the
 * strip in the middle. Hem and sides are even round x 100, the middle of the figure.
 */
const cape = (color: string, lining: string, print = '') =>
  sewn(
    'M70 128H130C150 160 172 206 178 240Q180 250 168 247Q150 240 134 248Q116 254 100 247Q84 254 66 248Q50 240 32 247Q20 250 22 240C28 206 50 160 70 128Z',
    color,
    { print: `${print}${path('M96 128L60 250H140L104 128Z', lining)}`, depth: 4 },
  );

/**
 * Within a body the order of the `+` is the order of painting: cloth, then placket, buttons,
 * collar, pockets and charms. For the long ones, `gown(45, 100)` puts the hem's corners at x -2
 * and 88, y 94, and lets the middle sag to about 100; a `waist` of 12 draws the sides in to 20 and
 * 66 at y 52. Going outside the 86 by 74 box is therefore normal here, and prints start at numbers
 * such as -4 or -24 to reach past the cloth's edges.
 */
export const TOPS: readonly Top[] = [
  {
    body: sewn(shirt(OPEN), red, { print: bands([-4, 66, 92, 67], white, 4) }) + charm('star', 43, 42, 36),
    sleeve: sleeveOf(red, { along: 0.5, wide: 14, cuff: white }),
  },
  {
    body:
      sewn(SHIRT, blue) +
      sewn('M18 -2C10 12 26 22 43 22S76 12 68 -2Z', shade(blue, -0.12), { depth: 2 }) +
      stroke('M36 22V38M50 22V36', white, 2.6) +
      sewn('M24 48H62L70 70H16Z', shade(blue, 0.14), { depth: 2, line: 2 }),
    sleeve: sleeveOf(blue, { cuff: shade(blue, -0.12) }),
  },
  {
    body:
      sewn(gown(45, 100), yellow, { print: stitches('M6 92Q43 102 82 92', orange) }) +
      placket(99) +
      closed(orange, 5, 22) +
      collar(shade(yellow, -0.08)) +
      pocket(10, 62, shade(yellow, -0.06)) +
      pocket(59, 62, shade(yellow, -0.06)),
    sleeve: sleeveOf(yellow, { wide: 14.5, cuff: orange }),
  },
  {
    body:
      sewn(SHIRT, DENIM, { print: stitches('M20 6L12 74M66 6L74 74M8 68H78', yellow) }) +
      placket() +
      closed(yellow, 4, 24, 43, 13) +
      collar(shade(DENIM, 0.2)) +
      pocket(18, 32, shade(DENIM, 0.12), 14) +
      charm('rainbow', 62, 40, 18) +
      heart(25, 60, 9, red, -10),
    sleeve: sleeveOf(DENIM, { cuff: shade(DENIM, 0.2) }),
  },
  {
    body:
      sewn(SHIRT, blue, { print: path('M-4 60H90V80H-4Z', red) + bands([-4, 58, 92, 59], yellow, 5) }) +
      sewn('M43 18L64 26Q64 48 43 56Q22 48 22 26Z', yellow, { depth: 2, line: 2.2 }) +
      path('M46 23L33 40H41L38 51L53 35H45L50 24Z', red),
    sleeve: sleeveOf(blue, { cuff: red }),
    back: cape(red, shade(red, -0.2)),
  },
  {
    body:
      sewn(gown(58, 108, 12, OPEN), '#FFC6DD', {
        print: `${path('M18 52L-24 116H110L68 52Q43 62 18 52Z', pink)}${dots([-20, 66, 110, 110], '#FFE0EC', 2.4, 13)}`,
      }) +
      stroke('M-9 88Q2 96 12 91T32 96T54 96T74 91T95 88', white, 4.4, 2) +
      sewn('M17 47Q43 58 69 47V55Q43 66 17 55Z', yellow, { depth: 1.6, line: 2 }) +
      heart(43, 33, 15, red) +
      [28, 58].map(x => disc(x, 22, 2, white)).join(''),
    sleeve: sleeveOf('#FFC6DD', { along: 0.42, wide: 15, puff: 16.5, cuff: pink }),
  },
  {
    body:
      sewn(SHIRT, white, { print: bands([-4, 12, 92, 80], NAVY, 5, 12) }) +
      sewn('M18 0L43 34L68 0L74 16Q62 32 43 38Q24 32 12 16Z', NAVY, {
        depth: 1.6,
        line: 2,
        print: stroke('M16 16Q28 28 43 34Q58 28 70 16', white, 1.8),
      }) +
      sewn('M43 36L32 31L30 44ZM43 36L54 31L56 44Z', red, { depth: 1.2, line: 2 }) +
      inked(disc(43, 37, 3, red), 1.6),
    sleeve: sleeveOf(white, { print: rings(NAVY, 5, 12) }),
  },
  {
    body:
      sewn(gown(42, 94), '#B23F52', {
        print: `${path('M36 -4H50L56 104H30Z', cream)}${stroke('M36 -4L30 104M50 -4L56 104', yellow, 4)}`,
      }) +
      closed(yellow, 3, 26, 25, 13) +
      closed(yellow, 3, 26, 61, 13) +
      sewn('M10 56H76V65H10Z', '#4A3F6F', { depth: 1.4, line: 2 }) +
      sewn(slab(35, 53, 16, 15, 3), yellow, { depth: 1.4, line: 2 }) +
      box(40, 58, 6, 5, 1, '#4A3F6F') +
      sewn('M34 12Q43 18 52 12L55 24L49 36L43 28L37 36L31 24Z', white, { depth: 1.4, line: 1.8 }),
    sleeve: sleeveOf('#B23F52', { cuff: yellow, wide: 14.5 }),
  },
  {
    body:
      sewn(SHIRT, white, { print: path('M-4 64H90V80H-4Z', grey) }) +
      sewn(slab(23, 24, 40, 27, 6), '#E6ECF8', { depth: 2, line: 2 }) +
      [31, 43, 55].map((x, i) => inked(disc(x, 33, 3.6, [red, yellow, lime][i]), 1.4)).join('') +
      stroke('M30 44H56', sky, 3.4) +
      charm('planet', 69, 59, 13) +
      stroke('M13 20Q20 14 24 26', red, 3, 1.4),
    sleeve: sleeveOf(white, { print: rings(sky, 4, 16), cuff: red, wide: 14 }),
    back:
      sewn(slab(62, 112, 76, 92, 14), '#A9B6D3') +
      mirrored(
        sewn(slab(50, 126, 20, 66, 9), red, { depth: 3 }) +
          inked(path('M53 194H67L64 212L60 224L56 212Z', orange), 2) +
          path('M57 196H63L60 212Z', yellow),
      ),
  },
  {
    body:
      sewn(gown(52, 96, 10, OPEN), '#D9F3B4', {
        print: `${path('M16 52L-20 110H106L70 52Q43 60 16 52Z', lime)}${blossoms([-14, 66, 100, 100], white, 4.6, 17)}`,
      }) +
      sewn('M16 48Q43 58 70 48V54Q43 64 16 54Z', green, { depth: 1.4, line: 2 }) +
      charm('flower', 43, 34, 21),
    sleeve: sleeveOf('#D9F3B4', { along: 0.34, wide: 15, puff: 16, cuff: lime }),
    back: wing(
      'M98 150C80 104 34 88 8 98C-8 112 4 158 40 168C66 174 88 166 98 150Z',
      'M98 156C74 160 34 172 30 204C34 232 72 236 92 206C98 190 100 170 98 156Z',
      '#CDEBFD',
      stroke('M90 148Q56 120 22 112M88 154Q56 146 26 142', white, 3.4),
    ),
  },
  {
    body:
      sewn(SHIRT, green) +
      sewn('M30 14Q43 20 56 14C66 30 70 54 66 73H20C16 54 20 30 30 14Z', '#D9F3B4', {
        depth: 2,
        line: 2,
        print: bands([10, 30, 80, 76], lime, 3, 11),
      }),
    sleeve: sleeveOf(green, { print: dots([10, 4, 80, 70], shade(green, 0.25), 2.6, 13) }),
    back:
      sewn(
        'M126 176C150 196 178 204 190 194C200 184 192 170 202 164C208 186 204 214 184 224C158 236 126 222 112 204Z',
        green,
      ) + sewn('M146 190L152 176L162 196ZM168 200L178 188L184 202Z', orange, { depth: 2 }),
  },
  {
    body:
      sewn(SHIRT, '#C8475B', {
        print: `${waves([-4, 18, 92, 20], white, 3, 30)}${bands([-4, 26, 92, 27], white, 2.4)}${bands([-4, 60, 92, 61], white, 2.4)}${waves([-4, 69, 92, 70], white, 3, 30)}`,
      }) + charm('snowflake', 43, 44, 30, white),
    sleeve: sleeveOf('#C8475B', { print: rings(white, 3, 14), cuff: white }),
  },
  {
    body:
      sewn(shirt(OPEN), lime, { print: `${pillars([2, -6, 90, 80], shade(lime, -0.15), 7, 16)}` }) +
      stroke('M32 34L38 30V56M50 32Q62 30 60 40Q58 48 50 55H62', white, 6, 2.2),
    sleeve: sleeveOf(lime, { along: 0.52, wide: 14.5, cuff: white }),
  },
  {
    body:
      sewn(SHIRT, white) +
      stroke('M56 14V75', grey, 2.4) +
      closed(ink, 4, 24, 35, 13) +
      closed(ink, 4, 24, 50, 13) +
      sewn('M20 0Q43 24 66 0L70 10Q60 26 43 30Q26 26 16 10Z', red, { depth: 1.6, line: 2 }) +
      sewn('M37 25H49L52 40L43 35L34 40Z', red, { depth: 1.4, line: 2 }),
    sleeve: sleeveOf(white, { cuff: red }),
  },
  {
    body:
      sewn(gown(50, 108), violet, {
        print:
          starry([-16, 6, 104, 112], yellow, 4.6, 22) + path('M-10 96Q43 112 98 96V120H-10Z', shade(violet, -0.25)),
      }) +
      sewn('M12 50Q43 60 74 50V58Q43 68 12 58Z', yellow, { depth: 1.6, line: 2 }) +
      charm('moon', 43, 32, 20),
    sleeve: sleeveOf(violet, { wide: 19, print: starry([4, 4, 80, 76], yellow, 3.6, 18), cuff: shade(violet, -0.25) }),
    back: cape('#6B54B8', '#4A3F8F', starry([20, 130, 182, 250], yellow, 4, 22)),
  },
  {
    body:
      sewn(gown(40, 92), white, { print: path('M34 -4H52L47 40H39Z', sky) }) +
      stroke('M43 40V92', grey, 2.4) +
      collar(white) +
      pocket(12, 60, white) +
      pocket(57, 60, white) +
      stroke('M28 10Q26 38 36 40M58 10Q60 32 52 36', '#5B4C8E', 3, 1) +
      inked(disc(36, 42, 5, grey), 2) +
      inked(path('M60 31H66V37H60Z', red), 0.8),
    sleeve: sleeveOf(white, { cuff: sky }),
  },
  {
    body:
      sewn(SHIRT, yellow, { print: bands([-4, 22, 92, 76], ink, 9, 19) }) +
      sewn('M16 4Q20 -4 27 -3H59Q66 -4 70 4Q72 14 62 16Q54 12 43 17Q32 12 24 16Q14 14 16 4Z', cream, {
        depth: 2,
        line: 2,
      }),
    sleeve: sleeveOf(yellow, { print: rings(ink, 7, 17) }),
    back: wing(
      'M98 150C86 112 44 92 18 108C4 130 26 162 60 166C78 166 92 160 98 150Z',
      'M98 156C78 160 46 166 40 188C44 210 76 212 94 188Z',
      '#E6F6FF',
      stroke('M88 146Q60 128 34 122M84 154Q60 150 40 144', sky, 2.4),
    ),
  },
  {
    body:
      sewn(SHIRT, '#3B3560', { print: path('M30 -4H56L46 56H40Z', white) }) +
      sewn('M20 0L42 54L34 58L20 34L26 28L14 20ZM66 0L44 54L52 58L66 34L60 28L72 20Z', '#4B4478', {
        depth: 1.4,
        line: 1.8,
      }) +
      sewn('M43 22L30 15V30ZM43 22L56 15V30Z', red, { depth: 1.2, line: 2 }) +
      inked(disc(43, 22, 3.2, red), 1.6) +
      closed(yellow, 2, 62, 43, 9) +
      charm('rose', 64, 44, 15),
    sleeve: sleeveOf('#3B3560', { cuff: white }),
  },
  {
    body:
      sewn(SHIRT, white, { print: bands([-4, 8, 92, 40], red, 4, 9) }) +
      sewn('M22 32H64V46L82 62Q85 76 77 76H9Q1 76 4 62L22 46Z', DENIM, {
        depth: 3,
        print: stitches('M26 36H60V50', yellow),
      }) +
      stroke('M24 34L18 6M62 34L68 6', DENIM, 6, 1.8) +
      inked(disc(26, 37, 3, yellow), 1.4) +
      inked(disc(60, 37, 3, yellow), 1.4) +
      pocket(33, 48, shade(DENIM, 0.18), 20) +
      charm('carrot', 47, 47, 14, undefined, 20),
    sleeve: sleeveOf(white, { along: 0.6, wide: 13.5, print: rings(red, 4, 9) }),
  },
  {
    body:
      sewn(gown(50, 98, 10, OPEN), sky, {
        print: `${[
          [8, 70],
          [34, 74],
          [62, 72],
          [84, 84],
          [20, 90],
          [48, 92],
          [74, 94],
          [2, 88],
          [34, 28],
          [56, 36],
          [24, 44],
        ]
          .map(
            ([x, y], i) =>
              inked(blossom(x, y, 7, i % 2 ? white : yellow), 1) +
              blossom(x, y, 7, i % 2 ? white : yellow, i % 2 ? yellow : orange),
          )
          .join('')}`,
      }) +
      sewn('M16 49Q43 59 70 49V56Q43 66 16 56Z', blue, { depth: 1.4, line: 2 }) +
      stroke('M28 8Q43 22 58 8', white, 4, 1.6),
    sleeve: sleeveOf(sky, { along: 0.4, wide: 15.5, cuff: white }),
  },
];
