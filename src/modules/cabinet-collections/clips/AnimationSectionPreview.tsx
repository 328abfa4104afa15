import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { SNAP_ITEM, SNAP_LIST } from '#/platform/scrollSnap';
import { moderateScale, SPACING } from '#/shared/scaling';
import type { CollectionsScreenProps } from '../CollectionsStack';
import { CARD_WIDTH, ClipCard } from './ClipCard';
import { ClipsPage } from './ClipsPage';
import { useClipSections } from './useClipSections';

/** So many cards on each side of the nearest one are drawn. The places of the others stay empty. */
const NEIGHBOURS = 2;

/** The clips of a section that the child has won, in a row to swipe through. The one in the middle plays. */
export function AnimationSectionPreview({ route }: CollectionsScreenProps<'GifsPreview'>) {
  const { sectionId, clipId } = route.params;
  const { sections } = useClipSections();
  const clips = sections?.find(({ id }) => id === sectionId)?.clips.filter(({ opened }) => opened) ?? [];
  const [start] = useState(() =>
    Math.max(
      0,
      clips.findIndex(({ id }) => Number(id) === clipId),
    ),
  );
  const list = useRef<Animated.ScrollView>(null);
  const position = useSharedValue(start);
  const { width } = useWindowDimensions();
  const { nearest, playing } = useSettledCard(position, start);

  const handleScroll = useAnimatedScrollHandler(event => {
    position.set(event.contentOffset.x / CARD_WIDTH);
  });
  const isPlaced = useRef(false);
  const begin = () => {
    if (isPlaced.current) return;
    isPlaced.current = true;
    list.current?.scrollTo({ x: start * CARD_WIDTH, animated: false });
  };

  return (
    <ClipsPage>
      <Animated.ScrollView
        ref={list}
        horizontal
        bounces={false}
        decelerationRate="fast"
        snapToInterval={CARD_WIDTH}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        onContentSizeChange={begin}
        style={SNAP_LIST}
        contentContainerStyle={[styles.row, { paddingHorizontal: (width - CARD_WIDTH) / 2 }]}
      >
        {clips.map((clip, index) => (
          <View key={clip.id} style={[styles.slot, SNAP_ITEM]}>
            {Math.abs(index - nearest) <= NEIGHBOURS && (
              <ClipCard clip={clip} index={index} position={position} isPlaying={index === playing} />
            )}
          </View>
        ))}
      </Animated.ScrollView>
    </ClipsPage>
  );
}

/** A card counts as in the middle when it is no farther off than this part of its width. */
const MIDDLE = 0.2;
/** Milliseconds for which a card has to be in the middle before it plays. */
const STILL = 150;

function useSettledCard(position: SharedValue<number>, start: number) {
  const [nearest, setNearest] = useState(start);
  const [isMiddle, setIsMiddle] = useState(true);
  const [playing, setPlaying] = useState<number>();

  useAnimatedReaction(
    () => Math.round(position.get()),
    (now, last) => {
      if (last !== null && now !== last) scheduleOnRN(setNearest, now);
    },
  );
  useAnimatedReaction(
    () => Math.abs(position.get() - Math.round(position.get())) < MIDDLE,
    (now, last) => {
      if (last !== null && now !== last) scheduleOnRN(setIsMiddle, now);
    },
  );
  useEffect(() => {
    const timer = setTimeout(setPlaying, isMiddle ? STILL : 0, isMiddle ? nearest : undefined);
    return () => clearTimeout(timer);
  }, [nearest, isMiddle]);
  return { nearest, playing };
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', paddingTop: moderateScale(SPACING.medium) },
  slot: { width: CARD_WIDTH, height: moderateScale(260), alignItems: 'center', justifyContent: 'center' },
});
