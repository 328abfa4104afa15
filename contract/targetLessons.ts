/** Age levels. They aren't in the order of age: see `CHILDREN_LESSON_IDS`. 3 is the level for grown-ups. */
export type TargetLessonId = 1 | 2 | 3 | 4 | 5;
export type ComplexityId = 1 | 2 | 3;

/** The grade codes of each age level. Content with one of these codes is meant for this level. */
export const GRADES_BY_TARGET_LESSON: Record<TargetLessonId, readonly number[]> = {
  1: [1, 2],
  2: [3, 4, 5],
  3: [7, 8, 9],
  4: [10],
  5: [6],
};

export const TARGET_LESSON_IDS: readonly TargetLessonId[] = [1, 2, 3, 4, 5];
/** The youngest first. */
export const CHILDREN_LESSON_IDS: readonly TargetLessonId[] = [4, 5, 1, 2];
export const COMPLEXITY_IDS: readonly ComplexityId[] = [1, 2, 3];
