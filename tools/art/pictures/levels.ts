/*
 * Turns each entry of `LEVELS` into its pictures: the badge at 12, 24 and 30 pixels, and the
 * larger league art at 132 and 180. The art is drawn in a box of 100 and scaled to each size.
 */
import { badge, LEVELS, league } from '../../../art/levels';
import type { Picture } from '../picture';

const FOLDER = 'src/shared/images/levels';

const scaled = (art: string, size: number): string => `<g transform="scale(${size / 100})">${art}</g>`;

export const levels: Picture[] = LEVELS.flatMap(named => {
  const { level } = named;
  // Of the sizes used, 12 alone is under 20 and takes 5; the others take 3.5.
  const small = (size: number, format = 'png') => ({
    file: `${FOLDER}/${level}-${size}@opt.${format}`,
    width: size,
    height: size,
    art: scaled(badge(named, size < 20 ? 5 : 3.5), size),
  });
  const pictures = [small(12), small(24), small(30, level === 41 || level === 91 ? 'webp' : 'png')];
  // The two ends of the scale each lack one picture: level 100 has none at 132, level 1 no
  // `league-1`.
  if (level !== 100)
    pictures.push({ file: `${FOLDER}/${level}-132@opt.png`, width: 132, height: 132, art: scaled(league(named), 132) });
  if (level !== 1)
    pictures.push({
      file: `${FOLDER}/league-${level}@opt.png`,
      width: 180,
      height: 180,
      art: scaled(league(named), 180),
    });
  return pictures;
});
