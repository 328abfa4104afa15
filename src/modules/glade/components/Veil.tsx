import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Spinner } from '#/shared/Spinner';
import type { Glade } from '../glades';
import { SKY } from './gladeSizes';
import { Place } from './Place';

/** Milliseconds in which everything behind the veil is drawn, and in which it then fades. */
const REST = 500;
const FADE = 200;

interface Props {
  glade: Glade;
  height: number;
  isLifted: boolean;
  onGone: () => void;
}

/** A picture of the empty glade that covers the real one until the toys are drawn. */
export function Veil({ glade, height, isLifted, onGone }: Props) {
  const opacity = useSharedValue(1);
  const end = useEffectEvent(onGone);
  useEffect(() => {
    if (!isLifted) return;
    const timers = [
      setTimeout(() => opacity.set(withTiming(0, { duration: FADE })), REST),
      setTimeout(() => end(), REST + FADE),
    ];
    return () => timers.forEach(clearTimeout);
  }, [isLifted, opacity]);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View style={[styles.veil, fading]}>
      <View style={styles.end}>
        <Place glade={glade} height={height} />
      </View>
      <Spinner size={28} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  veil: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', backgroundColor: SKY },
  end: { position: 'absolute', top: 0, right: 0 },
});
