/** Films the welcome screen's short loop, four bars of our music long: `npx tsx tools/art/intro.ts`. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import type { ClipPlan } from './clipTable';
import { drawFrame, FRAMES_PER_SECOND, layOver, SIDE, shoot } from './filming';
import { document } from './picture';
import { STAGES } from './stages';

const ROOT = join(__dirname, '../..');
const FOLDER = join(ROOT, 'src/modules/onboarding/assets');
const MUSIC = join(ROOT, 'src/modules/cabinet/assets/sounds/background@opt.mp3');

/** A little taller than wide; the screen cuts it to its shape. */
const HEIGHT = 330;
const SCALE = 2.4;
const SCENE_SECONDS = (4 * 60) / 88;

const SCENES: ClipPlan[] = [
  { stage: 'meadow', motion: 'dance', cast: ['cub', 'balloon', 'kite'] },
  { stage: 'burst', motion: 'juggle', cast: ['cub', 'star', 'heart', 'square', 'triangle'] },
  { stage: 'space', motion: 'fly', cast: ['rocket', 'planet'] },
  { stage: 'forest', motion: 'parade', cast: ['rabbit', 'hedgehog', 'chick'] },
];

/** Each scene opens in a growing circle over the one before. */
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
    layOver(grounds[index], drawFrame(SCENES[index], t, 0, HEIGHT), SIDE, HEIGHT, SCALE);

  const draw = async (frame: number) => {
    const time = (frame / frames) * SCENES.length;
    const index = Math.floor(time);
    const t = time - index;
    const scene = await drawScene(index, t);
    if (t >= OPENING) return scene;
    const before = await drawScene((index + SCENES.length - 1) % SCENES.length, 0.999);
    const radius = (t / OPENING) ** 1.4 * height * 0.72;
    const hole = Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><circle cx="${width / 2}" cy="${height / 2}" r="${radius}" fill="#fff"/></svg>`,
    );
    const raw = { raw: { width, height, channels: 3 as const } };
    const opening = await sharp(scene, raw)
      .ensureAlpha()
      .composite([{ input: hole, blend: 'dest-in' }])
      .png({ compressionLevel: 0 })
      .toBuffer();
    return sharp(before, raw)
      .composite([{ input: opening }])
      .removeAlpha()
      .raw()
      .toBuffer();
  };

  const seconds = frames / FRAMES_PER_SECOND;
  await shoot({
    width,
    height,
    frames,
    settings: [
      '-t',
      String(seconds),
      '-i',
      MUSIC,
      '-map',
      '0:v',
      '-map',
      '1:a',
      '-af',
      `afade=t=in:d=0.03,afade=t=out:st=${seconds - 0.25}:d=0.25`,
      ...'-c:a aac -b:a 48k -ac 1 -crf 29 -maxrate 330k -bufsize 500k'.split(' '),
    ],
    file: join(FOLDER, 'intro@opt.mp4'),
    draw,
  });
  const poster = await drawScene(0, 0.3);
  writeFileSync(
    join(FOLDER, 'intro@opt.webp'),
    await sharp(poster, { raw: { width, height, channels: 3 } })
      .webp({ quality: 82 })
      .toBuffer(),
  );
}

void main();
