import { inked } from '../../../art/ink';
import { drawMotif, type MotifOptions } from '../../../art/motifs';
import { PALETTE } from '../../../art/style';
import { climb } from '../climb';
import { gap, SHADOW, stand, thing, toSvg } from '../draw';
import { mixChanges } from '../mixChanges';
import type { Puzzle } from '../Puzzle';
import type { Random } from '../Random';
import { CLEAR_SHADOWS, OUTLINES } from '../things';

const GROUND = '<ellipse cx="210" cy="200" rx="145" ry="22" fill="#E1E8F7"/>';
const GAP = gap(210, 112, 130);

const ROOM = 310;

/** The thing stands on the left, its shadow on the right; what the child looks for is still a gap. */
const drawBoth = (draw: (options?: MotifOptions) => string, missing?: 'thing' | 'shadow') =>
  toSvg(
    ROOM * 2,
    230,
    [missing === 'thing' ? GAP : draw(), missing === 'shadow' ? GAP : draw({ silhouette: SHADOW })]
      .map((body, at) => `<g transform="translate(${at * ROOM + ROOM / 2 - 210} 0)">${GROUND}${body}</g>`)
      .join(''),
  );

/** `areAlike`: things of one group, which differ only in small parts of their edge. */
const findOwner =
  (count: number, areAlike: boolean) =>
  (random: Random): Puzzle => {
    const names = areAlike
      ? random.sample(random.pick(OUTLINES), count)
      : random.sample(OUTLINES, count).map(group => random.pick(group));
    const [owner] = names;
    const draw = (options?: MotifOptions) => stand(owner, 210, 108, 190, options);
    return {
      question: 'shadowOwner',
      scene: drawBoth(draw, 'thing'),
      solved: drawBoth(draw),
      answer: {
        form: 'choice',
        cards: random.shuffle(names).map(name => ({ picture: thing(name), isRight: name === owner })),
      },
    };
  };

interface Actor {
  name: string;
  flip: boolean;
  rotate?: number;
}

const turnRound = <Item extends Actor>(actor: Item): Item => ({ ...actor, flip: !actor.flip });
const turnOver = (actor: Actor): Actor => ({ ...actor, rotate: actor.rotate ? 0 : 180 });

/**
 * Asks for the shadow of an animal, which has to look the same way. With `isOneThing` all shadows are of this animal,
 * and two of them stand on their heads.
 */
const findOwn =
  (isOneThing: boolean) =>
  (random: Random): Puzzle => {
    const [name, other] = random.sample(CLEAR_SHADOWS, 2);
    const own: Actor = { name, flip: random.chance(0.5), rotate: isOneThing && random.chance(0.5) ? 180 : 0 };
    const change = isOneThing ? turnOver : (actor: Actor) => ({ ...actor, name: other });
    const cards = mixChanges(random, own, [turnRound, change]);
    const draw = (options?: MotifOptions) => stand(name, 210, 108, 190, { ...own, ...options });
    return {
      question: 'shadowOf',
      scene: drawBoth(draw, 'shadow'),
      solved: drawBoth(draw),
      answer: {
        form: 'choice',
        cards: random
          .shuffle(cards)
          .map(actor => ({ picture: thing(actor.name, { ...actor, silhouette: SHADOW }), isRight: actor === own })),
      },
    };
  };

const GROUP_WIDTH = 210;
const GROUP_HEIGHT = 206;

/**
 * Two animals, and a third in front of them, so low that it hides no head. A light line separates their shadows, so
 * that one can see which way each looks.
 */
function drawGroup([left, front, right]: Actor[], silhouette?: string): string {
  const draw = ({ name, flip }: Actor, x: number, y: number) => {
    const motif = drawMotif(name, { flip, silhouette, x, y, size: 116 });
    return silhouette ? inked(motif, 1.2, PALETTE.white) : motif;
  };
  return draw(left, 0, 0) + draw(right, 94, 0) + draw(front, 46, 88);
}

const drawGroups = (group: Actor[], shadow: string) =>
  toSvg(
    GROUP_WIDTH * 2 + 30,
    GROUP_HEIGHT,
    `${drawGroup(group)}<g transform="translate(${GROUP_WIDTH + 30} 0)">${shadow}</g>`,
  );

const PLACES = [0, 1, 2];

/**
 * What may be wrong in a shadow: two have changed places, one is a stranger, one or two look the other way. Four
 * shadows at most: in more of them small phones show nobody which way a swan looks.
 */
const findGroup =
  (turned: 0 | 1 | 2) =>
  (random: Random): Puzzle => {
    const names = random.sample(CLEAR_SHADOWS, 4);
    const [a, b, c, stranger] = names.map((name): Actor => ({ name, flip: random.chance(0.5) }));
    const group = [a, b, c];
    const [first, second, third] = random.shuffle(PLACES);
    const swap = (actors: Actor[]) =>
      actors.map((actor, at) => (at === first ? actors[second] : at === second ? actors[first] : actor));
    const change = (place: number, how: (actor: Actor) => Actor) => (actors: Actor[]) =>
      actors.map(actor => (actor.name === group[place].name ? how(actor) : actor));
    const changes = [
      turned === 2 ? change(first, turnRound) : swap,
      change(third, turned ? turnRound : () => stranger),
    ];
    return {
      question: 'shadowGroup',
      rule: turned ? 'placeAndSide' : undefined,
      scene: drawGroups(group, gap(GROUP_WIDTH / 2, GROUP_HEIGHT / 2, 130)),
      solved: drawGroups(group, drawGroup(group, SHADOW)),
      answer: {
        form: 'choice',
        cards: random.shuffle(mixChanges(random, group, changes)).map(actors => ({
          picture: toSvg(GROUP_WIDTH, GROUP_HEIGHT, drawGroup(actors, SHADOW)),
          isRight: actors === group,
        })),
      },
    };
  };

/** Two things stand one behind the other and have one shadow together. The child has to find both. */
const findPair =
  (count: number, areAlike: boolean) =>
  (random: Random): Puzzle => {
    const groups = areAlike ? random.sample(OUTLINES, 2) : random.sample(OUTLINES, count);
    const names = groups.flatMap(group => random.sample(group, areAlike ? count / 2 : 1));
    const pair = areAlike ? [names[0], names[count / 2]] : names.slice(0, 2);
    const [left, right] = random.shuffle(pair);
    const draw = (options?: MotifOptions) => stand(left, 148, 112, 170, options) + stand(right, 272, 112, 170, options);
    return {
      question: 'shadowPair',
      scene: drawBoth(draw, 'thing'),
      solved: drawBoth(draw),
      answer: {
        form: 'choice',
        cards: random.shuffle(names).map(name => ({ picture: thing(name), isRight: pair.includes(name) })),
      },
    };
  };

export const findShadow = climb({
  4: [
    [0, findOwner(3, false)],
    [2, findOwner(4, false)],
    [3, findOwner(3, true)],
    [5, findOwner(4, true)],
    [6, findOwn(false)],
    [7, findPair(4, false)],
    [9, findGroup(0)],
  ],
  6: [
    [0, findOwner(4, true)],
    [1, findOwn(false)],
    [3, findPair(4, false)],
    [4, findGroup(0)],
    [6, findOwn(true)],
    [7, findGroup(1)],
    [9, findPair(6, false)],
  ],
  7: [
    [0, findOwn(false)],
    [1, findPair(5, false)],
    [2, findGroup(0)],
    [3, findOwn(true)],
    [4, findGroup(1)],
    [6, findPair(6, true)],
    [8, findGroup(2)],
  ],
  9: [
    [0, findOwn(true)],
    [1, findGroup(1)],
    [3, findPair(6, true)],
    [5, findGroup(2)],
  ],
  18: [
    [0, findGroup(1)],
    [1, findPair(6, true)],
    [3, findGroup(2)],
  ],
});
