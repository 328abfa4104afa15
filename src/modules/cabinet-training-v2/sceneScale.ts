import { Dimensions } from 'react-native';
import { roomScale } from '#/shared/scaling';

/** The width of the widest scene, before scaling. */
const WIDEST = 545;

const { width, height } = Dimensions.get('window');

/** Sizes of scenes: they grow with the screen until the widest one fills it. */
export const sceneScale = (size: number): number =>
  size * Math.min(roomScale(1), Math.max(width, height) / (WIDEST + 24));

/** The factor by which a scene is drawn smaller if the screen is upright, and too narrow for it. */
export const getSceneFit = (windowWidth: number): number => Math.min(1, windowWidth / sceneScale(WIDEST));
