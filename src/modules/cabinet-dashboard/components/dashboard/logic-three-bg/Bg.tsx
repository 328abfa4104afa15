import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { moderateScale, roomScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import type { TrackItem } from '../../../logic/trackItems';
import { getFirstWorld, type LandPiece, layOutWorlds, TRANSITIONS, WORLDS } from './worlds';

interface Props {
  items: readonly TrackItem[];
  scrollX: SharedValue<number>;
  /** Where the first item begins. */
  offset: number;
  tl: number;
  complexity: number;
}

export const CARD_SLOT = roomScale(234);
export const SEPARATOR_WIDTH = Math.round(roomScale(294));

/** The landscape that moves with the track. */
export function Bg({ items, scrollX, offset, tl, complexity }: Props) {
  // Read once, so that the worlds stay where they are when the child finishes an exercise. The next visit begins one
  // world further.
  const [first] = useState(() => getFirstWorld(tl, complexity));
  const move = useAnimatedStyle(() => ({ transform: [{ translateX: -scrollX.get() }] }));
  const pieces: LandPiece[] = [{ world: first, cards: 2 }, ...layOutWorlds(items, first)];
  return (
    <View style={styles.window}>
      <Animated.View style={[styles.row, { left: offset - 2 * CARD_SLOT }, move]}>
        {pieces.map((piece, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place
          <Land key={place} {...piece} />
        ))}
      </Animated.View>
    </View>
  );
}

function Land({ world, cards }: LandPiece) {
  const isWay = cards === 0;
  const { top, bottom } = isWay
    ? TRANSITIONS[world]
    : { top: WORLDS[world].top[cards - 1], bottom: WORLDS[world].bottom[cards - 1] };
  // Neighbours overlap by a point, so that no seam shows between them.
  const width = (isWay ? SEPARATOR_WIDTH : cards * CARD_SLOT) + 2;
  return (
    <View style={[styles.land, { width, backgroundColor: isWay ? undefined : WORLDS[world].color }]}>
      <ZImage source={top} resizeMode="stretch" style={styles.top} />
      <ZImage source={bottom} resizeMode="stretch" style={styles.bottom} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Cuts off the wide row. Otherwise the whole screen could be scrolled in browsers.
  window: { position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none' },
  row: { position: 'absolute', top: 0, bottom: 0, flexDirection: 'row' },
  land: { height: '100%', marginHorizontal: -1, overflow: 'hidden' },
  // The pictures are a little wider than their land. Otherwise its colour would show at the edges.
  top: { position: 'absolute', top: 0, left: -2, right: -2, height: moderateScale(642) },
  bottom: { position: 'absolute', bottom: 0, left: -2, right: -2, height: moderateScale(90) },
});
