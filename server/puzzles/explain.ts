import type { Puzzle } from './Puzzle';
import { getTexts } from './questions/getTexts';

/** Puts the values into the blanks of an explanation. */
export const fill = (text: string, values: NonNullable<Puzzle['values']>): string =>
  text.replace(/\{(\w+)\}/g, (_, name) => String(values[name] ?? ''));

/** Tells why the answer to a puzzle is right. */
export function explain({ question, rule, values = {} }: Puzzle, locale: string): string {
  const texts = getTexts(locale);
  return fill(rule ? texts.rules[rule] : (texts.questions[question].explanation ?? ''), values);
}
