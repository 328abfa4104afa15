/*
 * Draws a switch that is ruled from outside and keeps nothing but the knob's animated offset.
 * Colours and mark change in the same render as `isActive`, while an effect slides the knob to its
 * new end. A press moves nothing by itself: it goes to the owner, and the answer comes back
 * through the props.
 */
import { useEffect } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { LIGHT_GREEN } from './colors';

import { usePressDown } from './hooks/usePressDown';
import { SoundTouchable } from './SoundTouchable';
import { moderateScale, SPACING } from './scaling';
import { ZImage } from './ZImage';

interface TrackColors {
  borderColor: ColorValue;
  backgroundColor: ColorValue;
}

export interface ZSwitcherProps {
  isActive: boolean;
  /** Called with the opposite of `isActive`; the switch moves when the new value comes back. */
  onChange: (isActive: boolean) => void;
  style?: StyleProp<ViewStyle>;
  activeBackground?: TrackColors;
  inactiveBackground?: TrackColors;
  /** What it switches: it has no text of its own. */
  accessibilityLabel?: string;
  testID?: string;
}

const TRACK = moderateScale(SPACING.xhuge);
const KNOB = moderateScale(SPACING.big);
/**
 * The knob is raised by this much, so that it also covers the track's top border: `top` counts
 * from inside the border.
 */
const EDGE = moderateScale(4);

export function ZSwitcher({
  isActive,
  onChange,
  style,
  activeBackground = { borderColor: '#2E9948', backgroundColor: LIGHT_GREEN },
  inactiveBackground = { borderColor: '#7E5CE5', backgroundColor: '#8E6DF2' },
  ...labels
}: ZSwitcherProps) {
  // The way to the right end is the track less the knob: 50 and 30 would give 20.
  const target = isActive ? TRACK - KNOB : 0;
  // Starts at the target, so a switch that is on from the beginning doesn't slide at mount.
  const offset = useSharedValue(target);
  useEffect(() => {
    // The slide begins at the current offset. If the value changes halfway, the knob turns round
    // where it is.
    offset.set(withTiming(target, { duration: 150, easing: Easing.linear }));
    // Stops a running slide before the next one starts and when the switch goes away.
    return () => cancelAnimation(offset);
  }, [offset, target]);

  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  const press = usePressDown(() => onChange(!isActive));
  const { borderColor, backgroundColor } = isActive ? activeBackground : inactiveBackground;

  return (
    <SoundTouchable
      {...labels}
      role="switch"
      aria-checked={isActive}
      style={[style, styles.track, { borderTopColor: borderColor, backgroundColor }]}
      {...press}
    >
      <Animated.View style={[styles.knob, slide]}>
        <ZImage
          source={isActive ? require('./images/check-18@opt.png') : require('./images/cross-18@opt.png')}
          style={styles.mark}
        />
      </Animated.View>
    </SoundTouchable>
  );
}

const styles = StyleSheet.create({
  track: { width: TRACK, height: moderateScale(30), borderTopWidth: EDGE, borderRadius: moderateScale(12) },
  knob: {
    position: 'absolute',
    top: -EDGE,
    width: KNOB,
    height: KNOB,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: EDGE,
    borderBottomColor: '#ccc',
    borderRadius: moderateScale(12),
    backgroundColor: '#fff',
  },
  mark: { width: moderateScale(SPACING.regular), height: moderateScale(SPACING.regular) },
});
