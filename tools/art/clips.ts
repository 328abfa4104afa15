/** Films the reward clips: `npx tsx tools/art/clips.ts [id ...]`, or `--sheet FILE` for one picture of each. */
import { spawn } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { CLIPS, type ClipPlan } from './clipTable';
import { drawThing } from './compose';
import { at, dice, oval, round } from './ink';
import { drawMascot } from './mascot';
import { MOTIONS, type Place } from './motions';
import { document } from './picture';
import { sparkle, starPath } from './scenery';
import { writeSheet } from './sheet';
import { STAGES } from './stages';
import { PALETTE } from './style';

const FOLDER = join(__dirname, '../../src/modules/cabinet-traces/assets/animations');
const SIDE = 300;
const PIXELS = 540;
const FRAMES_PER_SECOND = 24;
const SECONDS = 4;

const CONFETTI = [PALETTE.red, PALETTE.yellow, PALETTE.sky, PALETTE.pink, PALETTE.lime, PALETTE.white];

/** Thrown up from below in the last third, falling while it turns. */
function confetti(t: number, seed: number): string {
  const time = (t - 0.6) / 0.4;
  if (time <= 0) return '';
  const random = dice(seed);
  return Array.from({ length: 34 }, (_, i) => {
    const [side, speed, turn] = [random() * 2 - 1, 0.75 + random() * 0.5, random() * 360];
    const x = SIDE / 2 + side * 210 * time ** 0.8 * speed;
    const y = SIDE * 0.86 - speed * 400 * time + 330 * time * time;
    const color = CONFETTI[i % CONFETTI.length];
    const piece =
      i % 3
        ? `<rect x="-5" y="-3" width="10" height="6" rx="2" fill="${color}"/>`
        : `<path d="${starPath(6)}" fill="${color}"/>`;
    return at(x, y, 1, piece, Math.round(turn + time * 500 * side));
  }).join('');
}

function drawActor(name: string, { x, y, size, rotate = 0, stretch = 1, flip, pose }: Place, index: number): string {
  const art =
    name === 'cub'
      ? `<g transform="translate(10 0) scale(.4)">${drawMascot(pose ?? {})}</g>`
      : drawThing({ name }, index);
  const scale = size / 100;
  const turn = rotate ? `translate(50 60) rotate(${round(rotate)}) translate(-50 -60)` : '';
  return `<g transform="translate(${round(x)} ${round(y)}) scale(${round(scale / Math.sqrt(stretch)) * (flip && name !== 'cub' ? -1 : 1)} ${round(scale * stretch)}) translate(-50 -100) ${turn}">${art}</g>`;
}

function drawFrame({ stage, motion, cast }: ClipPlan, t: number, seed: number): string {
  const floor = STAGES[stage].floor * SIDE + 4;
  const places: Place[] = MOTIONS[motion]({ t, seconds: t * SECONDS, floor, cast: cast.length });
  const shadows = places.map(({ x, y, size }) => {
    const near = Math.max(0, 1 - Math.abs(floor - y) / 120);
    return near && y <= floor + 12
      ? oval(x, floor - 2, size * 0.38 * (0.6 + near * 0.4), size * 0.055, PALETTE.ink).replace(
          '<ellipse',
          `<ellipse opacity="${round(0.2 * near)}"`,
        )
      : '';
  });
  const glints =
    t > 0.6
      ? [0, 1, 2]
          .map(i =>
            sparkle([44, 256, 150][i], [70, 54, 34][i], 12 * Math.abs(Math.sin((t - 0.6) * 14 + i)), PALETTE.white),
          )
          .join('')
      : '';
  return (
    shadows.join('') +
    places.map(place => drawActor(cast[place.actor], place, place.actor)).join('') +
    glints +
    confetti(t, seed)
  );
}

const render = (art: string, pixels = PIXELS) => sharp(Buffer.from(document(art, SIDE, SIDE, pixels / SIDE)));

async function film(id: number, plan: ClipPlan): Promise<void> {
  const ground = await render(STAGES[plan.stage].draw(SIDE, SIDE, id))
    .removeAlpha()
    .raw()
    .toBuffer();
  const encoder = spawn(
    'ffmpeg',
    [
      ...'-loglevel error -y -f rawvideo -pix_fmt rgb24'.split(' '),
      '-s',
      `${PIXELS}x${PIXELS}`,
      '-r',
      String(FRAMES_PER_SECOND),
      '-i',
      'pipe:0',
      ...'-an -c:v libx264 -threads 1 -preset slow -tune animation -crf 27 -maxrate 300k -bufsize 500k -pix_fmt yuv420p -movflags +faststart -map_metadata -1 -fflags +bitexact'.split(
        ' ',
      ),
      join(FOLDER, `${id}video@opt.mp4`),
    ],
    { stdio: ['pipe', 'inherit', 'inherit'] },
  );
  const ended = new Promise<void>((resolve, reject) =>
    encoder.on('close', code => (code ? reject(new Error(`ffmpeg ended with ${code}`)) : resolve())),
  );
  const frames = FRAMES_PER_SECOND * SECONDS;
  for (let frame = 0; frame < frames; frame++) {
    const actors = await render(drawFrame(plan, frame / frames, id))
      .png({ compressionLevel: 0 })
      .toBuffer();
    const whole = await sharp(ground, { raw: { width: PIXELS, height: PIXELS, channels: 3 } })
      .composite([{ input: actors }])
      .removeAlpha()
      .raw()
      .toBuffer();
    if (!encoder.stdin.write(whole)) await new Promise(resolve => encoder.stdin.once('drain', resolve));
  }
  encoder.stdin.end();
  await ended;
  const still = await render(STAGES[plan.stage].draw(SIDE, SIDE, id) + drawFrame(plan, 0.6, id))
    .webp({ quality: 80 })
    .toBuffer();
  writeFileSync(join(FOLDER, `${id}preview@opt.webp`), still);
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
