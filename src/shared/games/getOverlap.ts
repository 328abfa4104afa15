import type { MeasuredDimensions } from 'react-native-reanimated';

type Frame = Pick<MeasuredDimensions, 'pageX' | 'pageY' | 'width' | 'height'>;

/** The area that two frames in the window share: 0 when they only touch. */
export function getOverlap(a: Frame, b: Frame): number {
  'worklet';
  const width = Math.min(a.pageX + a.width, b.pageX + b.width) - Math.max(a.pageX, b.pageX);
  const height = Math.min(a.pageY + a.height, b.pageY + b.height) - Math.max(a.pageY, b.pageY);
  return Math.max(0, width) * Math.max(0, height);
}
