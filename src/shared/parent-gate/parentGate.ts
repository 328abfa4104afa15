import { i18n } from '#/core/language/i18n';

/** Digits asked for; with the last of them the answer is judged. */
export const MAX_PARENT_GATE_DIGITS_LENGTH = 3;

/** The word of each digit in the current language. */
export const DIGITS: Readonly<Record<number, () => string>> = {
  0: () => i18n.t('shared:zero'),
  1: () => i18n.t('shared:one'),
  2: () => i18n.t('shared:two'),
  3: () => i18n.t('shared:three'),
  4: () => i18n.t('shared:four'),
  5: () => i18n.t('shared:five'),
  6: () => i18n.t('shared:six'),
  7: () => i18n.t('shared:seven'),
  8: () => i18n.t('shared:eight'),
  9: () => i18n.t('shared:nine'),
};

/** Different digits in the order in which they are to be typed. */
export function generateRandomSequence(): number[] {
  const sequence: number[] = [];
  while (sequence.length < MAX_PARENT_GATE_DIGITS_LENGTH) {
    const digit = Math.floor(Math.random() * 10);
    if (!sequence.includes(digit)) sequence.push(digit);
  }
  return sequence;
}
