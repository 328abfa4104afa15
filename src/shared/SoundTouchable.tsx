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

/** What every press answers with. Local web pages have it played for theirs. */
export function playFeedback(sound = CLICK, withTap = true): void {
  if (areSoundsWanted()) SoundService.playSound(sound.groupName, sound.soundName);
  if (withTap) tapLightly();
}

/** Belongs to the control that was pressed last. */
let lastPressed: object | undefined;

/**
 * Click and light tap of every press, then the handler. The second of two quick taps was meant for the control that has
 * just gone: what has come to lie below the finger doesn't hear it. Nor does a screen that another finger has left in
 * the same moment: two hands on two games open one of them.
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

/** The pressable under every control: it clicks and taps, and leaves the pressed look to its content. */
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
