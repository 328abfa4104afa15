import { inked } from '../../../art/ink';
import { drawMotif } from '../../../art/motifs';
import { PALETTE } from '../../../art/style';
import { put, SHADOW, thing, toSvg } from '../draw';
import type { Card, Generator, Puzzle } from '../Puzzle';
import type { Random } from '../Random';
import { OUTLINES, SIDED } from '../things';
import { toLevel } from '../toLevel';

/** A stage with a soft light from the top left. */
function drawStage(body: string, width = 420): string {
  return toSvg(width, 230, `<ellipse cx="${width / 2}" cy="200" rx="${width * 0.42}" ry="22" fill="#E1E8F7"/>${body}`);
}

function findOwner(random: Random, level: number): Puzzle {
  const names =
    level === 0
      ? Object.values(OUTLINES).map(group => random.pick<string>(group))
      : random.sample<string>(random.pick(Object.values(OUTLINES)), 4);
  const cards = names.map((name, at) => ({ picture: thing(name), isRight: at === 0 }));
  return {
    question: 'shadowOwner',
    scene: drawStage(put(names[0], 210, 108, 190, { silhouette: SHADOW })),
    solved: drawStage(put(names[0], 230, 114, 190, { silhouette: '#C9CFE4' }) + put(names[0], 200, 106, 190)),
    answer: { form: 'choice', cards: random.shuffle(cards) },
  };
}

/** Among the shadows there is the same thing looking the other way. */
function findOwn(random: Random, level: number): Puzzle {
  const name = random.pick(SIDED);
  const flip = random.chance(0.5);
  const others = random.sample(
    SIDED.filter(other => other !== name),
    level === 2 ? 2 : 1,
  );
  const cards: Card[] = [
    { picture: thing(name, { silhouette: SHADOW, flip }), isRight: true },
    { picture: thing(name, { silhouette: SHADOW, flip: !flip }), isRight: false },
    ...others.map(other => ({ picture: thing(other, { silhouette: SHADOW, flip }), isRight: false })),
  ];
  if (level > 2) cards.push({ picture: thing(name, { silhouette: SHADOW, flip, rotate: 90 }), isRight: false });
  return {
    question: 'shadowOf',
    scene: drawStage(put(name, 210, 108, 190, { flip })),
    answer: { form: 'choice', cards: random.shuffle(cards) },
  };
}

interface Actor {
  name: string;
  flip: boolean;
}

const GROUP_WIDTH = 210;
const GROUP_HEIGHT = 176;

/** Two behind and one in front of them. Between shadows runs a light line: which way each looks can be seen. */
function drawGroup([left, front, right]: Actor[], silhouette?: string): string {
  const draw = ({ name, flip }: Actor, x: number, y: number) => {
    const motif = drawMotif(name, { flip, silhouette, x, y, size: 116 });
    return silhouette ? inked(motif, 1.2, PALETTE.white) : motif;
  };
  return draw(left, 0, 0) + draw(right, 94, 0) + draw(front, 46, 58);
}

function findGroup(random: Random, level: number): Puzzle {
  // Their backs are round: one can hardly see which way their shadow looks.
  const names = random.sample(
    SIDED.filter(name => name !== 'turtle' && name !== 'hedgehog'),
    4,
  );
  const [a, b, c, stranger] = names.map(name => ({ name, flip: random.chance(0.5) }));
  const turned = { ...b, flip: !b.flip };
  const actors = [a, b, c];
  const wrong = [
    [c, b, a],
    [b, a, c],
    level === 4 ? [a, stranger, c] : [a, turned, c],
    ...(level === 6 ? [[c, turned, a]] : []),
  ];
  const cards = [actors, ...wrong].map(group => ({
    picture: toSvg(GROUP_WIDTH, GROUP_HEIGHT, drawGroup(group, SHADOW)),
    isRight: group === actors,
  }));
  return {
    question: 'shadowGroup',
    scene: toSvg(GROUP_WIDTH, GROUP_HEIGHT, drawGroup(actors)),
    answer: { form: 'choice', cards: random.shuffle(cards) },
  };
}

export const findShadow: Generator = (random, demand) => {
  const level = toLevel(demand);
  return level <= 1 ? findOwner(random, level) : level <= 3 ? findOwn(random, level) : findGroup(random, level);
};
