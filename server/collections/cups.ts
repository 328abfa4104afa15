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

/** The cups a child has won, by their card, with the moment of the answer that brought it. */
export function getWonCups(database: Database, userId: number): Map<number, number> {
  const wins = database
    .prepare<[number, number], { wonAt: number }>(
      `SELECT finished_at AS wonAt FROM (
         SELECT finished_at, ROW_NUMBER() OVER (
           PARTITION BY strftime('%Y-%m', finished_at / 1000, 'unixepoch') ORDER BY finished_at, id
         ) AS place
         FROM passings WHERE user_id = ? AND is_final = 1 AND is_correct = 1
       ) WHERE place = ?`,
    )
    .all(userId, PUZZLES_FOR_CUP);
  return new Map(wins.map(({ wonAt }) => [getSeasonCup(wonAt), wonAt]));
}
