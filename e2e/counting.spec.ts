import type { Page } from '@playwright/test';
import { drawLevel, getStuck, solve } from './drawLevel';
import { findMiddle } from './findMiddle';
import { expect, test } from './fixtures';

const CHILD = { targetLessons: 1 };

const tile = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const mark = (page: Page, name: string, picture: string) => tile(page, name).locator(`img[src*="${picture}"]`);

test('one line: figure after figure, with another try after a fault', async ({ backend, page, openApp }) => {
  const { user_id, refresh_token } = await backend.addUser(CHILD);
  await page.addInitScript(
    ([token, key]) => {
      localStorage.setItem('authToken', JSON.stringify(token));
      const passed = Object.fromEntries(Array.from({ length: 11 }, (_, i) => [i + 1, true]));
      if (!localStorage.getItem(key)) localStorage.setItem(key, JSON.stringify(passed));
    },
    [refresh_token, `${user_id}:ONE_LINE_PASSING_STORAGE_KEY`],
  );
  await openApp({ path: '/app/topic/33' });
  await tile(page, 'One Line').click();

  await expect(mark(page, 'Level 13', 'lock-48')).toHaveCount(1);
  await tile(page, 'Level 12').click();
  const svg = page.frameLocator('iframe[title="one-line"]').locator('svg');
  // The game comes in with a move: a line drawn meanwhile would miss the figure.
  await findMiddle(svg);
  await drawLevel(page, '12', getStuck);
  await expect(svg).toHaveClass(/stuck/);
  await expect(svg).not.toHaveClass(/stuck/);
  await drawLevel(page, '12', solve);
  await expect(page.getByText('Level 13')).toBeVisible();

  await tile(page, 'Close').click();
  await expect(mark(page, 'Level 12', 'completed')).toHaveCount(1);
  await page.goto('/app/topic/33');
  await tile(page, 'One Line').click();
  await expect(mark(page, 'Level 12', 'completed')).toHaveCount(1);
  await tile(page, 'Level 13').click();
  await expect(svg).toBeVisible();
});

/** Presses the buttons of a game's own page, one after the other. */
async function pressAll(page: Page, title: string, names: readonly string[]): Promise<void> {
  const field = page.frameLocator(`iframe[title="${title}"]`);
  // A click would wait until the buttons rest, which they never do.
  for (const name of names) await field.getByRole('button', { name, exact: true }).first().dispatchEvent('pointerdown');
}

test('count in order: three to begin with, scene after scene, later from a list', async ({ openApp }) => {
  const page = await openApp({ as: CHILD, path: '/app/topic/34' });
  await tile(page, 'Count in order').click();
  const scene = page.frameLocator('iframe[title="count-in-order"]').locator('.scene');
  await expect(scene).toHaveClass(/bee/);
  await page.context().setOffline(true);
  // A number out of turn leaves all as it is.
  await pressAll(page, 'count-in-order', ['2', '1', '2', '3']);
  await expect(scene).toHaveClass(/solved/);
  await expect(scene).toHaveClass(/rabbit/);
  const widths = () =>
    scene.locator('img').evaluateAll(list => list.map(img => (img as HTMLImageElement).naturalWidth));
  await expect.poll(widths).not.toContain(0);
  await page.context().setOffline(false);

  await tile(page, 'Close').click();
  await tile(page, 'Count in order').click();
  await tile(page, '4').click();
  await expect(scene.getByRole('button')).toHaveCount(4);
  // A tablet that is turned keeps the count.
  await pressAll(page, 'count-in-order', ['1', '2']);
  await page.setViewportSize({ width: 1180, height: 820 });
  await pressAll(page, 'count-in-order', ['3', '4']);
  await expect(scene).toHaveClass(/solved/);
});

test('count and select: balls, three cards, and on after the right one', async ({ openApp }) => {
  const page = await openApp({ as: CHILD, path: '/app/topic/34' });
  await tile(page, 'Count in order').hover();
  await page.mouse.wheel(3000, 0);
  await tile(page, 'Find the number').click();
  const balls = page.frameLocator('iframe[title="count-and-select"]').getByRole('button');
  await expect(balls).toHaveCount(2);
  for (const ball of await balls.all()) await ball.dispatchEvent('pointerdown');
  const cards = page.getByRole('button', { name: /^\d$/ });
  await expect(cards).toHaveCount(3);
  const names = await cards.evaluateAll(found => found.map(card => card.getAttribute('aria-label')!));
  await tile(page, names.find(name => name !== '2')!).click();
  await expect(cards).toHaveCount(3);
  await tile(page, '2').click();
  await expect(balls).toHaveCount(4);
});
