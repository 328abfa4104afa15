/** Every language the app speaks, in the order in which lists show them. */
export const AVAILABLE_LOCALES = [
  'en',
  'ru',
  'de',
  'uk',
  'cs',
  'pl',
  'tr',
  'pt-br',
  'es-mx',
  'zh-cn',
  'fr',
  'it',
] as const;

export type Locale = (typeof AVAILABLE_LOCALES)[number];

export function isAvailableLocale(code: string): code is Locale {
  return (AVAILABLE_LOCALES as readonly string[]).includes(code);
}
