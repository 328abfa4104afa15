/** Draws the pages of the colouring book: `npx tsx tools/art/contours.ts [number ...]`. Each is a scene of which only the lines are left. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { compose } from '../../art/compose';
import { PAGES } from './contourTable';
import { document } from './picture';

const FOLDER = join(__dirname, '../../pages/draw-ui/contours');
/** Units of a scene; a page is drawn larger and then reduced, which smooths its lines. */
const [WIDTH, HEIGHT] = [400, 300];
const PIXELS = 1024;
const FINER = 2;
const INK = [0x4a, 0x3f, 0x6f];
/** Neighbouring colours that differ less belong to one area: light and shade get no line. */
const LEAST_DIFFERENCE = 70;
/** Soft edges of the drawing are this wide. */
const REACH = 4;
const DARK = 330;
/** Dark things become areas to colour, too: only their rims stay. */
const RIM = 9;

/** Where every pixel within the distance is marked. */
function findInside(
  marks: Uint8Array,
  width: number,
  height: number,
  distance: number,
): (x: number, y: number) => boolean {
  const sums = new Uint32Array((width + 1) * (height + 1));
  for (let y = 0; y < height; y++) {
    let row = 0;
    for (let x = 0; x < width; x++) {
      row += marks[y * width + x] ? 1 : 0;
      sums[(y + 1) * (width + 1) + x + 1] = sums[y * (width + 1) + x + 1] + row;
    }
  }
  const sum = (x: number, y: number) => sums[y * (width + 1) + x];
  return (x, y) => {
    const [left, top] = [Math.max(0, x - distance), Math.max(0, y - distance)];
    const [right, bottom] = [Math.min(width, x + distance + 1), Math.min(height, y + distance + 1)];
    return (
      sum(right, bottom) - sum(left, bottom) - sum(right, top) + sum(left, top) === (right - left) * (bottom - top)
    );
  };
}

async function drawPage(scene: string): Promise<Buffer> {
  const [stage, things] = scene.split(': ');
  const names = things.split(' ');
  // Who is alone fills the page.
  const actors = names.length > 1 ? names : [{ name: names[0], tall: 0.84, cx: 0.5, foot: 0.94 }];
  const art = compose({ stage, things: actors, seed: scene.length }, WIDTH, HEIGHT);
  const withoutShadows = art.replace(/<ellipse opacity[^>]*>/g, '');
  const { data, info } = await sharp(Buffer.from(document(withoutShadows, WIDTH, HEIGHT, (PIXELS * FINER) / WIDTH)))
    .removeAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  const { width, height } = info;
  const at = (x: number, y: number) => (Math.min(y, height - 1) * width + Math.min(x, width - 1)) * 3;
  const differ = (a: number, b: number) =>
    Math.abs(data[a] - data[b]) + Math.abs(data[a + 1] - data[b + 1]) + Math.abs(data[a + 2] - data[b + 2]) >
    LEAST_DIFFERENCE;

  const dark = Uint8Array.from({ length: width * height }, (_, i) =>
    data[i * 3] + data[i * 3 + 1] + data[i * 3 + 2] < DARK ? 255 : 0,
  );
  const isInside = findInside(dark, width, height, RIM);
  const lines = Buffer.alloc(width * height);
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const here = at(x, y);
      const isRim = dark[y * width + x] && !isInside(x, y);
      const isEdge = !dark[y * width + x] && (differ(here, at(x + REACH, y)) || differ(here, at(x, y + REACH)));
      if (isRim || isEdge) lines[y * width + x] = 255;
    }
  }
  // Blurred and sharpened again, thin lines grow and all ends are round.
  const round = await sharp(lines, { raw: { width, height, channels: 1 } })
    .blur(5)
    .linear(8, -8 * 24)
    .toColourspace('b-w')
    .raw()
    .toBuffer();
  const alpha = await sharp(round, { raw: { width, height, channels: 1 } })
    .resize(PIXELS)
    .toColourspace('b-w')
    .png()
    .toBuffer();
  return sharp({
    create: {
      width: PIXELS,
      height: Math.round(height / FINER),
      channels: 3,
      background: { r: INK[0], g: INK[1], b: INK[2] },
    },
  })
    .joinChannel(alpha)
    .png({ palette: true, colours: 16, effort: 8 })
    .toBuffer();
}

/** The page on which a child draws without lines. */
const blankPage = () =>
  sharp({ create: { width: PIXELS, height: (PIXELS * HEIGHT) / WIDTH, channels: 4, background: '#0000' } })
    .png({ palette: true })
    .toBuffer();

async function main(): Promise<void> {
  sharp.concurrency(1);
  mkdirSync(FOLDER, { recursive: true });
  writeFileSync(join(FOLDER, '99999.png'), await blankPage());
  const numbers = process.argv.slice(2).map(Number);
  for (const [index, scene] of PAGES.entries()) {
    const number = index + 1;
    if (numbers.length > 0 && !numbers.includes(number)) continue;
    writeFileSync(join(FOLDER, `${String(number).padStart(5, '0')}.png`), await drawPage(scene));
  }
}

void main();
