/** The figure of the dress-up game with its clothes on, as the app puts it together: in a box of 200 by 268. */

import { at } from '../../art/ink';
import {
  renderArm,
  renderBody,
  renderFoot,
  renderHair,
  renderHand,
  renderHead,
  renderLegs,
} from '../../src/modules/dress-up/wardrobe/bodyShapes';

export interface Piece {
  art: string;
  width: number;
  height: number;
  /** From the top, or from the bottom, of the box that carries it. */
  top?: number;
  bottom?: number;
}

export interface Outfit {
  skin?: string;
  hairColor?: string;
  face?: Piece;
  hat?: Piece;
  hidesHair?: boolean;
  hairFront?: Piece;
  hairBack?: Piece;
  beard?: Piece;
  glasses?: Piece;
  jacket?: { body?: Piece; back?: Piece; sleeve?: Piece };
  bag?: Piece;
  scarf?: Piece;
  pants?: Piece;
  shoes?: Piece;
  /** Turn of the arm on the right and of its hand, in degrees: the wave. */
  wave?: [arm: number, hand: number];
}

const inner = (svg: string) => svg.replace(/^<svg[^>]*>|<\/svg>$/g, '');

/** Centred across a box whose left top corner is at x, y. */
function put(piece: Piece | undefined, x: number, y: number, width: number, height: number): string {
  if (!piece) return '';
  const top = piece.bottom === undefined ? y + (piece.top ?? 0) : y + height - piece.bottom - piece.height;
  const left = x + (width - piece.width) / 2;
  return `<svg x="${left}" y="${top}" width="${piece.width}" height="${piece.height}" viewBox="0 0 ${piece.width} ${piece.height}">${piece.art}</svg>`;
}

export function drawFigure(outfit: Outfit): string {
  const { skin, hairColor, jacket, wave = [0, 0] } = outfit;
  const arm = (turn = 0, handTurn = 0) =>
    `<g transform="rotate(${turn} 62 20)">${inner(renderArm(skin))}<g transform="translate(3 44.25) rotate(${handTurn} 27 9.63)">${inner(renderHand(skin))}</g>${jacket?.sleeve?.art ?? ''}</g>`;
  const foot =
    inner(renderFoot(skin)) + put(outfit.shoes && { ...outfit.shoes, bottom: 0, top: undefined }, 0, 0, 40, 18);
  const back = put(jacket?.back, 0, 0, 200, 206) + put(outfit.hairBack, 30, 0, 140, 138);
  const legs =
    at(72, 194, 1, inner(renderLegs(skin))) +
    put(outfit.pants, 72, 194, 56, 68) +
    `<g transform="translate(94 245) scale(-1 1)">${foot}</g>` +
    at(106, 245, 1, foot);
  const arms = at(10, 122, 1, arm()) + `<g transform="translate(190 122) scale(-1 1)">${arm(-wave[0], wave[1])}</g>`;
  const body =
    at(57, 126, 1, inner(renderBody())) +
    put(jacket?.body, 57, 126, 86, 74) +
    put(outfit.bag, 57, 126, 86, 74) +
    put(outfit.scarf, 57, 126, 86, 74);
  const head =
    at(30, 0, 1, inner(renderHair(hairColor)) + inner(renderHead(skin))) +
    (outfit.hidesHair ? '' : put(outfit.hairFront, 30, 0, 140, 138)) +
    put(outfit.face, 54, 72, 92, 76) +
    put(outfit.glasses, 54, 72, 92, 76) +
    put(outfit.hat, 30, 0, 140, 138) +
    put(outfit.beard, 30, 0, 140, 138);
  return back + legs + arms + body + head;
}
