import { expect, test } from './fixtures';

const MESSAGES = [
  { id: 1, title: 'Hello', description: 'New puzzles are here.', button: 'Great' },
  { id: 2, title: 'Why so quiet?', description: '', button: '', poll: { options: [{ text: 'No time' }, { text: 'Too hard' }] } },
];

test('a new device sees the splash, then the first screen, and keeps its id', async ({ openApp }) => {
  const page = await openApp();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await expect(page.getByRole('progressbar')).toBeHidden();
  const deviceId = await page.evaluate(() => localStorage.getItem('deviceId'));
  expect(deviceId).toMatch(/^"[\da-f-]{36}"$/);
  await page.reload();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await expect(page.getByRole('progressbar')).toBeHidden();
  expect(await page.evaluate(() => localStorage.getItem('deviceId'))).toBe(deviceId);
});

test('server messages show one after the other, and only once', async ({ openApp, backend }) => {
  await backend.control('reset');
  const page = await openApp({ as: {}, path: 'about:blank' });
  await backend.control('app-config', { messages: MESSAGES });
  await page.goto('/app/');
  await page.getByRole('button', { name: 'Great' }).click();
  await page.getByRole('button', { name: 'No time' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.reload();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await expect(page.getByRole('progressbar')).toBeHidden();
  await expect(page.getByRole('dialog')).toBeHidden();
});
