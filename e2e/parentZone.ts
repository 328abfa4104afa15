import { expect } from '@playwright/test';
import { passParentGate, type View } from './passParentGate';

export const tabs = (page: View) => page.getByRole('tablist').last().getByRole('tab');

/** The topmost button of this name: screens below stay in the page. */
export const press = (page: View, name: string | RegExp) => page.getByRole('button', { name }).last().click();

/** From the child's home through the gate. */
export async function enterZone(page: View): Promise<void> {
  await press(page, 'For Parents');
  await passParentGate(page);
  await expect(tabs(page)).toHaveCount(5);
  // On the first visit a survey is open.
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).last().click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
}
