import type { Puzzle } from './Puzzle';
import { makeProblemId, type ProblemPlan, readProblemId } from './problemId';
import { PUZZLE_KINDS } from './puzzleKinds';
import type { QuestionKey } from './questions/en';
import { Random } from './Random';
import { CARDS, getDemand, LESSONS, PROBLEMS_A_CARD, SIDE_SEED, seedAt } from './way';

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

/** Here the numbers make the puzzle, whatever pictures are around them. */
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

/** What would be the same once more; other puzzles have too many forms to come again. */
function getGist({ question, values = {}, answer }: Puzzle): string | null {
  if (!NUMBERS_ALONE.includes(question)) return null;
  // In any order: 3 + 1 after 1 + 3 is nothing new.
  return JSON.stringify([question, Object.values(values).sort(), answer.form === 'number' && answer.value]);
}

/** There are few sums for the youngest: after so many tries one comes again, but the one that was longest ago. */
const TRIES = 20;

/** The first choice, unless the child has had the same lately. */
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
/** Each third of the way asks for something new and begins anew, or all puzzles before one would have to be made. */
const STRETCH = (LESSONS / 3) * CARDS * PROBLEMS_A_CARD;

/** What the child has met of this kind on the same card and on the three before it, the last first. */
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
