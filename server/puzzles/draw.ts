import { drawMotif, type MotifOptions } from '../../art/motifs';
import { PALETTE, shade } from '../../art/style';
import { GLYPH_LINE, layOutGlyphs } from '../../contract/glyphs';
import type { Shape } from './shapes';
import { hatchBox, hatchShape } from './stripes';

export const INK = PALETTE.ink;
/** The four colours that puzzles ask about: far apart in tone as well as in light. */
export const COLORS = { red: PALETTE.red, blue: PALETTE.blue, yellow: PALETTE.yellow, green: PALETTE.green } as const;
export type Color = keyof typeof COLORS;
export const COLOR_NAMES = Object.keys(COLORS) as Color[];

export const SHADOW = '#5B5382';
/** The colour of the numbers that the child had to find. */
export const FOUND = '#2E9E58';

const round = (value: number) => Math.round(value * 10) / 10;

export function toSvg(width: number, height: number, body: string): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${round(width)} ${round(height)}" width="${round(width)}" height="${round(height)}">${body}</svg>`;
}

/** A thing on its own, in a box of 100. */
export const thing = (name: string, options?: MotifOptions) => toSvg(100, 100, drawMotif(name, options));

/** A thing around a point. */
export function put(name: string, centerX: number, centerY: number, size: number, options?: MotifOptions): string {
  return drawMotif(name, { ...options, x: round(centerX - size / 2), y: round(centerY - size / 2), size });
}

/** How far above the bottom of their box flat things end, in shares of it. */
const LIFTS: Record<string, number> = {
  racingCar: 0.27,
  turtle: 0.18,
  cap: 0.15,
  car: 0.14,
  motorcycle: 0.11,
  tShirt: 0.11,
  boot: 0.11,
  pig: 0.11,
  hedgehog: 0.1,
  policeCar: 0.09,
  truck: 0.08,
  tractor: 0.08,
  elephant: 0.08,
  fish: 0.08,
};

/** Draws a thing that stands on a ground, around a point. Flat things are moved down, or they would float above it. */
export const stand = (name: string, centerX: number, centerY: number, size: number, options?: MotifOptions) =>
  put(name, centerX, centerY + (options?.rotate ? 0 : size * (LIFTS[name] ?? 0)), size, options);

/** Numbers and signs around a point. */
export function write(text: string, centerX: number, centerY: number, height: number, color: string = INK): string {
  const { width, strokes } = layOutGlyphs(text);
  const scale = height / 100;
  const paths = strokes.map(({ x, path }) => `<path transform="translate(${x} 0)" d="${path}"/>`).join('');
  return (
    `<g transform="translate(${round(centerX - (width * scale) / 2)} ${round(centerY - height / 2)}) scale(${scale})" ` +
    `fill="none" stroke="${color}" stroke-width="${GLYPH_LINE}" stroke-linecap="round" stroke-linejoin="round">${paths}</g>`
  );
}

const PUFFS = [
  [27, 60, 19],
  [45, 42, 23],
  [68, 48, 20],
  [79, 63, 15],
].map(([x, y, radius]) => `<circle cx="${x}" cy="${y}" r="${radius}"/>`);

/** A thick white cloud around a point, which something hides behind. */
export function drawCloud(centerX: number, centerY: number, size: number): string {
  const body = `${PUFFS.join('')}<rect x="26" y="55" width="54" height="24" rx="12"/>`;
  return (
    `<g transform="translate(${round(centerX - size / 2)} ${round(centerY - size * 0.49)}) scale(${size / 100})">` +
    `<g fill="${INK}" stroke="${INK}" stroke-width="6.4">${body}</g><g fill="#B5DFFA">${body}</g>` +
    `<g fill="#FFFFFF" transform="translate(3.500 1) scale(.92)">${body}</g></g>`
  );
}

interface PanelOptions {
  fill?: string;
  line?: string;
  lineWidth?: number;
  radius?: number;
  dashed?: boolean;
}

export function panel(x: number, y: number, width: number, height: number, options: PanelOptions = {}): string {
  const { fill = '#FFFFFF', line = '#D5DDF0', lineWidth = 4, radius = 20, dashed } = options;
  const dash = dashed ? ` stroke-dasharray="0.1 12" stroke-linecap="round"` : '';
  return `<rect x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}" rx="${radius}" fill="${fill}" stroke="${line}" stroke-width="${lineWidth}"${dash}/>`;
}

/** The place where the answer belongs. */
export function gap(centerX: number, centerY: number, size: number): string {
  const [x, y] = [centerX - size / 2, centerY - size / 2];
  return (
    panel(x, y, size, size, { fill: '#FFF6D9', line: PALETTE.orange, lineWidth: 6, dashed: true, radius: size * 0.2 }) +
    write('?', centerX, centerY, size * 0.5, PALETTE.orange)
  );
}

/** The ring around what makes an answer right. */
export function ring(centerX: number, centerY: number, size: number): string {
  return panel(centerX - size / 2, centerY - size / 2, size, size, {
    fill: '#E9F9EC',
    line: PALETTE.green,
    lineWidth: 6,
    radius: size * 0.2,
  });
}

export interface Figure {
  shape: Shape;
  color: Color;
  /** Up to 5. */
  dots?: number;
  /** A small white shape in the middle. */
  inner?: Shape;
}

const DOTS: Record<number, [number, number][]> = {
  1: [[50, 54]],
  2: [
    [37, 54],
    [63, 54],
  ],
  3: [
    [36, 62],
    [64, 62],
    [50, 40],
  ],
  4: [
    [38, 44],
    [62, 44],
    [38, 68],
    [62, 68],
  ],
  5: [
    [34, 42],
    [66, 42],
    [50, 56],
    [34, 70],
    [66, 70],
  ],
};

/** Green is striped wherever a colour matters: one child in twenty can't tell it from red. */
const STRIPED: Color = 'green';
const STRIPES = shade(COLORS[STRIPED], -0.3);

/** A coloured shape with nothing on it, in a box of 100. */
const drawShape = (shape: Shape, color: Color) =>
  drawMotif(shape, { color: COLORS[color] }) + (color === STRIPED ? hatchShape(shape, STRIPES) : '');

/** The stripes of a box that is filled with a colour: the sign over a column, a tile. Nothing for most colours. */
export const markBox = (color: Color, x: number, y: number, width: number, height: number, gap = 24) =>
  color === STRIPED ? hatchBox(x, y, width, height, gap, STRIPES) : '';

/** A coloured shape with dots or another shape on it, in a box of 100. */
export function drawFigure({ shape, color, dots = 0, inner }: Figure, x = 0, y = 0, size = 100): string {
  const face = drawShape(shape, color);
  const marks = (DOTS[dots] ?? [])
    .map(([cx, cy]) => `<circle cx="${cx}" cy="${cy}" r="8" fill="#FFFFFF" stroke="${INK}" stroke-width="3.2"/>`)
    .join('');
  const middle = inner
    ? drawMotif(inner, { color: '#FFFFFF', x: 30, y: shape === 'triangle' ? 40 : 32, size: 40 })
    : '';
  return `<g transform="translate(${round(x)} ${round(y)}) scale(${size / 100})">${face}${marks}${middle}</g>`;
}

export const figure = (options: Figure) => toSvg(100, 100, drawFigure(options));

/** The words that tell a figure from others, for screen readers. Each is translated by itself. */
export const figureName = ({ shape, color, dots, inner }: Figure) =>
  [shape, color, ...(dots ? [`dots${dots}`] : []), ...(inner ? ['inside', inner] : [])].join(', ');

export { PALETTE, shade };
