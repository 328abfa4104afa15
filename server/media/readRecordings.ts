/** A recording as `tools/sound/speak.ts` writes it: an mp3 file whose title says what is heard. */
export interface Recording {
  /** Changes when the voices sound different. */
  edition: string;
  text: string;
  /** The title and the sound. */
  file: Buffer;
  sound: Buffer;
}

/** How each title begins: its format, and no further settings. */
const TITLE = Buffer.from('ID3\x04\0\0');

/** Reads a file with one recording, or with many that lie end to end. */
export function readRecordings(content: Buffer): Recording[] {
  const recordings: Recording[] = [];
  for (let rest = content; rest.length; ) {
    const next = rest.indexOf(TITLE, 1);
    const file = next === -1 ? rest : rest.subarray(0, next);
    // The title's size has seven bits in each byte. Its text lies between 21 bytes of headers and some noughts.
    const start = 10 + file.subarray(6, 10).reduce((sum, byte) => sum * 128 + byte, 0);
    const [, edition = '', text = ''] = /^(\w+): ([^\0]*)/.exec(file.toString('utf8', 21, start)) ?? [];
    recordings.push({ edition, text, file, sound: file.subarray(start) });
    rest = rest.subarray(file.length);
  }
  return recordings;
}
