/*
 * Checks which worn thing `findWorn` reports at given points, and that the touch maps match the
 * wardrobe they were made for.
 */
import { DEFAULT_SKIN } from '#/core/store/dressUpActions';
import touchMaps from '../assets/touchMaps.json';
import { DRESS_UP_ITEMS } from '../wardrobe/items';
import { findWorn } from './findWorn';

const DRESSED = { ...DEFAULT_SKIN, hat: 1, glasses: 1, beard: 5, scarf: 1, pants: 2, shoes: 1 };

// Each row has a point in layout units, changes to `DRESSED` and the expected part. Undefined
// stands for empty ground as well as for a body part in front, such as the cheek before long hair.
test.each([
  ['the hat', [100, 40], {}, 'hat'],
  ['the bare head', [100, 40], { hat: null }, undefined],
  ['the moustache', [100, 120], {}, 'beard'],
  ['trousers', [80, 225], { scarf: null }, 'pants'],
  ['the left shoe', [60, 250], {}, 'shoes'],
  ['the right shoe', [140, 250], {}, 'shoes'],
  ['a bare foot', [60, 250], { shoes: null }, undefined],
  ['the cheek in front of long hair', [130, 118], { hair: 5 }, undefined],
  ['the long hair beside it', [155, 118], { hair: 5 }, 'hair'],
  ['the ground beside the figure', [5, 250], {}, undefined],
] as const)('a finger on %s', (_what, [x, y], changes, entity) => {
  expect(findWorn({ ...DRESSED, ...changes }, x, y)).toBe(entity);
});

test('everything in the wardrobe can be touched', () => {
  const { hairFront, hairBack, body, ...maps } = touchMaps;
  for (const [entity, list] of Object.entries(maps)) {
    // `findWorn` reads the map at `id - 1`, so a missing one would make it throw. The name is
    // compared too, to show which list failed.
    expect([entity, list.length]).toEqual([entity, Object.keys(DRESS_UP_ITEMS[entity as 'hat']).length]);
  }
  const layers = Object.values(DRESS_UP_ITEMS.hair);
  expect(hairFront.map(Boolean)).toEqual(layers.map(({ front }) => Boolean(front)));
  expect(hairBack.map(Boolean)).toEqual(layers.map(({ back }) => Boolean(back)));
});
