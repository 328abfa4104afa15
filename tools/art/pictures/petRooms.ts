/**
 * The pet's rooms. Their pictures are cut to the screen's shape: what matters lies in the middle, floors at the same
 * height.
 */
import { at, box, disc, inked, oval, path, round, stroke } from '../../../art/ink';
import { bush, cloud, flower, sparkle, sprinkle } from '../../../art/scenery';
import { STAGES } from '../../../art/stages';
import { PALETTE, shade } from '../../../art/style';
import type { Picture } from '../picture';

const [W, H] = [1000, 500];
/**
 * The line where wall meets floor. The helpers below take it as their default, which keeps it at
 * one height from room to room.
 */
const FLOOR = 325;
const WHITE = PALETTE.white;

const room = (name: string, art: string, format = 'webp'): Picture => ({
  file: `src/modules/tamagotchi/assets/images/${name}@opt.${format}`,
  width: W,
  height: H,
  art,
});
const wall = (color: string) => box(0, 0, W, H, 0, color);
/**
 * The pale skirting board lies above the line, from 313 to 325 by default, so it covers the foot
 * of the wall. The wall and its pattern must therefore be drawn earlier.
 */
const floor = (color: string, from = FLOOR) =>
  box(0, from, W, H - from, 0, color) + box(0, from - 12, W, 12, 0, shade(color, 0.55));
/**
 * Three seams split the floor into four rows; with 175 units of floor they fall near 363, 412 and
 * 465. The short joints take their start and end from two lists by index, so those lists need as
 * many entries as there are x values. The last row has no joints.
 */
const boards = (color: string, from = FLOOR) =>
  stroke(
    [0.22, 0.5, 0.8].map(part => `M0 ${round(from + (H - from) * part)}H${W}`).join('') +
      [90, 310, 520, 730, 930]
        .map(
          (x, i) =>
            `M${x} ${round(from + (H - from) * [0, 0.22, 0.5, 0.22, 0][i])}V${round(from + (H - from) * [0.22, 0.5, 0.8, 0.5, 0.22][i])}`,
        )
        .join(''),
    color,
    2.5,
  );

const list =
  STAGES.meadow.draw(W, H, 5) +
  bush(110, 318, 130, '#6CC25A') +
  bush(770, 322, 150, '#6CC25A') +
  [150, 205, 830, 890, 500]
    .map((x, i) => flower(x, [420, 455, 430, 462, 470][i], 10, [PALETTE.pink, WHITE, '#FFB86B'][i % 3]))
    .join('');

/**
 * The wall pattern comes before the floor, which covers whatever spills over the edge. The rug's
 * ovals shrink and move up a little, so more of each lower one shows in front.
 */
const home =
  wall('#FFD687') +
  sprinkle(W, FLOOR, 44, 3, (x, y, size) => sparkle(x, y, 7 + size * 4, '#FFE1A4')) +
  floor('#E9A468') +
  boards('#DB9459') +
  oval(W / 2, 372, 190, 34, '#35C2B5') +
  oval(W / 2, 370, 172, 28, '#7FDCD0') +
  oval(W / 2, 369, 128, 19, '#A9EAE1');

const tiles = (color: string, light: string, size: number, to: number) =>
  wall(color) +
  Array.from({ length: Math.ceil(W / size) * Math.ceil(to / size) }, (_, i) => {
    const [column, line] = [i % Math.ceil(W / size), Math.floor(i / Math.ceil(W / size))];
    return (column + line) % 2 ? box(column * size + 1.5, line * size + 1.5, size - 3, size - 3, 5, light) : '';
  }).join('');

/**
 * Here y is the bottom of the jar, so a jar and the plank it stands on take the same y, as 176
 * does in the kitchen.
 */
const jar = (x: number, y: number, color: string) =>
  inked(box(x, y - 44, 38, 44, 9, color) + box(x + 3, y - 54, 32, 12, 5, PALETTE.brown), 3) +
  box(x + 7, y - 30, 24, 16, 4, WHITE);
const plank = (x: number, y: number, width: number) => inked(box(x, y, width, 13, 6, '#D99A67'), 3);

const kitchen =
  tiles('#FBD77B', '#FFE29A', 50, H) +
  // The window with a garden behind it lies left of the pet, the shelf right of it.
  inked(box(186, 62, 172, 132, 16, WHITE), 3) +
  box(200, 76, 144, 104, 8, '#A9E3FB') +
  cloud(214, 88, 60) +
  path('M200 160Q240 132 276 156Q312 136 344 158V172Q344 180 336 180H208Q200 180 200 172Z', '#7DCB5B') +
  stroke('M272 76V180M200 126H344', WHITE, 7) +
  inked(box(176, 190, 192, 14, 7, shade('#FFFFFF', -0.06)), 3) +
  plank(636, 176, 190) +
  jar(652, 176, PALETTE.red) +
  jar(704, 176, PALETTE.teal) +
  jar(756, 176, PALETTE.violet);

/**
 * The window's outline starts at -20, above the picture, so its top edge is out of sight and the
 * window seems to run on upwards.
 */
const SKY_HOLE = 'M180 -20H820V172Q820 190 802 190H198Q180 190 180 172Z';

function bedroom(isLight: boolean): string {
  const [paper, pattern, ground, frame, curtain] = isLight
    ? ['#B9A2F5', '#C7B4F9', '#C98E6B', '#FFFFFF', '#FF92BE']
    : ['#4B3A86', '#55439A', '#5C4274', '#8B7FC0', '#8A4E92'];
  // The mirroring happens inside the moved group, about the curtain's own x. With side -1 the
  // curtain at 824 becomes the exact reflection of the one at 176 around the middle, 500.
  const drape = (x: number, side: number) =>
    at(
      x,
      0,
      1,
      `<g transform="scale(${side} 1)">${inked(path('M-34 -10H62C60 70 44 132 -4 196Q-24 212 -34 196Z', curtain), 3)}${stroke('M-8 4C-8 70 -14 130 -22 180M22 4C20 60 12 100 -2 140', shade(curtain, -0.16), 4)}</g>`,
    );
  // With the even-odd rule the second outline is a hole in the wall, and nothing is painted there
  // as a sky. Dots are dropped from a zone somewhat larger than the hole, since they would
  // otherwise float in the opening. The frame is one path stroked twice, 20 wide in ink and 13 in
  // colour, which leaves 3.5 of ink on either side.
  return (
    `<path fill-rule="evenodd" d="M0 0H${W}V${H}H0Z${SKY_HOLE}" fill="${paper}"/>` +
    sprinkle(W, FLOOR, 60, 8, (x, y, size) =>
      x > 150 && x < 850 && y < 226 ? '' : disc(x, y, 3.5 + size * 2.5, pattern),
    ) +
    `<path d="${SKY_HOLE}" fill="none" stroke="${PALETTE.ink}" stroke-width="20"/><path d="${SKY_HOLE}" fill="none" stroke="${frame}" stroke-width="13"/>` +
    stroke('M393 -10V188M607 -10V188', PALETTE.ink, 13) +
    stroke('M393 -10V188M607 -10V188', frame, 7) +
    inked(box(164, 186, 672, 15, 7.5, frame), 3) +
    drape(176, 1) +
    drape(824, -1) +
    floor(ground) +
    boards(shade(ground, -0.12))
  );
}

/**
 * The tiles end in a whole row, 7 × 50 = 350, and the floor drawn next hides what lies below 325.
 * The floor's seams spread out from the middle one at 500 to give depth.
 */
const bath =
  tiles('#8FDDE8', '#A3E6EF', 50, FLOOR) +
  floor('#5FB9D6') +
  stroke(
    `M0 372H${W}M0 432H${W}M140 ${FLOOR}L60 500M330 ${FLOOR}L290 500M500 ${FLOOR}V500M670 ${FLOOR}L710 500M860 ${FLOOR}L940 500`,
    '#52A9C8',
    3,
  ) +
  inked(disc(400, 112, 42, WHITE), 3) +
  disc(400, 112, 32, '#CDF1FB') +
  cloud(379, 100, 40) +
  stroke('M400 80V144M368 112H432', WHITE, 5);

const table =
  box(0, 0, W, 160, 0, '#BC745E') +
  box(0, 0, W, 3.5, 0, PALETTE.ink) +
  box(0, 3.5, W, 9, 0, '#DB9A80') +
  stroke('M40 44H190M640 34H880M330 62H520M70 96H330M560 104H900M180 136H420M700 142H830', '#AE6853', 3);

/**
 * The table fills only the top 160 units, so its height is set after the spread; placed before it,
 * room's 500 would win.
 */
export const petRooms: Picture[] = [
  room('list-bg', list),
  room('home-bg', home),
  room('kitchen-bg', kitchen),
  room('bedroom-bg-light', bedroom(true)),
  room('bedroom-bg-dark', bedroom(false)),
  room('bath-bg', bath),
  { ...room('kitchen-table', table), height: 160 },
];
