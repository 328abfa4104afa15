import type { Demand, Generator, Puzzle } from './Puzzle';
import type { Random } from './Random';

/** Makes puzzles of one form of an idea. */
export type Turn = (random: Random) => Puzzle;

/** The forms of an idea for each age, the easiest first. Each comes from a certain `step` of the demand on. */
export type Turns = Record<Demand['age'], readonly (readonly [from: number, turn: Turn])[]>;

/** Takes the newest turn of the demand's step, or one of the two before it. The harder puzzle takes the next one. */
export function climb(turns: Turns): Generator {
  return (random, { age, step, isHarder }) => {
    const ladder = turns[age];
    const known = ladder.filter(([from]) => from <= (isHarder ? step - 1 : step));
    const newest = known[known.length - 1];
    const [, turn] = isHarder ? (ladder[known.length] ?? newest) : random.pick([...known.slice(-3), newest]);
    return turn(random);
  };
}
