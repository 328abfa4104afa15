import { CHILD_EXPERIMENTS } from '../../contract/experiments';
import type { ComplexityId, TargetLessonId } from '../../contract/targetLessons';
import { CHILDREN_LESSON_IDS, COMPLEXITY_IDS, TARGET_LESSON_IDS } from '../../contract/targetLessons';
import { makeProblemId, PUZZLE_KINDS } from '../puzzles';
import { CARDS, LESSONS, PROBLEMS_A_CARD, seedAt } from '../puzzles/way';
import { getPreview } from './getPreview';
import { SCENE_NAME, SCENE_PROBLEM_IDS } from './sceneProblems';

/**
 * A lesson of the logic course. Each age level and complexity has lessons of its own, which get harder up to the last
 * one. A lesson's cards are made from its number alone: every child gets the same course, and nothing of it is stored.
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
  /** Only the last card of a lesson has one: the app opens it as a block of its own, which ends with a reward. */
  blockId: number | null;
}

const kindsOf = (targetLesson: TargetLessonId) =>
  PUZZLE_KINDS.filter(kind => kind.targetLessons.includes(targetLesson));

export const logicThreadId = (targetLesson: number, kind: number) => targetLesson * 100 + kind;

/** The card that begins with a little scene (`sceneProblems.ts`), in each of the first lessons of the youngest. */
const SCENE_CARD = 2;
/** The age level of the youngest. The scenes' questions, such as "Who can fly?", are too easy for schoolchildren. */
const SCENE_TARGET_LESSON: TargetLessonId = 4;

const findScene = ({ targetLesson, complexity, number }: Lesson): number | undefined =>
  CHILD_EXPERIMENTS.mobile.quizzesV2 && targetLesson === SCENE_TARGET_LESSON && complexity === 1
    ? SCENE_PROBLEM_IDS[number - 1]
    : undefined;

const HARDEST = COMPLEXITY_IDS.at(-1);
/**
 * The age levels of the oldest children and of grown-ups. Their hardest complexity has no last lesson, as there is
 * nothing to go on with after it.
 */
const ENDLESS: readonly TargetLessonId[] = [CHILDREN_LESSON_IDS.at(-1)!, 3];

/** The number of the last lesson. */
export const getLastLesson = ({ targetLesson, complexity }: Omit<Lesson, 'number'>): number =>
  complexity === HARDEST && ENDLESS.includes(targetLesson) ? Number.POSITIVE_INFINITY : LESSONS;

/**
 * The cards of a lesson. There are none after the last lesson: the app then leads on to the next complexity. Kinds of
 * puzzles whose thread the parent has banned are left out, and the other kinds fill their cards.
 */
export function getCards(lesson: Lesson, banned: ReadonlySet<number> = new Set()): Card[] {
  if (lesson.number > getLastLesson(lesson)) return [];
  const kinds = kindsOf(lesson.targetLesson).filter(({ id }) => !banned.has(logicThreadId(lesson.targetLesson, id)));
  if (kinds.length === 0) return [];
  return Array.from({ length: CARDS }, (_, index) => {
    // The kinds take turns from card to card, and from the last card of a lesson to the first of the next.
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

/**
 * Cards 3 and 6 end with a clip. Card 9 doesn't, as it ends the lesson. The presents of the track follow other cards:
 * the second, the fifth and the last.
 */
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

/** The thread's problems in all lessons, and in those that the child has reached where there is no last lesson. */
export function getThreadProblems(thread: LogicThread, reached: Reached): Record<ComplexityId, number[]> {
  const problemsOf = (complexity: ComplexityId) =>
    Array.from({ length: Math.max(LESSONS, reached[complexity]) }, (_, index) =>
      getCards({ targetLesson: thread.targetLesson, complexity, number: index + 1 }),
    )
      .flat()
      .filter(card => card.kind === thread.kind)
      .flatMap(card => card.problemIds);
  return { 1: problemsOf(1), 2: problemsOf(2), 3: problemsOf(3) };
}

/**
 * The number of the thread's problems. It stays the same, so that the child's share of them never falls: lessons without
 * an end add nothing to it. It is computed without making the problems, as the kinds take turns from card to card.
 */
export function countThreadProblems(thread: LogicThread): number {
  const kinds = kindsOf(thread.targetLesson);
  const turn = kinds.findIndex(({ id }) => id === thread.kind);
  return Math.ceil((LESSONS * CARDS - turn) / kinds.length) * PROBLEMS_A_CARD * COMPLEXITY_IDS.length;
}
