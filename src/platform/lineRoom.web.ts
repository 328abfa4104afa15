import type { StyleProp, TextStyle } from 'react-native';

/** A text on one line cuts what reaches beyond it; the lines are so close that "Ö" and "İ" would lose their dots. */
const ROOM_FOR_DOTS = { paddingVertical: 4, marginVertical: -4 };

export const giveLineRoom = (style: StyleProp<TextStyle>, isOnOneLine = false): StyleProp<TextStyle> =>
  isOnOneLine ? [ROOM_FOR_DOTS, style] : style;
