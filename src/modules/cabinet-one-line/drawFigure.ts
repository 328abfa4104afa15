export const CANVAS = { width: 591, height: 420 };

/** A figure's picture: one path for each line between two of its points. */
export function drawFigure(lines: readonly string[]): string {
  const { width, height } = CANVAS;
  const paths = lines.map(
    d => `<path d="${d}" stroke="#AD9DEF" stroke-width="16" stroke-linecap="round" stroke-linejoin="round"/>\n`,
  );
  return `<svg width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" fill="none" xmlns="http://www.w3.org/2000/svg">\n${paths.join('')}</svg>\n`;
}
