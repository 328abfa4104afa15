/**
 * Films the reward clips and the words to spell: `npx tsx tools/art/clips.ts [id or word ...]`, or `--sheet FILE` for
 * one picture of each clip.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { STAGES } from '../../art/stages';
import { CLIPS, type ClipPlan, REWARDS, WORDS } from './clipTable';
import { drawFrame, FRAMES_PER_SECOND, layOver, SECONDS, SIDE, shoot } from './filming';
import { document } from './picture';
import { writeSheet } from './sheet';

const MODULE = join(__dirname, '../../src/modules/cabinet-traces');
const FOLDER = join(MODULE, 'assets/animations');
/** Clips of the logic course are sent by the server. */
const REWARDS_FOLDER = join(__dirname, '../../server/media/clips');
const PIXELS = 540;
const SMALL = '-an -crf 27 -maxrate 270k -bufsize 270k'.split(' ');

const render = (art: string) => sharp(Buffer.from(document(art, SIDE, SIDE, PIXELS / SIDE)));

async function film(id: number, plan: ClipPlan, folder: string): Promise<void> {
  const stage = STAGES[plan.stage].draw(SIDE, SIDE, id);
  const ground = await render(stage).removeAlpha().raw().toBuffer();
  const frames = FRAMES_PER_SECOND * SECONDS;
  await shoot({
    width: PIXELS,
    height: PIXELS,
    frames,
    settings: SMALL,
    file: join(folder, `${id}video@opt.mp4`),
    draw: frame => layOver(ground, drawFrame(plan, frame / frames, id), SIDE, SIDE, PIXELS / SIDE),
  });
  writeFileSync(
    join(folder, `${id}preview@opt.webp`),
    await render(stage + drawFrame(plan, 0.6, id))
      .webp({ quality: 80 })
      .toBuffer(),
  );
}

/**
 * Films a word to spell. The first frame is the word's picture (`pictures/spelling.ts`), so that the film can replace
 * it without a jump.
 */
async function filmWord(word: string): Promise<void> {
  const plan = WORDS[word];
  const pixels = 400;
  const stage = STAGES[plan.stage].draw(SIDE, SIDE, Object.keys(WORDS).indexOf(word));
  const ground = await sharp(Buffer.from(document(stage, SIDE, SIDE, pixels / SIDE)))
    .removeAlpha()
    .raw()
    .toBuffer();
  await shoot({
    width: pixels,
    height: pixels,
    frames: FRAMES_PER_SECOND * 3,
    settings: SMALL,
    file: join(MODULE, `images/spell-words/gifs/${word}@opt.mp4`),
    draw: frame => layOver(ground, drawFrame(plan, frame / FRAMES_PER_SECOND / SECONDS, 0), SIDE, SIDE, pixels / SIDE),
  });
}

async function main(): Promise<void> {
  sharp.concurrency(1);
  const words = process.argv.slice(2);
  if (words[0] === '--sheet') {
    const time = Number(words[2] ?? 0.72);
    const items = Object.entries({ ...CLIPS, ...REWARDS }).map(([id, plan]) => ({
      name: `${id} ${plan.motion}`,
      picture: Buffer.from(
        document(STAGES[plan.stage].draw(SIDE, SIDE, Number(id)) + drawFrame(plan, time, Number(id)), SIDE, SIDE),
      ),
    }));
    await writeSheet(words[1], items, { cell: 170, columns: 10 });
    return;
  }
  for (const folder of [FOLDER, REWARDS_FOLDER, join(MODULE, 'images/spell-words/gifs')]) {
    mkdirSync(folder, { recursive: true });
  }
  const waiting = words.length ? words : [CLIPS, REWARDS, WORDS].flatMap(Object.keys);
  await Promise.all(
    Array.from({ length: 3 }, async () => {
      for (let name = waiting.shift(); name; name = waiting.shift()) {
        const id = Number(name);
        if (name in WORDS) await filmWord(name);
        else if (name in REWARDS) await film(id, REWARDS[id], REWARDS_FOLDER);
        else await film(id, CLIPS[id], FOLDER);
      }
    }),
  );
}

void main();
