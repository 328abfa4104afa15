/** Cloth for the dress-up game: one line, one light, and the patterns that are printed on it. */
import { disc, inked, path, round, stroke } from '../../../art/ink';
import { motif, starPath } from '../../../art/scenery';
import { PALETTE, shade } from '../../../art/style';

/** Width of the line round clothes and the figure itself. */
export const LINE = 2.6;

export const ellipse = (x: number, y: number, rx: number, ry = rx): string =>
  `M${round(x - rx)} ${round(y)}a${round(rx)} ${round(ry)} 0 1 0 ${round(rx * 2)} 0a${round(rx)} ${round(ry)} 0 1 0 ${round(-rx * 2)} 0Z`;

export const slab = (x: number, y: number, width: number, height: number, r: number): string =>
  `M${round(x + r)} ${round(y)}h${round(width - 2 * r)}a${r} ${r} 0 0 1 ${r} ${r}v${round(height - 2 * r)}a${r} ${r} 0 0 1 ${-r} ${r}h${round(2 * r - width)}a${r} ${r} 0 0 1 ${-r} ${-r}v${round(2 * r - height)}a${r} ${r} 0 0 1 ${r} ${-r}Z`;

/** Makes an id from a text. Ids must differ when many drawings are in one document. */
function nameOf(text: string): string {
  let sum = 7;
  for (let i = 0; i < text.length; i++) sum = (sum * 31 + text.charCodeAt(i)) >>> 0;
  return `c${sum.toString(36)}`;
}

export const inside = (d: string, art: string, rule: 'evenodd' | 'nonzero' = 'evenodd'): string => {
  const id = nameOf(d);
  return `<clipPath id="${id}"><path clip-rule="${rule}" d="${d}"/></clipPath><g clip-path="url(#${id})">${art}</g>`;
};

interface Cut {
  /** A pattern that is printed or sewn on. */
  print?: string;
  /** How thick the thing is: the width of its shady edge. */
  depth?: number;
  line?: number;
  /** Overlapping parts become one shape. Otherwise a shape inside another is a hole. */
  isMelted?: boolean;
}

/** A piece of cloth, leather or tin: shady below and to the right, light on its upper left edge. */
export function sewn(d: string, color: string, { print = '', depth = 4, line = LINE, isMelted }: Cut = {}): string {
  const id = nameOf(`${d}${depth}`);
  const rule = isMelted ? 'nonzero' : 'evenodd';
  const rim = (name: string, x: number, y: number, fill: string, opacity: number) =>
    `<mask id="${id}${name}"><path d="M-400 -400H800V800H-400Z" fill="#fff"/><path fill-rule="${rule}" transform="translate(${round(x)} ${round(y)})" d="${d}" fill="#000"/></mask><g mask="url(#${id}${name})"><path d="M-400 -400H800V800H-400Z" fill="${fill}" fill-opacity="${opacity}"/></g>`;
  return `${inked(`<path fill-rule="${rule}" d="${d}" fill="${color}"/>`, line)}${inside(
    d,
    print + rim('s', -depth, -depth * 0.8, PALETTE.ink, 0.2) + rim('l', depth * 0.5, depth * 0.5, '#FFFFFF', 0.45),
    rule,
  )}`;
}

type Area = [left: number, top: number, right: number, bottom: number];

/** Repeats a drawing over an area, each second row moved by half a step. */
function scatter([left, top, right, bottom]: Area, step: number, draw: (x: number, y: number, i: number) => string) {
  let art = '';
  let i = 0;
  for (let row = 0; top + row * step * 0.8 <= bottom + step; row++) {
    for (let x = left + (row % 2 ? step / 2 : 0); x <= right + step; x += step)
      art += draw(x, top + row * step * 0.8, i++);
  }
  return art;
}

export const dots = (area: Area, color: string, r = 2.4, step = 10) =>
  scatter(area, step, (x, y) => disc(x, y, r, color));

export const starry = (area: Area, color: string, r = 3.6, step = 13) =>
  scatter(
    area,
    step,
    (x, y, i) =>
      `<g transform="translate(${round(x)} ${round(y)}) rotate(${(i * 23) % 60})">${path(starPath(r, 0.5), color)}</g>`,
  );

const HEART = 'M0 3.6C-2.4 2 -4 .4 -4 -1.4C-4 -4 -.8 -4.2 0 -2C.8 -4.2 4 -4 4 -1.4C4 .4 2.4 2 0 3.6Z';
export const heart = (x: number, y: number, size: number, color: string, turn = 0) =>
  `<g transform="translate(${round(x)} ${round(y)}) scale(${round(size / 8)}) rotate(${turn})">${path(HEART, color)}</g>`;
export const hearts = (area: Area, color: string, size = 7, step = 13) =>
  scatter(area, step, (x, y, i) => heart(x, y, size, color, (i % 3) * 14 - 14));

export const blossom = (x: number, y: number, r: number, color: string, middle: string = PALETTE.yellow) =>
  [0, 72, 144, 216, 288]
    .map(turn => {
      const angle = ((turn - 90) * Math.PI) / 180;
      return disc(x + Math.cos(angle) * r * 0.6, y + Math.sin(angle) * r * 0.6, r * 0.45, color);
    })
    .join('') + disc(x, y, r * 0.36, middle);
export const blossoms = (area: Area, color: string, r = 4.4, step = 14, middle?: string) =>
  scatter(area, step, (x, y) => blossom(x, y, r, color, middle));

export const bands = ([left, top, right, bottom]: Area, color: string, width = 4, step = 9) => {
  let d = '';
  for (let y = top; y <= bottom; y += step) d += `M${left} ${round(y)}H${right}`;
  return `<path d="${d}" stroke="${color}" stroke-width="${width}"/>`;
};
export const pillars = ([left, top, right, bottom]: Area, color: string, width = 3, step = 8) => {
  let d = '';
  for (let x = left; x <= right; x += step) d += `M${round(x)} ${top}V${bottom}`;
  return `<path d="${d}" stroke="${color}" stroke-width="${width}"/>`;
};
export const slants = ([left, top, right, bottom]: Area, color: string, width = 4, step = 10) => {
  let d = '';
  const height = bottom - top;
  for (let x = left - height; x <= right; x += step) d += `M${round(x)} ${bottom}l${height} ${-height}`;
  return `<path d="${d}" stroke="${color}" stroke-width="${width}"/>`;
};
/** A blanket's checks: where the bands cross, the colour deepens. */
export const checks = (area: Area, color: string, width = 5, step = 12) =>
  `<g opacity=".6">${bands(area, color, width, step)}${pillars(area, color, width, step)}</g>`;
export const waves = ([left, top, right, bottom]: Area, color: string, width = 2.6, step = 9) => {
  let art = '';
  for (let y = top; y <= bottom + step; y += step) {
    let d = `M${left} ${round(y)}`;
    for (let x = left; x < right; x += 10) d += 'l5 -4l5 4';
    art += stroke(d, color, width);
  }
  return art;
};
/** Seams: short stitches along a line. */
export const stitches = (d: string, color: string, width = 1.4) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-dasharray="3.4 2.6" stroke-linecap="round"/>`;

/** One of the motifs (`art/motifs.ts`), with the line of clothes. */
export const charm = (name: string, x: number, y: number, size: number, color?: string, rotate = 0) =>
  motif(name, x - size / 2, y - size / 2, size, { color, rotate, line: Math.round((2.2 / size) * 1000) / 10 });

export const fold = (d: string, color: string, width = 2) => stroke(d, shade(color, -0.3), width);
export const shine = (d: string, width = 3, opacity = 0.6) =>
  stroke(d, '#FFFFFF', width).replace('<g', `<g opacity="${opacity}"`);
