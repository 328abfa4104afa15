import type { Page } from '@playwright/test';

const WORDS = ['zero', 'one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine'];

/** The digits that the gate asks for in words. */
export async function readGate(page: Page): Promise<number[]> {
  await page.getByText('Enter digits:').waitFor();
  const asked = await page.getByText(new RegExp(`^(${WORDS.join('|')})$`, 'i')).allInnerTexts();
  return asked.map(word => WORDS.indexOf(word.toLowerCase()));
}

export async function passParentGate(page: Page): Promise<void> {
  await typeDigits(page, await readGate(page));
}

export async function typeDigits(page: Page, digits: number[]): Promise<void> {
  for (const digit of digits) await page.getByRole('button', { name: String(digit), exact: true }).click();
}
