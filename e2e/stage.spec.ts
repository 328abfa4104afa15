import { networkInterfaces } from 'node:os';
import type { Locator } from '@playwright/test';
import { expect, test } from './fixtures';
import { enterZone, tabs } from './parentZone';

/** The most bytes of scripts for the first screen, as families may have a slow line. */
const FIRST_SCRIPTS = 700 * 1024;

/** The size of the smallest letters on a phone, less what measuring rounds off. */
const LETTERS_OF_PHONE = 10.5;

test('the stage turns with the app: upright for a new family, lying for a signed-in child', async ({ openApp }) => {
  const page = await openApp({ path: '/' });
  const getHeld = () =>
    page.frames()[1].evaluate(() => (window.innerWidth > window.innerHeight ? 'landscape' : 'portrait'));
  await expect.poll(getHeld).toBe('portrait');

  await openApp({ as: { target_lessons: 1, solved: 6 }, path: '/' });
  await expect.poll(getHeld).toBe('landscape');
  // The turn mustn't stop the track on its way to the next card.
  const app = page.frameLocator('iframe');
  const next = app.getByTestId('logic-card').filter({ hasNot: app.getByTestId('solved') });
  await expect(next.first()).toBeInViewport();
});

test('the app comes though the line has failed at first', async ({ openApp, page }) => {
  await page.route(/\/app\/$/, route => route.abort(), { times: 1 });
  await openApp({ path: '/' });
  await expect(page.frameLocator('#app').getByRole('button', { name: 'Start' })).toBeVisible();
});

test.describe('on a computer', () => {
  test.use({ hasTouch: false });

  test('the app grows and shrinks with the window that it fills', async ({ openApp, page }) => {
    await page.setViewportSize({ width: 1440, height: 900 });
    await openApp({ as: { target_lessons: 1 }, path: '/?window' });
    const card = page.frameLocator('iframe').getByTestId('logic-card').first();
    const getShare = async () => (((await card.boundingBox())?.height ?? 0) / page.viewportSize()!.height).toFixed(1);
    await expect(card).toBeVisible();
    const share = await getShare();
    await page.setViewportSize({ width: 720, height: 400 });
    await expect.poll(getShare).toBe(share);
  });

  for (const [what, path, width, height] of [
    ['a laptop', '/', 1366, 650],
    ['a large screen', '/', 1440, 900],
    ['the whole window', '/?window', 1366, 650],
  ] as const) {
    test(`parents read letters as large as on a phone, and larger ones when they zoom: ${what}`, async ({
      openApp,
      page,
    }) => {
      await page.setViewportSize({ width, height });
      await openApp({ as: { target_lessons: 1 }, path });
      const app = page.frameLocator('#app');
      const card = app.getByTestId('logic-card').first();
      await expect(card).toBeInViewport({ ratio: 1 });
      await enterZone(app);
      const label = tabs(app).last().getByText('Settings');
      const getLetters = async () => {
        const [fontSize, lineHeight] = await label.evaluate(text => [
          Number.parseFloat(getComputedStyle(text).fontSize),
          (text as HTMLElement).offsetHeight,
        ]);
        return (fontSize * (await label.boundingBox())!.height) / lineHeight;
      };
      await expect.poll(getLetters).toBeGreaterThan(LETTERS_OF_PHONE);
      // To a page, a zoom of 200% is a window half as large.
      await page.setViewportSize({ width: width / 2, height: height / 2 });
      await expect.poll(getLetters).toBeGreaterThan(LETTERS_OF_PHONE);
      await expect(label).toBeInViewport();

      await page.setViewportSize({ width, height });
      await app.getByRole('button', { name: 'Child zone' }).last().click();
      await expect(card).toBeInViewport({ ratio: 1 });
    });
  }
});

test('a tablet’s window beside another app, or above a keyboard, turns nothing and cuts nothing off', async ({
  openApp,
  page,
  context,
}) => {
  const device = await context.newCDPSession(page);
  const resize = (width: number, height: number, type: 'landscapePrimary' | 'portraitPrimary') =>
    device.send('Emulation.setDeviceMetricsOverride', {
      ...{ width, height, deviceScaleFactor: 1, mobile: true },
      screenOrientation: { type, angle: 0 },
    });
  const app = page.frameLocator('#app');
  const isUpright = async (text: Locator) => {
    const { width, height } = (await text.boundingBox())!;
    return width > height;
  };
  await resize(360, 640, 'portraitPrimary');
  await openApp({ path: '/' });
  await app.getByText('I have an account').click();
  await app.getByRole('button', { name: 'Email or ID' }).click();
  const login = app.getByRole('textbox', { name: 'Email or ID' });
  await login.click();
  await resize(360, 340, 'portraitPrimary');
  await page.waitForFunction(() => innerHeight === 340);
  expect(await isUpright(login)).toBe(true);

  await resize(1180, 820, 'landscapePrimary');
  await openApp({ as: { target_lessons: 1 }, path: '/' });
  await app.getByRole('tab', { name: 'Letters and numbers' }).click();
  await app.getByRole('button', { name: 'Spelling', exact: true }).click();
  const slots = app.getByTestId('slot');
  await expect(slots).toHaveCount('Apple'.length);
  await resize(590, 820, 'landscapePrimary');
  for (const slot of await slots.all()) await expect(slot).toBeInViewport({ ratio: 1 });
  expect((await slots.last().boundingBox())!.x).toBeGreaterThan((await slots.first().boundingBox())!.x + 100);
});

const POOR_BROWSERS = {
  'may keep nothing': () => {
    const get = () => {
      throw new DOMException('Denied', 'SecurityError');
    };
    for (const store of ['localStorage', 'indexedDB']) Object.defineProperty(window, store, { get });
  },
  'has no room left': () => {
    Storage.prototype.setItem = () => {
      throw new DOMException('Full', 'QuotaExceededError');
    };
  },
};
for (const [what, makePoor] of Object.entries(POOR_BROWSERS)) {
  test(`a browser that ${what} shows the app all the same`, async ({ openApp, page }) => {
    await page.addInitScript(makePoor);
    await openApp({ path: '/' });
    await expect(page.frameLocator('iframe').getByRole('button', { name: 'Start' })).toBeVisible();
  });
}

test('the page can be laid on a home screen, with its pictures', async ({ openApp, page, context }) => {
  for (const path of ['/', '/app/']) {
    await openApp({ path });
    const browser = await context.newCDPSession(page);
    const { url, errors } = await browser.send('Page.getAppManifest');
    expect(errors).toEqual([]);
    const { icons, start_url } = await (await page.request.get(url)).json();
    expect(new URL(start_url, url).pathname).toBe('/');
    const touchIcon = await page.locator('link[rel="apple-touch-icon"]').getAttribute('href');
    for (const address of [touchIcon, ...icons.map((icon: { src: string }) => icon.src)]) {
      const picture = await page.request.get(new URL(address, url).href);
      expect(picture.headers()['content-type'], address).toBe('image/png');
    }
  }
});

test('the licences of what the app and its pages were made from lie beside it', async ({ request }) => {
  const licences = await (await request.get('/app/licences.txt')).text();
  for (const inside of ['react-native-web', 'svg-path-properties', 'Fluent Emoji']) expect(licences).toContain(inside);
  expect(licences).not.toContain('better-sqlite3');
});

test('the first load stays small', async ({ openApp, page }) => {
  const sizes: Promise<number>[] = [];
  page.on('response', response => {
    if (response.request().resourceType() !== 'script') return;
    sizes.push(
      response
        .request()
        .sizes()
        .then(size => size.responseBodySize),
    );
  });
  await openApp();
  await page.waitForLoadState('load');
  const total = (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);
  expect(total).toBeGreaterThan(0);
  expect(total).toBeLessThan(FIRST_SCRIPTS);
});

test('a tablet in the home network starts the app, though its browser withholds much from plain http', async ({
  backend,
  openApp,
}) => {
  const address = Object.values(networkInterfaces())
    .flat()
    .find(entry => entry?.family === 'IPv4' && !entry.internal)?.address;
  test.skip(!address, 'this machine has no network address');
  const page = await openApp({
    as: { target_lessons: 1 },
    path: `${backend.url.replace('localhost', address as string)}/app/`,
  });
  expect(await page.evaluate(() => window.isSecureContext)).toBe(false);
  await expect(page.getByText('Logic:')).toBeVisible({ timeout: 30_000 });
});
