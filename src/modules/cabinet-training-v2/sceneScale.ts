import { Dimensions } from 'react-native';
import { roomScale } from '#/shared/scaling';

/** No scene is wider, in reference units. */
const WIDEST = 545;

const { width, height } = Dimensions.get('window');

/** Sizes of scenes: they grow with the screen until the widest one fills it. */
export const sceneScale = (size: number): number =>
  size * Math.min(roomScale(1), Math.max(width, height) / (WIDEST + 24));

/** Where the device is held upright all the same, a scene is drawn smaller. */
export const getSceneFit = (windowWidth: number): number => Math.min(1, windowWidth / sceneScale(WIDEST));
