/** Age levels, not in the order of age; 3 is the level of grown-ups. */
export type TargetLessonId = 1 | 2 | 3 | 4 | 5;
export type ComplexityId = 1 | 2 | 3;

/** Grade codes of each age level; content is meant for a level when its grades hold one of them. */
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
