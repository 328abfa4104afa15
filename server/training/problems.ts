import type { ProblemRecord, SolutionContent } from '../../contract/problem';
import { getProblem, judge } from '../puzzles';
import type { CourseThread } from './courses';
import { getSceneProblem } from './sceneProblems';

export interface JudgedProblem {
  problem: ProblemRecord;
  solution: SolutionContent;
  solutionComment: string;
  judge(content: SolutionContent): boolean;
}

export function findProblem(id: number, locale: string): JudgedProblem | null {
  const scene = getSceneProblem(id, locale);
  if (scene) return scene;
  const generated = getProblem(id, locale);
  return generated && { ...generated, judge: content => judge(generated, content) };
}

/** The problem as a child may see it. Only a quiz tells which cards are right: it marks them after the answer. */
export function toChild({ problem }: JudgedProblem, thread: CourseThread | null): ProblemRecord {
  if (thread?.isQuiz) return problem;
  return { ...problem, variants: problem.variants.map(({ isRight: _, ...variant }) => variant) };
}
