/** Films the reward clips: `npx tsx tools/art/clips.ts [id ...]`, or `--sheet FILE` for one picture of each. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { STAGES } from '../../art/stages';
import { CLIPS, type ClipPlan } from './clipTable';
import { drawFrame, FRAMES_PER_SECOND, layOver, SECONDS, SIDE, shoot } from './filming';
import { document } from './picture';
import { writeSheet } from './sheet';

const FOLDER = join(__dirname, '../../src/modules/cabinet-traces/assets/animations');
const PIXELS = 540;
const SMALL = '-an -crf 27 -maxrate 270k -bufsize 270k'.split(' ');

const render = (art: string) => sharp(Buffer.from(document(art, SIDE, SIDE, PIXELS / SIDE)));

async function film(id: number, plan: ClipPlan): Promise<void> {
  const stage = STAGES[plan.stage].draw(SIDE, SIDE, id);
  const ground = await render(stage).removeAlpha().raw().toBuffer();
  const frames = FRAMES_PER_SECOND * SECONDS;
  await shoot({
    width: PIXELS,
    height: PIXELS,
    frames,
    settings: SMALL,
    file: join(FOLDER, `${id}video@opt.mp4`),
    draw: frame => layOver(ground, drawFrame(plan, frame / frames, id), SIDE, SIDE, PIXELS / SIDE),
  });
  writeFileSync(
    join(FOLDER, `${id}preview@opt.webp`),
    await render(stage + drawFrame(plan, 0.6, id))
      .webp({ quality: 80 })
      .toBuffer(),
  );
}

async function main(): Promise<void> {
  sharp.concurrency(1);
  const words = process.argv.slice(2);
  if (words[0] === '--sheet') {
    const time = Number(words[2] ?? 0.72);
    const items = Object.entries(CLIPS).map(([id, plan]) => ({
      name: `${id} ${plan.motion}`,
      picture: Buffer.from(
        document(STAGES[plan.stage].draw(SIDE, SIDE, Number(id)) + drawFrame(plan, time, Number(id)), SIDE, SIDE),
      ),
    }));
    await writeSheet(words[1], items, { cell: 170, columns: 10 });
    return;
  }
  mkdirSync(FOLDER, { recursive: true });
  const waiting = words.length ? words.map(Number) : Object.keys(CLIPS).map(Number);
  await Promise.all(
    Array.from({ length: 3 }, async () => {
      for (let id = waiting.shift(); id; id = waiting.shift()) await film(id, CLIPS[id]);
    }),
  );
}

void main();
