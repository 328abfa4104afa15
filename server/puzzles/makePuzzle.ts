import type { Puzzle } from './Puzzle';
import { type ProblemPlan, readProblemId } from './problemId';
import { PUZZLE_KINDS } from './puzzleKinds';
import { Random } from './Random';
import { getDemand } from './way';

/** One problem is asked for many times in a row: itself, each picture, its drawing, the answer. */
const recent = new Map<number, { plan: ProblemPlan; puzzle: Puzzle }>();
const KEPT = 300;

export function makePuzzle(id: number): { plan: ProblemPlan; puzzle: Puzzle } | null {
  const known = recent.get(id);
  if (known) return known;
  const plan = readProblemId(id);
  if (!plan) return null;
  const kind = PUZZLE_KINDS.find(({ id: own }) => own === plan.kind)!;
  const random = new Random(
    plan.seed + Math.imul(plan.kind * 100 + plan.targetLesson * 10 + plan.complexity, 0x27d4eb2d),
  );
  const made = { plan, puzzle: kind.generate(random, getDemand(plan)) };
  recent.set(id, made);
  if (recent.size > KEPT) recent.delete(recent.keys().next().value!);
  return made;
}
