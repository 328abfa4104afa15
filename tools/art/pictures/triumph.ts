/*
 * Draws the scenery for a celebration: a strip of ground, a cloud and a treasure chest, closed and
 * open. The pieces are SVG strings built once on load, each from the ones above it, so their order
 * matters. Both chests share the same box and lock at the same coordinates and the same picture
 * size, so one can take the other's place without a shift.
 */
import { box, disc, inked, oval, path, round, stroke } from '../../../art/ink';
import { cloud, flower, grass, hills, sparkle } from '../../../art/scenery';
import { PALETTE, shade } from '../../../art/style';
import type { Picture } from '../picture';

const FOLDER = 'src/modules/cabinet-training/images/triumph';
/**
 * The wooden parts of the box and of both lids derive their tones from this one, so a change here
 * recolours the whole chest evenly.
 */
const WOOD = shade(PALETTE.brown, 0.08);
const GOLD = PALETTE.yellow;

/** The box of the treasure chest, seen from the front, with its feet at 170. */
const chestBox = `${inked(box(18, 92, 164, 76, 12, WOOD))}${box(18, 92, 164, 12, 4, shade(WOOD, -0.22))}${stroke('M62 132H138M62 150H138', shade(WOOD, -0.2), 4)}${box(30, 92, 22, 76, 3, GOLD)}${box(148, 92, 22, 76, 3, GOLD)}${box(44, 92, 8, 76, 3, shade(GOLD, -0.13))}${box(162, 92, 8, 76, 3, shade(GOLD, -0.13))}`;
const lock = `${inked(path('M82 92H118V114Q118 126 100 126Q82 126 82 114Z', GOLD), 3)}${disc(100, 105, 5, PALETTE.ink)}${box(97.6, 105, 4.8, 12, 2.4, PALETTE.ink)}`;

/**
 * The lid reaches down to 94 and overlaps the box, which starts at 92, so no gap shows. Its gold
 * bands span 30 to 52 and 148 to 170, in line with the straps below. The lock comes last because
 * it lies over the seam.
 */
const closedChest = `${chestBox}${inked(path('M14 94V76Q14 40 52 40H148Q186 40 186 76V94Z', shade(WOOD, 0.1)))}${path('M30 94V62Q34 46 52 41V94ZM148 41Q166 46 170 62V94H148Z', GOLD)}${stroke('M66 54H122', shade(WOOD, 0.42), 7)}${stroke('M62 76H138', shade(WOOD, -0.12), 4)}${lock}`;

const coin = (x: number, y: number, r = 13): string =>
  inked(oval(x, y, r, r * 0.92, GOLD), 2.6) + oval(x, y, r * 0.62, r * 0.56, shade(GOLD, 0.45));
/**
 * For size 17 at 100, 74 the stone spans 83 to 117, with its flat top near 62 and its tip at 91.
 * The paler triangle from the middle down to the tip is the front facet.
 */
const gem = (x: number, y: number, size: number, color: string): string =>
  inked(
    path(
      `M${x - size} ${y}L${round(x - size * 0.5)} ${round(y - size * 0.7)}H${round(x + size * 0.5)}L${x + size} ${y}L${x} ${y + size}Z`,
      color,
    ),
    2.6,
  ) + path(`M${round(x - size * 0.45)} ${y}L${x} ${y + size}L${round(x + size * 0.45)} ${y}Z`, shade(color, 0.4));

/**
 * Painted from back to front: lid, dark inside, glow, treasure, and only then the box. The box
 * must follow the treasure because it hides the lower parts of the coins: one at y = 90 reaches
 * below the rim at 92.
 */
const openChest = `${inked(path('M18 94L8 40Q8 12 44 10H156Q192 12 192 40L182 94Z', shade(WOOD, 0.1)))}${path('M30 92L22 44Q24 26 48 25H152Q176 26 178 44L170 92Z', shade(WOOD, -0.42))}${path('M40 92Q34 44 100 40Q166 44 160 92Z', '#FFE58A').replace('<path', '<path opacity=".55"')}${[
  [44, 82],
  [156, 82],
  [64, 72],
  [136, 72],
  [84, 64],
  [114, 62],
  [54, 90],
  [146, 90],
  [76, 84],
  [124, 84],
]
  .map(([x, y]) => coin(x, y))
  .join(
    '',
  )}${gem(100, 74, 17, PALETTE.pink)}${gem(62, 62, 12, PALETTE.teal)}${gem(142, 60, 12, PALETTE.sky)}${coin(86, 90, 12)}${coin(114, 92, 12)}${chestBox}${lock}${sparkle(40, 52, 9)}${sparkle(122, 40, 11)}${sparkle(164, 66, 7)}`;

/**
 * The two rows of hills are shifted in opposite directions so that their waves don't run in step.
 * Plants alternate: even places get grass, odd ones a flower at 98, 92 and 104, the middle one
 * white.
 */
const ground = `${hills(640, 34, 120, '#A6DE86', { waves: 2, height: 26, shift: 70 })}${hills(640, 58, 120, '#83CE66', { waves: 2, height: 18, shift: -60 })}${[34, 148, 262, 372, 498, 596].map((x, i) => (i % 2 ? flower(x, 92 + (i % 3) * 6, 6, i === 3 ? PALETTE.white : PALETTE.pink) : grass(x, 96, 12, '#5FB548'))).join('')}`;

const picture = (name: string, width: number, height: number, art: string): Picture => ({
  file: `${FOLDER}/${name}@opt.png`,
  width,
  height,
  art,
});

/** The place where a finished level, quiz or quest is celebrated. */
export const triumph: Picture[] = [
  picture('ground', 640, 120, ground),
  picture('cloud', 120, 66, cloud(4, 4, 112)),
  picture('chest-closed', 200, 176, closedChest),
  picture('chest-open', 200, 176, openChest),
];
