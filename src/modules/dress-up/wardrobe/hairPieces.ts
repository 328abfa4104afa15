/** Locks, braids and caps that hairstyles are put together from. */
const BLACK = '#242020';
const INK = '#4A3F6F';
/** Stands for the chosen colour until a layer is drawn. */
const COLOR = 'HAIR';

/** Drawn in units of the head's box, which is 140 by 138; the layer stands in its middle. */
export interface HairLayer {
  width: number;
  height: number;
  top: number;
  svg: (color?: string) => string;
}

export function layer(
  [width, top, bottom]: readonly [width: number, top: number, bottom: number],
  ...parts: string[]
): HairLayer {
  const height = bottom - top;
  const frame = `width="${width}" height="${height}" viewBox="${70 - width / 2} ${top} ${width} ${height}"`;
  const art = `<svg xmlns="http://www.w3.org/2000/svg" ${frame} fill="none">${parts.join('')}</svg>`;
  return { width, height, top, svg: (color = BLACK) => art.replaceAll(COLOR, color) };
}

/** A lock with the outline that everything in this game has. */
export const lock = (d: string, fill = COLOR) =>
  `<path d="${d}" fill="${INK}" stroke="${INK}" stroke-width="5.2" stroke-linejoin="round"/><path d="${d}" fill="${fill}"/>`;
export const hairs = (d: string) =>
  `<path d="${d}" stroke="${INK}" stroke-opacity=".5" stroke-width="2.4" stroke-linecap="round"/>`;
export const gloss = (d: string) =>
  `<path d="${d}" stroke="#fff" stroke-opacity=".28" stroke-width="5" stroke-linecap="round"/>`;
const flip = (art: string) => `<g transform="translate(140 0) scale(-1 1)">${art}</g>`;
export const both = (art: string) => art + flip(art);

export const bead = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`;
export const beads = (list: readonly (readonly [number, number, number])[]) =>
  list.map(([x, y, r]) => bead(x, y, r)).join('');

export const RED = '#FB6467';
export const YELLOW = '#FFCF3F';
export const TEAL = '#35C2B5';
export const PINK = '#FF92BE';

/** From ear to ear over the top, a little wider than the cap beneath. */
export const TOP = 'M10 80C2 28 30 -5 70 -5S138 28 130 80';
export const parted = lock(`${TOP}C126 58 100 44 70 26C40 44 14 58 10 80Z`) + hairs('M70 26V6');
export const sleek = lock(`${TOP}C126 54 104 37 70 37S14 54 10 80Z`);
export const shine = gloss('M30 28Q42 10 62 6');

/** Three strands, again and again. */
export const braid = (x: number, from: number, count: number, tie: string) => {
  const knots = Array.from({ length: count }, (_, i) => {
    const y = from + i * 15;
    return lock(
      `M${x - 10} ${y}Q${x} ${y - 8} ${x + 10} ${y}Q${x + 11} ${y + 12} ${x} ${y + 18}Q${x - 11} ${y + 12} ${x - 10} ${y}Z`,
    );
  }).reverse();
  const end = from + count * 15;
  return `${lock(`M${x - 5} ${end}H${x + 5}L${x + 8} ${end + 15}Q${x} ${end + 20} ${x - 8} ${end + 15}Z`)}${knots.join('')}${lock(`M${x - 7} ${end - 1}H${x + 7}V${end + 5}H${x - 7}Z`, tie)}`;
};

/** A thin braid that hangs from under the cap of hair. */
export const plait = (x: number, from: number, to: number) => {
  const strands = Array.from(
    { length: Math.floor((to - from - 14) / 13) },
    (_, i) => `M${x - 5} ${from + 12 + i * 13}l10 5`,
  );
  return (
    lock(`M${x - 8} ${from}a8 8 0 0 1 16 0V${to}a8 8 0 0 1 -16 0Z`) +
    hairs(strands.join('')) +
    lock(`M${x - 8} ${to - 8}h16v6h-16Z`, YELLOW)
  );
};

/** A lock that winds about itself. */
export const ringlet = (x: number, from: number, turns: number) =>
  Array.from({ length: turns }, (_, i) => {
    const y = from + i * 19;
    const r = 15 - i;
    return lock(
      `M${x - r} ${y + 3}Q${x - r + 2} ${y - 8} ${x + 2} ${y - 6}Q${x + r + 2} ${y - 4} ${x + r} ${y + 9}Q${x + r - 2} ${y + 20} ${x - 3} ${y + 18}Q${x - r - 2} ${y + 16} ${x - r} ${y + 3}Z`,
    );
  })
    .reverse()
    .join('');

export const flower = (x: number, y: number, color: string) =>
  `${lock(beads([0, 72, 144, 216, 288].map(turn => [Math.round(x + Math.sin((turn * Math.PI) / 180) * 8), Math.round(y - Math.cos((turn * Math.PI) / 180) * 8), 5.5])), color)}<path d="${bead(x, y, 4.6)}" fill="${YELLOW}"/>`;
