/** The figure of the dress-up game with its clothes on, as the app puts it together: in a box of 200 by 268. */
import { at } from '../../art/ink';
import { BEARD_SHAPES } from '../../src/modules/dress-up/wardrobe/beardShapes';
import {
  renderArm,
  renderBody,
  renderFoot,
  renderHair,
  renderHand,
  renderHead,
  renderLegs,
  renderNeck,
} from '../../src/modules/dress-up/wardrobe/bodyShapes';
import type { HairLayer } from '../../src/modules/dress-up/wardrobe/hairPieces';
import { HAIR_SHAPES } from '../../src/modules/dress-up/wardrobe/hairShapes';
import * as measures from '../../src/modules/dress-up/wardrobe/measures';
import { BAG_DRAWINGS, SCARF_DRAWINGS } from './pictures/dressUpExtras';
import { FACE_DRAWINGS, GLASSES_DRAWINGS } from './pictures/dressUpFaces';
import { HAT_DRAWINGS } from './pictures/dressUpHats';
import { PANTS_DRAWINGS } from './pictures/dressUpPants';
import { SHOE_DRAWINGS } from './pictures/dressUpShoes';
import { TOPS } from './pictures/dressUpTops';

export interface Piece {
  art: string;
  width: number;
  height: number;
  /** The distance from the top or the bottom of the box that contains the piece. */
  top?: number;
  bottom?: number;
}

/** What a figure wears, by id, as the game keeps it. */
export interface Outfit {
  hat?: number;
  hair?: number;
  beard?: number;
  glasses?: number;
  jacket?: number;
  bag?: number;
  scarf?: number;
  pants?: number;
  shoes?: number;
  skinColor?: string;
  hairColor?: string;
  beardColor?: string;
  /** Without a number the face is empty. */
  face?: number;
  /** How far the arm on the right and its hand are turned, in degrees, to wave. */
  wave?: [arm: number, hand: number];
}

type List = readonly measures.Measure[];
const sized = ([width, height]: measures.Measure, art: string): Piece => ({ width, height, art });

/** Moves a drawing from where it is worn into a picture of its own. */
const moved = (x: number, y: number, art: string) => at(x, y, 1, art);

export const hatOf = (id: number): Piece => {
  const [width, height, bottom = 0] = measures.HATS[id - 1];
  return { width, height, bottom, art: moved(width / 2 - 70, height + bottom - 138, HAT_DRAWINGS[id - 1]) };
};
export const glassesOf = (id: number): Piece => {
  const [width, height, top = 0] = measures.GLASSES[id - 1];
  return { width, height, top, art: moved(width / 2 - 46, -top, GLASSES_DRAWINGS[id - 1]) };
};
const plain =
  (list: List, drawings: readonly string[]) =>
  (id: number): Piece => ({
    ...sized(list[id - 1], drawings[id - 1]),
    top: list[id - 1][2],
  });
export const pantsOf = plain(measures.PANTS, PANTS_DRAWINGS);
export const shoeOf = plain(measures.SHOES, SHOE_DRAWINGS);
export const scarfOf = plain(measures.SCARVES, SCARF_DRAWINGS);
export const bagOf = plain(measures.BAGS, BAG_DRAWINGS);
const beardOf = (id: number, color?: string): Piece => ({
  ...sized(measures.BEARDS[id - 1], inner(BEARD_SHAPES[id - 1](color))),
  bottom: measures.BEARDS[id - 1][2],
});
const layerOf = (layer: HairLayer | undefined, color?: string): Piece | undefined =>
  layer && {
    width: layer.width,
    height: layer.height,
    top: layer.top,
    art: `<g transform="translate(${layer.width / 2 - 70} ${-layer.top})">${inner(layer.svg(color))}</g>`,
  };
export const jacketOf = (id: number): { body: Piece; back?: Piece; sleeve: Piece } => {
  const { body, back, sleeve } = TOPS[id - 1];
  const { body: front, back: behind } = measures.JACKETS[id - 1];
  const [width, height, top = 0] = front;
  return {
    body: { width, height, top, art: moved(width / 2 - 43, -top, body) },
    back: behind && { ...sized(behind, moved(behind[0] / 2 - 100, -(behind[2] ?? 0), back ?? '')), top: behind[2] },
    sleeve: { width: 84, height: 84, art: sleeve },
  };
};

/** The shapes of an SVG document. They have no fill but their own. */
const inner = (svg: string) => `<g fill="none">${svg.replace(/^<svg[^>]*>|<\/svg>$/g, '')}</g>`;

/** Puts a piece into the middle of a box whose left top corner is at x, y. */
function put(piece: Piece | undefined, x: number, y: number, width: number, height: number): string {
  if (!piece) return '';
  const top = piece.bottom === undefined ? y + (piece.top ?? 0) : y + height - piece.bottom - piece.height;
  const left = x + (width - piece.width) / 2;
  return `<svg x="${left}" y="${top}" width="${piece.width}" height="${piece.height}" viewBox="0 0 ${piece.width} ${piece.height}">${piece.art}</svg>`;
}

const mirrored = (x: number, y: number, art: string) => `<g transform="translate(${x} ${y}) scale(-1 1)">${art}</g>`;

const worn = <Item>(id: number | undefined, make: (id: number) => Item) => (id ? make(id) : undefined);

/** The head with all that sits on it; `behind` is the hair that hangs down the back. */
export function drawHead(outfit: Outfit): { behind: string; head: string } {
  const { skinColor, hairColor } = outfit;
  const hair = worn(outfit.hair, id => HAIR_SHAPES[id - 1]);
  const hidesHair = outfit.hat !== undefined && outfit.hat !== measures.HAT_OVER_HAIR;
  return {
    behind: put(layerOf(hair?.back, hairColor), 30, 0, 140, 138),
    head: [
      at(30, 0, 1, inner(renderHair(hairColor)) + inner(renderHead(skinColor))),
      hidesHair ? '' : put(layerOf(hair?.front, hairColor), 30, 0, 140, 138),
      outfit.face === undefined ? '' : at(54, 72, 1, FACE_DRAWINGS[outfit.face]),
      put(worn(outfit.glasses, glassesOf), 54, 72, 92, 76),
      put(worn(outfit.hat, hatOf), 30, 0, 140, 138),
      put(
        worn(outfit.beard, id => beardOf(id, outfit.beardColor)),
        30,
        0,
        140,
        138,
      ),
    ].join(''),
  };
}

export function drawLegs(outfit: Outfit): string {
  const { skinColor } = outfit;
  const shoe = worn(outfit.shoes, shoeOf);
  const foot = inner(renderFoot(skinColor)) + put(shoe && { ...shoe, top: undefined, bottom: 0 }, 0, 0, 40, 18);
  return [
    at(72, 194, 1, inner(renderLegs(skinColor))),
    put(worn(outfit.pants, pantsOf), 72, 194, 56, 68),
    mirrored(94, 245, foot),
    at(106, 245, 1, foot),
  ].join('');
}

/** Arms and body, without what hangs behind them. */
export function drawBody(outfit: Outfit): string {
  const { skinColor, wave = [0, 0] } = outfit;
  const jacket = worn(outfit.jacket, jacketOf);
  const arm = (turn = 0, handTurn = 0) =>
    `<g transform="rotate(${turn} 62 20)">${inner(renderArm(skinColor))}<g transform="translate(3 44.25) rotate(${handTurn} 27 9.63) translate(.29) scale(.969)">${inner(renderHand(skinColor))}</g>${jacket?.sleeve.art ?? ''}</g>`;
  return [
    at(10, 122, 1, arm()),
    mirrored(190, 122, arm(-wave[0], wave[1])),
    at(57, 126, 1, inner(renderBody()) + inner(renderNeck(skinColor))),
    put(jacket?.body, 57, 126, 86, 74),
    put(worn(outfit.bag, bagOf), 57, 126, 86, 74),
    put(worn(outfit.scarf, scarfOf), 57, 126, 86, 74),
  ].join('');
}

export function drawFigure(outfit: Outfit): string {
  const { behind, head } = drawHead(outfit);
  const back = put(worn(outfit.jacket, jacketOf)?.back, 0, 0, 200, 206);
  return back + behind + drawLegs(outfit) + drawBody(outfit) + head;
}
