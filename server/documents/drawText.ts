import { lettering } from '../../art/ink';

const escapeMarkup = (text: string) =>
  text.replace(/[&<>"]/g, sign => ({ '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' })[sign] ?? '');

/** Our own letters where they have them; other scripts use what the machine has. */
export function drawText(text: string, x: number, y: number, size: number, color: string): string {
  const isOurs = /^[\p{Script=Latin}\p{Script=Cyrillic}\d\s\p{P}]*$/u.test(text);
  if (isOurs) return lettering(text, x, y, size, color);
  return `<text x="${x}" y="${y}" font-size="${size}" font-weight="700" font-family="sans-serif" text-anchor="middle" fill="${color}">${escapeMarkup(text)}</text>`;
}
