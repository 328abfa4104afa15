import { cs } from './cs';
import { de } from './de';
import { en } from './en';
import { esMx } from './es-mx';
import { fr } from './fr';
import { it } from './it';
import type { Locale } from './locales';
import { pl } from './pl';
import { ptBr } from './pt-br';
import { ru } from './ru';
import type { Translations } from './Translations';
import { tr } from './tr';
import { uk } from './uk';
import { zhCn } from './zh-cn';

/** The installed app carries every language, so that a change of language works without a network. */
export const bundledTables: Record<Locale, Translations> = {
  en,
  ru,
  de,
  uk,
  cs,
  pl,
  tr,
  'pt-br': ptBr,
  'es-mx': esMx,
  'zh-cn': zhCn,
  fr,
  it,
};

export async function loadTables(locale: Locale): Promise<Translations> {
  return bundledTables[locale];
}
