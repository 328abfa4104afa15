/**
 * Where each thing of the wardrobe is painted, in a coarse grid: a finger takes off what it sees below it. To be run
 * after the wardrobe was drawn: `npx tsx tools/art/touchMaps.ts`.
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
/** Of 255: thin lines count as well. */
const PAINTED = 50;

/** Three digits a row, a bit a cell. */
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

/** Arm and hand lie in one box. */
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
