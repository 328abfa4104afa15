/**
 * Trousers and skirts. Each leg is 22 wide with a gap of 12 between them; the shirt hangs over the first 6 of the
 * height, the feet begin at 51.
 */
import { box, disc, inked, oval, path, round, stroke } from '../../../art/ink';
import { PALETTE, shade } from '../../../art/style';
import { PANTS } from '../../../src/modules/dress-up/wardrobe/measures';
import {
  bands,
  blossoms,
  charm,
  checks,
  dots,
  fold,
  hearts,
  LINE,
  sewn,
  slab,
  slants,
  starry,
  stitches,
  waves,
} from './dressUpCloth';

const { red, orange, yellow, lime, green, teal, sky, violet, pink, brown, white, cream, ink } = PALETTE;
const NAVY = '#4B5A9E';
const DENIM = '#5E8FD6';
const ALL: [number, number, number, number] = [-4, 0, 74, 54];

/**
 * Two legs of a length, a little narrower above the knee; `wide` lets them swing out below, `hem` draws their lower
 * edge from x to x.
 */
function legs(to: number, { width = 62, wide = 0, cuff = 24.2, hem = softHem } = {}): string {
  // The mirror axis. The right leg is the left one with each x replaced by width - x, so a change
  // to one leg reaches the other.
  const middle = width / 2;
  // At the usual width of 62 this is just LINE. At 70 it is 4 + LINE, which leaves 4 on either
  // side for legs that swing out.
  const outer = middle - 31 + LINE;
  const inner = outer + cuff;
  // The ends of the hem: the outside moves by the whole of `wide`, the inside by half. With width
  // 70, wide 4 and cuff 22.5 the left hem runs from LINE to 28.5 + LINE, so it still starts inside
  // the picture.
  const [a, b] = [outer - wide, inner + wide / 2];
  // A leg of 47.4 has its knee at 29.4. Below a length of about 30.7 the knee would lie above 19,
  // where the inner edges begin, and those would double back on themselves.
  const knee = to * 0.62;
  // One edge downwards; `by` shifts it sideways at the knee. S mirrors the control point before
  // it, so the edge passes the knee without a kink. It stops 3 above the hem, where `hem` has to
  // take over.
  const side = (x: number, end: number, by: number) =>
    `C${round(x + by * 0.3)} ${round(knee - 8)} ${round(x + by)} ${round(knee - 4)} ${round(x + by)} ${round(knee)}S${round(end)} ${round(to - 6)} ${round(end)} ${to - 3}`;
  // The same edge upwards, from 3 above the hem to y 19, where the legs part.
  const up = (x: number, end: number, by: number) =>
    `C${round(x)} ${round(to - 6)} ${round(end + by)} ${round(knee + 4)} ${round(end + by)} ${round(knee)}S${round(end)} 22 ${round(end)} 19`;
  // Clockwise from the waist: down the right leg, along its hem, up its inside, over the arch
  // between the legs, then the left leg likewise. The last edge must go on to the waist instead of
  // ending at 19, so the tail of its text is swapped. That match depends on the literal 22 and 19
  // in `up`; with other numbers there it would silently change nothing.
  return `M${outer} ${LINE}H${width - outer}${side(width - outer, width - a, -2)}${hem(width - a, width - b, to)}${up(width - b, width - inner, 1.2)}Q${middle} 13 ${inner} 19${side(inner, b, -1.2)}${hem(b, a, to)}${up(a, outer, 2).replace(/ 22 \S+ 19$/, ` 12 ${outer} ${LINE}`)}Z`;
}
/** Round at both corners. */
function softHem(from: number, end: number, to: number): string {
  // A hem is drawn from right to left, so `end` is smaller than `from`, and it has to begin and
  // finish at to - 3, where the sides meet it.
  return `Q${round(from)} ${to} ${round(from - 3)} ${to}H${round(end + 3)}Q${round(end)} ${to} ${round(end)} ${to - 3}`;
}
const torn = (from: number, end: number, to: number) => {
  // Negative, as the hem runs leftwards; four teeth of this width lead from `from` to `end`.
  const step = (end - from) / 4;
  // Each tooth goes up by 4 and down again. For a length of 41 the points hang at 41, the notches
  // reach 37, and the edge finishes at 38 for the next side to pick up.
  return `V${to}${`l${round(step / 2)} -4l${round(step / 2)} 4`.repeat(4)}V${to - 3}`;
};
/**
 * The sides end at to - 3 and the curve between them is pulled towards to + 4, so its lowest point
 * is to + 0.5: a skirt of 33 ends at 30 on the sides and 33.5 in the middle.
 */
const skirt = (to: number, top = 9, bottom = LINE, width = 62) =>
  `M${top} ${LINE}H${width - top}L${width - bottom} ${to - 3}Q${width / 2} ${to + 4} ${bottom} ${to - 3}Z`;

const LONG = legs(47.4);
/**
 * The knee falls at 19.2 here, practically level with the fork, so this is about as short as
 * `legs` can go.
 */
const SHORT = legs(31);
const KNEE = legs(38);
/** As tight as a second skin. */
const TIGHT =
  'M2.6 2.6H53.4V16C53.4 25 51.8 29 52.2 36S51.6 45 51.6 47.4H37.4C37.4 44 36.4 41 36.8 36S36.6 25 36.6 17H19.4C19.4 25 18.8 31 19.2 36S18.6 44 18.6 47.4H4.4C4.4 45 3.4 43 3.8 36S2.6 25 2.6 16Z';

/**
 * Both cuffs are one path, mirrored about x 31, so they fit only the width of 62. The default y
 * ends them at 47.4, the hem of LONG; shorter legs need their own, as KNEE does with 32.5.
 */
const cuffs = (color: string, y = 41) =>
  sewn(slab(2.4, y, 25.2, 6.4, 2.4) + slab(34.4, y, 25.2, 6.4, 2.4), color, { depth: 1.6, line: 2 });
/**
 * Only the first point is absolute, so the shape moves as a whole: 11 wide, 12 high, with its tip
 * in the middle. A pair at x 4 and 47 is symmetrical about 31.
 */
const pocket = (x: number, y: number, color: string) =>
  sewn(`M${x} ${y}h11v8q0 3 -5.5 4q-5.5 -1 -5.5 -4Z`, color, { depth: 1.4, line: 1.6 });
/**
 * Drawn around the origin and moved afterwards, so that it turns about its own centre and x, y is
 * that centre. The seam runs 1.8 inside the edge.
 */
const patch = (x: number, y: number, color: string, turn: number) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${inked(box(-5, -5, 10, 10, 1.6, color), 1.4)}${stitches('M-3.2 -3.2H3.2V3.2H-3.2Z', white, 1.2)}</g>`;
/**
 * They are 7 apart going down: three from 11 lie at 11, 18 and 25, which a skirt of 33 can hold.
 */
const buttons = (x: number, from: number, count: number, color: string) =>
  Array.from({ length: count }, (_, i) => inked(disc(x, from + i * 7, 1.9, color), 1)).join('');

const tutu = () => {
  // A trapezium around x 42, not the 31 of the other garments, because this skirt is wider. Its
  // waist is 0.55 of the lower width.
  const layer = (y: number, half: number, color: string) => {
    const ruffles = 9;
    const step = (half * 2) / ruffles;
    // Each ruffle goes leftwards by one step and hangs 3.5 deep, half of the 7 given to its
    // control point. Nine of them cover the lower width, so the closing line starts at the left
    // corner.
    const edge = Array.from({ length: ruffles }, () => `q${round(-step / 2)} 7 ${round(-step)} 0`).join('');
    return sewn(`M${42 - half * 0.55} ${LINE}H${42 + half * 0.55}L${42 + half} ${y}${edge}Z`, color, { depth: 2 });
  };
  // The longest layer comes first, because each later one has to lie over the top of the one
  // before. The stars come last and alternate between y 22 and 16.
  return (
    layer(27, 38.6, '#FFC6DD') +
    layer(20, 34, pink) +
    layer(13, 29, '#FFC6DD') +
    [16, 30, 42, 55, 68].map((x, i) => charm('star', x, 22 - (i % 2) * 6, 7, yellow)).join('')
  );
};

const raffia = () =>
  Array.from({ length: 13 }, (_, i) => {
    // Blade 6 stands at 31.1, nearly the middle, and the fan below opens from it.
    const x = 8 + i * 3.85;
    // The further a blade is from the middle, the more it leans: the first ends 4.5 to the left,
    // the last 4.5 to the right. Lengths cycle through 34, 36.5 and 39 for a ragged edge. The
    // flowers, drawn afterwards at y 9, cover where the middle blades and their neighbours begin.
    return stroke(
      `M${x} 8Q${x + (i - 6) * 0.5} 22 ${round(x + (i - 6) * 0.75)} ${34 + (i % 3) * 2.5}`,
      i % 2 ? lime : '#C9D96A',
      4.2,
      1.6,
    );
  }).join('') +
  [12, 21.5, 31, 40.5, 50]
    .map((x, i) => inked(disc(x, 9, 4, [red, yellow, pink][i % 3]), 1.6) + disc(x, 9, 1.5, white))
    .join('');

const mermaid = () => {
  const body = 'M4 2.6H58L56 30Q55 38 59.4 44Q60 48 52 47.4Q40 46 31 41Q22 46 10 47.4Q2 48 2.6 44Q7 38 6 30Z';
  const scales = Array.from({ length: 6 }, (_, row) =>
    Array.from({ length: 9 }, (_, i) => {
      // Odd rows shift by half a scale, so each arc hangs between two of the row above.
      const x = i * 7.6 + (row % 2 ? 3.8 : 0);
      // The arc is 7.6 wide, the same as the spacing, so neighbours touch. Its sweep of 0 makes it
      // bulge downwards.
      return `<path d="M${round(x - 3.8)} ${6 + row * 5.4}a3.8 4.4 0 0 0 7.6 0" fill="none" stroke="${row % 2 ? violet : '#1F9E93'}" stroke-width="1.8"/>`;
    }).join(''),
  ).join('');
  // Order matters inside the print: the violet tail covers the ends of the lowest scales, and the
  // fin lines go on top of it.
  return sewn(body, teal, {
    depth: 3,
    print: `${scales}${path('M0 34Q31 42 62 34V60H0Z', violet)}${stroke('M9 44L15 38M18 45L23 38M53 44L47 38M44 45L39 38', shade(violet, 0.4), 1.8)}`,
  });
};

/** A waistband for the picture in the list, where no shirt covers it. */
const waistband = (color: string) =>
  path('M-4 0H80V8.5H-4Z', shade(color, -0.13)) + stroke('M-4 8.5H80', ink, 1.2).replace('<g', '<g opacity=".45"');
/**
 * `print` goes into the cloth and under the waistband, which is added after it. `extra` is drawn
 * over the finished garment, so cuffs, patches and charms belong there. The tutu, the raffia skirt
 * and the mermaid tail bypass this and have no waistband.
 */
const trousers = (d: string, color: string, print = '', extra = '') =>
  sewn(d, color, { print: print + waistband(color), depth: 3 }) + extra;

/** In the order of their ids. */
export const PANTS_DRAWINGS: readonly string[] = [
  trousers(
    legs(47.4, { width: 70, wide: 4, cuff: 22.5 }),
    DENIM,
    stitches('M10 4L6 46M60 4L64 46', yellow),
    charm('flower', 14, 37, 13) + charm('flower', 56, 37, 13),
  ),
  trousers(LONG, DENIM, stitches('M6 3V40M56 3V40M31 3V15', yellow), cuffs('#BFD8F7') + patch(45, 27, red, 10)),
  trousers(SHORT, red, dots(ALL, white, 2.4, 9)),
  trousers(
    LONG,
    '#7E9A4B',
    stitches('M15 30V47M47 30V47', '#5C7434'),
    pocket(4, 22, '#90AC5C') + pocket(47, 22, '#90AC5C'),
  ),
  trousers(KNEE, yellow, slants(ALL, white, 3, 12), cuffs(orange, 32.5)),
  trousers(LONG, red, checks(ALL, ink, 4, 11) + checks([2, 6, 74, 54], yellow, 1.4, 11)),
  trousers(skirt(33), DENIM, stitches('M6 29Q31 36 56 29M12 3L8 28M50 3L54 28', yellow), buttons(31, 11, 3, yellow)),
  trousers(LONG, NAVY, stroke('M7 0V50M55 0V50', white, 3) + stroke('M11 0V50M51 0V50', red, 2), ''),
  trousers(LONG, '#FFB9D2', hearts(ALL, red, 7, 12)),
  trousers(SHORT, orange, blossoms(ALL, white, 5, 14, red)),
  trousers(LONG, violet, starry(ALL, yellow, 3.6, 13)),
  trousers(legs(41, { hem: torn }), white, bands([-4, 8, 74, 50], red, 4, 8)),
  trousers(
    LONG,
    '#9DBB6A',
    [
      [8, 12, '#6D8B46'],
      [22, 26, '#C9B277'],
      [10, 38, '#6D8B46'],
      [40, 12, '#C9B277'],
      [54, 24, '#6D8B46'],
      [42, 36, '#6D8B46'],
      [56, 44, '#C9B277'],
      [22, 46, '#6D8B46'],
    ]
      .map(([x, y, color]) => path(`M${x} ${y}c-8 -2 -10 -8 -3 -9c4 -4 10 -1 9 3c5 2 2 8 -6 6Z`, color as string))
      .join(''),
  ),
  trousers(
    KNEE,
    white,
    [
      [10, 12, 6, 4],
      [22, 24, 5, 6],
      [8, 32, 5, 4],
      [42, 14, 7, 5],
      [54, 27, 5, 6],
      [41, 34, 4, 4],
    ]
      .map(([x, y, rx, ry]) => oval(x, y, rx, ry, ink))
      .join(''),
  ),
  trousers(skirt(32), green, checks(ALL, NAVY, 5, 12), fold('M20 8L17 31M31 8V33M42 8L45 31', green, 2)),
  trousers(
    LONG,
    white,
    [10, 18, 26, 34, 42]
      .map((y, i) =>
        path(
          `M-2 ${y}Q10 ${y - 5} 20 ${y + (i % 2 ? 2 : -1)}Q10 ${y + 1} -2 ${y + 4}ZM64 ${y}Q52 ${y - 5} 42 ${y + (i % 2 ? 2 : -1)}Q52 ${y + 1} 64 ${y + 4}Z`,
          ink,
        ),
      )
      .join(''),
  ),
  trousers(SHORT, white, path('M0 0H9V50H0ZM53 0H62V50H53Z', sky), `${stroke('M42 19L46 17V27', red, 3)}`),
  tutu(),
  trousers(
    SHORT,
    '#FF7A85',
    bands([-4, 27, 74, 28], green, 5) +
      bands([-4, 23, 74, 24], white, 2.6) +
      [
        [9, 12],
        [20, 17],
        [31, 9],
        [42, 17],
        [53, 12],
        [12, 20],
        [50, 20],
      ]
        .map(([x, y]) => oval(x, y, 1.4, 2.3, ink))
        .join(''),
  ),
  trousers(LONG, '#3E4A8C', dots(ALL, '#C9D0F5', 0.9, 7), charm('planet', 15, 27, 15) + charm('rocket', 47, 30, 15)),
  trousers(
    LONG,
    '#C9D3E8',
    bands([-4, 12, 74, 48], '#8E9BBB', 2, 9),
    [15, 47]
      .map(x => sewn(slab(x - 8, 25, 16, 12, 6), '#E6ECF8', { depth: 2, line: 2 }) + disc(x, 31, 1.8, ink))
      .join(''),
  ),
  raffia(),
  trousers(
    LONG,
    '#A9DDF0',
    [
      [13, 14],
      [48, 18],
      [17, 34],
      [46, 40],
    ]
      .map(([x, y]) => disc(x, y, 4, white) + disc(x + 5, y + 1, 3, white) + disc(x - 4, y + 1, 3, white))
      .join(''),
    cuffs(white),
  ),
  trousers(
    legs(42),
    brown,
    stroke('M31 2V14', shade(brown, -0.3), 1.6),
    patch(14, 30, green, -12) + patch(48, 18, yellow, 14) + patch(50, 36, red, -6),
  ),
  trousers(
    LONG,
    '#D9A066',
    path('M-2 0H8L12 54H-2ZM64 0H54L50 54H64Z', '#A4683F') +
      Array.from({ length: 9 }, (_, i) => stroke(`M10 ${8 + i * 5}l5 3M52 ${8 + i * 5}l-5 3`, '#A4683F', 2)).join(''),
  ),
  trousers(
    SHORT,
    teal,
    waves([-4, 26, 70, 30], white, 2.4, 6),
    [16, 46].map(x => charm('fish', x, 15, 14, orange)).join(''),
  ),
  trousers(
    KNEE,
    red,
    [orange, yellow, green, sky, violet]
      .map((color, i) => bands([-4, 10.5 + i * 6, 74, 11 + i * 6], color, 6, 99))
      .join(''),
  ),
  trousers(
    legs(45, { hem: torn }),
    '#A86B45',
    stroke('M10 14l2 4M18 22l2 4M9 30l2 4M44 16l2 4M52 24l2 4M42 32l2 4M19 38l2 4M52 38l2 4', '#7E4C2E', 2),
  ),
  trousers(
    LONG,
    yellow,
    path('M31 -2H70V54H31Z', violet) +
      [
        [10, 26],
        [20, 36],
      ]
        .map(([x, y]) => path(`M${x} ${y - 6}l5 6l-5 6l-5 -6Z`, red))
        .join('') +
      [
        [43, 26],
        [53, 36],
      ]
        .map(([x, y]) => path(`M${x} ${y - 6}l5 6l-5 6l-5 -6Z`, lime))
        .join(''),
  ),
  trousers(legs(47.4, { wide: 0 }), '#F2B632', starry(ALL, '#FFE9A8', 2.6, 8), stroke('M7 8V44M55 8V44', '#FFE9A8', 2)),
  trousers(TIGHT, white, bands([-4, 4, 74, 50], ink, 4, 8)),
  trousers(
    TIGHT,
    '#F5C26B',
    [
      [6, 10],
      [15, 16],
      [24, 9],
      [40, 15],
      [49, 9],
      [8, 24],
      [16, 31],
      [41, 25],
      [49, 32],
      [7, 40],
      [42, 41],
      [15, 45],
      [50, 46],
    ]
      .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="2.6" fill="#C98A4B" stroke="#7E4C2E" stroke-width="1.6"/>`)
      .join(''),
  ),
  trousers(TIGHT, '#3E4A8C', starry(ALL, yellow, 3, 10)),
  trousers(
    TIGHT,
    pink,
    [yellow, lime, sky, violet].map((color, i) => bands([-4, 13 + i * 9.5, 74, 14 + i * 9.5], color, 9.5, 99)).join(''),
  ),
  trousers(
    TIGHT,
    green,
    [11, 45]
      .map(x => [12, 26, 40].map((y, i) => path(`M${x} ${y - 7}l7 7l-7 7l-7 -7Z`, i % 2 ? cream : red)).join(''))
      .join('') + stitches('M4 5L18 33M18 5L4 33M38 5L52 33M52 5L38 33', white, 1.1),
  ),
  trousers(
    TIGHT,
    violet,
    [11, 45].map(x => path(`M${x + 2} 8L${x - 6} 26H${x}L${x - 3} 42L${x + 6} 22H${x}L${x + 5} 8Z`, yellow)).join(''),
  ),
  trousers(
    TIGHT,
    white,
    [red, sky, yellow, green, violet].map((color, i) => dots([i * 3 - 4, 4 + i * 2, 60, 50], color, 1.5, 15)).join(''),
  ),
  trousers(
    TIGHT,
    orange,
    [10, 18, 26, 34, 42]
      .map(y => path(`M-1 ${y}L13 ${y + 2}L-1 ${y + 5}ZM57 ${y}L43 ${y + 2}L57 ${y + 5}Z`, ink))
      .join(''),
  ),
  mermaid(),
];

// Runs on import, so a missing or surplus drawing stops whatever loads this. It compares only the
// counts: two drawings in swapped places would pass and show under each other's id.
if (PANTS_DRAWINGS.length !== PANTS.length) throw new Error('Some trousers are missing');
