import { SCENE_PROBLEM_IDS } from './sceneProblems';

/** The picture on a problem's card. */
export const getPreview = (problemId: number): string =>
  SCENE_PROBLEM_IDS.includes(problemId) ? `/media/scenes/${problemId}.svg` : `/media/puzzles/${problemId}-preview.svg`;
