/** Writes recordings as small mono files of the same loudness. */
import { execFile } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { promisify } from 'node:util';
import { type Recording, readRecordings } from '../../server/media/readRecordings';

export const run = promisify(execFile);
export const ROOT = join(__dirname, '../..');

/** The loudness of all our sounds, in LUFS. */
const LOUDNESS = -18;

/** Leaves pauses out when a voice is measured, so that a single word becomes as loud as a sentence. */
const SKIP_PAUSES = 'silenceremove=stop_periods=-1:stop_duration=0.05:stop_threshold=-40dB';

/** Measures only the stroke of drums and cymbals, as a cymbal rings on for much longer. */
const STROKE_ONLY = 'aresample=44100,atrim=end=0.2,aloop=loop=20:size=8820';

/** Measures the loudness of a file. It is repeated, as short sounds can't be measured otherwise. */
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
  /** Decibels above or below `LOUDNESS`: a click is quieter than a voice. */
  offset?: number;
  /** The loudest moment; 1 is the most that a device can play. */
  peak?: number;
  /** Samples a second. */
  rate?: number;
  quality?: string;
  /**
   * The server lays the file end to end with others (`server/puzzles/joinPieces.ts`). Each part of it therefore has the
   * same size, and none needs what came before it.
   */
  isPiece?: boolean;
  /** Stored in the file. `findRecordings` reads it, to find out whether the file is up to date. */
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
    isPiece = false,
    title = '',
  }: EncodeOptions = {},
): Promise<void> {
  const path = resolve(ROOT, target);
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
    ...(isPiece ? ['-b:a', '40k', '-cutoff', '9000', '-reservoir', '0', '-write_xing', '0'] : ['-q:a', quality]),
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

/** The recordings in one of our files; none if there is no such file. */
export function findRecordings(target: string): Recording[] {
  const path = resolve(ROOT, target);
  return existsSync(path) ? readRecordings(readFileSync(path)) : [];
}

/** Does the work for a few items at a time, so that the machine stays usable. */
export async function inTurns<Item>(items: Item[], work: (item: Item) => Promise<void>, workers = 10): Promise<void> {
  const waiting = [...items];
  await Promise.all(
    Array.from({ length: workers }, async () => {
      for (let next = waiting.shift(); next !== undefined; next = waiting.shift()) await work(next);
    }),
  );
}
