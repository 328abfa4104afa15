import { compose } from '../../art/compose';
import { at, disc, inked, oval, path } from '../../art/ink';
import { levelIcon } from '../../art/levels';
import { drawMotif, MOTIFS } from '../../art/motifs';
import { CHILDREN, drawChild } from '../../art/people';
import { goldStar } from '../../art/scenery';
import { PALETTE, shade } from '../../art/style';
import { STICKER_ALBUMS } from '../../contract/stickers';

const document = (width: number, height: number, art: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${art}</svg>`;

const COLORS = [PALETTE.sky, PALETTE.yellow, PALETTE.pink, PALETTE.lime, PALETTE.violet, PALETTE.orange, PALETTE.teal];

/** Courses, topics and other cards: a stage and what stands on it. */
const SCENES: Record<string, { stage: string; things: string[] }> = {
  'courses/numbers': { stage: 'farm', things: ['#1', 'chick', '#2'] },
  'courses/numbers-wide': { stage: 'farm', things: ['#1', 'chick', '#2', 'rabbit', '#3', 'horse'] },
  'courses/numbers-1': { stage: 'forest', things: ['squirrel', 'acorn'] },
  'courses/numbers-2': { stage: 'sea', things: ['sailboat', 'fish'] },
  'courses/numbers-3': { stage: 'space', things: ['rocket', 'star'] },
  'courses/quiz': { stage: 'stage', things: ['magnifier', 'owl'] },
  'courses/quiz-wide': { stage: 'stage', things: ['magnifier', 'owl', 'trophy', 'fox'] },
  'courses/quiz-1': { stage: 'city', things: ['bus', 'bicycle'] },
  'courses/quiz-2': { stage: 'kitchen', things: ['cake', 'teapot'] },
  'courses/quiz-3': { stage: 'snow', things: ['penguin', 'snowman'] },
  'courses/quest': { stage: 'beach', things: ['treasure', 'parrot'] },
  'courses/quest-wide': { stage: 'beach', things: ['treasure', 'parrot', 'palm', 'key'] },
  'topics/1': { stage: 'space', things: ['puzzle', 'rocket'] },
  'topics/6': { stage: 'farm', things: ['#1', '#2', '#3'] },
  'topics/14': { stage: 'room', things: ['paints', 'paintbrush'] },
  'topics/32': { stage: 'stage', things: ['popcorn', 'television'] },
  'topics/33': { stage: 'meadow', things: ['ball', 'kite'] },
  'topics/34': { stage: 'board', things: ['#A', '#1'] },
  'topics/50': { stage: 'room', things: ['book', 'cup'] },
  'topics/111': { stage: 'forest', things: ['magnifier', 'fox'] },
  'topics/112': { stage: 'meadow', things: ['tulip', 'flower', 'tulip'] },
  'topics/113': { stage: 'shelf', things: ['books', 'teddy'] },
  'topics/121': { stage: 'farm', things: ['egg', 'egg', 'chick'] },
  'topics/131': { stage: 'city', things: ['backpack', 'bicycle'] },
  'topics/132': { stage: 'stage', things: ['television', 'popcorn'] },
  'topics/141': { stage: 'room', things: ['teddy', 'guitar'] },
  'topics/142': { stage: 'board', things: ['#A', 'pencil', '#1'] },
  'topics/143': { stage: 'room', things: ['crayon', 'paints'] },
  'films/1': { stage: 'beach', things: ['hedgehog', 'rabbit', 'turtle'] },
  'sections/1': { stage: 'forest', things: ['fox'] },
  'sections/2': { stage: 'underwater', things: ['dolphin'] },
};

/** Avatars are numbered from 1: these animals first, then `CHILDREN`. */
const AVATARS = [...MOTIFS.animals];

function drawAvatar(id: number): string | null {
  const animal = AVATARS[id - 1];
  const child = CHILDREN[id - 1 - AVATARS.length];
  if (!animal && !child) return null;
  const ground = COLORS[id % COLORS.length];
  return document(
    100,
    100,
    `<clipPath id="c"><circle cx="50" cy="50" r="50"/></clipPath><g clip-path="url(#c)">${disc(50, 50, 50, shade(ground, 0.45))}${animal ? oval(50, 96, 54, 26, ground) + drawMotif(animal, { x: 14, y: 14, size: 72 }) : at(10, 14, 0.8, drawChild(child))}</g>`,
  );
}

/** Avatar borders: their colour, the sign that is drawn on them, and how often. Higher levels win richer ones. */
const BORDERS: [color: string, sign: string, count: number][] = [
  [PALETTE.green, 'leaf', 5],
  [PALETTE.pink, 'flower', 6],
  [PALETTE.sky, 'fish', 5],
  [PALETTE.violet, 'butterfly', 6],
  [PALETTE.orange, 'acorn', 7],
  [PALETTE.blue, 'snowflake', 8],
  [PALETTE.red, 'rocket', 6],
  [PALETTE.teal, 'shell', 8],
  [PALETTE.yellow, 'star', 9],
  [PALETTE.night, 'planet', 8],
];

/** A frame that is 1.375 times as wide as the round picture inside it. */
function drawBorder(id: number): string | null {
  const [color, sign, count] = BORDERS[id - 1] ?? [];
  if (!color || !sign || !count) return null;
  const middle = 68.75;
  const ring = (width: number, stroke: string) =>
    `<circle cx="${middle}" cy="${middle}" r="54" fill="none" stroke="${stroke}" stroke-width="${width}"/>`;
  const signs = Array.from({ length: count }, (_, index) => {
    const angle = (index / count) * 2 * Math.PI - Math.PI / 2;
    return drawMotif(sign, {
      x: Math.round((middle + 56 * Math.cos(angle) - 11) * 10) / 10,
      y: Math.round((middle + 56 * Math.sin(angle) - 11) * 10) / 10,
      size: 22,
    });
  });
  return document(137.5, 137.5, ring(12, PALETTE.ink) + ring(7, color) + signs.join(''));
}

/** A medal with a sign; a chain's next medal has one star more. */
function drawAchievement(sign: string, stars: number): string | null {
  if (!Object.values(MOTIFS).some(names => names.includes(sign))) return null;
  const ground = COLORS[(sign.length + stars) % COLORS.length];
  const ribbon = inked(path('M32 66L24 98 38 90 50 99 62 90 76 98 68 66Z', PALETTE.red), 2);
  const medal = inked(disc(50, 44, 40, shade(ground, 0.1)), 2.4) + disc(50, 44, 33, shade(ground, 0.6));
  const row = Array.from({ length: stars }, (_, index) => goldStar(50 + (index - (stars - 1) / 2) * 14, 82, 8));
  return document(100, 100, ribbon + medal + at(26, 20, 0.48, drawMotif(sign)) + row.join(''));
}

/** A sticker with its white edge; the seasons' cups are trophies. */
function drawSticker(id: number): string {
  const album = STICKER_ALBUMS.find(
    ({ firstCardId, stickers }) => id >= firstCardId && id < firstCardId + stickers.length,
  );
  const name = album?.stickers[id - album.firstCardId] ?? 'trophy';
  return document(100, 100, drawMotif(name, { x: 8, y: 8, size: 84, ink: '#FFFFFF' }));
}

/** The things on the cards of the logic track's scenes, by the scene's problem id. */
const SCENE_CARDS: Record<string, string> = {
  72721: 'cat dog',
  75931: 'pencil paintbrush',
  76517: 'bee cow',
  77071: 'rainbow puzzle',
  77861: 'fish whale',
  79232: 'puzzle bus',
  79383: 'car puzzle',
  79475: 'apple car',
  79758: 'house dog',
  79940: 'rain umbrella',
  79959: 'butterfly',
  80007: 'puzzle',
  80054: 'rocket moon',
  80159: 'fish dog',
  80322: 'apple banana',
  80506: 'ladybird ladybird',
  80819: 'egg chick',
  88311: 'puzzle star',
};

const DRAWINGS: Record<string, (name: string) => string | null> = {
  avatars: name => drawAvatar(Number(name)),
  borders: name => drawBorder(Number(name)),
  leagues: name => document(100, 100, levelIcon(Number(name))),
  achievements: name => {
    const [sign, stars] = name.split('-');
    return drawAchievement(sign, Math.min(5, Number(stars) || 1));
  },
  cards: name => drawSticker(Number(name)),
  emoji: name => (/^\d+$/.test(name) ? document(100, 100, drawMotif(AVATARS[Number(name) % AVATARS.length])) : null),
  scenes: name => {
    const things = Object.hasOwn(SCENE_CARDS, name) && SCENE_CARDS[name].split(' ');
    return things ? document(216, 192, compose({ stage: 'burst', things, seed: Number(name) % 97 }, 216, 192)) : null;
  },
};

/** Pictures of everything that the backend lists, by their path without its ending. */
export function drawPicture(name: string): string | null {
  if (Object.hasOwn(SCENES, name)) {
    const [width, height] = name.endsWith('-wide') ? [640, 200] : [216, 156];
    return document(width, height, compose({ ...SCENES[name], seed: name.length }, width, height));
  }
  const [folder, file] = name.split('/');
  return (Object.hasOwn(DRAWINGS, folder) && file && DRAWINGS[folder](file)) || null;
}

export const AVATAR_COUNT = AVATARS.length + CHILDREN.length;
export const BORDER_COUNT = BORDERS.length;
