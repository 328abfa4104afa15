/** Draws the frames of moving actors, and makes films of them. */
import { spawn } from 'node:child_process';
import sharp from 'sharp';
import { drawThing } from '../../art/compose';
import { at, dice, oval, round } from '../../art/ink';
import { sparkle, starPath } from '../../art/scenery';
import { STAGES } from '../../art/stages';
import { PALETTE } from '../../art/style';
import type { ClipPlan } from './clipTable';
import { drawMascot } from './mascot';
import { MOTIONS, type Place } from './motions';
import { document } from './picture';

/** The side of a clip, which is a square. The actors' places are in its units. */
export const SIDE = 300;
/**
 * Tells ffmpeg the pace of the raw frames, which carry no timing themselves. Whoever counts the
 * frames for shoot has to use the same number, or the film gets longer or shorter.
 */
export const FRAMES_PER_SECOND = 24;
export const SECONDS = 4;

const CONFETTI = [PALETTE.red, PALETTE.yellow, PALETTE.sky, PALETTE.pink, PALETTE.lime, PALETTE.white];

/**
 * Confetti that is thrown up from below in the last part of a clip, and turns as it falls. Without a seed there is
 * none.
 */
export function confetti(t: number, seed: number, width = SIDE): string {
  // Stretches the last 40% of the clip to 0 to 1, so t = 0.8 gives 0.5.
  const time = (t - 0.6) / 0.4;
  if (time <= 0 || !seed) return '';
  // Each frame starts the dice again from the same seed, so a piece keeps its side, speed and turn
  // from frame to frame. The three draws a piece must stay in this order for that.
  const random = dice(seed);
  return Array.from({ length: 34 }, (_, i) => {
    const [side, speed, turn] = [random() * 2 - 1, 0.75 + random() * 0.5, random() * 360];
    const x = width / 2 + side * width * 0.7 * time ** 0.8 * speed;
    // A throw with gravity. At speed 1 a piece starts at 258, is highest at about 137 when time is
    // 0.6, and has fallen back to 188 at the end.
    const y = SIDE * 0.86 - speed * 400 * time + 330 * time * time;
    // Each third piece is a star, and there are six colours, so the stars are only red or pink.
    const color = CONFETTI[i % CONFETTI.length];
    const piece =
      i % 3
        ? `<rect x="-5" y="-3" width="10" height="6" rx="2" fill="${color}"/>`
        : `<path d="${starPath(6)}" fill="${color}"/>`;
    return at(x, y, 1, piece, Math.round(turn + time * 500 * side));
  }).join('');
}

/**
 * A place gives the point where the actor stands: the middle of the lower edge of its box of 100.
 * The cub is drawn larger, so it is scaled by .4 and moved by 10, which brings its middle from 100
 * to 50.
 */
export function drawActor(
  name: string,
  { x, y, size, rotate = 0, stretch = 1, flip, pose }: Place,
  index: number,
): string {
  const art =
    name === 'cub'
      ? `<g transform="translate(10 0) scale(.4)">${drawMascot(pose ?? {})}</g>`
      : drawThing({ name }, index);
  const scale = size / 100;
  const turn = rotate ? `translate(50 60) rotate(${round(rotate)}) translate(-50 -60)` : '';
  // SVG applies these from right to left: turn, move the feet to the origin, scale, then put in
  // place. Scaling about the feet keeps a stretched actor on the ground. It also gets narrower as
  // it gets taller: a stretch of 1.44 makes it 1.2 times as narrow. The cub is never mirrored.
  return `<g transform="translate(${round(x)} ${round(y)}) scale(${round(scale / Math.sqrt(stretch)) * (flip && name !== 'cub' ? -1 : 1)} ${round(scale * stretch)}) translate(-50 -100) ${turn}">${art}</g>`;
}

/** The actors at a time between 0 and 1, without their stage. */
export function drawFrame({ stage, motion, cast }: ClipPlan, t: number, seed: number, height = SIDE): string {
  const floor = STAGES[stage].floor * height + 4;
  const places: Place[] = MOTIONS[motion]({ t, seconds: t * SECONDS, floor, cast: cast.length });
  const shadows = places.map(({ x, y, size }) => {
    // Falls from 1 on the floor to 0 at a distance of 120. An actor 60 above it gets 0.5, so its
    // shadow has an opacity of 0.1 and 80% of the full width.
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
  // All shadows come first, so none falls on another actor. A place names its actor by index in
  // the cast, so the order of the places decides who stands in front.
  return (
    shadows.join('') +
    places.map(place => drawActor(cast[place.actor], place, place.actor)).join('') +
    glints +
    confetti(t, seed)
  );
}

interface Film {
  width: number;
  height: number;
  frames: number;
  /** ffmpeg's arguments between the input and the output. */
  settings: string[];
  file: string;
  /** A frame's pixels, three bytes each. */
  draw(frame: number): Promise<Buffer>;
}

/**
 * Draws and sends one frame at a time, in order. Each buffer must hold exactly width × height × 3
 * bytes, or all later frames would be shifted.
 */
export async function shoot({ width, height, frames, settings, file, draw }: Film): Promise<void> {
  const input = [
    '-f',
    'rawvideo',
    '-pix_fmt',
    'rgb24',
    '-s',
    `${width}x${height}`,
    '-r',
    String(FRAMES_PER_SECOND),
    '-i',
    'pipe:0',
  ];
  const output =
    '-c:v libx264 -threads 1 -preset slow -tune animation -pix_fmt yuv420p -movflags +faststart -map_metadata -1 -fflags +bitexact'.split(
      ' ',
    );
  const encoder = spawn('ffmpeg', ['-loglevel', 'error', '-y', ...input, ...settings, ...output, file], {
    stdio: ['pipe', 'inherit', 'inherit'],
  });
  // Set up before the first frame is sent, so that the end of ffmpeg isn't missed if it comes
  // early.
  const ended = new Promise<void>((resolve, reject) =>
    encoder.on('close', code => (code ? reject(new Error(`ffmpeg ended with ${code}`)) : resolve())),
  );
  for (let frame = 0; frame < frames; frame++) {
    if (!encoder.stdin.write(await draw(frame))) await new Promise(resolve => encoder.stdin.once('drain', resolve));
  }
  encoder.stdin.end();
  await ended;
}

/** Draws the actors over a background, which is drawn only once. */
export async function layOver(
  ground: Buffer,
  art: string,
  width: number,
  height: number,
  scale: number,
): Promise<Buffer> {
  const actors = await sharp(Buffer.from(document(art, width, height, scale)))
    .png({ compressionLevel: 0 })
    .toBuffer();
  // Raw pixels have no header, so sharp must be told their size. The ground has to be rendered at
  // the same scale and rounded the same way.
  const size = { width: Math.round(width * scale), height: Math.round(height * scale) };
  return sharp(ground, { raw: { ...size, channels: 3 } })
    .composite([{ input: actors }])
    .removeAlpha()
    .raw()
    .toBuffer();
}

/** Opens a scene over the one before, in a circle that grows as `part` goes from 0 to 1. */
export async function openOver(
  before: Buffer,
  scene: Buffer,
  part: number,
  width: number,
  height: number,
): Promise<Buffer> {
  // At 1 the radius is a little more than half the diagonal, so the corners are covered too: 260
  // of 500 for 300 by 400. The power makes the start slow; halfway it is only about 99.
  const radius = part ** 1.4 * Math.hypot(width, height) * 0.52;
  const hole = Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><circle cx="${width / 2}" cy="${height / 2}" r="${radius}" fill="#fff"/></svg>`,
  );
  const raw = { raw: { width, height, channels: 3 as const } };
  // The blend keeps the scene only where the circle is opaque, which needs an alpha channel first.
  // The PNG carries that transparency on to the next step.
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
}
