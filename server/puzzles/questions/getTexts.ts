import type { LocaleCode } from '../../../contract/locales';
import { cs } from './cs';
import { de } from './de';
import { en, type PuzzleTexts } from './en';
import { esMx } from './es-mx';
import { fr } from './fr';
import { it } from './it';
import { pl } from './pl';
import { ptBr } from './pt-br';
import { ru } from './ru';
import { tr } from './tr';
import { uk } from './uk';
import { zhCn } from './zh-cn';

const TEXTS: Record<LocaleCode, PuzzleTexts> = {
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

export const getTexts = (locale: string): PuzzleTexts => TEXTS[locale as LocaleCode] ?? en;
