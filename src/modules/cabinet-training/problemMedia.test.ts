/*
 * Replaces `fetch` with a request that never settles and uses fake timers, so the limit is tested
 * without a real wait.
 */
import { HintType } from '#/core/training/PreloadService';
import { MEDIA_PATIENCE, preloadHinted } from './problemMedia';

test('a picture that never comes holds a puzzle up for a moment only', async () => {
  jest.useFakeTimers();
  globalThis.fetch = jest.fn(() => new Promise<never>(() => {}));
  let isReady = false;
  preloadHinted([{ type: HintType.image, link: 'https://cdn.test/slow.svg' }]).then(() => {
    isReady = true;
  });
  // One millisecond before the limit it must still wait; the next one ends it.
  await jest.advanceTimersByTimeAsync(MEDIA_PATIENCE - 1);
  expect(isReady).toBe(false);
  await jest.advanceTimersByTimeAsync(1);
  expect(isReady).toBe(true);
});
