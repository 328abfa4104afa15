import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { NarrationRecord } from '../../contract/problem';
import { hashFile } from '../media/hashFile';
import type { QuestionKey } from './questions/en';
import { getTexts } from './questions/getTexts';
import { getTheoryId } from './questions/theoryIds';

/** Recordings lie as <locale>/<wording>-question.mp3 and <locale>/<wording>-hint.mp3. */
const FOLDER = join(__dirname, 'voices');

/** Whether the puzzles are told aloud in a language. */
export const hasVoice = (locale: string) => existsSync(join(FOLDER, locale));

export function findNarration(key: QuestionKey, part: 'question' | 'hint', locale: string): NarrationRecord | null {
  const file = `${locale}/${key}-${part}.mp3`;
  const hash = /^[a-z-]+$/.test(locale) ? hashFile(join(FOLDER, file)) : null;
  if (!hash) return null;
  const theoryId = getTheoryId(key);
  return {
    id: theoryId * 2 + (part === 'hint' ? 1 : 0),
    audio: [`/media/puzzles/voices/${file}?h=${hash}`],
    itemId: theoryId,
    itemType: part === 'hint' ? 'theory' : 'problem',
    locale,
    ssml: getTexts(locale).questions[key][part],
  };
}
