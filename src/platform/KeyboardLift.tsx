import { type ReactNode, useCallback, useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, TextInput, type View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { getKeyboardLift } from './getKeyboardLift';

/** About as long as the keyboard itself takes to rise. */
const RISE_MS = 200;

/** Moves the whole app up as far as needed to keep the focused text field above the keyboard. */
export function KeyboardLift({ children }: { children: ReactNode }) {
  const screen = useRef<View>(null);
  const keyboardTop = useRef<number>(undefined);
  const lift = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ transform: [{ translateY: -lift.get() }] }));

  const liftField = useCallback(() => {
    const field = TextInput.State.currentlyFocusedInput();
    if (keyboardTop.current === undefined || !field) return;
    // The screen and the field have moved up equally far by now, so their distance is the same as without any lift.
    screen.current?.measureInWindow((_x, screenY, _width, screenHeight) => {
      field.measureInWindow((_fieldX, fieldY, _fieldWidth, fieldHeight) => {
        if (keyboardTop.current === undefined) return;
        const place = { top: fieldY - screenY, height: fieldHeight };
        lift.set(withTiming(getKeyboardLift(place, keyboardTop.current, screenHeight), { duration: RISE_MS }));
      });
    });
  }, [lift]);

  useEffect(() => {
    const rise = ({ endCoordinates }: { endCoordinates: { screenY: number } }) => {
      keyboardTop.current = endCoordinates.screenY;
      liftField();
    };
    const fall = () => {
      keyboardTop.current = undefined;
      lift.set(withTiming(0, { duration: RISE_MS }));
    };
    // iOS sends "Will" events before its keyboard moves. Android sends only "Did" events.
    const subscriptions = [
      Keyboard.addListener('keyboardWillShow', rise),
      Keyboard.addListener('keyboardDidShow', rise),
      Keyboard.addListener('keyboardWillHide', fall),
      Keyboard.addListener('keyboardDidHide', fall),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [liftField, lift]);

  return (
    // When the focus goes to another field, the open keyboard sends no event: `onFocus` lifts that field.
    <Animated.View ref={screen} style={[styles.screen, style]} onFocus={liftField}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
