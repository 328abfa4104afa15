import { Fingers, type Touch } from './Fingers';

/** A row of eight keys, each 10 wide and 10 high. */
const findKey = (x: number, y: number) => (y >= 0 && y < 10 && x >= 0 && x < 80 ? Math.floor(x / 10) : undefined);
const on = (id: number, key: number, y = 5) => ({ id, x: key * 10 + 5, y });

it('sounds a key when its first finger comes, and lets it go with the last', () => {
  const fingers = new Fingers(findKey);
  const steps: [act: 'place' | 'lift', touches: Touch[], sounds: number[], held: number[]][] = [
    // Three land at once: they sound from left to right.
    ['place', [on(1, 2), on(2, 0), on(3, 4)], [0, 2, 4], [0, 2, 4]],
    ['place', [on(4, 2)], [], [0, 2, 4]],
    ['lift', [on(1, 2)], [], [0, 2, 4]],
    ['lift', [on(4, 2)], [], [0, 4]],
    // One slides to the next key, off the keys and back.
    ['place', [on(2, 1)], [1], [1, 4]],
    ['place', [on(2, 1, 10)], [], [4]],
    ['place', [on(2, 1)], [1], [1, 4]],
    // One slides onto a key that another holds.
    ['place', [on(2, 4)], [], [4]],
    ['lift', [on(2, 4), on(3, 4)], [], []],
  ];
  for (const [act, touches, sounds, held] of steps) {
    expect(fingers[act](touches) ?? []).toEqual(sounds);
    expect(fingers.held).toEqual(held);
  }
});
