import { FIRST_CUP_CARD_ID, LAST_CUP_CARD_ID } from '../../contract/ids';
import type { Database } from '../storage/openDatabase';

/** Right answers that win the cup of a month. */
const PUZZLES_FOR_CUP = 50;

const CUPS = LAST_CUP_CARD_ID - FIRST_CUP_CARD_ID + 1;

/**
 * The cup that a child can win in a month ("2027-01"). Each month has its own, and after the last one they begin anew.
 * If the child has `won` it in an earlier month, the next one that it hasn't got takes its place, as long as there is one.
 */
export function getSeasonCup(month: string, won: ReadonlyMap<number, number> = new Map()): number | undefined {
  const [year, number] = month.split('-').map(Number);
  const months = (year - 2027) * 12 + number - 1;
  const first = ((months % CUPS) + CUPS) % CUPS;
  const cups = Array.from({ length: CUPS }, (_, step) => FIRST_CUP_CARD_ID + ((first + step) % CUPS));
  return cups.find(id => !won.has(id));
}

/**
 * The ids of the cups that a child has won, or had won before a month, with the moment of the winning answer. Looks up a
 * single answer of each month, as it would take too long to read those of years.
 */
export function getWonCups(database: Database, userId: number, before = '9999'): Map<number, number> {
  const findNext = database
    .prepare<[number, string], string | null>('SELECT min(cup_month) FROM passings WHERE user_id = ? AND cup_month > ?')
    .pluck();
  const findWin = database
    .prepare<[number, string, number], number>(
      'SELECT finished_at FROM passings WHERE user_id = ? AND cup_month = ? ORDER BY finished_at LIMIT 1 OFFSET ?',
    )
    .pluck();
  const cups = new Map<number, number>();
  for (let month = findNext.get(userId, ''); month && month < before; month = findNext.get(userId, month)) {
    const wonAt = findWin.get(userId, month, PUZZLES_FOR_CUP - 1);
    const cup = wonAt && getSeasonCup(month, cups);
    if (cup) cups.set(cup, wonAt);
  }
  return cups;
}
