import { COMPLEXITY_IDS, type ComplexityId, type TargetLessonId } from '../../contract/targetLessons';
import type { Demand } from './Puzzle';
import type { ProblemPlan } from './problemId';

/** How many lessons each complexity has: some weeks of play, with a lesson a day. */
export const LESSONS = 24;
export const CARDS = 9;
export const PROBLEMS_A_CARD = 2;
const PROBLEMS_A_LESSON = CARDS * PROBLEMS_A_CARD;

/** Seeds from here on belong to side courses, a hundred to each. The last two digits count the problems of a course. */
export const SIDE_SEED = 500_000;
const SIDE_LENGTH = 10;

/** Lessons count from 1, cards and the problems on a card from 0. */
export const seedAt = (lesson: number, card: number, place: number) =>
  lesson * PROBLEMS_A_LESSON + card * PROBLEMS_A_CARD + place;

/**
 * The seed of the one puzzle that is harder than the rest of its lesson. It ends one of the last three cards, so that
 * each kind of puzzle has its turn within twelve lessons.
 */
export const findPeak = (lesson: number) => seedAt(lesson, CARDS - 3 + (((lesson - 1) >> 2) % 3), PROBLEMS_A_CARD - 1);

/** Years of the youngest children of each level. */
const AGES: Record<TargetLessonId, Demand['age']> = { 4: 4, 5: 6, 1: 7, 2: 9, 3: 18 };

/** What a puzzle has to be like, read from its place on the way. */
export function getDemand({ targetLesson, complexity, seed }: ProblemPlan): Demand {
  const age = AGES[targetLesson];
  if (seed >= SIDE_SEED) return toDemand(age, complexity, (seed % 100) / SIDE_LENGTH, false);
  const lesson = Math.floor(seed / PROBLEMS_A_LESSON);
  return toDemand(age, complexity, (lesson - 1) / (LESSONS - 1), seed === findPeak(lesson));
}

const STAGES = 3;

function toDemand(age: Demand['age'], complexity: ComplexityId, way: number, isHarder: boolean): Demand {
  const along = Math.min(1, Math.max(0, way));
  const stage = Math.min(STAGES - 1, Math.floor(along * STAGES));
  return { age, complexity, way: along, isHarder, step: (complexity - 1) * STAGES + stage + Number(isHarder) };
}

const YEARS = [4, 6, 7, 9, 18] as const;

/** Everything that generators can be asked for: first for the youngest, and for each age the easiest first. */
export const DEMANDS: readonly Demand[] = YEARS.flatMap(age => [
  ...COMPLEXITY_IDS.flatMap(complexity => [0, 0.5, 1].map(way => toDemand(age, complexity, way, false))),
  toDemand(age, 3, 1, true),
]);
