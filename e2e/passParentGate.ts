import type { FrameLocator, Page } from '@playwright/test';

/** The app, alone or in the frame of the stage. */
export type View = Page | FrameLocator;

const WORDS = ['zero', 'one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine'];

/** The digits that the gate asks for in words. */
export async function readGate(page: View): Promise<number[]> {
  await page.getByText('Enter digits:').waitFor();
  const asked = await page.getByText(new RegExp(`^(${WORDS.join('|')})$`, 'i')).allInnerTexts();
  return asked.map(word => WORDS.indexOf(word.toLowerCase()));
}

export async function passParentGate(page: View): Promise<void> {
  await typeDigits(page, await readGate(page));
}

export async function typeDigits(page: View, digits: number[]): Promise<void> {
  for (const digit of digits) await page.getByRole('button', { name: String(digit), exact: true }).click();
}
