import { useTranslation } from '#/core/language/i18n';
import type { Locale } from '#/translations/locales';

export type WordTable<Word extends string> = Record<Locale, Record<Word, string>>;

/**
 * Names what a game only shows, for those who hear what others see. Its words come with the game: the app's own tables
 * come with every start.
 */
export function useWords<Word extends string>(table: WordTable<Word>): (word: Word) => string {
  const { i18n } = useTranslation();
  const words = table[i18n.language as Locale] ?? table.en;
  return word => words[word];
}
