import type { Puzzle } from './Puzzle';
import { type ProblemPlan, readProblemId } from './problemId';
import { PUZZLE_KINDS } from './puzzleKinds';
import { Random } from './Random';
import { getDemand, PROBLEMS_A_CARD, SIDE_SEED, seedAt } from './way';

/** One problem is asked for many times in a row: itself, each picture, its drawing, the answer. */
const recent = new Map<number, { plan: ProblemPlan; puzzle: Puzzle }>();
const KEPT = 300;

/** Makes the puzzles that a number could stand for, the first choice first. */
function draw(plan: ProblemPlan): () => Puzzle {
  const { generate } = PUZZLE_KINDS.find(({ id }) => id === plan.kind)!;
  const random = new Random(
    plan.seed + Math.imul(plan.kind * 100 + plan.targetLesson * 10 + plan.complexity, 0x27d4eb2d),
  );
  const demand = getDemand(plan);
  return () => generate(random, demand);
}

/** What has to be worked out where numbers are typed. Other puzzles have too many pictures to come again. */
function getGist({ question, values, answer }: Puzzle): string | null {
  const typed = answer.form === 'number' ? answer.value : answer.form === 'board' && answer.solution.digits;
  return typed === false || typed === undefined ? null : JSON.stringify([question, values, typed]);
}

/** There are few sums for the youngest: after so many tries one may come again. */
const TRIES = 12;

/** The first choice, unless the child has just typed the same. */
function choosePuzzle(plan: ProblemPlan): Puzzle {
  const drawNext = draw(plan);
  let puzzle = drawNext();
  if (plan.seed >= SIDE_SEED || getGist(puzzle) === null) return puzzle;
  const lately = findLately(plan).map(getGist);
  for (let tries = 0; tries < TRIES && lately.includes(getGist(puzzle)); tries++) puzzle = drawNext();
  return puzzle;
}

/** Kinds take turns from card to card: seeds of the same kind lie this far apart. */
const ROUND = PUZZLE_KINDS.length * PROBLEMS_A_CARD;

/**
 * What the child has met of this kind on the same card and on the two before it. Of those the first choices are enough:
 * to know the final ones, all cards since the first would have to be made.
 */
function findLately(plan: ProblemPlan): Puzzle[] {
  const place = plan.seed % PROBLEMS_A_CARD;
  const card = plan.seed - place;
  const before = [card - ROUND, card - ROUND + 1, card - 2 * ROUND, card - 2 * ROUND + 1]
    .filter(seed => seed >= seedAt(1, 0, 0))
    .map(seed => draw({ ...plan, seed })());
  return place > 0 ? [choosePuzzle({ ...plan, seed: card }), ...before] : before;
}

export function makePuzzle(id: number): { plan: ProblemPlan; puzzle: Puzzle } | null {
  const known = recent.get(id);
  if (known) return known;
  const plan = readProblemId(id);
  if (!plan) return null;
  const made = { plan, puzzle: choosePuzzle(plan) };
  recent.set(id, made);
  if (recent.size > KEPT) recent.delete(recent.keys().next().value!);
  return made;
}
