import { canLetter, lettering } from '../../art/ink';

const escapeMarkup = (text: string) =>
  text.replace(/[&<>"]/g, sign => ({ '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' })[sign] ?? '');

/** Our own letters, which every machine draws alike; a name in another script uses what the machine has. */
export function drawText(text: string, x: number, y: number, size: number, color: string): string {
  const face = (['black', 'chinese'] as const).find(name => canLetter(text, name));
  if (face) return lettering(text, x, y, size, color, face);
  return `<text x="${x}" y="${y}" font-size="${size}" font-weight="700" font-family="sans-serif" text-anchor="middle" fill="${color}">${escapeMarkup(text)}</text>`;
}
