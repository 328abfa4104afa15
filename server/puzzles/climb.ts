import type { Demand, Generator, Puzzle } from './Puzzle';
import type { Random } from './Random';

/** One form of an idea. */
export type Turn = (random: Random) => Puzzle;

/** For each age the turns that an idea takes, each with the step from which on it is asked. */
export type Turns = Record<Demand['age'], readonly (readonly [from: number, turn: Turn])[]>;

/** Asks for the newest turn or one of the two before it; the harder puzzle is a first look at the next one. */
export function climb(turns: Turns): Generator {
  return (random, { age, step, isHarder }) => {
    const ladder = turns[age];
    const known = ladder.filter(([from]) => from <= (isHarder ? step - 1 : step));
    const newest = known[known.length - 1];
    const [, turn] = isHarder ? (ladder[known.length] ?? newest) : random.pick([...known.slice(-3), newest]);
    return turn(random);
  };
}
