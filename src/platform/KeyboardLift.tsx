import { type ReactNode, useCallback, useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, TextInput, type View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { getKeyboardLift } from './getKeyboardLift';

/** Where the system doesn't say how long its keyboard takes. */
const RISE_MS = 200;

/** Whatever field of the app has the focus stays above the keyboard: everything moves up as far as that needs. */
export function KeyboardLift({ children }: { children: ReactNode }) {
  const screen = useRef<View>(null);
  const keyboardTop = useRef<number>(undefined);
  const lift = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ transform: [{ translateY: -lift.get() }] }));

  const liftField = useCallback(() => {
    const field = TextInput.State.currentlyFocusedInput();
    if (keyboardTop.current === undefined || !field) return;
    // Both are measured where they are now, so it doesn't matter how far they have moved already.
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
    // iOS tells beforehand, Android afterwards.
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
    // A keyboard that is open already doesn't announce itself to the next field.
    <Animated.View ref={screen} style={[styles.screen, style]} onFocus={liftField}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
