import type { Ref } from 'react';
import { Text as NativeText, type TextProps } from 'react-native';
import { giveLineRoom } from '#/platform/lineRoom';

/** All text of the app: drawn at our sizes, whatever font size the system is set to. */
export function Text({ ref, style, ...props }: TextProps & { ref?: Ref<NativeText> }) {
  return (
    <NativeText allowFontScaling={false} {...props} style={giveLineRoom(style, props.numberOfLines === 1)} ref={ref} />
  );
}
