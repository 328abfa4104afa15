/**
 * Speaks all voice lines: `npx tsx tools/sound/speak.ts [locale ...]`. Lines whose text hasn't changed are left alone.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { getRecordings } from '../../server/puzzles/recordings';
import { getSceneQuestions } from '../../server/training/sceneProblems';
import { nameTrace } from '../../src/modules/cabinet-traces/nameTrace';
import { encode, findRecordings, inTurns, ROOT } from './sounds';
import { speakAloud, WORKSHOP } from './speakers';
import { de } from './voices/de';
import { en } from './voices/en';
import { esMx } from './voices/es-mx';
import { fr } from './voices/fr';
import { listLetterLines } from './voices/letters';
import { pl } from './voices/pl';
import { ptBr } from './voices/pt-br';
import { ru } from './voices/ru';
import { uk } from './voices/uk';
import type { VoiceTable } from './voices/VoiceTable';
import { zhCn } from './voices/zh-cn';

const TABLES: Record<string, VoiceTable> = { en, de, 'es-mx': esMx, fr, pl, 'pt-br': ptBr, ru, uk, 'zh-cn': zhCn };

/** Languages in which the app speaks only a few lines. */
const FEW_LINES: Record<string, Pick<VoiceTable, 'solvePrevious' | 'present' | 'mentor'>> = {
  tr: {
    solvePrevious: 'Bütün bulmacaları çöz, yeni bir dünya açılsın!',
    present: 'Bulmacaları çöz ve hediyeler kazan!',
    mentor: { onboardingBromli: 'Merhaba! Ben Bromli. Haydi birlikte bulmaca çözelim!' },
  },
  cs: { mentor: { onboardingBromli: 'Ahoj! Já jsem Bromli. Pojďme spolu řešit hádanky!' } },
  it: {},
};

interface Line {
  locale: string;
  text: string;
  file: string;
  /** It is heard together with others, in one sentence. */
  isPiece?: boolean;
}

/** A part of each recording's title. Change it when the voices sound different: all lines are then spoken anew. */
const EDITION = 'c';

/** Seconds of silence behind a piece. Sums are told one by one, each in one breath. */
const getPause = (piece: string) => (piece.endsWith('.') ? 0.25 : /[:：]$/.test(piece) ? 0.2 : 0);

async function speak({ locale, text, file, isPiece = false }: Line, folder: string): Promise<boolean> {
  const [known] = findRecordings(file);
  if (known?.edition === EDITION && known.text === text) return false;
  const { wave, filters } = await speakAloud(locale, text, join(folder, Math.random().toString(36).slice(2)), isPiece);
  const pause = isPiece ? getPause(text) : 0.08;
  const title = `${EDITION}: ${text}`;
  await encode(wave, file, { filters: `${filters},apad=pad_dur=${pause}`, isSpeech: true, isPiece, title });
  return true;
}

/** Speaks the pieces of sums, which lie end to end in one file. Returns how many had to be spoken. */
async function speakPieces(locale: string, folder: string): Promise<number> {
  const target = `server/puzzles/pieces/${locale}.mp3`;
  const known = new Map(
    findRecordings(target).flatMap(({ edition, text, file }) => (edition === EDITION ? [[text, file]] : [])),
  );
  const pieces = [...getRecordings(locale).pieces];
  const lines = pieces.map((text, at) => ({ locale, text, file: join(folder, `${locale}${at}.mp3`), isPiece: true }));
  const missing = lines.filter(({ text }) => !known.has(text));
  await inTurns(missing, async line => {
    await speak(line, folder);
  });
  writeFileSync(
    join(ROOT, target),
    Buffer.concat(lines.map(({ text, file }) => known.get(text) ?? readFileSync(file))),
  );
  return missing.length;
}

/** The text that is spoken in a file, by the file's name. */
function findText(locale: string, table: VoiceTable, file: string): string | undefined {
  const name = basename(file).replace(/(@opt)?\.mp3$/, '');
  if (file.includes('/digits/')) return table.digits[Number(name)];
  if (file.includes('/shapes/')) return nameTrace(name, locale);
  const [, kind, number] = /^(compliment|encouragement)-(\d+)$/.exec(name) ?? [];
  if (kind === 'compliment') return table.compliments[Number(number) - 1];
  if (kind === 'encouragement') {
    // The second set starts again at 1 where the language has more lines than the first set takes.
    const again = file.includes('/abSounds/') && Number(number) <= 5 ? 5 : 0;
    return table.encouragements[Number(number) - 1 + again];
  }
  return table.cabinet[name] ?? table.collections[name];
}

async function listLines(locales: string[]): Promise<Line[]> {
  const { voiceLines } = await import('../voiceTables.mjs');
  const lines: Line[] = [];
  const add = (locale: string, text: string | undefined, file: string) => {
    if (!text) throw new Error(`Nothing is written for ${file}`);
    lines.push({ locale, text, file });
  };
  for (const locale of locales) {
    const table = TABLES[locale];
    if (table)
      for (const { file } of voiceLines(locale) as { file: string }[]) add(locale, findText(locale, table, file), file);
    for (const [text, id] of getSceneQuestions(locale)) add(locale, text, `server/training/voices/${locale}/${id}.mp3`);
    for (const [text, name] of getRecordings(locale).sentences)
      add(locale, text, `server/puzzles/voices/${locale}/${name}.mp3`);
  }
  for (const { locale, text, file } of listLetterLines()) if (locales.includes(locale)) add(locale, text, file);
  const dashboard = 'src/modules/cabinet-dashboard/components';
  for (const locale of locales) {
    const { solvePrevious, colouring, present, mentor = {} }: Partial<VoiceTable> = TABLES[locale] ?? FEW_LINES[locale];
    const own: [string | undefined, string][] = [
      [
        solvePrevious,
        `${dashboard}/dashboard/logic-three-bg/assets/sounds/solve_prev_to_open_world_${locale.replace('-', '_')}.mp3`,
      ],
      [colouring, `${dashboard}/rewards/assets/voices/coloring/${locale.toUpperCase()}@opt.mp3`],
      [present, `${dashboard}/rewards/assets/voices/present/${locale.toUpperCase()}@opt.mp3`],
      ...Object.entries(mentor).map(([clip, text]): [string, string] => [
        text,
        `src/shared/mentor/assets/voiceover/${locale}/${clip}@opt.mp3`,
      ]),
    ];
    for (const [text, file] of own) if (text) add(locale, text, file);
  }
  return lines;
}

async function main(): Promise<void> {
  const words = process.argv.slice(2);
  const locales = words.length ? words : [...Object.keys(TABLES), ...Object.keys(FEW_LINES)];
  const lines = await listLines(locales);
  const folder = mkdtempSync(join(WORKSHOP, 'voices-'));
  let spoken = 0;
  await inTurns(lines, async line => {
    if (await speak(line, folder)) spoken++;
  });
  for (const locale of locales) spoken += await speakPieces(locale, folder);
  rmSync(folder, { recursive: true });
  console.log(`${spoken} lines spoken`);
}

void main();
