import type { ReactNode, Ref } from 'react';
import { Text as NativeText, type TextProps } from 'react-native';
import { giveLineRoom } from '#/platform/lineRoom';

/** In French a space stands before these marks. It becomes a non-breaking one, so that no line begins with a mark. */
function keepMarks(content: ReactNode): ReactNode {
  if (Array.isArray(content)) return content.map(keepMarks);
  return typeof content === 'string' ? content.replace(/ (?=[?!:])/g, '\u00a0') : content;
}

/** All text of the app: drawn at our sizes, whatever font size the system is set to. */
export function Text({ ref, style, children, ...props }: TextProps & { ref?: Ref<NativeText> }) {
  return (
    <NativeText allowFontScaling={false} {...props} style={giveLineRoom(style, props.numberOfLines === 1)} ref={ref}>
      {keepMarks(children)}
    </NativeText>
  );
}
