import { FIRST_CUP_CARD_ID, LAST_CUP_CARD_ID } from '../../contract/ids';
import type { Database } from '../storage/openDatabase';

/** Right answers that win the cup of a month. */
const PUZZLES_FOR_CUP = 50;

const CUPS = LAST_CUP_CARD_ID - FIRST_CUP_CARD_ID + 1;

/** Each month has its cup; after the last one they begin anew. */
export function getSeasonCup(moment: number): number {
  const date = new Date(moment);
  const months = (date.getUTCFullYear() - 2027) * 12 + date.getUTCMonth();
  return FIRST_CUP_CARD_ID + (((months % CUPS) + CUPS) % CUPS);
}

const RIGHT = 'FROM passings WHERE user_id = ? AND is_final = 1 AND is_correct = 1 AND finished_at >= ?';

/**
 * The cups a child has won, by their card, with the moment of the answer that brought it. Goes from month to month, as
 * years of answers are too many to read at each visit.
 */
export function getWonCups(database: Database, userId: number): Map<number, number> {
  const findNext = database.prepare<[number, number], number | null>(`SELECT min(finished_at) ${RIGHT}`).pluck();
  const findWin = database
    .prepare<[number, number, number, number], number>(
      `SELECT finished_at ${RIGHT} AND finished_at < ? ORDER BY finished_at LIMIT 1 OFFSET ?`,
    )
    .pluck();
  const cups = new Map<number, number>();
  for (let next = findNext.get(userId, 0); next; ) {
    const date = new Date(next);
    const [month, monthAfter] = [0, 1].map(later => Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + later));
    const wonAt = findWin.get(userId, month, monthAfter, PUZZLES_FOR_CUP - 1);
    if (wonAt) cups.set(getSeasonCup(wonAt), wonAt);
    next = findNext.get(userId, monthAfter);
  }
  return cups;
}
