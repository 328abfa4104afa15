/**
 * The places behind the dressed-up figure, and patterns that move past. Nothing here has our line, so that the figure
 * stands out.
 */
import { at, box, dice, disc, oval, path, round, stroke } from '../../../art/ink';
import type { MotifOptions } from '../../../art/motifs';
import {
  bubbles,
  bush,
  cloud,
  coral,
  flower,
  grass,
  hills,
  motif,
  pine,
  planet,
  rays,
  roundTree,
  seaweed,
  sparkle,
  sprinkle,
  starPath,
} from '../../../art/scenery';
import { PALETTE, shade } from '../../../art/style';
import { blossom, heart } from './dressUpCloth';

const { red, orange, yellow, lime, green, teal, sky, blue, violet, pink, white } = PALETTE;

/** Draws things that cross an edge of the tile again at the other side, so that tiles fit together. */
function wrap(width: number, height: number, things: [x: number, y: number, art: string][]): string {
  // Each thing is drawn nine times, shifted by a tile in both directions. A disc of radius 3 at y
  // 90 in a tile 92 high reaches 93; its copy at y -2 supplies the missing strip at the top. One
  // step is enough as long as nothing reaches further than a whole tile. Later things lie over
  // earlier ones, copies included.
  return things
    .flatMap(([x, y, art]) => [-1, 0, 1].flatMap(i => [-1, 0, 1].map(j => at(x + i * width, y + j * height, 1, art))))
    .join('');
}
/**
 * Has no position of its own: callers place it with `at` or through `wrap`.
 */
const star = (r: number, color: string) => path(starPath(r, 0.52), color);

/** In the order of their ids, 1 to 7: each fits beside itself. */
export const TILE_DRAWINGS: readonly string[] = [
  path('M0 0H12V72H0Z', '#E2D8FD') +
    wrap(24, 72, [
      [6, 18, heart(0, 0, 9, '#CDBBFA')],
      [18, 54, heart(0, 0, 9, '#D6C8FC')],
    ]),
  wrap(38, 38, [
    [9, 10, star(6.5, '#BCEBA4')],
    [28, 29, star(6.5, '#95D676')],
  ]),
  wrap(40, 40, [
    [10, 10, disc(0, 0, 6, '#CDE9F1')],
    [30, 30, disc(0, 0, 6, '#D5EEF5')],
    [30, 10, disc(0, 0, 2.4, '#B9DFEA')],
    [10, 30, disc(0, 0, 2.4, '#B9DFEA')],
  ]),
  wrap(92, 92, [
    [22, 24, blossom(0, 0, 15, '#FFCDBC', '#FFE2A8')],
    [68, 70, blossom(0, 0, 15, '#FFD3DF', '#FFE2A8')],
    [68, 22, blossom(0, 0, 8, white, '#FFD9A0')],
    [22, 70, blossom(0, 0, 8, white, '#FFD9A0')],
    [45, 47, `<g transform="rotate(30)">${oval(-6, 0, 6, 3, '#CDE8B8')}${oval(6, 0, 6, 3, '#CDE8B8')}</g>`],
  ]),
  path('M0 0H21V21H0ZM21 21H42V42H21Z', '#FFDCCF') + path('M0 21H21V42H0ZM21 0H42V21H21Z', '#FFE3D8'),
  wrap(92, 92, [
    [20, 22, cloud(-17, -9, 34, '#DCEEFB')],
    [66, 66, cloud(-17, -9, 34, '#DCEEFB')],
    [
      66,
      20,
      `<g fill="none" stroke-width="4"><path d="M-13 7A13 13 0 0 1 13 7" stroke="#FBC4C4"/><path d="M-9 7A9 9 0 0 1 9 7" stroke="#FCE3A9"/><path d="M-5 7A5 5 0 0 1 5 7" stroke="#BFE8C8"/></g>`,
    ],
    [20, 68, star(9, '#FCE3A9')],
    [43, 44, disc(0, 0, 3, '#F7D5E4')],
    [89, 44, disc(0, 0, 3, '#F7D5E4')],
    [43, 90, disc(0, 0, 3, '#D9D2F8')],
  ]),
  path('M0 0H42V96H0Z', '#F2D1F2') +
    [0, 24, 48, 72]
      .map((y, i) =>
        stroke(
          `M-11 ${y + 16}l10.5 -8l10.5 8l10.5 -8l10.5 8l10.5 -8l10.5 8`,
          ['#E9BDEB', '#FBE3F6', '#E2C5F4', '#FBE3F6'][i],
          6,
        ),
      )
      .join(''),
];

/**
 * Reaches 2 beyond both sides, so that rounding the width leaves no bare strip at the edge. Top
 * and bottom are exact, so strips stacked on each other have to share or overlap their y.
 */
const sheet = (width: number, from: number, to: number, color: string) =>
  path(`M-2 ${round(from)}H${round(width) + 2}V${round(to)}H-2Z`, color);
/**
 * Places a motif by the middle of its foot, which makes it easy to stand on a ground line: x 40,
 * foot 300 and size 40 give a left edge of 20 and a top of 260. Outlines are off, but the options
 * come last and can turn them on again.
 */
const thing = (name: string, x: number, foot: number, size: number, options: MotifOptions = {}) =>
  motif(name, x - size / 2, foot - size, size, { outline: false, ...options });
const clouds = (list: [x: number, y: number, width: number][], color: string = white) =>
  list.map(([x, y, width]) => cloud(x, y, width, color)).join('');
/**
 * The height shared by the places, and the lower end of their grounds. Most things stand at fixed
 * heights chosen for 342, so changing this would stretch the ground without moving what stands on
 * it.
 */
const H = 342;
/**
 * `width` is the half width: 120 gives an ellipse 240 across and 38.4 high.
 */
const shadow = (x: number, y: number, width: number, color: string) => oval(x, y, width, width * 0.16, color);
/**
 * Counts from 0 and joins the pieces without a separator, so it serves for elements and for parts
 * of one path alike. A count of 0 gives an empty string.
 */
const repeat = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');
const pennants = (w: number, y: number, colors: string[], sag = 26) => {
  // About one flag per 34 of width: 15 for a width of 515.
  const count = Math.round(w / 34);
  // The height of the rope at a fraction t of the width: y at both ends, y + sag in the middle.
  const height = (t: number) => y + sag * 4 * t * (1 - t);
  // A quadratic curve passes halfway to its control point, hence sag * 2 here for a rope that
  // hangs by sag. It is the same parabola as `height`, apart from the 4 it runs past each side;
  // change one and the flags leave the rope.
  return (
    stroke(`M-4 ${y}Q${w / 2} ${y + sag * 2} ${w + 4} ${y}`, '#B9A7DD', 2.4) +
    repeat(count, i => {
      // A flag takes the middle 70 percent of its share and leaves 15 percent free on either side.
      const [a, b] = [(i + 0.15) / count, (i + 0.85) / count];
      // Both upper corners lie on the rope, so a flag tilts with it; the tip hangs 27 below the
      // rope at the flag's middle.
      return path(
        `M${round(a * w)} ${round(height(a))}L${round(b * w)} ${round(height(b))}L${round(((a + b) / 2) * w)} ${round(height((a + b) / 2) + 27)}Z`,
        colors[i % colors.length],
      );
    })
  );
};

/**
 * The window keeps its distance from the left edge and the bed from the right, so a wider picture
 * only gains wall between them. Painting goes from back to front: the floor covers the lower wall,
 * the curtains overlap the window frame, and the blanket hides the foot of the headboard. The
 * teddy's foot is at 206, 10 below the top edge of the bedding at 196, so that it sits in the bed
 * and not above it.
 */
const bedroom = (w: number) =>
  sheet(w, 0, H, '#D9E6FF') +
  sprinkle(w, 240, 34, 4, (x, y, size) => (size > 0.5 ? at(x, y, 1, star(5, '#C7D8FC')) : disc(x, y, 2.6, '#C7D8FC'))) +
  sheet(w, 246, 258, white) +
  sheet(w, 258, H, '#E8B98A') +
  repeat(6, i => stroke(`M${i * 108 - 30} ${H}L${i * 90 + 20} 260`, '#DCA874', 2)) +
  box(34, 40, 116, 132, 12, white) +
  box(44, 50, 96, 112, 6, '#9BDDF8') +
  cloud(56, 72, 44) +
  disc(120, 74, 12, '#FFE58A') +
  stroke('M92 50V162M44 106H140', white, 6) +
  path('M24 34H160V44Q150 100 168 176H136Q144 90 128 44H58Q42 90 48 176H18Q32 100 24 44Z', '#FFB8CF') +
  box(w - 210, 140, 190, 110, 14, '#F4CE8E') +
  box(w - 200, 150, 170, 40, 10, '#FFE3B0') +
  box(w - 214, 196, 200, 74, 16, '#8C9BF2') +
  box(w - 214, 196, 200, 26, 12, white) +
  [0, 1, 2, 3].map(i => at(w - 186 + i * 46, 248, 1, star(8, '#A9B5F7'))).join('') +
  thing('teddy', w - 60, 206, 62) +
  oval(w * 0.42, 312, 150, 22, '#9FDCCB') +
  oval(w * 0.42, 312, 120, 15, '#B9EBDD') +
  thing('ball', 40, 300, 40) +
  thing('drum', 96, 282, 40);

/**
 * The sky reaches down to 170 but the sea starts at 150 and is painted later, so the horizon is at
 * 150 with no gap. The boat's foot at 168 puts it in the water. The pale sand begins 10 above the
 * yellow and stays visible as a rim. Grains are shifted down by 262, which with the 80 given to
 * `sprinkle` ends at H.
 */
const beach = (w: number) =>
  sheet(w, 0, 170, '#BDEBFB') +
  disc(w * 0.2, 62, 30, '#FFE58A') +
  clouds([
    [w * 0.32, 26, 90],
    [w * 0.72, 48, 110],
  ]) +
  sheet(w, 150, H, '#56C3E6') +
  stroke(`M30 176h50M${w * 0.4} 188h60M${w * 0.75} 172h46`, '#A5E3F5', 4) +
  thing('sailboat', w * 0.62, 168, 66) +
  hills(w, 226, H, '#FFF6DC', { waves: 2, height: 14 }) +
  hills(w, 236, H, '#FBDD9A', { waves: 2, height: 14 }) +
  sprinkle(w, 80, 30, 6, (x, y, size) => disc(x, 262 + y, 1 + size * 1.6, '#EBC477')) +
  thing('palm', 46, 262, 190) +
  thing('umbrella', w * 0.9, 282, 110) +
  thing('bucket', w * 0.66, 300, 44) +
  thing('crab', w * 0.1, 318, 44) +
  thing('shell', w * 0.78, 326, 30);

/**
 * Depth comes from the order: pale pines, a hill, stronger trees, then a nearer hill that covers
 * the feet of the trees. The heights of the pines vary by a remainder instead of chance, so they
 * stay the same for each call: 164 for the first, 201 for the second, 178 for the third. In the
 * foreground each third plant is a flower, the others are grass.
 */
const forest = (w: number) =>
  sheet(w, 0, H, '#CFF1D3') +
  repeat(9, i => pine((i + 0.3) * (w / 9), 262, 164 + ((i * 37) % 60), '#A8DFAF', '#A6CBA3')) +
  hills(w, 226, H, '#8FD383', { waves: 2, height: 20 }) +
  roundTree(36, 262, 210, '#62C377') +
  pine(w - 40, 262, 220, '#4CB383') +
  roundTree(w * 0.74, 244, 130, '#75CC80') +
  hills(w, 262, H, '#72C568', { waves: 3, height: 14, shift: 40 }) +
  bush(w * 0.2, 240, 70, '#58B765') +
  thing('mushroom', w * 0.13, 300, 54) +
  thing('mushroom', w * 0.2, 312, 36, { color: orange }) +
  thing('hedgehog', w * 0.68, 302, 52) +
  thing('owl', w * 0.78, 156, 42) +
  sprinkle(w, 60, 18, 5, (x, y, size, i) =>
    i % 3 ? grass(x, 286 + y, 9 + size * 5, '#59AE52') : flower(x, 286 + y, 4.5, white),
  );

const city = (w: number) => {
  // Made anew for each call, so no state passes from one picture to the next. The draws happen in
  // order, nine for the far buildings and then seven for the houses; an additional draw in between
  // would change the houses that follow.
  const random = dice(5);
  // Five colours for seven houses: the last two take the first two colours again.
  const colors = ['#F6B4AB', '#FFD79C', '#B4DDF2', '#CFC2F7', '#B2E2C2'];
  // The far row comes first and the houses stand before it. Walls are long enough to go below 252,
  // so the pavement, painted afterwards, cuts them off at one level whatever their height.
  return (
    sheet(w, 0, H, '#D3EEFC') +
    clouds([
      [40, 24, 90],
      [w * 0.6, 40, 100],
    ]) +
    repeat(9, i => box(i * (w / 9) + 4, 90 + random() * 50, w / 9 - 2, 200, 4, '#BFE0F2')) +
    repeat(7, i => {
      // Each house has a seventh of the width, less 6 for the gap to the next.
      const [x, width, top] = [(i * w) / 7, w / 7 - 6, 116 + random() * 50];
      // The wall starts 3 to the right of the roof, which is 6 wider, so the eaves stick out by 3
      // on both sides. The roof also overlaps the wall by 4 to hide the joint. Windows are counted
      // j % 2 across and j / 2 down; their width, half the wall less 18, is positive only for
      // pictures wider than 294.
      return (
        box(x + 3, top, width, 160, 6, colors[i % 5]) +
        path(
          `M${round(x)} ${round(top + 4)}L${round(x + width / 2 + 3)} ${round(top - 28)}L${round(x + width + 6)} ${round(top + 4)}Z`,
          shade(colors[i % 5], -0.16),
        ) +
        repeat(4, j =>
          box(x + 13 + (j % 2) * (width / 2 - 3), top + 18 + Math.floor(j / 2) * 36, width / 2 - 18, 22, 4, '#FFF6D6'),
        )
      );
    }) +
    sheet(w, 252, 274, '#DDE4F2') +
    sheet(w, 274, H, '#A9B5D0') +
    repeat(8, i => box(i * 74 + 12, 308, 40, 6, 3, white)) +
    thing('bus', w * 0.82, 306, 110) +
    roundTree(60, 262, 90, '#6CC77E') +
    stroke(`M${w * 0.56} 262V160q0 -14 16 -14`, '#6B7590', 6) +
    disc(w * 0.56 + 20, 150, 9, '#FFE58A')
  );
};

/**
 * Shafts of light widen downwards behind everything but the water. The whale and the fish come
 * before the sand, the plants after it, so the plants root in front. The five fish swim at fixed
 * places from x 60 to 244, alternately at 90 and 120 and facing alternate ways, while the whale,
 * turtle and treasure move with the width.
 */
const reef = (w: number) =>
  sheet(w, 0, H, '#5CC6EA') +
  path(
    `M60 0H130L70 ${H}H-40ZM${w * 0.4} 0H${w * 0.54}L${w * 0.5} ${H}H${w * 0.26}ZM${w * 0.8} 0H${w * 0.88}L${w * 0.96} ${H}H${w * 0.76}Z`,
    '#74D2F0',
  ) +
  hills(w, 236, H, '#43ABD6', { waves: 3, height: 36 }) +
  thing('whale', w * 0.72, 150, 120) +
  repeat(5, i =>
    thing('fish', 60 + i * 46, 90 + (i % 2) * 30, 32, { color: [yellow, orange, pink][i % 3], flip: i % 2 === 0 }),
  ) +
  hills(w, 276, H, '#F7DFA3', { waves: 2, height: 16 }) +
  coral(44, 300, 120, '#F78FA7') +
  seaweed(92, 300, 120, '#3FB489') +
  seaweed(112, 306, 80, '#56C79B') +
  coral(w - 60, 300, 130, '#F9A86B') +
  seaweed(w - 120, 304, 140, '#3FB489') +
  thing('turtle', w * 0.6, 236, 70) +
  thing('treasure', w * 0.72, 318, 64) +
  thing('shell', w * 0.14, 326, 30) +
  bubbles(w * 0.3, 250, 8, 3, 60, 200) +
  bubbles(w * 0.86, 220, 7, 8, 50, 170);

const candy = (w: number) => {
  // Measures follow from r, so one number scales the whole sweet. With foot 280 and r 30 the stick
  // ends at 190 and the disc, centred on 178, reaches down to 208: the stick's end is hidden
  // behind it. The swirl begins at the same centre.
  const lolly = (x: number, foot: number, r: number, a: string, b: string) =>
    stroke(`M${x} ${foot}V${foot - r * 3}`, white, r * 0.26) +
    disc(x, foot - r * 3.4, r, a) +
    stroke(
      `M${x} ${foot - r * 3.4}c0 ${-r * 0.5} ${r * 0.7} ${-r * 0.3} ${r * 0.5} ${r * 0.2}s${-r} ${r * 0.5} ${-r} ${-r * 0.3}s${r * 0.8} ${-r * 0.9} ${r * 1.2} ${-r * 0.1}`,
      b,
      r * 0.22,
    );
  // The bands of the rainbow are 11 apart but 11.5 thick, so no sky shows between them. The
  // horizontal radius is half the distance between the ends, which makes each a true half ellipse;
  // change the ends and the radius together. Their feet at 262 vanish behind the hills painted
  // next. Each sugar strand turns about its own point, by a multiple of 47 degrees within 180.
  return (
    sheet(w, 0, H, '#FFE3EF') +
    clouds(
      [
        [20, 30, 90],
        [w * 0.62, 22, 110],
      ],
      '#FFF5FA',
    ) +
    path(`M${w * 0.1} 250Q${w * 0.1} 90 ${w * 0.5} 90T${w * 0.9} 250`, 'none') +
    [red, orange, yellow, lime, sky, violet]
      .map(
        (color, i) =>
          `<path d="M${-20 + i * 11} 262A${w / 2 + 20 - i * 11} ${210 - i * 11} 0 0 1 ${w + 20 - i * 11} 262" fill="none" stroke="${shade(color, 0.45)}" stroke-width="11.5"/>`,
      )
      .join('') +
    hills(w, 236, H, '#D9C2F7', { waves: 2, height: 30 }) +
    hills(w, 262, H, '#FFB9D2', { waves: 3, height: 18, shift: 30 }) +
    path(`M-2 292Q${w * 0.25} 278 ${w * 0.5} 292T${w + 2} 292V${H}H-2Z`, '#FFF3DC') +
    lolly(44, 280, 30, '#F78FA7', white) +
    lolly(w - 50, 284, 34, '#8FD7F5', white) +
    lolly(w - 116, 268, 20, '#FFD37A', red) +
    thing('cupcake', 96, 300, 60) +
    thing('doughnut', w * 0.7, 318, 44) +
    thing('iceCream', w * 0.8, 160, 60) +
    sprinkle(
      w,
      34,
      24,
      9,
      (x, y, _size, i) =>
        `<g transform="rotate(${(i * 47) % 180} ${round(x)} ${round(304 + y)})">${box(x, 304 + y, 9, 3.4, 1.7, [red, sky, lime, violet][i % 4])}</g>`,
    )
  );
};

/**
 * The land on the blue planet has fixed coordinates made for a centre of 64, 84, so the two move
 * together or not at all. A crater is two ovals, the smaller and darker one set 2 lower, which
 * leaves a thicker rim at the top: for r 40 they are 40 by 12 and 32 by 8. The star is centred on
 * the flag, 22 across and 13 down from its corner.
 */
const moon = (w: number) =>
  sheet(w, 0, H, '#3B4386') +
  sprinkle(w, 250, 50, 7, (x, y, size) =>
    size > 0.8 ? sparkle(x, y, 6, '#E9E6FF') : disc(x, y, 0.8 + size * 1.4, '#B9BDF0'),
  ) +
  planet(w * 0.78, 74, 34, '#F7A27D', '#FFD9B0') +
  planet(64, 84, 40, '#6CC6F0') +
  path('M44 64q14 -12 26 -4q8 14 -6 20q-20 4 -20 -16ZM70 98q12 -4 20 2q-4 14 -18 16Z', '#86D48F') +
  thing('rocket', w * 0.5, 120, 70, { rotate: 20 }) +
  hills(w, 240, H, '#8D93D6', { waves: 2, height: 26 }) +
  hills(w, 262, H, '#AEB4EC', { waves: 3, height: 12, shift: 30 }) +
  [
    [40, 290, 30],
    [w * 0.75, 284, 36],
    [w * 0.5, 322, 40],
    [w * 0.92, 318, 24],
    [120, 326, 20],
  ]
    .map(([x, y, r]) => oval(x, y, r, r * 0.3, '#979EDD') + oval(x, y + 2, r * 0.8, r * 0.2, '#888FD2'))
    .join('') +
  stroke(`M${w * 0.86} 266V190`, white, 4) +
  path(`M${w * 0.86} 190h44v26h-44Z`, red) +
  at(w * 0.86 + 22, 203, 1, star(8, yellow));

/**
 * Both beams start at -30, above the picture, so their tip is not seen; the narrower and lighter
 * one lies on the wider. The curtains mirror each other, the right one counting from w, and cover
 * the ends of the stage. In the valance the radius of w / 17 is a little more than half the
 * spacing of w / 9, so the scallops overlap instead of leaving holes; the yellow beads hang where
 * two of them meet.
 */
const theatre = (w: number) =>
  sheet(w, 0, H, '#7C60DC') +
  path(`M${w * 0.42} -30L${w * 0.1} 290H${w * 0.76}Z`, '#9479EC') +
  path(`M${w * 0.42} -30L${w * 0.2} 290H${w * 0.66}Z`, '#A68FF2') +
  sprinkle(w, 230, 22, 11, (x, y, size) => sparkle(x, y, 4 + size * 5, '#C9B9FA')) +
  sheet(w, 262, 276, '#EDBB85') +
  sheet(w, 276, H, '#D2945E') +
  repeat(8, i => stroke(`M${i * 62 - 20} ${H}L${i * 56 + 10} 278`, '#C28450', 2)) +
  oval(w * 0.42, 306, 130, 22, '#E8B27D') +
  path('M-2 0H96Q86 150 22 268H-2Z', '#F0636B') +
  path(`M${w + 2} 0H${w - 96}Q${w - 86} 150 ${w - 22} 268H${w + 2}Z`, '#F0636B') +
  stroke(
    `M18 20Q20 140 2 230M48 20Q46 150 14 250M${w - 18} 20Q${w - 20} 140 ${w - 2} 230M${w - 48} 20Q${w - 46} 150 ${w - 14} 250`,
    '#D94B57',
    6,
  ) +
  repeat(9, i => disc((i + 0.5) * (w / 9), 4, w / 17, i % 2 ? '#F0636B' : '#DF5560')) +
  repeat(9, i => disc((i + 1) * (w / 9), 26, 5, yellow)) +
  repeat(7, i => disc((i + 0.5) * (w / 7), 336, 11, '#FFF0B8'));

/**
 * Each snow cap repeats the peak of its mountain, 90, 70 and w * 0.68, 44, and its outer points
 * lie about on the slopes; moving a mountain means moving its cap. The right mountain runs on
 * beyond the edge to w * 1.05. The flakes come last, so that they fall in front of the trees and
 * the snowman too.
 */
const snow = (w: number) =>
  sheet(w, 0, H, '#CDE6FA') +
  path(`M-20 240L90 70L190 240Z`, '#A9C9EC') +
  path('M90 70L62 114L78 108L90 120L104 108L118 116Z', white) +
  path(`M${w * 0.4} 240L${w * 0.68} 44L${w * 1.05} 240Z`, '#B7D3F1') +
  path(`M${w * 0.68} 44L${w * 0.6} 100L${w * 0.65} 92L${w * 0.69} 106L${w * 0.74} 92L${w * 0.8} 102Z`, white) +
  hills(w, 220, H, '#E3F0FC', { waves: 2, height: 24 }) +
  pine(40, 256, 130, '#7CC3A6') +
  pine(84, 250, 90, '#93D1B6') +
  pine(w - 36, 258, 150, '#7CC3A6') +
  hills(w, 258, H, white, { waves: 3, height: 14, shift: 50 }) +
  thing('snowman', w * 0.76, 296, 96) +
  thing('sled', 70, 312, 66) +
  sprinkle(w, 300, 46, 13, (x, y, size) => disc(x, y, 1.6 + size * 2.4, white));

/**
 * The barn is made of fractions of w and grows broader with the picture, while its heights stay.
 * The four apples are fixed points inside the crown of the tree at x 60. Rails and posts of the
 * fence are a single stroke, so their crossings show no seams. The posts stand at 20 to 384 and
 * the rails end at w * 0.6, so the two finish together at a width of 640.
 */
const farm = (w: number) =>
  sheet(w, 0, H, '#C3EAFB') +
  disc(70, 62, 28, '#FFE58A') +
  clouds([
    [150, 34, 100],
    [w * 0.6, 24, 90],
    [w * 0.82, 56, 70],
  ]) +
  hills(w, 196, H, '#F8DF92', { waves: 3, height: 26 }) +
  hills(w, 222, H, '#A9DC7F', { waves: 2, height: 24, shift: 60 }) +
  path(`M${w * 0.68} 252V150L${w * 0.77} 92L${w * 0.86} 150V252Z`, '#E9797A') +
  path(`M${w * 0.66} 154L${w * 0.77} 82L${w * 0.88} 154L${w * 0.865} 164L${w * 0.77} 104L${w * 0.675} 164Z`, white) +
  box(w * 0.735, 186, w * 0.07, 66, 4, white) +
  stroke(`M${w * 0.74} 192L${w * 0.8} 246M${w * 0.8} 192L${w * 0.74} 246`, '#E9797A', 4) +
  roundTree(60, 250, 130, '#7CCB7E') +
  [
    [34, 190],
    [66, 176],
    [86, 200],
    [52, 206],
  ]
    .map(([x, y]) => disc(x, y, 6, red))
    .join('') +
  hills(w, 262, H, '#8FD068', { waves: 4, height: 8 }) +
  stroke(`M-4 246H${w * 0.6}M-4 262H${w * 0.6}${repeat(8, i => `M${20 + i * 52} 232V276`)}`, '#FFF6E3', 7) +
  thing('cow', w * 0.58, 300, 84) +
  thing('chick', w * 0.16, 318, 36) +
  thing('pumpkin', w * 0.92, 316, 54) +
  sprinkle(w, 40, 16, 3, (x, y, size) => grass(x, 300 + y, 9 + size * 5, '#6DB64C'));

const rainbow = (w: number) => {
  // The middle of the rainbow; the sun keeps its distance from this point and not from the edge.
  const m = w * 0.42;
  // Bands are 15 apart and 15.5 thick, so they overlap slightly. Their feet at 290 disappear in
  // the round clouds drawn later, and so does the foot of the castle at 272, which makes it seem
  // to float. Remainders scatter the pale clouds without chance: the second gets y 93 and width
  // 105. The rows of clouds have fixed spacing and a fixed number, and so reach a fixed distance
  // to the right, the front row to x 1220.
  return (
    sheet(w, 0, H, '#BDE5FB') +
    sheet(w, 200, H, '#D6F0FD') +
    disc(m + 210, 60, 30, '#FFE58A') +
    [red, orange, yellow, green, sky, violet]
      .map(
        (color, i) =>
          `<path d="M${m - 230 + i * 15} 290A${230 - i * 15} ${226 - i * 15} 0 0 1 ${m + 230 - i * 15} 290" fill="none" stroke="${shade(color, 0.3)}" stroke-width="15.5"/>`,
      )
      .join('') +
    repeat(14, i => cloud(i * 92 - 50, 40 + ((i * 53) % 70), 76 + ((i * 29) % 40), '#E6F5FE')) +
    thing('castle', w * 0.67, 272, 130) +
    thing('balloon', w * 0.27, 130, 60) +
    thing('plane', w * 0.62, 110, 70) +
    repeat(16, i => disc(i * 78 - 10, 292 + (i % 2) * 10, 50, '#F4FBFF')) +
    sheet(w, 300, H, '#F4FBFF') +
    repeat(18, i => disc(i * 70, 338, 30, white))
  );
};

/**
 * The swing is fixed to the left edge and the slide to the right. The swing stands on x 30 to 174
 * and the chute ends at w - 196, so they begin to meet below a width of about 370. The chains end
 * at 206, just inside the seat that starts at 204. The chute's T continues the curve smoothly by
 * mirroring its control point.
 */
const playground = (w: number) =>
  sheet(w, 0, H, '#CBEDFB') +
  clouds([
    [30, 30, 90],
    [w * 0.66, 22, 90],
  ]) +
  repeat(8, i => bush(i * 72 - 20, 186, 96, i % 2 ? '#9BDB94' : '#8BD288')) +
  sheet(w, 226, H, '#A8DE80') +
  hills(w, 270, H, '#F9DFA0', { waves: 2, height: 16 }) +
  stroke('M30 266L54 110M78 266L54 110M150 266L126 110M174 266L126 110M50 112H130', '#F2779F', 8) +
  stroke('M72 114V206M108 114V206', '#8794B5', 3) +
  box(64, 204, 52, 9, 4, '#FFB457') +
  stroke(`M${w - 40} 268V130M${w - 78} 268V130`, '#5FA7F2', 9) +
  path(`M${w - 88} 130L${w - 59} 94L${w - 30} 130Z`, red) +
  stroke(`M${w - 84} 150Q${w - 130} 170 ${w - 150} 240T${w - 196} 268`, '#FFCF3F', 20) +
  stroke(`M${w - 78} 170H${w - 40}M${w - 78} 196H${w - 40}M${w - 78} 222H${w - 40}`, '#5FA7F2', 5) +
  thing('ball', w * 0.16, 324, 42) +
  thing('bucket', w * 0.6, 322, 40) +
  sprinkle(w, 50, 20, 17, (x, y, size) => disc(x, 290 + y, 1 + size * 1.6, '#EBC477'));

const castle = (w: number) => {
  // The height is 280 - top, so towers of different heights share one foot. With top 130 the wall
  // is 150 high, the roof peaks at 68 and the pole runs from 46 to 72, its lower end overlapping
  // the roof. The pole is drawn after the flag and covers its straight edge.
  const tower = (x: number, top: number, width: number, roof: string) =>
    box(x, top, width, 280 - top, 4, '#E3DBF8') +
    path(`M${x - 8} ${top + 4}L${x + width / 2} ${top - 62}L${x + width + 8} ${top + 4}Z`, roof) +
    box(x + width / 2 - 8, top + 24, 16, 26, 8, '#B6A8E6') +
    path(`M${x + width / 2} ${top - 84}h26l-8 8l8 8h-26Z`, yellow) +
    stroke(`M${x + width / 2} ${top - 84}V${top - 58}`, '#B6A8E6', 3);
  // The wall comes after the towers and covers their lower parts, and the front hill then hides
  // where the stone meets the ground. The battlements go 6 down into the wall, in its own colour,
  // so that no seam shows. Gate and path both use w * 0.42 to w * 0.54; keep these equal, or the
  // path no longer starts at the gate. Blossoms swap their two colours from bush to bush.
  return (
    sheet(w, 0, H, '#FFDDE9') +
    sheet(w, 110, H, '#FFE9DC') +
    clouds(
      [
        [20, 40, 80],
        [w * 0.74, 30, 90],
      ],
      '#FFF6FA',
    ) +
    hills(w, 220, H, '#C4E6B2', { waves: 2, height: 30 }) +
    tower(w * 0.1, 130, 56, '#F78FA7') +
    tower(w * 0.76, 130, 56, '#F78FA7') +
    tower(w * 0.27, 104, 50, '#9C86F0') +
    tower(w * 0.6, 104, 50, '#9C86F0') +
    box(w * 0.14, 172, w * 0.68, 112, 4, '#D5CAF4') +
    repeat(9, i => box(w * 0.14 + (i * w * 0.68) / 9 + 5, 158, 22, 20, 3, '#D5CAF4')) +
    path(`M${w * 0.42} 284V226Q${w * 0.42} 196 ${w * 0.48} 196T${w * 0.54} 226V284Z`, '#A98BD9') +
    hills(w, 272, H, '#A5DB8A', { waves: 3, height: 10 }) +
    path(`M${w * 0.42} 280H${w * 0.54}L${w * 0.7} ${H}H${w * 0.24}Z`, '#F6E3BF') +
    [0.06, 0.16, 0.8, 0.92]
      .map(
        (x, i) =>
          bush(w * x - 20, 280, 50, '#7CC777') +
          blossom(w * x - 4, 290, 7, i % 2 ? pink : white) +
          blossom(w * x + 14, 298, 6, i % 2 ? white : pink),
      )
      .join('')
  );
};

/**
 * The lava repeats the crater's corners at w * 0.7 and w * 0.78, so it has to move with the
 * mountain. Both dinosaurs come before the front hill, which can cover their feet. The eggs are 30
 * apart with the middle one 8 higher; their spots stay at 302 and 312 in each, so they sit lower
 * on the middle egg and the three do not look alike.
 */
const dinosaurs = (w: number) =>
  sheet(w, 0, H, '#FFE7BF') +
  disc(w * 0.3, 80, 36, '#FFD27A') +
  path(`M${w * 0.56} 240L${w * 0.7} 70H${w * 0.78}L${w * 0.94} 240Z`, '#C98F86') +
  path(
    `M${w * 0.7} 70H${w * 0.78}L${w * 0.8} 92Q${w * 0.785} 128 ${w * 0.77} 100Q${w * 0.755} 140 ${w * 0.74} 104Q${w * 0.71} 130 ${w * 0.685} 88Z`,
    '#FF8E5E',
  ) +
  clouds(
    [
      [w * 0.68, 22, 90],
      [w * 0.76, 6, 70],
    ],
    '#F4D8C8',
  ) +
  hills(w, 214, H, '#B9DC8C', { waves: 2, height: 34 }) +
  thing('palm', 60, 256, 190) +
  thing('palm', w * 0.95, 262, 150) +
  thing('dinosaur', w * 0.62, 268, 120) +
  thing('dinosaur', w * 0.2, 232, 60, { color: '#9ACD6E', flip: true }) +
  hills(w, 262, H, '#94CB6B', { waves: 3, height: 14, shift: 70 }) +
  [0, 1, 2]
    .map(
      i =>
        oval(w * 0.8 + i * 30, 308 - (i % 2) * 8, 15, 19, [white, '#FFF3DC', '#E9F6FF'][i]) +
        disc(w * 0.8 + i * 30 - 4, 302, 3.4, [pink, teal, violet][i]) +
        disc(w * 0.8 + i * 30 + 5, 312, 2.6, [pink, teal, violet][i]),
    )
    .join('') +
  sprinkle(w, 50, 18, 19, (x, y, size) => grass(x, 296 + y, 10 + size * 6, '#74AE4E'));

/**
 * The chalk marks have fixed coordinates inside the green area, x 100 to 356 and y 46 to 176, so
 * the board cannot be moved without them. Their opacity belongs to the group, which keeps crossing
 * strokes from showing darker spots. Each book's top and height add up to 200, the upper edge of
 * the shelf: 160 + 40 or 154 + 46. The globe stands on its own shelf at 108 in the same way.
 */
const classroom = (w: number) =>
  sheet(w, 0, H, '#FFF0D2') +
  sheet(w, 236, 248, '#EBC899') +
  sheet(w, 248, H, '#DDA571') +
  repeat(7, i => stroke(`M${i * 92 - 20} ${H}L${i * 80 + 16} 250`, '#CF9560', 2)) +
  box(90, 36, 276, 150, 10, '#C58B5B') +
  box(100, 46, 256, 130, 5, '#4B9C8B') +
  `<g opacity=".8">${stroke('M124 86l12 -26l12 26M128 78h16M168 60v26M168 60q16 0 14 7t-14 6q18 0 16 7t-16 6M220 66q-14 -10 -18 6t18 8', white, 4)}${stroke('M260 74H276M268 66V82M300 70H316M300 78H316M128 120q40 -20 80 0t80 0', '#FFE9A8', 4)}${at(320, 140, 1, star(12, '#FFC9DA'))}</g>` +
  box(180, 182, 100, 8, 4, '#A36C40') +
  box(w - 130, 40, 106, 130, 8, white) +
  box(w - 122, 48, 90, 114, 5, '#A5DEF8') +
  cloud(w - 110, 70, 50) +
  stroke(`M${w - 77} 48V162`, white, 5) +
  thing('earth', 44, 108, 62) +
  box(14, 108, 62, 8, 3, '#C58B5B') +
  [red, yellow, teal, violet]
    .map((color, i) => box(18 + i * 13, 200 - 40 - (i % 2) * 6, 11, 40 + (i % 2) * 6, 2, color))
    .join('') +
  box(12, 200, 62, 8, 3, '#C58B5B') +
  box(w - 190, 236, 160, 14, 5, '#F2B66F') +
  stroke(`M${w - 176} 250V306M${w - 44} 250V306`, '#C9853F', 9) +
  thing('books', w - 130, 240, 50) +
  thing('apple', w - 72, 240, 34);

/**
 * Spectators are 24 apart and odd rows shift by 12, so heads appear between those in front. Steps
 * of 3 through seven colours give neighbours different ones. Their opacity is put in by replacing
 * text, which works only while `disc` writes a circle tag. The net's upright threads are a fixed
 * 20 apart, the last 174 from the left post, and so stay inside the goal from a width of 475; the
 * level threads follow its width. Stripes of the lawn widen towards the viewer.
 */
const pitch = (w: number) =>
  sheet(w, 0, H, '#BDE6FB') +
  path(`M-2 60Q${w / 2} 26 ${w + 2} 60V200H-2Z`, '#8FA0D8') +
  repeat(5, row =>
    repeat(Math.ceil(w / 24), i =>
      disc(
        i * 24 + (row % 2) * 12,
        76 + row * 23,
        8.5,
        [red, yellow, white, sky, lime, pink, orange][(i * 3 + row * 2) % 7],
      ).replace('<circle', '<circle opacity=".75"'),
    ),
  ) +
  sheet(w, 186, 206, white) +
  [red, blue, yellow, green]
    .map((color, i) => box(i * (w / 4) + 14, 190, w / 4 - 28, 12, 3, shade(color, 0.3)))
    .join('') +
  sheet(w, 206, H, '#8BD36F') +
  repeat(5, i => path(`M${i * (w / 4.5) - 40} 206h${w / 9}L${i * (w / 3.6) - 20} ${H}h${-w / 6}Z`, '#9BDD7E')) +
  stroke(`M${w * 0.6} 256V132H${w - 16}V256`, white, 7) +
  `<g opacity=".7">${stroke(`${repeat(9, i => `M${w * 0.6 + 14 + i * 20} 136V250`)}${repeat(6, i => `M${w * 0.6 + 4} ${150 + i * 18}H${w - 20}`)}`, white, 1.6)}</g>` +
  stroke(`M-4 256H${w + 4}`, white, 4) +
  `<ellipse cx="${w * 0.38}" cy="306" rx="150" ry="26" fill="none" stroke="#fff" stroke-width="4"/>` +
  thing('football', w * 0.14, 316, 44) +
  pennants(w, 6, [red, white, blue, yellow], 10);

/**
 * Mast, sails and ropes are drawn in their own coordinates and moved together to w * 0.12. The
 * mast reaches down to 262 and the deck, painted later from 246, hides its foot. Thirteen posts at
 * steps of w / 12 put one on each edge, both partly cut off, so the railing seems to go on. The
 * handrail covers their tops. The parrot's foot at 254 rests 2 inside the barrel, which starts at
 * 252.
 */
const pirates = (w: number) =>
  sheet(w, 0, 220, '#BFEAFB') +
  clouds([
    [w * 0.3, 20, 110],
    [w * 0.7, 36, 100],
  ]) +
  sheet(w, 176, H, '#4DBBE2') +
  stroke(`M40 196h60M${w * 0.44} 206h70M${w * 0.8} 192h50`, '#9DE0F4', 4) +
  path(`M${w * 0.6} 186Q${w * 0.7} 150 ${w * 0.82} 186Z`, '#F7DFA3') +
  thing('palm', w * 0.71, 176, 92) +
  thing('treasure', w * 0.76, 188, 30) +
  at(
    w * 0.12,
    0,
    1,
    stroke('M64 262V-4', '#B57B4C', 13) +
      path('M74 20Q190 40 178 150Q130 134 74 150Z', white) +
      path('M74 50Q180 66 184 84L182 104Q130 90 74 100Z', '#F5A6A6') +
      stroke('M-10 200L64 4M-60 214L60 20', '#D9B58C', 3),
  ) +
  sheet(w, 246, 262, '#C98952') +
  sheet(w, 262, H, '#E0A870') +
  repeat(6, i => sheet(w, 276 + i * 16, 278 + i * 16, '#CF935A')) +
  repeat(13, i => box(i * (w / 12) - 8, 216, 10, 44, 4, '#B57B4C')) +
  box(-4, 208, w + 8, 13, 6, '#D99A67') +
  box(w * 0.76, 252, 62, 62, 14, '#B57B4C') +
  stroke(`M${w * 0.76} 270h62M${w * 0.76} 298h62`, '#7E8AA8', 6) +
  thing('parrot', w * 0.8, 254, 54) +
  `<g fill="none" stroke="#8F6A3F" stroke-width="7"><ellipse cx="${w * 0.2}" cy="312" rx="26" ry="9"/><ellipse cx="${w * 0.2}" cy="304" rx="22" ry="8"/></g>`;

/**
 * A pyramid is a light triangle with a darker one over its right side. They share the peak and the
 * right corner, 150, 90 and 260, 232 for the first, so both paths change together. The dunes
 * painted next hide the straight base lines. The camel stands before the last dune is drawn, so
 * its ridge can cover the feet, while both cacti are in front of it.
 */
const desert = (w: number) =>
  sheet(w, 0, H, '#FFE3B5') +
  sheet(w, 0, 90, '#FFD9A6') +
  disc(w * 0.64, 84, 34, '#FFF3C4') +
  path('M40 232L150 90L260 232Z', '#F2C07E') +
  path('M150 90L260 232H180Z', '#E3A863') +
  path(`M${w * 0.42} 232L${w * 0.56} 138L${w * 0.7} 232Z`, '#F5CB8F') +
  path(`M${w * 0.56} 138L${w * 0.7} 232H${w * 0.6}Z`, '#E8B373') +
  hills(w, 222, H, '#FAD392', { waves: 2, height: 24 }) +
  thing('camel', w * 0.8, 258, 100) +
  hills(w, 262, H, '#F6C57B', { waves: 3, height: 18, shift: 60 }) +
  thing('cactus', 44, 300, 110) +
  thing('cactus', w * 0.93, 306, 64) +
  stroke('M180 300q20 -8 40 0M300 318q24 -10 48 0M90 328q16 -6 30 0', '#E8B062', 4);

const jungle = (w: number) => {
  // Drawn upwards from its stalk at the origin. It is scaled first, then turned and then moved, so
  // x, y is where it grows and `turn` swings it about that point. The blade is 116 long at size
  // 100, hence 174 at 150.
  const leaf = (x: number, y: number, size: number, turn: number, color: string) =>
    `<g transform="translate(${round(x)} ${round(y)}) rotate(${turn}) scale(${size / 100})">${path('M0 0C-46 -20 -44 -78 0 -116C44 -78 46 -20 0 0Z', color)}${stroke('M0 -4V-100M0 -30L-22 -48M0 -30L22 -48M0 -56L-20 -72M0 -56L20 -72', shade(color, 0.22), 4)}</g>`;
  // The animals come before the big leaves, so that leaves may overlap them, and the last hill
  // covers the stalks that begin below it. Eight trees at steps of w / 7 reach past the right
  // edge. The list of leaves mixes numbers and a colour, so its items have the type of either and
  // need the casts.
  return (
    sheet(w, 0, H, '#D2F3C6') +
    disc(w * 0.45, 96, 90, '#E6FAD6') +
    repeat(8, i => roundTree(i * (w / 7) + 10, 244, 160 + ((i * 41) % 50), i % 2 ? '#A4DD9A' : '#B3E3A5', '#A9B98C')) +
    stroke(`M${w * 0.1} -4Q${w * 0.26} 110 ${w * 0.42} -4M${w * 0.66} -4Q${w * 0.8} 90 ${w * 0.97} -4`, '#7CBF6B', 6) +
    hills(w, 244, H, '#7CCB74', { waves: 2, height: 14 }) +
    path(`M${w * 0.6} 0h30Q${w * 0.67} 90 ${w * 0.65} 262h-46Q${w * 0.6} 90 ${w * 0.6} 0Z`, '#C3A179') +
    thing('butterfly', w * 0.75, 130, 44) +
    thing('elephant', w * 0.86, 300, 110) +
    thing('monkey', w * 0.71, 308, 70) +
    thing('parrot', w * 0.3, 90, 48) +
    [
      [10, 300, 150, -18, '#4FAF5C'],
      [60, 322, 120, 14, '#62BF6B'],
      [-6, 342, 130, 34, '#3F9F58'],
      [w - 8, 296, 150, 16, '#4FAF5C'],
      [w - 40, 342, 100, -14, '#62BF6B'],
    ]
      .map(([x, y, s, t, c]) => leaf(x as number, y as number, s as number, t as number, c as string))
      .join('') +
    hills(w, 310, H, '#68BE62', { waves: 3, height: 8 }) +
    [0.2, 0.34, 0.62].map((x, i) => blossom(w * x, 322, 8, [pink, yellow, white][i], orange)).join('')
  );
};

/**
 * A balloon's string starts 22 below its centre and is drawn first, so the balloon, 26 high from
 * the centre, hides the upper end. The scallops on the table have a radius of 15 at steps of 30
 * and therefore just touch. Confetti alternates between dots and strips, the strips turned about
 * their own point. The shadow is last so that it lies over confetti on the floor.
 */
const party = (w: number) =>
  sheet(w, 0, H, '#FFDCE8') +
  rays(w * 0.4, 190, 520, '#FFE6EF', 16) +
  sheet(w, 258, H, '#C7A6F0') +
  sheet(w, 258, 266, white) +
  pennants(w, 14, [red, yellow, teal, violet, orange], 24) +
  [
    [40, 190, red],
    [74, 150, yellow],
    [16, 130, sky],
    [w - 40, 180, violet],
    [w - 78, 140, lime],
    [w - 14, 120, orange],
  ]
    .map(
      ([x, y, color]) =>
        stroke(`M${x} ${(y as number) + 22}q8 30 -2 70`, '#BBA3D9', 2) +
        oval(x as number, y as number, 21, 26, color as string) +
        oval((x as number) - 7, (y as number) - 9, 5, 7, white).replace('<ellipse', '<ellipse opacity=".6"'),
    )
    .join('') +
  box(w - 190, 222, 160, 14, 6, white) +
  path(`M${w - 184} 234H${w - 36}V306H${w - 184}Z`, '#FFF3DC') +
  repeat(5, i => disc(w - 169 + i * 30, 236, 15, pink)) +
  thing('birthdayCake', w - 112, 226, 84) +
  thing('present', 50, 312, 66) +
  thing('present', 104, 322, 44, { color: teal }) +
  sprinkle(w, 250, 40, 23, (x, y, _size, i) =>
    i % 2
      ? disc(x, y + 40, 3, [red, yellow, sky, lime][i % 4])
      : `<g transform="rotate(${(i * 53) % 180} ${round(x)} ${round(y + 40)})">${box(x, y + 40, 9, 4, 2, [violet, orange, teal][i % 3])}</g>`,
  ) +
  shadow(w * 0.4, 314, 120, '#B592E2');

/** For narrow pictures, which lose most of their height on a wide screen: all that matters is in their middle. */
const tall =
  (draw: (width: number) => string, above: string, below: string) =>
  (width: number): string => {
    // The drawing is made for 515, so this is 1 there and 2 at a width of 1030.
    const size = width / 515;
    // Keeps the middle at 171 for any scale. At a width of 1030 it is -171, so the top and bottom
    // quarters of the drawing fall outside; at half of 515 it is 85.5, which leaves a free strip
    // above and below.
    const top = (H * (1 - size)) / 2;
    // The two colours lie behind and show only where the scaled drawing does not reach, so they
    // should continue its upper and lower edges, as the sky of `candy` does. The drawing is always
    // asked for 515, never for the real width; the scale does the rest.
    return sheet(width, 0, H / 2, above) + sheet(width, H / 2, H, below) + at(0, round(top), size, draw(515));
  };

/** In the order of their ids, from 8 on; each for a width at a height of 342. */
export const PLACES: readonly ((width: number) => string)[] = [
  bedroom,
  beach,
  forest,
  city,
  reef,
  tall(candy, '#FFE3EF', '#FFF3DC'),
  tall(moon, '#3B4386', '#AEB4EC'),
  tall(theatre, '#F0636B', '#D2945E'),
  tall(snow, '#CDE6FA', white),
  farm,
  rainbow,
  playground,
  castle,
  dinosaurs,
  classroom,
  pitch,
  pirates,
  desert,
  jungle,
  party,
];
/**
 * For callers, who pass only a width to a place and need the matching height.
 */
export const PLACE_HEIGHT = H;
