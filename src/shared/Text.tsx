import type { Ref } from 'react';
import { Text as NativeText, type TextProps } from 'react-native';

/** A text on one line cuts what reaches beyond it; the lines are so close that "Ö" and "İ" would lose their dots. */
const ROOM_FOR_DOTS = { paddingVertical: 4, marginVertical: -4 };

/** All text of the app: drawn at our sizes, whatever font size the system is set to. */
export function Text({ ref, style, ...props }: TextProps & { ref?: Ref<NativeText> }) {
  const room = props.numberOfLines === 1 && ROOM_FOR_DOTS;
  return <NativeText allowFontScaling={false} {...props} style={room ? [room, style] : style} ref={ref} />;
}
