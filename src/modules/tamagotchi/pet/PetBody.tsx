/*
 * Stacks drawings and pictures into a pet whose looks come from `PET_LOOKS`, and moves them with
 * two shared values from `useMotion`, one for breathing and one for waving. Later siblings cover
 * earlier ones, so the order of the parts decides what lies in front. Body and head sit in a core
 * that leans as a whole, while the legs and the frame for drops stay outside it and keep still.
 * Dirt reads the pet's purity from the store by itself.
 */
import { type ReactNode, type Ref, useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withSpring,
} from 'react-native-reanimated';
import { useAppSelector } from '#/core/store/appStore';
import type { PetKey } from '#/core/store/records';
import { SvgView } from '#/platform/SvgView';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { PICTURES } from '../petPack';
import { PetFace } from './PetFace';
import { BODY, FACE, HEAD, HORN, LEFT_ARM, LEGS, PET_LOOKS, PET_SIZE, RIGHT_ARM } from './petLooks';

interface PetBodyProps {
  animal: PetKey;
  face?: number;
  /** Waves at once, and again every few seconds. */
  isWaving?: boolean;
  /** Leaves out tail and arms, which lie below the blanket. */
  isInBed?: boolean;
  isWet?: boolean;
  /** Shows how clean the open pet is. */
  showsDirt?: boolean;
  /** A frame round the head that doesn't move with it. What is dropped there reaches the pet. */
  headRef?: Ref<View>;
}

/**
 * Damping 20 is just critical for this stiffness and mass (2 * √100), so a breath reaches its end
 * without swinging past it.
 */
const BREATH = { stiffness: 100, damping: 20, mass: 1 };
const RAISE = { stiffness: 1620, damping: 80, mass: 1 };
const SWING = { stiffness: 18_000, damping: 280, mass: 1 };
/**
 * Damped well below critical, which is about 35 here, so the arm bounces a little past 0 as it
 * comes down.
 */
const LOWER = { stiffness: 300, damping: 20, mass: 1 };
const WAVES_EVERY = 7000;

/** A pet. It is put together from parts, so that it can breathe and wave. */
export function PetBody({ animal, face = FACE.calm, isWaving, isInBed, isWet, showsDirt, headRef }: PetBodyProps) {
  const { drawings, leftEar, rightEar, tail, hair } = PET_LOOKS[animal];
  const { breathing, leftArm, rightArm, leaning } = useMotion(isWaving);
  // The unicorn's tail is drawn before the arms and the other tails after them, but in both cases
  // before the body, which covers where they start.
  const tailView = !isInBed && <Part xml={drawings.tail} style={tail} />;

  return (
    <View style={PET_SIZE}>
      <Part xml={drawings.legs} style={LEGS} />
      <Animated.View style={[styles.core, leaning]}>
        <Animated.View style={[BODY, breathing.body]}>
          {animal === 'unicorn' && tailView}
          {!isInBed && (
            <>
              <Animated.View style={[LEFT_ARM, styles.leftShoulder, leftArm]}>
                <Part xml={drawings.arm} style={styles.mirrored} />
              </Animated.View>
              <Animated.View style={[RIGHT_ARM, styles.rightShoulder, rightArm]}>
                <SvgView xml={drawings.arm} />
              </Animated.View>
            </>
          )}
          {animal !== 'unicorn' && tailView}
          <SvgView xml={drawings.body} />
          {showsDirt && <Dirt picture={PICTURES['body-dirt']} />}
        </Animated.View>
        <Animated.View style={[HEAD, breathing.head]}>
          {hair && <Part xml={drawings.hair} style={hair} />}
          <Part xml={drawings.ear} style={[leftEar, styles.mirror]} />
          <Part xml={drawings.ear} style={rightEar} />
          <SvgView xml={drawings.head} />
          <Animated.View style={[StyleSheet.absoluteFill, breathing.face]}>
            <PetFace animal={animal} face={face} />
          </Animated.View>
          {isWet && <ZImage source={PICTURES['head-droplets']} style={styles.cover} />}
          {showsDirt && <Dirt picture={PICTURES['head-dirt']} />}
          {animal === 'unicorn' && <ZImage source={PICTURES.horn} style={HORN as object} />}
        </Animated.View>
      </Animated.View>
      <View ref={headRef} testID="pet-head" collapsable={false} pointerEvents="none" style={HEAD} />
    </View>
  );
}

/**
 * The wrapper gives a drawing its place and size. Mirroring goes on it, too, apart from the
 * animation.
 */
function Part({ xml, style }: { xml?: string; style: ViewStyle | ViewStyle[] }) {
  return (
    <View style={style}>
      <SvgView xml={xml} />
    </View>
  );
}

/** Dirt that gets clearer the lower the need "purity" is. While a pet is being closed, it stays as it was. */
function Dirt({ picture }: { picture: number }): ReactNode {
  // Undefined while no pet is open. `last` then keeps the former value, or 100, which shows no
  // dirt, if there was none.
  const purity = useAppSelector(({ tamagotchi }) => tamagotchi.stats?.purity);
  const [last, setLast] = useState(purity ?? 100);
  // Setting state during rendering makes React render again before it shows anything. The
  // comparison with `last` is what ends that loop.
  if (purity !== undefined && purity !== last) setLast(purity);
  // Dirt begins below 50: a purity of 25 gives an opacity of 0.5, and 0 gives 1. From 50 up the
  // picture isn't rendered.
  const opacity = Math.max(0, (50 - last) / 50);
  return opacity > 0 && <ZImage source={picture} style={[styles.cover, { opacity }]} />;
}

/**
 * Turns the two values into the styles of the parts. Breathing runs from mount to unmount, while
 * the greeting rests at 0 between waves.
 */
function useMotion(isWaving = false) {
  /** 0 to 1 and back: everything that breathes follows this one value. */
  const breath = useSharedValue(0);
  /** The angle of the greeting arm. */
  const greeting = useSharedValue(0);

  useEffect(() => {
    // Pets side by side don't breathe in step.
    breath.set(withDelay(Math.random() * 2000, withRepeat(withSpring(1, BREATH), -1, true)));
    return () => cancelAnimation(breath);
  }, [breath]);

  useEffect(() => {
    // When waving is switched off, the cleanup stops further waves, but one under way plays to its
    // end and brings the arm back to 0.
    if (!isWaving) return;
    // Raises the arm to -70 degrees, swings it between -50 and -70, and lowers it again.
    const wave = () =>
      greeting.set(
        withSequence(
          withSpring(-70, RAISE),
          ...[-50, -70, -50, -70, -50].map(angle => withSpring(angle, SWING)),
          withSpring(0, LOWER),
        ),
      );
    wave();
    const timer = setInterval(wave, WAVES_EVERY);
    return () => clearInterval(timer);
  }, [isWaving, greeting]);

  const step = moderateScale(1);
  // The face lies inside the head, so its own 1 point adds to the head's 3 and it sinks 4 in all,
  // as far as the body.
  const head = useAnimatedStyle(() => ({ transform: [{ translateY: 3 * step * breath.get() }] }));
  const body = useAnimatedStyle(() => ({ transform: [{ translateY: 4 * step * breath.get() }] }));
  const face = useAnimatedStyle(() => ({ transform: [{ translateY: step * breath.get() }] }));
  const leftArm = useAnimatedStyle(() => ({ transform: [{ rotate: `${2 * step * breath.get()}deg` }] }));
  // The breath is subtracted so that at rest this arm mirrors the left one. During a wave both
  // movements add up.
  const rightArm = useAnimatedStyle(() => ({
    transform: [{ rotate: `${greeting.get() - 2 * step * breath.get()}deg` }],
  }));
  // The lean follows the arm up to -50 degrees: at -25 it is -5.5. Clamping holds it at -11 while
  // the arm swings between -50 and -70, and at 0 when the arm bounces past its rest.
  const leaning = useAnimatedStyle(() => ({
    transform: [{ rotate: `${interpolate(greeting.get(), [-50, 0], [-11, 0], 'clamp')}deg` }],
  }));
  return { breathing: { head, body, face }, leftArm, rightArm, leaning };
}

/**
 * Distance of the shoulder joint from the two nearest edges of an arm's box.
 */
const SHOULDER = moderateScale(12);

/**
 * The core turns about a point low on the pet's middle line, near the legs, so a lean doesn't tear
 * the body off them. The left arm's drawing is mirrored, so its pivot is measured from the right
 * edge of the 60 wide box: 60 - 12 = 48.
 */
const styles = StyleSheet.create({
  core: {
    position: 'absolute',
    width: PET_SIZE.width,
    height: moderateScale(170),
    transformOrigin: [PET_SIZE.width / 2, moderateScale(157), 0],
  },
  leftShoulder: { transformOrigin: [moderateScale(60) - SHOULDER, SHOULDER, 0] },
  rightShoulder: { transformOrigin: [SHOULDER, SHOULDER, 0] },
  mirror: { transform: [{ scaleX: -1 }] },
  mirrored: { width: '100%', height: '100%', transform: [{ scaleX: -1 }] },
  cover: { position: 'absolute', width: '100%', height: '100%' },
});
