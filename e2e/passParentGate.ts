import type { Page } from '@playwright/test';

const WORDS = ['zero', 'one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine'];

/** Types the digits that the gate asks for in words. */
export async function passParentGate(page: Page): Promise<void> {
  await page.getByText('Enter digits:').waitFor();
  const asked = await page.getByText(new RegExp(`^(${WORDS.join('|')})$`, 'i')).allInnerTexts();
  for (const word of asked) {
    await page.getByRole('button', { name: String(WORDS.indexOf(word.toLowerCase())), exact: true }).click();
  }
}
