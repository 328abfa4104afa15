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

/** The clips that reward finished blocks take the place of those that reward single problems. */
const BLOCK_CLIPS = 'kGifEveryBlock';

/** Brings the content of the training screen, chooses what comes next and hands in the child's answers. */
export const BlockService = new (class BlockService {
  /** The end of the last block, as the server confirms it: its stars decide where the child goes from there. */
  blockProgressPromise: Promise<{ stars: number }> | undefined;

  private visit = {};

  /** The screen opens or closes: what is still on its way belongs to content that nobody looks at any more. */
  startVisit(): void {
    this.visit = {};
    this.blockProgressPromise = undefined;
  }

  /** A block of the course. */
  async loadBlockData(blockId: number): Promise<void> {
    const { block, blockProgress, preloadHints } = await this.stay(BlockApi.show(blockId));
    const records = block.items.flatMap(({ itemType, item }) => (itemType === 'problem' ? item : []));
    const attempts = Object.entries(blockProgress.problemAttempts).map(([id, { attempts, solved, stars }]) => [
      id,
      { problemId: Number(id), amountOfMistakes: Math.max(attempts - 1, 0), isFinal: solved, stars: stars || 0 },
    ]);
    const problems = Object.fromEntries(attempts);
    const progress = { id: blockProgress.id, amountOfMistakes: 0, finished: true, problems };
    await this.openBlock(records, progress, preloadHints, { id: block.id });
  }

  /** The problems behind a card of the logic track. */
  async loadExerciseData(complexity: number, blockNumber: number, tenant = ''): Promise<void> {
    const { tl, activeExerciseItem } = appStore.getState().course;
    const options = { preloadProblems: true, preloadHints: true };
    const opened = await this.stay(ExerciseService.buy(tl, complexity, blockNumber, options));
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

  /** A side course from its start: its first open problem, if there is one. */
  async configureThreadCourse(threadId: number): Promise<SideProblem | null> {
    const thread = await this.stay(SideCourseService.loadThread(threadId));
    SideCourseService.configureSideProblems(thread);
    appStore.dispatch(setThread(thread));
    const next = thread.sideProblems?.find(({ boxState }) => boxState === BOX_STATE.AVAILABLE);
    if (!next) return null;
    appStore.dispatch(setActiveSideProblem(next));
    appStore.dispatch(setNeedToUpdateCourse(true));
    return next;
  }

  /** One problem of a course. From a list it comes with the whole course, through which the child can step. */
  async loadThreadData(threadId: number, problemId: number, tenant = ''): Promise<Problem> {
    const { fromPersonal } = (NavigationService.getRouteParams() ?? {}) as TrainingRouteParams;
    const isListMissing = fromPersonal && !appStore.getState().training.thread;
    const [problem, thread] = await this.stay(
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

  /** The problems of an event; gives the one to begin with. */
  async loadEventData(eventId: number, tenant = ''): Promise<number> {
    const { test, result } = await this.stay(EventService.show(eventId, { solving: true }, tenant));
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

  /** Gives the answer as the server judged it. */
  async applyAnswer(tenant = ''): Promise<Passing | undefined> {
    const { visit } = this;
    const { judged, finishedBlock } = await bookVerdict(tenant);
    // The end of a lesson is celebrated, though its last puzzle was solved outside of its card.
    const lessonEnd = judged?.finishedCard?.stars ? Promise.resolve(judged.finishedCard) : undefined;
    const completion = finishedBlock ? completeBlock(finishedBlock) : lessonEnd;
    if (visit === this.visit && completion) this.blockProgressPromise = completion;
    return judged;
  }

  /** `silent`: a block that had been finished before only shows its card as solved once more. */
  async onBlockComplete(silent = false): Promise<void> {
    const { block, blockProgress } = appStore.getState().training;
    const { activeExerciseItem: item } = appStore.getState().course;
    const completion = completeBlock({ block, blockProgress, item, silent });
    if (!silent) this.blockProgressPromise = completion;
    await completion;
  }

  /** Waits for the problem to begin with; the others get ready while the child thinks. */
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
    // Whoever waits for a problem hears of its failure.
    Promise.allSettled([rest, ...Object.values(block.problemPromises)]);

    appStore.dispatch(setBlock(block));
    appStore.dispatch(setBlockProgress(blockProgress));
    await this.stay(Promise.resolve(opening));
  }

  private async stay<Result>(work: Promise<Result>): Promise<Result> {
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
