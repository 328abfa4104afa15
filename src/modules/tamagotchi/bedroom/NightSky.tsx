/*
 * Draws the view from the bedroom window: a still sky and moon, stars that twinkle and clouds that
 * drift by. It takes no props and no touches; the motion comes from pulse and turn values that
 * animated styles read. The window clips what sticks out, which the strip of clouds needs, as it
 * is twice as wide as the screen.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useEndlessTurn } from '#/shared/hooks/useEndlessTurn';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { usePulse } from '../parts/usePulse';
import { PICTURES } from '../petPack';

interface Star {
  place: ViewStyle;
  color: string;
  size: number;
}

/**
 * size doubles as the React key, so two stars can't share one.
 */
const STARS: Star[] = [
  { place: { left: '25%', top: '5%' }, color: '#6773D8', size: 4 },
  { place: { right: '35%', top: '7%' }, color: '#FFEE57', size: 5 },
  { place: { left: '20%', top: '12%' }, color: '#FF8267', size: 8 },
  { place: { left: '50%', top: '18%' }, color: '#6773D8', size: 6 },
];

/**
 * Gives no left or right, as Clouds sets those for each picture.
 */
const cloud = (width: number, height: number, top: number): ViewStyle => ({
  position: 'absolute',
  width: moderateScale(width),
  height: moderateScale(height),
  top: moderateScale(top),
});

/** What is seen through the bedroom's window. */
export function NightSky() {
  return (
    <View aria-hidden pointerEvents="none" style={styles.window}>
      <ZImage source={PICTURES['stars-bg']} style={styles.sky} />
      <ZImage source={PICTURES.moon} style={styles.moon} />
      {STARS.map(star => (
        <TwinklingStar key={star.size} {...star} />
      ))}
      <Clouds />
    </View>
  );
}

function TwinklingStar({ place, color, size }: Star) {
  // Picked once per star and kept in state, so that a render doesn't change it. The different
  // delays of up to 2 s keep the stars from twinkling in step.
  const [delay] = useState(() => Math.random() * 2000);
  const pulse = usePulse(5000, true, delay);
  const shining = useAnimatedStyle(() => ({ opacity: 0.5 * pulse.get() }));
  // Shapes both the star and its halo. A star of size 4 gets a halo of 10, which shows 3 on each
  // side.
  const round = (diameter: number): ViewStyle => ({
    width: moderateScale(diameter),
    height: moderateScale(diameter),
    borderRadius: moderateScale(diameter / 2),
    backgroundColor: color,
  });
  return (
    <View style={[styles.star, place]}>
      <View style={round(size)} />
      <Animated.View style={[styles.halo, round(size + 6), shining]} />
    </View>
  );
}

/** Two equal skies side by side: when the first has drifted away, the second stands in its place. */
function Clouds() {
  const { width } = useWindowDimensions();
  const way = useEndlessTurn(60_000);
  // At way 0.5 the clouds on a screen 400 wide have drifted 200 to the left. At 1 the second panel
  // stands where the first began, so starting over at 0 isn't seen, as long as both panels hold
  // the same clouds in the same places.
  const drifting = useAnimatedStyle(() => ({ transform: [{ translateX: -width * way.get() }] }));

  return (
    <Animated.View style={[styles.clouds, { width: width * 2 }, drifting]}>
      {[0, 1].map(panel => (
        <View key={panel} style={{ width }}>
          <ZImage source={PICTURES['cloud-1']} style={[styles.first, { left: moderateScale(300) }]} />
          <ZImage source={PICTURES['cloud-2']} style={[styles.second, { left: moderateScale(20) }]} />
          <ZImage source={PICTURES['cloud-3']} style={[styles.third, { left: '50%' }]} />
          <ZImage source={PICTURES['cloud-4']} style={[styles.fourth, { right: '15%' }]} />
        </View>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  sky: { position: 'absolute', width: '100%', height: '100%' },
  moon: { position: 'absolute', top: '5%', right: '25%', width: moderateScale(24), height: moderateScale(28) },
  star: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  halo: { position: 'absolute' },
  clouds: { position: 'absolute', top: 0, left: 0, flexDirection: 'row' },
  first: cloud(26, 12, 60) as object,
  second: cloud(52, 20, 30) as object,
  third: cloud(60, 30, 80) as object,
  fourth: cloud(50, 20, 10) as object,
});
