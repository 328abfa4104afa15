import { dice } from '../../art/ink';
import { drawMotif } from '../../art/motifs';
import { goldStar, sparkle } from '../../art/scenery';
import { PALETTE, shade } from '../../art/style';
import { say } from '../texts/say';
import { drawName, drawText } from './drawText';

export interface Certificate {
  child: string;
  course: string;
  /** When the child has finished the course. */
  finishedAt: number;
}

/** A wide page to hang on the wall, dated as the calendar stood where the child was. */
export async function drawCertificate(
  { child, course, finishedAt }: Certificate,
  { locale, timezone: timeZone }: { locale: string; timezone: string },
): Promise<string> {
  const date = new Date(finishedAt).toLocaleDateString(locale, { dateStyle: 'long', timeZone });
  const write = (text: string, y: number, size: number, color: string) => drawText(text, 421, y, size, color);
  const tell = (phrase: string, y: number, size: number, color: string) => write(say(locale, phrase), y, size, color);
  const random = dice(course.length + 3);
  const colors = [PALETTE.sky, PALETTE.pink, PALETTE.lime, PALETTE.orange];
  const confetti = Array.from({ length: 46 }, (_, index) => {
    const x = 40 + random() * 762;
    const y = index % 2 ? 40 + random() * 70 : 480 + random() * 70;
    const isUnderDate = y > 510 && Math.abs(x - 421) < 110;
    return isUnderDate ? '' : sparkle(Math.round(x), Math.round(y), 4 + random() * 6, colors[index % colors.length]);
  });
  const name = await drawName(child, { x: 421, y: 292, size: 58, room: 700, color: PALETTE.ink });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 842 595" width="842" height="595"><path d="M0 0H842V595H0Z" fill="${shade(PALETTE.violet, 0.2)}"/><rect x="22" y="22" width="798" height="551" rx="34" fill="#FFFFFF"/><rect x="36" y="36" width="770" height="523" rx="24" fill="none" stroke="${PALETTE.yellow}" stroke-width="5"/>${confetti.join('')}${tell('Certificate', 168, 56, PALETTE.violet)}${tell('This certificate goes to', 222, 20, PALETTE.ink)}${name}${tell('for finishing the course', 340, 20, PALETTE.ink)}${tell(course, 386, 34, PALETTE.orange)}${goldStar(421, 462, 40)}${drawMotif('trophy', { x: 92, y: 372, size: 120 })}${drawMotif('rocket', { x: 634, y: 372, size: 120 })}${write(date, 540, 16, PALETTE.ink)}</svg>`;
}
