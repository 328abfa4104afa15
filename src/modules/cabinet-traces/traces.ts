import type { ImageRequireSource } from 'react-native';
import { Animation } from '#/core/content/Animation';
import type { OpenSource } from '#/shared/AssetsService';
import type { TraceBrush } from '#contract/pageMessages';
import { TRACING_CLIPS } from '#contract/rewardClips';
import { DIGITS, SHAPES } from './figures';
import { drawCaption } from './letters/lettering';
import { PICTURES } from './letters/pictures';
import { LETTER_VOICES } from './letters/voices';
import { LETTER_WORDS, type LetterLocale } from './letters/words';
import { EXTRA_LETTER, getLetterTheme, THEMES, type Theme } from './themes';

/**
 * A letter has recordings in the language of its alphabet. Shapes and digits are named in the app's language, by one of
 * the lines of its voices.
 */
export type TraceSound = { recording: OpenSource } | { map: 'shapesSounds' | 'digitsSounds'; line: string };

/** One shape, digit or letter to trace. */
export interface TraceItem {
  /** Unique in its list, and the name of the figure on the tracing page. */
  name: string;
  image: ImageRequireSource;
  background: string;
  /** The child's ink, and the guide below it. */
  userBrush: TraceBrush;
  placeholderBrush: TraceBrush;
  intro: { sound: TraceSound };
  /** The reward: a clip, under the word that the letter begins. */
  result: { animation: Animation; sound: TraceSound; textImage?: string };
}

declare module '#/core/navigation/routeParams' {
  interface ModuleRecords {
    TraceItem: TraceItem;
  }
}

const ALPHABETS = {
  smallLetters: ['en', 'es-mx'],
  capitalLetters: ['en', 'es-mx', 'de'],
} satisfies Record<string, LetterLocale[]>;

/** Reward clips in the order of each alphabet: small letters and capitals share theirs. */
const LETTER_CLIPS: Readonly<Record<LetterLocale, string>> = {
  en: '130 131 132 133 134 135 136 137 138 139 140 141 142 143 144 145 146 147 148 149 150 151 152 153 154 155',
  'es-mx':
    '204 205 206 207 208 209 132 211 212 139 214 215 142 143 220 218 131 221 136 148 149 225 226 227 228 229 230',
  de: '130 131 233 140 134 135 136 133 212 234 132 235 236 137 144 237 238 239 148 149 152 240 227 228 154 230',
};

const CONTENT_IDS = new Map(TRACING_CLIPS.map(({ id, encodeId }) => [id, encodeId]));
const toAnimation = (id: number) => new Animation({ id, encodedId: CONTENT_IDS.get(id) });

const toLook = ({ background, ink, guide }: Theme, size: number) => ({
  background,
  userBrush: { size, color: ink, dashed: false },
  placeholderBrush: { size, color: guide, dashed: false },
});

const buildFigures = (type: 'shapes' | 'digits', rows: typeof SHAPES): TraceItem[] =>
  rows.map(([name, theme, clip]) => {
    const sound = { map: `${type}Sounds`, line: name } as const;
    return {
      name,
      image: PICTURES[type][name],
      ...toLook(THEMES[theme], 36),
      intro: { sound },
      result: { animation: toAnimation(clip), sound },
    };
  });

function buildLetters(type: keyof typeof ALPHABETS, locale: LetterLocale): TraceItem[] {
  const isSmall = type === 'smallLetters';
  const clips = LETTER_CLIPS[locale].split(' ').map(Number);
  return Object.entries(LETTER_WORDS[locale]).map(([letter, word], index) => {
    const name = isSmall ? letter.toLowerCase() : letter;
    const theme = getLetterTheme(letter);
    const [intro, phrase] = LETTER_VOICES[locale][letter];
    const size = letter === EXTRA_LETTER ? (isSmall ? 42 : 40) : isSmall ? 34 : 42;
    return {
      name,
      image: PICTURES[type][name],
      ...toLook(theme, size),
      intro: { sound: { recording: intro } },
      result: {
        animation: toAnimation(clips[index]),
        sound: { recording: phrase },
        textImage: drawCaption(isSmall ? word : word[0].toUpperCase() + word.slice(1), theme.initial),
      },
    };
  });
}

/** The figures of a type, in the order of play. For letters `locale` names the alphabet. */
export function getTraces(type: string, locale = 'en'): readonly TraceItem[] {
  if (type === 'shapes') return buildFigures(type, SHAPES);
  if (type === 'digits') return buildFigures(type, DIGITS);
  if (type !== 'smallLetters' && type !== 'capitalLetters') return [];
  const alphabet = ALPHABETS[type].find(known => known === locale);
  return alphabet ? buildLetters(type, alphabet) : [];
}

/** The next figure of the list; undefined after the last. */
export function findNextTrace({ name }: TraceItem, type: string, locale?: string): TraceItem | undefined {
  const traces = getTraces(type, locale);
  const place = traces.findIndex(trace => trace.name === name);
  return place < 0 ? undefined : traces[place + 1];
}
