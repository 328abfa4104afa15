export { drawPicture } from './drawPicture';
export { type GeneratedProblem, getProblem, judge } from './getProblem';
export { getTheory } from './getTheory';
export { generateProblemIds, makeProblemId } from './problemId';
export { PUZZLE_KINDS } from './puzzleKinds';
