import { createHash } from 'node:crypto';
import type { NarrationRecord } from '../../contract/problem';
import { explain } from './explain';
import { findNarration } from './findNarration';
import { joinPieces } from './joinPieces';
import { makePuzzle } from './makePuzzle';

/** The sound that tells why the answer to a puzzle is right, if it has to be joined from pieces. */
export function joinReason(id: number, locale: string): Buffer | null {
  const made = makePuzzle(id);
  return made && joinPieces(explain(made.puzzle, locale), locale);
}

/** Why the answer to a puzzle is right: a recording, or else the address at which the server joins one. */
export function findReason(
  id: number,
  text: string,
  locale: string,
  item: Pick<NarrationRecord, 'itemId' | 'itemType'>,
): NarrationRecord | null {
  const recorded = findNarration(text, locale, item);
  if (recorded) return recorded;
  const sound = joinPieces(text, locale);
  if (!sound) return null;
  const hash = createHash('sha1').update(sound).digest('hex').slice(0, 12);
  return { id, audio: [`/media/puzzles/reasons/${locale}/${id}.mp3?h=${hash}`], ...item, locale, ssml: text };
}
