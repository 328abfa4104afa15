import { block, type Composition, compose, playButton } from '../compose';
import { BOXES, COURSES } from '../courses';
import { at, box, disc, inked, lettering, oval, path, round, stroke } from '../ink';
import { drawMascot, MASCOT_POSES } from '../mascot';
import { drawMotif } from '../motifs';
import type { Picture } from '../picture';
import {
  arrowMark,
  checkMark,
  chevronMark,
  closeButton,
  cloud,
  goldStar,
  hills,
  motif,
  padlock,
  pine,
  sparkle,
  sprinkle,
  starPath,
  tick,
} from '../scenery';
import { PALETTE, shade } from '../style';

const FOLDER = 'src/modules/cabinet-dashboard/images';
const WHITE = PALETTE.white;

const png = (name: string, width: number, height: number, art: string): Picture => ({
  file: `${FOLDER}/${name}@opt.png`,
  width,
  height,
  art,
});
const webp = (name: string, width: number, height: number, art: string): Picture => ({
  file: `${FOLDER}/${name}@opt.webp`,
  width,
  height,
  art,
});

const WIDTH = 216;
const HEIGHT = 150;

/** A line that a finger would draw, with a start and an arrow. */
const traced = (d: string, color: string): string =>
  stroke(d, WHITE, 20, 3) + stroke(d, color, 4).replace('<path', '<path stroke-dasharray="1 9"');

const keys = (x: number, y: number): string =>
  inked(box(x, y, 150, 62, 9, WHITE), 3.2) +
  Array.from({ length: 6 }, (_, i) => stroke(`M${x + 25 * (i + 1)} ${y + 2}V${y + 60}`, '#D8DFF0', 2)).join('') +
  [0, 1, 3, 4, 5].map(i => box(x + 17 + i * 25, y, 15, 36, 3, PALETTE.ink)).join('');

/** Pictures of the games on the card's colour, without a ground of their own where the card gives it. */
const GAMES: Record<string, Composition> = {
  'dress-up': {
    stage: 'room',
    things: [],
    extra: (w, h) =>
      at(w * 0.34, h * 0.02, (h * 0.9) / 250, drawMascot(MASCOT_POSES.wave)) +
      motif('hat', w * 0.06, h * 0.5, h * 0.42) +
      motif('dress', w * 0.72, h * 0.3, h * 0.5),
  },
  art: {
    stage: 'plain',
    seed: 0,
    things: [
      { name: 'paints', cx: 0.36, tall: 0.72 },
      { name: 'paintbrush', cx: 0.7, tall: 0.66 },
    ],
  },
  music: {
    stage: 'plain',
    seed: 4,
    things: [],
    extra: (w, h) =>
      keys(w / 2 - 75, h * 0.48) +
      motif('trumpet', w * 0.12, h * 0.06, h * 0.42, { rotate: -10 }) +
      motif('drum', w * 0.62, h * 0.04, h * 0.44),
  },
  memory: {
    stage: 'plain',
    seed: 3,
    things: [],
    extra: (w, h) =>
      [0, 1, 2]
        .map(i =>
          at(
            w * (0.08 + i * 0.3),
            h * (0.24 - (i % 2) * 0.08),
            1,
            `<g transform="rotate(${(i - 1) * 7} 27 38)">${inked(box(0, 0, 54, 76, 10, WHITE), 3.2)}${i === 1 ? box(5, 5, 44, 66, 7, PALETTE.violet) + goldStar(27, 39, 15) : motif('strawberry', 7, 18, 40)}</g>`,
          ),
        )
        .join(''),
  },
  glade: {
    stage: 'meadow',
    seed: 4,
    things: [
      { name: 'house', cx: 0.24, tall: 0.56 },
      { name: 'tree', cx: 0.54, tall: 0.7 },
      { name: 'rabbit', cx: 0.82, tall: 0.42 },
    ],
  },
  tamagotchi: {
    stage: 'plain',
    seed: 2,
    things: [
      { name: 'chick', cx: 0.5, tall: 0.66 },
      { name: 'heart', cx: 0.2, foot: 0.5, tall: 0.28 },
      { name: 'heart', cx: 0.82, foot: 0.4, tall: 0.2 },
    ],
  },
  oneline: {
    stage: 'plain',
    seed: 0,
    things: [],
    extra: (w, h) => {
      const star = starPath(h * 0.38, 0.4);
      return (
        at(w / 2, h * 0.53, 1, `${stroke(star, WHITE, 13, 3)}${stroke(star, PALETTE.orange, 4)}`) +
        disc(w / 2, h * 0.15, 9, PALETTE.red) +
        motif('pencil', w * 0.64, h * 0.44, h * 0.42, { flip: true })
      );
    },
  },
  'count-in-order': {
    stage: 'plain',
    seed: 6,
    things: ['#1', '#2', '#3'],
    extra: (w, h) =>
      stroke(
        `M${w * 0.22} ${h * 0.24}Q${w * 0.36} ${h * 0.04} ${w * 0.47} ${h * 0.22}M${w * 0.53} ${h * 0.24}Q${w * 0.66} ${h * 0.04} ${w * 0.78} ${h * 0.22}`,
        WHITE,
        5,
      ),
  },
  'count-and-select': {
    stage: 'plain',
    seed: 2,
    things: [
      { name: 'apple', cx: 0.2, tall: 0.4, foot: 0.5 },
      { name: 'apple', cx: 0.4, tall: 0.4, foot: 0.5 },
      { name: 'apple', cx: 0.3, tall: 0.4, foot: 0.9 },
      { name: '#3', cx: 0.74, tall: 0.62 },
    ],
  },
  digits: {
    stage: 'plain',
    seed: 6,
    things: [],
    extra: (w, h) =>
      traced(`M${w * 0.2} ${h * 0.36}L${w * 0.3} ${h * 0.22}V${h * 0.78}`, PALETTE.orange) +
      traced(
        `M${w * 0.5} ${h * 0.34}C${w * 0.52} ${h * 0.12} ${w * 0.76} ${h * 0.18} ${w * 0.68} ${h * 0.44}Q${w * 0.62} ${h * 0.6} ${w * 0.5} ${h * 0.78}H${w * 0.74}`,
        PALETTE.blue,
      ),
  },
  shapes: {
    stage: 'plain',
    seed: 4,
    things: [],
    extra: (w, h) =>
      traced(`M${w * 0.28} ${h * 0.2}L${w * 0.44} ${h * 0.76}H${w * 0.12}Z`, PALETTE.pink) +
      traced(`M${w * 0.72} ${h * 0.24}A${h * 0.27} ${h * 0.27} 0 1 1 ${w * 0.719} ${h * 0.24}`, PALETTE.teal),
  },
  'spell-words': {
    stage: 'shelf',
    seed: 5,
    things: [
      { name: '#D', color: '#FB6467' },
      { name: '#O', color: '#FFCF3F' },
      { name: '#G', color: '#6FCBF7' },
      'dog',
    ],
  },
  virus: {
    stage: 'plain',
    seed: 6,
    things: [],
    extra: (w, h) =>
      [
        [0.34, 0.5, 0.3, PALETTE.green],
        [0.74, 0.36, 0.2, PALETTE.violet],
        [0.7, 0.78, 0.13, PALETTE.sky],
      ]
        .map(([x, y, r, color]) => germ(w * Number(x), h * Number(y), h * Number(r), String(color)))
        .join(''),
  },
  robotron: { stage: 'burst', seed: 0, things: [{ name: 'robot', tall: 0.72 }] },
  defenders: { stage: 'night', things: ['castle', 'ship'] },
  ygame: {
    stage: 'burst',
    seed: 2,
    things: [
      { name: '#X', color: '#6FCBF7' },
      { name: '#Y', color: '#FFCF3F' },
    ],
  },
  schulte: {
    stage: 'plain',
    seed: 4,
    things: [],
    extra: (w, h) =>
      ['7', '2', '5', '4', '9', '1', '3', '8', '6']
        .map((digit, i) =>
          at(
            w / 2 - h * 0.42 + (i % 3) * h * 0.28,
            h * 0.08 + Math.floor(i / 3) * h * 0.28,
            h * 0.0028,
            block(digit, [PALETTE.yellow, PALETTE.sky, PALETTE.pink][(i * 2) % 3]),
          ),
        )
        .join(''),
  },
};

/** A round little germ that would rather play than be wiped off. */
function germ(x: number, y: number, r: number, color: string): string {
  const feet = Array.from({ length: 9 }, (_, i) =>
    disc(Math.cos((i * Math.PI * 2) / 9) * 46, Math.sin((i * Math.PI * 2) / 9) * 46, 8, color),
  ).join('');
  return at(
    x,
    y,
    r / 50,
    `${inked(feet + disc(0, 0, 40, color), 4)}${disc(0, 0, 40, color)}${oval(-16, -20, 10, 6, shade(color, 0.5))}${disc(-13, -3, 7, PALETTE.ink)}${disc(13, -3, 7, PALETTE.ink)}${disc(-15, -6, 2.5, WHITE)}${disc(11, -6, 2.5, WHITE)}${path('M-12 11Q0 26 12 11Z', PALETTE.ink)}`,
  );
}

const letters = (text: string[], seed: number, small = false): Composition => ({
  stage: 'plain',
  seed,
  things: text.map((letter, i) => ({ name: `#${letter}`, rotate: [-6, 4, -3][i], tall: small ? 0.46 : 0.56 })),
});

const scene = (composition: Composition) => compose(composition, WIDTH, HEIGHT);

const gameCards: Picture[] = [
  ...[
    'dress-up',
    'art',
    'music',
    'memory',
    'tamagotchi',
    'spell-words',
    'digits',
    'shapes',
    'count-in-order',
    'virus',
    'robotron',
  ].map(name => png(name, WIDTH, HEIGHT, scene(GAMES[name]))),
  ...['glade', 'oneline', 'count-and-select', 'defenders', 'ygame', 'schulte'].map(name =>
    webp(name, WIDTH, HEIGHT, scene(GAMES[name])),
  ),
  png('capital-letters', WIDTH, HEIGHT, scene(letters(['A', 'B', 'C'], 1))),
  png('capital-letters-de', WIDTH, HEIGHT, scene(letters(['A', 'Ä', 'B'], 1))),
  png('small-letters', WIDTH, HEIGHT, scene(letters(['a', 'b', 'c'], 4))),
  png('advanced/small-letters-es-mx', WIDTH, HEIGHT, scene(letters(['a', 'n', 'ñ'], 0))),
  webp('advanced/capital-letters-es-mx', WIDTH, HEIGHT, scene(letters(['A', 'N', 'Ñ'], 3))),
];

const advanced: Picture[] = [
  webp('advanced/logic', WIDTH, HEIGHT, scene({ stage: 'burst', seed: 2, things: ['puzzle', 'lamp', 'die'] })),
  ...Object.entries(COURSES).map(([id, course]) => webp(`advanced/${id}`, WIDTH, HEIGHT, scene(course))),
  ...Object.entries({
    dressUp: 'dress-up',
    music: 'music',
    memory: 'memory',
    glade: 'glade',
    tamagotchi: 'tamagotchi',
    art: 'art',
    digits: 'digits',
    shapes: 'shapes',
    countInOrder: 'count-in-order',
    countAndSelect: 'count-and-select',
    spellWords: 'spell-words',
  }).map(([name, game]) => webp(`advanced/${name}`, WIDTH, HEIGHT, scene(GAMES[game]))),
  webp('advanced/capitalLetters', WIDTH, HEIGHT, scene(letters(['A', 'B', 'C'], 1))),
  webp('advanced/smallLetters', WIDTH, HEIGHT, scene(letters(['a', 'b', 'c'], 4))),
  ...Object.entries(BOXES).map(([id, composition]) => webp(`advanced/${id}`, WIDTH, HEIGHT, scene(composition))),
];

/** A parcel with a bow; open, it shows light and a star. */
function present(open: boolean): string {
  const box1 =
    inked(box(20, 62, 96, 62, 10, '#7B5BF0'), 3.5) +
    path('M20 66H116V78H20Z', '#6546D4') +
    box(58, 62, 20, 62, 0, PALETTE.yellow) +
    box(58, 66, 20, 12, 0, '#F0B02E');
  const lid = (y: number) => `${inked(box(12, y, 112, 24, 8, '#9A7CF0'), 3.5)}${box(58, y, 20, 24, 0, PALETTE.yellow)}`;
  const bow = (y: number) =>
    at(
      0,
      y - 44,
      1,
      inked(
        path('M68 42C48 8 22 18 34 36Q42 46 68 42ZM68 42C88 8 114 18 102 36Q94 46 68 42Z', PALETTE.yellow) +
          disc(68, 40, 8, '#F7B32B'),
        3.5,
      ),
    );
  if (!open) return box1 + lid(44) + bow(44);
  const light = `<g opacity=".9">${path('M28 64L2 8H40L52 64ZM60 64L54 0H84L78 64ZM86 64L100 8H134L110 64Z', '#FFF0B8')}</g>`;
  return `${light}${goldStar(68, 42, 25)}${goldStar(33, 40, 11, 2)}${goldStar(103, 40, 11, 2)}${box1}<g transform="translate(100 104) rotate(24) scale(.62) translate(-68 -44)">${lid(44)}${bow(44)}</g>`;
}

/** A hand with a pointing finger, its tip near the top left corner. */
export const pointingHand = (size: number): string =>
  at(
    0,
    0,
    size / 150,
    inked(
      path(
        'M34 22C28 14 40 4 48 12L78 46L86 38Q94 32 101 40L105 44Q113 38 119 45L122 49Q130 45 135 53C146 72 150 92 138 112L130 122L92 142L64 116C50 102 40 96 34 88Q28 76 42 74Q50 74 62 82Z',
        '#FFD9B3',
      ),
      4,
    ) +
      path('M130 122L92 142L100 150H146Z', PALETTE.sky) +
      stroke('M92 56L102 68M108 58L116 70M124 62L130 74', '#EBB184', 4) +
      inked(path('M84 136L126 108L142 128L104 150H90Z', PALETTE.sky), 4),
  );

const wifi = `${stroke('M22 46Q54 16 86 46M35 60Q54 42 73 60', WHITE, 8)}${disc(54, 76, 7, WHITE)}${stroke('M24 86L84 22', '#8A71F6', 15)}${stroke('M24 86L84 22', WHITE, 7)}`;

const separators: Picture[] = [
  '#7446EE',
  '#2DC8EA',
  '#F88C3F',
  '#3EBA68',
  '#EEAD2F',
  '#AD63F8',
  '#7BD351',
  '#E871A3',
  '#5D8AFF',
  '#FD705C',
].map((color, i) => {
  // The colour of the stripe before flows over the next one in waves.
  const height = 480;
  // Taller than it will look: the picture is pressed to the screen's height. The lesson's number stands on it.
  const plaque = '<rect x="22" y="166" width="192" height="192" rx="60" ry="80" fill="#21254D" opacity=".32"/>';
  const waves = Array.from({ length: 8 }, (_, n) => `q${n % 2 ? -66 : 66} 30 0 60`).join('');
  return {
    ...png(
      `x`,
      236,
      height,
      `${path(`M0 0H110${waves}H0Z`, shade(color, 0.2))}${path(`M0 0H84${waves}H0Z`, color)}${plaque}`,
    ),
    file: `src/modules/cabinet-dashboard/components/dashboard/logic/assets/images/${i + 1}@opt.png`,
    sharpness: 1,
  };
});

const SIGNS: Record<string, string> = {
  1: motif('puzzle', 4, 4, 92),
  3: motif('fox', 6, 6, 88),
  5: `${inked(path('M30 88Q26 70 40 62C24 62 14 50 20 40L44 18Q46 6 54 12Q84 18 82 60Q80 74 78 88Z', '#FFF3DC'), 4)}${disc(50, 34, 4, PALETTE.ink)}${stroke('M66 24Q76 44 72 66', '#E5C79A', 5)}${inked(box(20, 82, 68, 13, 6, PALETTE.orange), 4)}`,
  6: `${at(2, 30, 0.6, block('1', PALETTE.red, -6))}${at(42, 38, 0.58, block('2', PALETTE.sky, 5))}${at(26, -2, 0.5, block('3', PALETTE.yellow, 3))}`,
  11: motif('backpack', 6, 6, 88),
  12: motif('earth', 5, 5, 90),
  14: motif('paints', 4, 4, 92),
  27: `${at(6, 6, 0.88, block('+', PALETTE.orange))}`,
  video: `${motif('television', 4, 2, 92)}${path('M33 47Q33 42 38 45L54 54Q58 57 54 60L38 69Q33 72 33 67Z', WHITE)}`,
  'custom-games': `${inked(path('M28 26H72Q94 26 96 56Q98 82 84 82Q76 82 68 68H32Q24 82 16 82Q2 82 4 56Q6 26 28 26Z', PALETTE.sky), 4)}${path('M8 62Q8 30 30 30H70Q92 30 92 62Q90 42 70 42H30Q10 42 8 62Z', '#A9E2FB')}${stroke('M32 38V56M23 47H41', WHITE, 7)}${disc(66, 52, 6, PALETTE.yellow)}${disc(78, 42, 6, PALETTE.red)}`,
  'custom-learning-games': `${at(0, 28, 0.62, block('A', PALETTE.green, -5))}${at(38, 34, 0.6, block('B', PALETTE.orange, 4))}${motif('pencil', 34, -4, 46)}`,
  44: motif('books', 4, 6, 90),
  46: `${at(2, 14, 0.58, block('a', PALETTE.violet, -6))}${at(40, 32, 0.58, block('b', PALETTE.yellow, 6))}`,
  49: motif('lamp', 5, 5, 90),
  'personal-section': `${goldStar(50, 52, 46)}`,
};

/** One big quiet sign, a little lighter than the ground it turns on. */
const ground = (art: string): string => `<g fill="#FFFFFF" opacity=".13">${art}</g>`;
const flat = (name: string) => drawMotif(name, { silhouette: '#FFFFFF', size: 174 });
const BACKGROUNDS: Record<string, string> = {
  '1-present': flat('puzzle'),
  '1-transparent': flat('puzzle'),
  3: flat('leaf'),
  5: flat('crown'),
  6: at(87, 0, 1, lettering('3', 0, 150, 190, '#FFFFFF')),
  11: flat('backpack'),
  12: flat('planet'),
  14: flat('paints'),
  video: flat('star'),
  'custom-games': flat('die'),
  'custom-learning-games': at(87, 0, 1, lettering('A', 0, 148, 190, '#FFFFFF')),
  44: flat('book'),
  46: at(87, 0, 1, lettering('abc', 0, 116, 100, '#FFFFFF')),
  49: flat('lamp'),
  'personal-section': flat('star'),
};
const WEBP_TABS = new Set(['3', '11', '14', 'custom-games', 'custom-learning-games']);

const topics: Picture[] = [
  ...Object.entries(SIGNS).map(([name, art]) => ({
    file: `${FOLDER}/assets/tab-${name}@opt.${WEBP_TABS.has(name) ? 'webp' : 'png'}`,
    width: 66,
    height: 66,
    art: at(0, 0, 0.66, art),
  })),
  ...Object.entries(BACKGROUNDS).map(([name, art]) => ({
    file: `${FOLDER}/assets/bg-${name}@opt.png`,
    width: 174,
    height: 174,
    art: ground(art),
  })),
];

const snowflakes = (width: number, height: number): string =>
  sprinkle(width, height, 46, 12, (x, y, size, i) =>
    i % 5
      ? disc(x, y, 1.5 + size * 2.5, '#FFFFFF').replace('<circle', '<circle opacity=".75"')
      : motif('snowflake', Math.min(x, width - 24), Math.min(y, height - 24), 16 + size * 8, { silhouette: '#FFFFFF' }),
  );

/** Fir twigs with baubles along the top edge. */
const garland = (width: number): string =>
  Array.from(
    { length: 19 },
    (_, i) =>
      `<g transform="translate(${round((i * width) / 18)} -6) rotate(${(i % 3) * 6 - 6})">${path('M-34 0Q-16 26 -22 44Q-8 34 -4 58Q2 36 14 48Q14 24 34 0Z', i % 2 ? '#3FA663' : '#57BB6F')}</g>`,
  ).join('') +
  Array.from({ length: 8 }, (_, i) => {
    const [x, y] = [((i + 0.5) * width) / 8, 62 + (i % 2) * 18];
    const color = [PALETTE.red, PALETTE.yellow, PALETTE.sky, PALETTE.pink][i % 4];
    return (
      stroke(`M${round(x)} 20V${y - 10}`, '#FFE9A8', 1.8) +
      inked(disc(x, y, 12, color), 2.5) +
      oval(x - 4, y - 5, 3, 4, shade(color, 0.6))
    );
  }).join('');

const halloween = (width: number, height: number): string =>
  `${disc(width * 0.78, height * 0.24, 44, '#FFDF7E')}${sprinkle(width, height * 0.6, 24, 8, (x, y, size) => sparkle(x, y, 2 + size * 4, '#B79BFF'))}${cloud(width * 0.08, height * 0.12, 120, '#8560EC')}${cloud(width * 0.5, height * 0.3, 90, '#8560EC')}${hills(width, height * 0.8, height, '#5630C4', { waves: 2, height: 40 })}${pine(70, height * 0.86, 150, '#4A28AE', '#3A1E8C')}${pine(width - 60, height * 0.88, 180, '#4A28AE', '#3A1E8C')}${hills(width, height * 0.9, height, '#45239F', { waves: 3, height: 20 })}${motif('pumpkin', 120, height * 0.78, 66)}${motif('pumpkin', 178, height * 0.83, 44)}${motif('owl', width - 190, height * 0.74, 70)}`;

/** A star that isn't earned. */
const paleStar = (x: number, y: number, r: number): string =>
  at(
    x,
    y,
    1,
    `<path d="${starPath(r * 0.8)}" fill="#DDE3F2" stroke="#DDE3F2" stroke-width="${r * 0.3}" stroke-linejoin="round"/>`,
  );

const small: Picture[] = [
  png('wifi-108', 108, 108, wifi),
  {
    ...png(
      'shadow',
      216,
      42,
      `<defs><linearGradient id="fall" x2="0" y2="1"><stop stop-color="#21254D" stop-opacity="0"/><stop offset="1" stop-color="#21254D" stop-opacity=".06"/></linearGradient></defs><rect width="216" height="42" fill="url(#fall)"/>`,
    ),
  },
  png('lock-54', 54, 54, at(0, 0, 0.54, padlock(0, 0, 100))),
  png('lock-42', 42, 42, at(0, 0, 0.42, padlock(0, 0, 100))),
  png('badge-advanced-complete-48', 48, 48, at(0, 0, 0.48, tick(0, 0, 100))),
  png('complete-30', 30, 30, at(0, 0, 0.3, tick(0, 0, 100))),
  png('present-136', 136, 136, present(false)),
  png('present-completed-136', 136, 136, present(true)),
  png(
    'stars-72',
    72,
    72,
    goldStar(36, 13, 11, 1.5) +
      goldStar(12, 34, 10, 1.5) +
      goldStar(60, 34, 10, 1.5) +
      goldStar(22, 60, 9, 1.5) +
      goldStar(50, 60, 9, 1.5),
  ),
  png('hand-150', 150, 150, pointingHand(150)),
  png(
    'tap-waves',
    120,
    120,
    [56, 42, 28]
      .map((r, i) => `<circle cx="60" cy="60" r="${r}" fill="#FFFFFF" fill-opacity="${0.2 + i * 0.14}"/>`)
      .join(''),
  ),
  png('arrow-right-36', 36, 36, arrowMark(36, WHITE, 'right', 5)),
  png('arrow-right-green-30', 30, 30, arrowMark(30, '#5CBB73', 'right', 4.6)),
  png(
    'header-corner-white-opacity',
    60,
    174,
    '<path d="M0 1H6L57 81Q60 87 57 93L6 173H0" fill="none" stroke="#FFFFFF" stroke-opacity=".3" stroke-width="2" stroke-linejoin="round"/>',
  ),
  png(
    'header-corner-halloween',
    60,
    174,
    '<path d="M0 1H6L57 81Q60 87 57 93L6 173H0" fill="none" stroke="#FFFFFF" stroke-width="2" stroke-linejoin="round"/>',
  ),
  png(
    'finish-shadow',
    576,
    276,
    `<defs><radialGradient id="soft"><stop stop-color="#1B0F5C" stop-opacity=".5"/><stop offset="1" stop-color="#1B0F5C" stop-opacity="0"/></radialGradient></defs><ellipse cx="288" cy="138" rx="288" ry="138" fill="url(#soft)"/>`,
  ),
  png(
    'robot',
    174,
    168,
    `${goldStar(22, 44, 15)}${goldStar(150, 34, 18)}${at(24, 18, 0.62, drawMascot(MASCOT_POSES.cheer))}`,
  ),
  png('select-icon', 20, 20, chevronMark(20, '#858BAD', 'down', 3)),
  png('chevron-24', 24, 24, chevronMark(24, WHITE, 'down', 3.6)),
  png('tab-rewards', 54, 54, at(0, 0, 0.54, motif('trophy', 4, 4, 92))),
  png(
    'tab-bow-icon',
    42,
    18,
    inked(
      path('M21 9C12 -3 2 0 3 8Q4 17 21 9ZM21 9C30 -3 40 0 39 8Q38 17 21 9Z', PALETTE.red) +
        disc(21, 9, 3.5, PALETTE.yellow),
      1.5,
    ),
  ),
  png(
    'printables-icon',
    42,
    36,
    `<g transform="rotate(-8 16 18)">${inked(box(6, 5, 21, 27, 3, WHITE), 1.8)}${stroke('M11 12H22M11 17H22M11 22H18', '#B9A6F8', 2)}</g>${motif('pencil', 18, 8, 24)}`,
  ),
  png(
    'categories-30',
    30,
    30,
    [
      [4, 4, PALETTE.yellow],
      [16.5, 4, PALETTE.pink],
      [4, 16.5, PALETTE.sky],
      [16.5, 16.5, PALETTE.lime],
    ]
      .map(([x, y, color]) => box(Number(x), Number(y), 9.5, 9.5, 3, String(color)))
      .join(''),
  ),
  png(
    'parent',
    24,
    24,
    disc(12, 7.5, 4.8, '#858BAD') +
      path(
        'M2.500 21Q2.500 13.500 12 13.500Q21.500 13.500 21.500 21Q21.500 22.500 20 22.500H4Q2.500 22.500 2.500 21Z',
        '#858BAD',
      ),
  ),
  { ...png('play', 60, 60, playButton(60)), file: 'src/shared/images/play@opt.png' },
  {
    ...png(
      'pencils',
      216,
      186,
      `${path('M0 0H216V186H0Z', '#F4F7FF')}${['red', 'yellow', 'green', 'sky', 'violet'].map((name, i) => `<g transform="rotate(${(i - 2) * 13} 108 210)">${motif('crayon', 70, 22 + Math.abs(i - 2) * 4, 76, { color: PALETTE[name as 'red'], rotate: -45 })}</g>`).join('')}${motif('paints', 62, 96, 92)}`,
    ),
    file: 'src/shared/images/pencils@opt.png',
  },
  ...[1, 2, 3].map(level =>
    png(
      `complexity${level}`,
      24,
      24,
      [0, 1, 2]
        .map(i =>
          i < level ? goldStar([6, 18, 12][i], [8, 8, 17][i], 6, 0.8) : paleStar([6, 18, 12][i], [8, 8, 17][i], 6),
        )
        .join(''),
    ),
  ),
  png('check-24', 24, 24, checkMark(24, '#5CBB73', 3.6)),
  png(
    'home-36',
    36,
    36,
    path(
      'M16 4.500Q18 3 20 4.500L33 15.500Q36 18.500 32 19H30V29Q30 32 27 32H22V24Q22 21 18 21Q14 21 14 24V32H9Q6 32 6 29V19H4Q0 18.500 3 15.500Z',
      '#5B6BA8',
    ),
  ),
  png('close-36', 36, 36, closeButton(36, WHITE, '#858BAD', '#E5E8FE')),
  png('halloween-dashboard-bg', 780, 360, halloween(780, 360)),
  png('ny_bg_top', 640, 108, garland(640)),
  { ...png('bg-snowfall', 360, 640, snowflakes(360, 640)), sharpness: 1 },
];

const CATEGORIES = 'src/modules/cabinet-categories/images';
const tile = (draw: (x: number, y: number, size: number, i: number) => string, seed: number) =>
  `<g opacity=".14">${sprinkle(300, 300, 16, seed, (x, y, size, i) => draw(30 + x * 0.8, 30 + y * 0.8, size, i))}</g>`;
const categories: Picture[] = [
  {
    name: 'stars-300',
    art: tile(
      (x, y, size) =>
        at(
          x,
          y,
          1,
          `<path d="${starPath(9 + size * 8)}" fill="#fff" stroke="#fff" stroke-width="4" stroke-linejoin="round"/>`,
          Math.round(size * 70),
        ),
      3,
    ),
  },
  { name: 'points-300', art: tile((x, y, size) => disc(x, y, 5 + size * 13, WHITE), 5) },
  { name: 'cloud-300', art: tile((x, y, size) => cloud(x - 22, y - 14, 34 + size * 22), 8) },
]
  .map(({ name, art }): Picture => ({ file: `${CATEGORIES}/${name}@opt.png`, width: 300, height: 300, art }))
  .concat([
    {
      file: `${CATEGORIES}/complete-border@opt.png`,
      width: 120,
      height: 120,
      art: `<rect x="3" y="3" width="114" height="114" rx="17" fill="none" stroke="#5CBB73" stroke-width="6"/>${at(84, 2, 0.34, tick(0, 0, 100))}`,
    },
    { file: `${CATEGORIES}/close-24@opt.png`, width: 24, height: 24, art: stroke('M6 6L18 18M18 6L6 18', WHITE, 3.6) },
  ]);

export const dashboard: Picture[] = [...small, ...categories];
export const topicLooks = topics;
export const stripes = separators;
export const cards: Picture[] = [...gameCards, ...advanced];
