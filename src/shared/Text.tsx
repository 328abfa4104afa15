import type { Ref } from 'react';
import { Text as NativeText, type TextProps } from 'react-native';

/** All text of the app: drawn at our sizes, whatever font size the system is set to. */
export function Text({ ref, ...props }: TextProps & { ref?: Ref<NativeText> }) {
  return <NativeText allowFontScaling={false} {...props} ref={ref} />;
}
