/*
 * Lets a child drag food from a plate to the pet's head and refills the plate after each drop. The
 * drag starts and ends in worklets, which measure the views and then hand over to the RN thread,
 * where the callbacks and React state live. On a drop the food shrinks where it was let go,
 * `serve` reports the result and swaps the food, and the new piece grows on the plate.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type AnimatedRef,
  measure,
  useAnimatedRef,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { getOverlap } from '#/shared/games/getOverlap';
import { useDrag } from '#/shared/games/useDrag';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { PICTURES } from '../petPack';
import { usePetWords } from '../petWords';
import { chooseFood } from './foods';

interface PlateProps {
  /** The pet's head. It eats what is dropped there. */
  headRef: AnimatedRef<View>;
  onTake: () => void;
  onDrop: (isEaten: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

const VANISH = { duration: 200 };

/** A plate with something to eat. Wherever the child drops that, the plate then holds the next thing. */
export function Plate({ headRef, onTake, onDrop, style }: PlateProps) {
  const say = usePetWords();
  const [food, setFood] = useState(chooseFood);
  const placeRef = useAnimatedRef<View>();
  const size = useSharedValue(1);

  // Runs when the food has shrunk to nothing. `x` and `y` go back to 0 before the growing starts,
  // so the jump from the place of the drop to the plate isn't seen.
  const serve = (isEaten: boolean) => {
    onDrop(isEaten);
    setFood(chooseFood());
    x.set(0);
    y.set(0);
    size.set(withTiming(1, VANISH));
  };

  const {
    gesture,
    style: moving,
    isHeld,
    x,
    y,
  } = useDrag({
    onStart: () => {
      'worklet';
      scheduleOnRN(onTake);
    },
    onDrop: drag => {
      'worklet';
      // `placeRef` sits on the frame that stays on the plate, so the drag has to be added: a frame
      // at pageX 300 with a drag of -80 puts the food at 220. `measure` gives null for a view that
      // isn't laid out, and then the drop counts as not eaten.
      const place = measure(placeRef);
      const head = measure(headRef);
      const isEaten =
        place !== null &&
        head !== null &&
        getOverlap({ ...place, pageX: place.pageX + drag.x, pageY: place.pageY + drag.y }, head) > 0;
      // `isEaten` is settled before the food shrinks, as the shrinking must not change the
      // overlap. The callback runs on the UI thread, hence the way back through `scheduleOnRN`.
      size.set(withTiming(0, VANISH, () => scheduleOnRN(serve, isEaten)));
      return drag;
    },
  });
  const shrinking = useAnimatedStyle(() => ({ transform: [{ scale: size.get() }] }));
  // Lifts the whole plate while its food is held, since a zIndex on the food alone wouldn't bring
  // it above the neighbouring plates.
  const rising = useAnimatedStyle(() => ({ zIndex: isHeld.get() ? 1 : 0 }));

  return (
    <Animated.View style={[styles.plate, style, rising]}>
      <ZImage source={PICTURES['kitchen-plate']} style={styles.picture} />
      <View
        ref={placeRef}
        collapsable={false}
        style={[styles.food, { width: moderateScale(food.width), height: moderateScale(food.height) }]}
      >
        <GestureDetector gesture={gesture}>
          <Animated.View role="img" accessibilityLabel={say('food')} style={[styles.fill, moving]}>
            <Animated.View style={[styles.fill, shrinking]}>
              <ZImage source={food.picture} style={styles.fill} />
            </Animated.View>
          </Animated.View>
        </GestureDetector>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  plate: { width: moderateScale(144), height: moderateScale(52), marginHorizontal: moderateScale(6) },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  food: { position: 'absolute', bottom: moderateScale(18), alignSelf: 'center' },
  fill: { width: '100%', height: '100%' },
});
