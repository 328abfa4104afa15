/** Writes the outlines of the letters for tiles and captions: `npx tsx tools/art/letterOutlines.ts`. */
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { parse } from 'opentype.js';
import { LETTER_WORDS } from '../../src/modules/cabinet-traces/letters/words';

const FILE = join(__dirname, '../../src/modules/cabinet-traces/letters/outlines.ts');
/** Capitals become 30 units high. */
const SIZE = 42.5;
/**
 * These letters are written even when none of the words uses them.
 */
const ALPHABET = 'abcdefghijklmnopqrstuvwxyz';

const font = parse(
  new Uint8Array(readFileSync(require.resolve('@expo-google-fonts/nunito/900Black/Nunito_900Black.ttf'))).buffer,
);
const words = Object.values(LETTER_WORDS).flatMap(table => Object.values(table));
/**
 * Each letter gets both cases and the set drops repeats. The sort goes by character code, so
 * capitals come before small letters and the order stays the same from run to run.
 */
const letters = [...new Set([...ALPHABET, ...words.join('')].flatMap(letter => [letter.toUpperCase(), letter]))].sort();
const rows = letters.map(letter => {
  const width = Math.round(font.getAdvanceWidth(letter, SIZE) * 10) / 10;
  // The baseline lies at y = 0, so what stands above it has negative y.
  return `  ${letter}: [${width}, '${font.getPath(letter, 0, 0, SIZE).toPathData(1)}'],`;
});
// Replaces the whole file, so edits made there by hand are lost.
writeFileSync(
  FILE,
  `// Written by tools/art/letterOutlines.ts.\n\n/** Each letter's width and outline; it stands on 0, capitals are 30 high. */\nexport const OUTLINES: Readonly<Record<string, readonly [width: number, path: string]>> = {\n${rows.join('\n')}\n};\n`,
);
