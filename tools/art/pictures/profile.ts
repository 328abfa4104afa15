/*
 * Builds picture records, each with a target file, a size and its art as a string of SVG markup.
 * The drawing helpers return strings too, so a picture is made by joining them, and what comes
 * later covers what came before. Icons are drawn on a grid of 100 and scaled down, while the other
 * pictures are drawn in their own final units. Nothing is written to disk here: the finished list
 * is only exported.
 */
import { at, box, disc, inked, path, stroke } from '../../../art/ink';
import { cloud, goldStar, motif, padlock, rays, tick } from '../../../art/scenery';
import { PALETTE } from '../../../art/style';
import { drawMascot, MASCOT_POSES } from '../mascot';
import type { Picture } from '../picture';
import { letter, panel } from './login';

const FOLDER = 'src/modules/cabinet-settings/images';
const WHITE = PALETTE.white;
/**
 * The art isn't scaled here, so it must already be drawn for a box of `width` by `height`.
 */
const png = (name: string, width: number, height: number, art: string): Picture => ({
  file: `${FOLDER}/${name}@opt.png`,
  width,
  height,
  art,
});
/**
 * Art for this must fill a grid of 100: a size of 24 scales it by 0.24. `edit-24` doesn't use it,
 * so its coordinates are written for a box of 24.
 */
const icon = (name: string, size: number, art: string): Picture => png(name, size, size, at(0, 0, size / 100, art));

const lightning = path(
  'M58 4L18 54Q15 60 21 60H44L36 92Q35 99 41 93L82 42Q85 36 79 36H56L64 8Q65 0 58 4Z',
  PALETTE.yellow,
);

/**
 * In `edit-24` the discs of 12 and 10.5 leave a white ring of 1.5. The opacity of
 * `save-progress-bg` is added by replacing text, which does nothing if the markup has no `<path`
 * in it.
 */
export const profile: Picture[] = [
  icon('letter-24', 24, letter()),
  icon('lightning-24', 24, inked(lightning, 5)),
  icon('pencil-24', 24, motif('pencil', 2, 2, 96)),
  icon('lock-24', 24, padlock(0, 0, 100)),
  icon('check-badge-24', 24, tick(0, 0, 100)),
  png(
    'list-fade',
    360,
    48,
    '<defs><linearGradient id="fade" x2="0" y2="1"><stop stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#fff"/></linearGradient></defs><path d="M0 0H360V48H0Z" fill="url(#fade)"/>',
  ),
  png(
    'edit-user-header',
    400,
    60,
    `${path('M0 0H400V34Q300 60 200 60T0 34Z', '#7B52F2')}${path('M0 0H400V24Q300 48 200 48T0 24Z', '#8A71F6')}${goldStar(40, 20, 11, 1.6)}${goldStar(360, 20, 11, 1.6)}`,
  ),
  png(
    'edit-24',
    24,
    24,
    `${disc(12, 12, 12, WHITE)}${disc(12, 12, 10.5, PALETTE.green)}${at(5, 5, 0.14, motif('pencil', 0, 0, 100))}`,
  ),
  png(
    'key-rotate',
    186,
    264,
    `${panel(at(112, 174, 0.6, motif('key', 0, 0, 100)), MASCOT_POSES.hold)}${stroke('M112 186A36 36 0 1 1 122 232', PALETTE.teal, 6)}${path('M112 224L124 240L132 222Z', PALETTE.teal)}`,
  ),
  png(
    'delete-account',
    186,
    264,
    `${cloud(20, 20, 60, '#F3E9FF')}${panel(at(118, 196, 0.56, motif('heart', 0, 0, 100)), { ...MASCOT_POSES.think })}`,
  ),
  png(
    'save-progress-bg',
    220,
    220,
    `${path('M0 0H180Q210 60 170 110T60 200Q20 220 0 210Z', '#7B5BF0').replace('<path', '<path opacity=".5"')}`,
  ),
  png(
    'save-progress',
    186,
    220,
    `${rays(93, 118, 90, '#A78CFA', 12)}${at(26, 20, 0.68, drawMascot(MASCOT_POSES.hold))}${at(58, 128, 0.7, inked(box(10, 30, 80, 62, 10, PALETTE.yellow), 4) + box(42, 30, 16, 62, 0, PALETTE.red) + goldStar(50, 60, 20, 3))}`,
  ),
  png(
    'save-progress-letter',
    186,
    220,
    `${at(26, 10, 0.68, drawMascot(MASCOT_POSES.wave))}${at(6, 130, 0.78, letter())}`,
  ),
  png(
    'save-progress-key',
    186,
    220,
    `${at(26, 10, 0.68, drawMascot(MASCOT_POSES.stand))}${motif('key', 8, 128, 78)}${at(116, 138, 0.62, padlock(0, 0, 100))}`,
  ),
  png(
    'save-progress-complete',
    186,
    220,
    `${rays(93, 118, 90, '#A78CFA', 12)}${at(26, 20, 0.68, drawMascot(MASCOT_POSES.cheer))}${at(120, 142, 0.6, tick(0, 0, 100))}`,
  ),
];
