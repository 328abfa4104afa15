/*
 * Draws the wooden table, the replay sign and the camera button of the colouring page as SVG
 * strings and lists them as pictures for the writer.
 */
import { box, dice, disc, oval, stroke } from '../../../art/ink';
import { PALETTE, shade } from '../../../art/style';
import type { Picture } from '../picture';

const FOLDER = 'src/modules/cabinet-art/images';
const WIDTH = 812;
const HEIGHT = 406;
const WOOD = '#DCB274';
const PLANKS = 4;

/** The table on which the page lies. */
function drawTable(): string {
  // One sequence of numbers serves all planks, 29 calls for each: four for each of seven grain
  // lines and one for the knot. An extra call shifts everything drawn after it.
  const roll = dice(11);
  const height = HEIGHT / PLANKS;
  const planks = Array.from({ length: PLANKS }, (_, i) => {
    const top = i * height;
    const grain = Array.from({ length: 7 }, () => {
      const [x, y, length] = [roll() * WIDTH - 80, top + 14 + roll() * (height - 28), 120 + roll() * 260];
      return stroke(`M${x} ${y}q${length / 2} ${roll() * 12 - 6} ${length} 0`, shade(WOOD, -0.09), 3);
    });
    const knot = [120 + roll() * (WIDTH - 240), top + height / 2] as const;
    // The list of shades has one entry for each of the four planks, so it must grow with PLANKS.
    // The dark strip comes last, over grain and knot, and marks the joint: the first plank ends at
    // 101.5.
    return (
      box(0, top, WIDTH, height, 0, shade(WOOD, [0.06, 0, 0.1, 0.03][i])) +
      grain.join('') +
      oval(...knot, 17, 9, shade(WOOD, -0.09)) +
      oval(...knot, 10, 4.5, shade(WOOD, -0.18)) +
      box(0, top + height - 4, WIDTH, 4, 0, shade(WOOD, -0.2))
    );
  });
  return planks.join('');
}

const clear =
  stroke('M28.500 12.500A12.500 12.500 0 1 0 30.500 20', PALETTE.white, 5) +
  stroke('M29.500 4.500V13H21', PALETTE.white, 5);

/** A camera that looks at the child. */
const camera =
  box(17, 13, 14, 10, 4, PALETTE.white) +
  box(8, 17, 32, 23, 6, PALETTE.white) +
  disc(24, 28.5, 8.5, '#EC9631') +
  disc(24, 28.5, 5, PALETTE.white) +
  disc(35, 22, 1.8, '#EC9631');

export const coloring: Picture[] = [
  { file: `${FOLDER}/bg@opt.webp`, width: WIDTH, height: HEIGHT, art: drawTable() },
  { file: `${FOLDER}/replay-36@opt.png`, width: 36, height: 36, art: clear },
  { file: `${FOLDER}/photo-button@opt.webp`, width: 48, height: 53, art: camera },
];
