/** Writes when the mascot's mouth takes which shape: `npx tsx tools/sound/lipSync.ts`, after the lines were spoken. */
import { existsSync, readdirSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { ROOT, readTitle, run } from './sounds';
import { ENGLISH_VOICE, VOICES } from './voiceSettings';

const FOLDER = 'src/shared/mentor/assets/voiceover';

/** Seconds from the start of the clip, and the sound that begins there. */
type Mark = [offset: number, phoneme: string];

const ENGLISH: Record<string, string> = Object.fromEntries(
  'aa:ɑ ae:æ ah:ʌ ao:ɔ aw:a ax:ə ay:a b:b ch:tʃ d:d dh:ð eh:ɛ er:ə ey:e f:f g:ɡ hh:h ih:ɪ iy:i jh:dʒ k:k l:l m:m n:n ng:ŋ ow:o oy:ɔ p:p r:ɹ s:s sh:ʃ t:t th:θ uh:ʊ uw:u v:v w:w y:j z:z zh:ʒ'
    .split(' ')
    .map(pair => pair.split(':')),
);

/** The English voice says itself when each sound ends. */
async function markEnglish(text: string): Promise<Mark[]> {
  const { stdout } = await run('flite', [...ENGLISH_VOICE, '-psdur', '-t', text, '-o', 'none']);
  const sounds = stdout
    .trim()
    .split(/\s+/)
    .map(word => word.split(':'));
  const silence = Number(sounds[0][1]);
  return sounds
    .slice(1)
    .flatMap(([name], i): Mark[] => (ENGLISH[name] ? [[Number(sounds[i][1]) - silence, ENGLISH[name]]] : []));
}

/** Sounds that the mouth shows as another one. */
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
};

/** The other voices only say which sounds they make; vowels take longer than the rest. */
async function markOther(text: string, locale: string, seconds: number): Promise<Mark[]> {
  const { stdout } = await run('espeak-ng', ['-v', VOICES[locale], '-q', '--ipa', '--sep=_', text]);
  const sounds = stdout
    .trim()
    .split('\n')
    .flatMap(sentence => [...sentence.trim().split(/[\s_]+/), '']);
  const plain = sounds.map(sound => sound.replace(/[ˈˌ]/g, '').replace(/^ɭʲ?$/, 'l').replace(/"/g, ''));
  const lengths = plain.map(sound => (!sound ? 2.4 : /[aeiouyæøœɐɑɒɔəɛɪʊʌɨɯ]/.test(sound) ? 1.5 : 1));
  const unit = seconds / lengths.reduce((sum, length) => sum + length, 0);
  let at = 0;
  return plain.flatMap((sound, i): Mark[] => {
    const start = at;
    at += lengths[i] * unit;
    return sound ? [[start, ALIKE[sound] ?? sound]] : [];
  });
}

async function main(): Promise<void> {
  const table: Record<string, Record<string, Mark[]>> = {};
  for (const locale of readdirSync(join(ROOT, FOLDER)).filter(name => !name.includes('.'))) {
    table[locale] = {};
    for (const file of readdirSync(join(ROOT, FOLDER, locale)).sort()) {
      const path = join(FOLDER, locale, file);
      const text = (await readTitle(path)).replace(/^\w+: /, '');
      const { stdout } = await run('ffprobe', [
        '-v',
        'error',
        '-show_entries',
        'format=duration',
        '-of',
        'default=nw=1:nk=1',
        join(ROOT, path),
      ]);
      const marks = locale === 'en' ? await markEnglish(text) : await markOther(text, locale, Number(stdout) - 0.12);
      let last = 0;
      table[locale][basename(file, '@opt.mp3')] = marks.flatMap(([offset, phoneme]): Mark[] => {
        const time = Math.max(0.05, Math.round(offset * 100) / 100);
        if (time - last < 0.03) return [];
        last = time;
        return [[time, phoneme]];
      });
    }
  }
  const target = join(ROOT, FOLDER, 'phonemes.json');
  writeFileSync(target, `${JSON.stringify(table).replace(/(\]\],)/g, '$1\n')}\n`);
  console.log(existsSync(target), Object.keys(table).join(' '));
}

void main();
