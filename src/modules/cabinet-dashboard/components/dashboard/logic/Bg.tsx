import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { LogicBgService } from '#/core/training/trackBackgrounds';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import type { TrackItem } from '../../../logic/trackItems';
import { COLORS } from './stripeColors';
import { cutStripes, TRANSITIONS } from './trackStripes';

interface Props {
  items: readonly TrackItem[];
  getWidth: (item: TrackItem) => number;
  scrollX: SharedValue<number>;
  /** Where the first item begins. */
  offset: number;
  tl: number;
  complexity: number;
}

/** How far the first and last colours reach beyond the cards. */
const RUN_OUT = moderateScale(500);

/** Stripes of colour that move with the track: every exercise has its own. */
export function Bg({ items, getWidth, scrollX, offset, tl, complexity }: Props) {
  // Read once, so that the colours stay where they are when the child finishes an exercise. The next visit begins one
  // colour further.
  const [firstColor] = useState(() => LogicBgService.getInitialBg(tl, complexity));
  const { width: screenWidth } = useWindowDimensions();
  const pieces = cutStripes(items, firstColor, getWidth, screenWidth);
  const move = useAnimatedStyle(() => ({ transform: [{ translateX: -scrollX.get() }] }));

  return (
    <View style={styles.window}>
      <Animated.View style={[styles.row, { left: offset - RUN_OUT }, move]}>
        <View style={[styles.piece, { width: RUN_OUT, backgroundColor: COLORS[firstColor] }]} />
        {pieces.map(({ kind, color, width }, index) => {
          const key = `${index}-${kind}`;
          if (kind === 'stripe') {
            return <View key={key} style={[styles.piece, { width: width + 2, backgroundColor: COLORS[color] }]} />;
          }
          const next = COLORS[(color + 1) % COLORS.length];
          return (
            <View key={key} style={[styles.piece, { width: width + 2, backgroundColor: next }]}>
              <ZImage source={TRANSITIONS[color]} resizeMode="stretch" style={styles.whole} />
            </View>
          );
        })}
        <View style={[styles.piece, { width: RUN_OUT, backgroundColor: COLORS[pieces[pieces.length - 1].color] }]} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Cuts off the wide row. Otherwise the whole screen could be scrolled in browsers.
  window: { position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none' },
  row: { position: 'absolute', top: 0, bottom: 0, flexDirection: 'row' },
  // Neighbours overlap by a point, so that no seam shows between them.
  piece: { height: '100%', marginHorizontal: -1 },
  whole: { width: '100%', height: '100%' },
});
