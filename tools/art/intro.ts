/** Films the welcome screen's short loop, four bars of our music long: `npx tsx tools/art/intro.ts`. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { at, box, inked, lettering, oval } from '../../art/ink';
import { motif, sparkle } from '../../art/scenery';
import { STAGES } from '../../art/stages';
import { PALETTE } from '../../art/style';
import type { ClipPlan } from './clipTable';
import { drawFrame, FRAMES_PER_SECOND, layOver, openOver, SIDE, shoot } from './filming';
import { drawMascot, MASCOT_POSES } from './mascot';
import { document } from './picture';

const ROOT = join(__dirname, '../..');
const FOLDER = join(ROOT, 'src/modules/onboarding/assets');

/** A little taller than wide, as each screen cuts the film to its own shape. */
const HEIGHT = 330;
const SCALE = 2.4;
const SCENE_SECONDS = (4 * 60) / 88;

/** The first scene is a puzzle, the others show what children get after it. */
const SCENES: (Partial<ClipPlan> & { stage: string })[] = [
  { stage: 'meadow' },
  { stage: 'burst', motion: 'juggle', cast: ['cub', 'star', 'heart', 'square', 'triangle'] },
  { stage: 'space', motion: 'fly', cast: ['rocket', 'star'] },
  { stage: 'forest', motion: 'parade', cast: ['rabbit', 'hedgehog', 'chick'] },
];

/**
 * Apple, banana, apple: what comes next? The cub thinks, and finds out. Tablets cut the film to its middle: all that
 * matters lies between 70 and 250.
 */
function drawPuzzle(t: number): string {
  const solved = Math.max(0, Math.min(1, (t - 0.5) / 0.2));
  const pop = solved ? 1 + Math.sin(solved * Math.PI) * 0.18 : 1;
  const cards = ['apple', 'banana', 'apple', 'banana'].map((name, i) => {
    const last = i === 3;
    const inside = last && !solved ? lettering('?', 27, 41, 40, PALETTE.violet) : motif(name, 7, 7, 40);
    const size = last ? pop : 1;
    return at(
      // The part that every screen shows: tablets cut off a fifth above and below, tall phones the sides.
      72 + i * 52,
      91,
      size * 0.84,
      at(-27, -27, 1, `${inked(box(0, 0, 54, 54, 13, last && !solved ? '#E4DBFF' : PALETTE.white), 3)}${inside}`),
    );
  });
  const jump = solved ? Math.abs(Math.sin((t - 0.5) * Math.PI * 5)) * 16 : Math.sin(t * 20) * 1.5;
  const pose = solved ? MASCOT_POSES.cheer : MASCOT_POSES.think;
  return `${oval(150, 249, 38, 6, PALETTE.ink).replace('<ellipse', '<ellipse opacity=".18"')}${at(98, 128 - jump * 0.7, 0.5, drawMascot(pose))}${cards.join('')}${solved ? [0, 1, 2].map(i => sparkle([270, 284, 214][i], [74, 124, 66][i], 10 * Math.abs(Math.sin(t * 14 + i)), PALETTE.white)).join('') : ''}`;
}

/** The part of a scene in which it opens in a growing circle over the one before. */
const OPENING = 0.16;

async function main(): Promise<void> {
  mkdirSync(FOLDER, { recursive: true });
  const [width, height] = [SIDE * SCALE, HEIGHT * SCALE];
  const grounds = await Promise.all(
    SCENES.map(({ stage }, i) =>
      sharp(Buffer.from(document(STAGES[stage].draw(SIDE, HEIGHT, i + 2), SIDE, HEIGHT, SCALE)))
        .removeAlpha()
        .raw()
        .toBuffer(),
    ),
  );
  const frames = Math.round(SCENE_SECONDS * SCENES.length * FRAMES_PER_SECOND);
  const drawScene = (index: number, t: number) =>
    layOver(
      grounds[index],
      index ? drawFrame(SCENES[index] as ClipPlan, t, 0, HEIGHT) : drawPuzzle(t),
      SIDE,
      HEIGHT,
      SCALE,
    );

  const draw = async (frame: number) => {
    const time = (frame / frames) * SCENES.length;
    const index = Math.floor(time);
    const t = time - index;
    const scene = await drawScene(index, t);
    if (t >= OPENING) return scene;
    const before = await drawScene((index + SCENES.length - 1) % SCENES.length, 0.999);
    return openOver(before, scene, t / OPENING, width, height);
  };

  await shoot({
    width,
    height,
    frames,
    // The film is silent, as the screen plays the music by itself.
    settings: '-an -crf 29 -maxrate 330k -bufsize 500k'.split(' '),
    file: join(FOLDER, 'intro@opt.mp4'),
    draw,
  });
  const poster = await drawScene(0, 0.4);
  writeFileSync(
    join(FOLDER, 'intro@opt.webp'),
    await sharp(poster, { raw: { width, height, channels: 3 } })
      .webp({ quality: 82 })
      .toBuffer(),
  );
}

void main();
