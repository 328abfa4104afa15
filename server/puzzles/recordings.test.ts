import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { LOCALES } from '../../contract/locales';
import { ROOT, readTitle } from '../../tools/sound/sounds';
import { getSceneQuestions } from '../training/sceneProblems';
import { getRecordings } from './recordings';

/** What each file of a folder says. `tools/sound/speak.ts` writes it into the title, behind the edition. */
const listSpoken = (folder: string) =>
  Object.fromEntries(
    readdirSync(join(ROOT, folder)).map(file => [file, readTitle(`${folder}/${file}`).replace(/^\w+: /, '')]),
  );
const listTexts = (recordings: ReadonlyMap<string, string | number>) =>
  Object.fromEntries(Array.from(recordings, ([text, name]) => [`${name}.mp3`, text]));

test.each(LOCALES)('all that puzzles and scenes say in "%s" is recorded as it is written, and nothing else', locale => {
  expect(listSpoken(`server/puzzles/voices/${locale}`)).toEqual(listTexts(getRecordings(locale)));
  expect(listSpoken(`server/training/voices/${locale}`)).toEqual(listTexts(getSceneQuestions(locale)));
});
