import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

const NAMES = {
  EditUserModal: 'My profile',
  GradeSettingsModal: 'How old are you?',
  ChangePasswordModal: 'Change password',
  DeleteAccount: 'Delete account?',
  SaveProgressModal: 'Save your account',
  TransferAccessModal: 'Share your Zendry with Family',
  RatingGoalModal: 'Rank top!',
};

test('who can’t see a notice hears what it is about', async ({ openApp, backend }) => {
  await backend.control('app-config', { experiments: { noParentGate: true } });
  const page = await openApp({ path: '/app/kit', as: {} });
  for (const [modal, name] of Object.entries(NAMES)) {
    await press(page, modal);
    await page.getByRole('dialog', { name, exact: true }).getByRole('button', { name: 'Close' }).click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  }
});

test('a child gets a new language only when the word was typed', async ({ openApp, backend }) => {
  await backend.control('app-config', { experiments: { noParentGate: true } });
  const page = await openApp({ path: '/app/kit', as: {} });
  const field = page.getByPlaceholder('Type the code word here');
  await press(page, 'LocaleResetProgressModal');
  await press(page, 'Change');
  await field.fill('agre');
  await press(page, 'Change');
  await expect(field).toHaveAttribute('aria-invalid', 'true');
  await field.fill(' aGree ');
  await press(page, 'Change');
  await expect(field).toHaveCount(0);
  // Then the function is called that the page gave to the notice. It shows this text.
  await expect(page.getByText('A framed notice')).toBeVisible();
});
