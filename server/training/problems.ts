import type { ProblemRecord, SolutionContent } from '../../contract/problem';
import { getProblem, judge, PUZZLE_KINDS, readProblemId } from '../puzzles';
import { say } from '../texts/say';
import type { CourseThread } from './courses';
import { getPreview } from './getPreview';
import { getSceneProblem, SCENE_NAME } from './sceneProblems';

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

/** What lists show of a problem. The problem itself isn't made for that, as the list of a month has hundreds. */
export function getProblemCard(id: number, locale: string) {
  const kind = PUZZLE_KINDS.find(known => known.id === readProblemId(id)?.kind);
  return { id, name: say(locale, kind?.name ?? SCENE_NAME), preview: { id: 0, url: getPreview(id) } };
}

/**
 * The problem without `isRight`, which would give the answer away. Only a quiz needs it, to mark the right variants.
 */
export function toChild({ problem }: JudgedProblem, thread: CourseThread | null): ProblemRecord {
  if (thread?.isQuiz) return problem;
  return { ...problem, variants: problem.variants.map(({ isRight: _, ...variant }) => variant) };
}
