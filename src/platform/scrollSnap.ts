import type { ViewStyle } from 'react-native';

/** Phones stop at the places that `snapToInterval` names; see the browser's twin. */
export const SNAP_LIST: ViewStyle = {};
export const SNAP_ITEM: ViewStyle = {};
