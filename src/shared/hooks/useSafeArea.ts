import { useContext, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { type EdgeInsets, initialWindowMetrics, SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { getOrientation, onOrientationChange } from '#/platform/orientation';

import { moderateScale } from '../scaling';

const NO_INSETS = { left: 0, right: 0, top: 0, bottom: 0 };
/** Portrait screens of Android keep at least this much free under the status bar. */
const PORTRAIT_TOP = moderateScale(36);

/** How far content must stay from each edge, because of notches and system bars. */
export function useSafeArea(): EdgeInsets {
  const [orientation, setOrientation] = useState(getOrientation);
  useEffect(() => onOrientationChange(setOrientation), []);
  const insets = useContext(SafeAreaInsetsContext) ?? initialWindowMetrics?.insets ?? NO_INSETS;

  if (Platform.OS !== 'android') return insets;
  const side = Math.min(insets.left, insets.right);
  const end = Math.min(insets.top, insets.bottom);
  return {
    left: side,
    right: side,
    bottom: end,
    top: orientation === 'portrait' ? Math.max(end, PORTRAIT_TOP) : end,
  };
}
