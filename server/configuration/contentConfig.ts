import type { ContentConfigRecord, NamedLevelRecord, RatingSettingsRecord } from '../../contract/contentConfig';
import { FIRST_CUP_CARD_ID } from '../../contract/ids';
import type { LanguageRecord } from '../../contract/locales';
import { COMPLEXITY_IDS, GRADES_BY_TARGET_LESSON } from '../../contract/targetLessons';
import { hasVoice } from '../puzzles';

/** Level, name, background, border and card colour of each league. */
const LEAGUES: [level: number, name: string, background: string, border: string, card: string][] = [
  [1, 'Sprout', '#DFF5D8', '#7CC767', '#F1FBED'],
  [6, 'Ladybird', '#FFE1DC', '#F0705C', '#FFF2F0'],
  [11, 'Snail', '#FBE8CC', '#E2A04A', '#FEF6EA'],
  [21, 'Hedgehog', '#EBDDD0', '#A87B55', '#F7F0EA'],
  [31, 'Frog', '#D5F2DA', '#3FAE5A', '#EDFAEF'],
  [41, 'Fish', '#D3EEFA', '#3BA7D6', '#ECF8FD'],
  [51, 'Fox', '#FFE3CC', '#F08A36', '#FFF3E8'],
  [61, 'Owl', '#E5DDF7', '#8A6BD1', '#F4F0FC'],
  [71, 'Dolphin', '#D4E3FB', '#4A7FDB', '#ECF2FE'],
  [81, 'Lion', '#FFF0C2', '#E8B422', '#FFF9E5'],
  [91, 'Whale', '#D9E0EE', '#5A6E9C', '#EFF2F8'],
  [100, 'Star', '#FFE9F3', '#EE6FA6', '#FFF5F9'],
];

const namedLevels: NamedLevelRecord[] = LEAGUES.map(([level, name, backgroundColor, borderColor, cardColor]) => ({
  level,
  name,
  backgroundColor,
  borderColor,
  cardColor,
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

export const RATING_SETTINGS: RatingSettingsRecord = {
  seasons: { current: { rewards: [{ type: 'cup', params: { id: FIRST_CUP_CARD_ID } }] } },
};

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
