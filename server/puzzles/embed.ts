import type { Box } from '../../contract/arrange';

/** A drawing in the middle of a box inside another drawing. `zoom` lets a flat one grow wider than the box. */
export function embed(
  svg: string,
  { x, y, width, height }: Box,
  zoom = 0,
  align: 'start' | 'middle' | 'end' = 'middle',
): string {
  const [, ownWidth, ownHeight] = (/viewBox="0 0 ([\d.]+) ([\d.]+)"/.exec(svg) ?? []).map(Number);
  const fitting = Math.min(height / ownHeight, width / ownWidth);
  const scale = Math.max(fitting, Math.min((height / ownHeight) * 0.72, fitting * zoom));
  const share = scale * ownWidth <= width || align === 'middle' ? 0.5 : align === 'start' ? 0 : 1;
  const place = [x + (width - ownWidth * scale) * share, y + (height - ownHeight * scale) / 2, scale].map(
    value => Math.round(value * 1000) / 1000,
  );
  const body = svg.slice(svg.indexOf('>') + 1, -'</svg>'.length);
  return `<g transform="translate(${place[0]} ${place[1]}) scale(${place[2]})">${body}</g>`;
}
