/*
 * Draws the pictures for the music module: icons, song badges, parts of instruments and
 * backgrounds. Every drawing is a string of SVG, and strings joined later are painted over earlier
 * ones, so the order of the terms is the order of the layers. Shapes meant to share one outline
 * are passed to inked() together, while details are added after it. The lists are built once as
 * the module loads and are spread into one exported list at the end, so each helper constant has
 * to stand above the list that calls it.
 */
import { at, box, disc, inked, oval, path, stroke } from '../../../art/ink';
import { motif, rays, sparkle } from '../../../art/scenery';
import { STAGES } from '../../../art/stages';
import { PALETTE, shade } from '../../../art/style';
import type { Picture } from '../picture';

const FOLDER = 'src/modules/music/assets';
const { ink, white, cream, red, orange, yellow, lime, green, teal, sky, blue, violet, pink, brown, grey, night } =
  PALETTE;

const picture = (name: string, width: number, height: number, art: string): Picture => ({
  file: `${FOLDER}/${name}@opt.png`,
  width,
  height,
  art,
});

/** A quaver whose head lies about 0, 0. */
const quaver = (x: number, y: number, size: number, fill: string, rotate = 0) =>
  at(
    x,
    y,
    size / 100,
    `${oval(0, 0, 24, 18, fill)}${stroke('M19 -4V-74', fill, 10)}${path('M14 -80Q30 -56 48 -50Q58 -44 50 -16Q46 -38 18 -46Z', fill)}`,
    rotate,
  );

/** Two quavers under one beam. */
const pair = (x: number, y: number, size: number, fill: string, rotate = 0) =>
  at(
    x,
    y,
    size / 100,
    `${oval(-30, 0, 20, 15, fill)}${oval(34, -10, 20, 15, fill)}${stroke('M-14 -4V-66M50 -14V-76', fill, 9)}${path('M-18 -72L54 -84V-62L-18 -50Z', fill)}`,
    rotate,
  );

// The instruments as the picker shows them, each in a box of 100.

const pianoIcon =
  inked(box(10, 16, 80, 68, 10, violet)) +
  box(16, 40, 68, 40, 5, white) +
  stroke('M33 40V80M50 40V80M67 40V80', shade(violet, 0.3), 2.4) +
  [27, 44, 61].map(x => box(x, 40, 12, 22, 3, ink)).join('') +
  [26, 38, 50].map((x, i) => disc(x, 28, 4, [yellow, lime, pink][i])).join('');

/**
 * The pipe is drawn lying flat around 0, 0, from -46 to 42, which keeps its numbers simple. The
 * last argument, -38, is the one quaver calls rotate, and the centre goes to 50, 50 of the box of
 * 100.
 */
const pipeIcon = at(
  50,
  50,
  1,
  inked(
    `${box(-44, -11, 84, 22, 9, '#F2B968')}${box(26, -15, 16, 30, 6, shade(brown, 0.1))}${path('M-46 -9H-32V9H-40Z', brown)}`,
  ) + [-20, -6, 8].map((x, i) => disc(x, 0, 5, [red, teal, violet][i])).join(''),
  -38,
);

/**
 * Also drawn flat around 0, 0. The two discs and the neck are outlined as one shape, so no line
 * runs between them; the sound hole, bridge and strings come afterwards to lie on top.
 */
const guitarIcon = at(
  50,
  50,
  1,
  inked(
    `${disc(-22, 0, 24, orange)}${disc(6, 0, 18, orange)}${box(14, -5.5, 38, 11, 2, brown)}${box(48, -9, 15, 18, 4, shade(brown, -0.2))}`,
  ) +
    disc(-1, 0, 8.5, shade(brown, -0.45)) +
    box(-36, -9, 6, 18, 2, brown) +
    stroke('M-32 -3H52M-32 3H52', cream, 1.8),
  -42,
);

/**
 * Each bar starts 4 lower and is 8 shorter than the one before, so all share the middle line y 52:
 * the first runs from 16 to 88, the last from 36 to 68. The rails are painted first and pass
 * beneath the bars.
 */
const glockenspielIcon =
  stroke('M10 32L90 42M10 72L90 62', brown, 7, 3) +
  [red, orange, yellow, green, sky, violet]
    .map((color, i) => inked(box(12 + i * 13, 16 + i * 4, 10.5, 72 - i * 8, 4, color), 2.6))
    .join('');

/**
 * A box of 100 at 0.62 takes 62 of the 78 units, which leaves 8 at either side. The drum gets the
 * same room differently: 12 + 54 + 12 is 78.
 */
const icons = [
  picture('icon-piano', 78, 78, at(8, 8, 0.62, pianoIcon)),
  picture('icon-pipe', 78, 78, at(8, 8, 0.62, pipeIcon)),
  picture('icon-guitar', 78, 78, at(8, 8, 0.62, guitarIcon)),
  picture('icon-glockenspiel', 78, 78, at(8, 7, 0.62, glockenspielIcon)),
  picture('icon-drum', 78, 78, motif('drum', 12, 12, 54)),
  // The two ways to play: a song, with notes in a row, and freely, with notes that fly.
  picture(
    'melody-mode',
    78,
    78,
    inked(box(13, 15, 52, 48, 7, white), 2.4) +
      stroke('M19 29H59M19 39H59M19 49H59', shade(grey, 0.2), 1.8) +
      [24, 37, 50].map((x, i) => quaver(x, 49 - i * 9, 25, [violet, red, teal][i])).join(''),
  ),
  picture(
    'free-mode',
    78,
    78,
    quaver(22, 56, 46, violet, -14) + pair(50, 40, 34, red, 10) + quaver(47, 66, 27, teal, 16),
  ),
];

const LINES = 2.2;

/**
 * The line is 2.2 * 1.4 = 3.08 in the shark's own units, because the badge later places the whole
 * drawing at 0.46.
 */
const shark = inked(
  path('M8 54Q30 24 62 32Q74 36 80 46L96 32Q92 52 97 70L80 58Q58 78 30 70Q16 66 8 54Z', sky) +
    path('M42 32Q50 12 64 10Q60 24 64 34Z', sky) +
    path('M48 66Q50 80 64 84Q62 74 66 64Z', sky),
  LINES * 1.4,
);
/**
 * Belly, eye, mouth and cheek are kept out of the inked body so they get no outline. They use the
 * body's coordinates, so both strings must be placed with the same offset and scale, as the badge
 * does by joining them first.
 */
const sharkFace =
  path('M10 56Q28 62 52 60Q64 58 74 52Q60 74 32 69Q18 66 10 56Z', white) +
  disc(32, 46, 5, ink) +
  disc(30.5, 44.5, 1.6, white) +
  stroke('M20 58Q30 64 40 58', ink, 3) +
  disc(42, 54, 4, pink);

/**
 * Water comes first, then towers and deck, then the cables and windows over them. The towers reach
 * down to y 86, into the water that starts at 82, so no gap shows at their feet.
 */
const bridge =
  path('M4 82H96V92H4Z', sky) +
  inked(
    `${box(22, 24, 16, 62, 2, '#E8B98A')}${box(62, 24, 16, 62, 2, '#E8B98A')}${path('M20 26L30 8L40 26ZM60 26L70 8L80 26Z', red)}${box(2, 62, 96, 10, 3, brown)}`,
    3,
  ) +
  stroke('M4 60Q14 40 22 34M96 60Q86 40 78 34M38 36Q50 56 62 36', ink, 3) +
  [30, 70].map(x => box(x - 3, 36, 6, 12, 3, night)).join('');

/**
 * Only the first wave has a written control point, at y 64. Each T mirrors the one before, giving
 * 80, 64, 80, so the surface swings about y 72 and moving that first point changes every wave. The
 * oar comes last and crosses the hull.
 */
const rowboat =
  path('M2 72Q14 64 26 72T50 72T74 72T98 72V94H2Z', blue) +
  inked(path('M8 48H92Q88 76 70 78H30Q12 76 8 48Z', orange), 3.2) +
  stroke('M10 54H90', shade(orange, 0.5), 4) +
  stroke('M56 22L30 76', brown, 5, 2.6) +
  inked(oval(28, 80, 7, 11, brown), 2.6);

/** A song's badge: its hero on a round ground. */
const badge = (name: string, ground: string, art: string): Picture =>
  picture(`songs/${name}`, 70, 70, disc(35, 35, 34, white) + disc(35, 35, 30.5, ground) + art);

/**
 * A hero of 42 at 14 sits in the middle of the 70 wide badge, as 14 + 42 + 14 is 70. The options
 * take their type from the fifth parameter of motif, so the two can't drift apart.
 */
const hero = (name: string, options?: Parameters<typeof motif>[4]) => motif(name, 14, 14, 42, options);

/**
 * The first argument of each badge is also its file name, so renaming a song here moves its
 * picture.
 */
const songs = [
  badge(
    'twinkle-star',
    shade(night, 0.25),
    hero('star', { color: yellow }) + sparkle(16, 22, 4) + sparkle(54, 52, 4.5),
  ),
  badge('baby-shark', shade(blue, 0.62), at(12, 13, 0.46, shark + sharkFace)),
  badge('birthday', shade(pink, 0.5), hero('birthdayCake')),
  badge('black-sheep', shade(green, 0.5), hero('sheep', { color: '#5B5470' })),
  badge('jingle-bells', shade(red, 0.55), hero('bell')),
  badge('little-lamb', shade(lime, 0.45), hero('sheep') + motif('flower', 40, 40, 18)),
  badge('london-bridge', shade(grey, 0.45), at(13, 12, 0.44, bridge)),
  badge('old-macdonald', shade(yellow, 0.5), hero('tractor')),
  badge('rowboat', shade(teal, 0.6), at(13, 12, 0.44, rowboat)),
  badge('wheels', shade(orange, 0.55), hero('bus')),
];

const BODY = violet;

/**
 * Discs go from the largest to the smallest, since each would hide the ones before it. The last,
 * moved 4 up and left, is the highlight. With a radius of 44 about y 64 the speaker spans 20 to
 * 108, inside the 120 high panel.
 */
const speaker = (x: number) =>
  disc(x, 64, 44, shade(BODY, -0.22)) +
  disc(x, 64, 37, shade(BODY, -0.42)) +
  disc(x, 64, 15, shade(BODY, 0.1)) +
  disc(x - 4, 60, 5, shade(BODY, 0.5));

/**
 * In both halves a darker box reaches lower than the main one and shows as an edge: 128 against
 * 120 on top. In the bottom half the boxes end at 215 and 200, beyond the picture's height of 195,
 * so their lower edges fall outside it. The speakers at 73 and 567 mirror each other about 320.
 */
const piano = [
  picture(
    'piano-top',
    640,
    128,
    box(0, 6, 640, 122, 34, shade(BODY, -0.3)) +
      box(0, 0, 640, 120, 34, BODY) +
      box(22, 5, 596, 8, 4, shade(BODY, 0.35)) +
      speaker(73) +
      speaker(567) +
      box(138, 18, 364, 92, 22, shade(BODY, -0.25)) +
      box(144, 24, 352, 80, 17, '#DDF1FF'),
  ),
  picture(
    'piano-bottom',
    720,
    195,
    box(0, 0, 720, 215, 42, shade(BODY, -0.28)) +
      box(0, 0, 720, 200, 42, shade(BODY, 0.08)) +
      box(40, 16, 640, 144, 16, shade(BODY, -0.5)),
  ),
  picture('note', 28, 32, quaver(10, 25, 30, shade(violet, -0.35))),
  picture(
    'piano-tile',
    200,
    200,
    quaver(46, 74, 54, '#B4E1FF', -10) +
      pair(142, 152, 56, '#B4E1FF', 8) +
      sparkle(138, 50, 13, '#B4E1FF') +
      sparkle(48, 148, 10, '#B4E1FF'),
  ),
];

const WOOD = '#F0BC74';

const pipe = [
  picture(
    'pipe',
    620,
    260,
    inked(
      path('M18 84Q40 52 84 44H500V216H84Q40 208 18 176Q34 130 18 84Z', WOOD) +
        box(476, 30, 62, 200, 26, shade(brown, 0.12)),
      5,
    ) +
      box(92, 52, 378, 14, 7, shade(WOOD, 0.5)) +
      box(90, 196, 380, 14, 7, shade(WOOD, -0.18)) +
      oval(515, 130, 13, 72, shade(brown, -0.55)),
  ),
  picture('pipe-wave', 49, 133, stroke('M10 12Q56 66 10 121', white, 12)),
  picture('pipe-bg', 812, 406, STAGES.meadow.draw(812, 406, 3)),
];

/**
 * A fret runs from y 146 to 272, which leaves 8 of the neck, 138 to 280, free above and below.
 */
const fret = (x: number) => box(x, 146, 7, 126, 3, shade(yellow, 0.45));

const guitar = [
  picture(
    'guitar',
    1240,
    418,
    inked(
      path(
        'M-20 209C-20 60 120 8 236 26C320 40 340 78 410 72C500 62 566 110 566 209S500 356 410 346C340 340 320 378 236 392C120 410 -20 358 -20 209Z',
        '#F59A4A',
      ) + box(520, 138, 760, 142, 10, '#A5683F'),
      6,
    ) +
      path(
        'M20 209C20 92 130 48 232 62C310 74 336 112 412 106C480 102 530 140 530 209S480 316 412 312C336 306 310 344 232 356C130 370 20 326 20 209Z',
        '#FBB566',
      ) +
      disc(330, 209, 84, shade(brown, -0.2)) +
      disc(330, 209, 72, shade(brown, -0.62)) +
      box(96, 128, 34, 162, 12, shade(brown, -0.35)) +
      [640, 760, 880, 1000, 1120].map(fret).join('') +
      [159, 179, 199, 219, 239, 259].map((y, i) => stroke(`M112 ${y}H1240`, shade(cream, -0.05), 5 - i * 0.5)).join(''),
  ),
  picture(
    'spotlight',
    272,
    326,
    `<defs><linearGradient id="l" x1="0" y1="0" x2=".75" y2="1"><stop stop-color="#FFF3B8" stop-opacity=".75"/><stop offset="1" stop-color="#FFF3B8" stop-opacity="0"/></linearGradient></defs>${path('M0 0H34L272 236Q236 306 150 326Z', 'url(#l)')}`,
  ),
  picture(
    'stage',
    452,
    324,
    oval(226, 318, 226, 40, '#7D3042') +
      [40, 262]
        .map(
          x =>
            box(x, 60, 150, 250, 16, '#5E2438') +
            box(x + 10, 70, 130, 230, 10, '#74304A') +
            disc(x + 75, 128, 42, '#4A1B2E') +
            disc(x + 75, 128, 17, '#8E4460') +
            disc(x + 75, 232, 54, '#4A1B2E') +
            disc(x + 75, 232, 22, '#8E4460'),
        )
        .join(''),
  ),
];

/**
 * The centre and the size both come from r, so the picture must be a square of 2 * r: 61 for 122,
 * 70 for 140. For 61 the discs have radii 60, 57, about 50 and about 45, and only the rings
 * between them stay visible.
 */
const skin = (r: number, shell: string, rim: string) =>
  disc(r, r, r - 1, ink) + disc(r, r, r - 4, shell) + disc(r, r, r * 0.82, rim) + disc(r, r, r * 0.74, cream);

const drums = [
  picture(
    'drum-board',
    546,
    248,
    oval(273, 150, 268, 92, shade(blue, -0.12)) + oval(273, 146, 256, 84, shade(blue, 0.2)),
  ),
  picture(
    'drum-cymbal',
    100,
    100,
    disc(50, 50, 49, ink) +
      disc(50, 50, 46, yellow) +
      rays(50, 50, 45, shade(yellow, 0.35), 6, 0.45) +
      `<g fill="none" stroke="${shade(orange, 0.2)}" stroke-width="2">${[36, 27].map(r => `<circle cx="50" cy="50" r="${r}"/>`).join('')}</g>` +
      disc(50, 50, 14, shade(orange, 0.15)) +
      disc(50, 50, 5, ink),
  ),
  picture('drum-tom', 122, 122, skin(61, red, shade(red, -0.25)) + disc(61, 61, 16, shade(cream, -0.12))),
  picture(
    'drum-bass',
    140,
    140,
    skin(70, teal, shade(teal, -0.25)) + motif('star', 44, 43, 52, { outline: false, color: yellow }),
  ),
];

/**
 * Both ends are given as 'x y' text that goes straight into the path.
 */
const rail = (from: string, to: string) => stroke(`M${from}L${to}`, '#C98A50', 24, 4);

const FLAGS = [red, yellow, teal, violet, pink, lime];

const room =
  box(0, 0, 812, 406, 0, '#BFE4FB') +
  quaver(120, 200, 80, '#D3EEFD', -10) +
  pair(690, 190, 90, '#D3EEFD', 8) +
  quaver(420, 150, 60, '#D3EEFD', 12) +
  stroke('M0 118Q203 190 406 124T812 118', white, 4) +
  Array.from({ length: 14 }, (_, i) => {
    // The fourteen flags start at 24 and stand 58 apart, so the last spans 778 to 810 and just
    // fits the width of 812.
    const x = 24 + i * 58;
    const y = 122 + 30 * Math.abs(Math.sin(((x / 406) % 1) * Math.PI));
    // The path draws a triangle 32 wide whose tip hangs 34 below its top edge. Colours repeat
    // after six, so the seventh flag is red again; a change to the length of FLAGS needs the same
    // change here.
    return path(`M${x} ${y.toFixed(1)}h32l-16 34Z`, shade(FLAGS[i % 6], 0.25));
  }).join('') +
  box(0, 318, 812, 88, 0, '#F2CD98') +
  box(0, 312, 812, 12, 0, '#FFFFFF') +
  stroke('M60 344H250M330 372H520M600 342H760M40 392H140', '#E5BB82', 4);

/**
 * The glockenspiel picture holds just two rails, 128 apart at the left end and 76 at the right,
 * with no bars on them.
 */
export const music: Picture[] = [
  ...icons,
  ...songs,
  ...piano,
  ...pipe,
  ...guitar,
  ...drums,
  picture('glockenspiel', 584, 226, rail('16 50', '568 76') + rail('16 178', '568 152')),
  picture('bg', 812, 406, room),
];
