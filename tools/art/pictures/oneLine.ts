/*
 * Draws the pictures for the one-line game: ten corner scenes, a looping background, the cub as an
 * artist and two small marks. Each corner is built from a list of things standing on a hill,
 * mirrored for the right side. The artist's star is taken from the figures file of the module
 * itself, so it changes when that entry does.
 */
import { at, disc, oval, stroke } from '../../../art/ink';
import { flower, grass, motif, padlock, tick } from '../../../art/scenery';
import { PALETTE, shade } from '../../../art/style';
import FIGURES from '../../../src/modules/cabinet-one-line/figures.json';
import { HOPS } from '../hoppers';
import { drawMascot, MASCOT_POSES } from '../mascot';
import type { Picture } from '../picture';

const FOLDER = 'src/modules/cabinet-one-line/assets';
const GROUND = '#5440AB';

/**
 * Here x is the middle of the thing and foot its lower edge. A snail at 52, 60 with size 56 covers
 * 24 to 80 across and 4 to 60 down.
 */
type Thing = [name: string, x: number, foot: number, size: number];

/** Friends on a little hill that rises towards the screen's corner. */
function corner(name: string, width: number, height: number, isRight: boolean, things: Thing[]): Picture {
  // Half the height, but at most 64: a picture 102 high gets 51, one of 156 gets 64.
  const rise = Math.min(64, height * 0.5);
  // The centre lies in the corner and 6 below the edge, so only a quarter of the oval shows.
  const hill = oval(isRight ? width : 0, height + 6, width * 0.96, rise, GROUND);
  const art = things
    .map(([thing, x, foot, size]) =>
      thing === 'frog'
        ? at(x - size / 2, foot - size, size / 100, HOPS.frog.friend)
        : motif(thing, x - size / 2, foot - size, size, { flip: isRight }),
    )
    .join('');
  // On the right side the fractions count from the other edge, so 0.3 becomes 0.7.
  const tufts = [0.3, 0.62].map(part =>
    grass(isRight ? width * (1 - part) : width * part, height - rise * 0.35, 11, shade(GROUND, 0.16)),
  );
  const bloom = flower(isRight ? width * 0.5 : width * 0.5, height - 13, 5, shade(PALETTE.pink, 0.2));
  return { file: `${FOLDER}/images/${name}@opt.png`, width, height, art: hill + tufts.join('') + bloom + art };
}

const corners = [
  corner('bg-asset-1-1', 174, 102, false, [
    ['snail', 52, 60, 56],
    ['clover', 112, 78, 30],
  ]),
  corner('bg-asset-1-2', 156, 156, true, [
    ['tree', 112, 102, 98],
    ['bird', 40, 128, 38],
  ]),
  corner('bg-asset-2-1', 144, 192, false, [
    ['giraffe', 70, 146, 128],
    ['tulip', 122, 176, 32],
  ]),
  corner('bg-asset-2-2', 174, 102, true, [
    ['hedgehog', 112, 66, 56],
    ['mushroom', 54, 82, 32],
  ]),
  corner('bg-asset-3-1', 174, 102, false, [
    ['frog', 50, 62, 56],
    ['flower', 110, 78, 36],
  ]),
  corner('bg-asset-3-2', 150, 180, true, [
    ['fir', 100, 130, 116],
    ['owl', 36, 156, 42],
  ]),
  corner('bg-asset-4-1', 162, 156, false, [
    ['cactus', 54, 104, 92],
    ['turtle', 116, 134, 42],
  ]),
  corner('bg-asset-4-2', 174, 102, true, [
    ['duck', 116, 64, 56],
    ['tulip', 60, 82, 34],
  ]),
  corner('bg-asset-5-1', 174, 102, false, [
    ['rabbit', 52, 60, 58],
    ['carrot', 112, 78, 32],
  ]),
  corner('bg-asset-5-2', 150, 156, true, [
    ['tent', 100, 104, 80],
    ['fire', 38, 132, 34],
  ]),
];

/** One thread that loops and loops, from edge to edge. */
function thread(y: number, loops: number, color: string): string {
  // Threads start at -40, so 860 carries them to 820, 40 past both edges of the 780 wide picture.
  const gap = 860 / loops;
  // Each piece rises 70 and falls back, moving on by exactly one gap. The control points at 0.9
  // overshoot the top at 0.5, which bends the line back into a loop.
  const d = Array.from(
    { length: loops },
    () => `c${gap * 0.9} 0 ${gap * 0.9} -70 ${gap * 0.5} -70s${-gap * 0.4} 70 ${gap * 0.5} 70`,
  );
  return stroke(`M-40 ${y}${d.join('')}`, color, 9);
}

const PINK = '#C156A3';

/** The cub has drawn a star without lifting the pencil. */
function drawArtist(): string {
  const lines = FIGURES[1].join('');
  // The shadow's opacity is added by replacing text in the finished markup, which works only while
  // oval() writes an ellipse tag.
  return (
    oval(100, 350, 88, 10, PALETTE.ink).replace('<ellipse', '<ellipse opacity=".18"') +
    at(14, 150, 0.84, drawMascot({ ...MASCOT_POSES.wave, eyes: 'happy' })) +
    motif('pencil', 124, 140, 70, { rotate: 158 }) +
    at(14, 14, 0.29, stroke(lines, PALETTE.yellow, 26, 9))
  );
}

export const oneLine: Picture[] = [
  ...corners,
  {
    file: `${FOLDER}/bg@opt.png`,
    width: 780,
    height: 360,
    art: [90, 200, 310].map((y, i) => thread(y, 7 + i, shade(PINK, [0.1, 0.14, 0.1][i]))).join(''),
  },
  { file: `${FOLDER}/image@opt.webp`, width: 204, height: 360, art: drawArtist() },
  {
    file: `${FOLDER}/lock-48@opt.webp`,
    width: 48,
    height: 48,
    art: disc(24, 24, 23, PALETTE.white) + padlock(8, 7, 32),
  },
  { file: `${FOLDER}/completed@opt.png`, width: 48, height: 48, art: tick(0, 0, 48) },
];
