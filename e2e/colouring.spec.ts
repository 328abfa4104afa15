import type { Page } from '@playwright/test';
import { findMiddle } from './findMiddle';
import { expect, test } from './fixtures';

const openSheet = (page: Page) => page.frameLocator('iframe[title="draw-ui"]').locator('canvas');
const findCard = (page: Page, number: number) => page.getByRole('button', { name: `Coloring ${number}`, exact: true });
const close = (page: Page) => page.getByRole('button', { name: 'Close' }).click();

/** Colours as `readColor` gives them: red, green and blue in eighths, as wax that lies over itself is a shade off. */
const RED = '7,1,1';
const ORANGE = '7,3,1';

/** The colour that covers most of the way across the middle of the sheet, if any does. */
const readColor = (page: Page) =>
  openSheet(page).evaluate((sheet: HTMLCanvasElement) => {
    const { data } = sheet.getContext('2d')!.getImageData(256, 384, 512, 1);
    const colors = Array.from({ length: 512 }, (_, x) => [...data.slice(x * 4, x * 4 + 4)])
      .filter(([, , , opacity]) => opacity === 255)
      .map(channels => String(channels.slice(0, 3).map(value => Math.round(value / 32))));
    return colors.find(color => colors.filter(other => other === color).length > 256);
  });

/** Draws across the middle of the sheet, and leaves the finger there. */
async function draw(page: Page): Promise<void> {
  // A sheet that still slides in would get but a part of the stroke.
  await findMiddle(openSheet(page));
  const { x, y, width, height } = (await openSheet(page).boundingBox())!;
  await page.mouse.move(x + width * 0.2, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width * 0.8, y + height / 2, { steps: 10 });
}

/** The page takes colours as soon as the child's earlier drawing is there. */
async function drawFirst(page: Page): Promise<void> {
  await expect(async () => {
    await page.mouse.up();
    await draw(page);
    expect(await readColor(page)).toBe(RED);
  }).toPass();
}

test('a drawing is kept in the middle of a stroke, shown on its card, and saved to the gallery', async ({
  openApp,
}) => {
  const page = await openApp({ as: {}, path: '/app/topic/14' });
  await findCard(page, 1).click();
  await drawFirst(page);
  await page.goBack();
  await page.mouse.up();
  await expect(findCard(page, 1).locator('img[src^="blob:"]')).toHaveCount(1);
  await expect(findCard(page, 2).locator('img[src^="blob:"]')).toHaveCount(0);

  await page.goto('/app/topic/14');
  await findCard(page, 1).click();
  await expect.poll(() => readColor(page)).toBe(RED);
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Save' }).click();
  expect((await download).suggestedFilename()).toMatch(/\.png$/);
  await page.getByRole('alertdialog', { name: 'Page saved to Gallery' }).getByRole('button').click();

  await page.getByRole('button', { name: 'Orange', exact: true }).click();
  await draw(page);
  const given = page.evaluate(
    () =>
      new Promise<void>(resolve =>
        window.addEventListener('message', ({ data }) => /drawImage/.test(data) && resolve()),
      ),
  );
  await page.mouse.up();
  await given;
  // A page that has to load again gets back the last picture that it sent.
  await openSheet(page).evaluate(() => window.location.reload());
  await expect.poll(() => readColor(page)).toBe(ORANGE);
  // Nobody loses a drawing by a press on "Clear": the next press brings it back.
  const clear = page.getByRole('button', { name: 'Clear' });
  await clear.click();
  await expect.poll(() => readColor(page)).toBeUndefined();
  await expect(async () => {
    await clear.click();
    await expect.poll(() => readColor(page), { timeout: 500 }).toBe(ORANGE);
  }).toPass();
  await page.getByRole('button', { name: 'Eraser' }).click();
  await draw(page);
  await page.mouse.up();
  expect(await readColor(page)).toBeUndefined();
});

test('a page that ends in the middle of a stroke has lost nothing, and a cleared sheet can still be brought back', async ({
  openApp,
}) => {
  const page = await openApp({ as: {}, path: '/app/topic/14' });
  const openAgain = async () => {
    await page.goto('/app/topic/14');
    await findCard(page, 1).click();
  };
  await findCard(page, 1).click();
  await drawFirst(page);
  await page.mouse.up();
  await page.getByRole('button', { name: 'Orange', exact: true }).click();
  await draw(page);
  await openAgain();
  await expect.poll(() => readColor(page)).toBe(ORANGE);
  await page.mouse.up();

  const clear = page.getByRole('button', { name: 'Clear' });
  await clear.click();
  await expect.poll(() => readColor(page)).toBeUndefined();
  await openAgain();
  await expect(async () => {
    await clear.click();
    await expect.poll(() => readColor(page), { timeout: 500 }).toBe(ORANGE);
  }).toPass();
});

test('who draws when the time is up comes home from the notice, and the drawing is kept', async ({ openApp, page }) => {
  let state = 'active';
  await page.clock.install();
  await page.route('**/analytics/api/activity', route => route.fulfill({ json: { id: 1, state } }));
  await openApp({ as: {}, path: '/app/topic/14' });
  await findCard(page, 1).click();
  await drawFirst(page);
  state = 'cooldown';
  await page.clock.fastForward(30_000);
  const notice = page.getByText('Screen-time limit reached');
  await expect(notice).toBeVisible();
  await page.mouse.up();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await expect(notice).toHaveCount(0);
  await expect(findCard(page, 1).locator('img[src^="blob:"]')).toHaveCount(1);
});

test('a page whose outlines were removed by an update brings the newer app', async ({ openApp }) => {
  const page = await openApp({ as: {}, path: '/app/topic/14' });
  await page.route('**/contours/*', route => route.fulfill({ status: 404 }));
  await page.route(/\/app\/$/, async route => {
    const body = await (await route.fetch()).text();
    await route.fulfill({ contentType: 'text/html', body: body.replaceAll('index-', 'index-newer-') });
  });
  const newerApp = page.waitForRequest(request => request.isNavigationRequest() && /topic\/14$/.test(request.url()));
  await findCard(page, 1).click();
  await newerApp;
});

test('a card shows its drawing though the app was closed right after the stroke', async ({ openApp }) => {
  const page = await openApp({ as: {}, path: '/app/topic/14' });
  await findCard(page, 1).click();
  await drawFirst(page);
  await page.mouse.up();
  await page.goto('/app/topic/14');
  await expect(findCard(page, 1).locator('img[src^="blob:"]')).toHaveCount(1);
  await expect(page.locator('iframe')).toHaveCount(0);
  await findCard(page, 1).click();
  await expect.poll(() => readColor(page)).toBe(RED);
});

test('a full disk is told, and the drawing stays until there is room', async ({ openApp }) => {
  const page = await openApp({ as: {}, path: '/app/topic/14' });
  await findCard(page, 1).click();
  const putBack = await page.evaluateHandle(() => {
    const { put } = IDBObjectStore.prototype;
    IDBObjectStore.prototype.put = () => {
      throw new DOMException('', 'QuotaExceededError');
    };
    return () => {
      IDBObjectStore.prototype.put = put;
    };
  });
  await drawFirst(page);
  await page.mouse.up();
  const warning = page.getByRole('alertdialog', { name: 'Storage space running out' });
  await warning.getByRole('button').click();

  await close(page);
  await warning.getByRole('button', { name: 'Try again' }).click();
  await expect(warning).toBeVisible();
  expect(await readColor(page)).toBe(RED);
  await putBack.evaluate(mend => mend());
  await warning.getByRole('button', { name: 'Try again' }).click();
  await expect(findCard(page, 1).locator('img[src^="blob:"]')).toHaveCount(1);
});

test('a drawing is there again when the browser has dropped its file store, and never drawn over while it cannot be read', async ({
  openApp,
}) => {
  const page = await openApp({ as: {}, path: '/app/topic/14' });
  await findCard(page, 1).click();
  await drawFirst(page);
  await page.mouse.up();
  await close(page);
  await expect(findCard(page, 1).locator('img[src^="blob:"]')).toHaveCount(1);

  await page.evaluate(() => {
    const { transaction } = IDBDatabase.prototype;
    IDBDatabase.prototype.transaction = function (...task) {
      IDBDatabase.prototype.transaction = transaction;
      this.close();
      return this.transaction(...task);
    };
  });
  await findCard(page, 1).click();
  await expect.poll(() => readColor(page)).toBe(RED);
  await close(page);

  const putBack = await page.evaluateHandle(() => {
    const { transaction } = IDBDatabase.prototype;
    IDBDatabase.prototype.transaction = () => {
      throw new DOMException('', 'InvalidStateError');
    };
    return () => {
      IDBDatabase.prototype.transaction = transaction;
    };
  });
  await findCard(page, 1).click();
  const tryAgain = page.getByRole('button', { name: 'Try again' });
  await tryAgain.waitFor();
  await putBack.evaluate(mend => mend());
  await tryAgain.click();
  await expect.poll(() => readColor(page)).toBe(RED);
});

test('a sheet that is open in two tabs takes what was drawn in the other one', async ({ openApp, context }) => {
  const page = await openApp({ as: {}, path: '/app/topic/14' });
  await findCard(page, 1).click();
  await drawFirst(page);
  await page.mouse.up();

  const other = await context.newPage();
  await other.goto('/app/topic/14');
  await findCard(other, 1).click();
  await expect.poll(() => readColor(other)).toBe(RED);
  await other.getByRole('button', { name: 'Orange', exact: true }).click();
  await draw(other);
  await other.mouse.up();
  await close(other);
  await findCard(other, 1).waitFor();

  // Both tabs of a test count as visible, so that the event of a family that comes back to the first one is made here.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  // The frame may be replaced while its sheet is read.
  await expect(async () => expect(await readColor(page)).toBe(ORANGE)).toPass();
});
