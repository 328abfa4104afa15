/**
 * The voices of all languages. `RHVoice-test` and `pico2wave` have voices that were trained on people; `espeak-ng`
 * speaks the languages that these two don't.
 */
import { existsSync, renameSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { getSeconds, run } from './sounds';

interface Speaker {
  tool: 'RHVoice-test' | 'pico2wave' | 'espeak-ng';
  voice: string;
  /** `pace` and `pitch` are in percent of the voice's own. */
  pace: number;
  pitch: number;
  /** Makes the speaker sound smaller, in percent: a grown man becomes a cub. */
  smaller?: number;
  /** Decibels above 3 kHz, so that s, f and t survive the small speaker of a tablet. */
  treble: number;
  /** Raises the end of a question by this many percent, for voices that let it fall. */
  lift?: number;
  /** Changes the spelling of words that the voice would say with a foreign accent. */
  spell?: (text: string) => string;
}

const SPANISH =
  'cero uno dos tres cuatro cinco seis siete ocho nueve diez once doce trece catorce quince dieciséis diecisiete ' +
  'dieciocho diecinueve veinte veintiuno veintidós veintitrés veinticuatro veinticinco veintiséis veintisiete ' +
  'veintiocho veintinueve';
const SPANISH_TENS = ['treinta', 'cuarenta', 'cincuenta', 'sesenta', 'setenta', 'ochenta', 'noventa'];

/** Numbers below 200 in words. */
function spellSpanish(value: number): string {
  if (value > 100) return `ciento ${spellSpanish(value - 100)}`;
  if (value === 100) return 'cien';
  if (value < 30) return SPANISH.split(' ')[value];
  const tens = SPANISH_TENS[Math.floor(value / 10) - 3];
  return value % 10 ? `${tens} y ${spellSpanish(value % 10)}` : tens;
}

/** In Mexico c and z sound like s, in numbers, too. A k at the end makes the voice crack, unless a comma follows. */
const spellMexican = (text: string) =>
  text
    .replace(/\d+/g, number => spellSpanish(Number(number)))
    .replace(/z|c(?=[eiéí])/g, 's')
    .replace(/Z|C(?=[eiéí])/g, 'S')
    .replace(/k$/, 'k,');

const SPEAKERS: Record<string, Speaker> = {
  cs: { tool: 'RHVoice-test', voice: 'zdenek', pace: 76, pitch: 120, smaller: 118, treble: 0 },
  de: { tool: 'pico2wave', voice: 'de-DE', pace: 88, pitch: 122, treble: 12 },
  en: { tool: 'RHVoice-test', voice: 'slt', pace: 82, pitch: 115, treble: 5, lift: 40 },
  'es-mx': { tool: 'pico2wave', voice: 'es-ES', pace: 80, pitch: 112, treble: 14, lift: 30, spell: spellMexican },
  fr: { tool: 'pico2wave', voice: 'fr-FR', pace: 82, pitch: 116, treble: 17 },
  it: { tool: 'pico2wave', voice: 'it-IT', pace: 80, pitch: 116, treble: 19 },
  pl: { tool: 'RHVoice-test', voice: 'magda', pace: 78, pitch: 108, treble: -3 },
  'pt-br': { tool: 'RHVoice-test', voice: 'Letícia-F123', pace: 76, pitch: 100, treble: 10, lift: 30 },
  ru: { tool: 'RHVoice-test', voice: 'elena', pace: 80, pitch: 106, treble: 1, lift: 30 },
  tr: { tool: 'espeak-ng', voice: 'tr+Annie', pace: 100, pitch: 100, treble: -3 },
  uk: { tool: 'RHVoice-test', voice: 'natalia', pace: 78, pitch: 100, treble: 0, lift: 30 },
  'zh-cn': { tool: 'espeak-ng', voice: 'cmn-latn-pinyin+Annie', pace: 118, pitch: 100, treble: -3 },
};

/** What the signs of sums are called: + − × = */
const SIGNS: Record<string, [string, string, string, string]> = {
  cs: ['plus', 'minus', 'krát', 'je'],
  de: ['plus', 'minus', 'mal', 'ist'],
  en: ['plus', 'minus', 'times', 'is'],
  'es-mx': ['más', 'menos', 'por', 'igual a'],
  fr: ['plus', 'moins', 'fois', 'égale'],
  it: ['più', 'meno', 'per', 'fa'],
  pl: ['dodać', 'odjąć', 'razy', 'to'],
  'pt-br': ['mais', 'menos', 'vezes', 'é igual a'],
  ru: ['плюс', 'минус', 'умножить на', 'будет'],
  tr: ['artı', 'eksi', 'çarpı', 'eşittir'],
  uk: ['плюс', 'мінус', 'помножити на', 'буде'],
  'zh-cn': ['加', '减', '乘', '等于'],
};

const spellSign = (text: string, locale: string) =>
  text.replace(/^[+−×=]/, sign => SIGNS[locale]['+−×='.indexOf(sign)]);

/** Words whose form or sound depends on their neighbours, where the voices get that wrong. */
const BENT: Record<string, [RegExp, string][]> = {
  cs: [
    [/2(?= tečky)/, 'dvě'],
    [/2(?= obrázcích)/, 'dvou'],
    [/3(?= obrázcích)/, 'třech'],
    [/4(?= obrázcích)/, 'čtyřech'],
    [/o 1(?= )/, 'o jeden'],
  ],
  // A full stop right behind a number would make it "the third".
  de: [[/(?<=\d)\./g, ' .']],
  // The s of "plus" is heard in sums, and where nothing follows that is compared.
  fr: [[/plus(?= \d| à|\.| \?)/g, 'plusse']],
  pl: [
    [/2(?= kropki)/, 'dwie'],
    [/2(?= obrazkach)/, 'dwóch'],
    [/3(?= obrazkach)/, 'trzech'],
    [/4(?= obrazkach)/, 'czterech'],
  ],
  'pt-br': [[/2(?= (bolinhas|figuras))/, 'duas']],
  ru: [[/2(?= (картинки|точки))/, 'две']],
  uk: [[/2(?= (картинки|крапки))/, 'дві']],
  'zh-cn': [
    [/2(?= ?[个张])/, '两'],
    [/10(?=[1-9])/, '一百零'],
    [/110/, '一百一十'],
    [/11(?=[1-9])/, '一百一十'],
  ],
};

/** The folder of another Debian, if the programs are installed there. Files for them must then lie in it, too. */
const ROOM = process.env.RHVOICE_ROOT ?? '/';

/** The folder for temporary files, which the programs can reach. */
export const WORKSHOP = join(ROOM, 'tmp');

async function runInRoom(tool: string, settings: string[]): Promise<void> {
  if (ROOM === '/' || !existsSync(join(ROOM, 'usr/bin', tool))) await run(tool, settings);
  else {
    const inside = settings.map(text => (text.startsWith(ROOM) ? join('/', relative(ROOM, text)) : text));
    await run('chroot', [ROOM, tool, ...inside]);
  }
}

async function speakPlainly({ tool, voice, pace, pitch }: Speaker, text: string, wave: string): Promise<void> {
  if (tool === 'pico2wave') {
    const words = text.replace(/[<&]/g, ' ');
    await runInRoom(tool, [
      '-l',
      voice,
      '-w',
      wave,
      `<pitch level="${pitch}"><speed level="${pace}">${words}</speed></pitch>`,
    ]);
  } else if (tool === 'espeak-ng') {
    const settings = ['-s', String(Math.round(1.38 * pace)), '-p', String(Math.round(0.58 * pitch)), '-g', '2'];
    await run(tool, ['-v', voice, ...settings, '-w', wave, text]);
  } else {
    writeFileSync(`${wave}.txt`, text);
    await runInRoom(tool, ['-p', voice, '-r', String(pace), '-t', String(pitch), '-i', `${wave}.txt`, '-o', wave]);
  }
}

/** Cuts off silence and clicks of the program at the beginning, but not a soft f or t, which takes longer. */
const TRIM = 'silenceremove=start_periods=1:start_duration=0.05:start_threshold=-56dB';

/** Makes unstressed syllables louder, as they get lost on a small speaker. */
const EVEN = 'acompressor=threshold=-26dB:ratio=2.5:attack=4:release=60:knee=4';

/**
 * Seconds to which pauses are shortened. Some voices rest twice as long before a Spanish question, and a child would
 * think that was all.
 */
const LONGEST_PAUSE = 0.6;

interface Pause {
  start: number;
  end: number;
}

/** Moments that are quieter than `level` decibels for at least so many seconds. */
async function findPauses(wave: string, level: number, seconds: number): Promise<Pause[]> {
  const find = `silencedetect=n=${level}dB:d=${seconds}`;
  const { stderr } = await run('ffmpeg', ['-nostdin', '-hide_banner', '-i', wave, '-af', find, '-f', 'null', '-']);
  return [...stderr.matchAll(/silence_end: ([\d.]+) \| silence_duration: ([\d.]+)/g)].map(([, end, length]) => ({
    start: Number(end) - Number(length),
    end: Number(end),
  }));
}

async function shortenPauses(wave: string): Promise<string> {
  const middles = (await findPauses(wave, -45, LONGEST_PAUSE)).map(({ start, end }) => {
    const kept = LONGEST_PAUSE / 2;
    return `between(t,${(start + kept).toFixed(3)},${(end - kept).toFixed(3)})`;
  });
  return middles.length ? `asetnsamples=n=128:p=0,aselect='not(${middles.join('+')})',asetpts=N/SR/TB,` : '';
}

/** Seconds that the word at the end takes at least. */
const SHORTEST_WORD = 0.15;

const LIFT_SECONDS = 0.45;

/** Raises the pitch at the end step by step, as grown-ups do when they ask a child. */
function liftEnd(seconds: number, percent: number): string {
  const steps = Array.from({ length: 23 }, (_, step) => {
    const done = step / 22;
    const at = Math.max(0, seconds - LIFT_SECONDS * (1 - done));
    return `${at.toFixed(3)} rubberband pitch ${(1 + (percent / 100) * done).toFixed(3)}`;
  });
  return `asetnsamples=n=256,asendcmd=c='${steps.join(';')}',rubberband=formant=preserved:pitchq=consistency`;
}

interface Spoken {
  wave: string;
  /** Filters that ffmpeg still has to apply to the file. */
  filters: string;
}

/**
 * Said behind a text that goes on, and then cut off. Nothing in it is silent, so that the last pause lies before it.
 * Without it the voice would fall, as at the end of a sentence.
 */
const NEXT_WORD: Record<string, string> = { ru: 'мама', uk: 'мама', 'zh-cn': '妈' };

/** Ends the recording within its last pause. */
async function cutLastWord(wave: string): Promise<void> {
  const seconds = await getSeconds(wave);
  const last = (await findPauses(wave, -35, 0.02)).findLast(
    ({ end }, at, pauses) => (pauses[at + 1]?.start ?? seconds) - end > SHORTEST_WORD,
  );
  if (!last) throw new Error(`No pause in ${wave}`);
  const whole = `${wave}-whole.wav`;
  renameSync(wave, whole);
  await run('ffmpeg', ['-v', 'error', '-y', '-i', whole, '-t', String((last.start + last.end) / 2), wave]);
}

/** Percent of the usual pace. What is said on its own is drawn out, and a sum of such pieces would drag. */
const PIECE_PACE = 120;

/** Says a text into files that begin with `path`. A piece is heard together with others, in one sentence. */
export async function speakAloud(locale: string, text: string, path: string, isPiece = false): Promise<Spoken> {
  const speaker = SPEAKERS[locale];
  const { smaller = 100, treble, lift, spell = said => said } = speaker;
  const wave = `${path}.wav`;
  const words = (BENT[locale] ?? []).reduce((bent, [word, form]) => bent.replace(word, form), spellSign(text, locale));
  const goesOn = isPiece && !text.endsWith('.');
  const said = goesOn ? words.replace(/[:：]?$/, `, ${NEXT_WORD[locale] ?? 'mama'}.`) : words;
  const pace = isPiece ? Math.round((speaker.pace * PIECE_PACE) / 100) : speaker.pace;
  await speakPlainly({ ...speaker, pace }, spell(said), wave);
  const small = smaller === 100 ? '' : `rubberband=pitch=${smaller / 100}:formant=shifted,`;
  if (goesOn) await cutLastWord(wave);
  const edges = `${await shortenPauses(wave)}${TRIM},areverse,${TRIM},areverse`;
  const filters = `${edges},highpass=f=90,${small}treble=f=3000:g=${treble},${EVEN}`;
  if (!lift || !/[?？]\s*$/.test(text)) return { wave, filters };
  const cut = `${path}-cut.wav`;
  await run('ffmpeg', ['-v', 'error', '-y', '-i', wave, '-af', filters, cut]);
  return { wave: cut, filters: liftEnd(await getSeconds(cut), lift) };
}
