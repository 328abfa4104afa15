/*
 * Decides what follows a finished problem, trying the kinds of content in a fixed order: a
 * connected side problem, a card or block without a thread, a quest, a quiz, and last a plain
 * lesson. A next problem is opened by changing the route's params, while an ending goes back or
 * opens a result or the thread.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import type { TrainingRouteParams } from '#/core/navigation/routeParams';
import { appStore } from '#/core/store/appStore';
import { setActiveSideProblem } from '#/core/store/courseActions';
import { getThreadIdByExerciseProblem } from '#/core/training/getThreadIdByExerciseProblem';
import { isOnePuzzleInBlock } from '#/core/training/isOnePuzzleInBlock';
import { BlockService } from './BlockService';
import type { TrainingContextValue } from './TrainingContext';

interface TrainingRoute extends TrainingContextValue {
  params: TrainingRouteParams;
  setParams: (params: TrainingRouteParams) => void;
  goBack: () => void;
}

/**
 * Leaves a finished problem: opens the next one of the same content, or what follows its last problem. Returns whether
 * there was a next one.
 */
export async function openNextProblem({ params, setParams, goBack, ...leave }: TrainingRoute): Promise<boolean> {
  // This snapshot is taken before any waiting, so `blockProgress` below still tells whether the
  // block was finished before the next problem was asked for.
  const { course, training } = appStore.getState();
  const { problem, blockProgress, thread } = training;

  // Comes first, since a connected problem goes ahead of whatever the thread or block would offer.
  const connected = course.activeSideProblem?.nextConnectedSideProblem;
  if (connected) {
    appStore.dispatch(setActiveSideProblem(connected));
    setParams({ problemId: connected.id });
    return true;
  }
  // No thread means a card or a block, whose next problem has to be asked for.
  if (!thread) {
    const next = await BlockService.getRecommendedBlockProblem();
    if (next) {
      setParams({ problemId: next.id, threadId: getThreadIdByExerciseProblem(next) });
    } else if (blockProgress?.finished && !isOnePuzzleInBlock()) {
      // Awaited, so `goBack` runs only once the block's completion has gone through; if that
      // fails, the child stays here.
      await BlockService.onBlockComplete(true);
      goBack();
    } else {
      leave.openResult();
    }
    return Boolean(next);
  }
  if (params.eventId) {
    // Without a current problem there is no next one either, and the quest ends.
    const next = problem && thread.getEventProblem(problem.id);
    if (next) {
      setParams({ problemId: next.id });
    } else {
      goBack();
      NavigationService.navigate('EventResult', { eventId: params.eventId });
    }
    return Boolean(next);
  }
  if (thread.isQuiz) {
    goBack();
    NavigationService.navigate('QuizResult', { thread });
    return false;
  }
  // The end of a lesson is celebrated before the child chooses another problem.
  if (BlockService.blockProgressPromise) leave.openResult();
  else leave.openThread();
  return false;
}
