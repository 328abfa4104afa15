/**
 * Digits and signs as strokes with round ends, so that numbers look the same in drawings and on the problem page,
 * whatever fonts a device has. Every glyph is 100 high.
 */
const GLYPHS: Readonly<Record<string, { width: number; path: string }>> = {
  '0': { width: 62, path: 'M31 9C13 9 9 30 9 50S13 91 31 91 53 70 53 50 49 9 31 9Z' },
  '1': { width: 44, path: 'M10 27 29 9V91' },
  '2': { width: 62, path: 'M10 30C10 3 52 2 52 31 52 53 20 70 10 91H53' },
  '3': { width: 60, path: 'M11 22C16 3 49 4 48 28 47 42 36 47 25 47 40 47 51 55 51 69 51 97 14 98 9 77' },
  '4': { width: 66, path: 'M44 91V9L9 65H57' },
  '5': { width: 60, path: 'M47 9H17L13 45C23 35 51 36 51 64 51 96 15 99 9 78' },
  '6': { width: 62, path: 'M44 9C22 20 9 42 9 65 9 100 53 100 53 66 53 36 17 36 10 59' },
  '7': { width: 58, path: 'M8 9H50C39 35 27 62 23 91' },
  '8': { width: 62, path: 'M31 47C10 47 10 9 31 9S52 47 31 47C2 47 3 91 31 91S60 47 31 47Z' },
  '9': { width: 62, path: 'M52 41C45 64 9 63 9 34 9 0 53 0 53 35 53 58 40 80 18 91' },
  '+': { width: 64, path: 'M32 28V76M8 52H56' },
  '-': { width: 58, path: 'M9 52H49' },
  '×': { width: 58, path: 'M12 35 46 69M46 35 12 69' },
  '=': { width: 64, path: 'M9 40H55M9 64H55' },
  '<': { width: 60, path: 'M50 28 10 52 50 76' },
  '>': { width: 60, path: 'M10 28 50 52 10 76' },
  '?': { width: 58, path: 'M10 27C13 2 50 4 48 30 47 48 29 48 29 66M29 90V90.5' },
  ' ': { width: 30, path: '' },
};

/** How thick the strokes are, where a glyph is 100 high. */
export const GLYPH_LINE = 15;
const GAP = 8;

/** The strokes of a text, 100 high, and how wide it is. Signs without a glyph are left out. */
export function layOutGlyphs(text: string): { width: number; strokes: { x: number; path: string }[] } {
  const strokes: { x: number; path: string }[] = [];
  let x = 0;
  for (const sign of text) {
    const glyph = GLYPHS[sign];
    if (!glyph) continue;
    strokes.push({ x, path: glyph.path });
    x += glyph.width + GAP;
  }
  return { width: Math.max(0, x - GAP), strokes };
}
