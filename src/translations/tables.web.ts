import { en } from './en';
import type { Locale } from './locales';
import type { Translations } from './Translations';

/** A browser fetches only the languages it shows; English comes along for texts that another language lacks. */
export const bundledTables = { en };

const loaders: Record<Locale, () => Promise<Translations>> = {
  en: async () => en,
  ru: async () => (await import('./ru')).ru,
  de: async () => (await import('./de')).de,
  uk: async () => (await import('./uk')).uk,
  cs: async () => (await import('./cs')).cs,
  pl: async () => (await import('./pl')).pl,
  tr: async () => (await import('./tr')).tr,
  'pt-br': async () => (await import('./pt-br')).ptBr,
  'es-mx': async () => (await import('./es-mx')).esMx,
  'zh-cn': async () => (await import('./zh-cn')).zhCn,
  fr: async () => (await import('./fr')).fr,
  it: async () => (await import('./it')).it,
};

export function loadTables(locale: Locale): Promise<Translations> {
  return loaders[locale]();
}
