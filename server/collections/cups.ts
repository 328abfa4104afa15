import { FIRST_CUP_CARD_ID, LAST_CUP_CARD_ID } from '../../contract/ids';
import type { Database } from '../storage/openDatabase';

/** Right answers that win the cup of a month. */
const PUZZLES_FOR_CUP = 50;

const CUPS = LAST_CUP_CARD_ID - FIRST_CUP_CARD_ID + 1;

/** Each month has its cup; after the last one they begin anew. Takes a month, "2027-01", or a day of it. */
export function getSeasonCup(day: string): number {
  const [year, month] = day.split('-').map(Number);
  const months = (year - 2027) * 12 + month - 1;
  return FIRST_CUP_CARD_ID + (((months % CUPS) + CUPS) % CUPS);
}

/**
 * The ids of the cups that a child has won, with the moment of the winning answer. Looks up a single answer of each
 * month, as it would take too long to read those of years.
 */
export function getWonCups(database: Database, userId: number): Map<number, number> {
  const findNext = database
    .prepare<[number, string], string | null>('SELECT min(cup_month) FROM passings WHERE user_id = ? AND cup_month > ?')
    .pluck();
  const findWin = database
    .prepare<[number, string, number], number>(
      'SELECT finished_at FROM passings WHERE user_id = ? AND cup_month = ? ORDER BY finished_at LIMIT 1 OFFSET ?',
    )
    .pluck();
  const cups = new Map<number, number>();
  for (let month = findNext.get(userId, ''); month; month = findNext.get(userId, month)) {
    const wonAt = findWin.get(userId, month, PUZZLES_FOR_CUP - 1);
    if (wonAt) cups.set(getSeasonCup(month), wonAt);
  }
  return cups;
}
