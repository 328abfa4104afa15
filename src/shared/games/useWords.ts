import { useTranslation } from '#/core/language/i18n';
import type { Locale } from '#/translations/locales';

export type WordTable<Word extends string> = Record<Locale, Record<Word, string>>;

/**
 * Gives the names that screen readers say for what a game only draws. They are loaded with the game and aren't among
 * the app's translations, as those are loaded at every start.
 */
export function useWords<Word extends string>(table: WordTable<Word>): (word: Word) => string {
  const { i18n } = useTranslation();
  const words = table[i18n.language as Locale] ?? table.en;
  return word => words[word];
}
