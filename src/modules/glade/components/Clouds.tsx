/*
 * Slides a strip of two screens to the left, with the same clouds in both halves. At the end of a
 * turn the second half stands exactly where the first one began, so the jump back to the start
 * can't be seen.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { OWN_LAYER } from '#/platform/ownLayer';
import { useEndlessTurn } from '#/shared/hooks/useEndlessTurn';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { PICTURES } from '../glades';

/**
 * Each row holds the picture's name, width, height, top and left. The left is a percentage of one
 * half, so 34% of a screen 800 wide is 272. `as const` keeps the names literal, so that they can
 * index PICTURES.
 */
const CLOUDS = [
  ['cloud-1', 49, 21, 44, '2.6%'],
  ['cloud-2', 57, 22, 14, '34%'],
  ['cloud-3', 41, 18, 55, '53.4%'],
  ['cloud-4', 72, 28, 14, '81%'],
] as const;

/** Clouds that drift by one screen every half minute. Two equal halves follow each other, so that no seam is seen. */
export function Clouds({ width }: { width: number }) {
  const drift = useEndlessTurn(30_000);
  const drifting = useAnimatedStyle(() => ({ transform: [{ translateX: -width * drift.get() }] }));

  return (
    <Animated.View aria-hidden pointerEvents="none" style={[styles.sky, OWN_LAYER, { width: 2 * width }, drifting]}>
      {[0, 1].map(half => (
        <View key={half} style={{ width }}>
          {CLOUDS.map(([name, cloudWidth, cloudHeight, top, left]) => (
            <ZImage
              key={name}
              source={PICTURES[name]}
              style={{
                position: 'absolute',
                width: moderateScale(cloudWidth),
                height: moderateScale(cloudHeight),
                top: moderateScale(top),
                left,
              }}
            />
          ))}
        </View>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  sky: { position: 'absolute', top: moderateScale(18), left: 0, flexDirection: 'row' },
});
