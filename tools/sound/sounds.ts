/** Small mono files of even loudness out of whatever was played, sung or spoken. */
import { execFile } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { promisify } from 'node:util';

export const run = promisify(execFile);
export const ROOT = join(__dirname, '../..');

/** What all our sounds are levelled to, in LUFS. */
const LOUDNESS = -18;

/** Pauses don't count for how loud a voice is: a single word is to be as loud as a sentence. */
const SKIP_PAUSES = 'silenceremove=stop_periods=-1:stop_duration=0.05:stop_threshold=-40dB';

/** A cymbal rings on where a drum has long ended: they are as loud as each other when their strokes are. */
const STROKE_ONLY = 'aresample=44100,atrim=end=0.2,aloop=loop=20:size=8820';

/** Short sounds are too short to be measured: they are played over and over. */
async function measure(file: string, filters: string): Promise<number> {
  const { stderr } = await run('ffmpeg', [
    '-nostdin',
    '-hide_banner',
    '-stream_loop',
    '7',
    '-i',
    file,
    '-af',
    `${filters},ebur128=framelog=verbose`,
    '-f',
    'null',
    '-',
  ]);
  const loudness = Number(/I:\s+(-?[\d.]+) LUFS/.exec(stderr.slice(stderr.lastIndexOf('Summary')))?.[1]);
  if (!Number.isFinite(loudness) || loudness < -60) throw new Error(`${file} is silent`);
  return loudness;
}

export interface EncodeOptions {
  filters?: string;
  isSpeech?: boolean;
  isStroke?: boolean;
  /** Above or below the common loudness: a click is quieter than a voice. */
  offset?: number;
  /** No moment is louder; 1 is the most that a device can play. */
  peak?: number;
  /** Samples a second. */
  rate?: number;
  quality?: string;
  /** Kept in the file, to know later whether it is up to date. */
  title?: string;
}

export async function encode(
  wave: string,
  target: string,
  {
    filters = 'anull',
    isSpeech = false,
    isStroke = false,
    offset = 0,
    peak = 0.89,
    rate = 24000,
    quality = '6',
    title = '',
  }: EncodeOptions = {},
): Promise<void> {
  const path = join(ROOT, target);
  mkdirSync(dirname(path), { recursive: true });
  const counted = isSpeech ? `,${SKIP_PAUSES}` : isStroke ? `,${STROKE_ONLY}` : '';
  const gain = LOUDNESS + offset - (await measure(wave, filters + counted));
  const chain = `${filters},volume=${gain.toFixed(2)}dB,alimiter=limit=${peak}:level=false`;
  await run('ffmpeg', [
    '-nostdin',
    '-hide_banner',
    '-loglevel',
    'error',
    '-y',
    '-i',
    wave,
    '-af',
    chain,
    '-ac',
    '1',
    '-ar',
    String(rate),
    '-c:a',
    'libmp3lame',
    '-q:a',
    quality,
    '-map_metadata',
    '-1',
    '-metadata',
    `title=${title}`,
    '-fflags',
    '+bitexact',
    '-flags:a',
    '+bitexact',
    path,
  ]);
}

export async function getSeconds(path: string): Promise<number> {
  const { stdout } = await run('ffprobe', ['-v', 'error', '-show_entries', 'format=duration', '-of', 'csv=p=0', path]);
  return Number(stdout);
}

export async function readTitle(target: string): Promise<string> {
  const result = await run('ffprobe', [
    '-v',
    'error',
    '-show_entries',
    'format_tags=title',
    '-of',
    'default=nw=1:nk=1',
    join(ROOT, target),
  ]).catch(() => null);
  return result?.stdout.trim() ?? '';
}

/** A few at a time: others need the machine too. */
export async function inTurns<Item>(items: Item[], work: (item: Item) => Promise<void>, workers = 10): Promise<void> {
  const waiting = [...items];
  await Promise.all(
    Array.from({ length: workers }, async () => {
      for (let next = waiting.shift(); next !== undefined; next = waiting.shift()) await work(next);
    }),
  );
}
