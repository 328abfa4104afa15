import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { readRecordings } from '../media/readRecordings';

/** Seconds for which a child listens. */
const PATIENCE = 8;
/** Pieces have 40 kilobits a second. */
const BYTES_A_SECOND = 5000;

const loaded = new Map<string, ReadonlyMap<string, Buffer>>();

/** The sounds of all pieces of a language (`PIECES` in `recordings.ts`), by what they say. */
function loadPieces(locale: string): ReadonlyMap<string, Buffer> {
  const known = loaded.get(locale);
  if (known) return known;
  const recordings = readRecordings(readFileSync(join(__dirname, 'pieces', `${locale}.mp3`)));
  const pieces = new Map(recordings.map(({ text, sound }) => [text, sound]));
  loaded.set(locale, pieces);
  return pieces;
}

/** The pieces of a sum: "2 + 1 = 3" is said as "2", "+ 1", "= 3." */
const split = (sum: string): string[] => `${sum.match(/([+−×=] )?\d+/g)!.join('|')}.`.split('|');

/**
 * Says a text that ends with sums or with a number, such as "Tower by tower: 2 + 1 = 3.", as one mp3 file. What would
 * take too long is told by its end: by the last of several sums, or by the result of one. Null if a piece is missing.
 */
export function joinPieces(text: string, locale: string): Buffer | null {
  const pieces = loadPieces(locale);
  const start = text.search(/\d/);
  if (start === -1) return null;
  const beginning = text.slice(0, start).trim();
  const sums = text.slice(start).split(', ').map(split);
  const result = sums.at(-1)!.at(-1)!.replace('= ', '');
  for (const told of [...sums.map((_, at) => sums.slice(at).flat()), [result]]) {
    const sounds = [beginning, ...told].filter(Boolean).map(piece => pieces.get(piece));
    if (!sounds.every(sound => sound !== undefined)) return null;
    const joined = Buffer.concat(sounds);
    if (joined.length <= PATIENCE * BYTES_A_SECOND) return joined;
  }
  return null;
}
