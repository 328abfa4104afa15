/** Pictures of the puzzles that the app shows as scenes. The gaps have to be exactly where the scenes put pieces. */
import { block } from '../../../art/compose';
import { at, box, disc, inked, oval, path, round, stroke } from '../../../art/ink';
import { drawMotif, type MotifOptions } from '../../../art/motifs';
import {
  bush,
  closeButton,
  cloud,
  flower,
  grass,
  hills,
  motif,
  roundTree,
  sparkle,
  sprinkle,
  starPath,
} from '../../../art/scenery';
import { PALETTE, shade } from '../../../art/style';
import { drawMascot } from '../mascot';
import type { Picture } from '../picture';
import { pointingHand } from './dashboard';

const FOLDER = 'src/modules/cabinet-training-v2/images';
const WHITE = PALETTE.white;

/**
 * Despite its name it also makes webp files: `format` changes the extension and nothing else.
 */
const png = (name: string, width: number, height: number, art: string, format = 'png'): Picture => ({
  file: `${FOLDER}/${name}@opt.${format}`,
  width,
  height,
  art,
});
/**
 * The drawing fills the square from corner to corner, so `size` is both the picture's and the
 * motif's. To give a format, pass `{}` for the options.
 */
const thing = (name: string, size: number, drawing: string, options: MotifOptions = {}, format = 'png') =>
  png(name, size, size, motif(drawing, 0, 0, size, options), format);

/** A part of a drawing, cut out like a window. */
const cut = (art: string, x: number, y: number, width: number, height: number): string =>
  `<svg width="${width}" height="${height}" viewBox="${x} ${y} ${width} ${height}">${art}</svg>`;

/**
 * The rectangle is drawn 2 inside the box on each side, as half of its line of 3 falls outside it.
 * A gap of 117 has its line from 0.5 to 116.5, so nothing is cut at the picture's edge. Callers
 * can therefore give the exact box of the piece. A fill with alpha lets the scene shine through.
 */
const dashed = (
  x: number,
  y: number,
  width: number,
  height: number,
  r: number,
  fill = '#FFFFFF',
  edge = '#8E9BC4',
): string =>
  `<rect x="${round(x + 2)}" y="${round(y + 2)}" width="${round(width - 4)}" height="${round(height - 4)}" rx="${r}" fill="${fill}" stroke="${edge}" stroke-width="3" stroke-dasharray="9 7" stroke-linecap="round"/>`;

// Backgrounds. They are plain, as the screen's shape decides how much of them shows.
const [W, H] = [800, 440];
/**
 * Must be the first layer of a backdrop, as it covers the whole picture.
 */
const sheet = (color: string) => `<path d="M0 0H${W}V${H}H0Z" fill="${color}"/>`;
/**
 * For a `size` from 0 to 1 the radius is 12 to 46. Dots near the edge may be cut by the picture.
 */
const dots = (color: string, seed: number) =>
  sprinkle(W, H, 22, seed, (x, y, size) => disc(x, y, 12 + size * 34, color));

/**
 * Each key is a file name, and `scenes` picks webp for two of them by that name. In `bg-76517`
 * every third plant is a flower, and `(i / 3) % 3` steps through the three colours: plants 0, 3, 6
 * and 9 are white, pink, yellow and white. The last stripe of `bg-75931` runs from 788 to 814, so
 * the wall is covered up to its right edge.
 */
const BACKDROPS: Record<string, string> = {
  'bg-79758':
    sheet('#DCF6F6') +
    cloud(110, 50, 120) +
    cloud(580, 30, 150) +
    cloud(380, 90, 80) +
    hills(W, 300, H, '#BEE9C4', { waves: 2, height: 50 }) +
    bush(60, 270, 130, '#8FD69B') +
    roundTree(700, 350, 190, '#7CCB8B') +
    hills(W, 350, H, '#9BDCA0', { waves: 3, height: 20 }),
  'bg-80054':
    sheet('#371A67') +
    sprinkle(W, H, 70, 4, (x, y, size) =>
      size > 0.7 ? sparkle(x, y, 4 + size * 6, '#FFE99B') : disc(x, y, 1 + size * 2, '#B69AE8'),
    ) +
    hills(W, 380, H, '#4B2A86', { waves: 2, height: 30 }),
  'bg-79940':
    sheet('#6A74CD') +
    sprinkle(W, H, 60, 6, (x, y) => stroke(`M${round(x)} ${round(y)}l-6 16`, '#8F99E4', 4)) +
    hills(W, 360, H, '#5560B8', { waves: 2, height: 26 }),
  'bg-80506': sheet('#FDD592') + dots('#FFDFA8', 3) + hills(W, 350, H, '#B9DE7F', { waves: 3, height: 26 }),
  'bg-75931': sheet('#E2D8C7') + Array.from({ length: 14 }, (_, i) => box(i * 60 + 8, 0, 26, H, 0, '#E9E1D2')).join(''),
  'bg-77861': sheet('#7856DA') + dots('#8464E2', 8),
  'bg-79475': sheet('#FFF0A0') + dots('#FFF5BD', 5),
  'bg-76517':
    sheet('#C9EB9F') +
    sprinkle(W, H, 34, 7, (x, y, size, i) =>
      i % 3 ? grass(x, y, 14 + size * 8, '#AEDC7C') : flower(x, y, 8, [WHITE, '#FFC2DA', '#FFE27A'][((i / 3) % 3) | 0]),
    ),
  'bg-72721': sheet('#BFECCC') + dots('#CBF1D6', 9) + hills(W, 370, H, '#A9E0B9', { waves: 3, height: 20 }),
  'bg-80819': sheet('#FFEDBF') + dots('#FFF3D3', 11),
  'bg-79795':
    sheet('#80D2E0') +
    cloud(90, 40, 130, '#A5E2EC') +
    cloud(560, 60, 150, '#A5E2EC') +
    hills(W, 330, H, '#6AC3D4', { waves: 2, height: 30 }),
  'bg-80159': sheet('#B5FBFF') + dots('#C8FCFF', 13) + hills(W, 360, H, '#97EBEF', { waves: 2, height: 24 }),
  'bg-79383':
    sheet('#C9F4F9') + cloud(70, 30, 120) + cloud(600, 50, 130) + hills(W, 340, H, '#AEE8C0', { waves: 3, height: 22 }),
  'bg-80007': sheet('#4A228B') + dots('#552C98', 15),
  // The green arrow stands on it.
  'bg-79232': sheet('#F7C9A9') + dots('#FBD8BF', 17),
};

/**
 * Wall, doorway and roof are all symmetrical about 120. The wall is repeated without an outline
 * before the boards are drawn on it, and the roof comes later, so that it covers the wall's upper
 * edge. The bone is drawn around 0, 0, so its offset of 120, 76 is its centre.
 */
const kennel = `${inked(path('M54 84L120 26L186 84V150H54Z', '#E9A566'), 4)}${path('M54 84H186V150H54Z', '#F1B679')}${stroke('M54 106H186M54 128H186', '#DE9A59', 3)}${path('M88 150V112Q88 88 120 88Q152 88 152 112V150Z', '#5A3F4F')}${inked(path('M34 88L114 14Q120 9 126 14L206 88Q210 94 203 98L196 102L120 36L44 102L37 98Q30 94 34 88Z', PALETTE.red), 4)}${at(120, 76, 0.5, inked(path('M-22 -7C-36 -22 -46 -4 -34 0C-46 4 -36 22 -22 7H22C36 22 46 4 34 0C46 -4 36 -22 22 -7Z', WHITE), 5))}${motif('drum', 0, 0, 0.1)}`;

/**
 * Starts at 200, to the right of the kennel's wall, which ends at 186. The shadow in `image-79758`
 * spans 20 to 252 and so lies under both.
 */
const bowl = `${inked(path('M200 132H244L238 152H206Z', PALETTE.sky), 3.5)}${oval(222, 132, 21, 5, '#B27A50')}`;

/** A fish that is as long as its box. */
function longFish(width: number, height: number, color: string): string {
  // The outline needs room, so the fish is 8 smaller than its box and is shifted by 4 at the end:
  // a box of 300 by 90 leaves 292 by 82.
  const [w, h] = [width - 8, height - 8];
  // All points are shares of the length and height, so one drawing serves a short and a long fish.
  const body = path(
    `M${w * 0.24} ${h * 0.5}Q${w * 0.45} ${-h * 0.06} ${w * 0.74} ${h * 0.1}Q${w * 0.98} ${h * 0.24} ${w} ${h * 0.52}Q${w * 0.96} ${h * 0.84} ${w * 0.7} ${h * 0.94}Q${w * 0.45} ${h * 1.04} ${w * 0.24} ${h * 0.5}Z`,
    color,
  );
  // Reaches to 0.28 of the length, while the body begins at 0.24. The overlap hides the joint, as
  // the body is drawn over the tail.
  const tail = path(
    `M${w * 0.28} ${h * 0.5}L${w * 0.05} ${h * 0.06}Q0 0 ${w * 0.02} ${h * 0.12}L${w * 0.07} ${h * 0.5}L${w * 0.02} ${h * 0.88}Q0 ${h} ${w * 0.05} ${h * 0.94}Z`,
    shade(color, -0.15),
  );
  // The width of the stripes follows the height of the fish: 0.09 of 82 is about 7.4, and of 44
  // about 4.
  const stripes = [0.42, 0.54, 0.66]
    .map(x =>
      stroke(
        `M${round(w * x)} ${round(h * 0.24)}Q${round(w * (x + 0.035))} ${round(h * 0.5)} ${round(w * x)} ${round(h * 0.78)}`,
        shade(color, 0.45),
        h * 0.09,
      ),
    )
    .join('');
  // Stripes, eye and mouth come after the outlined shape, or the body would cover them. The
  // outline of 3.5 and the mouth's line of 3 are fixed and don't shrink with the fish. In
  // `variant-6589` the small fish starts at 26 and is 52 high, so its box rests on the bottom of
  // 78.
  return at(
    4,
    4,
    1,
    `${inked(tail + body, 3.5)}${stripes}${disc(w * 0.84, h * 0.4, h * 0.09, PALETTE.ink)}${disc(w * 0.83, h * 0.37, h * 0.03, WHITE)}${stroke(`M${round(w * 0.9)} ${round(h * 0.62)}Q${round(w * 0.93)} ${round(h * 0.7)} ${round(w * 0.965)} ${round(h * 0.62)}`, PALETTE.ink, 3)}`,
  );
}

/**
 * Drawn for 400 by 36. The two brackets mirror each other about the middle, 200.
 */
const board = (color: string): string =>
  `${inked(box(4, 4, 392, 24, 8, color), 3)}${box(4, 4, 392, 10, 5, shade(color, 0.3))}${path('M50 28H74V33H56Q50 33 50 28ZM326 28H350Q350 33 344 33H326Z', shade(color, -0.3))}`;

/**
 * Spans 8 to 300 of a picture 306 wide. The puzzle asks for the shortest thing, so this and the
 * bunting must stay clearly longer than the crayon, which spans only 78.
 */
const longPencil = `${inked(path('M8 21L44 6V36Z', '#FFD9B3') + box(44, 6, 214, 30, 0, PALETTE.blue) + box(258, 6, 18, 30, 0, PALETTE.grey) + path('M276 6H288Q300 6 300 21Q300 36 288 36H276Z', PALETTE.pink), 3.5)}${path('M8 21L22 15V27Z', PALETTE.ink)}${box(44, 6, 214, 10, 0, shade(PALETTE.blue, 0.35))}${box(44, 27, 214, 9, 0, shade(PALETTE.blue, -0.14))}`;
/**
 * Flags stand 35.5 apart, from 14 to 292.5. The sine lowers those in the middle by almost 6, to
 * follow the sag of the string. The lowest tips reach about 48, which fits the height of 54.
 */
const bunting = `${stroke('M6 8Q153 22 300 8', PALETTE.ink, 4)}${Array.from({ length: 8 }, (_, i) => {
  const x = 14 + i * 35.5;
  const y = 10 + Math.sin(((i + 0.5) / 8) * Math.PI) * 6;
  return inked(
    path(
      `M${x} ${round(y)}H${x + 30}L${x + 15} ${round(y + 32)}Z`,
      [PALETTE.red, PALETTE.yellow, PALETTE.sky, PALETTE.lime][i % 4],
    ),
    2.5,
  );
}).join('')}`;
/**
 * The shift of 94 centres the crayon in a picture of 276: it runs from 98 to 176. The empty room
 * at its sides belongs to the picture, so the crayon looks short beside the others at the same
 * scale.
 */
const shortCrayon = at(
  94,
  0,
  1,
  `${inked(path('M4 18L20 10V27Z', PALETTE.lime) + box(20, 5, 62, 27, 4, PALETTE.green), 3)}${box(30, 5, 42, 27, 0, shade(PALETTE.green, 0.45))}${stroke('M36 18H66', PALETTE.green, 4)}`,
);

/** Rainbow behind hills, 294 by 234: what is left of it round the gap tells which piece fits. */
function rainbow(colors: string[]): string {
  // Full circles are laid from the largest to the smallest, and each covers all but a band of 17
  // of the one before. The radii are 136, 119, 102, 85 and 68.
  const arcs = colors.map((color, i) => `<circle cx="147" cy="236" r="${136 - i * 17}" fill="${color}"/>`).join('');
  // A disc of the sky's colour with radius 51 hollows out the rainbow. That is 136 - 5 * 17, so
  // five colours fit exactly: a sixth would be hidden, and with four the inner band would be 34
  // wide. The hill covers the lower ends, and the house stands on it.
  return `${path('M0 0H294V234H0Z', '#BDEBFB')}${cloud(10, 18, 70)}${cloud(214, 26, 64)}${arcs}${disc(147, 236, 51, '#BDEBFB')}${path('M0 206Q70 178 147 204T294 204V234H0Z', PALETTE.green)}${motif('house', 118, 156, 58)}`;
}
/**
 * Listed from the outer band inwards. `scenes` copies it before reversing, as `reverse` changes
 * the array in place and would spoil the right answer too.
 */
const RAINBOW = [PALETTE.red, PALETTE.orange, PALETTE.yellow, PALETTE.green, PALETTE.blue] as string[];
/**
 * Cuts the same square, 174 from 60, 60, that `zone-bg-77071` leaves open, so the bands go on from
 * the scene into the piece. Change both together. The frame's line of 4 is centred 2 inside the
 * edge and so is shown whole.
 */
const piece = (art: string) =>
  `${cut(art, 60, 60, 174, 174)}<rect x="2" y="2" width="170" height="170" fill="none" stroke="${PALETTE.ink}" stroke-width="4"/>`;

/** A street with a car, or with a gap where the car was. */
const street = (car: boolean): string =>
  `<clipPath id="card"><rect x="3" y="3" width="222" height="132" rx="16"/></clipPath>${inked(box(3, 3, 222, 132, 16, '#BFE9FB'), 3)}<g clip-path="url(#card)">${path('M0 0H228V138H0Z', '#BFE9FB')}${cloud(120, 10, 50)}${hills(228, 84, 138, '#9EDD79', { waves: 2, height: 14 })}${motif('house', 10, 22, 66)}${motif('tree', 66, 38, 48)}${path('M0 104H228V138H0Z', '#A5B1CC')}${motif('sun', 178, 8, 30)}${motif('dog', 22, 92, 36)}${car ? motif('car', 106, 45, 90) : ''}</g>${car ? '' : dashed(91, 45, 120, 88, 14, '#FFFFFFDD')}`;

/**
 * Six dots a row at a step of 29 fill 174 exactly, with half a step at each edge. Adding the row
 * number to `i` shifts the colours from row to row; without it the even row length would give
 * whole columns of one colour.
 */
const dottedCloth = `${path('M0 0H174V174H0Z', PALETTE.sky)}${Array.from({ length: 36 }, (_, i) => disc(14.5 + (i % 6) * 29, 14.5 + Math.floor(i / 6) * 29, 8.5, (i + Math.floor(i / 6)) % 2 ? WHITE : PALETTE.yellow)).join('')}`;
/**
 * Nine stripes of 20 make 180, so the last one runs past the cloth's 174 and is cut.
 */
const stripedCloth = Array.from({ length: 9 }, (_, i) =>
  path(`M0 ${i * 20}H174V${i * 20 + 20}H0Z`, [PALETTE.red, PALETTE.yellow, PALETTE.pink][i % 3]),
).join('');
/**
 * The gap is drawn outside the clipped group, over the cloth, and its white fill hides the pattern
 * there. It measures 78 by 78, like the patch in `variant-80007-1`. That patch is cut from the
 * dotted cloth at 48, 48, so the gap there must start at 48 for the dots to line up.
 */
const cloth = (art: string, gapX: number): string =>
  `<clipPath id="rug"><rect x="5" y="5" width="164" height="164" rx="22"/></clipPath>${inked(box(5, 5, 164, 164, 22, WHITE), 4)}<g clip-path="url(#rug)">${art}</g>${dashed(gapX, 48, 78, 78, 8)}`;

/**
 * The wheel that is left and the gap both have boxes of 60 at height 81, so their centres, 50 and
 * 123 across, are level at 111. A corner radius of 30 is more than half of the gap's side after
 * the inset, which makes it a circle.
 */
const carWithoutWheel = `${inked(path('M10 104V78Q10 66 24 64L46 60L62 34Q66 28 74 28H116Q124 28 130 34L150 60L162 64Q172 66 172 78V104Q172 110 166 110H16Q10 110 10 104Z', PALETTE.red), 4)}${path('M62 58L74 38H92V58ZM100 38H114Q120 38 124 42L136 58H100Z', '#BDEBFB')}${path('M10 90H172V104Q172 110 166 110H16Q10 110 10 104Z', shade(PALETTE.red, -0.18))}${at(20, 81, 0.6, wheel())}${dashed(93, 81, 60, 60, 30)}`;
/**
 * Drawn on a grid of 100 with its centre at 50, 50, so the callers choose its size by scale. It
 * must stay a function declaration: `carWithoutWheel` calls it above this line, which would throw
 * for a constant.
 */
function wheel(): string {
  return `${disc(50, 50, 47, PALETTE.ink)}${disc(50, 50, 30, PALETTE.grey)}${disc(50, 50, 21, WHITE)}${disc(50, 50, 9, PALETTE.grey)}`;
}
/**
 * The gap of 114 by 78 is meant for `wagon`, whose picture is that drawing scaled by 78.93 /
 * 113.7. The short dark line from 110 to 122 is the coupling, and the gap is drawn over its left
 * end.
 */
const engine = `${inked(path('M118 62H176V70H172V132H122V70H118Z', PALETTE.blue) + box(128, 28, 16, 36, 3, PALETTE.ink), 3.5)}${box(132, 78, 30, 24, 5, '#BDEBFB')}${path('M122 112H172V132H122Z', PALETTE.red)}${at(124, 118, 0.32, wheel())}${at(150, 118, 0.24, wheel())}${stroke('M110 132H122', PALETTE.ink, 6)}${dashed(0, 72, 114, 78, 12)}`;
/**
 * The fruit lies between two layers: after the yellow back and before the orange front, so only
 * its upper part shows above 28. Wheels come last, over the lower edge.
 */
const wagon = `${inked(path('M6 18H108V56H6Z', PALETTE.yellow), 3.5)}${path('M6 18H108V28H6Z', shade(PALETTE.yellow, 0.4))}${motif('apple', 10, -2, 30)}${motif('pear', 40, -4, 30)}${motif('orange', 72, -1, 29)}${inked(path('M6 28H108V56H6Z', PALETTE.orange), 3)}${stroke('M24 30V54M42 30V54M60 30V54M78 30V54M94 30V54', shade(PALETTE.orange, -0.2), 3)}${at(16, 50, 0.27, wheel())}${at(72, 50, 0.27, wheel())}`;
/**
 * The gap is 66 by 78 and ends at 150, on the same line as the wall, so the door stands on the
 * ground.
 */
const houseWithoutDoor = `${inked(path('M34 70H172V150H34Z', '#FFE0A8') + path('M18 76L100 10Q104 7 108 10L178 62V76Z', PALETTE.violet), 4)}${path('M18 76L100 10Q104 7 108 10L178 62V76Z', PALETTE.violet)}${box(44, 88, 34, 34, 6, '#7BCDF5')}${stroke('M61 88V122M44 105H78', WHITE, 4)}${dashed(90, 72, 66, 78, 10)}`;
/**
 * Fits a box of about 65.8 by 77.8, the size of the gap in the house. `variant-79232-3` scales it
 * by 54 / 77.8 to a height of 54.
 */
const door = `${inked(path('M5 74V26Q5 4 33 4Q61 4 61 26V74Z', PALETTE.green), 3.5)}${path('M14 68V28Q14 13 33 13Q52 13 52 28V68Z', shade(PALETTE.green, 0.3))}${disc(46, 46, 4, PALETTE.yellow)}${stroke('M33 14V68', PALETTE.green, 3)}`;

/** Both wings alike; the pieces are right halves. 196 by 210. */
function butterfly(wing: string, spot: string, star: boolean): string {
  // `side` is -1 or 1 and multiplies the distance from 98, the middle of 196. A point 92 away
  // lands at 6 or 190, so the halves mirror each other exactly.
  const upper = (side: number) =>
    path(
      `M98 92C${98 + side * 14} 20 ${98 + side * 92} -10 ${98 + side * 92} 50C${98 + side * 92} 98 ${98 + side * 40} 112 98 108Z`,
      wing,
    );
  // Begins at 106, just above the end of the upper wing at 108, so the two overlap and leave no
  // slit.
  const lower = (side: number) =>
    path(
      `M98 106C${98 + side * 46} 104 ${98 + side * 84} 122 ${98 + side * 74} 164C${98 + side * 64} 206 ${98 + side * 14} 196 98 128Z`,
      shade(wing, -0.14),
    );
  // `star` changes only the mark on the upper wing, while the lower one has an oval in either
  // case. A wrong answer can therefore differ by wing colour, or by the colour and form of the
  // spots.
  const marks = (side: number) =>
    (star
      ? at(
          98 + side * 56,
          52,
          1,
          `<path d="${starPath(18)}" fill="${spot}" stroke="${spot}" stroke-width="6" stroke-linejoin="round"/>`,
        )
      : disc(98 + side * 56, 52, 19, spot)) + oval(98 + side * 44, 154, 13, 16, spot);
  // All wings get their outline together, then the upper ones are drawn again to lie over the
  // lower ones. The body, from 89 to 107, covers the seam at 98. A cut there leaves 9 of it on
  // each half, so a piece and the scene meet in the middle of the body.
  return `${inked(upper(-1) + upper(1) + lower(-1) + lower(1), 4)}${upper(-1)}${upper(1)}${marks(-1)}${marks(1)}${inked(box(89, 66, 18, 106, 9, PALETTE.orange), 3.5)}${stroke('M94 68Q88 40 70 34M102 68Q108 40 126 34', PALETTE.ink, 4)}${disc(70, 34, 5, PALETTE.ink)}${disc(126, 34, 5, PALETTE.ink)}`;
}
/**
 * Takes the right 98 by 210 and shrinks it to 42 by 90. Both factors are 0.4286, so nothing is
 * stretched; changing one size alone would distort the wing.
 */
const rightHalf = (art: string) => `<g transform="scale(${42 / 98} ${90 / 210})">${cut(art, 98, 0, 98, 210)}</g>`;

/** Colours by which the cat and the dog can't be mistaken for each other. */
const COATS: Record<string, string> = { cat: '#B9C4DC', dog: '#C98A5A' };

/**
 * Both gaps have the box 51, 42, 90, 90, and the dog and the fish are pictures of 90, so either
 * animal fits either home. A fill with alpha lets the home show through.
 */
const habitat: Record<number, string> = {
  // A fishbowl and a kennel, each with room for the one who lives there.
  1: `${inked(path('M30 40Q2 66 8 106Q16 152 81 154Q146 152 154 106Q160 66 132 40Z', '#A9E3FB') + box(28, 28, 106, 14, 7, '#D8F3FD'), 4)}${path('M13 74Q40 64 81 74T149 74Q158 104 146 126Q130 150 81 150Q30 150 16 124Q6 102 13 74Z', '#62C6EE')}${path('M28 134Q81 120 134 134Q120 150 81 150Q42 150 28 134Z', '#F6DC9C')}${dashed(51, 42, 90, 90, 45, '#FFFFFFCC')}`,
  2: `${inked(path('M36 66L96 14L156 66V156H36Z', '#F1B679') + path('M27 70L90 6Q96 1 102 6L159 58V76L96 26L36 80Z', PALETTE.red), 3)}${path('M27 70L90 6Q96 1 102 6L159 58V76L96 26L36 80Z', PALETTE.red)}${stroke('M40 144H152', '#DE9A59', 3)}${dashed(51, 42, 90, 90, 45, '#FFFFFFDD')}`,
};

/**
 * `scenePreviews` looks pictures up here by file name, so a changed name must be changed there
 * too. The row in `image-72721` goes cat, dog, cat, dog, cat, which makes the dog the answer.
 * `variant-79383-4` shifts its square of 72 up by 7.2, which trims as much from the top as from
 * the bottom of a height of 57.6. Of the three wings at the end only `variant-79959-4` has the
 * arguments used for the half in `image-79959`, so their order decides which file is right.
 */
export const scenes: Picture[] = [
  ...Object.entries(BACKDROPS).map(([name, art]) =>
    png(name, W, H, art, name === 'bg-75931' || name === 'bg-77861' ? 'webp' : 'png'),
  ),
  png('close-54', 60, 60, closeButton(60, WHITE, '#858BAD', '#E5E8FE')),
  png('advice-finger', 120, 120, pointingHand(120)),
  // Who lives here?
  png('image-79758', 300, 170, `${oval(136, 154, 116, 12, '#7CC98B')}${kennel}${bowl}`, 'webp'),
  thing('variant-10214', 100, 'dog'),
  thing('variant-10215', 100, 'cat'),
  thing('variant-10216', 100, 'fish'),
  // What flies to the moon?
  png(
    'image-80054',
    300,
    170,
    `${disc(196, 82, 74, '#FFE9A8')}${path('M232 18A74 74 0 1 1 130 116A86 86 0 0 0 232 18Z', '#F7D27E')}${disc(172, 62, 13, '#F2CB74')}${disc(214, 100, 17, '#F2CB74')}${disc(190, 128, 9, '#F2CB74')}${disc(226, 52, 8, '#F2CB74')}${stroke('M24 158Q40 110 104 92', WHITE, 5).replace('<path', '<path stroke-dasharray="2 14"')}${sparkle(56, 52, 12, '#FFE99B')}${sparkle(276, 146, 8, '#FFE99B')}`,
  ),
  thing('variant-10927', 100, 'ship'),
  thing('variant-10928', 100, 'rocket'),
  thing('variant-10929', 100, 'tractor'),
  // What do you need in the rain?
  png(
    'image-79940',
    300,
    170,
    `${Array.from({ length: 16 }, (_, i) => stroke(`M${58 + (i % 8) * 26} ${84 + Math.floor(i / 8) * 32 + (i % 2) * 12}l-5 16`, '#A9E3FB', 6)).join('')}${inked(cloud(44, -5, 210, '#E8EDFB'), 4)}${oval(96, 160, 54, 8, '#8FD3F7')}${oval(222, 156, 38, 6, '#8FD3F7')}`,
  ),
  thing('variant-10684', 100, 'scarf'),
  thing('variant-10685', 100, 'glasses'),
  thing('variant-10686', 100, 'umbrella'),
  thing('variant-10687', 100, 'lamp'),
  // How many are there?
  png(
    'image-80506',
    300,
    170,
    `${inked(path('M10 96C40 6 220 -14 290 40C280 140 120 196 10 96Z', '#8FD068'), 4)}${stroke('M14 96Q150 110 280 46', '#68B548', 5)}${[
      [46, 64],
      [92, 34],
      [142, 18],
      [194, 18],
      [74, 98],
      [124, 106],
      [174, 92],
      [222, 68],
      [122, 62],
    ]
      .map(([x, y], i) => motif('ladybird', x, y, 38, { rotate: ((i * 47) % 90) - 45 }))
      .join('')}`,
  ),
  // Which one is the shortest?
  png('shelf-75931', 400, 36, board('#B98A60')),
  png('variant-7019', 306, 42, longPencil),
  png('variant-7020', 306, 54, bunting),
  png('variant-7021', 276, 36, shortCrayon),
  // Which one is bigger?
  png('shelf-77861', 400, 36, board('#F2B25C')),
  png('variant-6589', 258, 78, at(74, 26, 1, longFish(110, 52, PALETTE.yellow))),
  png('variant-6590', 300, 90, longFish(300, 90, PALETTE.pink)),
  // Which one is different?
  png('shadow-79475', 132, 112, oval(66, 103, 46, 8, '#D9B93C').replace('<ellipse', '<ellipse opacity=".5"')),
  ...['apple', 'pear', 'car', 'banana'].map((name, i) => png(`variant-${9553 + i}`, 132, 112, motif(name, 14, 2, 104))),
  // Who can fly?
  ...[
    ['2977', 'dog'],
    ['2978', 'bee'],
    ['2979', 'cow'],
    ['11730', 'fish'],
  ].map(([id, name]) =>
    png(
      `variant-${id}`,
      132,
      112,
      `${oval(66, 103, 46, 8, name === 'fish' ? '#6FCBF7' : '#94C765').replace('<ellipse', name === 'fish' ? '<ellipse' : '<ellipse opacity=".6"')}${motif(name, 14, name === 'bee' ? -2 : 2, name === 'bee' ? 96 : 104)}`,
    ),
  ),
  // What belongs to these two?
  png('zone-80322', 117, 117, dashed(0, 0, 117, 117, 34)),
  thing('image-80322-4', 84, 'apple'),
  thing('image-80322-5', 84, 'banana'),
  thing('variant-80322-2', 72, 'shoe'),
  thing('variant-80322-3', 72, 'strawberry'),
  thing('variant-80322-4', 72, 'hammer'),
  // Which animal comes next?
  png(
    'image-72721',
    420,
    138,
    `${inked(box(4, 20, 400, 100, 30, WHITE), 3)}${['cat', 'dog', 'cat', 'dog', 'cat'].map((name, i) => motif(name, 14 + i * 77, 36, 68, { color: COATS[name] })).join('')}`,
  ),
  png('zone-72721', 114, 114, dashed(0, 0, 114, 114, 34)),
  thing('variant-72721-1', 90, 'cat', { color: COATS.cat }, 'webp'),
  thing('variant-72721-2', 90, 'dog', { color: COATS.dog }),
  // Which piece is missing?
  png(
    'image-77071',
    174,
    174,
    at(
      26,
      4,
      0.65,
      drawMascot({ left: { x: 40, y: 206 }, right: { x: 190, y: 138, bend: 8 }, eyes: 'right', mouth: 'open' }),
    ),
  ),
  png(
    'zone-bg-77071',
    294,
    234,
    `<clipPath id="view"><rect x="2" y="2" width="290" height="230" rx="6"/></clipPath><g clip-path="url(#view)">${rainbow(RAINBOW)}</g>${dashed(60, 60, 174, 174, 4)}<rect x="2" y="2" width="290" height="230" rx="6" fill="none" stroke="${PALETTE.ink}" stroke-width="4"/>`,
  ),
  ...[[...RAINBOW].reverse(), RAINBOW, [RAINBOW[4], RAINBOW[2], RAINBOW[0], RAINBOW[1], RAINBOW[3]]]
    .map((colors, i) =>
      png(`variant-77071-${i + 1}`, 60, 60, `<g transform="scale(${60 / 174})">${piece(rainbow(colors))}</g>`),
    )
    .map(picture => ({ ...picture, sharpness: 3.5 })),
  // Put the pictures in the right order: egg, chick, rooster.
  png(
    'image-80819',
    363,
    113,
    `${['1', '2', '3'].map((digit, i) => at(12 + i * 126, 10, 0.9, block(digit, [PALETTE.sky, PALETTE.yellow, PALETTE.pink][i]))).join('')}${motif('arrow', 106, 42, 28, { color: WHITE })}${motif('arrow', 232, 42, 28, { color: WHITE })}`,
  ),
  png('zone-80819', 72, 72, dashed(0, 0, 72, 72, 20)),
  thing('variant-80819-3', 72, 'egg'),
  thing('variant-80819-4', 72, 'chick'),
  thing('variant-80819-5', 72, 'rooster'),
  // Put each picture on its place.
  png(
    'image-79795',
    114,
    114,
    at(12, 3, 0.43, drawMascot({ right: { x: 196, y: 150 }, eyes: 'right', mouth: 'open' })),
  ),
  png('shadow-79795', 90, 12, oval(45, 6, 43, 5, '#4FA9BB').replace('<ellipse', '<ellipse opacity=".6"')),
  ...['elephant', 'plane', 'teapot'].flatMap((name, i) => [
    png(`zone-79795-${i + 2}`, 114, 114, drawMotif(name, { size: 114, silhouette: '#3C93A8' })),
    thing(`variant-79795-${i + 2}`, 90, name, {}, i === 2 ? 'webp' : 'png'),
  ]),
  // Put the pictures where they belong.
  png('image-80159-1', 162, 162, habitat[1]),
  png('image-80159-2', 162, 162, habitat[2]),
  thing('variant-80159-1', 90, 'dog'),
  thing('variant-80159-2', 90, 'fish', {}, 'webp'),
  png('image-79383-1', 228, 138, street(true)),
  png('image-79383-2', 228, 138, street(false)),
  png('varriant-79383-1', 96, 70.4, motif('bus', 13, 0, 70.4)),
  thing('varinat-79383-2', 36, 'ball'),
  thing('varinat-79383-3', 48, 'hat'),
  { ...png('variant-79383-4', 72, 57.6, motif('car', 0, -7.2, 72)), sharpness: 2 },
  // Where does this piece belong?
  png('image-80007-1', 174, 174, cloth(stripedCloth, 54)),
  png('image-80007-2', 174, 174, cloth(dottedCloth, 48)),
  png(
    'variant-80007-1',
    78,
    78,
    `<clipPath id="patch"><rect x="1.5" y="1.5" width="75" height="75" rx="4"/></clipPath><g clip-path="url(#patch)">${cut(dottedCloth, 48, 48, 78, 78)}</g><rect x="1.5" y="1.5" width="75" height="75" rx="4" fill="none" stroke="${PALETTE.ink}" stroke-width="3"/>`,
  ),
  // Put the missing pieces where they belong.
  png('image-79232-1', 180, 156, carWithoutWheel),
  png('image-79232-2', 180, 156, engine),
  png('image-79232-3', 180, 156, houseWithoutDoor),
  png('variant-79232-1', 78.93, 54, `<g transform="scale(${78.93 / 113.7})">${wagon}</g>`),
  png('variant-79232-2', 41.54, 41.54, `<g transform="scale(.4154)">${wheel()}</g>`),
  png('variant-79232-3', 45.69, 54, `<g transform="scale(${54 / 77.8})">${door}</g>`),
  // Which half is missing?
  png(
    'image-79959',
    196,
    222,
    `${cut(butterfly(PALETTE.blue, PALETTE.yellow, true), 0, 0, 98, 210)}${dashed(98, 0, 98, 210, 14)}`,
  ),
  ...[
    butterfly(PALETTE.pink, PALETTE.yellow, true),
    butterfly(PALETTE.blue, PALETTE.red, false),
    butterfly(PALETTE.blue, PALETTE.yellow, true),
  ].map((art, i) => ({ ...png(`variant-79959-${i + 2}`, 42, 90, rightHalf(art)), sharpness: 2.8 })),
];
