import type { GestureResponderEvent } from 'react-native';

const MILLISECONDS = 500;
const REACH = 24;

let last = { timestamp: Number.NEGATIVE_INFINITY, pageX: 0, pageY: 0 };

/**
 * Whether a finger came down twice, quickly and on the same spot. Every press has to be shown to it, once; those that
 * no finger made have no place.
 */
export function isSecondTap(event?: GestureResponderEvent): boolean {
  const { timestamp = 0, pageX = Number.NaN, pageY = Number.NaN } = event?.nativeEvent ?? {};
  const isQuick = Math.abs(timestamp - last.timestamp) < MILLISECONDS;
  const isNear = Math.hypot(pageX - last.pageX, pageY - last.pageY) < REACH;
  last = { timestamp, pageX, pageY };
  return isQuick && isNear;
}
