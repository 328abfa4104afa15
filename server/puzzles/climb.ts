import type { Demand, Generator, Puzzle } from './Puzzle';
import type { Random } from './Random';

type Turn = (random: Random) => Puzzle;

/** For each age the turns that an idea takes, each with the step from which on it is asked. */
export type Turns = Record<Demand['age'], readonly (readonly [from: number, turn: Turn])[]>;

/** Asks for the newest turn; what came before returns now and then, but never as the harder puzzle. */
export function climb(turns: Turns): Generator {
  return (random, { age, step, isHarder }) => {
    const known = turns[age].filter(([from]) => from <= step);
    const isRepeat = !isHarder && known.length > 1 && random.chance(0.25);
    const [, turn] = known[known.length - (isRepeat ? 2 : 1)];
    return turn(random);
  };
}
