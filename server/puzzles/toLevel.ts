import type { Demand } from './Puzzle';

const AGES: readonly Demand['age'][] = [4, 6, 7, 9, 18];

/** One ladder for age and complexity, from 0 to 6. */
export const toLevel = ({ age, complexity }: Demand) => AGES.indexOf(age) + complexity - 1;
