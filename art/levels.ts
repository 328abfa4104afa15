import { at, disc, inked, lettering, path, round } from './ink';
import { goldStar, motif, sparkle } from './scenery';
import { PALETTE, shade } from './style';

/** Each named level has a colour, a form and a sign of its own, richer from one to the next. */
export const LEVELS = [
  { level: 1, color: '#7DCB5B', sign: 'clover', corners: 0 },
  { level: 6, color: '#38C2A8', sign: 'tulip', corners: 6 },
  { level: 11, color: '#43B6F0', sign: 'fish', corners: 8 },
  { level: 21, color: '#5B86F5', sign: 'sailboat', corners: 6 },
  { level: 31, color: '#8E78F2', sign: 'kite', corners: 8 },
  { level: 41, color: '#C06BEB', sign: 'butterfly', corners: 10 },
  { level: 51, color: '#F474B2', sign: 'unicorn', corners: 8 },
  { level: 61, color: '#F96A6A', sign: 'rocket', corners: 10 },
  { level: 71, color: '#FB8B3E', sign: 'lion', corners: 12 },
  { level: 81, color: '#F7B32B', sign: 'castle', corners: 12 },
  { level: 91, color: '#3F4EA8', sign: 'planet', corners: 14 },
  { level: 100, color: '#FFC93C', sign: 'crown', corners: 16 },
];

/** A round shield with soft corners, 0 for a plain disc, about 50, 50. */
function shield(corners: number, r: number, fill: string): string {
  if (!corners) return disc(50, 50, r, fill);
  const points = Array.from({ length: corners * 2 }, (_, i) => {
    const angle = (i * Math.PI) / corners - Math.PI / 2;
    const length = i % 2 ? r * (corners > 8 ? 0.9 : 0.86) : r;
    return `${round(50 + Math.cos(angle) * length)} ${round(50 + Math.sin(angle) * length)}`;
  });
  return `<path d="M${points.join('L')}Z" fill="${fill}" stroke="${fill}" stroke-width="${round(r * 0.16)}" stroke-linejoin="round"/>`;
}

/** The shield with the level's number, in a field of 100. */
export function badge({ level, color, corners }: (typeof LEVELS)[number], line: number): string {
  const edge = shield(corners, 40, PALETTE.ink).replace('<path', '<path paint-order="stroke"');
  const size = level === 100 ? 38 : level > 9 ? 46 : 54;
  return `<g transform="translate(50 50) scale(${round(1 + line / 44)}) translate(-50 -50)">${edge}</g>${shield(corners, 40, shade(color, -0.2))}${shield(corners, 34, color)}${path(
    'M22 40Q28 22 48 20Q30 30 28 46Z',
    shade(color, 0.5),
  )}${lettering(String(level), 50, 50 + size * 0.36, size, PALETTE.white)}`;
}

/** The league's large picture, in a field of 100. */
export function league({ level, color, sign, corners }: (typeof LEVELS)[number]): string {
  const ribbon = inked(
    path('M14 66L4 92L20 88L28 98L38 74Z', shade(color, -0.28)) +
      path('M86 66L96 92L80 88L72 98L62 74Z', shade(color, -0.28)),
    2,
  );
  const plate = at(
    50,
    47,
    0.91,
    at(
      -50,
      -50,
      1,
      `${shield(corners, 46, PALETTE.ink)}${shield(corners, 42, shade(color, -0.16))}${disc(50, 50, 34, color)}${disc(50, 50, 30, shade(color, 0.62))}`,
    ),
  );
  const count = Math.min(3, 1 + Math.floor(level / 35));
  const stars = Array.from({ length: count }, (_, i) => goldStar(50 + (i - (count - 1) / 2) * 17, 84, 9, 1.6)).join('');
  return `${ribbon}${plate}${motif(sign, 26, 21, 48)}${sparkle(27, 24, 5)}${stars}`;
}

/** The icon of a named level. */
export const levelIcon = (level: number): string => league(LEVELS.find(named => named.level === level) ?? LEVELS[0]);
