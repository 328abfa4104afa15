import { ITEM_COUNTS } from '#/shared/catalogue/itemCounts';
import { FIGURES } from '../../../pages/trace-ui/figures';
import { findNextTrace, getTraces, type TraceItem } from './traces';

const LISTS: [type: string, locale: string | undefined, count: number, last: string][] = [
  ['shapes', undefined, 9, 'heart'],
  ['digits', 'de', 10, '0'],
  ['smallLetters', 'en', 26, 'z'],
  ['smallLetters', 'es-mx', 27, 'z'],
  ['capitalLetters', undefined, 26, 'Z'],
  ['capitalLetters', 'es-mx', 27, 'Z'],
  ['capitalLetters', 'de', 26, 'Z'],
  ['smallLetters', 'de', 0, ''],
  ['toString', undefined, 0, ''],
];

test.each(LISTS)('%s of %s are %i', (type, locale, count, last) => {
  const traces = getTraces(type, locale);
  expect([traces.length, traces.at(-1)?.name ?? '']).toEqual([count, last]);
  expect(new Set(traces.map(({ name }) => name)).size).toBe(count);
  for (const { name, image, result } of traces) {
    expect([name, Boolean(FIGURES[type][name]), Boolean(image), result.animation.encodedId?.length]).toEqual([
      name,
      true,
      true,
      16,
    ]);
  }
});

test('Ñ stands after N, in colours of its own, and moves no colour behind it', () => {
  const [english, spanish] = ['en', 'es-mx'].map(locale => getTraces('capitalLetters', locale));
  expect(spanish.slice(13, 16).map(({ name }) => name)).toEqual(['N', 'N-es-mx', 'O']);
  const colors = (traces: typeof english) => traces.map(({ background }) => background);
  expect(colors(spanish.filter(({ name }) => name !== 'N-es-mx'))).toEqual(colors(english));
  expect(colors(english).slice(0, 7)).toEqual([
    '#FFDC61',
    '#73C8F9',
    '#65BA6D',
    '#FFA0C8',
    '#FFDC61',
    '#8A78FA',
    '#73C8F9',
  ]);
});

test.each([
  ['9', 'digits', undefined, '0'],
  ['0', 'digits', undefined, undefined],
  ['n', 'smallLetters', 'es-mx', 'n-es-mx'],
  ['n', 'smallLetters', undefined, 'o'],
  ['n-es-mx', 'smallLetters', 'en', undefined],
])('after %s of %s (%s) comes %s', (name, type, locale, next) => {
  expect(findNextTrace({ name } as TraceItem, type, locale)?.name).toBe(next);
});

test('the lists of games know how many items each tracing game has', () => {
  const counts = Object.keys(ITEM_COUNTS).map(id => {
    const [, , type, locale] = id.split(':');
    return [id, getTraces(type, locale).length];
  });
  expect(Object.fromEntries(counts)).toEqual(ITEM_COUNTS);
});
