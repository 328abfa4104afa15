/*
 * Sends one large picture of hearts from below the screen to above it in 2.5 seconds, then calls
 * `onGone` so that the parent can remove it. The rise starts on mount and isn't repeated.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { PICTURES } from '../petPack';

const SIZE = { width: moderateScale(640), height: moderateScale(410) };

/** A swarm of hearts that rises once over the whole screen. */
export function Hearts({ onGone }: { onGone: () => void }) {
  const { height } = useWindowDimensions();
  const rise = useSharedValue(0);
  // Calls the latest `onGone` without being a dependency of the effect, so a new callback from the
  // parent doesn't start the rise anew.
  const tellGone = useEffectEvent(() => onGone());

  useEffect(() => {
    const leave = () => tellGone();
    rise.set(
      withTiming(1, { duration: 2500, easing: Easing.linear }, isFinished => {
        // A rise cancelled by unmounting ends with `isFinished` false and reports nothing.
        if (isFinished) scheduleOnRN(leave);
      }),
    );
    return () => cancelAnimation(rise);
  }, [rise]);

  // The picture starts just below the bottom edge, so it must travel its own height on top of the
  // window's to leave at the top.
  const way = height + SIZE.height;
  const rising = useAnimatedStyle(() => ({ transform: [{ translateY: -way * rise.get() }] }));
  return (
    <Animated.View testID="hearts" aria-hidden pointerEvents="none" style={[styles.hearts, rising]}>
      <ZImage source={PICTURES.hearts} style={SIZE} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  hearts: { position: 'absolute', bottom: -SIZE.height, alignSelf: 'center', zIndex: 100 },
});
