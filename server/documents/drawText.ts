import { canLetter, lettering, widthOfLetters } from '../../art/ink';

const FACES = ['black', 'chinese'] as const;
type Face = (typeof FACES)[number];

const findFace = (text: string): Face | undefined => FACES.find(face => canLetter(text, face));

/** Draws a text of ours in our own letters, the same on every machine. */
export const drawText = (text: string, x: number, y: number, size: number, color: string): string =>
  lettering(text, x, y, size, color, findFace(text));

/** Letters that are drawn in one go. Without a face of ours, a font of this machine draws them. */
interface Run {
  face: Face | undefined;
  text: string;
}

/**
 * Draws a name that somebody has typed, and makes it smaller if it is wider than `room`. Each letter is drawn in our own
 * face if that has it, else in a font of this machine. What no font here has is left out.
 */
export async function drawName(
  name: string,
  place: { x: number; y: number; size: number; room: number; color: string },
): Promise<string> {
  const runs = await Promise.all(
    (await splitByFace(name)).map(async run => ({
      ...run,
      width: run.face ? widthOfLetters(run.text, run.face) : (await measure(run.text)).width + GAP,
    })),
  );
  const width = runs.reduce((sum, run) => sum + run.width, 0);
  const size = Math.min(place.size, place.room / width);
  let left = place.x - (width * size) / 2;
  return runs
    .map(({ face, text, width }) => {
      const middle = left + (width * size) / 2;
      left += width * size;
      return face
        ? lettering(text, middle, place.y, size, place.color, face)
        : foreign(text, middle, place.y, size, place.color);
    })
    .join('');
}

async function splitByFace(name: string): Promise<Run[]> {
  const runs: Run[] = [];
  for (const { segment: text } of new Intl.Segmenter().segment(name.normalize('NFC').trim())) {
    const last = runs.at(-1);
    if (text === ' ') {
      // It goes with the letters before it, as the words of some languages run from right to left.
      if (last && !last.text.endsWith(' ')) last.text += text;
      continue;
    }
    const face = findFace(text);
    if (!face && !(await canMachineDraw(text))) continue;
    if (last && last.face === face) last.text += text;
    else runs.push({ face, text });
  }
  return runs;
}

/** Around letters in a font of this machine, as a share of their size. */
const GAP = 0.4;
const MEASURED = 100;

const escapeMarkup = (text: string) =>
  text.replace(/[&<>"]/g, sign => ({ '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' })[sign] ?? '');

const foreign = (text: string, x: number, y: number, size: number, color: string) =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="700" font-family="sans-serif" text-anchor="middle" fill="${color}">${escapeMarkup(text.trim())}</text>`;

/** What a font of this machine covers with ink, as a share of the letters' size. */
async function measure(text: string): Promise<{ width: number; height: number }> {
  const { default: sharp } = await import('sharp');
  const width = MEASURED * (text.length + 2);
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${MEASURED * 3}">${foreign(text, width / 2, MEASURED * 2, MEASURED, '#000')}</svg>`;
  const { info } = await sharp(Buffer.from(svg)).trim().toBuffer({ resolveWithObject: true });
  return { width: info.width / MEASURED, height: info.height / MEASURED };
}

/** A letter without a font is drawn as a box: as large as that of a sign which no font can have. */
async function canMachineDraw(letter: string): Promise<boolean> {
  const unknown = letter.codePointAt(0)! > 0xffff ? '\u{10FFFE}' : '\u0378';
  const [found, box] = await Promise.all([measure(letter), measure(unknown)]);
  return found.width !== box.width || found.height !== box.height;
}
