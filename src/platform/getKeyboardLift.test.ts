import { getKeyboardLift } from './getKeyboardLift';

/** A phone on its side with the keyboard over its lower half. */
test.each([
  ['a field high up stays where it is', { top: 20, height: 40 }, 0],
  ['a field in the middle rises with the button below it', { top: 170, height: 40 }, 114],
  ['the last field rises as high as the keyboard', { top: 300, height: 40 }, 180],
  ['a tall field stays on the screen with its beginning', { top: 60, height: 200 }, 60],
])('%s', (_, field, lift) => expect(getKeyboardLift(field, 180, 360)).toBe(lift));
