export { AnswerFeedback } from './components/AnswerFeedback';
export { ApplyButton } from './components/ApplyButton';
export { Confetti } from './components/Confetti';
export { ResultMedia } from './components/ResultMedia';
export { SoundButton } from './components/SoundButton';
export { ProblemContext, type ProblemContextValue } from './ProblemContext';
export { useNarrationPlaying } from './useNarrationPlaying';
export { RESULT_MEDIA_ANIMATION_DELAY, useProblemFlow } from './useProblemFlow';
