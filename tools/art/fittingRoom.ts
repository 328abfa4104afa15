/**
 * Draws clothes of the dress-up game on figures: `npx tsx tools/art/fittingRoom.ts FILE [hat|hair|...]`. Shows all
 * things of one kind, or without a kind figures in random clothes. Prints which pictures are cut off at their edge.
 */
import sharp from 'sharp';
import { dice } from '../../art/ink';
import { HAIR_SHAPES } from '../../src/modules/dress-up/wardrobe/hairShapes';
import * as measures from '../../src/modules/dress-up/wardrobe/measures';
import { drawFigure, type Outfit } from './dressedFigure';
import { document, type Picture } from './picture';
import { dressUp } from './pictures/dressUp';
import { writeSheet } from './sheet';

/**
 * Draws figures in the game's clothes on one sheet and then checks the game's pictures for parts
 * that stick out. These counts say how many ids each kind has, and ids run from 1 to the count.
 * main either goes through one kind id by id or asks dressAnyhow for 40 mixed figures; both start
 * from look, which gives skin, hair colours, face and wave. The check runs after the sheet,
 * whatever was drawn on it.
 */
const COUNTS = {
  hat: measures.HATS.length,
  hair: HAIR_SHAPES.length,
  beard: measures.BEARDS.length,
  glasses: measures.GLASSES.length,
  jacket: measures.JACKETS.length,
  bag: measures.BAGS.length,
  scarf: measures.SCARVES.length,
  pants: measures.PANTS.length,
  shoes: measures.SHOES.length,
};
type Kind = keyof typeof COUNTS;
/** How likely a figure wears each kind. */
const HABITS: Record<Kind, number> = {
  hat: 0.5,
  hair: 0.9,
  beard: 0.15,
  glasses: 0.3,
  jacket: 0.8,
  bag: 0.3,
  scarf: 0.3,
  pants: 0.95,
  shoes: 0.95,
};
const SKINS = ['#FFE0C4', '#E0B185', '#CB8442', '#AE7249', '#6B4D3E', '#6DB0C2', '#A98BB8'];
const HAIRS = ['#242020', '#C08F6E', '#F1B211', '#72361C', '#E5580B', '#F6EADC', '#FF59A9', '#62D960'];
const FACES = [1, 2, 3, 4, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16];

/**
 * The lists have 7, 8 and 15 entries, so they run out of step, and a pair of skin and hair colour
 * comes back only after 56 figures. Hair and beard always match.
 */
const look = (i: number): Outfit => ({
  skinColor: SKINS[i % SKINS.length],
  hairColor: HAIRS[i % HAIRS.length],
  beardColor: HAIRS[i % HAIRS.length],
  face: FACES[i % FACES.length],
  wave: i % 3 === 1 ? [-70, 40] : undefined,
});

function dressAnyhow(i: number): Outfit {
  // The seed depends only on the index, so each run shows the same figures. Adding or moving a
  // kind in the counts changes the draws that follow it.
  const random = dice(i + 1);
  const clothes = Object.entries(COUNTS).map(([kind, count]) => {
    const isWorn = random() < HABITS[kind as Kind];
    return [kind, isWorn ? 1 + Math.floor(random() * count) : undefined];
  });
  return { ...look(i), ...Object.fromEntries(clothes) };
}

/** Whether a part of the drawing lies beyond the edge of its picture. */
async function isCutOff({ art, width, height }: Picture): Promise<boolean> {
  // A rim is added round the picture so that parts beyond its edge are rendered instead of lost.
  const margin = 20;
  const [outer, inner] = [width + 2 * margin, height + 2 * margin];
  const framed = `<g transform="translate(${margin} ${margin})">${art}</g>`;
  const { data, info } = await sharp(Buffer.from(document(framed, outer, inner)))
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  return data.some((alpha, i) => {
    // Only each fourth byte is alpha. Pixels less than half opaque are passed over, so soft edges
    // don't count.
    if (i % 4 !== 3 || alpha < 128) return false;
    const [x, y] = [((i - 3) / 4) % info.width, Math.floor((i - 3) / 4 / info.width)];
    // One pixel of overlap is allowed on each side: in a picture 100 wide, x may go from 19 to
    // 120.
    return x < margin - 1 || y < margin - 1 || x > margin + width || y > margin + height;
  });
}

async function main([file, kind]: string[]): Promise<void> {
  const outfits = kind
    ? Array.from({ length: COUNTS[kind as Kind] }, (_, i): Outfit => ({ ...look(i), [kind]: i + 1 }))
    : Array.from({ length: 40 }, (_, i) => dressAnyhow(i));
  // The figure is 200 by 268, so this leaves 35 at each side, 95 above for tall hats and 7 below.
  const items = outfits.map((outfit, i) => ({
    name: String(i + 1),
    picture: Buffer.from(document(`<g transform="translate(35 95)">${drawFigure(outfit)}</g>`, 270, 370)),
  }));
  await writeSheet(file, items, { cell: 200, columns: 10 });
  for (const picture of dressUp.filter(({ file }) => !/backgrounds|list-bg/.test(file))) {
    if (await isCutOff(picture)) console.log(`${picture.file} is cut off`);
  }
}

void main(process.argv.slice(2));
