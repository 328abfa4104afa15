/** Films the welcome: `npx tsx tools/art/intro.ts`, or `--sheet FILE` for a look at its moments. */
import { mkdirSync } from 'node:fs';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { renderSquare, writeFilm } from './film';
import { at, box, dice, inked, lettering, oval, round } from './ink';
import { drawMascot, type MascotPose } from './mascot';
import { motif, sparkle, starPath } from './scenery';
import { writeSheet } from './sheet';
import { STAGES } from './stages';
import { PALETTE } from './style';

const FILE = join(__dirname, '../../src/modules/onboarding/assets/intro@opt.mp4');
const SIDE = 300;
const PIXELS = 900;
const SECONDS = 8;

/** The cub solves a row, is glad, and finds the next one: two puzzles, then the film begins again. */
const ROWS = [
  { row: ['apple', 'banana', 'apple'], answer: 'banana' },
  { row: ['circle', 'square', 'triangle'], answer: 'star' },
];
const TILE = 47;
const GAP = 6;
const TOP = 58;
const LEFT = (SIDE - 4 * TILE - 3 * GAP) / 2;
const FLOOR = 241;
const HEIGHT = 120;

const { sin, cos, abs, min, max, PI } = Math;
/** Part of the way from one time to another. */
const part = (t: number, from: number, to: number) => min(1, max(0, (t - from) / (to - from)));
const soft = (t: number) => t * t * (3 - 2 * t);
const springy = (t: number) => (t <= 0 ? 0 : t >= 1 ? 1 : 1 - cos(t * PI * 1.5) * (1 - t) ** 2);

// Within one puzzle, from 0 to 1.
const LOOK = 0.12;
const JUMP = 0.34;
const HIT = 0.42;
const LAND = 0.5;
const LEAVE = 0.92;

function tile(index: number, art: string, scale: number, lift = 0, color: string = PALETTE.white): string {
  if (scale <= 0.01) return '';
  const x = LEFT + index * (TILE + GAP) + TILE / 2;
  const y = TOP + TILE / 2 - lift;
  return at(x, y, scale, at(-TILE / 2, -TILE / 2, 1, inked(box(0, 0, TILE, TILE, 11, color), 2) + art));
}

function drawRow({ row, answer }: (typeof ROWS)[number], t: number): string {
  const size = (index: number) =>
    springy(part(t, 0.02 * index, 0.14 + 0.02 * index)) * (1 - soft(part(t, LEAVE, 0.99)));
  const push = sin(part(t, HIT, HIT + 0.12) * PI) * 14;
  const isSolved = t >= HIT + 0.03;
  const last = isSolved
    ? tile(
        3,
        motif(answer, 6, 6, TILE - 12),
        size(3) * (0.7 + 0.3 * springy(part(t, HIT + 0.03, HIT + 0.2))),
        push,
        '#D9F7DF',
      )
    : tile(
        3,
        lettering('?', TILE / 2, TILE * 0.74, 32, PALETTE.violet),
        size(3) * (1 + 0.05 * sin(t * 60)),
        push,
        '#EFE9FF',
      );
  return row.map((name, i) => tile(i, motif(name, 6, 6, TILE - 12), size(i))).join('') + last;
}

const CHEER: MascotPose = {
  left: { x: 14, y: 92, bend: -14 },
  right: { x: 186, y: 92, bend: 14 },
  eyes: 'happy',
  mouth: 'open',
};
const THINK: MascotPose = { right: { x: 126, y: 146, bend: 34, front: true }, eyes: 'up', mouth: 'small', tilt: -5 };

function pose(t: number): MascotPose {
  if (t < LOOK) return { eyes: 'up', mouth: 'smile' };
  if (t < JUMP - 0.03) return THINK;
  if (t < HIT) return { right: { x: 176, y: 40, bend: 8 }, eyes: 'up', mouth: 'open' };
  if (t < LEAVE - 0.06)
    return {
      ...CHEER,
      left: { x: 14 + 8 * sin(t * 50), y: 92, bend: -14 },
      right: { x: 186 + 8 * sin(t * 50), y: 92, bend: 14 },
    };
  return { eyes: 'up', mouth: 'smile' };
}

function drawCub(t: number): string {
  // Under the last tile for the jump, in the middle for the rest.
  const walk = soft(part(t, LOOK + 0.08, JUMP - 0.05)) - soft(part(t, LAND + 0.04, LAND + 0.2));
  const x = SIDE / 2 + walk * 62;
  const steps = walk > 0 && walk < 1 ? abs(sin(t * 75)) * 5 : 0;
  const leap = sin(part(t, JUMP, LAND) * PI) * 24;
  const dance = t > LAND + 0.2 && t < LEAVE - 0.06 ? abs(sin((t - LAND - 0.2) * PI * 12)) * 9 : 0;
  const crouch = sin(part(t, JUMP - 0.05, JUMP) * PI) * 0.1 + sin(part(t, LAND, LAND + 0.05) * PI) * 0.1;
  const up = steps + leap + dance;
  const scale = HEIGHT / 252;
  const breath = 0.01 * sin(t * PI * 8);
  const art = `<g transform="translate(${round(x)} ${round(FLOOR - up)}) scale(${round(scale * (1 + crouch / 2))} ${round(scale * (1 - crouch + breath))}) translate(-100 -252)">${drawMascot(pose(t))}</g>`;
  const shadow = oval(x, FLOOR - 1, 30 * (1 - up / 90), 4.5, PALETTE.ink).replace('<ellipse', '<ellipse opacity=".2"');
  return shadow + art;
}

const COLORS = [PALETTE.red, PALETTE.yellow, PALETTE.sky, PALETTE.pink, PALETTE.lime, PALETTE.white];

function burst(t: number): string {
  const time = part(t, HIT + 0.02, HIT + 0.3);
  if (time <= 0 || time >= 1) return '';
  const random = dice(5);
  const x = LEFT + 3.5 * TILE + 3 * GAP;
  return Array.from({ length: 22 }, (_, i) => {
    const angle = random() * 2 * PI;
    const speed = 40 + random() * 70;
    const left = x + cos(angle) * speed * soft(min(1, time * 1.6));
    const top = TOP + TILE / 2 + sin(angle) * speed * soft(min(1, time * 1.6)) + 60 * time * time;
    const piece =
      i % 3
        ? `<rect x="-4" y="-2.500" width="8" height="5" rx="2" fill="${COLORS[i % 6]}"/>`
        : `<path d="${starPath(6)}" fill="${COLORS[i % 6]}"/>`;
    return at(left, top, 1 - time * 0.6, piece, Math.round(time * 400 * (random() - 0.5)));
  }).join('');
}

const ground = STAGES.meadow.draw(SIDE, SIDE, 3);

function draw(t: number): string {
  const which = t < 0.5 ? 0 : 1;
  const time = t * 2 - which;
  const glints = [0, 1, 2]
    .map(i => sparkle([52, 250, 150][i], [48, 140, 36][i], 7 * abs(sin(t * PI * 4 + i)), PALETTE.white))
    .join('');
  return glints + drawCub(time) + drawRow(ROWS[which], time) + burst(time);
}

async function main(): Promise<void> {
  sharp.concurrency(1);
  const [word, file] = process.argv.slice(2);
  if (word === '--sheet') {
    const moments = Array.from({ length: 20 }, (_, i) => i / 40);
    const items = moments.map(t => ({ name: String(t), picture: Buffer.from(renderable(ground + draw(t))) }));
    await writeSheet(file, items, { cell: 260, columns: 5 });
    return;
  }
  mkdirSync(dirname(FILE), { recursive: true });
  await writeFilm({ file: FILE, side: SIDE, pixels: PIXELS, seconds: SECONDS, ground, draw, rate: 700 });
  // Stands there until the film has come.
  await renderSquare(ground + draw(0), SIDE, PIXELS)
    .webp({ quality: 80 })
    .toFile(FILE.replace('.mp4', '.webp'));
}

const renderable = (art: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${SIDE} ${SIDE}" width="${SIDE}" height="${SIDE}">${art}</svg>`;

void main();
