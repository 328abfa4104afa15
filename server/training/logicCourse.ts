import { CHILD_EXPERIMENTS } from '../../contract/experiments';
import type { ComplexityId, TargetLessonId } from '../../contract/targetLessons';
import { CHILDREN_LESSON_IDS, COMPLEXITY_IDS, TARGET_LESSON_IDS } from '../../contract/targetLessons';
import { makeProblemId, PUZZLE_KINDS } from '../puzzles';
import { CARDS, LESSONS, PROBLEMS_A_CARD, seedAt } from '../puzzles/way';
import { getPreview } from './getPreview';
import { SCENE_NAME, SCENE_PROBLEM_IDS } from './sceneProblems';

/**
 * Each age level and complexity of the logic course is a way of its own, which rises to its last lesson. Lesson n
 * always holds the same cards, made from its number alone: every child gets the same course, and nothing of it is
 * stored.
 */
export interface Lesson {
  targetLesson: TargetLessonId;
  complexity: ComplexityId;
  /** From 1. */
  number: number;
}

export interface Card {
  /** From 1, as the app counts the blocks of an exercise. */
  number: number;
  kind: number;
  threadId: number;
  name: string;
  preview: string;
  problemIds: number[];
  /** The last card of a lesson is a block of its own, which ends with a reward. */
  blockId: number | null;
}

/** Threads show the problems of this many lessons, then of as many more. */
const STAGE = 10;

const kindsOf = (targetLesson: TargetLessonId) =>
  PUZZLE_KINDS.filter(kind => kind.targetLessons.includes(targetLesson));

export const logicThreadId = (targetLesson: number, kind: number) => targetLesson * 100 + kind;

/** The app shows some problems as scenes of its own: the youngest find one in each of their first lessons. */
const SCENE_CARD = 2;
/** Who flies and who lives in a kennel is no question any more for those who go to school. */
const SCENE_LESSON: TargetLessonId = 4;

const findScene = ({ targetLesson, complexity, number }: Lesson): number | undefined =>
  CHILD_EXPERIMENTS.mobile.quizzesV2 && targetLesson === SCENE_LESSON && complexity === 1
    ? SCENE_PROBLEM_IDS[number - 1]
    : undefined;

const HARDEST = COMPLEXITY_IDS.at(-1);
/** Nothing comes after the hardest puzzles of the oldest children and of grown-ups: there the lessons go on. */
const ENDLESS: readonly TargetLessonId[] = [CHILDREN_LESSON_IDS.at(-1)!, 3];

/** The number of the last lesson. */
export const getLastLesson = ({ targetLesson, complexity }: Omit<Lesson, 'number'>): number =>
  complexity === HARDEST && ENDLESS.includes(targetLesson) ? Number.POSITIVE_INFINITY : LESSONS;

/**
 * Behind the last lesson there are none: the app leads on to the next complexity. Threads that the parent has banned
 * leave their cards to the others.
 */
export function getCards(lesson: Lesson, banned: ReadonlySet<number> = new Set()): Card[] {
  if (lesson.number > getLastLesson(lesson)) return [];
  const kinds = kindsOf(lesson.targetLesson).filter(({ id }) => !banned.has(logicThreadId(lesson.targetLesson, id)));
  if (kinds.length === 0) return [];
  return Array.from({ length: CARDS }, (_, index) => {
    // Neighbouring cards differ in kind, and a lesson goes on where the one before it ended.
    const { id: kind, name } = kinds[((lesson.number - 1) * CARDS + index) % kinds.length];
    const problemIds = Array.from({ length: PROBLEMS_A_CARD }, (_, place) =>
      makeProblemId({
        kind,
        targetLesson: lesson.targetLesson,
        complexity: lesson.complexity,
        seed: seedAt(lesson.number, index, place),
      }),
    );
    const number = index + 1;
    const scene = number === SCENE_CARD ? findScene(lesson) : undefined;
    if (scene) problemIds[0] = scene;
    return {
      number,
      kind,
      name: scene ? SCENE_NAME : name,
      preview: getPreview(problemIds[0]),
      threadId: logicThreadId(lesson.targetLesson, kind),
      problemIds,
      blockId: number === CARDS ? toBlockId(lesson) : null,
    };
  });
}

/** Every third card ends with a clip, but for the last of a lesson. The presents come with others. */
export const hasClip = ({ number }: Card) => number % 3 === 0 && number < CARDS;

const toBlockId = ({ targetLesson, complexity, number }: Lesson) => (number * 10 + targetLesson) * 10 + complexity;

export function findBlock(blockId: number, banned: ReadonlySet<number>): { lesson: Lesson; card: Card } | null {
  const lesson = {
    complexity: (blockId % 10) as ComplexityId,
    targetLesson: (Math.floor(blockId / 10) % 10) as TargetLessonId,
    number: Math.floor(blockId / 100),
  };
  const exists =
    COMPLEXITY_IDS.includes(lesson.complexity) && TARGET_LESSON_IDS.includes(lesson.targetLesson) && lesson.number > 0;
  const card = exists && getCards(lesson, banned).at(-1);
  return card ? { lesson, card } : null;
}

export interface LogicThread {
  id: number;
  name: string;
  kind: number;
  targetLesson: TargetLessonId;
}

/** One thread for each kind of puzzle and age. */
export const LOGIC_THREADS: readonly LogicThread[] = TARGET_LESSON_IDS.flatMap(targetLesson =>
  kindsOf(targetLesson).map(({ id, name }) => ({ id: logicThreadId(targetLesson, id), name, kind: id, targetLesson })),
);

/** Lessons of each complexity that the child has reached. */
export type Reached = Record<ComplexityId, number>;

const shownLessons = (targetLesson: TargetLessonId, complexity: ComplexityId, reached: Reached) =>
  Math.min(getLastLesson({ targetLesson, complexity }), Math.ceil(reached[complexity] / STAGE) * STAGE);

export function getThreadProblems(thread: LogicThread, reached: Reached): Record<ComplexityId, number[]> {
  const problemsOf = (complexity: ComplexityId) =>
    Array.from({ length: shownLessons(thread.targetLesson, complexity, reached) }, (_, index) =>
      getCards({ targetLesson: thread.targetLesson, complexity, number: index + 1 }),
    )
      .flat()
      .filter(card => card.kind === thread.kind)
      .flatMap(card => card.problemIds);
  return { 1: problemsOf(1), 2: problemsOf(2), 3: problemsOf(3) };
}

/** As many as `getThreadProblems` gives, without making them: kinds take turns from card to card. */
export function countThreadProblems(thread: LogicThread, reached: Reached): number {
  const kinds = kindsOf(thread.targetLesson);
  const turn = kinds.findIndex(({ id }) => id === thread.kind);
  const cards = COMPLEXITY_IDS.map(complexity =>
    Math.ceil((shownLessons(thread.targetLesson, complexity, reached) * CARDS - turn) / kinds.length),
  );
  return cards.reduce((sum, count) => sum + count, 0) * PROBLEMS_A_CARD;
}
