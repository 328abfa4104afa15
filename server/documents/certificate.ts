import { dice } from '../../art/ink';
import { drawMotif } from '../../art/motifs';
import { goldStar, sparkle } from '../../art/scenery';
import { PALETTE, shade } from '../../art/style';
import { say } from '../texts/say';
import { drawText } from './drawText';

/** A wide page to hang on the wall. */
export function drawCertificate(child: string, course: string, moment: number, locale: string): string {
  const date = new Date(moment).toLocaleDateString(locale, { day: 'numeric', month: 'long', year: 'numeric' });
  const write = (text: string, y: number, size: number, color: string) => drawText(text, 421, y, size, color);
  const tell = (phrase: string, y: number, size: number, color: string) => write(say(locale, phrase), y, size, color);
  const random = dice(course.length + 3);
  const colors = [PALETTE.sky, PALETTE.pink, PALETTE.lime, PALETTE.orange];
  const confetti = Array.from({ length: 46 }, (_, index) => {
    const x = 40 + random() * 762;
    const y = index % 2 ? 40 + random() * 70 : 480 + random() * 70;
    return sparkle(Math.round(x), Math.round(y), 4 + random() * 6, colors[index % colors.length]);
  });
  const name = child.trim() || 'Young thinker';
  const nameSize = Math.min(58, 900 / name.length);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 842 595" width="842" height="595"><path d="M0 0H842V595H0Z" fill="${shade(PALETTE.violet, 0.2)}"/><rect x="22" y="22" width="798" height="551" rx="34" fill="#FFFFFF"/><rect x="36" y="36" width="770" height="523" rx="24" fill="none" stroke="${PALETTE.yellow}" stroke-width="5"/>${confetti.join('')}${tell('Certificate', 168, 56, PALETTE.violet)}${tell('This is to say that', 222, 20, PALETTE.ink)}${write(name, 292, nameSize, PALETTE.ink)}${tell('for finishing the course', 340, 20, PALETTE.ink)}${tell(course, 386, 34, PALETTE.orange)}${goldStar(421, 462, 40)}${drawMotif('trophy', { x: 92, y: 372, size: 120 })}${drawMotif('rocket', { x: 634, y: 372, size: 120 })}${write(date, 540, 16, PALETTE.ink)}</svg>`;
}
