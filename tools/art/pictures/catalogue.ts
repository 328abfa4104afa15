/*
 * Builds the catalogue's cards, topic signs, backdrops and the parents' button as Picture records
 * whose art is an SVG string; nothing is written to disk here. A row of a table goes through
 * scene, which composes it at the size of a card, and then through png or webp, which settle the
 * file name and with it the encoder. The signs and backgrounds of the topics skip that step and
 * are scaled straight into their records. The lists are built once, while the module loads, so a
 * constant has to stand above the first list that uses it.
 */
import { block, type Composition, compose } from '../../../art/compose';
import { at, box, disc, inked, lettering, oval, path, round, stroke } from '../../../art/ink';
import { drawMotif } from '../../../art/motifs';
import { cloud, goldStar, hills, motif, pine, sparkle, sprinkle, starPath } from '../../../art/scenery';
import { PALETTE, shade } from '../../../art/style';
import { BOXES, COURSES } from '../courses';
import { drawFigure, type Outfit } from '../dressedFigure';
import { drawPet } from '../pets';
import type { Picture } from '../picture';

const FOLDER = 'src/shared/catalogue/images';
const WHITE = PALETTE.white;

const png = (name: string, width: number, height: number, art: string): Picture => ({
  file: `${FOLDER}/${name}@opt.png`,
  width,
  height,
  art,
});
/**
 * Differs from png only in the ending, which leads to lossy WebP. Moving a picture from one helper
 * to the other changes its path, so code that loads it by name has to change too, and the old file
 * stays on disk.
 */
const webp = (name: string, width: number, height: number, art: string): Picture => ({
  file: `${FOLDER}/${name}@opt.webp`,
  width,
  height,
  art,
});
/**
 * The size of a card in units, not pixels. As 216 is below 330, the writer takes 1.5 pixels for a
 * unit: density 2 gives 216 × 3 = 648 by 450 pixels, density 3 gives 216 × 3.6 = 778 by 540.
 */
const WIDTH = 216;
const HEIGHT = 150;

/** A line that a finger would draw, with a start and an arrow. */
const traced = (d: string, color: string): string =>
  stroke(d, WHITE, 20, 3) + stroke(d, color, 4).replace('<path', '<path stroke-dasharray="1 9"');

/**
 * Six white keys of 25 units fill the width of 150, parted by five lines. The black keys are 15
 * wide and start at 17, 42, 92 and 117, so each sits over a line; index 2 is left out, which gives
 * the gap of a real keyboard.
 */
const keys = (x: number, y: number): string =>
  inked(box(x, y, 150, 62, 9, WHITE), 3.2) +
  Array.from({ length: 5 }, (_, i) => stroke(`M${x + 25 * (i + 1)} ${y + 2}V${y + 60}`, '#D8DFF0', 2)).join('') +
  [0, 1, 3, 4].map(i => box(x + 17 + i * 25, y, 15, 36, 3, PALETTE.ink)).join('');

/** Three figures of the dress-up game. */
const DRESSED: Record<string, Outfit> = {
  princess: { hat: 33, hair: 5, hairColor: '#F1B211', skinColor: '#FFE0C4', jacket: 6, shoes: 32, face: 2 },
  hero: {
    hair: 17,
    hairColor: '#72361C',
    skinColor: '#CB8442',
    glasses: 4,
    jacket: 5,
    pants: 33,
    shoes: 13,
    face: 10,
    wave: [-70, 40],
  },
  dragon: { hat: 10, skinColor: '#6B4D3E', jacket: 11, pants: 11, shoes: 50, face: 11 },
};

/** Pictures of the games. Where the card has a colour of its own, they have no background. */
const GAMES: Record<string, Composition> = {
  'dress-up': {
    stage: 'plain',
    seed: 4,
    things: [],
    extra: (w, h) => {
      // Subtracting 100 and 262 times the size puts the point (100, 262) of the drawing at (w * x,
      // h * 0.955). Figures of different sizes therefore stand on one line, at 143.25 units on a
      // card 150 high.
      const figure = (x: number, size: number, outfit: Outfit) =>
        at(w * x - 100 * size, h * 0.955 - 262 * size, size, drawFigure(outfit));
      const size = h / 335;
      // Later parts of an SVG cover earlier ones, so the hero, who is also a little larger, comes
      // last and stands in front of the other two.
      return (
        figure(0.19, size * 0.94, DRESSED.princess) +
        figure(0.765, size * 0.94, DRESSED.dragon) +
        figure(0.48, size * 1.06, DRESSED.hero)
      );
    },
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
    // The keyboard has a fixed width of 150, and taking away 75 centres it: from 33 to 183 on a
    // card of 216. The instruments grow with the height of the card, the keys do not.
    extra: (w, h) =>
      keys(w / 2 - 75, h * 0.48) +
      motif('trumpet', w * 0.12, h * 0.06, h * 0.42, { rotate: -10 }) +
      motif('drum', w * 0.62, h * 0.04, h * 0.44),
  },
  memory: {
    stage: 'plain',
    seed: 3,
    things: [],
    // The cards are 54 by 76 and turn by -7, 0 and 7 degrees about their own centre (27, 38). The
    // middle one sits higher and shows its back with a star, while the outer two show the same
    // strawberry and so make a pair.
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
    things: [],
    // The dog is drawn last and larger, at h / 275 instead of h / 312, so it stands in front
    // wherever the three overlap.
    extra: (w, h) =>
      motif('heart', w * 0.04, h * 0.08, h * 0.2, { rotate: -12 }) +
      motif('heart', w * 0.84, h * 0.06, h * 0.16, { rotate: 10 }) +
      at(w * 0.07, h * 0.33, h / 312, drawPet('unicorn', { face: 6 })) +
      at(w * 0.585, h * 0.33, h / 312, drawPet('cat', { face: 7 })) +
      at(w * 0.315, h * 0.23, h / 275, drawPet('dog', { face: 3 })),
  },
  oneline: {
    stage: 'plain',
    seed: 0,
    things: [],
    // The star is stroked twice, white 13 wide and orange 4 wide, which leaves a white rim of 4.5
    // on either side. The red dot marks the top point: the centre lies at 79.5, the star reaches
    // 57 up, and 79.5 - 57 = 22.5 is h * 0.15. Change these three fractions together.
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
    // Two arcs bridge the gaps between the three digits. The control points at 0.04 of the height
    // only pull the curve: its middle comes to 0.135 of the height, about 20 units from the top.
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
    // An SVG arc whose ends coincide is not drawn at all, so the circle ends at 0.719 of the width
    // instead of 0.72. The gap is about 0.2 units and vanishes under the thick line; the first
    // flag, 1, sends the arc the long way round.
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
    // Each row holds x as a share of the width, then y and radius as shares of the height, then
    // the colour. Rows that mix numbers and text give every element the type of both, hence Number
    // and String.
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
    // Three columns of 0.28 of the height make 0.84, and half of that, 0.42, centres the grid:
    // columns start at 45, 87 and 129. The scale is 0.42, so 100 units of a block fill exactly one
    // step of 42. The colour index (i * 2) % 3 runs 0, 2, 1 in each row, so a column keeps its
    // colour.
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
  // Nine feet stand 40 degrees apart. Each covers 38 to 54 units from the centre and so reaches 2
  // units into the body of radius 40, which leaves no gap between them.
  const feet = Array.from({ length: 9 }, (_, i) =>
    disc(Math.cos((i * Math.PI * 2) / 9) * 46, Math.sin((i * Math.PI * 2) / 9) * 46, 8, color),
  ).join('');
  // The body is painted a second time to hide what feet and outline leave inside it; the face
  // follows on top. With the scale r / 50 the feet reach 54 / 50 of r, so a germ needs about 8
  // percent more room than its radius, and the outline on top of that.
  return at(
    x,
    y,
    r / 50,
    `${inked(feet + disc(0, 0, 40, color), 4)}${disc(0, 0, 40, color)}${oval(-16, -20, 10, 6, shade(color, 0.5))}${disc(-13, -3, 7, PALETTE.ink)}${disc(13, -3, 7, PALETTE.ink)}${disc(-15, -6, 2.5, WHITE)}${disc(11, -6, 2.5, WHITE)}${path('M-12 11Q0 26 12 11Z', PALETTE.ink)}`,
  );
}

/**
 * The tilts are listed for three letters; a fourth would get an undefined rotate. The "#" before a
 * letter marks it as a block with that sign, as in the rows of GAMES.
 */
const letters = (text: string[], seed: number, small = false): Composition => ({
  stage: 'plain',
  seed,
  things: text.map((letter, i) => ({ name: `#${letter}`, rotate: [-6, 4, -3][i], tall: small ? 0.46 : 0.56 })),
});

const scene = (composition: Composition) => compose(composition, WIDTH, HEIGHT);

/**
 * A name serves both as key in GAMES and as file name, so a new game needs its row there and its
 * name in one of these two lists. GAMES accepts any string as key, so the compiler does not notice
 * a misspelt name. A name with "cards/" lands in the subfolder.
 */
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
  png('capital-letters-de', WIDTH, HEIGHT, scene(letters(['A', 'B', 'C'], 2))),
  png('small-letters', WIDTH, HEIGHT, scene(letters(['a', 'b', 'c'], 4))),
  png('cards/small-letters-es-mx', WIDTH, HEIGHT, scene(letters(['a', 'n', 'ñ'], 0))),
  webp('cards/capital-letters-es-mx', WIDTH, HEIGHT, scene(letters(['A', 'N', 'Ñ'], 3))),
];

/**
 * Renders many compositions of GAMES once more, as WebP in the subfolder and under names in
 * another spelling: "countInOrder" takes the row "count-in-order". Ids of COURSES and BOXES become
 * file names too, so they must differ from each other and from the names written here, or two
 * pictures would claim one path.
 */
const advanced: Picture[] = [
  webp('cards/logic', WIDTH, HEIGHT, scene({ stage: 'burst', seed: 2, things: ['puzzle', 'lamp', 'die'] })),
  ...Object.entries(COURSES).map(([id, course]) => webp(`cards/${id}`, WIDTH, HEIGHT, scene(course))),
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
  }).map(([name, game]) => webp(`cards/${name}`, WIDTH, HEIGHT, scene(GAMES[game]))),
  webp('cards/capitalLetters', WIDTH, HEIGHT, scene(letters(['A', 'B', 'C'], 1))),
  webp('cards/smallLetters', WIDTH, HEIGHT, scene(letters(['a', 'b', 'c'], 4))),
  ...Object.entries(BOXES).map(([id, composition]) => webp(`cards/${id}`, WIDTH, HEIGHT, scene(composition))),
];

/**
 * Each sign is drawn in a box of about 100 by 100 units and shrunk to 66 when topics is built. The
 * key becomes part of the file name, as in "tab-video".
 */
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
  'custom-learning-games': `${at(2, 36, 0.58, block('A', PALETTE.green, -5))}${at(40, 41, 0.55, block('B', PALETTE.orange, 4))}${motif('pencil', 32, 1, 44)}`,
  44: motif('books', 4, 6, 90),
  46: `${at(2, 14, 0.58, block('a', PALETTE.violet, -6))}${at(40, 32, 0.58, block('b', PALETTE.yellow, 6))}`,
  49: motif('lamp', 5, 5, 90),
  'personal-section': `${goldStar(50, 52, 46)}`,
};

/** A big sign on a topic's background, only a little lighter than that. */
const ground = (art: string): string => `<g fill="#FFFFFF" opacity=".13">${art}</g>`;
/**
 * The size 174 equals the width and height given to the backgrounds in topics, so change both
 * together. White is enough here, since ground makes the whole group faint.
 */
const flat = (name: string) => drawMotif(name, { silhouette: '#FFFFFF', size: 174 });
/**
 * A silhouette fills the square by itself, while lettering is moved by 87, half of 174, which puts
 * its x = 0 on the middle. Three letters get the size 100 where a single sign has 190. The two
 * keys that begin with 1 give the same drawing under two file names.
 */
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
/**
 * Names of signs that are saved as WebP; the rest become PNG. They are strings even for numbers,
 * because Object.entries returns the key 3 as '3' and a Set would not match the number.
 */
const WEBP_TABS = new Set(['3', '11', '14', 'custom-games', 'custom-learning-games']);

/**
 * The scale 0.66 brings the box of 100 to the 66 units of a tab. Tabs come out at 198 and 238
 * pixels, for 66 × 3 and 66 × 3.6.
 */
const topics: Picture[] = [
  ...Object.entries(SIGNS).map(([name, art]) => ({
    file: `${FOLDER}/topics/tab-${name}@opt.${WEBP_TABS.has(name) ? 'webp' : 'png'}`,
    width: 66,
    height: 66,
    art: at(0, 0, 0.66, art),
  })),
  ...Object.entries(BACKGROUNDS).map(([name, art]) => ({
    file: `${FOLDER}/topics/bg-${name}@opt.png`,
    width: 174,
    height: 174,
    art: ground(art),
  })),
];

/**
 * Indexes that 5 divides become real flakes, the others plain dots. A flake is at most 24 units
 * large while size stays within 1, so holding x and y to 24 before the edge keeps it from being
 * cut off. The list below sets sharpness to 1 for this picture, which gives 720 by 1280 and 864 by
 * 1536 pixels.
 */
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
    // Half a step of offset centres the eight baubles: on 640 units they hang at 40, 120 and so on
    // to 600. Odd ones hang 18 lower, at 80, and with the radius of 12 end at 92, inside the
    // height of 108.
    const [x, y] = [((i + 0.5) * width) / 8, 62 + (i % 2) * 18];
    const color = [PALETTE.red, PALETTE.yellow, PALETTE.sky, PALETTE.pink][i % 4];
    // The thread comes first and ends 10 above the centre, 2 units inside the bauble, which covers
    // its end.
    return (
      stroke(`M${round(x)} 20V${y - 10}`, '#FFE9A8', 1.8) +
      inked(disc(x, y, 12, color), 2.5) +
      oval(x - 4, y - 5, 3, 4, shade(color, 0.6))
    );
  }).join('');

/**
 * The parts are listed from back to front: moon, stars, clouds, far hills, trees, near hills, then
 * pumpkins and owl. Moving one in the list changes what it hides. The stars keep to the upper 60
 * percent. No rectangle is painted for the sky, so the page behind shows through.
 */
const halloween = (width: number, height: number): string =>
  `${disc(width * 0.78, height * 0.24, 44, '#FFDF7E')}${sprinkle(width, height * 0.6, 24, 8, (x, y, size) => sparkle(x, y, 2 + size * 4, '#B79BFF'))}${cloud(width * 0.08, height * 0.12, 120, '#8560EC')}${cloud(width * 0.5, height * 0.3, 90, '#8560EC')}${hills(width, height * 0.8, height, '#5630C4', { waves: 2, height: 40 })}${pine(70, height * 0.86, 150, '#4A28AE', '#3A1E8C')}${pine(width - 60, height * 0.88, 180, '#4A28AE', '#3A1E8C')}${hills(width, height * 0.9, height, '#45239F', { waves: 3, height: 20 })}${motif('pumpkin', 120, height * 0.78, 66)}${motif('pumpkin', 178, height * 0.83, 44)}${motif('owl', width - 190, height * 0.74, 70)}`;

/** The parents' button and the backdrops of the seasons. */
export const catalogue: Picture[] = [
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
  png('halloween-dashboard-bg', 780, 360, halloween(780, 360)),
  png('ny_bg_top', 640, 108, garland(640)),
  { ...png('bg-snowfall', 360, 640, snowflakes(360, 640)), sharpness: 1 },
];
export const topicLooks = topics;
export const cards: Picture[] = [...gameCards, ...advanced];
