import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

const openTable = (page: Page) => page.frameLocator('iframe[title="memory"]').locator('main:not(.leaving)');

/** Places of the cards that share a picture, pair by pair. */
async function findPairs(page: Page): Promise<number[][]> {
  const pictures = await openTable(page)
    .locator('.front img')
    .evaluateAll(images => images.map(image => (image as HTMLImageElement).src));
  return [...new Set(pictures)].map(picture => pictures.flatMap((other, place) => (other === picture ? [place] : [])));
}

test('pairs are found, bigger boards follow, and each visit begins with the first', async ({ openApp }) => {
  const page = await openApp({ as: {}, path: '/app/topic/33' });
  const cards = openTable(page).getByRole('button');
  const open = openTable(page).getByRole('button', { pressed: true });
  await page.getByRole('button', { name: 'Memory' }).click();
  await expect(cards).toHaveCount(4);

  // Two that don't match turn back by themselves, or at once when the child goes on.
  const [[first, twin], [other, otherTwin]] = await findPairs(page);
  await cards.nth(first).click();
  await cards.nth(other).click();
  await expect(open).toHaveCount(2);
  await expect(open).toHaveCount(0);
  await cards.nth(first).click();
  await cards.nth(other).click();
  await cards.nth(otherTwin).click();
  await expect(open).toHaveCount(1);
  await cards.nth(other).click();
  await cards.nth(first).click();
  await cards.nth(twin).click();
  await expect(open).toHaveCount(4);

  await expect(cards).toHaveCount(6);
  for (const place of (await findPairs(page)).flat()) await cards.nth(place).click();
  await expect(cards).toHaveCount(8);

  // A game that was played before needs no network, and closes the notice about the missing one.
  await page.getByRole('button', { name: 'Close' }).click();
  await page.context().setOffline(true);
  const banner = page.getByRole('status');
  await expect(banner).toBeVisible({ timeout: 10_000 });
  await page.getByRole('button', { name: 'Memory' }).click();
  await expect(cards).toHaveCount(4);
  await expect(banner).toHaveCount(0);
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Memory' })).toBeVisible();
});
