import { TL_GRADE } from '#/core/content/targetLessons';
import { appStore } from '#/core/store/appStore';

/** School grades of an age level. */
export function getGradesByTl(tl: number): readonly number[] {
  return appStore.getState().global.config?.targetLessons?.[tl]?.grades ?? TL_GRADE[tl] ?? [];
}

/** Content without grades suits everyone. */
export function isAvailableForTL(grades: readonly number[], tl = 1): boolean {
  return grades.length === 0 || getGradesByTl(tl).some(grade => grades.includes(grade));
}
