const BLACK = '#242020';
const INK = '#4A3F6F';

/** Drawn in units of the head's box, which is 140 by 138; the layer stands in its middle. */
export interface HairLayer {
  width: number;
  height: number;
  top: number;
  svg: (color?: string) => string;
}

const layer =
  (width: number, top: number, height: number) =>
  (edge: string, detail = ''): HairLayer => ({
    width,
    top,
    height,
    svg: (color = BLACK) =>
      `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${70 - width / 2} ${top} ${width} ${height}" fill="none"><g fill="${INK}" stroke="${INK}" stroke-width="5.2" stroke-linejoin="round">${edge}</g><g fill="${color}">${edge}</g>${detail}</svg>`,
  });

const bob = layer(150, -4, 140);

export const HAIR_SHAPES: readonly { front?: HairLayer; back?: HairLayer }[] = [
  { back: bob('<path d="M8 60C8 -14 132 -14 132 60V118Q132 130 120 130H20Q8 130 8 118Z"/>') },
];
