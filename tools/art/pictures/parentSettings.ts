/*
 * Builds the icons and larger scenes of the parents' settings as strings of vector art, each
 * wrapped in a Picture that also carries its target file and size. The small signs are drawn on a
 * field of 100 by 100 units and gathered in ICONS, whose keys become file names; the exported list
 * then shrinks them to 36 pixels. The chevron and the two scenes, share and invite, skip that step
 * and are laid out directly in output pixels. Everything is evaluated on import, so a fragment has
 * to stand above ICONS, and ICONS above the list.
 */
import { at, box, disc, inked, path, stroke } from '../../../art/ink';
import { chevronMark, goldStar, motif, padlock, sparkle, tick } from '../../../art/scenery';
import { PALETTE } from '../../../art/style';
import { drawMascot, MASCOT_POSES } from '../mascot';
import type { Picture } from '../picture';

const FOLDER = 'src/modules/cabinet-parent/settings/images';
const WHITE = PALETTE.white;
const png = (name: string, width: number, height: number, art: string): Picture => ({
  file: `${FOLDER}/${name}@opt.png`,
  width,
  height,
  art,
});

/**
 * Offset 2 and size 96 leave 2 units free on each side of the 100-unit field, so that a borrowed
 * motif does not touch the edge.
 */
const thing = (name: string) => motif(name, 2, 2, 96);

/**
 * The lines are joined on after inked, so only the white card goes through the outlining; text and
 * portrait stay plain.
 */
const card = (lines: string) => inked(box(10, 20, 80, 60, 12, WHITE), 5) + lines;

/**
 * The darker half repeats the right edge of the full shield and closes along x = 50. The tick
 * comes last because it crosses both halves.
 */
const shield =
  inked(path('M50 6L86 18V48Q84 78 50 94Q16 78 14 48V18Z', PALETTE.blue), 5) +
  path('M50 6L86 18V48Q84 78 50 94Z', '#3F78DA') +
  stroke('M33 50L46 63L68 36', WHITE, 10);

const speaker =
  inked(path('M14 36H32L56 16V84L32 64H14Z', PALETTE.violet), 5) +
  stroke('M70 36Q78 50 70 64M82 26Q96 50 82 74', PALETTE.violet, 7);

const notes = inked(
  disc(26, 76, 14, PALETTE.pink) +
    disc(74, 66, 14, PALETTE.pink) +
    box(32, 20, 8, 56, 2, PALETTE.pink) +
    box(80, 12, 8, 54, 2, PALETTE.pink) +
    path('M32 18L88 8V26L32 36Z', PALETTE.pink),
  5,
);

const chain =
  stroke('M44 60L60 44', PALETTE.grey, 9, 4) +
  stroke('M46 32L58 20Q70 10 80 20Q90 30 80 42L68 54M54 68L42 80Q30 90 20 80Q10 70 20 58L32 46', PALETTE.sky, 10, 4);

/** A QR code: the three corners that phones look for, and some dots. */
const code =
  inked(box(8, 8, 84, 84, 14, WHITE), 4.5) +
  [
    [20, 20],
    [58, 20],
    [20, 58],
  ]
    .map(([x, y]) => box(x, y, 22, 22, 5, PALETTE.ink) + box(x + 6, y + 6, 10, 10, 2, WHITE))
    .join('') +
  box(58, 58, 10, 10, 2, PALETTE.ink) +
  box(70, 70, 10, 10, 2, PALETTE.ink) +
  box(58, 72, 6, 8, 2, PALETTE.ink);

const bin =
  inked(
    path('M22 32H78L72 88Q71 94 64 94H36Q29 94 28 88Z', PALETTE.red) +
      box(14, 18, 72, 14, 6, PALETTE.red) +
      box(38, 6, 24, 14, 5, PALETTE.red),
    4.5,
  ) + stroke('M40 46L42 80M60 46L58 80', WHITE, 6);

const way = (arrow: string) =>
  inked(path('M16 10H58V90H16Q10 90 10 84V16Q10 10 16 10Z', PALETTE.brown), 4.5) +
  disc(46, 52, 5, PALETTE.yellow) +
  stroke(arrow, PALETTE.green, 9, 4);

/**
 * The arc runs the long way round, against the clock, from (78, 34) to (84, 54). The triangle is
 * drawn after it and covers its starting point, which joins head and line.
 */
const again =
  stroke('M78 34A34 34 0 1 0 84 54', PALETTE.teal, 11, 4.5) + inked(path('M88 14V42H60Z', PALETTE.teal), 4.5);

/**
 * The dots sit at y = 41, halfway between the bubble's top at 12 and its bottom at 70; the tail
 * below is not counted.
 */
const bubble =
  inked(path('M20 12H80Q92 12 92 24V58Q92 70 80 70H48L26 90V70H20Q8 70 8 58V24Q8 12 20 12Z', PALETTE.sky), 4.5) +
  [30, 50, 70].map(x => disc(x, 41, 6, WHITE)).join('');

const warning =
  inked(path('M44 12Q50 4 56 12L92 76Q96 88 84 88H16Q4 88 8 76Z', PALETTE.yellow), 5) +
  stroke('M50 36V56', PALETTE.ink, 10) +
  disc(50, 72, 6, PALETTE.ink);

const ICONS: Record<string, string> = {
  'save-progress': motif('treasure', 2, 2, 96),
  login: thing('key'),
  id: card(disc(32, 46, 11, PALETTE.teal) + stroke('M20 66Q32 56 44 66M56 42H78M56 56H72', PALETTE.teal, 7)),
  password: padlock(0, 0, 100),
  chain,
  code,
  mail: thing('envelope'),
  content: shield,
  clock: thing('clock'),
  voice: speaker,
  text: thing('book'),
  music: notes,
  confirm: tick(0, 0, 100),
  bin,
  leave: way('M52 50H90M76 36L90 50L76 64'),
  again,
  message: bubble,
  warning,
  attention: disc(50, 50, 46, PALETTE.red) + stroke('M50 24V54', WHITE, 13) + disc(50, 76, 8, WHITE),
};

export const parentSettings: Picture[] = [
  ...Object.entries(ICONS).map(([name, art]) => png(`${name}-36`, 36, 36, at(0, 0, 0.36, art))),
  png('right-24', 24, 24, chevronMark(24, '#8B93B5', 'right', 3.2)),
  png('done-66', 66, 66, at(0, 0, 0.66, tick(0, 0, 100))),
  png(
    'share',
    120,
    132,
    `${sparkle(14, 26, 7, PALETTE.yellow)}${sparkle(110, 22, 6, PALETTE.pink)}${at(10, 10, 0.47, drawMascot(MASCOT_POSES.wave))}${motif('present', 68, 82, 48)}`,
  ),
  png(
    'invite',
    260,
    260,
    `${disc(130, 130, 126, '#8A71F6')}${sparkle(40, 70, 12, PALETTE.yellow)}${sparkle(222, 74, 10, PALETTE.pink)}${at(40, 20, 0.9, drawMascot(MASCOT_POSES.wave))}${motif('envelope', 130, 150, 92)}${goldStar(64, 214, 18)}`,
  ),
];
