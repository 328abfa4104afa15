import { Complexity, TargetLesson } from '#/core/content/targetLessons';
import { appStore } from '#/core/store/appStore';
import type { TextKey } from '#/translations/Translations';
import { i18n, type Translate } from '../language/i18n';

export interface AgeLevel {
  tl: TargetLesson;
  title: (t: Translate) => string;
  /** Absent where the age has only one difficulty. */
  complexities?: readonly { complexity: Complexity; title: (t: Translate) => string }[];
  /** False where the present language has no puzzles for this age. */
  isVisible: () => boolean;
}

const text = (key: TextKey) => (t: Translate) => t(key);

const level = (tl: TargetLesson, title: TextKey, complexities?: AgeLevel['complexities']): AgeLevel => ({
  tl,
  title: text(title),
  complexities,
  isVisible: () => !appStore.getState().global.config?.targetLessons?.[tl]?.excludeForLocales?.includes(i18n.language),
});

/** The ages that a child's programme can be set to, the youngest first. */
export const CONFIG: readonly AgeLevel[] = [
  level(TargetLesson.TL4, 'course:LogicComplexitiesScreen.tl4Age'),
  level(TargetLesson.TL5, 'course:LogicComplexitiesScreen.tl5Age'),
  level(TargetLesson.TL1, 'course:LogicComplexitiesScreen.tl1Age', [
    { complexity: Complexity.Easy, title: text('course:LogicComplexitiesScreen.complexity1') },
    { complexity: Complexity.Hard, title: text('course:LogicComplexitiesScreen.complexity2') },
    { complexity: Complexity.Expert, title: text('course:LogicComplexitiesScreen.complexity3') },
  ]),
  level(TargetLesson.TL2, 'settings:Settings.adultClasses'),
];

/** The age that follows, if there is one. */
export const findNextAge = (tl: number): AgeLevel | undefined =>
  CONFIG.slice(CONFIG.findIndex(row => row.tl === tl) + 1).find(row => row.isVisible());
