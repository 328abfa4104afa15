/** One file for both screens: what two separately loaded files share would come with every start of a browser. */
export { TrainingScreen } from '#/modules/cabinet-training/TrainingScreen';
export { ProblemScene } from '#/modules/cabinet-training-v2/ProblemScene';
