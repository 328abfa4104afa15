import type { Locale } from '#/translations/locales';

type ChooseForm = (count: number) => number;

const isOne: ChooseForm = count => (count === 1 ? 0 : 1);
const isUpToOne: ChooseForm = count => (count > 1 ? 1 : 0);
/** 2, 3, 4, 22, 23 ..., but not 12, 13 and 14. */
const endsLikeAFew = (count: number) => count % 10 >= 2 && count % 10 <= 4 && (count % 100 < 10 || count % 100 >= 20);
const byLastDigit: ChooseForm = count => {
  if (count % 10 === 1 && count % 100 !== 11) return 0;
  return endsLikeAFew(count) ? 1 : 2;
};

const RULES: Record<Locale, ChooseForm> = {
  en: isOne,
  de: isOne,
  it: isOne,
  'es-mx': isOne,
  fr: isUpToOne,
  tr: isUpToOne,
  'pt-br': isUpToOne,
  ru: byLastDigit,
  uk: byLastDigit,
  // The Chinese tables hold three forms, as the Russian ones do.
  'zh-cn': byLastDigit,
  cs: count => (count === 1 ? 0 : count >= 2 && count <= 4 ? 1 : 2),
  pl: count => (count === 1 ? 0 : endsLikeAFew(count) ? 1 : 2),
};

/**
 * Numbers the plural forms of a text in every language: "minutes_0", "minutes_1", "minutes_2". By itself the library
 * names them "minutes_one", "minutes_few" and so on, and finds the name by `Intl.PluralRules`, which phones don't have.
 */
export const pluralForms = {
  type: 'i18nFormat',
  addLookupKeys(keys: string[], key: string, locale: Locale, _namespace: string, { count }: { count?: number }): void {
    if (count !== undefined) keys.push(`${key}_${RULES[locale](count)}`);
  },
} as const;
