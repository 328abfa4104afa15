import { GLYPH_LINE, layOutGlyphs } from '#contract/glyphs';

const SVG = 'http://www.w3.org/2000/svg';

/** A number in the same hand as those of the drawings. */
export function drawText(text: string): SVGSVGElement {
  const { width, strokes } = layOutGlyphs(text);
  const svg = document.createElementNS(SVG, 'svg');
  svg.setAttribute('viewBox', `0 0 ${Math.max(1, width)} 100`);
  svg.setAttribute('stroke-width', String(GLYPH_LINE));
  svg.classList.add('number');
  for (const { x, path } of strokes) {
    const stroke = document.createElementNS(SVG, 'path');
    stroke.setAttribute('d', path);
    stroke.setAttribute('transform', `translate(${x} 0)`);
    svg.append(stroke);
  }
  return svg;
}
