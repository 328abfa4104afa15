/*
 * Shows a bubble beside its anchor and keeps it mounted until it has faded out. `show` is the
 * wish, `isPresent` says whether the bubble is in the tree: rendering turns it on, a timer turns
 * it off after the fade. Two tables give the place for a direction, two shared values give the
 * movement.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { moderateScale, SPACING } from './scaling';

export type TooltipDirection = 'top-left' | 'top-right' | 'bottom-left' | 'bottom-right' | 'right-center';

export interface ZTooltipProps {
  /** Where the bubble lies and to which side it grows. */
  direction: TooltipDirection;
  /** The anchor. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  content?: ReactNode;
  width?: DimensionValue;
  tooltipStyle?: StyleProp<ViewStyle>;
  show: boolean;
  /** Called when the bubble has disappeared. */
  onAnimationEnd?: () => void;
}

const TIME = 250;
const SLIDE = moderateScale(SPACING.small);
const GAP = moderateScale(SPACING.tiny);

/**
 * The wrapper is a row, so `justifyContent` moves the anchor to the end at which `PLACES` pins the
 * bubble: for the `left` directions that is the right end.
 */
const WRAPPERS: Record<TooltipDirection, ViewStyle> = {
  'top-left': { justifyContent: 'flex-end' },
  'top-right': { justifyContent: 'flex-start' },
  'bottom-left': { justifyContent: 'flex-end' },
  'bottom-right': { justifyContent: 'flex-start' },
  'right-center': { alignItems: 'flex-start' },
};
/**
 * `bottom: '100%'` sets the bubble's lower edge on the wrapper's upper edge. With `right: 0` a
 * wider bubble grows to the left, with `left: 0` to the right.
 */
const PLACES: Record<TooltipDirection, ViewStyle> = {
  'top-left': { bottom: '100%', right: 0, marginBottom: GAP },
  'top-right': { bottom: '100%', left: 0, marginBottom: GAP },
  'bottom-left': { top: '100%', right: 0, marginTop: GAP },
  'bottom-right': { top: '100%', left: 0, marginTop: GAP },
  'right-center': { left: '100%', top: 0 },
};

/** A small bubble beside its anchor. */
export function ZTooltip({
  direction,
  children,
  style,
  content,
  width,
  tooltipStyle,
  show,
  onAnimationEnd,
}: ZTooltipProps) {
  const [isPresent, setPresent] = useState(show);
  // Starts at 0 even if `show` is true at mount, so that the first appearance is animated too.
  const opacity = useSharedValue(0);
  const slide = useSharedValue(SLIDE);
  // As an effect event it calls the newest `onAnimationEnd` without being a dependency. A callback
  // that is new in each render therefore doesn't restart the animation and the timer.
  const finishHide = useEffectEvent(() => {
    setPresent(false);
    onAnimationEnd?.();
  });

  // Set while rendering, so the bubble is in the tree before the effect starts the fade. The
  // second condition keeps this from looping.
  if (show && !isPresent) setPresent(true);

  useEffect(() => {
    opacity.set(withTiming(show ? 1 : 0, { duration: TIME }));
    slide.set(withTiming(show ? 1 : SLIDE, { duration: TIME }));
    if (show) return;
    // Lasts as long as the fade. If `show` comes back after 100 of the 250 ms, the cleanup clears
    // the timer and the bubble stays mounted.
    const timer = setTimeout(finishHide, TIME);
    return () => clearTimeout(timer);
  }, [show, opacity, slide]);

  const isRising = direction === 'top-left';
  const appear = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: isRising ? [{ translateY: slide.get() }] : [{ translateX: -slide.get() }],
  }));

  return (
    <View style={[styles.wrapper, WRAPPERS[direction], style]}>
      {children}
      {isPresent && (
        <Animated.View
          accessibilityLiveRegion="polite"
          needsOffscreenAlphaCompositing
          style={[styles.layer, PLACES[direction], appear]}
        >
          <View style={[styles.bubble, { width }, tooltipStyle]}>{content}</View>
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { flexDirection: 'row' },
  layer: { position: 'absolute', zIndex: 1, pointerEvents: 'none' },
  bubble: {
    padding: moderateScale(SPACING.small),
    borderRadius: moderateScale(12),
    borderWidth: moderateScale(2),
    borderColor: '#A98CFF',
    backgroundColor: '#463699',
    boxShadow: '0 2px 3.84px rgba(0, 0, 0, 0.25)',
  },
});
