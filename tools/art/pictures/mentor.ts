/*
 * Draws the pieces of a talking cub as separate pictures, with one mouth for each spoken sound.
 * Every piece goes through part(), which takes its size and offset from a named rectangle in
 * FRAMES. The art keeps its own coordinates and only the offset changes.
 */
import { at, disc, oval, path, stroke } from '../../../art/ink';
import { PALETTE, shade } from '../../../art/style';
import FRAMES from '../../../src/shared/mentor/figureFrames.json';
import { drawBody, drawEye, drawScarf, drawSkull, FUR, MOUTHS } from '../mascot';
import type { Picture } from '../picture';

const INSIDE = shade(PALETTE.red, -0.4);
const TONGUE = PALETTE.red;

/** What the cub's mouth looks like while it says a sound: open, round, tongue up, teeth, pursed, closed. */
const SPOKEN = {
  'voice-1': MOUTHS.open,
  'voice-2': oval(100, 120, 8.5, 9.5, INSIDE) + oval(100, 125, 5.5, 3.6, TONGUE),
  'voice-3':
    path('M84 112Q100 116 116 112Q115 129 100 129Q85 129 84 112Z', INSIDE) +
    path('M91 121Q95 114 100 114.5Q105 114 109 121Q105 126 100 126Q95 126 91 121Z', TONGUE),
  'voice-4':
    path('M82 112Q100 117 118 112Q116 126 100 126Q84 126 82 112Z', INSIDE) +
    path('M85 113.6Q100 118 115 113.6Q114.5 119 100 120Q85.5 119 85 113.6Z', PALETTE.white),
  'voice-5': oval(100, 119, 11, 6.5, INSIDE) + oval(100, 122, 6.5, 2.6, TONGUE),
  'voice-6': MOUTHS.smile,
};

function part(name: string, frame: keyof typeof FRAMES, art: string): Picture {
  // The six mouths share the 'mouth' frame and both eyes share 'eye', so one can replace another
  // without a change of size or place.
  const { x, y, width, height } = FRAMES[frame];
  const file = `src/shared/mentor/images/${name}@opt.png`;
  // The offsets are the frame's corner negated, so a frame at 80, 100 gives -80, -100.
  return { file, width, height, art: at(-x, -y, 1, art), sharpness: 1.8 };
}

/** The pieces of the talking cub: the app puts them together and moves them. */
export const mentor: Picture[] = [
  part('body', 'body', drawBody() + drawScarf()),
  part('head', 'head', drawSkull()),
  part('arm', 'arm', stroke('M0 0Q3 30 0 58', FUR, 23, 4) + disc(0, 58, 8.5, shade(FUR, 0.25))),
  part('eye', 'eye', drawEye(62, 'open')),
  part('eye-happy', 'eye', drawEye(62, 'happy')),
  ...Object.entries(SPOKEN).map(([name, art]) => part(name, 'mouth', art)),
];
