import { AVAILABLE_LOCALES } from '#/translations/locales';
import { GLADE_ITEMS, GLADES } from './glades';
import { readWords } from './gladeWords';

it('offers toys of their own in every glade, each with a name in every language', () => {
  const keys = GLADE_ITEMS.map(({ id, gladeId }) => `${gladeId}:${id}`);
  expect(new Set(keys).size).toBe(keys.length);
  expect(new Set(GLADE_ITEMS.map(({ gladeId }) => gladeId))).toEqual(new Set(GLADES.map(({ id }) => id)));

  const words = [...GLADE_ITEMS.map(({ name }) => name), 'toys', 'turnAround', 'clear', 'bin'];
  for (const locale of AVAILABLE_LOCALES) {
    const said = readWords(locale);
    expect([locale, words.filter(word => !said[word]), 'undefined' in said]).toEqual([locale, [], false]);
  }
});
