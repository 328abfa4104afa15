import { LEVELS } from '../../art/levels';
import { shade } from '../../art/style';
import type { ContentConfigRecord, NamedLevelRecord } from '../../contract/contentConfig';
import { type LanguageRecord, LOCALES, type LocaleCode } from '../../contract/locales';
import { COMPLEXITY_IDS, GRADES_BY_TARGET_LESSON } from '../../contract/targetLessons';
import { hasVoice } from '../puzzles';

/** Leagues are called after the signs on their badges. */
const NAMES = [
  'Clover',
  'Tulip',
  'Fish',
  'Sailboat',
  'Kite',
  'Butterfly',
  'Unicorn',
  'Rocket',
  'Lion',
  'Castle',
  'Planet',
  'Crown',
];

const namedLevels: NamedLevelRecord[] = LEVELS.map(({ level, color }, index) => ({
  level,
  name: NAMES[index],
  backgroundColor: color,
  borderColor: shade(color, -0.2),
  cardColor: shade(color, 0.4),
  icon: `/media/leagues/${level}.svg`,
}));

export const CONTENT_CONFIG: ContentConfigRecord = {
  revision: '1',
  levels: { starsPerLevel: 450, namedLevels },
  targetLessons: Object.fromEntries(
    Object.entries(GRADES_BY_TARGET_LESSON).map(([level, grades]) => [
      level,
      { excludeForLocales: [], grades: [...grades], complexities: [...COMPLEXITY_IDS] },
    ]),
  ),
};

/** The level that these stars have reached. */
export const getLevel = (stars: number) => Math.min(100, Math.floor(stars / CONTENT_CONFIG.levels.starsPerLevel) + 1);

/** A language's own name, and the country whose flag stands beside it. */
const NAMES_AND_FLAGS: Record<LocaleCode, [title: string, flag: string]> = {
  en: ['English', 'us'],
  ru: ['Русский', 'ru'],
  de: ['Deutsch', 'de'],
  uk: ['Українська', 'ua'],
  cs: ['Čeština', 'cz'],
  pl: ['Polski', 'pl'],
  tr: ['Türkçe', 'tr'],
  'pt-br': ['Português (Brasil)', 'br'],
  'es-mx': ['Español (México)', 'mx'],
  'zh-cn': ['简体中文', 'cn'],
  fr: ['Français', 'fr'],
  it: ['Italiano', 'it'],
};

export const LANGUAGES: LanguageRecord[] = LOCALES.map(code => {
  const [title, flag] = NAMES_AND_FLAGS[code];
  return { code, flag, title, soundAvailable: hasVoice(code), enabled: true };
});
