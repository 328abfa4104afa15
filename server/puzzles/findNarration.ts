import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { NarrationRecord } from '../../contract/problem';
import { hashFile } from '../media/hashFile';
import { getRecordings } from './recordings';

/** Recordings lie as <locale>/<name>.mp3. */
const FOLDER = join(__dirname, 'voices');

/** Whether the puzzles are told aloud in a language. */
export const hasVoice = (locale: string) => existsSync(join(FOLDER, locale));

/** The recording of a sentence, with what it belongs to. */
export function findNarration(
  text: string,
  locale: string,
  item: Pick<NarrationRecord, 'itemId' | 'itemType'>,
): NarrationRecord | null {
  const { sentences } = getRecordings(locale);
  const file = `${locale}/${sentences.get(text)}.mp3`;
  const hash = /^[a-z-]+$/.test(locale) && sentences.has(text) ? hashFile(join(FOLDER, file)) : null;
  if (!hash) return null;
  const id = [...sentences.keys()].indexOf(text) + 1;
  return { id, audio: [`/media/puzzles/voices/${file}?h=${hash}`], ...item, locale, ssml: text };
}
