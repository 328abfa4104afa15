import data from '../contract/motifs.json';
import { LINE, PALETTE, shade, toHex, toLch } from './style';

interface MotifData {
  /** Scale and place that fit the drawing into the box of 100. */
  fit: [scale: number, x: number, y: number];
  /** The parts whose edges make the silhouette. */
  edge: string;
  body: string;
  /** The colour that gives the thing its character: the apple's red. */
  main: string;
}

export interface MotifOptions {
  /** Another colour for the thing's main parts: a blue apple. */
  color?: string;
  /** The whole thing in one flat colour: its shadow, or the place where it belongs. */
  silhouette?: string;
  /** Without it the line round the thing is drawn. */
  outline?: false;
  /** Colour of that line. */
  ink?: string;
  /** Its width in the box of 100: a thing drawn very big needs less. */
  line?: number;
  /** Turned clockwise about the middle, in degrees. */
  rotate?: number;
  /** Looking the other way. */
  flip?: boolean;
  /** Where the drawing's box stands and how wide it is; by default 0, 0 and 100. */
  x?: number;
  y?: number;
  size?: number;
}

const PICTURES = data.pictures as unknown as Record<string, MotifData>;

const SHAPES: Record<string, string> = {
  circle: '<circle cx="50" cy="50" r="44"/>',
  square: '<rect x="10" y="10" width="80" height="80" rx="7"/>',
  triangle: '<path d="M45 12Q50 4 55 12L94 82Q98 90 89 90H11Q2 90 6 82Z"/>',
  rectangle: '<rect x="5" y="24" width="90" height="52" rx="7"/>',
  oval: '<ellipse cx="50" cy="50" rx="45" ry="31"/>',
  diamond: '<path d="M45 8Q50 3 55 8L85 45Q89 50 85 55L55 92Q50 97 45 92L15 55Q11 50 15 45Z"/>',
  star: '<path d="M46 8Q50 1 54 8L65 33L91 36Q99 38 93 44L73 62L79 89Q80 97 73 93L50 79L27 93Q20 97 21 89L27 62L7 44Q1 38 9 36L35 33Z"/>',
  heart: '<path d="M50 26C40 3 5 7 6 39C7 62 33 77 47 91Q50 94 53 91C67 77 93 62 94 39C95 7 60 3 50 26Z"/>',
  pentagon: '<path d="M46 8Q50 5 54 8L92 37Q96 40 94 45L80 88Q78 92 74 92H26Q22 92 20 88L6 45Q4 40 8 37Z"/>',
  hexagon:
    '<path d="M28 11H72Q76 11 78 14L96 47Q98 50 96 53L78 86Q76 89 72 89H28Q24 89 22 86L4 53Q2 50 4 47L22 14Q24 11 28 11Z"/>',
  cross:
    '<path d="M39 6H61Q66 6 66 11V34H89Q94 34 94 39V61Q94 66 89 66H66V89Q66 94 61 94H39Q34 94 34 89V66H11Q6 66 6 61V39Q6 34 11 34H34V11Q34 6 39 6Z"/>',
  crescent: '<path d="M58 6C28 4 8 26 8 51C8 77 30 96 55 94C68 93 79 87 86 78C62 82 43 68 42 45C41 28 48 14 60 8Z"/>',
  semicircle: '<path d="M5 68C5 9 95 9 95 68Q95 73 90 73H10Q5 73 5 68Z"/>',
  arrow: '<path d="M52 14L92 46Q97 50 92 54L52 86Q46 90 46 83V67H12Q6 67 6 61V39Q6 33 12 33H46V17Q46 10 52 14Z"/>',
  trapezium: '<path d="M29 20H71Q75 20 77 24L95 74Q97 80 91 80H9Q3 80 5 74L23 24Q25 20 29 20Z"/>',
};

const SHAPE_COLORS = [
  PALETTE.red,
  PALETTE.blue,
  PALETTE.yellow,
  PALETTE.green,
  PALETTE.violet,
  PALETTE.orange,
  PALETTE.teal,
  PALETTE.pink,
];

/** Every drawing's name, by group. */
export const MOTIFS: Readonly<Record<string, readonly string[]>> = { ...data.groups, shapes: Object.keys(SHAPES) };

/** Moves the colours near the thing's own to another colour and keeps their light and shade. */
function recolor(body: string, main: string, color: string): string {
  const from = toLch(main);
  const to = toLch(color);
  return body.replace(/#[0-9a-f]{6}\b/g, hex => {
    const own = toLch(hex);
    const distance = Math.abs(((own.h - from.h + 540) % 360) - 180);
    const belongs = from.c < 0.04 ? own.c < 0.04 : own.c >= 0.04 && distance < 40;
    if (!belongs) return hex;
    return toHex({
      l: Math.min(0.98, Math.max(0.2, to.l + (own.l - from.l))),
      c: to.c * Math.min(1.2, own.c / Math.max(from.c, 0.04)),
      h: to.h,
    });
  });
}

function drawShape(name: string, { color, silhouette, outline, ink = PALETTE.ink, line = LINE }: MotifOptions): string {
  const shape = SHAPES[name];
  if (silhouette) return `<g fill="${silhouette}">${shape}</g>`;
  const fill = color ?? SHAPE_COLORS[Object.keys(SHAPES).indexOf(name) % SHAPE_COLORS.length];
  const rim =
    outline === false
      ? ''
      : `<g fill="${ink}" stroke="${ink}" stroke-width="${line * 2}" stroke-linejoin="round">${shape}</g>`;
  const light = `<g fill="${shade(fill, 0.25)}" transform="translate(7 7) scale(.8)">${shape}</g>`;
  return `<g transform="translate(4 4) scale(.92)">${rim}<g fill="${fill}">${shape}</g>${light}</g>`;
}

function drawPicture(
  name: string,
  { color, silhouette, outline, ink = PALETTE.ink, line = LINE }: MotifOptions,
): string {
  const { fit, edge, body, main } = PICTURES[name];
  const place = `transform="translate(${fit[1]} ${fit[2]}) scale(${fit[0]})"`;
  if (silhouette) return `<g ${place} fill="${silhouette}">${edge}</g>`;
  const width = Math.round((line * 200) / fit[0]) / 100;
  const rim =
    outline === false
      ? ''
      : `<g fill="${ink}" stroke="${ink}" stroke-width="${width}" stroke-linejoin="round">${edge}</g>`;
  return `<g ${place}>${rim}${color ? recolor(body, main, color) : body}</g>`;
}

/** A thing that every five-year-old can name, as a piece of SVG in a box of 100 by 100. */
export function drawMotif(name: string, options: MotifOptions = {}): string {
  if (!(name in SHAPES) && !(name in PICTURES)) throw new Error(`No drawing is called "${name}"`);
  const drawing = name in SHAPES ? drawShape(name, options) : drawPicture(name, options);
  const { x = 0, y = 0, size = 100, rotate, flip } = options;
  const steps = [
    x || y ? `translate(${x} ${y})` : '',
    size === 100 ? '' : `scale(${size / 100})`,
    rotate ? `rotate(${rotate} 50 50)` : '',
    flip ? 'translate(100 0) scale(-1 1)' : '',
  ].filter(Boolean);
  return steps.length ? `<g transform="${steps.join(' ')}">${drawing}</g>` : drawing;
}
