/** Writes when the mascot's mouth takes which shape: `npx tsx tools/sound/lipSync.ts`, after the lines were spoken. */
import { readdirSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { findRecordings, getSeconds, ROOT, run } from './sounds';

const FOLDER = 'src/shared/mentor/assets/voiceover';

/** The second at which a sound begins, and the sound. */
type Mark = [offset: number, phoneme: string];

/** Sounds for which the mouth takes the shape of another one. */
const ALIKE: Record<string, string> = {
  rʲ: 'r',
  r̝: 'r',
  tʃʲ: 't͡ʃʲ',
  ja: 'a',
  øː: 'ø',
  oɪ: 'o',
  eʊ: 'e',
  iʊ: 'i',
  ɐ̃: 'ɐ',
  ũ: 'u',
  ɑː: 'ɑ',
  ɑːɹ: 'ɑ',
  ɔː: 'ɔ',
  oːɹ: 'o',
  oʊ: 'o',
  ʊɹ: 'ʊ',
  ɪɹ: 'ɪ',
  iə: 'i',
  eɪ: 'e',
  aɪ: 'a',
  aʊ: 'a',
  ɚ: 'ə',
  ɜː: 'ə',
  əl: 'l',
};

/** How `espeak-ng` calls the languages. */
const READERS: Record<string, string> = { en: 'en-us', 'es-mx': 'es-419', fr: 'fr-fr', 'zh-cn': 'cmn-latn-pinyin' };

/** The sounds of each clause, in order. */
async function listSounds(text: string, locale: string): Promise<string[][]> {
  const { stdout } = await run('espeak-ng', ['-v', READERS[locale] ?? locale, '-q', '--ipa', '--sep=_', text]);
  const plain = (sound: string) => sound.replace(/[ˈˌ"]/g, '').replace(/^ɭʲ?$/, 'l');
  return stdout
    .trim()
    .split('\n')
    .map(clause =>
      clause
        .trim()
        .split(/[\s_]+/)
        .map(plain)
        .filter(Boolean),
    );
}

/** The stretches in which the voice speaks, in seconds: one for each clause. */
async function findSpeech(path: string, clauses: number): Promise<[start: number, end: number][]> {
  const seconds = await getSeconds(path);
  const { stderr } = await run('ffmpeg', ['-i', path, '-af', 'silencedetect=n=-38dB:d=0.09', '-f', 'null', '-']);
  const times = (name: string) =>
    [...stderr.matchAll(new RegExp(`silence_${name}: ([\\d.]+)`, 'g'))].map(found => Number(found[1]));
  const [starts, ends] = [times('start'), times('end')];
  const end = starts.at(-1)! > seconds - 0.3 ? starts.pop()! : seconds;
  const pauses = starts
    .map((start, i) => [start, ends[i]] as const)
    .filter(([start]) => start > 0.05)
    .sort((a, b) => b[1] - b[0] - (a[1] - a[0]))
    .slice(0, clauses - 1)
    .sort((a, b) => a[0] - b[0]);
  const edges = [0, ...pauses.flat(), end];
  return Array.from({ length: edges.length / 2 }, (_, i) => [edges[2 * i], edges[2 * i + 1]]);
}

const isVowel = (sound: string) => /[aeiouyæøœɐɑɒɔəɛɪʊʌɨɯ]/.test(sound);

/** Spreads the sounds of each clause over its stretch of the recording. Vowels take longer than the rest. */
async function mark(text: string, locale: string, path: string): Promise<Mark[]> {
  const clauses = await listSounds(text, locale);
  const speech = await findSpeech(path, clauses.length);
  const stretches = speech.length === clauses.length ? clauses : [clauses.flat()];
  const places = speech.length === clauses.length ? speech : [[speech[0][0], speech.at(-1)![1]]];
  return stretches.flatMap((sounds, i) => {
    const [start, end] = places[i];
    const lengths = sounds.map(sound => (isVowel(sound) ? 1.5 : 1));
    const unit = (end - start) / lengths.reduce((sum, length) => sum + length, 0);
    let at = start;
    return sounds.map((sound, place): Mark => {
      const begin = at;
      at += lengths[place] * unit;
      return [begin, ALIKE[sound] ?? sound];
    });
  });
}

async function main(): Promise<void> {
  const table: Record<string, Record<string, Mark[]>> = {};
  for (const locale of readdirSync(join(ROOT, FOLDER)).filter(name => !name.includes('.'))) {
    table[locale] = {};
    for (const file of readdirSync(join(ROOT, FOLDER, locale)).sort()) {
      const path = join(FOLDER, locale, file);
      const marks = await mark(findRecordings(path)[0].text, locale, join(ROOT, path));
      let last = 0;
      table[locale][basename(file, '@opt.mp3')] = marks.flatMap(([offset, phoneme]): Mark[] => {
        const time = Math.max(0.05, Math.round(offset * 100) / 100);
        if (time - last < 0.03) return [];
        last = time;
        return [[time, phoneme]];
      });
    }
  }
  writeFileSync(join(ROOT, FOLDER, 'phonemes.json'), `${JSON.stringify(table).replace(/(\]\],)/g, '$1\n')}\n`);
  console.log(Object.keys(table).join(' '));
}

void main();
