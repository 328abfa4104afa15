import { CollectionCard } from './CollectionCard';
import {
  chooseSticker,
  countCard,
  countSolvedCards,
  followExercise,
  NEW_PRESENT,
  type PresentConfig,
  putIn,
  removeSticker,
  startNext,
} from './presentRules';

const { CLOSED, READY_TO_OPEN: READY, OPENED } = CollectionCard.CARD_STATE;

test('an earned present is full once its own sticker lies in it, and never holds two', () => {
  const earned = countCard({ ...NEW_PRESENT, completed: 1, stickers: [5] }, 'first');
  expect(earned).toMatchObject({ completed: 1, claims: ['first'], stickers: [5] });
  // The finished exercise loads again before the server has answered.
  expect(followExercise(earned, 6, 6)).toMatchObject({ completed: 5, required: 6 });

  const full = putIn(earned, 'first', 7)!;
  expect(full).toMatchObject({ completed: 2, claims: [], stickers: [5, 7] });
  expect(putIn(full, 'first', 7)).toBeUndefined();
  // The next exercise begins while the child hasn't opened it.
  expect(followExercise(full, 0, 9)).toBeUndefined();
});

test('cards that are solved while a present waits count towards the next ones', () => {
  const solve = (config: PresentConfig, cards: number) =>
    Array.from({ length: cards }).reduce<PresentConfig>(before => countCard(before, 'claim'), config);
  const earned = solve(NEW_PRESENT, 2 + 1);
  const next = startNext(solve(putIn(earned, 'claim', 7)!, 1));
  expect(next).toMatchObject({ completed: 2, required: 6, claims: [] });

  // For days the server had no sticker to give: 4 + 6 + 1 cards.
  const last = startNext(putIn(solve(next, 11), 'claim', 8)!);
  expect(last).toMatchObject({ completed: 5, claims: [] });
  expect(startNext(putIn(solve(last, 1), 'claim', 9)!)).toMatchObject({ completed: 2, ahead: 0 });
});

test('each solved card counts once, however often and in which order the server tells of it', () => {
  const tell = (config: PresentConfig, ...solvedHere: number[]) =>
    countSolvedCards(config, before => countCard(before, 'claim'), solvedHere) ?? config;
  // The browser has deleted everything but the session: cards from before don't count.
  const begun = tell(NEW_PRESENT, 200, 100);
  expect(begun).toMatchObject({ completed: 0 });
  const first = tell(begun, 300, 200, 100);
  expect(first).toMatchObject({ completed: 1 });
  // An earlier answer of the server arrives late and changes nothing. Then an answer is lost: the next one lists its
  // card.
  expect(tell(tell(first, 200, 100), 300, 200, 100)).toBe(first);
  expect(tell(first, 500, 400, 300, 200)).toMatchObject({ claims: ['claim'], ahead: 1 });
  // The child's progress is reset on another device, and the server has deleted its cards. New ones count.
  expect(tell(tell(first), 600)).toMatchObject({ claims: ['claim'], ahead: 0 });
});

test('the sticker in a full present is revealed after the child opened it; revealed earlier, it ends the present', () => {
  const full = { ...NEW_PRESENT, completed: 2, stickers: [5, 7], activeStickerId: 7 };
  const ready = [7, 5].map(id => ({ id, state: READY }));
  expect(chooseSticker(full, ready)).toMatchObject({ activeStickerId: 5 });
  expect(chooseSticker({ ...full, stickers: [7] }, ready.slice(0, 1))).toMatchObject({ activeStickerId: 0 });
  // The child gets no presents any more.
  expect(chooseSticker({ ...full, activeStickerId: 0 }, ready, false)).toMatchObject({ activeStickerId: 7 });
  expect(removeSticker(full, 7)).toMatchObject({ completed: 0, required: 6, stickers: [5], activeStickerId: 0 });
  expect(removeSticker(full, 5)).toMatchObject({ completed: 2, required: 2, stickers: [7], activeStickerId: 7 });
});

test.each([
  ['the first on the screen', [9, 3], 0, { 3: READY, 9: READY }, [9, 3], 3],
  ['the active one', [9, 3], 9, { 3: READY, 9: READY }, [9, 3], 9],
  ['none that is open already', [9], 9, { 3: CLOSED, 9: OPENED }, [9], 0],
  ['none that is missing on the screen', [99], 0, { 3: CLOSED }, [99], 0],
  ['one that was won on another device', [9], 0, { 3: READY, 9: READY }, [3, 9], 3],
])('the next sticker to reveal is %s', (_, stickers, activeStickerId, states, known, next) => {
  const cards = Object.entries(states).map(([id, state]) => ({ id: Number(id), state }));
  const config = { ...NEW_PRESENT, stickers, activeStickerId };
  expect({ ...config, ...chooseSticker(config, cards) }).toMatchObject({ stickers: known, activeStickerId: next });
});
