import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { pickOfflineImage } from '#/shared/catalogue/localCardImages';
import { FileView } from '#/shared/FileView';
import { roomScale } from '#/shared/scaling';
import { useInternetReachable } from '#/shell/useInternetReachable';
import { CardFrame, OfflineVeil } from './CardFrame';

const START = roomScale(-150);
const END = roomScale(200);
const PAUSE = 1000;
const SWEEP = 400;

/** Stands in for a card that isn't there yet. */
export function CardLoading({ style }: { style?: StyleProp<ViewStyle> }) {
  const isOnline = useInternetReachable();
  return (
    <CardFrame
      style={[styles.card, style]}
      picture={isOnline ? <Shimmer /> : <OfflinePicture />}
      footer={<View style={styles.name} />}
    />
  );
}

function OfflinePicture() {
  const [picture] = useState(pickOfflineImage);
  return (
    <>
      <FileView file={picture} />
      <OfflineVeil />
    </>
  );
}

/** Covers a picture that is on its way. */
export function Shimmer() {
  const sweep = useSharedValue(0);
  useEffect(() => {
    sweep.set(withRepeat(withDelay(PAUSE, withTiming(1, { duration: SWEEP, easing: Easing.linear })), -1));
    return () => cancelAnimation(sweep);
  }, [sweep]);
  const stripe = useAnimatedStyle(() => ({
    transform: [
      { rotate: '30deg' },
      { translateY: -100 },
      { translateX: interpolate(sweep.get(), [0, 1], [START, END]) },
    ],
  }));
  return (
    <View style={styles.ground}>
      <Animated.View style={[styles.stripe, stripe]} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: roomScale(9) },
  ground: { position: 'absolute', inset: 0, overflow: 'hidden', backgroundColor: '#E5E8FE', pointerEvents: 'none' },
  stripe: { width: roomScale(78), height: roomScale(300), backgroundColor: '#DDE1FF' },
  name: {
    alignSelf: 'center',
    width: roomScale(94),
    height: roomScale(12),
    borderRadius: roomScale(6),
    backgroundColor: '#E5E8FE',
  },
});
