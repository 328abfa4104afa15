/*
 * Produces the pictures of the parents' section: tab signs in two colours, arrows, company signs,
 * course icons and a certificate scene. Art is drawn on a field of 100 by 100 units, and png
 * scales it to the square size asked for. Each entry of TABS is a function of colour, so one
 * drawing yields both the resting and the active picture. The certificate scene is not square and
 * therefore builds its Picture by hand, in output pixels.
 */
import brands from '@iconify-json/simple-icons/icons.json';
import { at, box, disc, inked, path, stroke } from '../../../art/ink';
import { chevronMark, goldStar, motif, sparkle, starPath } from '../../../art/scenery';
import { PALETTE } from '../../../art/style';
import { TEXT } from '../../../src/shared/colors';
import type { Picture } from '../picture';

const FOLDER = 'src/modules/cabinet-parent/images';
const png = (name: string, size: number, art: string): Picture => ({
  file: `${FOLDER}/${name}@opt.png`,
  width: size,
  height: size,
  art: at(0, 0, size / 100, art),
});

const REST = '#7A819F';
const ACTIVE = '#2F8F45';
const star = (x: number, y: number, r: number, fill: string) => at(x, y, 1, path(starPath(r), fill));

/** Signs of one colour for the bar at the bottom. */
const TABS: Record<string, (color: string, hole: string) => string> = {
  // The bars differ in height but share one base line: 52 + 34, 16 + 70 and 36 + 50 all give 86.
  statistics: color => box(14, 52, 20, 34, 8, color) + box(40, 16, 20, 70, 8, color) + box(66, 36, 20, 50, 8, color),
  program: (color, hole) => box(14, 14, 72, 72, 18, color) + stroke('M32 36H68M32 52H68M32 68H52', hole, 7),
  // The hole colour is painted on top and cuts nothing out, so it has to match the background the
  // sign will stand on. The ribbons come first so that the disc covers their upper ends.
  certificates: (color, hole) =>
    path('M32 56L24 90Q24 95 29 93L50 82L71 93Q76 95 76 90L68 56Z', color) +
    disc(50, 40, 31, color) +
    star(50, 40, 17, hole),
  rating: (color, hole) =>
    stroke('M28 26H14Q14 50 32 52M72 26H86Q86 50 68 52', color, 7) +
    path('M26 14H74Q76 54 56 62V74H66Q72 74 72 82V86H28V82Q28 74 34 74H44V62Q24 54 26 14Z', color) +
    star(50, 36, 12, hole),
  settings: (color, hole) =>
    stroke('M16 30H84M16 70H84', color, 9) +
    disc(36, 30, 14, color) +
    disc(36, 30, 6, hole) +
    disc(64, 70, 14, color) +
    disc(64, 70, 6, hole),
};

/** A company's sign in white on its own colour. */
const brand = (name: string, color: string): string => {
  // The cast hides from the compiler that a name may be absent. An unknown name gives undefined
  // here, and taking body from it throws while the module loads.
  const { body } = (brands.icons as Record<string, { body: string }>)[name];
  // The sign is laid out on a 24-unit grid: 24 × 2.17 is about 52, which with an offset of 24 ends
  // near 76 and so sits centred in the disc. Both attributes are set because a shape may inherit
  // its fill or refer to currentColor.
  return `${disc(50, 50, 50, color)}<g transform="translate(24 24) scale(2.17)" fill="#FFFFFF" color="#FFFFFF">${body}</g>`;
};

/**
 * Chevrons are made at 24 units, so the factor 100 / 24 undoes the 24 / 100 that png applies and
 * they come out at their own size. The size argument decides the pixels, not the number in the
 * name: `book-icon-36` is 42 wide.
 */
export const parents: Picture[] = [
  ...Object.entries(TABS).flatMap(([name, draw]) => [
    png(`${name}-icon-36`, 36, draw(REST, '#FFFFFF')),
    png(`${name}-icon-active-36`, 36, draw(ACTIVE, '#FFFFFF')),
  ]),
  png('back-blue-icon', 24, at(0, 0, 100 / 24, chevronMark(24, '#3F63D2', 'left', 3.4))),
  png('back-icon-24', 24, at(0, 0, 100 / 24, chevronMark(24, TEXT, 'left', 3.4))),
  png('arrow-left-icon-24', 24, at(0, 0, 100 / 24, chevronMark(24, '#FFFFFF', 'left', 3.4))),
  png('arrow-right-icon-24', 24, at(0, 0, 100 / 24, chevronMark(24, '#FFFFFF', 'right', 3.4))),
  png('instagram-icon-48', 48, brand('instagram', '#D62E7A')),
  // The plane is drawn here, as the company's whole sign has a disc of its own.
  png(
    'telegram-icon-48',
    48,
    disc(50, 50, 50, '#2A9BD8') +
      path(
        'M20 49L74 27Q80 25 79 31L70 72Q69 77 64 74L50 63L42 71Q39 73 39 69L40 57L64 36L34 54L21 51Q17 50 20 49Z',
        '#FFFFFF',
      ),
  ),
  png('facebook-icon-48', 48, brand('facebook', '#1877F2')),
  png('down-24', 24, at(0, 0, 100 / 24, chevronMark(24, '#4C66DC', 'down', 3.4))),
  png('book-icon-36', 42, motif('books', 4, 4, 92)),
  png('certificate-icon-36', 42, at(0, 0, 1, TABS.certificates('#4C66DC', '#FFFFFF'))),
  png('download-36', 36, disc(50, 50, 50, '#E3F4E0') + stroke('M50 22V60M34 46L50 62L66 46M30 76H70', ACTIVE, 8)),
  {
    file: `${FOLDER}/download-certificate-image@opt.png`,
    width: 162,
    height: 114,
    art: `${disc(81, 57, 56, '#DEEBFF')}${sparkle(14, 30, 7, PALETTE.yellow)}${sparkle(150, 84, 8, PALETTE.pink)}${inked(box(26, 20, 110, 76, 9, PALETTE.white), 3)}${stroke('M44 40H104M44 54H90M44 68H78', '#CBD6EC', 6)}${inked(path('M104 72L98 102L112 95L126 102L120 72Z', PALETTE.red), 2.6)}${goldStar(112, 68, 19)}`,
  },
  png('logic-icon-54', 54, motif('puzzle', 10, 10, 80)),
  png('courses-icon-54', 54, motif('books', 10, 10, 80)),
  png('games-icon-54', 54, motif('die', 10, 10, 80)),
  png('other-icon-54', 54, motif('lamp', 10, 10, 80)),
];
