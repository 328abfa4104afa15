import type { Thread } from '#/core/content/Thread';
import type { TrainingRouteParams } from '#/core/navigation/routeParams';
import { appStore } from '#/core/store/appStore';
import { ExerciseService } from '#/core/training/ExerciseService';
import { getThreadIdByExerciseProblem } from '#/core/training/getThreadIdByExerciseProblem';
import { isOnePuzzleInBlock } from '#/core/training/isOnePuzzleInBlock';
import { captureException } from '#/platform/crashReports';
import { BlockService } from './BlockService';

/** Where the child goes once the content has loaded. */
export type Opening =
  | { to: 'problem'; params: TrainingRouteParams }
  | { to: 'quizResult'; thread: Thread }
  /** A course with nothing left to solve: it may be played again. */
  | { to: 'restart'; thread: Thread | null }
  | { to: 'exit' }
  | { to: 'nowhere' };

/** Loads the course, quest, card or block that a route names without a problem. */
export async function openContent(route: TrainingRouteParams): Promise<Opening> {
  const { threadId, eventId, exerciseBlockNumber, complexity, blockId, tenant } = route;
  if (threadId && tenant) return openCourse(threadId);

  const isCard = exerciseBlockNumber && complexity;
  let opening: Opening = { to: 'exit' };
  if (eventId && tenant) {
    opening = { to: 'problem', params: { problemId: await BlockService.loadEventData(eventId, tenant) } };
  }
  if (isCard) await BlockService.loadExerciseData(complexity, exerciseBlockNumber, tenant);
  if (blockId) await BlockService.loadBlockData(blockId);
  if (isCard || blockId) opening = await openBlock(route);
  return opening;
}

async function openCourse(threadId: number): Promise<Opening> {
  const next = await BlockService.configureThreadCourse(threadId);
  if (next) return { to: 'problem', params: { problemId: next.id, threadId: next.threadId || threadId } };
  const { thread } = appStore.getState().training;
  return thread?.isQuiz ? { to: 'quizResult', thread } : { to: 'restart', thread };
}

async function openBlock({ exerciseBlockNumber, complexity }: TrainingRouteParams): Promise<Opening> {
  const next = await BlockService.getRecommendedBlockProblem();
  if (next) return { to: 'problem', params: { problemId: next.id, threadId: getThreadIdByExerciseProblem(next) } };
  if (isOnePuzzleInBlock()) return { to: 'nowhere' };
  if (exerciseBlockNumber && complexity) {
    // If this fails, it is sent again when the child opens the card the next time.
    ExerciseService.forceComplete(appStore.getState().course.tl, complexity, exerciseBlockNumber).catch(() => {});
  }
  // Not awaited, as the track asks the server again.
  BlockService.onBlockComplete().catch(captureException);
  return { to: 'exit' };
}

/** Loads the problem that a route names. In a card or a block, it comes from the block that is already open. */
export async function loadRouteProblem(route: TrainingRouteParams) {
  const { exerciseBlockNumber, blockId, eventId, threadId = 0, tenant, problemId } = route;
  if (exerciseBlockNumber || blockId) return BlockService.getRecommendedBlockProblem();
  if (!problemId) return null;
  if (eventId && tenant) return BlockService.loadProblem(problemId, { eventId }, tenant);
  return BlockService.loadThreadData(threadId, problemId, tenant);
}
