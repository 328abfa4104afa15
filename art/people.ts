import { box, disc, inked, oval, path, stroke } from './ink';
import { PALETTE, shade } from './style';

export interface Child {
  skin: string;
  hair: string;
  shirt: string;
  style: 'short' | 'curly' | 'bob' | 'tails' | 'long' | 'spiky' | 'buns' | 'cap' | 'scarf';
  glasses?: boolean;
  mood?: 'smile' | 'laugh';
}

export const SKINS = ['#FFDDBD', '#F6C49A', '#DFA06E', '#B97A4E', '#8A5638'];

/** What grows behind the head and what lies over it. */
const HAIR: Record<Child['style'], (hair: string, extra: string) => [back: string, front: string]> = {
  short: hair => ['', path('M17 46C10 8 90 6 84 46Q76 38 70 28Q48 36 28 32Q20 38 17 46Z', hair)],
  spiky: hair => [
    '',
    path(
      'M16 46Q10 28 20 24Q20 12 34 16Q40 4 52 12Q66 4 70 16Q84 16 80 28Q90 34 84 46Q76 40 70 31Q62 37 56 30Q46 38 38 31Q30 38 26 34Q20 38 16 46Z',
      hair,
    ),
  ],
  curly: hair => [
    [
      [20, 40],
      [24, 26],
      [36, 15],
      [52, 11],
      [67, 16],
      [78, 27],
      [81, 42],
    ]
      .map(([x, y]) => disc(x, y, 13, hair))
      .join(''),
    [
      [30, 26],
      [43, 20],
      [57, 20],
      [70, 26],
    ]
      .map(([x, y]) => disc(x, y, 10, hair))
      .join(''),
  ],
  bob: hair => [
    path('M12 48C8 4 92 4 88 48V70Q88 80 76 78H24Q12 80 12 70Z', hair),
    path('M17 48C13 5 87 5 83 48Q78 34 62 30Q48 44 22 40Z', hair),
  ],
  long: hair => [
    path('M12 48C8 4 92 4 88 48L92 92Q88 100 76 96H24Q12 100 8 92Z', hair),
    path('M17 48C13 5 87 5 83 48Q76 32 50 26Q26 32 18 48Z', hair),
  ],
  tails: (hair, extra) => [
    path('M20 34C-8 24 -8 62 8 74Q14 62 22 52ZM80 34C108 24 108 62 92 74Q86 62 78 52Z', hair) +
      disc(17, 40, 5, extra) +
      disc(83, 40, 5, extra),
    path('M17 46C12 8 88 8 83 46Q76 32 50 25Q26 32 17 46Z', hair),
  ],
  buns: (hair, extra) => [
    disc(24, 17, 14, hair) + disc(76, 17, 14, hair) + disc(30, 24, 4, extra) + disc(70, 24, 4, extra),
    path('M17 46C12 8 88 8 83 46Q74 30 50 32Q28 30 17 46Z', hair),
  ],
  cap: (hair, extra) => [
    path('M14 52Q12 36 20 30H80Q88 36 86 52Z', hair),
    path('M16 38C16 4 84 4 84 38Q50 28 16 38Z', extra) +
      path('M14 38Q50 24 86 38Q90 44 84 45Q50 35 16 45Q10 44 14 38Z', shade(extra, -0.2)),
  ],
  scarf: (_hair, extra) => [
    path('M12 50C8 4 92 4 88 50Q90 86 50 90Q10 86 12 50Z', extra),
    path('M16 50C12 8 88 8 84 50Q78 28 50 27Q22 28 16 50Z', extra),
  ],
};

/** A child's head and shoulders in a box of 100. */
export function drawChild({ skin, hair, shirt, style, glasses, mood = 'smile' }: Child): string {
  const ribbon = shirt === PALETTE.red ? PALETTE.yellow : PALETTE.red;
  const [back, front] = HAIR[style](hair, ribbon);
  const body = path('M10 120Q10 86 50 86Q90 86 90 120Z', shirt);
  const ears = style === 'scarf' ? '' : disc(18, 54, 7, skin) + disc(82, 54, 7, skin);
  const face = disc(50, 52, 33, skin);
  const eye = (x: number) => oval(x, 54, 5, 6.5, PALETTE.ink) + disc(x - 1.8, 51.5, 2, PALETTE.white);
  const mouth =
    mood === 'laugh'
      ? path('M40 65Q50 68 60 65Q59 77 50 77Q41 77 40 65Z', shade(PALETTE.red, -0.4)) +
        path('M44 74Q50 69 56 74Q54 77 50 77Q46 77 44 74Z', PALETTE.red)
      : stroke('M42 67Q50 74 58 67', PALETTE.ink, 3.2);
  const specs = glasses
    ? `<g fill="#FFFFFF" fill-opacity=".35" stroke="${PALETTE.ink}" stroke-width="3"><circle cx="36" cy="54" r="11"/><circle cx="64" cy="54" r="11"/><path d="M47 53Q50 51 53 53" fill="none"/></g>`
    : '';
  return `${inked(back + body + ears + face + front, 3.2)}${back}${body}${box(42, 80, 16, 15, 7, shade(skin, -0.12))}${ears}${face}${oval(29, 65, 5.5, 4, PALETTE.pink)}${oval(71, 65, 5.5, 4, PALETTE.pink)}${eye(36)}${eye(64)}${path('M47 60Q50 63 53 60Z', shade(skin, -0.25))}${mouth}${front}${specs}`;
}

export const GIRL: Child = { skin: SKINS[0], hair: '#B5653C', shirt: PALETTE.violet, style: 'tails' };
export const BOY: Child = { skin: SKINS[1], hair: '#5B4136', shirt: PALETTE.teal, style: 'short' };

/** The faces that a child can take. */
export const CHILDREN: Child[] = [
  GIRL,
  BOY,
  { skin: SKINS[3], hair: '#3B2A34', shirt: PALETTE.yellow, style: 'curly', mood: 'laugh' },
  { skin: SKINS[0], hair: '#F3C552', shirt: PALETTE.sky, style: 'bob' },
  { skin: SKINS[2], hair: '#3B2A34', shirt: PALETTE.green, style: 'spiky', glasses: true },
  { skin: SKINS[4], hair: '#2F2430', shirt: PALETTE.pink, style: 'buns', mood: 'laugh' },
  { skin: SKINS[1], hair: '#7A4A2E', shirt: PALETTE.orange, style: 'long' },
  { skin: SKINS[0], hair: '#D9713C', shirt: PALETTE.blue, style: 'cap', mood: 'laugh' },
  { skin: SKINS[2], hair: '#3B2A34', shirt: PALETTE.teal, style: 'scarf' },
  { skin: SKINS[3], hair: '#2F2430', shirt: PALETTE.red, style: 'short', glasses: true },
  { skin: SKINS[0], hair: '#3B2A34', shirt: PALETTE.lime, style: 'bob', glasses: true },
  { skin: SKINS[4], hair: '#2F2430', shirt: PALETTE.violet, style: 'spiky', mood: 'laugh' },
];
