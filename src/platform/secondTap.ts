import type { GestureResponderEvent } from 'react-native';

const MILLISECONDS = 500;
const REACH = 24;

let last = { timestamp: Number.NEGATIVE_INFINITY, pageX: 0, pageY: 0 };

/**
 * Whether this press follows another one quickly and on the same spot. Call it exactly once for every press, since it
 * compares each with the one before. A press that no finger made has no place and never counts as a second one.
 */
export function isSecondTap(event?: GestureResponderEvent): boolean {
  const { timestamp = 0, pageX = Number.NaN, pageY = Number.NaN } = event?.nativeEvent ?? {};
  const isQuick = Math.abs(timestamp - last.timestamp) < MILLISECONDS;
  const isNear = Math.hypot(pageX - last.pageX, pageY - last.pageY) < REACH;
  last = { timestamp, pageX, pageY };
  return isQuick && isNear;
}
