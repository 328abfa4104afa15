import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test('messages of the server come one after the other, each once', async ({ openApp, backend }) => {
  const message = (id: number, title: string) => ({ id, title, description: 'Have fun!', button: 'Good' });
  const poll = { options: [{ text: 'Because' }] };
  const messages = [message(1, 'New puzzles'), message(2, 'New films'), { ...message(3, 'Why not?'), poll }];
  await backend.control('app-config', { messages });
  const page = await openApp({ as: {} });

  await page.getByRole('button', { name: 'Good' }).dblclick();
  await expect(page.getByText('New films')).toBeVisible();
  await press(page, 'Good');
  await press(page, 'Because');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.reload();
  await expect(page.getByRole('tablist')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('progress is cleared for a new language only when the word was typed', async ({ openApp, backend }) => {
  await backend.control('app-config', { experiments: { noParentGate: true } });
  const page = await openApp({ path: '/app/kit', as: {} });
  const field = page.getByPlaceholder('Type the code word here');
  await press(page, 'LocaleResetProgressModal');
  await press(page, 'Change');
  await field.fill('agre');
  await press(page, 'Clear');
  await expect(field).toHaveAttribute('aria-invalid', 'true');
  await field.fill(' aGree ');
  await press(page, 'Clear');
  await expect(field).toHaveCount(0);
  // The caller's way on.
  await expect(page.getByText('A framed notice')).toBeVisible();
});
