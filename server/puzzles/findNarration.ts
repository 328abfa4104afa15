import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { NarrationRecord } from '../../contract/problem';
import { en, type QuestionKey } from './questions/en';
import { getTexts } from './questions/getTexts';

/** Recordings lie as <locale>/<wording>-question.mp3 and <locale>/<wording>-hint.mp3. */
const FOLDER = join(__dirname, 'voices');

const hashes = new Map<string, string | null>();

/** Short text that changes with the recording, so that devices fetch a new one. */
function hashFile(path: string): string | null {
  if (!hashes.has(path)) {
    const hash = existsSync(path) ? createHash('sha1').update(readFileSync(path)).digest('hex').slice(0, 12) : null;
    hashes.set(path, hash);
  }
  return hashes.get(path) ?? null;
}

export function findNarration(key: QuestionKey, part: 'question' | 'hint', locale: string): NarrationRecord | null {
  const file = `${locale}/${key}-${part}.mp3`;
  const hash = /^[a-z-]+$/.test(locale) ? hashFile(join(FOLDER, file)) : null;
  if (!hash) return null;
  const place = Object.keys(en.questions).indexOf(key);
  return {
    id: place * 2 + (part === 'hint' ? 2 : 1),
    audio: [`/media/puzzles/voices/${file}?h=${hash}`],
    itemId: place + 1,
    itemType: part === 'hint' ? 'theory' : 'problem',
    locale,
    ssml: getTexts(locale).questions[key][part],
  };
}
