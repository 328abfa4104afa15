import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDecay,
  withTiming,
} from 'react-native-reanimated';
import { OWN_LAYER } from '#/platform/ownLayer';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import type { GladeContent, PlacedItem } from '../GladeContent';
import type { Glade, GladeItem } from '../glades';
import { Bin, getBinCorner } from './Bin';
import { Clouds } from './Clouds';
import { CARD_HEIGHT, getRandom, type Stage } from './gladeSizes';
import { ItemStrip } from './ItemStrip';
import { Place } from './Place';
import { PlacedItemView } from './PlacedItemView';

/** A glade that was pushed loses a twentieth of its speed in each sixtieth of a second. */
const DECELERATION = 0.9692;

interface Props {
  glade: Glade;
  items: readonly GladeItem[];
  content: GladeContent;
  width: number;
  height: number;
  /** Whether everything is drawn and can be seen. */
  isReady: boolean;
}

/** The glade with everything that moves in it. */
export function GladeView({ glade, items, content, width, height, isReady }: Props) {
  const { right } = useSafeArea();
  const unit = height / glade.height;
  const first = width - glade.width * unit;
  const offset = useSharedValue(first);
  const isItemHeld = useSharedValue(false);
  const isPanned = useSharedValue(false);
  const binState = useSharedValue(0);
  const deletion = useSharedValue(0);
  const hidden = useSharedValue(0);
  const stage = useMemo<Stage>(
    () => ({
      ...{ unit, offset, isItemHeld, binState, screenWidth: width },
      width: glade.width * unit,
      binCorner: getBinCorner(width, right),
    }),
    [glade, unit, offset, isItemHeld, binState, width, right],
  );

  const [placedItems, setPlacedItems] = useState(() => content.list());
  const [selectedId, setSelectedId] = useState<PlacedItem['id']>();
  const [isHidden, setHidden] = useState(false);
  const strip = useRef<ScrollView>(null);
  const wasTouched = useSharedValue(false);

  // Moves over the whole glade once, to show it, unless the child has begun to play.
  useEffect(() => {
    if (!isReady) return;
    const timer = setTimeout(() => {
      if (wasTouched.get()) return;
      offset.set(withTiming(0, { duration: 300 }));
      strip.current?.scrollTo({ x: 0, animated: true });
    }, 1000);
    return () => clearTimeout(timer);
  }, [isReady, offset, wasTouched]);

  const pan = Gesture.Pan()
    .maxPointers(1)
    .onBegin(() => {
      wasTouched.set(true);
      if (!isItemHeld.get()) cancelAnimation(offset);
    })
    .onStart(() => {
      // In browsers this gesture also starts when an item is dragged.
      isPanned.set(!isItemHeld.get());
    })
    .onChange(({ changeX }) => {
      if (isPanned.get()) offset.set(Math.max(first, Math.min(0, offset.get() + changeX)));
    })
    .onEnd(({ velocityX }) => {
      if (!isPanned.get()) return;
      offset.set(withDecay({ velocity: velocityX, deceleration: DECELERATION, clamp: [first, 0] }));
    });
  const moving = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  const fading = useAnimatedStyle(() => ({ opacity: 1 - deletion.get() }));

  const pick = useCallback(
    (item: GladeItem) => {
      wasTouched.set(true);
      // In the middle of what the child sees, each a little beside the last.
      const x = (width / 2 - offset.get()) / unit - item.width / 2 + getRandom(-width / 8, width / 8);
      const y = (height - CARD_HEIGHT) / 2 / unit - item.height / 2 + getRandom(-height / 8, height / 8);
      setSelectedId(content.place(item.id, x, y).id);
      setPlacedItems(content.list());
    },
    [content, width, height, unit, offset, wasTouched],
  );
  const take = useCallback(
    (id: PlacedItem['id'], isAlone: boolean) => {
      setSelectedId(id);
      // With another item held, this one keeps its place in the pile. A change of the pile makes iPhones remove the
      // other views for a moment, and so take the other item from its finger.
      return isAlone ? content.raise() : undefined;
    },
    [content],
  );
  const change = useCallback((placed: PlacedItem) => content.update(placed), [content]);
  const throwAway = useCallback(
    (id: PlacedItem['id']) => {
      // The bin is hidden together with the toys.
      if (hidden.get() > 0) return false;
      content.remove(id);
      setPlacedItems(content.list());
      return true;
    },
    [content, hidden],
  );

  return (
    <View style={styles.whole}>
      <Clouds width={width} />
      <GestureDetector gesture={pan}>
        <Animated.View testID="glade" style={[styles.ground, OWN_LAYER, { width: stage.width }, moving]}>
          <Place glade={glade} height={height} />
          <Animated.View testID="placed-items" pointerEvents="box-none" style={[styles.whole, fading]}>
            {placedItems.map(placed => (
              <PlacedItemView
                key={placed.id}
                placed={placed}
                item={items.find(({ id }) => id === placed.itemId)!}
                stage={stage}
                isSelected={placed.id === selectedId}
                onTake={take}
                onChange={change}
                onThrowAway={throwAway}
              />
            ))}
          </Animated.View>
        </Animated.View>
      </GestureDetector>
      <ItemStrip
        ref={strip}
        items={items}
        hidden={hidden}
        isHidden={isHidden}
        deletion={deletion}
        onPick={pick}
        onToggle={() => {
          setHidden(!isHidden);
          hidden.set(withTiming(isHidden ? 0 : 1, { duration: 200 }));
        }}
        onClear={() => {
          content.clear();
          setPlacedItems([]);
          isItemHeld.set(false);
        }}
      />
      <Bin state={binState} hidden={hidden} insetRight={right} />
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { position: 'absolute', inset: 0 },
  ground: { position: 'absolute', left: 0, top: 0, bottom: 0 },
});
