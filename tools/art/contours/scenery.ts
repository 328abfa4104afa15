/*
 * Builds landscape pieces for the pages as strings of SVG, which callers put together in the order
 * of painting. Many pieces are drawn round 0,0 with negative y upwards, and `move` then sets them
 * in place, turned and scaled. Others, such as `tulip`, `ground` and `fence`, work straight in
 * units of the page. Inside a piece the order counts as well: trunks, stems and tails come first,
 * so that crowns, blossoms and bodies cover their raw ends.
 */
import { box, dot, even, flap, inside, join, line, move, oval, paper, shape, smile, twice } from './pen';

/** Scenery for the heroes of the colouring book. x and y are the foot or the middle of each thing. */

export const cloud = (x: number, y: number, size = 1): string =>
  move(x, y, size, 0, shape('-14,14 -30,14 -42,3 -28,-9! -24,-28 2,-32 14,-16! 30,-20 42,-2 30,14 14,14'));

/**
 * Twenty points, 18 degrees apart and clockwise from the top, make ten rays. Even ones lie 39 out
 * and are sharp, odd ones 28 out and are smooth: the first two are "0.0,-39.0!" and "8.7,-26.6".
 */
const RAYS = Array.from({ length: 20 }, (_, index) => {
  const [reach, angle] = [index % 2 ? 28 : 39, (index * Math.PI) / 10];
  return `${(Math.sin(angle) * reach).toFixed(1)},${(-Math.cos(angle) * reach).toFixed(1)}${index % 2 ? '' : '!'}`;
}).join(' ');
/**
 * `size` is not the outer radius: at 20 the scale is 1, the disc has a radius of 17 and the rays
 * reach 39. At 10 all of that is halved.
 */
export const sun = (x: number, y: number, size = 20): string =>
  move(
    x,
    y,
    size / 20,
    0,
    shape(RAYS),
    oval(0, 0, 17),
    // Only large ones have room for a face.
    size < 16 ? '' : dot(-6, -3, 1.9, 2.6) + dot(6, -3, 1.9, 2.6) + smile(0, 4, 6, 5),
  );

/** Five petals; with a stem down to the ground when its length is told. */
export const flower = (x: number, y: number, size = 1, stem = 0): string => {
  // Each petal is the same oval turned by another 72 degrees about the middle. They begin 4.8 from
  // it, so the centre of radius 7, drawn last, hides their inner ends.
  const petals = Array.from({ length: 5 }, (_, index) => move(0, 0, 1, index * 72, oval(0, -12.2, 7.4)));
  // The leaf keeps its height of 18 whatever the size, so a short stem goes without: at size 1, a
  // stem of 30 has none and one of 31 has it.
  const leaves =
    stem > size * 30
      ? shape(`${x},${y + stem}! ${x + 4},${y + stem - 14} ${x + 18},${y + stem - 18}! ${x + 14},${y + stem - 4}`)
      : '';
  return (
    (stem ? line(`${x},${y} ${x - 1},${y + stem / 2} ${x},${y + stem}`) : '') +
    leaves +
    move(x, y, size, 0, ...petals, oval(0, 0, 7))
  );
};

/**
 * The leaf is always 30 high. With the stem of 40 its tip lies at y + 10, just below the cup,
 * which ends at y + 8.
 */
export const tulip = (x: number, y: number, stem = 40): string =>
  line(`${x},${y} ${x},${y + stem}`) +
  shape(`${x},${y + stem}! ${x + 3},${y + stem - 20} ${x + 20},${y + stem - 30}! ${x + 19},${y + stem - 8}`) +
  shape(
    `${x - 12},${y - 16}! ${x - 6},${y - 8}! ${x},${y - 18}! ${x + 6},${y - 8}! ${x + 12},${y - 16}! ${x + 11},${y + 2} ${x},${y + 8} ${x - 11},${y + 2}`,
  );

export const grass = (x: number, y: number, size = 1): string =>
  move(x, y, size, 0, line('-10,0 -9,-8 -14,-14!'), line('-3,0 0,-18!'), line('5,0 7,-8 14,-13!'));

/** The ground, or the sea, from side to side. It hides what stands in it. */
export const ground = (points: string): string => {
  // Points must run from left to right with single spaces between them. The first and the last may
  // not have a "!": their heights are copied with it, a second one is added below, and `parse`
  // throws.
  const places = points.split(' ');
  const [first, last] = [places[0].split(',')[1], places.at(-1)!.split(',')[1]];
  // Goes on level for 9 units beyond both sides of the page, so the line's ends stay out of sight:
  // "0,250 400,240" becomes "-9,250 0,250 400,240 409,240".
  const rim = `-9,${first} ${points} 409,${last}`;
  // An open line has no tangent at its ends, but a closed form would bend there. Marked as
  // corners, they give the white area exactly the curve of the line. Its lower edge at 320 lies
  // below the page.
  return paper(`-9,320! ${rim.replace(/^(\S+)/, '$1!')}! 409,320!`) + line(rim);
};
/**
 * Round crests rise to y - 14 and sharp troughs lie at y.
 */
export const waves = (y: number): string =>
  ground(
    `0,${y - 8} 18,${y - 12} 50,${y}! 84,${y - 14} 118,${y}! 152,${y - 14} 186,${y}! 220,${y - 14} 254,${y}! 288,${y - 14} 322,${y}! 356,${y - 14} 390,${y}! 400,${y - 8}`,
  );
export const ripple = (x: number, y: number): string => line(`${x - 18},${y + 3} ${x},${y - 5} ${x + 18},${y + 3}`);

/**
 * All ten points are corners, so `trace` joins them with straight lines.
 */
const POINTS = Array.from({ length: 10 }, (_, index) => {
  const [reach, angle] = [index % 2 ? 5.6 : 12, (index * Math.PI) / 5];
  return `${(Math.sin(angle) * reach).toFixed(1)},${(-Math.cos(angle) * reach).toFixed(1)}!`;
}).join(' ');
export const star = (x: number, y: number, size = 1, turn = 0): string => move(x, y, size, turn, shape(POINTS));
/**
 * Points at x = 0 are not mirrored, so notch and tip occur once.
 */
export const heart = (x: number, y: number, size = 1, turn = 0): string =>
  move(x, y, size, turn, even(0, '0,-6! 7,-12 14,-5 9,5 0,13!'));
export const bubble = (x: number, y: number, size = 7): string => oval(x, y, size);
export const moon = (x: number, y: number, size = 1): string =>
  move(x, y, size, 0, shape('6,-26! -20,-20 -26,4 -10,24 16,22! 0,12 -6,-8'));

export const tree = (x: number, y: number, size = 1): string =>
  move(
    x,
    y,
    size,
    0,
    shape('-7,-40! -6,-16 -10,2! 0,4 10,2! 6,-16 7,-40!'),
    shape('-28,-36 -42,-52 -32,-70! -34,-92 -12,-98! 6,-112 26,-96! 44,-88 34,-66! 42,-46 24,-36! 0,-32'),
  );
/** The wide tree of the savanna. */
export const acacia = (x: number, y: number, size = 1): string =>
  move(
    x,
    y,
    size,
    0,
    shape('-6,2! -3,-40 -20,-68! -10,-70! 2,-48 16,-70! 26,-66! 6,-38 8,2!'),
    shape('-52,-64 -44,-82 -24,-86! -8,-102 20,-98 28,-86! 50,-86 56,-66 30,-60 0,-64 -30,-60'),
  );
export const fir = (x: number, y: number, size = 1): string =>
  move(x, y, size, 0, box(-6, -16, 12, 17), even(0, '0,-100! 24,-66! 14,-67! 34,-40! 22,-41! 42,-12! 0,-8'));
export const bush = (x: number, y: number, size = 1): string =>
  move(x, y, size, 0, shape('-40,0! -42,-16 -28,-20! -22,-36 0,-36 8,-26! 26,-32 30,-16! 42,-14 42,0!'));
/**
 * The stalk's open top at -18 disappears under the cap, which reaches down to -13 in the middle.
 */
export const mushroom = (x: number, y: number, size = 1): string =>
  move(
    x,
    y,
    size,
    0,
    flap('-8,-18 -10,0 0,3 10,0 8,-18'),
    even(0, '0,-42 20,-32 25,-17! 0,-13'),
    oval(-8, -26, 4.5, 4),
    oval(9, -24, 4, 3.5),
    oval(2, -35, 3.5, 3),
  );
export const butterfly = (x: number, y: number, size = 1, turn = 0): string =>
  move(
    x,
    y,
    size,
    turn,
    twice(0, shape('2,-2! 6,-16 20,-18 22,-6 12,2'), shape('2,0! 14,2 18,10 10,16 3,10'), line('1,-9 4,-16 8,-18')),
    oval(0, 1, 3, 10),
  );
/** A small fish that swims to the left. */
export const fish = (x: number, y: number, size = 1): string =>
  move(
    x,
    y,
    size,
    0,
    shape('14,0! 30,-13 28,0 30,13'),
    shape('-24,0 -6,-14 18,0 -6,14'),
    dot(-13, -3, 2.6, 3.2),
    line('-4,-8 0,0 -4,8'),
  );
export const coral = (x: number, y: number, size = 1): string =>
  move(x, y, size, 0, shape('-18,0! -14,-26 -28,-44 -16,-52 -2,-36 4,-66 18,-66 16,-34 32,-48 42,-38 24,-20 20,0!'));
/** A fence from side to side. */
export const fence = (y: number): string =>
  box(-9, y - 34, 418, 17) + Array.from({ length: 6 }, (_, index) => box(14 + index * 70, y - 46, 18, 48, 6)).join('');
export const seaweed = (x: number, y: number, size = 1): string =>
  move(x, y, size, 0, shape('-7,2! -14,-16 -4,-34 -12,-52 2,-76! 8,-52 0,-34 10,-16 7,2!'));
export const bird = (x: number, y: number, size = 1): string =>
  move(x, y, size, 0, line('-14,-4 -6,-9 0,0! 6,-9 14,-4'));
/**
 * The rings are wider than the trunk, and `inside` cuts them off at its rim. It numbers a new mask
 * on each call, so two palms on a page don't share one. The nuts come last and cover the place
 * where the fronds meet.
 */
export const palm = (x: number, y: number, size = 1): string =>
  move(
    x,
    y,
    size,
    0,
    inside(
      shape('-10,2! -4,-30 -6,-66! 6,-68! 8,-30 9,2!'),
      line('-12,-20 2,-16 14,-20'),
      line('-12,-43 1,-39 14,-43'),
    ),
    shape('0,-70! -18,-66 -34,-48! -38,-72 -18,-82'),
    shape('0,-70! 20,-66 36,-46! 40,-72 18,-82'),
    shape('0,-70! -8,-92 -34,-98! -24,-104 0,-96'),
    shape('0,-70! 6,-94 34,-98! 22,-106 0,-98'),
    join(oval(-4, -66, 5.5), oval(7, -65, 5.5)),
  );

/** It grows from x, y to the right. */
export const leaf = (x: number, y: number, size: number, turn: number): string =>
  move(x, y, size, turn, shape('0,0! 10,-14 32,-16 50,0! 32,14 10,12'), line('0,0 34,-1'));

export const shell = (x: number, y: number, size = 1): string =>
  move(
    x,
    y,
    size,
    0,
    shape('-7,16! -25,4 -23,-13! -20,-22 -12,-20! -7,-28 0,-22! 7,-28 12,-20! 20,-22 23,-13! 25,4 7,16!'),
    line('0,10 0,-14'),
    line('-3,10 -11,-10'),
    line('3,10 11,-10'),
  );
