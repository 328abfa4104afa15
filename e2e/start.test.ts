import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

const MESSAGES = [
  { id: 1, title: 'Hello', description: 'New puzzles are here.', button: 'Great' },
  {
    id: 2,
    title: 'Which one?',
    description: '',
    button: '',
    poll: { options: [{ text: 'Puzzles' }, { text: 'Games' }] },
  },
];

async function waitForSplash(page: Page): Promise<void> {
  const bar = page.getByRole('progressbar');
  await expect(bar).toBeVisible();
  await expect(bar).toBeHidden();
}

test('a new device sees the splash, then the first screen, and keeps its id', async ({ openApp }) => {
  const page = await openApp();
  await waitForSplash(page);
  const getDeviceId = () => page.evaluate(() => localStorage.getItem('deviceId'));
  const deviceId = await getDeviceId();
  expect(deviceId).toMatch(/^"[\da-f-]{36}"$/);
  await page.reload();
  await waitForSplash(page);
  expect(await getDeviceId()).toBe(deviceId);
});

test("the server's messages show one after the other, and only once", async ({ openApp, backend }) => {
  const page = await openApp({ as: {}, path: 'about:blank' });
  await backend.control('app-config', { messages: MESSAGES });
  await page.goto('/app/');
  await page.getByRole('button', { name: 'Great' }).click();
  // A second press on the closing card must not close the one behind it.
  await page.getByRole('button', { name: 'Puzzles' }).dblclick();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.reload();
  await waitForSplash(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('the loss of the connection is told, and its return', async ({ openApp, context }) => {
  const page = await openApp({ as: {} });
  await waitForSplash(page);
  await page.clock.install();
  await context.setOffline(true);
  const banner = page.getByRole('status');
  await page.clock.runFor(4000);
  await expect(banner).toHaveCount(0);
  await page.clock.runFor(2000);
  await expect(banner).toContainText('No internet connection');
  await context.setOffline(false);
  await expect(banner).toContainText('Connection restored');
  await page.clock.runFor(2000);
  await expect(banner).toHaveCount(0);
});
