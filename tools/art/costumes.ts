/** The cub dressed up as its heroes. */
import { box, disc, inked, path, stroke } from '../../art/ink';
import { motif } from '../../art/scenery';
import { PALETTE, shade } from '../../art/style';
import { drawMascot, type MascotPose } from './mascot';

/**
 * Builds the SVG of one cub in costume from parts that share the cub's own coordinates, in which x
 * = 100 is the middle. The hats, clothes and glasses are finished strings made when the module
 * loads, and HEROES puts them into a pose for drawMascot, next to a string of loose things.
 * drawHero looks a hero up by name, has the cub drawn and joins the parts in painting order. The
 * tables read the constants above them while loading, so those have to stay above.
 */
const { red, yellow, sky, blue, violet, pink, green, white, ink } = PALETTE;

/**
 * The keys name hats, not heroes: the hero "sherlok" wears the "detective" one. In each string
 * later shapes cover earlier ones, so bands, seams and highlights come after the shape they lie
 * on. A negative y only means that a hat rises above the origin of the cub's drawing. The
 * scientist's entry is a pair of goggles worn in the same slot.
 */
const HATS = {
  scout:
    inked(
      path('M14 46Q100 8 186 46Q192 58 178 58Q100 34 22 58Q8 58 14 46Z', '#A5824F') +
        path('M58 40Q54 -2 80 -4Q100 6 120 -4Q146 -2 142 40Q100 24 58 40Z', '#BE9A62'),
    ) + path('M57 34Q100 18 143 34L142 42Q100 26 58 42Z', green),
  detective:
    inked(
      path('M40 50Q36 -4 100 -6Q164 -4 160 50Q100 26 40 50Z', '#B98D5C') +
        path('M40 50Q20 54 10 70Q60 60 78 42ZM160 50Q180 54 190 70Q140 60 122 42Z', '#A2794B'),
    ) +
    stroke('M66 40Q66 8 84 -4M134 40Q134 8 116 -4M46 18Q100 2 154 18', '#8F6A3F', 5) +
    disc(100, -7, 7, '#8F6A3F'),
  skater:
    inked(path('M30 54Q26 -2 100 -4Q174 -2 170 54Q100 28 30 54Z', violet), 4) +
    path('M56 42Q50 12 70 2M100 34V-3M144 42Q150 12 130 2', 'none') +
    stroke('M62 40Q58 12 74 0M138 40Q142 12 126 0', shade(violet, -0.25), 7) +
    stroke('M40 34Q44 10 64 4', shade(violet, 0.5), 6),
  rockstar:
    inked(path('M44 40Q28 -6 52 4Q62 -26 78 0Q96 -32 108 0Q128 -26 134 6Q166 -6 154 40Q100 14 44 40Z', pink), 4) +
    stroke('M66 28Q62 10 70 2M100 22V0M132 28Q138 12 134 6', shade(pink, -0.2), 5),
  scientist:
    inked(disc(70, 30, 20, sky) + disc(130, 30, 20, sky) + box(88, 24, 24, 10, 3, '#8A94AE'), 5) +
    stroke('M28 48Q36 34 50 32M172 48Q164 34 150 32', '#6B7590', 8) +
    disc(70, 30, 17, '#BDEBFB') +
    disc(130, 30, 17, '#BDEBFB') +
    stroke('M60 26Q64 18 72 18M120 26Q124 18 132 18', white, 5),
  business:
    inked(
      box(56, -30, 88, 60, 8, '#3E4A8C') +
        path('M28 34Q100 10 172 34Q176 48 164 48Q100 26 36 48Q24 48 28 34Z', '#33407C'),
      4,
    ) + path('M56 8H144V22Q100 10 56 22Z', red),
  cook:
    inked(
      disc(66, 0, 26, white) +
        disc(100, -14, 30, white) +
        disc(134, 0, 26, white) +
        path('M56 4H144L140 44Q100 28 60 44Z', white),
      4,
    ) +
    path('M58 22Q100 10 142 22L140 44Q100 28 60 44Z', '#E6ECF8') +
    stroke('M82 2V14M118 2V14', '#D5DEF0', 5),
  party:
    inked(path('M62 38L96 -38Q100 -44 104 -38L138 38Q100 22 62 38Z', yellow), 4) +
    stroke('M76 12L118 0M70 28L128 14M86 -12L108 -20', red, 8) +
    inked(disc(100, -42, 11, pink), 3),
  farmer:
    inked(
      path('M6 52Q100 8 194 52Q200 62 184 62Q100 38 16 62Q0 62 6 52Z', '#F3CF72') +
        path('M56 42Q54 0 100 -2Q146 0 144 42Q100 24 56 42Z', '#F8DC8C'),
      4,
    ) +
    path('M56 32Q100 14 144 32V42Q100 24 56 42Z', red) +
    stroke('M76 20L84 6M98 16V0M122 20L114 6', '#DDB655', 4),
};

/**
 * Both lenses are subpaths of one path. The bridge runs from x = 82 to 118 and so overlaps the
 * inner edges at 84 and 116, which leaves no gap. The glints come last, or the lenses would cover
 * them.
 */
const SHADES = `${inked(path('M40 76Q62 70 84 76Q86 100 66 102Q42 102 40 76ZM116 76Q138 70 160 76Q158 102 134 102Q114 100 116 76Z', '#3E4A8C') + box(82, 76, 36, 7, 3, ink), 3)}${stroke('M50 82L60 92M126 82L136 92', '#8FA2F0', 5)}`;

/**
 * The pocket takes its colour from the apron's, so it stands out on the white one as well as on
 * the blue one.
 */
const apron = (color: string) =>
  inked(path('M72 162H128L132 176Q140 206 126 222H74Q60 206 68 176Z', color), 3) +
  path('M84 190H116V204Q116 210 110 210H90Q84 210 84 204Z', shade(color, -0.14));
/**
 * The two halves mirror each other about x = 100, so a point at x has its twin at 200 - x. Between
 * 92 and 108 the coat stays open and shows what is beneath.
 */
const coat =
  inked(path('M60 158L92 170V226H66Q46 214 54 176ZM140 158L108 170V226H134Q154 214 146 176Z', white), 3) +
  stroke('M60 204H78M122 204H140', '#CBD5EA', 4);

/**
 * Spread into the poses of the seven heroes whose paws are held in front; the skater and the party
 * cub give their own left and right. The spread is shallow, so those seven share the same two
 * objects, and changing one in place would move the paw of them all.
 */
const HAND = { left: { x: 40, y: 176, bend: -18, front: true }, right: { x: 160, y: 176, bend: 18, front: true } };

/**
 * The things are painted over the cub, in its coordinates. They are empty for the skater and the
 * scientist, because drawHero adds the board and the flask itself when it sees those two names;
 * renaming either key means changing the name there too.
 */
export const HEROES: Record<string, { pose: MascotPose; things: string }> = {
  scout: {
    pose: { ...HAND, hat: HATS.scout, scarf: red, mouth: 'open' },
    things: motif('backpack', -48, 150, 76) + motif('magnifier', 142, 120, 62),
  },
  sherlok: {
    pose: { ...HAND, hat: HATS.detective, scarf: '#8F6A3F', eyes: 'left' },
    things: motif('magnifier', -14, 110, 84, { flip: true }),
  },
  skater: {
    pose: {
      left: { x: 8, y: 120, bend: -12 },
      right: { x: 192, y: 132, bend: 12 },
      hat: HATS.skater,
      mouth: 'open',
      scarf: yellow,
    },
    things: '',
  },
  rockstar: {
    pose: { ...HAND, hat: HATS.rockstar, glasses: SHADES, mouth: 'open', scarf: violet },
    things: motif('guitar', 40, 120, 124, { rotate: -8 }),
  },
  scientist: { pose: { ...HAND, hat: HATS.scientist, clothes: coat, scarf: sky, mouth: 'open' }, things: '' },
  business: { pose: { ...HAND, hat: HATS.business, scarf: red }, things: motif('basket', 128, 146, 82) },
  cook: {
    pose: { ...HAND, hat: HATS.cook, clothes: apron(white), scarf: red, mouth: 'open' },
    things: motif('pancakes', 120, 128, 82) + motif('spoon', -14, 116, 76, { flip: true }),
  },
  party: {
    pose: {
      left: { x: 14, y: 92, bend: -14 },
      right: { x: 186, y: 92, bend: 14 },
      hat: HATS.party,
      eyes: 'happy',
      mouth: 'open',
      scarf: pink,
    },
    things: motif('balloon', 166, -8, 86) + motif('present', 150, 158, 76),
  },
  farmer: {
    pose: { ...HAND, hat: HATS.farmer, clothes: apron(blue), scarf: red },
    things: motif('carrot', 134, 120, 76) + motif('chick', -40, 168, 66),
  },
};

/**
 * The liquid ends at y = 196 and the glass at 200, so a rim of glass stays visible round it.
 * HEROES is filled before this line runs, so the flask can't be used in that table unless it moves
 * above it.
 */
const flask =
  inked(path('M168 128H192V150L212 188Q216 200 204 200H156Q144 200 148 188L168 150Z', '#D8F3FD'), 4) +
  path('M158 172H202L210 190Q212 196 204 196H156Q148 196 150 190Z', green) +
  disc(176, 182, 4, white) +
  disc(190, 188, 3, white);

/** In a box of about 300 by 300, the cub in the middle. */
export function drawHero(name: string): string {
  // A name that isn't in the table fails here with a TypeError, as the string type of the key lets
  // any name compile.
  const { pose, things } = HEROES[name];
  // The board is kept apart from the things because it has to be painted before the cub, who
  // stands on it. It is drawn about its own origin and then moved under the feet.
  const board =
    name === 'skater'
      ? `<g transform="translate(100 252)">${inked(path('M-92 -8Q-104 -8 -108 -20Q-96 -22 -88 -18H88Q96 -22 108 -20Q104 -8 92 -8Z', red) + disc(-60, 2, 10, yellow) + disc(60, 2, 10, yellow), 4)}</g>`
      : '';
  // Wheels reach lower than feet.
  const lift = board ? 9 : 0;
  // Moving by 50 brings the cub's middle from x = 100 to 150, the middle of the box. The wheels
  // end at 252 + 2 + 10 = 264, which becomes 301 with the lift and would be 310 without it.
  return `<g transform="translate(50 ${46 - lift})">${board}${drawMascot(pose)}${things}${name === 'scientist' ? flask : ''}</g>`;
}
