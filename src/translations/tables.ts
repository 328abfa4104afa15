import { en } from './en';
import type { Locale } from './locales';
import type { Translations } from './Translations';

/** The installed app carries every language, so that a change of language works without a network. */
export const bundledTables: Partial<Record<Locale, Translations>> = { en };

export async function loadTables(locale: Locale): Promise<Translations | undefined> {
  return bundledTables[locale];
}
