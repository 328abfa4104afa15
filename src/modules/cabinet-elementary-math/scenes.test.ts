import { layOut } from '../../../pages/count-in-order/layOut';
import { COUNT_IN_ORDER_SCENES, FIRST_NUMBER, getNextScene, LAST_NUMBER, type Progress } from './scenes';

test('every scene is played, number after number, and the last number begins anew', () => {
  const played: Progress[] = [{ number: FIRST_NUMBER, index: 0 }];
  for (let i = 1; i < 68; i++) played.push(getNextScene(played[i - 1]));
  const names = played.map(({ number, index }) => `${number}:${COUNT_IN_ORDER_SCENES[number][index].config.type}`);
  expect(names.slice(0, 5)).toEqual(['3:bee', '3:rabbit', '3:frog', '3:squirrel', '4:bee']);
  expect(played[59]).toEqual({ number: LAST_NUMBER, index: 7 });
  expect(played.slice(60)).toEqual(played.slice(52, 60));
});

test.each([
  ['small phone', 568, 320],
  ['phone', 844, 390],
  ['tablet', 1180, 820],
])('on a %s every number can be pressed', (_, width, height) => {
  const more = height - 260;
  for (const { config } of Object.values(COUNT_IN_ORDER_SCENES).flat()) {
    const { top, bottom, ...sides } = config.offset;
    const offset = { ...sides, top: top + more * 0.5, bottom: bottom + more * 0.2 };
    const { size, places } = layOut({ ...config, offset }, width, height);
    expect(size).toBeGreaterThan(60);
    for (const [i, { x, y }] of places.entries()) {
      expect(Math.min(x, y, width - x, height - y)).toBeGreaterThanOrEqual(size / 2 - 1);
      // The close button's middle, and the neighbours.
      expect(Math.hypot(x - 48, y - 42)).toBeGreaterThan(size / 2 + 20);
      for (const other of places.slice(i + 1))
        expect(Math.hypot(other.x - x, other.y - y)).toBeGreaterThan(size * 0.97);
    }
  }
});
