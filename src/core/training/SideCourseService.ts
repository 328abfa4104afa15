import { BOX_STATE } from '#/core/content/boxState';
import { SideProblem } from '#/core/content/SideProblem';
import { Thread } from '#/core/content/Thread';
import { appStore } from '#/core/store/appStore';
import type { ThreadRecord } from '#contract/course';
import { mergeThreads } from './mergeThreads';
import { isSolved, type ThreadAnswers, ThreadApi } from './ThreadApi';
import { SIDE_COURSES } from './trainingPath';

/** Boxes in one chunk of a track. */
export const CHUNK_SIZE = 9;

const THREAD_PARAMS = {
  withView: true,
  withReviews: true,
  withProblemExamples: true,
  withCoursePreview: true,
  withProblemPreview: true,
};

export const SideCourseService = new (class SideCourseService {
  /** A side course with its boxes in the order of the track. The courses of one category become one track. */
  async loadThread(threadId: number, offlineKey?: string): Promise<Thread> {
    const [records, { progress }] = await Promise.all([
      ThreadApi.show<ThreadRecord | ThreadRecord[]>(threadId, THREAD_PARAMS, SIDE_COURSES, offlineKey),
      ThreadApi.progress(threadId, {}, SIDE_COURSES),
    ]);
    const threads = [records].flat().map(record => new Thread(record));
    // Isn't awaited: the track shows before the pictures between its cards are there.
    Promise.allSettled(threads.flatMap(({ view }) => view?.images ?? []).map(file => file.preload()));
    const [first] = threads;
    const tracks = threads.map(thread => collectBoxes(thread, progress.problems));
    const isGrouped = Boolean(first.category?.categoryId);
    if (isGrouped) tracks.splice(0, tracks.length, mergeThreads(tracks));
    for (const [index, track] of tracks.entries()) threads[index].sideProblems = linkBoxes(solvedFirst(track));
    return first;
  }

  /** Opens the first box that isn't solved. */
  configureSideProblems({ sideProblems = [] }: Thread): void {
    for (const box of sideProblems) {
      box.boxState = box.completed ? BOX_STATE.COMPLETED : BOX_STATE.AVAILABLE;
      if (!box.completed) return;
    }
  }

  getCompletedBlocksCount(boxes: SideProblem[]): number {
    return boxes.filter(({ boxState }) => boxState === BOX_STATE.COMPLETED).length;
  }

  configureChunks(boxes: SideProblem[]): SideProblem[][] {
    const count = Math.ceil(boxes.length / CHUNK_SIZE);
    return Array.from({ length: count }, (_, index) => boxes.slice(index * CHUNK_SIZE, (index + 1) * CHUNK_SIZE));
  }

  /** The index of the chunk with the box that the child can solve next. */
  configureLevel(threads: Thread[], threadId?: number): number {
    const thread = threadId ? threads.find(({ id }) => id === threadId) : threads[0];
    const chunks = this.configureChunks(thread?.sideProblems ?? []);
    const open = chunks.findIndex(chunk => chunk.some(({ boxState }) => boxState === BOX_STATE.AVAILABLE));
    return open < 0 ? chunks.length - 1 : open;
  }

  /** Marks the box that was shown as just solved (`CHANGE_STATE`) as completed. */
  resetSideCourse({ sideProblems = [] }: Thread): void {
    const changing = sideProblems.find(({ boxState }) => boxState === BOX_STATE.CHANGE_STATE);
    if (changing) changing.boxState = BOX_STATE.COMPLETED;
  }

  /** Shows the active box as just solved on a track that was loaded anew. */
  processExistedSideProblems({ sideProblems = [] }: Thread): void {
    const { activeSideProblem } = appStore.getState().course;
    const index = sideProblems.findIndex(({ id }) => id === activeSideProblem?.id);
    if (index < 0) return;
    sideProblems[index] = new SideProblem({ ...sideProblems[index], boxState: BOX_STATE.CHANGE_STATE });
    const next = sideProblems[index + 1];
    if (next) sideProblems[index + 1] = new SideProblem({ ...next, boxState: BOX_STATE.AVAILABLE });
  }
})();

function collectBoxes(thread: Thread, answers: ThreadAnswers['progress']['problems']): SideProblem[] {
  return thread.getProblemsAsArray().map(problem => {
    const box = new SideProblem(problem);
    const answered = answers[problem.id];
    // A quiz asks each question once, so a wrong answer completes the box, too.
    box.completed = answered !== undefined && (thread.isQuiz || isSolved(answered));
    return box;
  });
}

function solvedFirst(boxes: SideProblem[]): SideProblem[] {
  return [...boxes.filter(({ completed }) => completed), ...boxes.filter(({ completed }) => !completed)];
}

function linkBoxes(boxes: SideProblem[]): SideProblem[] {
  for (const [index, box] of boxes.entries()) {
    box.nextSideProblem = boxes[index + 1] ?? null;
    box.nextConnectedSideProblem = box.connected ? box.nextSideProblem : null;
  }
  return boxes;
}
