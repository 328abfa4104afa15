/**
 * Draws the pages of the colouring book: `npx tsx tools/art/contours/draw.ts [number ...]`. With `--look FOLDER` it
 * also writes them there as a child might colour them, and prints what is too small for a finger or runs out of the
 * page.
 */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { PALETTE } from '../../../art/style';
import { findAreas, paintAreas } from './areas';
import { PAGES } from './pages';

const PAGE = join(__dirname, '../../../pages/draw-ui');
const [WIDTH, HEIGHT] = [400, 300];

interface Size {
  folder: string;
  width: number;
  /** The width of the lines in pixels. On a small card they are wider for its size, or they would look like hairs. */
  line: number;
}
const SHEET: Size = { folder: 'contours', width: 1024, line: 9 };
const CARD: Size = { folder: 'previews', width: 512, line: 6 };
const toHeight = (width: number) => (width * HEIGHT) / WIDTH;
const INK = [1, 3, 5].map(at => Number.parseInt(PALETTE.ink.slice(at, at + 2), 16));

const style = (line: number) => `<style>
path,ellipse,circle,rect{stroke-linejoin:round;stroke-linecap:round;vector-effect:non-scaling-stroke}
.form{fill:#fff;stroke:#000;stroke-width:${line}}
.line{fill:none;stroke:#000;stroke-width:${line}}
.rim{fill:#fff;stroke:#000;stroke-width:${line * 2}}
.ink{fill:#000}
.gleam{fill:#fff}
</style>`;

/** How much ink lies on each pixel. */
function drawInk(art: string, { width, line }: Size): Promise<Buffer> {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}" width="${width}" height="${toHeight(width)}">${style(line)}<path class="gleam" d="M0 0H400V300H0Z"/>${art}</svg>`;
  return sharp(Buffer.from(svg)).removeAlpha().greyscale().negate().raw().toBuffer();
}

/** Writes the lines on a transparent ground, as the child's colours lie below them. */
async function save(ink: Buffer, number: string, { folder, width }: Size): Promise<void> {
  const pixels = Buffer.alloc(ink.length * 4);
  for (let index = 0; index < ink.length; index++) pixels.set([...INK, ink[index]], index * 4);
  mkdirSync(join(PAGE, folder), { recursive: true });
  await sharp(pixels, { raw: { width, height: toHeight(width), channels: 4 } })
    .png({ palette: true, colours: 16, effort: 8 })
    .toFile(join(PAGE, folder, `${number.padStart(5, '0')}.png`));
}

/** Writes a page as a child might colour it, and prints what is wrong with it. */
async function check(ink: Buffer, number: string, folder: string): Promise<void> {
  const [width, height] = [SHEET.width, toHeight(SHEET.width)];
  const areas = findAreas(ink, width, height);
  await sharp(paintAreas(areas, ink, INK), { raw: { width, height, channels: 3 } })
    .png()
    .toFile(join(folder, `${number}.png`));
  const tiny = areas.list.filter(area => area.isTiny).map(area => `${area.x},${area.y}`);
  const cut = areas.isCut ? ', cut at the top' : '';
  console.log(`${number}: ${areas.list.length} areas, tiny: ${tiny.join(' ') || 'none'}${cut}`);
}

async function main(): Promise<void> {
  sharp.concurrency(1);
  const words = process.argv.slice(2);
  const looks = words.includes('--look') ? words[words.indexOf('--look') + 1] : undefined;
  const numbers = words.map(Number).filter(Number.isFinite);
  if (looks) mkdirSync(looks, { recursive: true });
  // 99999 is the page on which a child draws without lines.
  for (const [number, art] of Object.entries({ ...PAGES, 99999: '' })) {
    if (numbers.length > 0 && !numbers.includes(Number(number))) continue;
    const ink = await drawInk(art, SHEET);
    await save(ink, number, SHEET);
    await save(await drawInk(art, CARD), number, CARD);
    if (looks) await check(ink, number, looks);
  }
}

void main();
