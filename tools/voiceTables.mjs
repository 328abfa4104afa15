/**
 * Writes one table of spoken lines a language, `src/shared/sounds/voices/<locale>.ts`, from the lists below. Run by
 * hand after a change: `node tools/voiceTables.mjs`. `tools/sound/speak.ts` then makes the recordings.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { fileURLToPath } from 'node:url';

/**
 * Taken from the place of this module, so the paths hold whatever folder the command is started
 * in.
 */
const ROOT = join(dirname(fileURLToPath(import.meta.url)), '..');
const TABLES = 'src/shared/sounds/voices';

const ALL = ['de', 'en', 'es-mx', 'fr', 'pl', 'pt-br', 'ru', 'uk', 'zh-cn'];
const without = (...locales) => ALL.filter(locale => !locales.includes(locale));

/** File names, and the languages that have these recordings. */
const CABINET = [
  [
    'count-and-select count-in-order create-a-character digits figures lowercase memory my-world nope-count-in-order spelling tamagotchi time-for-music uppercase',
    ALL,
  ],
  ['call-parents', without('pt-br')],
  ['new-sticker', without('pt-br', 'uk')],
  [
    'abc-adventures brain-teasers countries-and-capitals elementary-math extreme-math fantasy-world glade homelearning logic-and-math natural-world oneline smart-stories time-to-draw',
    ['de', 'en', 'pl', 'pt-br', 'ru', 'uk'],
  ],
  ['chess', ['de', 'en', 'ru']],
  ['words', ['ru']],
];
const COLLECTIONS = [
  ['chef collections dealer farmer hero-of-the-day rockstar scientist scout sherlock skater', ALL],
  ['sticker-blocked', without('pt-br', 'uk')],
];

/**
 * Both ends are included: range(1, 3) gives 1, 2, 3.
 */
const range = (from, to) => Array.from({ length: to - from + 1 }, (_, index) => from + index);
const reactions = (compliments, encouragements) => [
  ...compliments.map(number => `compliment-${number}`),
  ...encouragements.map(number => `encouragement-${number}`),
];

/**
 * The numbers are part of the file names, so the gaps in the English list, such as 5 and 10, must
 * stay: each number listed becomes a `require` in the table.
 */
const TRAINING = {
  de: reactions(range(1, 9), range(1, 7)),
  en: reactions([1, 2, 3, 4, 6, 7, 8, 9, 12, 13, 15], range(1, 8)),
  'es-mx': reactions(range(1, 9), range(1, 5)),
  fr: reactions(range(1, 8), range(1, 5)),
  pl: reactions(range(1, 7), range(1, 7)),
  'pt-br': reactions(range(1, 7), range(1, 5)),
  ru: reactions(range(1, 8), range(1, 5)),
  uk: reactions(range(1, 6), range(1, 5)),
  'zh-cn': reactions(range(1, 9), range(1, 5)),
};

/**
 * These go into a map and a folder of their own. That is why Russian can repeat encouragements 1
 * to 5 from TRAINING without a clash.
 */
const MORE_TRAINING = {
  de: reactions(range(10, 15), []),
  en: reactions(range(16, 31), range(9, 16)),
  'es-mx': reactions(range(10, 15), []),
  fr: reactions(range(9, 14), []),
  pl: reactions(range(8, 13), []),
  'pt-br': reactions(range(8, 13), []),
  ru: reactions(range(9, 14), range(1, 5)),
  uk: reactions(range(7, 18), []),
  'zh-cn': reactions(range(10, 15), []),
};

const SHAPES = 'square triangle circle rectangle ellipse pentagon rhombus star heart'.split(' ');

/**
 * Splits each list that includes the locale into names, then sorts them all together, so the order
 * of the lists above does not affect the table.
 */
const namesOf = (lists, locale) =>
  lists.flatMap(([names, locales]) => (locales.includes(locale) ? names.split(' ') : [])).sort();

/** Makes the key of a recording from its file name: heroOfTheDay from "hero-of-the-day". */
const camel = name => name.replace(/-(.)/g, (_, letter) => letter.toUpperCase());

/** All spoken lines of a language: the table and the key under which the app finds each, and its file. */
export function voiceLines(locale) {
  const lines = (map, folder, names, { prefix = '', suffix = '@opt' } = {}) =>
    names.map(name => ({ map, key: prefix + camel(String(name)), file: `${folder}/${name}${suffix}.mp3` }));
  const training = `src/modules/cabinet-training/assets/sounds/${locale}`;
  return [
    ...lines('cabinetSounds', `src/modules/cabinet/assets/sounds/${locale}`, namesOf(CABINET, locale)),
    ...lines('trainingSounds', training, TRAINING[locale]),
    ...lines('abSounds', `${training}/abSounds`, MORE_TRAINING[locale], {
      prefix: 'abSounds$',
      suffix: locale === 'fr' ? '' : '@opt',
    }),
    ...lines(
      'collectionsSounds',
      `src/modules/cabinet-collections/assets/sounds/${locale}`,
      namesOf(COLLECTIONS, locale),
    ),
    ...lines(
      'digitsSounds',
      `src/modules/cabinet-traces/sounds/digits/${locale}`,
      range(['pt-br', 'uk'].includes(locale) ? 1 : 0, 10),
    ),
    ...lines('shapesSounds', `src/modules/cabinet-traces/sounds/shapes/${locale}`, SHAPES),
  ];
}

function writeTable(locale) {
  const maps = {};
  for (const line of voiceLines(locale)) {
    // Groups the lines by map. Maps and their rows keep the order in which voiceLines returns
    // them.
    maps[line.map] ??= [];
    maps[line.map].push(line);
  }
  const folder = join(ROOT, TABLES);
  const tables = Object.entries(maps).map(([map, lines]) => {
    const rows = lines.map(({ key, file }) => {
      // Keys that are not plain identifiers need quotes. The digit 0 becomes '0', while
      // abSounds$compliment10 passes as it is, since the pattern allows $ after the first letter.
      const name = /^[a-zA-Z][\w$]*$/.test(key) ? key : `'${key}'`;
      // The path starts at the folder of the table, as `require` resolves it from there:
      // ../../../modules/cabinet/assets and so on.
      return `    ${name}: require('${relative(folder, join(ROOT, file))}'),`;
    });
    return `  ${map}: {\n${rows.join('\n')}\n  },`;
  });
  // Replaces the whole file, so changes made by hand in a table are lost at the next run.
  writeFileSync(
    join(folder, `${locale}.ts`),
    `// Written by tools/voiceTables.mjs.\nimport type { VoiceTables } from '../VoiceTables';\n\nexport const voices: VoiceTables = {\n${tables.join('\n')}\n};\n`,
  );
}

// True only when Node starts this module directly. Importing voiceLines from elsewhere therefore
// writes no files.
if (process.argv[1] === fileURLToPath(import.meta.url)) {
  mkdirSync(join(ROOT, TABLES), { recursive: true });
  for (const locale of ALL) writeTable(locale);
}
