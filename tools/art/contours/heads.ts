import { dot, eye, join, move, oval, shape, snout, twice } from './pen';

const EARS = {
  bear: oval(17, -18, 8.5),
  cat: shape('4,-20! 20,-34! 25,-8!'),
  rabbit: shape('4,-18! 4,-46 14,-54 20,-42 17,-14!'),
  pig: shape('8,-20! 20,-32 30,-26! 26,-12!'),
  dog: shape('12,-22! 30,-24 36,-2 30,12 22,4!'),
} as const;

export type Friend = keyof typeof EARS;

/** Somebody who looks out of a window, in a box of 50 by 50 round x and y. */
export function head(friend: Friend, x: number, y: number, size = 1): string {
  const face = join(oval(0, 0, 26, 23));
  const nose = friend === 'pig' ? oval(0, 6, 9, 6.5) + dot(-3, 6, 1.6, 2.2) + dot(3, 6, 1.6, 2.2) : snout(0, 5, 4);
  const ears = twice(0, EARS[friend]);
  return move(x, y, size, 0, ears, face, friend === 'dog' ? ears : '', eye(-10, -3, 4.2), eye(10, -3, 4.2), nose);
}

/** The top half of somebody: for baskets, carts and tubs. */
export const bust = (friend: Friend, x: number, y: number, size = 1): string =>
  move(x, y, size, 0, shape('-20,16 -24,50 24,50 20,16 0,10')) + head(friend, x, y, size);
