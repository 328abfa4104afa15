import { useTranslation } from '#/core/language/i18n';
import { BLANK_PAD_ID } from '#/core/launchers/ThemeService';
import type { Locale } from '#/translations/locales';

const BLANK_SHEET: Record<Locale, string> = {
  en: 'Blank sheet',
  ru: 'Чистый лист',
  de: 'Leeres Blatt',
  uk: 'Чистий аркуш',
  cs: 'Prázdný list',
  pl: 'Czysta kartka',
  tr: 'Boş sayfa',
  'pt-br': 'Folha em branco',
  'es-mx': 'Hoja en blanco',
  'zh-cn': '空白画纸',
  fr: 'Feuille blanche',
  it: 'Foglio bianco',
};

/** The name of a colouring page, for screen readers and for the file of a saved drawing. */
export function usePageName(id: number | string): string {
  const { t, i18n } = useTranslation();
  const page = Number(id);
  return page === BLANK_PAD_ID ? BLANK_SHEET[i18n.language as Locale] : `${t('course:dashboardV3.art')} ${page}`;
}
