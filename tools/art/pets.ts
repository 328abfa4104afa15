/**
 * The three pets, drawn in the parts that the game moves: every part fills the box that `PET_LAYOUT` gives it, and the
 * parts meet under each other's edges.
 */
import { at, box, disc, inked, oval, path, round, stroke } from '../../art/ink';
import { starPath } from '../../art/scenery';
import { PALETTE, shade } from '../../art/style';

export const PETS = ['unicorn', 'dog', 'cat'] as const;
/**
 * Comes from the list, so a new pet there makes the compiler ask for its entry in the tables typed
 * by `Pet`.
 */
export type Pet = (typeof PETS)[number];

const LINE = 3;
const ink = (parts: string) => inked(parts, LINE);

const COLORS = {
  cat: { fur: '#FF683A', trunk: '#F35D30', dark: '#E15329', light: '#FFDBB0' },
  dog: { fur: '#BA988E', trunk: '#BA988E', dark: '#977166', light: '#FFEDE0' },
  unicorn: { fur: '#FFF2F2', trunk: '#FFF2F2', dark: '#FFD1D1', light: '#FFDADA' },
} as const;
const MANE = '#FA8D8D';
const HOOF = '#535260';
const CHEEK = PALETTE.pink;

/**
 * Serves both as the filled shape and as the clip for the markings, so the two always match.
 */
const HEAD = 'M61 4C93 4 118 29 118 64C118 94 95 110 61 110C27 110 4 94 4 64C4 29 29 4 61 4Z';
const TRUNK =
  'M44 4C60 4 67 16 71 36C75 52 84 60 84 73C84 87 68 91 44 91C20 91 4 87 4 73C4 60 13 52 17 36C21 16 28 4 44 4Z';

/** Draws something on a part, and cuts off what would stand out from it. */
const within = (id: string, outline: string, art: string) =>
  `<clipPath id="${id}"><path d="${outline}"/></clipPath><g clip-path="url(#${id})">${art}</g>`;

const shine = (color: string) => stroke('M13 50Q17 33 29 23', shade(color, 0.4), 5);
/**
 * The two cheeks are mirrored around 61, the middle of a head 122 wide.
 */
const cheeks = (y: number, color: string = CHEEK) => oval(19, y, 9, 6.5, color) + oval(103, y, 9, 6.5, color);

/**
 * Fur comes first, with its outline, then the markings clipped to the head. They may start outside
 * it, as the cat's stripes do at y = -8, and are cut off cleanly. The clip's id is only `h`, which
 * `drawPet` makes unique.
 */
const HEADS: Record<Pet, () => string> = {
  cat: () =>
    ink(path(HEAD, COLORS.cat.fur)) +
    within(
      'h',
      HEAD,
      box(55.5, -8, 11, 42, 5.5, COLORS.cat.dark) +
        at(40, -8, 1, box(-5, 0, 10, 33, 5, COLORS.cat.dark), -8) +
        at(82, -8, 1, box(-5, 0, 10, 33, 5, COLORS.cat.dark), 8),
    ) +
    shine(COLORS.cat.fur) +
    cheeks(84),
  dog: () =>
    ink(path(HEAD, COLORS.dog.fur)) +
    within(
      'h',
      HEAD,
      path('M61 62C84 62 98 76 98 92C98 112 84 116 61 116C38 116 24 112 24 92C24 76 38 62 61 62Z', COLORS.dog.light),
    ) +
    shine(COLORS.dog.fur) +
    cheeks(80),
  // The locks of the mane overlap from left to right, and every second one is lighter so that they
  // can be told apart.
  unicorn: () =>
    ink(path(HEAD, COLORS.unicorn.fur)) +
    within(
      'h',
      HEAD,
      oval(61, 104, 41, 25, COLORS.unicorn.dark) +
        [
          ['M30 -4C22 14 22 30 33 40C44 34 48 16 46 -4Z', 0],
          ['M44 -4C38 18 42 36 54 44C63 34 64 16 60 -4Z', 0.12],
          ['M58 -4C56 18 62 36 74 41C82 30 80 14 74 -4Z', 0],
          ['M72 -4C74 14 82 27 93 30C97 18 92 6 84 -4Z', 0.12],
        ]
          .map(([d, light]) => path(String(d), shade(MANE, Number(light))))
          .join(''),
    ) +
    oval(18, 82, 10, 7, COLORS.unicorn.light) +
    oval(104, 82, 10, 7, COLORS.unicorn.light),
};

const BODIES: Record<Pet, () => string> = {
  cat: () => ink(path(TRUNK, COLORS.cat.trunk)) + within('b', TRUNK, oval(44, 78, 25, 26, COLORS.cat.light)),
  dog: () => ink(path(TRUNK, COLORS.dog.trunk)) + within('b', TRUNK, oval(44, 52, 20, 24, '#FCE2D0')),
  unicorn: () => ink(path(TRUNK, COLORS.unicorn.trunk)),
};

/**
 * Only one ear is drawn for each pet; `drawPet` mirrors it for the other side.
 */
const EARS: Record<Pet, () => string> = {
  cat: () =>
    ink(path('M6 32C14 16 32 5 45 5C56 5 59 14 59 24C59 38 56 48 50 58Z', COLORS.cat.dark)) +
    path('M24 28C32 19 40 14 46 15C51 16 50 28 47 42Z', CHEEK),
  dog: () =>
    ink(path('M8 40C12 16 30 5 46 12C61 19 69 34 67 49C65 62 53 63 47 54C41 45 32 44 20 52Z', COLORS.dog.dark)) +
    stroke('M28 19Q42 15 51 25', shade(COLORS.dog.dark, 0.3), 4),
  unicorn: () =>
    ink(path('M5 24C8 12 18 5 31 4C33 14 30 24 22 29Z', '#FFFFFF')) +
    path('M13 21C16 14 21 11 27 10C27 16 25 20 20 24Z', COLORS.unicorn.dark),
};

function legs(pet: Pet): string {
  const { dark } = COLORS[pet];
  // The leg starts above its box, at y = -6, so that the body can cover the join.
  const leg =
    box(11, -6, 22, 46, 9, dark) +
    (pet === 'unicorn' ? '' : path('M33 30V40Q33 47 26 47H13Q4 47 4 40Q4 33 14 32Z', dark));
  const hoof = pet === 'unicorn' ? path('M10 32H34L35 42Q35 47 30 47H13Q8 47 8 42Z', HOOF) : '';
  const toes = pet === 'unicorn' ? '' : stroke('M11 43V41M18 44V41', shade(dark, -0.35), 2);
  // The toes are added after inking, so they get no outline of their own.
  const one = ink(leg + hoof) + toes;
  // The second leg is the first one mirrored within the width of 76: x = 11 goes to 65.
  return `${one}<g transform="translate(76 0) scale(-1 1)">${one}</g>`;
}

const TAILS: Record<Pet, () => string> = {
  // The second stroke paints the light tip over the end of the tail.
  cat: () =>
    stroke('M8 23Q38 31 62 23Q76 18 85 12', COLORS.cat.dark, 13, LINE) +
    stroke('M79 15Q82 14 85 12', COLORS.cat.light, 13),
  dog: () => ink(path('M0 5Q12 2 19 6Q24 10 19 14Q10 18 0 16Z', COLORS.dog.dark)),
  unicorn: () =>
    ink(path('M70 22C52 2 26 4 15 20C5 36 12 50 6 64C20 70 36 64 42 52C48 42 56 42 68 46Z', MANE)) +
    stroke('M56 24Q32 16 26 36Q25 48 18 57', shade(MANE, 0.35), 4),
};

/** An arm that hangs from the shoulder, around which the game turns it. */
const arm = (pet: Pet) => {
  const { dark } = COLORS[pet];
  // Turning the bar by about -50 degrees lifts its upper right corner by 21 * sin(50.0113) =
  // 16.0896. The shift down by the same amount puts that corner at y = 0, and the whole arm then
  // fits its box of 60 by 56.
  return `<g transform="translate(0 16.0896) rotate(-50.0113)">${ink(box(0, 0, 21, 60.1171, 10.5, dark))}${disc(10.5, 49.6, 10.5, shade(dark, 0.3))}</g>`;
};

/**
 * The cat has no entry, so it gets no hair part at all.
 */
const HAIR: Partial<Record<Pet, () => string>> = {
  // Three tufts fan out from one root at 26, 45; each pair gives the turn in degrees and the
  // length.
  dog: () =>
    ink(
      [
        [-46, 30],
        [-14, 38],
        [17, 31],
      ]
        .map(([turn, length]) => at(26, 45, 1, box(-4.5, -length, 9, length + 4, 4.5, COLORS.dog.fur), turn))
        .join(''),
    ),
  unicorn: () =>
    ink(
      path('M30 14C50 0 80 6 84 24C87 38 78 46 66 46Z', MANE) +
        path('M50 36C74 26 90 38 86 54C83 66 74 70 62 68Z', shade(MANE, 0.14)) +
        path('M50 58C72 54 82 64 77 76C73 86 60 88 52 84Z', MANE),
    ),
};

/**
 * The outline is written twice, once to fill and once to clip the stripes, and both must change
 * together.
 */
const horn = () =>
  ink(path('M15 4Q18 4 19 9L26 52Q26 58 15 58Q4 58 4 52L11 9Q12 4 15 4Z', PALETTE.yellow)) +
  within(
    'c',
    'M15 4Q18 4 19 9L26 52Q26 58 15 58Q4 58 4 52L11 9Q12 4 15 4Z',
    stroke('M2 50L28 40M4 36L26 27M7 23L24 15', shade(PALETTE.orange, 0.2), 4),
  );

// --- faces ---

type Eyes = 'open' | 'up' | 'happy' | 'asleep' | 'drowsy' | 'wink' | 'love' | 'stars';
type Mouth = 'smile' | 'laugh' | 'tongue' | 'small' | 'round' | 'wide';

/** Eyes and mouth of each face, by the number under which the game knows it. */
const FACES: Record<number, [Eyes, Mouth]> = {
  2: ['open', 'smile'],
  3: ['happy', 'laugh'],
  6: ['open', 'laugh'],
  7: ['happy', 'tongue'],
  8: ['love', 'laugh'],
  9: ['wink', 'laugh'],
  10: ['stars', 'laugh'],
  12: ['drowsy', 'smile'],
  14: ['asleep', 'small'],
  15: ['asleep', 'round'],
  23: ['up', 'wide'],
};
/**
 * Object keys are strings, so they are turned back into numbers.
 */
const FACE_NUMBERS = Object.keys(FACES).map(Number);

const EYE_Y = 17;
const HEART = 'M0 8C-3 5 -9 1 -9 -4C-9 -10 -2 -10 0 -5C2 -10 9 -10 9 -4C9 1 3 5 0 8Z';

function eye(side: -1 | 1, kind: Eyes, lashes: boolean): string {
  // The eyes sit at x = 11 and 59, around the middle of a face 70 wide. `side` also points the
  // lashes outwards.
  const x = 35 + side * 24;
  const lash = lashes
    ? stroke(
        `M${x + side * 7.5} ${EYE_Y - 4}l${side * 4} -1.5M${x + side * 8} ${EYE_Y + 1}l${side * 3.5} .8`,
        PALETTE.ink,
        2.2,
      )
    : '';
  // `dx` and `dy` move only the two highlights, which is enough to make the eye look elsewhere.
  const ball = (rx: number, ry: number, dx = 0, dy = 0) =>
    oval(x, EYE_Y, rx, ry, PALETTE.ink) +
    disc(x - 2.6 + dx, EYE_Y - 4.5 + dy, 3.5, '#FFFFFF') +
    disc(x + 3 + dx, EYE_Y + 4 + dy, 1.7, '#FFFFFF');
  const arc = stroke(`M${x - 8} ${EYE_Y + 3}Q${x} ${EYE_Y - 8} ${x + 8} ${EYE_Y + 3}`, PALETTE.ink, 4.2);
  // A closed lid curves downwards, unlike the happy arc above. It has its own lash, as the normal
  // ones belong to an open eye.
  const lid =
    stroke(`M${x - 8} ${EYE_Y}Q${x} ${EYE_Y + 9} ${x + 8} ${EYE_Y}`, PALETTE.ink, 4.2) +
    (lashes ? stroke(`M${x + side * 8} ${EYE_Y + 1}l${side * 2.6} 3`, PALETTE.ink, 2.6) : '');
  switch (kind) {
    case 'happy':
      return arc;
    // Only the eye on the right of the picture winks.
    case 'wink':
      return side > 0 ? arc : ball(8.3, 10.3) + lash;
    case 'asleep':
      return lid;
    // An open eye with its upper part covered by a lid in the colour of the fur. That colour isn't
    // known here, so the word `LID` stands in its place until `face` replaces it.
    case 'drowsy':
      return (
        ball(8.3, 10) +
        path(
          `M${x - 11} ${EYE_Y - 1}V${EYE_Y - 12}H${x + 11}V${EYE_Y - 1}Q${x} ${EYE_Y - 8} ${x - 11} ${EYE_Y - 1}Z`,
          'LID',
        ) +
        stroke(`M${x - 9} ${EYE_Y - 1.5}Q${x} ${EYE_Y - 8} ${x + 9} ${EYE_Y - 1.5}`, PALETTE.ink, 3) +
        lash
      );
    case 'love':
      return at(x, EYE_Y + 1, 0.88, ink(path(HEART, PALETTE.red)));
    case 'stars':
      return `${oval(x, EYE_Y, 9, 10.8, PALETTE.ink)}${at(x, EYE_Y, 1, path(starPath(6.5, 0.5), '#FFFFFF'))}${lash}`;
    case 'up':
      return ball(8.3, 10.3, 1.2, -1) + lash;
    // Only `open` comes here.
    default:
      return ball(8.3, 10.3) + lash;
  }
}

/** Mouths begin below the nose, at 0, 0. */
const MOUTHS: Record<Mouth, string> = {
  smile: stroke('M-9 0Q-4.5 6 0 0Q4.5 6 9 0', PALETTE.ink, 3.2),
  small: stroke('M-4.5 2Q0 5 4.5 2', PALETTE.ink, 3.2),
  round: oval(0, 4, 4, 4.6, shade(PALETTE.red, -0.4)),
  laugh:
    path('M-11 0Q0 3 11 0Q10.5 14 0 14Q-10.5 14 -11 0Z', shade(PALETTE.red, -0.4)) +
    path('M-6.5 10.500Q0 4.5 6.5 10.500Q4 14 0 14Q-4 14 -6.5 10.500Z', PALETTE.red),
  tongue:
    path('M-5 2.500V8Q-5 13.5 0 13.500Q5 13.5 5 8V2.500Z', PALETTE.red) +
    stroke('M-9 0Q-4.5 6 0 0Q4.5 6 9 0', PALETTE.ink, 3.2),
  wide:
    oval(0, 8, 11, 9.5, shade(PALETTE.red, -0.4)) + path('M-8 13Q0 6 8 13Q5 17.5 0 17.500Q-5 17.5 -8 13Z', PALETTE.red),
};

/**
 * The unicorn's smile: a single curve instead of the two that meet under a nose.
 */
const BOW = stroke('M-7 1Q0 8 7 1', PALETTE.ink, 3.2);

const NOSES: Record<Pet, string> = {
  cat:
    oval(35, 39, 20, 14, COLORS.cat.light) +
    path('M30 28.500Q35 26 40 28.500Q39 34 35 34.500Q31 34 30 28.500Z', PALETTE.ink),
  dog:
    path('M26.5 31Q27 26.5 35 26.500Q43 26.5 43.5 31Q43 38 35 38.500Q27 38 26.5 31Z', PALETTE.ink) +
    oval(32, 29.5, 2.8, 1.4, '#FFFFFF'),
  unicorn:
    oval(25.5, 37, 1.8, 2.4, shade(COLORS.unicorn.dark, -0.4)) +
    oval(44.5, 37, 1.8, 2.4, shade(COLORS.unicorn.dark, -0.4)),
};
/**
 * How far down the mouth starts, which depends on how low the nose or muzzle reaches.
 */
const MOUTH_TOP: Record<Pet, number> = { cat: 37.5, dog: 42, unicorn: 43 };

function face(pet: Pet, number: number): string {
  // The number must be a key of `FACES`; any other throws here.
  const [eyes, mouth] = FACES[number];
  const lashes = pet === 'unicorn';
  // The fur colour goes in once both eyes are joined, so `eye` needs to know nothing about the
  // pet. The nose is drawn before the mouth.
  return (
    (eye(-1, eyes, lashes) + eye(1, eyes, lashes)).replaceAll('LID', COLORS[pet].fur) +
    NOSES[pet] +
    at(35, MOUTH_TOP[pet], 1, pet === 'unicorn' && mouth === 'smile' ? BOW : MOUTHS[mouth])
  );
}

// --- the whole ---

interface Part {
  /**
   * Width and height are the box in which the art is drawn, with its origin at the top left. Art
   * may stand out of it, as the legs do at the top.
   */
  width: number;
  height: number;
  art: string;
}

export type PetParts = Record<string, Part>;

/** Every part of a pet that is drawn as a vector. */
export function drawPetParts(pet: Pet): PetParts {
  const ear = { cat: [64, 62], dog: [72, 66], unicorn: [36, 32] }[pet];
  const tail = { cat: [96, 34], dog: [26, 20], unicorn: [72, 72] }[pet];
  // The cat's zeros are never used, as it has no hair to draw.
  const hair = { cat: [0, 0], dog: [45, 46], unicorn: [90, 116] }[pet];
  const parts: PetParts = {
    body: { width: 88, height: 94, art: BODIES[pet]() },
    head: { width: 122, height: 114, art: HEADS[pet]() },
    ear: { width: ear[0], height: ear[1], art: EARS[pet]() },
    legs: { width: 76, height: 50, art: legs(pet) },
    tail: { width: tail[0], height: tail[1], art: TAILS[pet]() },
    arm: { width: 60, height: 56, art: arm(pet) },
  };
  const hairArt = HAIR[pet]?.();
  // Without hair the key stays away, and `drawPet` tests for just that.
  if (hairArt) parts.hair = { width: hair[0], height: hair[1], art: hairArt };
  // Each pet gets all faces, under names such as `face2`.
  for (const number of FACE_NUMBERS) parts[`face${number}`] = { width: 70, height: 64, art: face(pet, number) };
  return parts;
}

export const HORN = { width: 30, height: 62, art: horn() };

/**
 * The pairs don't share one order: `ear` is top and distance from the right edge, `tail` and
 * `hair` are x and y, and the tail counts from the corner of the body. `face` is only a y.
 */
const PLACES = {
  cat: { face: 52, ear: [-10, -5], tail: [61, 66], hair: [0, 0] },
  dog: { face: 43, ear: [-18, -22], tail: [68, 70], hair: [33, -30] },
  unicorn: { face: 50, ear: [5, 1], tail: [-36, 22], hair: [51, 3] },
} as const;

/** The whole pet in a box of 122 by 201, as the game puts it together; ears, tail and horn stand out of the box. */
export function drawPet(pet: Pet, { face: number = 2, wave = false } = {}): string {
  // The clip ids get pet, face number and part name put before them, so `h` in the cat's head with
  // face 2 becomes `cat2headh`. Otherwise pets in the same document would use each other's clips.
  const parts = drawPetParts(pet);
  const place = PLACES[pet];
  // Every part clips to outlines of its own.
  const put = (name: string, x: number, y: number) =>
    at(x, y, 1, parts[name].art.replace(/(id="|#)([hbc])(?=[")])/g, `$1${pet}${number}${name}$2`));
  // Mirrors around x = `middle`. With 61, the middle of the box, a thing at 73 goes to 49.
  const flip = (art: string, middle: number) =>
    `<g transform="translate(${round(middle * 2)} 0) scale(-1 1)">${art}</g>`;
  const [earY, earRight] = place.ear;
  // The cat's ear, 64 wide with -5 to the right edge, starts at 122 + 5 - 64 = 63 and ends 5
  // outside the box.
  const ear = put('ear', 122 - earRight - parts.ear.width, earY);
  const tail = put('tail', 17 + place.tail[0], 76 + place.tail[1]);
  // 17, 76 is the corner of the body, as for the tail; the rest is the shoulder's place on it.
  const rightArm = put('arm', 17 + 56, 76 + 22);
  const leftArm = flip(rightArm, 61);
  // The arm already hangs at about -50 degrees. Another -65 around the shoulder brings it to -115
  // from straight down, so the hand points a little above the horizontal.
  const raised = `<g transform="rotate(-65 85 110)">${rightArm}</g>`;
  // The order decides what covers what. The body hides the roots of legs, arms and tail, and the
  // head hides those of hair and ears. The unicorn's tail lies behind the arms, the others' in
  // front of them. The horn comes last, over the face, with a clip id of its own because it
  // doesn't pass through `put`.
  return (
    put('legs', 23, 151) +
    (pet === 'unicorn' ? tail : '') +
    leftArm +
    (wave ? raised : rightArm) +
    (pet === 'unicorn' ? '' : tail) +
    put('body', 17, 76) +
    (parts.hair ? put('hair', place.hair[0], place.hair[1]) : '') +
    flip(ear, 61) +
    ear +
    put('head', 0, 0) +
    put(`face${number}`, 26, place.face) +
    (pet === 'unicorn' ? at(46, -26, 1, HORN.art.replaceAll('"c"', '"horn"').replaceAll('#c)', '#horn)')) : '')
  );
}
