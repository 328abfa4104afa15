import i18next, { type i18n as Library } from 'i18next';
import { initReactI18next, useTranslation as useLibraryTranslation } from 'react-i18next';
import { getSystemLocale } from '#/platform/deviceInfo';
import { setPageLanguage } from '#/platform/pageLanguage';
import { AVAILABLE_LOCALES, isAvailableLocale, type Locale } from '#/translations/locales';
import type { TextKey, Translations } from '#/translations/Translations';
import { bundledTables, loadTables } from '#/translations/tables';
import { isCnApp } from '../config/editions';
import { syncStorage } from '../storage/syncStorage';
import { pluralForms } from './pluralForms';

/** `count` chooses the plural form; every value fills the placeholder of its name. */
export type TextValues = { count?: number; [name: string]: string | number | undefined };

export type Translate = (key: TextKey, values?: TextValues) => string;

const NAMESPACES: (keyof Translations)[] = [
  'start',
  'cabinet',
  'settings',
  'training',
  'personal',
  'course',
  'shared',
  'glade',
];

/** Portuguese, Spanish and Chinese have one table each, which serves devices of all countries. */
const LOCALE_BY_LANGUAGE: Record<string, Locale> = { pt: 'pt-br', es: 'es-mx', zh: 'zh-cn' };

/** The language of a first start: the device's own when the app speaks it. */
export function getLng(): Locale {
  if (isCnApp) return 'zh-cn';
  const language = getSystemLocale().slice(0, 2).toLowerCase();
  const locale = LOCALE_BY_LANGUAGE[language] ?? language;
  return isAvailableLocale(locale) ? locale : 'en';
}

/** The chosen language, if there is one. It must be known at once: styles choose their font by it before the splash. */
function getStartLocale(): Locale {
  const chosen = syncStorage.getItem('userLocale');
  return chosen && isAvailableLocale(chosen) ? chosen : getLng();
}

const library: Library = i18next.createInstance();
library.on('languageChanged', setPageLanguage);

library
  .use(initReactI18next)
  .use(pluralForms)
  .init({
    resources: bundledTables,
    lng: getStartLocale(),
    fallbackLng: 'en',
    supportedLngs: AVAILABLE_LOCALES,
    load: 'currentOnly',
    lowerCaseLng: true,
    ns: NAMESPACES,
    // Texts are drawn natively: a course called "Cats & dogs" must not read "Cats &amp; dogs".
    interpolation: { escapeValue: false },
    react: { bindI18nStore: 'added' },
    initAsync: false,
  });

/** The one translation instance. Outside of components use `i18n.t`; components take `t` from `useTranslation`. */
export const i18n = library as unknown as Omit<Library, 't'> & { t: Translate; language: Locale };

/** Gives `t` and draws the component again when the language changes. */
export const useTranslation = useLibraryTranslation as unknown as () => { t: Translate; i18n: typeof i18n };

/** Brings in the texts of a language that isn't there yet. */
export async function loadLanguage(locale: Locale): Promise<void> {
  if (library.hasResourceBundle(locale, 'start')) return;
  const tables = await loadTables(locale);
  for (const namespace of NAMESPACES) library.addResourceBundle(locale, namespace, tables[namespace]);
}

/** Settles when the texts of the start language are loaded. Until then, in browsers only, texts are English. */
export const startLanguageLoaded: Promise<void> = loadLanguage(i18n.language).catch(() => {
  // The texts stay English. The next change of language loads them again.
});
