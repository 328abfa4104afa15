import { createExpression, FACE } from './expression';

const mockEnds: (() => void)[] = [];
jest.mock('#/shared/ZSound', () => ({
  ZSound: class {
    constructor(_source: unknown, onLoad: () => void) {
      // Loading has to finish later, because `voice` is assigned only once the constructor has
      // returned.
      setTimeout(onLoad, 10);
    }
    play(onEnd: () => void) {
      mockEnds.push(onEnd);
    }
    release() {}
  },
}));

jest.useFakeTimers();

test('a feeling stays for as long as it is heard and a second longer; a second one is seen, not heard', () => {
  const shown: number[] = [];
  const expression = createExpression(face => shown.push(face));
  const leave = expression.begin();
  expression.react(FACE.happy);
  jest.advanceTimersByTime(500);
  expression.react(3);
  jest.advanceTimersByTime(500);
  expect(mockEnds).toHaveLength(1);
  mockEnds.pop()!();
  jest.advanceTimersByTime(900);
  expect(shown).toEqual([FACE.happy, 3]);
  // The blink starts 1000 ms after the sound's end and takes three steps of 70 ms, so it is over
  // by 1210 of these 1400 ms.
  jest.advanceTimersByTime(500);
  expect(shown.splice(0)).toEqual([FACE.happy, 3, FACE.asleep, FACE.calm, FACE.asleep, FACE.calm]);

  expression.react(FACE.happy);
  jest.advanceTimersByTime(500);
  leave();
  mockEnds.pop()!();
  jest.advanceTimersByTime(10_000);
  expect(shown).toEqual([FACE.happy]);
});

test('eyes that are opened for a picture stay open', () => {
  const shown: number[] = [];
  const expression = createExpression(face => shown.push(face));
  const leave = expression.begin();
  // Steps of 10 ms stop inside the 70 ms for which the eyes are shut.
  while (shown.at(-1) !== FACE.asleep) jest.advanceTimersByTime(10);
  expression.openEyes();
  jest.advanceTimersByTime(1000);
  expect(shown).toEqual([FACE.asleep, FACE.calm]);
  leave();
});
