import { LEVELS } from '../../art/levels';
import { shade } from '../../art/style';
import type { ContentConfigRecord, NamedLevelRecord } from '../../contract/contentConfig';
import type { LanguageRecord } from '../../contract/locales';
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

const language = (code: string, flag: string, title: string): LanguageRecord => ({
  code,
  flag,
  title,
  soundAvailable: hasVoice(code),
  enabled: true,
});

export const LANGUAGES: LanguageRecord[] = [
  language('en', 'us', 'English'),
  language('ru', 'ru', 'Русский'),
  language('de', 'de', 'Deutsch'),
  language('uk', 'ua', 'Українська'),
  language('cs', 'cz', 'Čeština'),
  language('pl', 'pl', 'Polski'),
  language('tr', 'tr', 'Türkçe'),
  language('pt-br', 'br', 'Português (Brasil)'),
  language('es-mx', 'mx', 'Español (México)'),
  language('zh-cn', 'cn', '简体中文'),
  language('fr', 'fr', 'Français'),
  language('it', 'it', 'Italiano'),
];
