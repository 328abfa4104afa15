import { GLADE_ITEMS, GLADES } from './glades';

it('offers toys of their own in every glade', () => {
  const keys = GLADE_ITEMS.map(({ id, gladeId }) => `${gladeId}:${id}`);
  expect(new Set(keys).size).toBe(keys.length);
  expect(new Set(GLADE_ITEMS.map(({ gladeId }) => gladeId))).toEqual(new Set(GLADES.map(({ id }) => id)));
});
