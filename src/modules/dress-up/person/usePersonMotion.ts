import { useEffect, useState } from 'react';
import { cancelAnimation, makeMutable, useAnimatedStyle, useReducedMotion } from 'react-native-reanimated';
import { appStore } from '#/core/store/appStore';
import { setSkin } from '#/core/store/dressUpActions';
import type { DressUpSkin } from '#/core/store/records';
import { parallelSpring, type Spring } from '#/shared/games/parallelSpring';
import { moderateScale } from '#/shared/scaling';

type Config = Spring['config'];

const CALM: Config = { stiffness: 100, damping: 20, mass: 1 };
const TILT: Config = { stiffness: 100, damping: 15, mass: 1 };
/** The threshold ends this spring as soon as it looks still, as the child waits for the new clothes. */
const SQUASH: Config = { stiffness: 10_800, damping: 120, mass: 1, energyThreshold: 1e-3 };
const LOWER: Config = { stiffness: 300, damping: 20, mass: 1 };
const RAISE: Config = { stiffness: 1620, damping: 80, mass: 1 };
const WAVE: Config = { stiffness: 18_000, damping: 280, mass: 1 };

const LOOKS_EVERY = 10_000;

/** Lengths and degrees, all 0 at rest. */
export const createValues = () => ({
  headX: makeMutable(0),
  headY: makeMutable(0),
  headRotate: makeMutable(0),
  faceY: makeMutable(0),
  nodY: makeMutable(0),
  bodyY: makeMutable(0),
  coreRotate: makeMutable(0),
  armY: makeMutable(0),
  leftArmRotate: makeMutable(0),
  rightArmRotate: makeMutable(0),
  rightHandRotate: makeMutable(0),
});
type Values = ReturnType<typeof createValues>;
type Target = Partial<Record<keyof Values, number>>;

const BREATH: Target = {
  headY: moderateScale(3),
  bodyY: moderateScale(4),
  armY: moderateScale(2),
  faceY: moderateScale(1),
  leftArmRotate: moderateScale(2),
};
const SQUASHED: Target = {
  headY: moderateScale(22),
  bodyY: moderateScale(8),
  armY: moderateScale(12),
  faceY: moderateScale(4),
};
const toRest = (target: Target): Target => Object.fromEntries(Object.keys(target).map(name => [name, 0]));

const between = (from: number, to: number) => from + Math.random() * (to - from);

/** The movements of a figure. A new movement stops an earlier one that uses the same values. */
export function createMotion(values: Values, isStill: boolean) {
  /** Clothes that are chosen and not yet put on. */
  let chosen: Partial<DressUpSkin> | undefined;

  const toSprings = (target: Target, config: Config): Spring[] =>
    Object.entries(target).map(([name, toValue]) => ({ value: values[name as keyof Values], toValue, config }));
  const stop = (target: Target) => {
    for (const name of Object.keys(target)) cancelAnimation(values[name as keyof Values]);
  };
  const runInTurn = ([step, ...later]: Spring[][], onEnd?: () => void): void =>
    parallelSpring(step, later.length > 0 ? () => runInTurn(later, onEnd) : onEnd);

  const breathe = () => {
    // Without motion a breath would be over at once, and so would the next, in an endless loop.
    if (isStill) return;
    // `change` lets the figure breathe again when the clothes are on.
    if (chosen) return;
    stop(BREATH);
    runInTurn([toSprings(BREATH, CALM), toSprings(toRest(BREATH), CALM)], breathe);
  };

  return {
    breathe,
    greet: () => {
      const hand = (angle: number) => toSprings({ rightHandRotate: angle }, WAVE);
      runInTurn([
        toSprings({ rightArmRotate: -70, coreRotate: -11 }, RAISE),
        ...[40, 0, 40, 0, 40].map(hand),
        [...hand(0), ...toSprings({ rightArmRotate: 0, coreRotate: 0 }, LOWER)],
      ]);
    },
    lookAround: () => {
      const nod = (y: number) => toSprings({ nodY: moderateScale(y) }, CALM);
      const head = (angle: number, x: number) => [
        ...toSprings({ headRotate: angle }, TILT),
        ...toSprings({ headX: moderateScale(x) }, CALM),
      ];
      runInTurn([head(-6, 6), ...[-4, 0, -4, 0].map(nod), head(0, 0)], breathe);
    },
    /**
     * The figure sinks, gets the new clothes and rises again. What is chosen while it sinks is put on together with the
     * first.
     */
    change: (clothes: Partial<DressUpSkin>, onDressed: () => void) => {
      const before = { ...appStore.getState().dressUp.skin, ...chosen };
      if (Object.entries(clothes).every(([name, value]) => before[name as keyof DressUpSkin] === value)) return;
      const isSinking = chosen !== undefined;
      chosen = { ...chosen, ...clothes };
      if (isSinking) return;
      const dress = () => {
        appStore.dispatch(setSkin(chosen!));
        chosen = undefined;
        onDressed();
        breathe();
      };
      stop(BREATH);
      if (isStill) dress();
      else parallelSpring(toSprings(SQUASHED, SQUASH), dress);
    },
    stop: () => {
      for (const value of Object.values(values)) cancelAnimation(value);
    },
  };
}

/** A figure breathes from the start and waves once; the one that is being dressed also looks around now and then. */
export function usePersonMotion(isLive: boolean) {
  const isStill = useReducedMotion();
  const [values] = useState(createValues);
  const [motion] = useState(() => createMotion(values, isStill));

  useEffect(() => {
    const timers = [
      setTimeout(motion.breathe, between(100, 600)),
      setTimeout(motion.greet, between(800, 1500)),
      isLive && setInterval(motion.lookAround, LOOKS_EVERY),
    ];
    return () => {
      for (const timer of timers) if (timer) clearTimeout(timer);
      motion.stop();
    };
  }, [motion, isLive]);

  const { headY, headX, headRotate, coreRotate, bodyY, armY, faceY, nodY } = values;
  const { leftArmRotate, rightArmRotate, rightHandRotate } = values;
  const core = useAnimatedStyle(() => ({ transform: [{ rotate: `${coreRotate.get()}deg` }] }));
  const head = useAnimatedStyle(() => ({
    transform: [{ rotate: `${headRotate.get()}deg` }, { translateY: headY.get() }, { translateX: headX.get() }],
  }));
  const face = useAnimatedStyle(() => ({ transform: [{ translateY: faceY.get() + nodY.get() }] }));
  const body = useAnimatedStyle(() => ({ transform: [{ translateY: bodyY.get() }] }));
  // The shoulders sink with the body; the arms hang from them.
  const leftArm = useAnimatedStyle(() => ({
    transform: [
      { translateY: bodyY.get() },
      { rotate: `${leftArmRotate.get()}deg` },
      { translateY: armY.get() - bodyY.get() },
    ],
  }));
  const rightArm = useAnimatedStyle(() => ({
    transform: [
      { translateY: bodyY.get() },
      { rotate: `${rightArmRotate.get()}deg` },
      { translateY: armY.get() - bodyY.get() },
    ],
  }));
  const rightHand = useAnimatedStyle(() => ({ transform: [{ rotate: `${rightHandRotate.get()}deg` }] }));
  return { motion, styles: { core, head, face, body, leftArm, rightArm, rightHand } };
}
