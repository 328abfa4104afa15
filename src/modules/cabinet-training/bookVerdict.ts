import { UserAnimationService } from '#/core/account/UserAnimationService';
import { rewardSolvedCards } from '#/core/collections/rewardSolvedCards';
import type { BlockProgress } from '#/core/content/BlockProgress';
import { copyWith } from '#/core/content/copyWith';
import type { Passing } from '#/core/content/Passing';
import type { Problem } from '#/core/content/Problem';
import { SideProblem } from '#/core/content/SideProblem';
import { deviceEvents } from '#/core/deviceEvents';
import { ActivityType } from '#/core/enums';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { TrainingRouteParams } from '#/core/navigation/routeParams';
import { CabinetService } from '#/core/storage/CabinetService';
import { type AppState, appStore } from '#/core/store/appStore';
import { setSessionAward } from '#/core/store/globalActions';
import { getExperimentValue } from '#/core/store/selectors';
import { setBlockProgress, setPassing, setThread } from '#/core/store/trainingActions';
import { followStars } from '#/core/store/updateUser';
import { onProblemComplete } from '#/core/training/onProblemComplete';
import { PassingService } from '#/core/training/PassingService';
import type { FinishedBlock } from './completeBlock';
import { stopProblemNarration } from './narration';
import { findNextProblem } from './nextSteps';
import { playVerdict, stopVerdict } from './trainingSounds';

interface Verdict {
  judged?: Passing;
  finishedBlock?: FinishedBlock;
}

/**
 * Has the server judge the current answer, and updates everything that depends on the verdict. Returns the block, too,
 * if the answer has finished it.
 */
export async function bookVerdict(tenant: string): Promise<Verdict> {
  const { training, course } = appStore.getState();
  const { problem, passing, block, blockProgress } = training;
  const { activeSideProblem, activeExerciseItem, tl } = course;
  if (!problem || !passing) return {};

  const route = (NavigationService.getRouteParams() ?? {}) as TrainingRouteParams;
  const { threadId, complexity, exerciseBlockNumber, eventId } = route;
  const judged = await PassingService.store(
    {
      problemId: problem.id,
      blockId: block?.id,
      threadId: exerciseBlockNumber ? undefined : threadId,
      complexity,
      exerciseBlockNumber,
      eventId,
      blockProgressId: blockProgress?.id,
      targetLesson: tenant ? undefined : tl,
    },
    passing,
    tenant,
  );
  judged.voicoverEnd = passing.voicoverEnd;
  rewardSolvedCards(judged.solvedHere);

  // An answer that was given without a network is judged when the network is back. By then the child may have left the
  // problem.
  const isShown = appStore.getState().training.passing === passing;
  if (isShown) {
    stopVerdict();
    appStore.dispatch(stopProblemNarration());
    playVerdict(judged.isCorrect);
  }
  if (judged.isCorrect) {
    if (route.threadId && route.problemId) {
      onProblemComplete(route.threadId, route.problemId, tenant ? ActivityType.Course : ActivityType.Logic);
    }
    if (activeSideProblem?.boxState === SideProblem.BOX_STATE.AVAILABLE) {
      activeSideProblem.changeState(SideProblem.BOX_STATE.CHANGE_STATE);
    }
    if (!block && judged.finishedCard) deviceEvents.emit('card:solved-elsewhere', { problemId: problem.id });
    creditAnswer(problem, judged);
  }
  const progress = noteVerdict(judged, training);
  if (isShown) appStore.dispatch(setPassing(judged));
  else deviceEvents.emit('refresh-course', undefined);

  const isFinished = block && progress && !progress.finished && !findNextProblem(block, progress, problem);
  return {
    judged,
    finishedBlock: isFinished ? { block, blockProgress: progress, item: activeExerciseItem } : undefined,
  };
}

/**
 * Adds the verdict to the progress of the thread and the block, and returns the block's progress. The store only
 * changes if they are still open.
 */
function noteVerdict(judged: Passing, answered: AppState['training']): BlockProgress | null {
  const { training } = appStore.getState();
  if (training.thread && training.thread.id === answered.thread?.id) {
    const thread = copyWith(training.thread);
    thread.applyPassing(judged);
    appStore.dispatch(setThread(thread));
  }
  const isBlockOpen = training.block === answered.block;
  const known = isBlockOpen ? training.blockProgress : answered.blockProgress;
  if (!known) return null;
  const progress = copyWith(known);
  progress.applyPassing(judged.problemId, judged);
  if (isBlockOpen) appStore.dispatch(setBlockProgress(progress));
  return progress;
}

/** Gives the child what a right answer earns: a clip and stars. */
function creditAnswer(problem: Problem, { stars, starsInAll }: Passing): void {
  // Not awaited, as this is only a counter on the device.
  CabinetService.incrementCompletedTasksCount().catch(() => {});
  if (problem.resultMedia?.encodedId && !getExperimentValue('kGifEveryBlock')) {
    UserAnimationService.store(problem.resultMedia.encodedId);
  }
  appStore.dispatch(setSessionAward(stars ?? 0, 'stars'));
  appStore.dispatch(followStars(starsInAll));
}
