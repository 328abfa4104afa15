import { type RefObject, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  interpolate,
  measure,
  useAnimatedRef,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnUI } from 'react-native-worklets';
import { deviceEvents } from '#/core/deviceEvents';
import { ZImage } from '#/shared/ZImage';
import type { GraphicVariant } from './sceneConfigs';
import { sceneScale } from './sceneScale';
import type { ZoneRef } from './zones';

interface Props {
  image: GraphicVariant | undefined;
  from: ZoneRef;
  to: ZoneRef;
  isIdle: boolean;
  /** Set to true while the hint is shown, so that `useWave` keeps the pictures still. */
  isPlaying: RefObject<boolean>;
}

const PAUSE = 5000;
/**
 * Milliseconds of each step: the finger appears, goes to the picture, grasps it, carries it, lets go and disappears.
 */
const STEPS = [500, 1000, 500, 1500, 500, 500];
const DURATION = STEPS.reduce((sum, time) => sum + time);
const POINTS = [0, 1, 2, 3, 4, 5, 6];
const FINGER = sceneScale(120);
/** Where the fingertip is in the finger's picture, and from how far away the finger comes. */
const TIP = FINGER * 0.3;
const APPROACH = sceneScale(200);

/** While nobody plays, a finger shows how a picture is carried into its zone. Any touch ends that. */
export function FingerHint({ image, from, to, isIdle, isPlaying }: Props) {
  const layer = useAnimatedRef<Animated.View>();
  const step = useSharedValue(0);
  const way = useSharedValue({ fromX: 0, fromY: 0, toX: 0, toY: 0 });

  useEffect(() => {
    if (!isIdle) return;
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      isPlaying.current = false;
      timer = setTimeout(play, PAUSE);
    };
    const play = () => {
      isPlaying.current = true;
      timer = setTimeout(wait, DURATION);
      scheduleOnUI(() => {
        'worklet';
        const [ground, start, end] = [measure(layer), measure(from), measure(to)];
        if (!ground || !start || !end) return;
        way.set({
          fromX: start.pageX + start.width / 2 - ground.pageX,
          fromY: start.pageY + start.height / 2 - ground.pageY,
          toX: end.pageX + end.width / 2 - ground.pageX,
          toY: end.pageY + end.height / 2 - ground.pageY,
        });
        step.set(0);
        step.set(withSequence(...STEPS.map((duration, at) => withTiming(at + 1, { duration }))));
      });
    };
    const stop = () => {
      clearTimeout(timer);
      cancelAnimation(step);
      step.set(0);
    };
    wait();
    const unsubscribe = deviceEvents.subscribe('user:tap', () => {
      stop();
      wait();
    });
    return () => {
      unsubscribe();
      stop();
      isPlaying.current = false;
    };
  }, [isIdle, isPlaying, layer, from, to, step, way]);

  const finger = useAnimatedStyle(() => {
    const { fromX, fromY, toX, toY } = way.get();
    const far = fromX - APPROACH;
    return {
      opacity: interpolate(step.get(), POINTS, [0, 1, 1, 1, 1, 1, 0]),
      transform: [
        { translateX: interpolate(step.get(), POINTS, [far, far, fromX, fromX, toX, toX, toX]) - TIP },
        { translateY: interpolate(step.get(), POINTS, [fromY, fromY, fromY, fromY, toY, toY, toY]) - TIP },
        { scale: interpolate(step.get(), POINTS, [1, 1, 1, 0.9, 0.9, 1, 1]) },
      ],
    };
  });
  const width = image?.imageWidth ?? 0;
  const height = image?.imageHeight ?? 0;
  const heldScale = image?.scale ?? 1;
  const ghost = useAnimatedStyle(() => {
    const { fromX, fromY, toX, toY } = way.get();
    return {
      opacity: interpolate(step.get(), POINTS, [0, 0, 0.5, 1, 0.5, 0.5, 0]),
      transform: [
        { translateX: interpolate(step.get(), POINTS, [fromX, fromX, fromX, fromX, toX, toX, toX]) - width / 2 },
        { translateY: interpolate(step.get(), POINTS, [fromY, fromY, fromY, fromY, toY, toY, toY]) - height / 2 },
        { scale: interpolate(step.get(), POINTS, [1, 1, 1, 1, heldScale, heldScale, heldScale]) },
      ],
    };
  });

  return (
    <Animated.View ref={layer} aria-hidden style={styles.layer}>
      {image && (
        <Animated.View style={[styles.picture, ghost]}>
          <ZImage source={image.image} resizeMode="contain" style={{ width, height }} />
        </Animated.View>
      )}
      <Animated.View style={[styles.picture, finger]}>
        <ZImage source={require('./images/advice-finger@opt.png')} style={styles.finger} />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 5, pointerEvents: 'none' },
  picture: { position: 'absolute', left: 0, top: 0 },
  finger: { width: FINGER, height: FINGER },
});
