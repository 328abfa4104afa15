import type { StyleProp, TextStyle } from 'react-native';

/** Browsers cut a text on one line off at its frame. Our lines are so low that "Ö" and "İ" would lose their dots. */
const ROOM_FOR_DOTS = { paddingVertical: 4, marginVertical: -4 };

export const giveLineRoom = (style: StyleProp<TextStyle>, isOnOneLine = false): StyleProp<TextStyle> =>
  isOnOneLine ? [ROOM_FOR_DOTS, style] : style;
