import { Block } from '#/core/content/Block';
import { BlockProgress } from '#/core/content/BlockProgress';
import { BOX_STATE } from '#/core/content/boxState';
import type { Passing } from '#/core/content/Passing';
import { Problem } from '#/core/content/Problem';
import type { SideProblem } from '#/core/content/SideProblem';
import { Thread } from '#/core/content/Thread';
import { deviceEvents } from '#/core/deviceEvents';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { TrainingRouteParams } from '#/core/navigation/routeParams';
import { appStore } from '#/core/store/appStore';
import { setActiveSideProblem, setNeedToUpdateCourse } from '#/core/store/courseActions';
import { getExperimentValue } from '#/core/store/selectors';
import { setBlock, setBlockProgress, setThread } from '#/core/store/trainingActions';
import { BlockApi } from '#/core/training/BlockApi';
import { EventService } from '#/core/training/EventService';
import { ExerciseService } from '#/core/training/ExerciseService';
import { GifsService } from '#/core/training/GifsService';
import type { PreloadHint } from '#/core/training/PreloadService';
import { ProblemApi } from '#/core/training/ProblemApi';
import { ProblemService } from '#/core/training/ProblemService';
import { SideCourseService } from '#/core/training/SideCourseService';
import { ThreadService } from '#/core/training/ThreadService';
import { preloadResultMedia } from '#/core/training/useClipFiles';
import { waitAtMost } from '#/core/utilities/waitAtMost';
import type { BlockProgressRecord } from '#contract/exercise';
import type { ProblemRecord } from '#contract/problem';
import { bookVerdict } from './bookVerdict';
import { completeBlock } from './completeBlock';
import { findNextProblem } from './nextSteps';
import {
  loadDrawing,
  MEDIA_PATIENCE,
  preloadHelp,
  preloadHinted,
  preloadPictures,
  preloadTheories,
} from './problemMedia';

/** In this experiment clips reward finished blocks, and not single problems. */
const BLOCK_CLIPS = 'kGifEveryBlock';

/** Loads the content of the training screen, chooses the next problem and has the child's answers judged. */
export const BlockService = new (class BlockService {
  /**
   * The stars that the finished block has earned, once the server has told them. With stars, a result screen follows.
   */
  blockProgressPromise: Promise<{ stars: number }> | undefined;

  private visit = {};

  /** Called when the training screen opens or closes: content that is still loading is dropped (`forThisVisit`). */
  startVisit(): void {
    this.visit = {};
    this.blockProgressPromise = undefined;
  }

  /** Loads a block of the course. */
  async loadBlockData(blockId: number): Promise<void> {
    const { block, blockProgress, preloadHints } = await this.forThisVisit(BlockApi.show(blockId));
    const records = block.items.flatMap(({ itemType, item }) => (itemType === 'problem' ? item : []));
    const attempts = Object.entries(blockProgress.problemAttempts).map(([id, { attempts, solved, stars }]) => [
      id,
      { problemId: Number(id), amountOfMistakes: Math.max(attempts - 1, 0), isFinal: solved, stars: stars || 0 },
    ]);
    const problems = Object.fromEntries(attempts);
    const progress = { id: blockProgress.id, amountOfMistakes: 0, finished: true, problems };
    await this.openBlock(records, progress, preloadHints, { id: block.id });
  }

  /** Loads the problems of a card of the logic track. */
  async loadExerciseData(complexity: number, blockNumber: number, tenant = ''): Promise<void> {
    const { tl, activeExerciseItem } = appStore.getState().course;
    const options = { preloadProblems: true, preloadHints: true };
    const opened = await this.forThisVisit(ExerciseService.buy(tl, complexity, blockNumber, options));
    const ids = activeExerciseItem?.items.map(({ problemId }) => problemId) ?? opened.problems.map(({ id }) => id);
    // A card may also hold theories, which have no problem.
    const records = ids.flatMap(id => opened.problems.find(problem => problem.id === id) ?? []);
    if (records.length === 0) {
      // On another device the child has gone on to the next lesson.
      deviceEvents.emit('refresh-course', undefined);
      throw new Error('The card belongs to a lesson that is over');
    }
    await this.openBlock(records, opened.progress, opened.preloadHints, { tenant });
  }

  /** Loads a side course, and returns its first open problem if there is one. */
  async configureThreadCourse(threadId: number): Promise<SideProblem | null> {
    const thread = await this.forThisVisit(SideCourseService.loadThread(threadId));
    SideCourseService.configureSideProblems(thread);
    appStore.dispatch(setThread(thread));
    const next = thread.sideProblems?.find(({ boxState }) => boxState === BOX_STATE.AVAILABLE);
    if (!next) return null;
    appStore.dispatch(setActiveSideProblem(next));
    appStore.dispatch(setNeedToUpdateCourse(true));
    return next;
  }

  /**
   * Loads one problem of a course. If it was opened from a list (`fromPersonal`), this also loads the course, so that
   * the child can step through its problems.
   */
  async loadThreadData(threadId: number, problemId: number, tenant = ''): Promise<Problem> {
    const { fromPersonal } = (NavigationService.getRouteParams() ?? {}) as TrainingRouteParams;
    const isListMissing = fromPersonal && !appStore.getState().training.thread;
    const [problem, thread] = await this.forThisVisit(
      Promise.all([
        this.loadProblem(problemId, { threadId }, tenant),
        isListMissing
          ? ThreadService.loadThread(threadId, {}, tenant).catch(() => new Thread({ problems: { 1: {} } }))
          : null,
      ]),
    );
    if (thread) appStore.dispatch(setThread(thread));
    return problem;
  }

  /** Loads the problems of an event, and returns the id of the one to begin with. */
  async loadEventData(eventId: number, tenant = ''): Promise<number> {
    const { test, result } = await this.forThisVisit(EventService.show(eventId, { solving: true }, tenant));
    if (!test?.thread) throw new Error(`Event ${eventId} has no problems`);
    appStore.dispatch(setThread(test.thread));
    const problems = test.thread.getProblemsAsArray();
    return (problems.find(({ id }) => !result?.passings[id]) ?? problems[0]).id;
  }

  async loadProblem(
    problemId: number,
    params: { threadId?: number; eventId?: number } = {},
    tenant = '',
  ): Promise<Problem> {
    if (!tenant) await ProblemApi.buy({ problemId, threadId: params.threadId });
    const problem = await ProblemService.loadProblem(problemId, params, tenant);
    await loadDrawing(problem);
    // Voices and clips come while the child already looks at the problem.
    Promise.allSettled([preloadHelp(problem), preloadResultMedia(problem.resultMedia)]);
    await waitAtMost(MEDIA_PATIENCE, Promise.all([preloadTheories(problem, tenant), preloadPictures(problem)]));
    return problem;
  }

  async getRecommendedBlockProblem(): Promise<Problem | null> {
    const { block, blockProgress, problem } = appStore.getState().training;
    const next = block && blockProgress && findNextProblem(block, blockProgress, problem);
    if (!block || !next) return null;
    return next.isLoaded ? next : block.problemPromises[next.id];
  }

  /** Sends the current answer, and returns it as the server judged it. */
  async applyAnswer(tenant = ''): Promise<Passing | undefined> {
    const { visit } = this;
    const { judged, finishedBlock } = await bookVerdict(tenant);
    // The end of a lesson is also celebrated when its last puzzle was solved outside its card.
    const lessonEnd = judged?.finishedCard?.stars ? Promise.resolve(judged.finishedCard) : undefined;
    const completion = finishedBlock ? completeBlock(finishedBlock) : lessonEnd;
    if (visit === this.visit && completion) this.blockProgressPromise = completion;
    return judged;
  }

  /** Marks the block as finished. With `silent` it had been finished before, and only its card gets its tick again. */
  async onBlockComplete(silent = false): Promise<void> {
    const { block, blockProgress } = appStore.getState().training;
    const { activeExerciseItem: item } = appStore.getState().course;
    const completion = completeBlock({ block, blockProgress, item, silent });
    if (!silent) this.blockProgressPromise = completion;
    await completion;
  }

  /**
   * Puts a block into the store, and waits for its first problem. The others get ready while the child solves that one.
   */
  private async openBlock(
    records: ProblemRecord[],
    progress: BlockProgressRecord,
    hints: PreloadHint[],
    { id, tenant = '' }: { id?: number; tenant?: string },
  ): Promise<void> {
    if (getExperimentValue(BLOCK_CLIPS)) Promise.allSettled([GifsService.getCurrentGif().then(preloadResultMedia)]);
    const placeholders = records.map(record => Object.assign(new Problem({ id: record.id }), { isLoaded: false }));
    const block = new Block({ id, problems: placeholders });
    const isSolved = records.every(record => progress.problems[record.id]?.isFinal);
    // Answers to a finished block don't count: it must not be taken for finished while a problem is open.
    const blockProgress = new BlockProgress({ ...progress, finished: progress.finished && isSolved });

    const prepare = async (record: ProblemRecord) => {
      const problem = await prepareProblem(record, tenant);
      block.problems[records.indexOf(record)] = problem;
      return problem;
    };
    const next = findNextProblem(block, blockProgress, null);
    const first = records.find(record => record.id === next?.id) ?? records[0];
    const opening = first && prepare(first);
    const rest = Promise.resolve(opening).then(() => preloadHinted(hints, tenant));
    for (const record of records) {
      block.problemPromises[record.id] = record === first ? opening : rest.then(() => prepare(record));
    }
    // Ignores failures here: whoever waits for a problem gets them.
    Promise.allSettled([rest, ...Object.values(block.problemPromises)]);

    appStore.dispatch(setBlock(block));
    appStore.dispatch(setBlockProgress(blockProgress));
    await this.forThisVisit(Promise.resolve(opening));
  }

  /** Waits for the work, and fails if the child has left the training screen meanwhile. */
  private async forThisVisit<Result>(work: Promise<Result>): Promise<Result> {
    const { visit } = this;
    const result = await work;
    if (visit !== this.visit) throw new Error('The child has left this content');
    return result;
  }
})();

async function prepareProblem(record: ProblemRecord, tenant: string): Promise<Problem> {
  const problem = new Problem(record);
  await loadDrawing(problem);
  if (!getExperimentValue(BLOCK_CLIPS)) Promise.allSettled([preloadResultMedia(problem.resultMedia)]);
  Promise.allSettled([preloadHelp(problem)]);
  await waitAtMost(MEDIA_PATIENCE, Promise.all([preloadTheories(problem, tenant), preloadPictures(problem)]));
  return problem;
}
