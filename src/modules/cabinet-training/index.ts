export { isAutoAnswerMode } from './answerRules';
export { AnswerFeedback, fetchVerdict } from './components/AnswerFeedback';
export { ApplyButton } from './components/ApplyButton';
export { Confetti } from './components/Confetti';
export { ResultMedia } from './components/ResultMedia';
export { SoundButton } from './components/SoundButton';
export { ProblemContext } from './ProblemContext';
export { useProblemFlow } from './useProblemFlow';
export { useVariantSelection } from './useVariantSelection';
