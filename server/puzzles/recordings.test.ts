import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { LOCALES } from '../../contract/locales';
import { getSceneQuestions } from '../training/sceneProblems';
import { getRecordings } from './recordings';

const listFiles = (folder: string, locale: string) => readdirSync(join(__dirname, folder, locale)).sort();
const toFiles = (names: Iterable<string | number>) => Array.from(names, name => `${name}.mp3`).sort();

test.each(LOCALES)('all that puzzles and scenes say in "%s" is recorded, and nothing else', locale => {
  expect(listFiles('voices', locale)).toEqual(toFiles(getRecordings(locale).values()));
  expect(listFiles('../training/voices', locale)).toEqual(toFiles(getSceneQuestions(locale).values()));
});
