/*
 * Holds the rows from which a complexity is shown and chosen, and a hook that reads from the
 * loaded configuration which of them an age level has. The hook gives undefined while the
 * configuration or the level's entry is missing, so callers have to allow for that.
 */
import type { Translate } from '#/core/language/i18n';
import { useAppSelector } from '#/core/store/appStore';

interface ComplexityRow {
  complexity: number;
  /**
   * A function, because the table is built once, when the module loads, while the language is
   * known only at rendering.
   */
  title: (t: Translate) => string;
  icon: number;
  analyticsName: string;
}

/** How hard the logic course can be, the easiest first. */
export const COMPLEXITIES: readonly ComplexityRow[] = [
  {
    complexity: 1,
    title: t => t('personal:progress.RightPart.start'),
    icon: require('./images/complexity1@opt.png'),
    analyticsName: 'basic',
  },
  {
    complexity: 2,
    title: t => t('personal:progress.RightPart.pro'),
    icon: require('./images/complexity2@opt.png'),
    analyticsName: 'challenging',
  },
  {
    complexity: 3,
    title: t => t('personal:progress.RightPart.expert'),
    icon: require('./images/complexity3@opt.png'),
    analyticsName: 'expert',
  },
];

/** The complexities that an age level offers. */
export const useOfferedComplexities = (tl: number) =>
  useAppSelector(state => state.global.config?.targetLessons?.[tl]?.complexities);
