import { LOCALES, type LocaleCode } from '#contract/locales';

export type Locale = LocaleCode;

/** Every language the app speaks, in the order in which lists show them. */
export const AVAILABLE_LOCALES: readonly Locale[] = LOCALES;

export function isAvailableLocale(code: string): code is Locale {
  return AVAILABLE_LOCALES.includes(code as Locale);
}
