import { CollectionCard } from '#/core/collections/CollectionCard';
import type { AchievementRecord } from '#contract/collection';
import { toBadges } from './chains';
import { isWon, layOutSeasons } from './seasonPlaces';

const step = (id: number, chainName: string, chainWeight: number, fields: Partial<AchievementRecord> = {}) => ({
  id,
  chainName,
  chainWeight,
  weight: 1,
  title: '',
  description: '',
  image: '',
  completed: false,
  ...fields,
});

test('each chain shows its next step, finished chains first, then begun ones, then locked ones', () => {
  const badges = toBadges([
    step(1, 'locked', 1, { currentAmount: 3, totalAmount: 10 }),
    step(2, 'locked', 2, { currentAmount: 3, totalAmount: 20 }),
    step(4, 'begun', 2, { weight: 3, currentAmount: 3, totalAmount: 10 }),
    step(3, 'begun', 1, { weight: 9, completed: true }),
    step(5, '', 0, { weight: 2 }),
    step(6, '', 0, { weight: 9, completed: true }),
    step(8, 'done', 2, { weight: 8, completed: true }),
    step(7, 'done', 1, { completed: true }),
  ]);
  expect(badges.map(({ achievement, state }) => [achievement.id, state])).toEqual([
    [8, 3],
    [6, 3],
    [4, 2],
    [1, 1],
    [5, 1],
  ]);
});

const cups = (won: number) =>
  Array.from({ length: 20 }, (_, index) => {
    const purchase = { id: index, bought: index < won, boughtTime: 1 };
    return new CollectionCard({ id: 590 + index, weight: index, purchase });
  });

test.each([
  ['unknown season', 5, undefined, true, 0, 4],
  ['unknown season, offline', 5, undefined, false, 0, 12],
  ['the season’s cup beside two won ones', 2, { cupId: 600 }, true, 3, 12],
  ['no cup this season', 11, {}, true, 11, 14],
  ['more than the shelves hold', 12, {}, true, 12, 16],
  ['an odd number beyond', 13, {}, false, 13, 16],
  ['every cup there is', 20, {}, true, 20, 20],
])('%s', (_, won, season, isOnline, kept, places) => {
  const laidOut = layOutSeasons(cups(won), season, isOnline);
  expect([laidOut.filter(Boolean).length, laidOut.length]).toEqual([kept, places]);
  const weights = laidOut.flatMap(place => (place && isWon(place) ? [place.weight] : []));
  expect(weights).toEqual([...weights].sort((a, b) => b - a));
});
