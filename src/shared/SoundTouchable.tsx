import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, type Ref, useContext, useRef } from 'react';
import { type GestureResponderEvent, Pressable, type PressableProps, type View } from 'react-native';

import { areSoundsWanted } from '#/core/store/selectors';
import { GesturePressable } from '#/platform/GesturePressable';
import { tapLightly } from '#/platform/haptics';
import { isSecondTap } from '#/platform/secondTap';

import { FingerReach } from './FingerReach';
import { SoundService } from './SoundService';

export interface PressFeedback {
  /** A registered sound; the app's click unless given. */
  sound?: { groupName: string; soundName: string };
  /** Only the first press counts. */
  once?: boolean;
  enableHaptic?: boolean;
}

export interface SoundTouchableProps extends PressFeedback, Omit<PressableProps, 'children'> {
  /** For controls inside views whose touches the gesture recogniser handles. */
  usePanGesture?: boolean;
  children?: ReactNode;
  ref?: Ref<View>;
}

const CLICK = { groupName: 'cabinetSounds', soundName: 'click' };

/** The click and the light tap that answer every press. The app also calls this for presses in its local web pages. */
export function playFeedback(sound = CLICK, withTap = true): void {
  if (areSoundsWanted()) SoundService.playSound(sound.groupName, sound.soundName);
  if (withTap) tapLightly();
}

/** The `pressed` reference of the control that was pressed last. It only serves to recognise that control. */
let lastPressed: object | undefined;

/**
 * Answers a press with a click and a light tap, then calls `onPress`. Two kinds of press are ignored. The second of two
 * quick taps, if it hits another control than the first: it was meant for the first one, which has just gone. And a
 * press on a screen that another finger has left in the same moment: two hands on two games open only one of them.
 */
export function usePressFeedback(onPress: PressableProps['onPress'], options: PressFeedback = {}) {
  const { sound = CLICK, once = false, enableHaptic = true } = options;
  const pressed = useRef(false);
  const screen = useContext(NavigationContext);

  return (event: GestureResponderEvent) => {
    const isForOther = isSecondTap(event) && lastPressed !== pressed;
    if (isForOther || screen?.isFocused() === false) return;
    lastPressed = pressed;
    playFeedback(sound, enableHaptic);
    if (!onPress || (once && pressed.current)) return;
    pressed.current = true;
    onPress(event);
  };
}

/** The base of every control: it clicks and taps. How a pressed control looks is up to its content. */
export function SoundTouchable({
  sound,
  once,
  enableHaptic,
  usePanGesture,
  onPress,
  children,
  ...props
}: SoundTouchableProps) {
  const handlePress = usePressFeedback(onPress, { sound, once, enableHaptic });
  const Base = (usePanGesture ? GesturePressable : Pressable) as typeof Pressable;
  return (
    <Base role="button" android_disableSound onPress={handlePress} {...props}>
      <FingerReach />
      {children}
    </Base>
  );
}
