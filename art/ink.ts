import { readFileSync } from 'node:fs';
import { parse } from 'opentype.js';
import { PALETTE } from './style';

/** Shapes with our line round them: the line lies behind, so that touching parts melt into one silhouette. */
export function inked(parts: string, line = 4, ink: string = PALETTE.ink): string {
  const edge = parts.replace(/ (fill|stroke|stroke-width|opacity)="[^"]*"/g, '');
  return `<g fill="${ink}" stroke="${ink}" stroke-width="${line * 2}" stroke-linejoin="round" stroke-linecap="round">${edge}</g>${parts}`;
}

export const at = (x: number, y: number, scale: number, art: string, rotate = 0): string =>
  `<g transform="translate(${round(x)} ${round(y)})${scale === 1 ? '' : ` scale(${round(scale)})`}${rotate ? ` rotate(${rotate})` : ''}">${art}</g>`;

export const round = (value: number): number => Math.round(value * 100) / 100;

export const disc = (x: number, y: number, r: number, fill: string): string =>
  `<circle cx="${round(x)}" cy="${round(y)}" r="${round(r)}" fill="${fill}"/>`;

export const oval = (x: number, y: number, rx: number, ry: number, fill: string): string =>
  `<ellipse cx="${round(x)}" cy="${round(y)}" rx="${round(rx)}" ry="${round(ry)}" fill="${fill}"/>`;

export const box = (x: number, y: number, width: number, height: number, r: number, fill: string): string =>
  `<rect x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}" rx="${r}" fill="${fill}"/>`;

export const path = (d: string, fill: string): string => `<path d="${d}" fill="${fill}"/>`;

/** A thick round line; with `edge` it gets our line on both sides. */
export const stroke = (d: string, color: string, width: number, edge = 0): string =>
  `<g fill="none" stroke-linecap="round" stroke-linejoin="round">${edge ? `<path d="${d}" stroke="${PALETTE.ink}" stroke-width="${width + edge * 2}"/>` : ''}<path d="${d}" stroke="${color}" stroke-width="${width}"/></g>`;

/** The same sequence each time, so that a picture only changes when its script does. */
export function dice(seed: number): () => number {
  let state = (seed * 2654435761) >>> 0 || 1;
  return () => {
    state ^= state << 13;
    state ^= state >>> 17;
    state ^= state << 5;
    state >>>= 0;
    return state / 2 ** 32;
  };
}

const FACES = {
  regular: '@expo-google-fonts/nunito/700Bold/Nunito_700Bold.ttf',
  bold: '@expo-google-fonts/nunito/800ExtraBold/Nunito_800ExtraBold.ttf',
  black: '@expo-google-fonts/nunito/900Black/Nunito_900Black.ttf',
  chinese: './fonts/noto-sans-sc-black.ttf',
};
type Face = keyof typeof FACES;
const fonts = new Map<Face, ReturnType<typeof parse>>();

function getFont(face: Face) {
  let font = fonts.get(face);
  if (!font) {
    const file = readFileSync(require.resolve(FACES[face]));
    font = parse(file.buffer.slice(file.byteOffset, file.byteOffset + file.byteLength) as ArrayBuffer);
    fonts.set(face, font);
  }
  return font;
}

export const canLetter = (text: string, face: Face): boolean =>
  [...text].every(letter => getFont(face).charToGlyphIndex(letter) > 0);

/** How wide a text is, as a share of its size. */
export const widthOfLetters = (text: string, face: Face): number => getFont(face).getAdvanceWidth(text, 1);

/** Letters as outlines, centred about x, standing on the line y. */
export function lettering(
  text: string,
  x: number,
  y: number,
  size: number,
  fill: string,
  face: Face = 'black',
): string {
  const font = getFont(face);
  const left = x - font.getAdvanceWidth(text, size) / 2;
  return `<path d="${font.getPath(text, left, y, size).toPathData(1)}" fill="${fill}"/>`;
}
