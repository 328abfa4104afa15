import { appStore } from '#/core/store/appStore';
import { NavigationService } from '../navigation/NavigationService';
import type { TrainingRouteParams } from '../navigation/routeParams';

/** The course that a problem of a card or block belongs to. */
export function getThreadIdByExerciseProblem(problem: { id: number }): number | undefined {
  const { activeExerciseItem } = appStore.getState().course;
  const entry = activeExerciseItem?.items.find(({ problemId }) => problemId === problem.id);
  const { threadId } = (NavigationService.getRouteParams() ?? {}) as TrainingRouteParams;
  return entry?.threadId ?? activeExerciseItem?.threadId ?? threadId;
}
