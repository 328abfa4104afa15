/*
 * Draws a cub from separate pictures and animates him on demand. A parent calls `fire` through the
 * ref, which either swaps the mouth or starts an entry of GESTURES. A gesture writes animations
 * into four shared values, and animated styles read them to turn the arms and the head and to lift
 * the whole figure, without a React render per frame. A fifth value, driven by `isShown`, makes
 * him pop up. Breathing, blinking and glancing run apart from all this as keyframe styles. Places
 * and sizes come from figureFrames.json and are scaled by one factor, `unit`.
 */
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { type ImageRequireSource, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { ZImage } from '../ZImage';
import FRAMES from './figureFrames.json';
import { AT_REST, GESTURES, type Step } from './gestures';

export interface MentorFigureHandle {
  /** A gesture, or one of the mouths: "idle 2", "voice 1". */
  fire(input: string): void;
}

interface Props {
  ref?: Ref<MentorFigureHandle>;
  /**
   * While this is false the pictures are unmounted, but the outer view keeps its size in the
   * layout.
   */
  isShown: boolean;
  /** Of the figure from the sprout to the feet. */
  height: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * The keys serve twice: `fire` checks its input against them, and the render mounts one picture
 * for each.
 */
const MOUTHS = {
  'voice 1': require('./images/voice-1@opt.png'),
  'voice 2': require('./images/voice-2@opt.png'),
  'voice 3': require('./images/voice-3@opt.png'),
  'voice 4': require('./images/voice-4@opt.png'),
  'voice 5': require('./images/voice-5@opt.png'),
  'voice 6': require('./images/voice-6@opt.png'),
} as const;

const EASE = Easing.inOut(Easing.quad);
/**
 * The damping is about half of the critical value, 2 * sqrt(160) = 25.3, so he grows a little past
 * his full size before he settles.
 */
const APPEAR = { stiffness: 160, damping: 13, mass: 1 };
/**
 * In the units of the frames, not in points. The arm's own frame is counted from here.
 */
const LEFT_SHOULDER = { x: 62, y: 160 };
const RIGHT_SHOULDER = { x: 138, y: 160 };

/** The talking cub. He is put together from pictures that only turn and shift, which every device does smoothly. */
export function MentorFigure({ ref, isShown, height, style }: Props) {
  const unit = height / FRAMES.figure.height;
  const [mouth, setMouth] = useState<string>('voice 6');
  const [isHappy, setIsHappy] = useState(false);
  const [isInviting, setIsInviting] = useState(false);
  const presence = useSharedValue(0);
  const leftArm = useSharedValue<number>(AT_REST.leftArm);
  const rightArm = useSharedValue<number>(AT_REST.rightArm);
  const head = useSharedValue<number>(AT_REST.head);
  const jump = useSharedValue<number>(AT_REST.jump);

  // The two kinds of input don't disturb each other: a mouth can change in the middle of a
  // gesture, and a gesture leaves the mouth as it is.
  useImperativeHandle(ref, () => ({
    fire: input => {
      if (input in MOUTHS) {
        setMouth(input);
        return;
      }
      const gesture = GESTURES[input];
      // An unknown input changes nothing, so the current gesture goes on.
      if (!gesture) return;
      const { isEndless = false } = gesture;
      // A new animation replaces the one that runs on the value, even an endless one. Parts that
      // the gesture leaves out need a step too, or they would go on with the previous gesture.
      move(leftArm, gesture.leftArm ?? [[AT_REST.leftArm, 400]], isEndless);
      move(rightArm, gesture.rightArm ?? [[AT_REST.rightArm, 400]], isEndless);
      move(head, gesture.head ?? [[AT_REST.head, 400]], isEndless);
      move(jump, gesture.jump ?? [[AT_REST.jump, 200]], isEndless);
      setIsHappy(Boolean(gesture.isHappy));
      setIsInviting(Boolean(gesture.invites));
    },
  }));

  // Hiding sets 0 at once, without a spring, so that the next appearance starts small and
  // transparent again.
  useEffect(() => {
    presence.set(isShown ? withSpring(1, APPEAR) : 0);
  }, [isShown, presence]);
  // An endless gesture doesn't stop by itself, so unmounting has to cancel it.
  useEffect(
    () => () => {
      for (const value of [presence, leftArm, rightArm, head, jump]) cancelAnimation(value);
    },
    [presence, leftArm, rightArm, head, jump],
  );

  // At a presence of 1/3 he is already opaque and has a scale of 0.6; the rest of the spring only
  // changes his size. The cap matters when the spring overshoots 1. A negative jump lifts him, in
  // proportion to his height.
  const whole = useAnimatedStyle(() => ({
    opacity: Math.min(1, presence.get() * 3),
    transform: [{ translateY: jump.get() * unit }, { scale: 0.4 + presence.get() * 0.6 }],
  }));
  const headTurn = useAnimatedStyle(() => ({ transform: [{ rotate: `${head.get()}deg` }] }));
  const eye = isHappy ? require('./images/eye-happy@opt.png') : require('./images/eye@opt.png');

  // Later siblings cover earlier ones, so the rings lie behind him and the body hides the tops of
  // the arms. Breathing, head turn, glance and blink have a view each, because two transforms in
  // the styles of one view don't add up: the last one wins.
  return (
    <Animated.View style={[{ width: FRAMES.figure.width * unit, height }, style, whole]}>
      {isShown &&
        isInviting &&
        [0, 1].map(ring => <Animated.View key={ring} style={[styles.ring, ring > 0 && styles.later]} />)}
      {isShown && (
        <Animated.View style={[styles.fill, styles.breathing]}>
          <Arm angle={leftArm} side={1} unit={unit} shoulder={LEFT_SHOULDER} />
          <Arm angle={rightArm} side={-1} unit={unit} shoulder={RIGHT_SHOULDER} />
          <Part source={require('./images/body@opt.png')} frame={FRAMES.body} unit={unit} />
          <Animated.View style={[styles.fill, styles.neck, headTurn]}>
            <Part source={require('./images/head@opt.png')} frame={FRAMES.head} unit={unit} />
            <Animated.View style={[styles.fill, styles.looking]}>
              {[0, 76].map(aside => (
                <Animated.View
                  key={aside}
                  style={[toPlace({ ...FRAMES.eye, x: FRAMES.eye.x + aside }, unit), !isHappy && styles.blinking]}
                >
                  <ZImage source={eye} style={styles.picture} />
                </Animated.View>
              ))}
            </Animated.View>
            {Object.entries(MOUTHS).map(([name, source]) => (
              <Part key={name} source={source} frame={FRAMES.mouth} unit={unit} isHidden={name !== mouth} />
            ))}
          </Animated.View>
        </Animated.View>
      )}
    </Animated.View>
  );
}

/**
 * Expects at least one step. Each step starts where the one before it ended.
 */
function move(value: SharedValue<number>, steps: readonly Step[], isEndless: boolean): void {
  const [first, ...others] = steps.map(([to, duration]) => withTiming(to, { duration, easing: EASE }));
  // The first step leads into the loop and isn't repeated. In `cheer`, arms, head and jump all
  // take 300 ms for it and then 2600 ms a round, which keeps them in time. A round starts again
  // from the value where the first round began, so a last step that ended elsewhere would show as
  // a jerk.
  if (others.length === 0) value.set(first);
  else if (isEndless) value.set(withSequence(first, withRepeat(withSequence(...others), -1)));
  else value.set(withSequence(first, ...others));
}

interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/**
 * Frames share one coordinate system, in which the figure itself needn't start at 0. Subtracting
 * its corner makes them relative to the outer view.
 */
const toPlace = ({ x, y, width, height }: Frame, unit: number) =>
  ({
    position: 'absolute',
    left: (x - FRAMES.figure.x) * unit,
    top: (y - FRAMES.figure.y) * unit,
    width: width * unit,
    height: height * unit,
  }) as const;

interface PartProps {
  source: ImageRequireSource;
  frame: Frame;
  unit: number;
  /**
   * Transparent but still mounted, so that changing the mouth swaps opacities and mounts no
   * picture.
   */
  isHidden?: boolean;
}

function Part({ source, frame, unit, isHidden = false }: PartProps) {
  return (
    <View style={[toPlace(frame, unit), isHidden && styles.hidden]}>
      <ZImage source={source} style={styles.picture} />
    </View>
  );
}

interface ArmProps {
  angle: SharedValue<number>;
  side: 1 | -1;
  unit: number;
  shoulder: { x: number; y: number };
}

/** A raised arm comes nearer and looks longer. */
function Arm({ angle, side, unit, shoulder }: ArmProps) {
  const { arm } = FRAMES;
  // Both arms count upwards when raised, and `side` mirrors the direction of the turn. The scale
  // is 0.92 at the resting 24 degrees, 1 at 50 and about 1.26 at 130.
  const turn = useAnimatedStyle(() => {
    const now = angle.get();
    return { transform: [{ rotate: `${side * now}deg` }, { scale: 0.84 + 0.0032 * now }] };
  });
  const place = toPlace({ ...arm, x: shoulder.x + arm.x, y: shoulder.y + arm.y }, unit);
  // Turns about the shoulder.
  const pivot = { transformOrigin: [-arm.x * unit, -arm.y * unit, 0] };
  return (
    <Animated.View style={[place, pivot, turn]}>
      <ZImage source={require('./images/arm@opt.png')} style={styles.picture} />
    </Animated.View>
  );
}

/**
 * The breathing scales about a point near the feet, so they stay on the ground. The second ring
 * starts half a period late, which makes the two alternate. Blinks repeat after 6.3 seconds and
 * glances after 9.1, so they meet in the same way only every 81.9 seconds.
 */
const styles = StyleSheet.create({
  fill: { position: 'absolute', width: '100%', height: '100%' },
  picture: { width: '100%', height: '100%' },
  hidden: { opacity: 0 },
  neck: { transformOrigin: '50% 62%' },
  ring: {
    position: 'absolute',
    top: '12%',
    left: '4%',
    width: '92%',
    aspectRatio: 1,
    borderRadius: 1000,
    backgroundColor: 'white',
    opacity: 0,
    animationName: {
      from: { opacity: 0.45, transform: [{ scale: 0.8 }] },
      to: { opacity: 0, transform: [{ scale: 1.35 }] },
    },
    animationDuration: 2400,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-out',
  },
  later: { animationDelay: 1200 },
  breathing: {
    transformOrigin: '50% 98%',
    animationName: {
      from: { transform: [{ scaleX: 1 }, { scaleY: 1 }] },
      to: { transform: [{ scaleX: 0.99 }, { scaleY: 1.022 }] },
    },
    animationDuration: 1700,
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  },
  blinking: {
    animationName: {
      '0%': { transform: [{ scaleY: 1 }] },
      '46%': { transform: [{ scaleY: 1 }] },
      '48%': { transform: [{ scaleY: 0.08 }] },
      '50%': { transform: [{ scaleY: 1 }] },
      '93%': { transform: [{ scaleY: 1 }] },
      '95%': { transform: [{ scaleY: 0.08 }] },
      '96.5%': { transform: [{ scaleY: 1 }] },
      '98%': { transform: [{ scaleY: 0.08 }] },
      '100%': { transform: [{ scaleY: 1 }] },
    },
    animationDuration: 6300,
    animationIterationCount: 'infinite',
  },
  looking: {
    animationName: {
      '0%': { transform: [{ translateX: 0 }] },
      '30%': { transform: [{ translateX: 0 }] },
      '33%': { transform: [{ translateX: -3 }] },
      '50%': { transform: [{ translateX: -3 }] },
      '53%': { transform: [{ translateX: 3 }] },
      '70%': { transform: [{ translateX: 3 }] },
      '73%': { transform: [{ translateX: 0 }] },
      '100%': { transform: [{ translateX: 0 }] },
    },
    animationDuration: 9100,
    animationIterationCount: 'infinite',
  },
});
