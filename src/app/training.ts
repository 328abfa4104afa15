/** Loaded as one: browsers would get with every start what two files share. */
export { TrainingScreen } from '#/modules/cabinet-training/TrainingScreen';
export { ProblemScene } from '#/modules/cabinet-training-v2/ProblemScene';
