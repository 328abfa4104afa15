import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

declare global {
  interface Window {
    /** What the app has played: each sound by one of its samples. */
    heard: number[];
  }
}

test.use({ hasTouch: true });
test.beforeEach(({ page }) =>
  page.addInitScript(() => {
    window.heard = [];
    const { start } = AudioBufferSourceNode.prototype;
    AudioBufferSourceNode.prototype.start = function (...args) {
      window.heard.push(this.buffer!.getChannelData(0)[3000]);
      start.apply(this, args);
    };
  }),
);

const key = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const press = (page: Page, name: string) => key(page, name).click();

/** What is heard meanwhile. */
async function listen(page: Page, act: () => Promise<unknown>): Promise<number[]> {
  await page.evaluate(() => {
    window.heard = [];
  });
  await act();
  return page.evaluate(() => window.heard);
}

/** Puts fingers on these keys: those that are there already slide. */
async function createHand(page: Page): Promise<(...names: string[]) => Promise<void>> {
  const session = await page.context().newCDPSession(page);
  let count = 0;
  return async (...names) => {
    const boxes = await Promise.all(names.map(name => key(page, name).boundingBox()));
    const touchPoints = boxes.map((box, id) => ({ id, x: box!.x + box!.width / 2, y: box!.y + box!.height / 2 }));
    const type = names.length === 0 ? 'touchEnd' : names.length > count ? 'touchStart' : 'touchMove';
    count = names.length;
    await session.send('Input.dispatchTouchEvent', { type, touchPoints });
  };
}

test('the piano is played with several fingers, and a song leads from key to key', async ({ openApp }) => {
  const page = await openApp({ as: {}, path: '/app/topic/33' });
  await press(page, 'Music');
  // The notes are loaded when one is heard.
  await expect(async () => expect(await listen(page, () => press(page, 'E'))).toHaveLength(1)).toPass();
  const [c] = await listen(page, () => press(page, 'C'));
  const [d] = await listen(page, () => press(page, 'D'));
  const [g] = await listen(page, () => press(page, 'G'));
  expect(new Set([c, d, g]).size).toBe(3);
  // A key that is brought to the middle doesn't take the whole view along.
  await key(page, 'C').evaluate(element => element.scrollIntoView({ block: 'center' }));
  await expect(page.getByRole('button', { name: 'Close' })).toBeInViewport({ ratio: 1 });

  const hold = await createHand(page);
  expect(await listen(page, () => hold('C', 'G'))).toEqual([c, g]);
  expect(await listen(page, () => hold('D', 'G'))).toEqual([d]);
  await hold();

  await press(page, 'Songs');
  const next = (name: string) => expect(page.getByTestId(`next-${name}`)).toHaveCSS('opacity', '1');
  await next('C');
  await press(page, 'F');
  for (const name of ['C', 'C', 'G', 'G', 'A', 'A', 'G', 'F']) {
    await next(name);
    await press(page, name);
  }
  await next('F');

  // Another instrument goes on with the same song.
  await press(page, 'Pipe');
  await next('F');
  await expect(async () => expect(await listen(page, () => press(page, 'C'))).toHaveLength(1)).toPass();
  expect(await listen(page, () => press(page, 'C'))).not.toEqual([c]);
  await next('F');

  // The time is booked to the game, for the parents.
  const report = page.waitForRequest(
    request => request.url().includes('/api/activity') && request.postDataJSON().durationsByType['game:music'] > 0,
  );
  await press(page, 'Close');
  await press(page, 'Music');
  await key(page, 'C').waitFor();
  await page.goBack();
  await expect(key(page, 'Music')).toBeVisible();
  await page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { value: 'hidden' });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await report;
});
