/*
 * Lets water fall from a can for as long as a finger holds it, and meanwhile moves the parent's
 * value towards its end. The two are separate: an interval on the JS thread sends the drops, a
 * timing animation changes the value. Letting go stops both, and the next hold goes on from the
 * value reached. Without work the can still pours, but no value changes.
 */
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useDrag } from '#/shared/games/useDrag';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { HelpHand, swing } from '../parts/HelpHand';
import { PICTURES } from '../petPack';
import { usePetWords } from '../petWords';

interface WateringCanProps {
  /** The value that the water changes, and where it ends: water fills the tub or washes the foam away. */
  work?: { value: SharedValue<number>; until: 0 | 1 };
  needsHelp: boolean;
  onPour: (isPouring: boolean) => void;
  onDone: () => void;
}

/** How many milliseconds the child has to pour, with as many breaks as it likes. */
const WORK = 2100;
const FALL = 1500;
/**
 * Together with FALL this makes 11 groups, 0 to 10. A group gets its next turn after 11 * 150 =
 * 1650 ms, when its fall of 1500 ms is over.
 */
const DROPS_EVERY = 150;
/** As many drops as can be in the air at once. */
const DROPS = Array.from({ length: FALL / DROPS_EVERY + 1 }, (_, i) => i);

const REACH = moderateScale(48);
const ASIDE = swing({ x: moderateScale(24), y: 0 }, { x: moderateScale(72), y: 0 });

/** Pours while a finger holds the can, which can be moved a little to either side. */
export function WateringCan({ work, needsHelp, onPour, onDone }: WateringCanProps) {
  const say = usePetWords();
  const drops = useRef<(DropHandle | null)[]>([]);
  const pouring = useRef<ReturnType<typeof setInterval>>(undefined);
  // If the screen goes away while the can is held, the interval would otherwise run on.
  useEffect(() => () => clearInterval(pouring.current), []);

  const pour = () => {
    onPour(true);
    let count = 0;
    const letFall = () => {
      // Clamped just like the can in moving, so that the drops start below it: with a reach of 48,
      // a drag of 70 counts as 48.
      drops.current[count % DROPS.length]?.fall(Math.max(-REACH, Math.min(REACH, x.get())));
      count += 1;
    };
    clearInterval(pouring.current);
    pouring.current = setInterval(letFall, DROPS_EVERY);
    letFall();
    if (!work) return;
    const { value, until } = work;
    // The time shrinks with the work left, so the speed is the same after a break. From 0.4 to 1
    // it takes 0.6 * 2100 = 1260 ms.
    const duration = Math.abs(until - value.get()) * WORK;
    value.set(
      withTiming(until, { duration, easing: Easing.linear }, isFinished => {
        // A cancelled animation also gets here, with isFinished false, so letting go early doesn't
        // count as done.
        if (isFinished) scheduleOnRN(onDone);
      }),
    );
  };
  const rest = () => {
    clearInterval(pouring.current);
    if (work) cancelAnimation(work.value);
    onPour(false);
  };

  const { gesture, x } = useDrag({
    onStart: () => {
      'worklet';
      scheduleOnRN(pour);
    },
    onDrop: () => {
      'worklet';
      scheduleOnRN(rest);
      return undefined;
    },
  });
  const moving = useAnimatedStyle(() => ({
    transform: [{ translateX: Math.max(-REACH, Math.min(REACH, x.get())) }],
  }));

  return (
    <>
      {DROPS.map(drop => (
        <Drops
          key={drop}
          ref={handle => {
            drops.current[drop] = handle;
          }}
        />
      ))}
      <View pointerEvents="box-none" style={styles.place}>
        <GestureDetector gesture={gesture}>
          <Animated.View role="img" accessibilityLabel={say('wateringCan')} style={moving}>
            <ZImage source={PICTURES['watering-can']} style={styles.can} />
          </Animated.View>
        </GestureDetector>
      </View>
      {work && needsHelp && <HelpHand points="left-top" path={ASIDE} wait={2500} style={styles.hand} />}
    </>
  );
}

interface DropHandle {
  fall(from: number): void;
}

/** Some drops that fall together. They fall straight down, also when the can is moved meanwhile. */
function Drops({ ref }: { ref: Ref<DropHandle> }) {
  const { height } = useWindowDimensions();
  const { bottom } = useSafeArea();
  const x = useSharedValue(0);
  // Starts at 1, the end of the way, where the drops are hidden below the clipped column.
  const way = useSharedValue(1);
  useImperativeHandle(ref, () => ({
    fall: from => {
      x.set(from);
      // A group that has fallen before stands at 1, so it has to go back to the top first.
      way.set(0);
      way.set(withTiming(1, { duration: FALL, easing: Easing.linear }));
    },
  }));

  // The way begins and ends one picture height outside this column, so the drops don't pop in or
  // out.
  const depth = height - moderateScale(84) - bottom;
  const falling = useAnimatedStyle(() => ({
    transform: [
      { translateX: x.get() },
      { translateY: interpolate(way.get(), [0, 1], [-DROPS_HEIGHT, depth + DROPS_HEIGHT]) },
    ],
  }));
  return (
    <View pointerEvents="none" style={[styles.column, { height: depth }]}>
      <Animated.View style={falling}>
        <ZImage source={PICTURES.droplets} style={styles.drops} />
      </Animated.View>
    </View>
  );
}

const DROPS_HEIGHT = moderateScale(96);

const styles = StyleSheet.create({
  place: { position: 'absolute', top: -moderateScale(4), alignSelf: 'center', zIndex: 5 },
  can: { width: moderateScale(96), height: moderateScale(96) },
  hand: { top: moderateScale(12), left: '50%', marginLeft: -moderateScale(75) },
  column: {
    position: 'absolute',
    top: moderateScale(60),
    alignSelf: 'center',
    width: moderateScale(44) + REACH * 2,
    alignItems: 'center',
    zIndex: 3,
    overflow: 'hidden',
  },
  drops: { width: moderateScale(44), height: DROPS_HEIGHT },
});
