/**
 * Draws the pages of the colouring book: `npx tsx tools/art/contours/draw.ts [number ...]`. With `--look /tmp` it also
 * lays them there as a child might colour them, and tells what is too small for a finger or runs out of the page.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { PALETTE } from '../../../art/style';
import { findAreas, paintAreas } from './areas';
import { PAGES } from './pages';

const FOLDER = join(__dirname, '../../../pages/draw-ui/contours');
const [WIDTH, HEIGHT] = [400, 300];
const PIXELS = 1024;
const TALL = (PIXELS * HEIGHT) / WIDTH;
const LINE = 9;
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
function drawInk(art: string): Promise<Buffer> {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}" width="${PIXELS}" height="${TALL}">${style(LINE)}<path class="gleam" d="M0 0H400V300H0Z"/>${art}</svg>`;
  return sharp(Buffer.from(svg)).removeAlpha().greyscale().negate().raw().toBuffer();
}

/** Ink on nothing: the child's colours lie below. */
function encode(ink: Buffer): Promise<Buffer> {
  const pixels = Buffer.alloc(ink.length * 4);
  for (let index = 0; index < ink.length; index++) pixels.set([...INK, ink[index]], index * 4);
  return sharp(pixels, { raw: { width: PIXELS, height: TALL, channels: 4 } })
    .png({ palette: true, colours: 16, effort: 8 })
    .toBuffer();
}

async function main(): Promise<void> {
  sharp.concurrency(1);
  const words = process.argv.slice(2);
  const looks = words.includes('--look') ? words[words.indexOf('--look') + 1] : undefined;
  const numbers = words.map(Number).filter(Number.isFinite);
  if (looks) mkdirSync(looks, { recursive: true });
  // The page on which a child draws without lines.
  writeFileSync(join(FOLDER, '99999.png'), await encode(Buffer.alloc(PIXELS * TALL)));
  for (const [number, art] of Object.entries(PAGES)) {
    if (numbers.length > 0 && !numbers.includes(Number(number))) continue;
    const ink = await drawInk(art);
    writeFileSync(join(FOLDER, `${number.padStart(5, '0')}.png`), await encode(ink));
    if (!looks) continue;
    const areas = findAreas(ink, PIXELS, TALL);
    await sharp(paintAreas(areas, ink, INK), { raw: { width: PIXELS, height: TALL, channels: 3 } })
      .png()
      .toFile(join(looks, `${number}.png`));
    const tiny = areas.list.filter(area => area.isTiny).map(area => `${area.x},${area.y}`);
    const cut = areas.isCut ? ', cut at the top' : '';
    console.log(`${number}: ${areas.list.length} areas, tiny: ${tiny.join(' ') || 'none'}${cut}`);
  }
}

void main();
