import type { Locator, Page } from '@playwright/test';
import { makeProblemId } from '../server/puzzles/problemId';
import { expect, test } from './fixtures';
import { tabs } from './parentZone';
import { readGate } from './passParentGate';

// The smallest phone: whatever is large enough here is so everywhere.
test.use({ viewport: { width: 568, height: 320 } });

/** Names of the controls that a fingertip on their middle doesn't wholly meet. */
const findSmallControls = (page: Page) =>
  page.evaluate(() => {
    const RADIUS = 21;
    const controls = [...document.querySelectorAll('[role=button], [role=tab], [role=radio], [role=link]')];
    const isHit = (control: Element, x: number, y: number) => control.contains(document.elementFromPoint(x, y));
    const isSmall = (control: Element) => {
      const { x, y, width, height } = control.getBoundingClientRect();
      const [left, top] = [x + width / 2, y + height / 2];
      // Covered, or scrolled away.
      if (!isHit(control, left, top)) return false;
      return [0, 1, 2, 3, 4, 5, 6, 7].some(eighth => {
        const angle = (eighth * Math.PI) / 4;
        const at = [left + RADIUS * Math.cos(angle), top + RADIUS * Math.sin(angle)] as const;
        return document.elementFromPoint(...at) !== null && !isHit(control, ...at);
      });
    };
    return controls.filter(isSmall).map(control => control.getAttribute('aria-label') ?? control.textContent);
  });

const sum = makeProblemId({ kind: 12, targetLesson: 1, complexity: 1, seed: 7 });
const SCREENS = [
  { path: '/app/', name: 'For Parents' },
  { path: `/app/training?problemId=${sum}`, name: '7' },
  { path: '/app/traces/digits', name: 'Close' },
];

for (const { path, name } of SCREENS) {
  test(`a fingertip meets every control of ${path.replace(/\d+$/, '')}`, async ({ openApp }) => {
    const page = await openApp({ as: { targetLessons: 1 }, path });
    await page.getByRole('button', { name, exact: true }).waitFor();
    await expect.poll(() => findSmallControls(page)).toEqual([]);
  });
}

test("a fingertip meets every hero's flag, and the stickers pass beside the present", async ({ openApp }) => {
  const page = await openApp({ as: {}, path: '/app/' });
  await page.getByRole('tab', { name: 'Hero stickers' }).click();
  await page.getByRole('button', { name: 'Detective', exact: true }).waitFor();
  await expect.poll(() => findSmallControls(page)).toEqual([]);

  const sticker = page.getByRole('button', { name: 'Cat', exact: true });
  const present = page.getByTestId('present-progress').last();
  const findEdge = () =>
    sticker.evaluate(one => {
      let strip = one;
      while (getComputedStyle(strip).overflowX !== 'auto') strip = strip.parentElement!;
      return strip.getBoundingClientRect().right;
    });
  // Both slide in.
  await expect.poll(async () => (await present.boundingBox())!.x - (await findEdge())).toBeGreaterThan(0);
});

/** Lays a thumb on the glass; the returned finger presses beside it, sliding from its place by so many points. */
async function restThumb(page: Page, x: number, y: number) {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', id: number, x: number, y: number) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: [{ id, x, y }] });
  await touch('touchStart', 0, x, y);
  const tap = async (control: Locator, slide = 0) => {
    // `hover` waits until the control has come to rest.
    await control.hover();
    const box = (await control.boundingBox())!;
    const [left, top] = [box.x + box.width / 2, box.y + box.height / 2];
    await touch('touchStart', 1, left, top);
    for (const part of [0.5, 1]) if (slide) await touch('touchMove', 1, left + slide * part, top);
    await touch('touchEnd', 1, left + slide, top);
  };
  return { tap, lift: () => touch('touchEnd', 0, x, y) };
}

test('with a thumb on the glass every other finger presses, and each press counts once', async ({ openApp }) => {
  const page = await openApp({ as: {} });
  await page.getByRole('tab', { name: 'Games' }).waitFor();
  const home = await restThumb(page, 2, 160);
  await home.tap(page.getByRole('tab', { name: 'Games' }), 18);
  const game = page.getByRole('button', { name: 'Memory' });
  // A finger that slides so far scrolls the list, and opens nothing.
  await home.tap(game, -90);
  await home.tap(game);
  await home.lift();

  const cards = page.frameLocator('iframe[title="memory"]').getByRole('button');
  await cards.first().waitFor();
  // The thumb rests first beside the table with the cards, then on it. The table is a page of its own.
  for (const [place, x] of [2, 284].entries()) {
    const { tap, lift } = await restThumb(page, x, 160);
    await tap(cards.nth(place), 12);
    await expect(cards.nth(place)).toHaveAttribute('aria-pressed', 'true');
    if (place) await tap(page.getByRole('button', { name: 'Close' }));
    await lift();
  }

  const { tap } = await restThumb(page, 2, 160);
  await tap(page.getByRole('button', { name: 'For Parents' }));
  for (const digit of await readGate(page)) await tap(page.getByRole('button', { name: String(digit), exact: true }));
  await expect(tabs(page)).toHaveCount(5);
});

test('a finger may stay on a card as long as it likes; two hands on two games open one of them', async ({
  openApp,
}) => {
  const page = await openApp({ as: { targetLessons: 1 } });
  const hold = async (control: Locator) => {
    const { x, y, width, height } = (await control.boundingBox())!;
    return restThumb(page, x + width / 2, y + height / 2);
  };
  const card = page.getByTestId('logic-card').first();
  // The track has come to rest.
  await card.click({ trial: true });
  const { lift } = await hold(card);
  await page.waitForTimeout(1200);
  await lift();
  await expect(page.getByRole('button', { name: 'Submit' })).toBeVisible();

  await page.goto('/app/');
  await page.getByRole('tab', { name: 'Games' }).click();
  const [one, other] = ['Dress-up', 'Music'].map(name => page.getByRole('button', { name }));
  await other.click({ trial: true });
  const hand = await hold(one);
  await hand.tap(other);
  await hand.lift();
  const home = page.getByRole('tablist');
  await expect(home).toBeHidden();
  await page.goBack();
  await expect(home).toBeVisible();
});
