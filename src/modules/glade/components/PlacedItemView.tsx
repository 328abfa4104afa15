import { memo, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { OWN_LAYER } from '#/platform/ownLayer';
import { useDrag } from '#/shared/games/useDrag';
import { usePressDown } from '#/shared/hooks/usePressDown';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import type { PlacedItem } from '../GladeContent';
import { type GladeItem, PICTURES } from '../glades';
import { useGladeWords } from '../gladeWords';
import { getRandom, type Stage } from './gladeSizes';

interface Props {
  /** The item as it was when this view was made. Later changes are kept here, in `last`, and told by `onChange`. */
  placed: PlacedItem;
  item: GladeItem;
  stage: Stage;
  isSelected: boolean;
  /** Gives the item's new `zIndex`, if it gets one. */
  onTake: (id: PlacedItem['id'], isAlone: boolean) => number | undefined;
  onChange: (placed: PlacedItem) => void;
  /** Tells whether the item was removed. */
  onThrowAway: (id: PlacedItem['id']) => boolean;
}

/** One toy in the glade. Under a finger only shared values move it: nothing is drawn anew. */
export const PlacedItemView = memo(function PlacedItemView({ placed, item, stage, isSelected, ...events }: Props) {
  const { unit, offset, isItemHeld, binState, binCorner, screenWidth, width: stageWidth } = stage;
  const [width, height] = [item.width * unit, item.height * unit];
  const [zIndex, setZIndex] = useState(placed.zIndex);
  const last = useRef(placed);
  const x = useSharedValue(placed.x * unit);
  const y = useSharedValue(placed.y * unit);
  const mirrored = useSharedValue(placed.reverted ? 1 : 0);
  const lift = useSharedValue(0);
  const speed = useSharedValue(0);
  const breath = useSharedValue(0);
  const bounce = useBounce(isSelected);
  const say = useGladeWords();

  const change = (fields: Partial<PlacedItem>) => {
    last.current = { ...last.current, ...fields };
    events.onChange(last.current);
  };
  const take = (isAlone: boolean) => {
    const top = events.onTake(placed.id, isAlone);
    if (top === undefined) return;
    last.current = { ...last.current, zIndex: top };
    setZIndex(top);
  };
  const drop = (left: number, top: number, isOverBin: boolean) => {
    if (isOverBin && events.onThrowAway(placed.id)) return;
    change({ x: left / unit, y: top / unit });
  };
  const turnAround = usePressDown(() => {
    const reverted = !last.current.reverted;
    mirrored.set(withTiming(reverted ? 1 : 0, { duration: 100 }));
    change({ reverted });
  });

  const { gesture, isHeld } = useDrag({
    x,
    y,
    onStart: () => {
      'worklet';
      scheduleOnRN(take, !isItemHeld.get());
      isItemHeld.set(true);
      cancelAnimation(offset);
      breath.set(withTiming(0, { duration: 300 }));
    },
    onMove: ({ fingerX, fingerY }) => {
      'worklet';
      if (lift.get() === 0) lift.set(withTiming(1, { duration: 200 }));
      const overBin = fingerX >= binCorner.x && fingerY <= binCorner.y ? 1 : 0;
      if (binState.get() !== overBin) binState.set(withTiming(overBin, { duration: 50 }));
      pullAtEdge(x, width, offset, speed, screenWidth, stageWidth);
    },
    onDrop: drag => {
      'worklet';
      isItemHeld.set(false);
      cancelAnimation(x);
      cancelAnimation(offset);
      speed.set(0);
      lift.set(withSpring(0, { stiffness: 500, damping: 10, mass: 1 }));
      binState.set(withTiming(0, { duration: 50 }));
      scheduleOnRN(drop, drag.x, drag.y, drag.fingerX >= binCorner.x && drag.fingerY <= binCorner.y);
      return drag;
    },
  });
  useBreathing(breath, item.breathes, isHeld);

  const moving = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }, { translateY: y.get() }] }));
  // Big things bounce as visibly as small ones.
  const bounceSize = { wider: Math.max(4, 0.07 * item.width), lower: Math.max(7, 0.12 * item.height) };
  // While it breathes or bounces, it stays on the ground. While it's lifted, it grows and rises a little.
  const living = useAnimatedStyle(() => {
    const wider = (2 * breath.get() + bounceSize.wider * bounce.get() + 10 * lift.get()) * unit;
    const lower = (3 * breath.get() + bounceSize.lower * bounce.get() - 10 * lift.get()) * unit;
    return {
      transform: [
        { translateY: lower / 2 + 2 * lift.get() * unit },
        { scaleX: (1 + wider / width) * (1 - 2 * mirrored.get()) },
        { scaleY: 1 - lower / height },
      ],
    };
  });

  return (
    <Animated.View pointerEvents="box-none" style={[styles.place, OWN_LAYER, { width, height, zIndex }, moving]}>
      <GestureDetector gesture={gesture}>
        <Animated.View role="img" accessibilityLabel={say(item.name)} style={[styles.whole, living]}>
          <ZImage source={item.image} resizeMode="stretch" style={styles.whole} />
        </Animated.View>
      </GestureDetector>
      {isSelected && (
        <View pointerEvents="box-none" style={styles.above}>
          <SoundTouchable {...turnAround} usePanGesture accessibilityLabel={say('turnAround')} style={styles.button}>
            <ZImage source={PICTURES.revert} style={styles.turn} />
          </SoundTouchable>
        </View>
      )}
    </Animated.View>
  );
});

/**
 * `EDGE`: points from the screen's edge at which a held item begins to pull the glade. The speeds are in points a
 * second.
 */
const EDGE = 20;
const SPEED_STEP = 60;
const TOP_SPEED = 600;

/**
 * Moves the glade below an item that is held at the screen's edge. Each move of the finger there makes the glade
 * faster.
 */
function pullAtEdge(
  x: SharedValue<number>,
  width: number,
  offset: SharedValue<number>,
  speed: SharedValue<number>,
  screenWidth: number,
  stageWidth: number,
): void {
  'worklet';
  cancelAnimation(offset);
  const left = x.get() + offset.get();
  let end = offset.get();
  if (left < EDGE) end = 0;
  else if (left + width >= screenWidth - EDGE) end = screenWidth - stageWidth;
  const way = end - offset.get();
  if (way === 0) {
    speed.set(0);
    return;
  }
  speed.set(Math.min(speed.get() + SPEED_STEP, TOP_SPEED));
  const even = { duration: (1000 * Math.abs(way)) / speed.get(), easing: Easing.linear };
  offset.set(withTiming(end, even));
  x.set(withTiming(x.get() - way, even));
}

/** Moves `breath` from 0 to 1 and back now and then, for each item at intervals of its own. */
function useBreathing(breath: SharedValue<number>, isAlive: boolean, isHeld: SharedValue<boolean>): void {
  useEffect(() => {
    if (!isAlive) return;
    const breathe = () => {
      if (isHeld.get()) return;
      const [up, down] = [1, 0].map(value => withTiming(value, { duration: 1000 }));
      breath.set(withDelay(100, withSequence(up, withDelay(200, down))));
    };
    const timer = setInterval(breathe, getRandom(5000, 20000));
    return () => clearInterval(timer);
  }, [isAlive, isHeld, breath]);
}

/** Lets an item bounce that was just placed. It's the only one that is selected when its view is made. */
function useBounce(isSelected: boolean): SharedValue<number> {
  const bounce = useSharedValue(0);
  const [isNew] = useState(isSelected);
  useEffect(() => {
    const land = withSpring(0, { stiffness: 400, damping: 8, mass: 1 });
    if (isNew) bounce.set(withSequence(withTiming(1, { duration: 100 }), land));
  }, [isNew, bounce]);
  return bounce;
}

const BUTTON = Math.max(44, moderateScale(40));

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, top: 0 },
  whole: { width: '100%', height: '100%' },
  above: { position: 'absolute', left: -BUTTON, right: -BUTTON, top: -BUTTON, alignItems: 'center' },
  button: { width: BUTTON, height: BUTTON, alignItems: 'center', justifyContent: 'center' },
  turn: { width: moderateScale(40), height: moderateScale(40) },
});
