import type { Puzzle } from './Puzzle';
import { makeProblemId, type ProblemPlan, readProblemId } from './problemId';
import { PUZZLE_KINDS } from './puzzleKinds';
import type { QuestionKey } from './questions/en';
import { Random } from './Random';
import { CARDS, getDemand, LESSONS, PROBLEMS_A_CARD, SIDE_SEED, seedAt } from './way';

/**
 * The last puzzles, as each is needed many times in a row: for the problem, its pictures, its drawing and the answer.
 */
const recent = new Map<number, { plan: ProblemPlan; puzzle: Puzzle }>();
const KEPT = 300;

/** Gives a function that makes one puzzle after another for a plan, always in the same order. */
function draw(plan: ProblemPlan): () => Puzzle {
  const { generate } = PUZZLE_KINDS.find(({ id }) => id === plan.kind)!;
  const random = new Random(
    plan.seed + Math.imul(plan.kind * 100 + plan.targetLesson * 10 + plan.complexity, 0x27d4eb2d),
  );
  const demand = getDemand(plan);
  return () => generate(random, demand);
}

/** Questions whose puzzles are the same to a child if their numbers are, whatever pictures they show. */
const NUMBERS_ALONE: readonly QuestionKey[] = [
  'together',
  'howManyMissing',
  'sum',
  'wall',
  'nextNumber',
  'hiddenNumber',
  'pictureSums',
  'comparedSums',
];

/**
 * Is equal for two puzzles that are the same to a child. Null for questions with so many forms that none comes again.
 */
function getGist({ question, values = {}, answer }: Puzzle): string | null {
  if (!NUMBERS_ALONE.includes(question)) return null;
  // The order of the numbers doesn't matter: 3 + 1 after 1 + 3 is nothing new.
  return JSON.stringify([question, Object.values(values).sort(), answer.form === 'number' && answer.value]);
}

/** The youngest have few sums. After so many tries one comes again: the one that was longest ago. */
const TRIES = 20;

/** The first puzzle for the plan, unless the child has had the same lately. */
function choosePuzzle(plan: ProblemPlan): Puzzle {
  const drawNext = draw(plan);
  let best = drawNext();
  if (plan.seed >= SIDE_SEED || getGist(best) === null) return best;
  const lately: (string | null)[] = findLately(plan)
    .map(getGist)
    .filter(gist => gist !== null);
  const countSince = (puzzle: Puzzle) => {
    const at = lately.indexOf(getGist(puzzle));
    return at === -1 ? lately.length : at;
  };
  for (let tries = 0; tries < TRIES && countSince(best) < lately.length; tries++) {
    const other = drawNext();
    if (countSince(other) > countSince(best)) best = other;
  }
  return best;
}

/** Kinds take turns from card to card: seeds of the same kind lie this far apart. */
const ROUND = PUZZLE_KINDS.length * PROBLEMS_A_CARD;
/**
 * Repetitions are looked for within each third of the way. The next third asks for something new anyway, and otherwise
 * all earlier puzzles would have to be made.
 */
const STRETCH = (LESSONS / 3) * CARDS * PROBLEMS_A_CARD;

/** The child's last puzzles of this kind, newest first: those on the same card and on the three before it. */
function findLately(plan: ProblemPlan): Puzzle[] {
  const { seed } = plan;
  const card = seed - (seed % PROBLEMS_A_CARD);
  const start = seed - ((seed - seedAt(1, 0, 0)) % STRETCH);
  return [0, 1, 2, 3]
    .flatMap(back => [card - back * ROUND + 1, card - back * ROUND])
    .filter(other => other < seed && other >= start)
    .map(other => makePuzzle(makeProblemId({ ...plan, seed: other }))!.puzzle);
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
