import type { Page } from '@playwright/test';
import { makeProblemId } from '../server/puzzles/problemId';
import { expect, test } from './fixtures';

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
  await page.getByRole('button', { name: 'Hero stickers', exact: true }).click();
  await page.getByRole('button', { name: 'Detective', exact: true }).waitFor();
  await expect.poll(() => findSmallControls(page)).toEqual([]);

  const edge = await page.getByRole('button', { name: 'Cat', exact: true }).evaluate(sticker => {
    let strip = sticker;
    while (getComputedStyle(strip).overflowX !== 'auto') strip = strip.parentElement!;
    return strip.getBoundingClientRect().right;
  });
  const present = await page.getByTestId('present-progress').last().boundingBox();
  expect(present?.x).toBeGreaterThan(edge);
});
