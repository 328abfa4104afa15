/**
 * Writes contract/motifs.json from the borrowed drawings: in our colours, all of one size, with the shapes for the line
 * round each thing.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import icons from '@iconify-json/fluent-emoji-flat/icons.json';
import sharp from 'sharp';
import { LINE, toHex, toLch } from '../../art/style';
import { MOTIF_REPAIRS, MOTIF_SOURCES } from './motifTable';
import { BODIES } from './withBody';

const GRID = 128;

async function rasterize(fragment: string): Promise<Buffer> {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32" width="${GRID}" height="${GRID}">${fragment}</svg>`;
  return sharp(Buffer.from(svg)).ensureAlpha().extractChannel(3).raw().toBuffer();
}

/** Turns a colour of the borrowed drawings into ours: softer and warmer, and never darker than our line. */
function ours(hex: string): string {
  const { l, c, h } = toLch(hex);
  if (c < 0.03)
    return l < 0.45
      ? toHex({ l: 0.36 + l * 0.2, c: 0.05, h: 290 })
      : toHex({ l: Math.min(1, l * 1.01), c: Math.max(c, 0.008), h: 270 });
  return toHex({ l: Math.min(0.97, 0.12 + l * 0.9), c: Math.min(c * 0.86, 0.185), h });
}

function difference(a: Buffer, b: Buffer): number {
  let sum = 0;
  for (let i = 0; i < a.length; i++) sum += Math.abs(a[i] - b[i]) / 255;
  return sum;
}

async function build(iconName: string) {
  const icon = (icons.icons as Record<string, { body: string } | undefined>)[iconName];
  if (!icon) throw new Error(`The source has no "${iconName}"`);
  if (/url\(|<use|opacity/.test(icon.body)) console.warn(`${iconName} has effects`);
  const repair = MOTIF_REPAIRS[iconName] ?? BODIES[iconName];
  const body = (repair?.(icon.body) ?? icon.body)
    .replace(/^<g fill="none">([\s\S]*)<\/g>$/, '$1')
    .replace(/#[0-9a-f]{3}(?![0-9a-f])/gi, hex => hex.replace(/[0-9a-f]/gi, '$&$&'))
    .replace(/#[0-9a-f]{6}/gi, ours);

  const parts = (body.match(/<(path|circle|ellipse|rect)[^>]*>/g) ?? []).map(part => part.replace(/ fill="[^"]*"/, ''));
  const whole = await rasterize(parts.join(''));
  // Keeps only the parts that make the silhouette, and none that lie inside others.
  let edge = [...parts];
  for (const part of [...parts].reverse()) {
    const without = edge.filter(other => other !== part);
    if (without.length && difference(await rasterize(without.join('')), whole) < 3) edge = without;
  }

  let [left, top, right, bottom] = [GRID, GRID, 0, 0];
  whole.forEach((alpha, at) => {
    if (alpha < 30) return;
    const [x, y] = [at % GRID, Math.floor(at / GRID)];
    [left, top, right, bottom] = [Math.min(left, x), Math.min(top, y), Math.max(right, x + 1), Math.max(bottom, y + 1)];
  });
  const unit = 32 / GRID;
  const room = 100 - 2 * LINE - 2;
  const scale = Math.min(room / ((right - left) * unit), room / ((bottom - top) * unit));
  const round = (value: number) => Math.round(value * 100) / 100;
  const fit = [
    round(scale),
    round(50 - ((left + right) / 2) * unit * scale),
    round(50 - ((top + bottom) / 2) * unit * scale),
  ];

  // Finds the colour that covers the largest area.
  const areas = new Map<string, number>();
  for (const part of body.match(/<(path|circle|ellipse|rect)[^>]*>/g) ?? []) {
    const color = /fill="(#[0-9a-f]{6})"/.exec(part)?.[1];
    if (!color) continue;
    const alpha = await rasterize(part);
    areas.set(color, (areas.get(color) ?? 0) + alpha.reduce((sum, value) => sum + value, 0));
  }
  const main = [...areas].sort((a, b) => b[1] - a[1])[0][0];
  return { fit, edge: edge.join(''), body, main };
}

async function main(): Promise<void> {
  const pictures: Record<string, Awaited<ReturnType<typeof build>>> = {};
  const groups: Record<string, string[]> = {};
  for (const [group, names] of Object.entries(MOTIF_SOURCES)) {
    groups[group] = Object.keys(names);
    for (const [name, icon] of Object.entries(names)) pictures[name] = await build(icon);
  }
  writeFileSync(join(__dirname, '../../contract/motifs.json'), `${JSON.stringify({ groups, pictures }, null, 1)}\n`);
  console.log(Object.keys(pictures).length, 'drawings');
}

void main();
