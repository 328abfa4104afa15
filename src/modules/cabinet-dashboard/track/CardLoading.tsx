import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { OFFLINE_IMAGE } from '#/shared/catalogue/localCardImages';
import { FileView } from '#/shared/FileView';
import { roomScale } from '#/shared/scaling';
import { useInternetReachable } from '#/shell/useInternetReachable';
import { CardFrame, OfflineVeil } from './CardFrame';

/**
 * The stripe waits a second and sweeps over the card. It moves without any script, which has enough to do while cards
 * load.
 */
const PAUSE = 1000;
const SWEEP = 400;
const placeAt = (x: number) => ({
  transform: [{ rotate: '30deg' }, { translateY: -100 }, { translateX: roomScale(x) }],
});
const SWEEPING = {
  animationName: { from: placeAt(-150), [`${(100 * PAUSE) / (PAUSE + SWEEP)}%`]: placeAt(-150), to: placeAt(200) },
  animationDuration: PAUSE + SWEEP,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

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
  return (
    <>
      <FileView file={OFFLINE_IMAGE} />
      <OfflineVeil />
    </>
  );
}

/** Covers a picture that is on its way. */
export function Shimmer() {
  return (
    <View style={styles.ground}>
      <Animated.View style={styles.stripe} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: roomScale(9) },
  ground: { position: 'absolute', inset: 0, overflow: 'hidden', backgroundColor: '#E5E8FE', pointerEvents: 'none' },
  stripe: { ...SWEEPING, width: roomScale(78), height: roomScale(300), backgroundColor: '#DDE1FF' },
  name: {
    alignSelf: 'center',
    width: roomScale(94),
    height: roomScale(12),
    borderRadius: roomScale(6),
    backgroundColor: '#E5E8FE',
  },
});
