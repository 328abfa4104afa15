/*
 * Draws small interface pictures as strings of vector shapes and lists each with its output path,
 * width and height in `shared`. Drawing helpers return plain strings, so pictures are built by
 * joining them, and whatever is joined later is painted on top. All of it runs once, when the
 * module loads. `small` and `family` are constants and must stay above the list, while `logoMark`
 * is a hoisted function and may follow it.
 */
import { at, box, disc, inked, oval, path, round, stroke } from '../../../art/ink';
import { checkMark, chevronMark, closeButton, cloud, crossMark, goldStar, sparkle } from '../../../art/scenery';
import { PALETTE, shade } from '../../../art/style';
import { TEXT } from '../../../src/shared/colors';
import { drawMascot, MASCOT_POSES } from '../mascot';
import type { Picture } from '../picture';

const FOLDER = 'src/shared/images';

/** A grown-up's head and shoulders, in the manner of the children's. */
export function person(
  x: number,
  y: number,
  size: number,
  { skin = '#F7C9A0', hair = '#7A5238', shirt = PALETTE.blue as string, long = false, beard = false } = {},
): string {
  // Long hair hangs behind the shoulders, so it is painted before the shirt and head; for short
  // hair the empty string adds nothing.
  const back = long ? path('M18 52C14 0 86 0 82 52L86 84H14Z', hair) : '';
  // Coordinates assume a figure 100 wide, so size 94 scales by 0.94 and the shirt's lower edge, at
  // 118, lands about 111 below `y`. The outlined silhouette goes first and its parts are repeated
  // over it: change a shape in both places. The head hides the top of the neck, and the mouth
  // turns white to show against a beard.
  return at(
    x,
    y,
    size / 100,
    inked(`${back}${path('M12 118Q12 86 50 86Q88 86 88 118Z', shirt)}${disc(50, 50, 32, skin)}`) +
      back +
      path('M12 118Q12 86 50 86Q88 86 88 118Z', shirt) +
      box(42, 76, 16, 18, 8, shade(skin, -0.12)) +
      disc(50, 50, 32, skin) +
      (beard ? path('M19 54Q24 60 34 58Q50 54 66 58Q76 60 81 54Q80 84 50 84Q20 84 19 54Z', hair) : '') +
      path(
        long
          ? 'M17 52C14 8 86 8 83 52Q74 34 58 28Q44 44 17 52Z'
          : 'M17 48C12 6 88 6 83 48Q76 32 62 28Q40 36 24 32Q18 38 17 48Z',
        hair,
      ) +
      oval(38, 54, 4, 5, PALETTE.ink) +
      oval(62, 54, 4, 5, PALETTE.ink) +
      oval(29, 63, 5, 3.5, PALETTE.pink) +
      oval(71, 63, 5, 3.5, PALETTE.pink) +
      stroke('M41 66Q50 74 59 66', beard ? PALETTE.white : PALETTE.ink, 3.5),
  );
}

/**
 * The cub comes last, so it stands in front of both grown-ups.
 */
const family = `${cloud(8, 10, 54, '#DCEBFA')}${cloud(232, 4, 62, '#DCEBFA')}${person(52, 6, 94, { hair: '#5B4136', shirt: PALETTE.teal })}${person(154, 6, 94, { long: true, hair: '#A8643C', shirt: PALETTE.violet })}${at(110, 42, 0.4, drawMascot(MASCOT_POSES.cheer))}`;

function ornament(width: number, height: number, up: boolean): string {
  // Leaves and a gem in the frame's lilac: a garland that grows out of the edge.
  const middle = width / 2;
  // Y grows downwards: with `up`, leaves start at the bottom edge and rise; otherwise they hang
  // from the top.
  const base = up ? height : 0;
  const sign = up ? -1 : 1;
  // Colours alternate by the parity of `x`. In a width of 392 the middle is 196, so the right-hand
  // leaves start at 218, 259, 300 and so on. An odd width would give fractions, and every leaf the
  // first colour.
  const leaf = (x: number, size: number, lean: number) =>
    path(
      `M${x} ${base}Q${round(x + lean)} ${round(base + sign * size * 1.1)} ${round(x + lean * 2.4)} ${round(base + sign * size * 0.5)}Q${round(x + lean * 2)} ${base} ${x} ${base}Z`,
      x % 2 ? '#A593FB' : '#7559E8',
    );
  // Sizes shrink outwards from 0.95 to 0.43 of the height, mirrored about the middle; the
  // distances don't scale with the width.
  const leaves = [30, 71, 112, 153, 194]
    .map(
      (offset, i) =>
        leaf(middle + offset - 8, height * (0.95 - i * 0.13), 12) +
        leaf(middle - offset + 8, height * (0.95 - i * 0.13), -12),
    )
    .join('');
  return `${leaves}${goldStar(middle, height / 2, height * 0.5, 1)}`;
}

/**
 * Square unless a height is given, as for `parent-reset`, 42 by 30. The number in a name sets
 * nothing: `close-54` is 60 wide.
 */
const small = (name: string, size: number, art: string, height = size): Picture => ({
  file: `${FOLDER}/${name}@opt.png`,
  width: size,
  height,
  art,
});

export const shared: Picture[] = [
  small('close-red-48', 48, closeButton(48)),
  { file: `${FOLDER}/modal-top@opt.png`, width: 392, height: 16, art: ornament(392, 16, true) },
  { file: `${FOLDER}/modal-bottom@opt.png`, width: 448, height: 30, art: ornament(448, 30, false) },
  { file: `${FOLDER}/parents@opt.png`, width: 300, height: 120, art: family },
  small(
    'parent-reset',
    42,
    `${path('M13 3H36Q41 3 41 8V22Q41 27 36 27H13L2 17Q0 15 2 13Z', TEXT)}${at(14, 6, 1, crossMark(18, '#FFDF60', 3.2))}`,
    30,
  ),
  small('check-24', 24, `${box(0, 0, 24, 24, 6, '#5CBB73')}${checkMark(24, PALETTE.white, 3.4)}`),
  small('check-18', 18, checkMark(18, '#5CBB73', 3.2)),
  small('cross-18', 18, crossMark(18, '#ADB8CC', 3.2)),
  small('close-54', 60, closeButton(60, PALETTE.white, '#858BAD', '#E5E8FE')),
  small('icon-close-without-circle-36', 36, crossMark(36, '#858BAD', 4.5)),
  small('close-24', 24, crossMark(24, '#858BAD', 3.2)),
  small('close-30', 30, crossMark(30, '#858BAD', 4)),
  small('close-36', 36, closeButton(36, PALETTE.white, '#858BAD', '#E5E8FE')),
  small('back-24', 24, chevronMark(24, PALETTE.white, 'left', 3.6)),
  small('chevron-right-24', 24, chevronMark(24, '#858BAD', 'right', 3.2)),
  small(
    'home-36',
    36,
    `${path('M16 4.500Q18 3 20 4.500L33 15.500Q36 18.500 32 19H30V29Q30 32 27 32H22V24Q22 21 18 21Q14 21 14 24V32H9Q6 32 6 29V19H4Q0 18.500 3 15.500Z', '#5B6BA8')}`,
  ),
  small('clock-36', 36, `${disc(18, 18, 15, PALETTE.white)}${stroke('M18 9V18L24 22', '#7B5BF0', 3.6)}`),
  small('logo', 132, logoMark(132)),
  small('mentor-bust', 120, at(6, 4, 0.54, drawMascot({ bust: true }))),
];

/** The app's sign: the cub's head on a violet tile. */
function logoMark(size: number): string {
  // Laid out on a grid of 132. The lighter tile is 6 shorter than the dark one beneath, which
  // leaves a dark rim along the bottom.
  return at(
    0,
    0,
    size / 132,
    `${box(4, 4, 124, 124, 34, '#5B31D4')}${box(4, 4, 124, 118, 34, '#7B52F2')}${path('M14 44Q16 14 48 13Q26 22 23 46Z', '#A78CFA')}${at(18, 22, 0.48, drawMascot({ bust: true }))}${sparkle(108, 30, 8, PALETTE.yellow)}${sparkle(24, 100, 6, PALETTE.yellow)}`,
  );
}
