/**
 * Writes which cells of a coarse grid each piece of clothing covers, so that a finger takes off the piece that it
 * touches: `npx tsx tools/art/touchMaps.ts`. Run it after drawing the wardrobe.
 */
import { existsSync, writeFileSync } from 'node:fs';
import sharp from 'sharp';
import { BEARD_SHAPES } from '../../src/modules/dress-up/wardrobe/beardShapes';
import {
  renderArm,
  renderBody,
  renderFoot,
  renderHand,
  renderHead,
  renderLegs,
} from '../../src/modules/dress-up/wardrobe/bodyShapes';
import { HAIR_SHAPES } from '../../src/modules/dress-up/wardrobe/hairShapes';

const ASSETS = 'src/modules/dress-up/assets';
const GRID = 12;
/** A cell is covered if its opacity, of 255, is more than this. Thin lines count as well. */
const PAINTED = 50;

/** Writes each row of cells as three hexadecimal digits: a bit for each cell. */
async function toMap(picture: string | Buffer): Promise<string> {
  const cells = await sharp(picture)
    .ensureAlpha()
    .extractChannel('alpha')
    .resize(GRID, GRID, { fit: 'fill', kernel: 'cubic' })
    .raw()
    .toBuffer();
  const bits = Array.from(cells, opacity => (opacity > PAINTED ? 1 : 0));
  const rows = Array.from({ length: GRID }, (_, row) => bits.slice(row * GRID, (row + 1) * GRID));
  return rows.map(row => Number.parseInt(row.join(''), 2).toString(16).padStart(3, '0')).join('');
}

const readFolder = (folder: string, name = (id: number) => `${id}`): Promise<string[]> => {
  const files: string[] = [];
  for (let id = 1; existsSync(`${ASSETS}/${folder}/${name(id)}@opt@2x.png`); id += 1) {
    files.push(`${ASSETS}/${folder}/${name(id)}@opt@2x.png`);
  }
  return Promise.all(files.map(toMap));
};

const readShapes = (shapes: readonly ((() => string) | undefined)[]) =>
  Promise.all(shapes.map(draw => (draw ? toMap(Buffer.from(draw())) : '')));

/** The arm and the hand have one map. */
const arm = renderArm().replace('</svg>', `<g transform="translate(3 44.25)">${renderHand()}</g></svg>`);

async function main(): Promise<void> {
  const maps = {
    hat: await readFolder('hats'),
    glasses: await readFolder('glasses'),
    scarf: await readFolder('scarf'),
    bag: await readFolder('bags', id => (id === 1 ? 'bag' : `bag-${id - 1}`)),
    jacket: await readFolder('jackets', id => `${id}-body`),
    shoes: await readFolder('shoes'),
    pants: await readFolder('pants'),
    beard: await readShapes(BEARD_SHAPES),
    hairFront: await readShapes(HAIR_SHAPES.map(({ front }) => front?.svg)),
    hairBack: await readShapes(HAIR_SHAPES.map(({ back }) => back?.svg)),
    body: await readShapes([renderHead, renderBody, () => arm, renderLegs, renderFoot]),
  };
  writeFileSync(`${ASSETS}/touchMaps.json`, `${JSON.stringify(maps, null, 1)}\n`);
}

main();
