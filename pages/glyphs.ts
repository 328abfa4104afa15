import { GLYPH_LINE, layOutGlyphs } from '#contract/glyphs';
import { add } from './svg';

/** Draws a number with the same strokes as in the puzzles' drawings. */
export function drawText(text: string): SVGSVGElement {
  const { width, strokes } = layOutGlyphs(text);
  const svg = document.createElementNS('http://www.w3.org/2000/svg', 'svg');
  svg.setAttribute('viewBox', `0 0 ${Math.max(1, width)} 100`);
  svg.setAttribute('stroke-width', String(GLYPH_LINE));
  svg.classList.add('number');
  for (const { x, path } of strokes) add(svg, 'path', { d: path, transform: `translate(${x} 0)` });
  return svg;
}
