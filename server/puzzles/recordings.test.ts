import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { LOCALES } from '../../contract/locales';
import { findRecordings, ROOT } from '../../tools/sound/sounds';
import { getSceneQuestions } from '../training/sceneProblems';
import { getRecordings } from './recordings';

/** What each file of a folder says. */
const listSpoken = (folder: string) =>
  Object.fromEntries(readdirSync(join(ROOT, folder)).map(file => [file, findRecordings(`${folder}/${file}`)[0].text]));
const listTexts = (recordings: ReadonlyMap<string, string | number>) =>
  Object.fromEntries(Array.from(recordings, ([text, name]) => [`${name}.mp3`, text]));

test.each(LOCALES)('all that puzzles and scenes say in "%s" is recorded as it is written, and nothing else', locale => {
  const { sentences, pieces } = getRecordings(locale);
  expect(listSpoken(`server/puzzles/voices/${locale}`)).toEqual(listTexts(sentences));
  expect(findRecordings(`server/puzzles/pieces/${locale}.mp3`).map(({ text }) => text)).toEqual([...pieces]);
  expect(listSpoken(`server/training/voices/${locale}`)).toEqual(listTexts(getSceneQuestions(locale)));
});
