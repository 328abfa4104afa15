import type { Locator, Page } from '@playwright/test';
import { expectAt, findMiddle } from './findMiddle';
import { expect, test } from './fixtures';
import { passParentGate } from './passParentGate';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();
const getToy = (page: Page, name: string) => page.getByRole('img', { name, exact: true });

/** Opens the wood and waits until the view has swept over it, from its far end to its beginning. */
async function openWood(page: Page): Promise<void> {
  await press(page, 'Wood');
  const getLeft = async () => (await page.getByTestId('glade').boundingBox())?.x ?? 0;
  await expect.poll(getLeft).toBeLessThan(-1000);
  await expect.poll(getLeft).toBe(0);
}

async function drag(page: Page, toy: Locator, x: number, y: number): Promise<void> {
  const from = await findMiddle(toy);
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move(x, y, { steps: 8 });
  await page.mouse.up();
}

const isTurned = (toy: Locator) => toy.evaluate(view => new DOMMatrix(getComputedStyle(view).transform).a < 0);

/** How much of the toys is still to be seen. */
const getOpacity = (page: Page) =>
  page.getByTestId('placed-items').evaluate(layer => Number(getComputedStyle(layer).opacity));

async function holdClear(page: Page, until: (opacity: number) => boolean): Promise<void> {
  const { x, y } = await findMiddle(page.getByRole('button', { name: 'Clear everything' }));
  await page.mouse.move(x, y);
  await page.mouse.down();
  await expect.poll(async () => until(await getOpacity(page))).toBe(true);
  await page.mouse.up();
}

test('toys stay where a child has put them', async ({ openApp }) => {
  const page = await openApp({ as: {}, path: '/app/glades' });
  await openWood(page);
  const deer = getToy(page, 'Deer');
  await press(page, 'Deer');
  await drag(page, deer, 250, 180);
  await press(page, 'Turn around');
  await expect.poll(() => isTurned(deer)).toBe(true);
  await expectAt(deer, { x: 250, y: 180 });

  await page.goto('/app/glades');
  await openWood(page);
  await expectAt(deer, { x: 250, y: 180 });
  expect(await isTurned(deer)).toBe(true);
});

test('the bin takes one toy, a long press all of them', async ({ openApp }) => {
  const page = await openApp({ as: {}, path: '/app/glades' });
  await openWood(page);
  const deer = getToy(page, 'Deer');
  await press(page, 'Deer');
  await press(page, 'Rabbit');
  await drag(page, getToy(page, 'Rabbit'), 810, 30);
  await expect(getToy(page, 'Rabbit')).toHaveCount(0);

  await holdClear(page, opacity => opacity < 0.9);
  await expect.poll(() => getOpacity(page)).toBe(1);
  await expect(deer).toBeVisible();
  await holdClear(page, opacity => opacity === 0);
  await expect(deer).toHaveCount(0);
});

test('both ways out lead back, and parents see how long the child has played', async ({ openApp }) => {
  const page = await openApp({ as: {}, path: '/app/topic/33' });
  await press(page, 'My world');
  await press(page, 'Playground');
  await expect(page.getByTestId('glade')).toBeVisible();
  await page.goBack();
  await press(page, 'Playground');
  await expect(page.getByTestId('glade')).toBeVisible();
  await press(page, 'Close');
  await expect(page.getByTestId('glade')).toHaveCount(0);
  await press(page, 'Close');

  await press(page, 'For Parents');
  await passParentGate(page);
  await expect(page.getByRole('button', { name: /^Games [1-9]\d* (second|minute)/ })).toBeVisible();
});
