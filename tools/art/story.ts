/** Films the story of the video card, in which one friend after another joins in: `npx tsx tools/art/story.ts`. */
import { mkdirSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { block } from '../../art/compose';
import { at, oval, round } from '../../art/ink';
import { motif, sparkle } from '../../art/scenery';
import { STAGES } from '../../art/stages';
import { PALETTE } from '../../art/style';
import { confetti, drawActor, FRAMES_PER_SECOND, layOver, openOver, shoot } from './filming';
import { MASCOT_POSES } from './mascot';
import type { Place } from './motions';
import { document } from './picture';

const ROOT = join(__dirname, '../..');
const FILE = join(ROOT, 'server/media/films/1.mp4');
const MUSIC = join(ROOT, 'src/modules/cabinet/assets/sounds/background@opt.mp3');

const [WIDTH, HEIGHT, SCALE] = [533, 300, 2.4];
/**
 * The width is rounded down to an even number, 1279.2 to 1278, because common video formats store
 * colour at half the width and height and need even sides.
 */
const FRAME = { width: Math.floor((WIDTH * SCALE) / 2) * 2, height: HEIGHT * SCALE };

/** The scenes in which each friend waits. In the last one all are together. */
const SCENES = [
  { stage: 'meadow', friend: 'rabbit' },
  { stage: 'forest', friend: 'hedgehog' },
  { stage: 'beach', friend: 'turtle' },
  { stage: 'snow', friend: 'penguin' },
  { stage: 'night', friend: 'owl' },
  { stage: 'stage', friend: '' },
];
/** Two bars of the music. */
const SCENE_SECONDS = (8 * 60) / 88;
/**
 * The share of a scene in which it opens over the one before: about 0.55 of its 5.45 seconds.
 */
const OPENING = 0.1;

const { sin, abs, PI, min, max } = Math;
/**
 * Eases a share from 0 to 1 with no speed at either end, so the walkers don't stop with a jerk.
 */
const soft = (t: number) => t * t * (3 - 2 * t);

/**
 * Draws everything that moves at moment t of a scene, where t goes from 0 to 1. It keeps no state
 * between calls, so frames can be drawn in any order. The walkers arrive by 0.46, the joint dance
 * starts after 0.5, and the number is fully grown at 0.64.
 */
function drawScene(index: number, t: number): string {
  const { stage, friend } = SCENES[index];
  const floor = STAGES[stage].floor * HEIGHT + 6;
  const seconds = t * SCENE_SECONDS;
  const finale = !friend;
  // Whoever waited in an earlier scene now walks along: none in the first, rabbit and hedgehog in
  // the third, all five in the last.
  const friends = SCENES.slice(0, index).map(scene => scene.friend);
  const arrived = min(1, t / 0.46);
  const together = t > 0.5;
  const shift = (1 - soft(arrived)) * -420;
  const step = finale ? 76 : 62;

  const walkers = ['cub', ...friends].map((name, i): { name: string; place: Place } => {
    // The absolute sine gives one hop for each half wave: 1.47 a second on the way, which is about
    // one for each of the 88 beats in a minute, and 2.2 once together. The offset by index keeps
    // the walkers from hopping in unison.
    const leap = abs(sin(seconds * PI * (together ? 2.2 : 1.47) + i * 0.7));
    const size = name === 'cub' ? 118 : 76;
    // In the last scene the cub stands in the middle at 266.5 and the others go left and right by
    // turns: 190.5, 342.5, 114.5, 418.5 and 38.5. Before that they queue behind the cub at 322:
    // 248, 186, 124 and 62.
    const x = finale ? WIDTH / 2 + (i % 2 ? -1 : 1) * Math.ceil(i / 2) * step : 322 - i * step - (i ? 12 : 0);
    const pose = together || finale ? MASCOT_POSES.cheer : MASCOT_POSES.wave;
    return {
      name,
      place: {
        actor: i,
        x: x + shift,
        y: floor - leap * (together ? 20 : 12),
        size,
        rotate: together ? sin(seconds * 7 + i) * 5 : 0,
        flip: true,
        stretch: 0.95 + leap * 0.07,
        pose,
      },
    };
  });
  // The waiting friend stands at 424 and isn't shifted with the walkers. Its actor number 9 is
  // clear of theirs, which go up to 4 in these scenes.
  if (friend) {
    const leap = together ? abs(sin(seconds * PI * 2.2)) : 0;
    walkers.push({
      name: friend,
      place: {
        actor: 9,
        x: 424,
        y: floor - leap * 24,
        size: 84,
        rotate: together ? sin(seconds * 7) * 6 : sin(seconds * 2.4) * 3,
      },
    });
  }

  // Shadows follow x but stay at the floor, so a leaping figure visibly leaves the ground.
  const shadows = walkers.map(({ place: { x, size } }) =>
    oval(x, floor - 2, size * 0.34, size * 0.055, PALETTE.ink).replace('<ellipse', '<ellipse opacity=".17"'),
  );
  // Reversed so that the cub, first in the list, is painted last and stands in front. The copy
  // matters because reverse changes its array in place.
  const actors = [...walkers].reverse().map(({ name, place }) => drawActor(name, place, place.actor));

  // When the friends of a scene are together, their number appears.
  const pop = min(1, max(0, (t - 0.54) / 0.1));
  // The sine makes it grow fast at first and settle gently: halfway, the size is already 0.656 of
  // the final 0.82.
  const size = 0.82 * (pop + sin(pop * PI) * 0.3);
  // The last scene has no new friend, so it repeats the 5 of the scene before. That also keeps the
  // count within the five colours.
  const count = finale ? SCENES.length - 1 : index + 1;
  const number = pop
    ? at(
        WIDTH / 2 - 50 * size,
        62 - 50 * size,
        round(size),
        block(String(count), [PALETTE.red, PALETTE.yellow, PALETTE.sky, PALETTE.green, PALETTE.violet][count - 1]),
      )
    : '';
  const heart = friend && together ? motif('heart', 374, floor - 128 - min(1, (t - 0.5) * 5) * 26, 30) : '';
  const glints =
    pop === 1
      ? [0, 1, 2, 3]
          .map(i =>
            sparkle(
              WIDTH / 2 + [-74, 74, -58, 60][i],
              [40, 46, 92, 96][i],
              9 * abs(sin(seconds * 4 + i)),
              PALETTE.white,
            ),
          )
          .join('')
      : '';
  return `${shadows.join('')}${actors.join('')}${heart}${number}${glints}${finale ? confetti(t * 0.7 + 0.36, 7, WIDTH) : ''}`;
}

async function main(): Promise<void> {
  mkdirSync(join(FILE, '..'), { recursive: true });
  // The grounds don't move, so each is rendered just once and reused for all its frames. They are
  // raw pixels without alpha, three bytes each, and must have exactly the size of FRAME, hence the
  // forced fit.
  const grounds = await Promise.all(
    SCENES.map(({ stage }, i) =>
      sharp(Buffer.from(document(STAGES[stage].draw(WIDTH, HEIGHT, i + 3), WIDTH, HEIGHT, SCALE)))
        .resize(FRAME.width, FRAME.height, { fit: 'fill' })
        .removeAlpha()
        .raw()
        .toBuffer(),
    ),
  );
  const frames = Math.round(SCENE_SECONDS * SCENES.length * FRAMES_PER_SECOND);
  // Uses 1278 / 2.4 = 532.5 as the width, not 533, so that the scaled drawing matches the rounded
  // frame to the pixel.
  const lay = (index: number, t: number) =>
    layOver(grounds[index], drawScene(index, t), FRAME.width / SCALE, HEIGHT, SCALE);
  // Counted back from the whole number of frames, so that the sound is cut and faded to the length
  // of the picture.
  const seconds = frames / FRAMES_PER_SECOND;
  // An argument such as "2,0.6" gives the beach shortly after the meeting. The return comes before
  // shoot, so the film itself is left alone.
  if (process.argv[2]) {
    // With "scene,time" as argument, draws only that moment.
    const [index, t] = process.argv[2].split(',').map(Number);
    const file = join(tmpdir(), 'story.png');
    await sharp(await lay(index, t), { raw: { ...FRAME, channels: 3 } })
      .png()
      .toFile(file);
    console.log(file);
    return;
  }
  await shoot({
    ...FRAME,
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
      `afade=t=out:st=${seconds - 1.5}:d=1.5`,
      ...'-c:a aac -b:a 64k -ac 1 -crf 27 -maxrate 700k -bufsize 1200k'.split(' '),
    ],
    file: FILE,
    // Each scene takes an equal share of the frames. While a new one opens, the previous is drawn
    // at 0.999, its last moment, and stands still beneath. The first scene has none before it,
    // which is why index must not be 0.
    draw: async frame => {
      const time = (frame / frames) * SCENES.length;
      const index = Math.floor(time);
      const t = time - index;
      const scene = await lay(index, t);
      return t < OPENING && index
        ? openOver(await lay(index - 1, 0.999), scene, t / OPENING, FRAME.width, FRAME.height)
        : scene;
    },
  });
}

void main();
