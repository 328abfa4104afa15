import type { ViewStyle } from 'react-native';

/** Browsers know no `snapToInterval`: a list with this style stops where one of its items lies in the middle. */
export const SNAP_LIST = { scrollSnapType: 'x mandatory' } as ViewStyle;
export const SNAP_ITEM = { scrollSnapAlign: 'center' } as ViewStyle;
