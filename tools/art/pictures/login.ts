/*
 * Draws the pictures of the login screens: small controls, letters, the marks of sign-in services
 * and two tall panels with the cub. Square icons are drawn in a box of 100 and scaled by `icon`,
 * while `png` takes art that is already in the picture's pixels. `letter` serves both ways, as an
 * icon and as a detail on a panel.
 */
import icons from '@iconify-json/simple-icons/icons.json';
import { at, box, disc, inked, lettering, path, stroke } from '../../../art/ink';
import { chevronMark, crossMark, motif, sparkle, tick } from '../../../art/scenery';
import { PALETTE } from '../../../art/style';
import { TEXT } from '../../../src/shared/colors';
import { drawMascot, MASCOT_POSES } from '../mascot';
import type { Picture } from '../picture';

const FOLDER = 'src/modules/login/images';
const WHITE = PALETTE.white;
const png = (name: string, width: number, height: number, art: string): Picture => ({
  file: `${FOLDER}/${name}@opt.png`,
  width,
  height,
  art,
});
const icon = (name: string, size: number, art: string): Picture => png(name, size, size, at(0, 0, size / 100, art));

/** Marks of the companies whose sign-in is offered, in their own colours. */
const mark = (name: string, color: string): string =>
  `<g transform="translate(8 8) scale(3.5)" fill="${color}" color="${color}">${(icons.icons as Record<string, { body: string }>)[name].body}</g>`;

/**
 * Written by hand as four strokes that meet end to end, since `mark` gives a whole sign one
 * colour.
 */
const google = `<g fill="none" stroke-width="17"><path d="M79 25.500A36 36 0 0 0 21.500 29" stroke="#EA4335"/><path d="M21.500 29A36 36 0 0 0 21.500 71" stroke="#FBBC05"/><path d="M21.500 71A36 36 0 0 0 74 77" stroke="#34A853"/><path d="M74 77A36 36 0 0 0 86 50H50" stroke="#4285F4"/></g>`;

/**
 * The keys become file names, `apple` giving `apple-24`; one of them gets `-icon-24` instead, in
 * the list below. Those passed to `mark` must also be names in the icon set.
 */
const PROVIDERS: Record<string, string> = {
  google,
  apple: mark('apple', '#1F2430'),
  yandex: `${disc(50, 50, 44, '#FC3F1D')}${lettering('Я', 50, 73, 64, WHITE, 'bold')}`,
  vk: `${box(6, 6, 88, 88, 24, '#0077FF')}${lettering('VK', 50, 66, 46, WHITE)}`,
  orvin: `${disc(50, 50, 44, '#5B6BFF')}<circle cx="50" cy="50" r="20" fill="none" stroke="#FFFFFF" stroke-width="12"/>`,
  email: `${box(6, 18, 88, 64, 14, TEXT)}${stroke('M18 32L50 56L82 32', WHITE, 8)}`,
};

/**
 * Drawn in a box of 100. An unsent letter is sealed with a heart, 24 wide, in the middle of the
 * flap; a sent one has a tick in the lower right corner instead.
 */
export const letter = (sent = false): string =>
  `${inked(box(8, 24, 84, 60, 10, WHITE), 3.4)}${path('M12 78L44 50H56L88 78Q86 84 80 84H20Q14 84 12 78Z', '#E4DBFF')}${inked(path('M10 30Q12 24 20 24H80Q88 24 90 30L56 58Q50 63 44 58Z', '#C9B8FF'), 3)}${sent ? at(54, 50, 0.44, tick(0, 0, 100)) : at(38, 40, 0.24, motif('heart', 0, 0, 100))}`;

/** The cub on a violet panel, with what the question is about. */
export const panel = (art: string, pose = MASCOT_POSES.stand): string =>
  `${disc(93, 150, 90, '#E4DBFF')}${sparkle(24, 50, 9, PALETTE.yellow)}${sparkle(166, 66, 7, PALETTE.pink)}${at(22, 62, 0.7, drawMascot(pose))}${art}`;

/**
 * Panels are 186 by 264 and their art is placed in those pixels: the letter at 104, 190 and scale
 * 0.72 ends at 176, 262, just inside. A larger scale needs a new position.
 */
export const login: Picture[] = [
  png('back-30', 30, 30, chevronMark(30, '#858BAD', 'left', 4)),
  png('close-24', 24, 24, crossMark(24, '#858BAD', 3.2)),
  icon('key', 96, motif('key', 4, 4, 92)),
  icon('letter', 96, letter()),
  icon('letter-sent', 96, letter(true)),
  ...Object.entries(PROVIDERS).map(([name, art]) => icon(name === 'orvin' ? 'orvin-icon-24' : `${name}-24`, 24, art)),
  png('registration-asking', 186, 264, panel(at(104, 190, 0.72, letter()), MASCOT_POSES.wave)),
  png('registration-done', 186, 264, panel(at(118, 190, 0.6, tick(0, 0, 100)), MASCOT_POSES.cheer)),
];
