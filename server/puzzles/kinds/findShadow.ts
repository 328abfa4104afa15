import { drawMotif } from '../../../tools/art/motifs';
import { panel, put, SHADOW, thing, toSvg } from '../draw';
import type { Card, Generator, Puzzle } from '../Puzzle';
import type { Random } from '../Random';
import { OUTLINES, SIDED } from '../things';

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

/** Three that overlap, the middle one in front. */
function drawGroup(actors: Actor[], silhouette?: string): string {
  const places = [50, 190, 120];
  const order = [0, 2, 1];
  return order
    .map((at, layer) =>
      drawMotif(actors[at].name, {
        flip: actors[at].flip,
        silhouette,
        x: places[layer] - 40,
        y: layer === 2 ? 30 : 14,
        size: 110,
      }),
    )
    .join('');
}

function findGroup(random: Random, level: number): Puzzle {
  const actors = random.sample(SIDED, 3).map(name => ({ name, flip: random.chance(0.5) }));
  const [a, b, c] = actors;
  const turned = (actor: Actor) => ({ ...actor, flip: !actor.flip });
  const stranger = {
    name: random.pick(SIDED.filter(name => !actors.some(actor => actor.name === name))),
    flip: b.flip,
  };
  const wrong = [
    [c, b, a],
    [a, turned(b), c],
    [a, stranger, c],
    [turned(a), b, c],
    [b, a, c],
  ];
  const chosen = level === 4 ? wrong.slice(0, 3) : random.sample(wrong, level === 5 ? 4 : 5);
  const draw = (group: Actor[], silhouette?: string) => toSvg(270, 150, drawGroup(group, silhouette));
  const cards = [actors, ...chosen].map(group => ({ picture: draw(group, SHADOW), isRight: group === actors }));
  return {
    question: 'shadowGroup',
    scene: toSvg(
      330,
      170,
      `${panel(4, 4, 322, 162, { fill: '#F1F5FF' })}<g transform="translate(30 12)">${drawGroup(actors)}</g>`,
    ),
    answer: { form: 'choice', cards: random.shuffle(cards) },
  };
}

export const findShadow: Generator = (random, level) =>
  level <= 1 ? findOwner(random, level) : level <= 3 ? findOwn(random, level) : findGroup(random, level);
