import { type ComplexityId, GRADES_BY_TARGET_LESSON, type TargetLessonId } from '#contract/targetLessons';

/** Age levels of the content. */
export const TargetLesson = { TL1: 1, TL2: 2, TL3: 3, TL4: 4, TL5: 5 } as const;
export type TargetLesson = TargetLessonId;

export const Complexity = { Easy: 1, Hard: 2, Expert: 3 } as const;
export type Complexity = ComplexityId;

/** Grade codes that belong to each age level. */
export const TL_GRADE: Readonly<Record<number, readonly number[]>> = GRADES_BY_TARGET_LESSON;
