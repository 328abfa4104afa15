import { joinPieces } from './joinPieces';

const say = (text: string) => joinPieces(text, 'en');

test.each([
  ['Tower by tower: 2 + 3 + 2 + 4 + 4 + 4 + 4 + 4 + 4 + 4 + 4 = 39.', 'Tower by tower: 39.'],
  ['37 + 38 = 75, 75 − 27 = 48, 48 + 27 = 75', '75 − 27 = 48, 48 + 27 = 75'],
])('"%s" would take too long, and is told by its end', (text, end) => {
  expect(say(text)).toEqual(say(end));
});

test('a sum is said whole or not at all', () => {
  expect(say('2 + 1 = 3')!.length).toBeGreaterThan(say('1 = 3')!.length);
  expect([say('2 + 1 = 999'), say('Nothing to count'), say('Who knows? 2 + 1 = 3')]).toEqual([null, null, null]);
});
