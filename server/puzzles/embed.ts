import type { Box } from '../../contract/arrange';

/** A drawing, whole and as large as it fits, in the middle of a box inside another drawing. */
export function embed(svg: string, { x, y, width, height }: Box): string {
  const [, ownWidth, ownHeight] = (/viewBox="0 0 ([\d.]+) ([\d.]+)"/.exec(svg) ?? []).map(Number);
  const scale = Math.min(height / ownHeight, width / ownWidth);
  const place = [x + (width - ownWidth * scale) / 2, y + (height - ownHeight * scale) / 2, scale].map(
    value => Math.round(value * 1000) / 1000,
  );
  const body = svg.slice(svg.indexOf('>') + 1, -'</svg>'.length);
  return `<g transform="translate(${place[0]} ${place[1]}) scale(${place[2]})">${body}</g>`;
}
