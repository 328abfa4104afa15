/** Writes pictures as files: a vector drawing in units of the layout becomes PNG or WebP in two densities. */
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { optimize } from 'svgo';

export interface Picture {
  /** The file's path in the repository, without density: "src/shared/images/heart-78@opt.png". */
  file: string;
  width: number;
  height: number;
  art: string;
  /** Pixels for each unit at density 1. Tablets draw a unit up to 1.6 points wide. */
  sharpness?: number;
}

const ROOT = join(__dirname, '../..');
/** Browsers never ask for a smaller density, nor do phones of the last ten years. */
const DENSITIES = [2, 3];

/** Makes a whole SVG document of a drawing. */
export const document = (art: string, width: number, height: number, scale = 1): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" viewBox="0 0 ${width} ${height}" width="${Math.round(width * scale)}" height="${Math.round(height * scale)}">${art}</svg>`;

async function encode(svg: string, format: string): Promise<Buffer> {
  const image = sharp(Buffer.from(svg), { limitInputPixels: false });
  if (format === 'webp')
    return image.webp({ quality: 78, alphaQuality: 90, effort: 6, smartSubsample: true }).toBuffer();
  if (format === 'jpg') return image.jpeg({ quality: 82, mozjpeg: true }).toBuffer();
  // Gradients need many colours, flat drawings only a few.
  if (svg.includes('Gradient')) return image.png({ compressionLevel: 9 }).toBuffer();
  return image.png({ palette: true, colours: 256, quality: 95, effort: 8, dither: 0.4 }).toBuffer();
}

function save(file: string, content: Buffer | string): void {
  const path = join(ROOT, file);
  if (existsSync(path) && readFileSync(path).equals(Buffer.from(content))) return;
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, content);
}

async function writePicture({ file, width, height, art, sharpness }: Picture): Promise<void> {
  const format = file.slice(file.lastIndexOf('.') + 1);
  if (format === 'svg') {
    save(file, optimize(document(art, width, height), { multipass: true, plugins: ['preset-default'] }).data);
    return;
  }
  // Tablets draw small pictures up to 1.6 times as large. Big pictures can do with less, as they cover the screen only
  // once.
  const base = sharpness ?? (Math.max(width, height) < 330 ? 1.5 : 1.3);
  if (!file.includes('@opt.')) {
    save(file, await encode(document(art, width, height, base), format));
    return;
  }
  for (const density of DENSITIES) {
    const scale = base * (density === 3 ? 2.4 : density);
    save(file.replace('@opt.', `@opt@${density}x.`), await encode(document(art, width, height, scale), format));
  }
}

/** Draws a few pictures at a time, so that the machine stays usable. */
export async function writePictures(pictures: Picture[], workers = 3): Promise<void> {
  sharp.concurrency(1);
  const waiting = [...pictures];
  await Promise.all(
    Array.from({ length: workers }, async () => {
      for (let next = waiting.shift(); next; next = waiting.shift()) await writePicture(next);
    }),
  );
}
