import { canLetter, lettering } from '../../art/ink';

const escapeMarkup = (text: string) =>
  text.replace(/[&<>"]/g, sign => ({ '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' })[sign] ?? '');

/** Draws a text with our own letters, the same on every machine. Other scripts are drawn with a font of the machine. */
export function drawText(text: string, x: number, y: number, size: number, color: string): string {
  const face = (['black', 'chinese'] as const).find(name => canLetter(text, name));
  if (face) return lettering(text, x, y, size, color, face);
  return `<text x="${x}" y="${y}" font-size="${size}" font-weight="700" font-family="sans-serif" text-anchor="middle" fill="${color}">${escapeMarkup(text)}</text>`;
}
