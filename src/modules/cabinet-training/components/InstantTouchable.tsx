import { useRef } from 'react';
import { SoundTouchable, type SoundTouchableProps } from '#/shared/SoundTouchable';

interface InstantTouchableProps extends Omit<SoundTouchableProps, 'onPress'> {
  onPress: () => void;
}

/** Acts as soon as the finger comes down. Screen readers tell only of whole presses: those count as well. */
export function InstantTouchable({ onPress, onPressIn, ...props }: InstantTouchableProps) {
  const isHandled = useRef(false);
  return (
    <SoundTouchable
      {...props}
      onPressIn={event => {
        isHandled.current = true;
        onPressIn?.(event);
        onPress();
      }}
      onPress={() => {
        if (!isHandled.current) onPress();
        isHandled.current = false;
      }}
    />
  );
}
