import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

/** The topmost button of this name: screens below stay in the page. */
const find = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
const press = (page: Page, name: string) => find(page, name).click();
const close = (page: Page) => press(page, 'Close');
const characters = (page: Page) => page.getByRole('button', { name: /^Character \d$/ });
const pictures = (page: Page) => page.getByRole('img', { name: /^Picture \d$/ });

/** Only what is near the part of a list that is seen has a view. */
async function scrollTo(page: Page, name: string): Promise<void> {
  await find(page, 'Hat 1').hover();
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await expect(find(page, name)).toBeVisible({ timeout: 300 });
  }).toPass();
}

/** Touches a thing where it is painted. */
async function touch(page: Page, thing: string): Promise<void> {
  const { x, y, width, height } = (await page.getByTestId(thing).last().boundingBox())!;
  await page.mouse.click(x + width / 2, y + height / 2);
}

test('a child makes a second character, whose hat comes off at a touch; both are kept', async ({ openApp }) => {
  const page = await openApp({ as: {}, path: '/app/topic/33' });
  await press(page, 'Dress-up');
  await expect(characters(page)).toHaveCount(1);
  await expect(page.getByRole('button', { name: /^Delete/ })).toHaveCount(0);

  await press(page, 'New character');
  await press(page, 'Hat');
  await scrollTo(page, 'Hat 33');
  await press(page, 'Hat 33');
  await expect(page.getByTestId('hat-33')).toBeVisible();
  await touch(page, 'hat-33');
  await expect(page.getByTestId('hat-33')).toHaveCount(0);
  await press(page, 'Shoes');
  // Two presses before the first pair is on: the last one counts.
  await press(page, 'Shoes 1');
  await press(page, 'Shoes 2');
  await expect(page.getByTestId('shoes-2')).toHaveCount(2);

  // Everything is saved at once, not only when the child goes back.
  await page.goto('/app/dress-up');
  await expect(characters(page)).toHaveCount(2);
  await expect(characters(page).last().getByTestId('shoes-2')).toHaveCount(2);
  await press(page, 'Delete: Character 1');
  await expect(characters(page)).toHaveCount(1);
  await expect(characters(page).getByTestId('shoes-2')).toHaveCount(2);
});

test('two tabs keep the characters of both', async ({ openApp }) => {
  const page = await openApp({ as: {}, path: '/app/dress-up' });
  await expect(characters(page)).toHaveCount(1);
  const otherTab = await page.context().newPage();
  await otherTab.goto('/app/dress-up');
  await press(otherTab, 'New character');
  await press(otherTab, 'Hat');
  await press(otherTab, 'Hat 2');
  await expect(otherTab.getByTestId('hat-2')).toBeVisible();

  await press(page, 'Character 1');
  await press(page, 'Hat');
  await press(page, 'Hat 1');
  await expect(page.getByTestId('hat-1')).toBeVisible();
  await close(page);
  await expect(characters(page).first().getByTestId('hat-1')).toBeVisible();
  await expect(characters(page).last().getByTestId('hat-2')).toBeVisible();
});

test('a character that found no room is kept when the child comes back to the list and there is some', async ({
  openApp,
}) => {
  const page = await openApp({ as: {}, path: '/app/dress-up' });
  await expect(characters(page)).toHaveCount(1);
  const makeRoom = await page.evaluateHandle(() => {
    const { setItem } = Storage.prototype;
    Storage.prototype.setItem = () => {
      throw new DOMException('', 'QuotaExceededError');
    };
    return () => {
      Storage.prototype.setItem = setItem;
    };
  });
  await press(page, 'New character');
  await page.getByRole('alertdialog', { name: 'Storage space running out' }).getByRole('button').click();
  await makeRoom.evaluate(free => free());
  await close(page);
  await expect(characters(page)).toHaveCount(2);
  await page.goto('/app/dress-up');
  await expect(characters(page)).toHaveCount(2);
});

/** Private windows of Safari keep no Blob. */
function refuseBlobs(): void {
  const { put } = IDBObjectStore.prototype;
  IDBObjectStore.prototype.put = function (value, key) {
    if (value instanceof Blob) throw new DOMException('', 'DataCloneError');
    return put.call(this, value, key);
  };
}

/** Changes a stored picture into a Blob, as which earlier versions of the app stored it. */
async function keepAsBlobs(): Promise<void> {
  const finish = (request: IDBRequest) => new Promise(resolve => Object.assign(request, { onsuccess: resolve }));
  const opening = indexedDB.open('files');
  await finish(opening);
  const files = opening.result.transaction('files', 'readwrite').objectStore('files');
  const reading = files.openCursor(IDBKeyRange.lowerBound('/documents'));
  await finish(reading);
  const picture = reading.result!;
  await finish(picture.update(new Blob([picture.value.bytes])));
  opening.result.close();
}

test('a picture is kept until it is deleted, and none is shown that the disk has no room for', async ({ openApp }) => {
  const page = await openApp({ as: {}, path: '/app/dress-up' });
  await page.evaluate(refuseBlobs);
  await press(page, 'Character 1');
  await press(page, 'Save');
  await expect(pictures(page)).toHaveCount(1);
  await close(page);
  await press(page, 'Save');
  await expect(pictures(page)).toHaveCount(2);
  await press(page, 'Delete: Picture 1');
  await expect(pictures(page)).toHaveCount(1);
  await close(page);

  await page.evaluate(() => {
    IDBObjectStore.prototype.put = () => {
      throw new DOMException('', 'QuotaExceededError');
    };
  });
  await press(page, 'Save');
  await page.getByRole('alertdialog', { name: 'Storage space running out' }).getByRole('button').click();
  await press(page, 'Pictures');
  await expect(pictures(page)).toHaveCount(1);

  await page.goto('/app/dress-up');
  await press(page, 'Character 1');
  await press(page, 'Pictures');
  await expect(pictures(page)).toHaveCount(1);

  await page.evaluate(keepAsBlobs);
  await page.goto('/app/dress-up');
  await press(page, 'Character 1');
  await press(page, 'Pictures');
  const getWidth = () =>
    pictures(page)
      .locator('img')
      .evaluate(image => (image as HTMLImageElement).naturalWidth);
  await expect.poll(getWidth).toBeGreaterThan(0);
});
