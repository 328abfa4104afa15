/*
 * Starts one backend for the whole run, registers a device and fetches pages over HTTP with a
 * Russian locale header. The readable texts are gathered from each JSON answer, however deeply
 * nested, and checked for Cyrillic letters.
 */
import { startBackend, type TestBackend } from '../testing/startBackend';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.close());

const SIDE = '/service/training/side-courses/api';

/** Texts under the keys that people read. */
function readTexts(value: unknown, key = ''): string[] {
  // Empty strings are dropped, as they hold no Cyrillic letter and would fail the test.
  if (typeof value === 'string') return /^(name|title|description|result_text)$/.test(key) && value ? [value] : [];
  if (value === null || typeof value !== 'object') return [];
  // Array items get their index as key, so { name: "Fish", tags: ["a"] } gives only "Fish".
  return Object.entries(value).flatMap(([name, item]) => readTexts(item, name));
}

test('a Russian child finds no English in the catalogue', async () => {
  const { accessToken } = await backend.newDevice().register();
  const headers = { authorization: `Bearer ${accessToken}`, locale: 'ru' };
  const pages = [
    `${SIDE}/topic`,
    `${SIDE}/goal`,
    `${SIDE}/activity`,
    `${SIDE}/material`,
    `${SIDE}/thread`,
    `${SIDE}/certificate`,
    '/service/training/api/thread',
    '/service/training/api/category',
    '/service/training/api/activity?type=all&target_lesson=1',
    '/service/training/api/cabinet/exercise/1/1',
    '/service/training/events/api/event/2',
    '/service/training/api/animation-section',
    '/user/certificate/list.json',
    '/user/achievements.json',
    '/config.json',
  ];
  const texts = await Promise.all(
    pages.map(async page => readTexts(await (await fetch(backend.address + page, { headers })).json())),
  );
  // A page without texts, such as an error body, would otherwise pass the next check.
  expect(texts.every(list => list.length > 0)).toBe(true);
  // One Cyrillic letter is enough for a text to pass.
  expect(texts.flat().filter(text => !/\p{Script=Cyrillic}/u.test(text))).toEqual([]);
});
