export { drawPicture } from './drawPicture';
export { hasVoice } from './findNarration';
export { type GeneratedProblem, getProblem, judge } from './getProblem';
export { getTheory } from './getTheory';
export { makeProblemId, readProblemId } from './problemId';
export { PUZZLE_KINDS } from './puzzleKinds';
export { getTexts } from './questions/getTexts';
export { joinReason } from './reasons';
