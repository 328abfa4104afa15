/*
 * Runs the opening of a present as a chain of steps over three shared values, which the child
 * components only read. After the delay `enter` brings the scene in and `land` lets the present
 * hop until it is touched. That touch runs `open`, the next one `take`, which reports `onTaken`,
 * fades the scene and at last reports `onGone`. Animation callbacks run as worklets, so each
 * returns to the script through `scheduleOnRN` before it touches refs, state, sounds or props.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState, StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTranslation } from '#/core/language/i18n';
import { OWN_LAYER } from '#/platform/ownLayer';
import { useComponentSound } from '#/shared/games/useComponentSound';
import { linear } from '#/shared/linear';
import { SoundService } from '#/shared/SoundService';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { ZImage } from '#/shared/ZImage';
import { Beams } from './Beams';
import { Parcel } from './Parcel';
import { RewardCard } from './RewardCard';
import { TapHint } from './TapHint';
import type { Reward } from './useReadyReward';

const SOUNDS = {
  appear: require('../assets/sounds/03_gift_box_appeared@opt.mp3'),
  shine: require('../assets/sounds/04_shining@opt.mp3'),
  shineLoop: require('../assets/sounds/04_shining_looped@opt.mp3'),
  boxJump: require('../assets/sounds/05_box_jumps@opt.mp3'),
  tap: require('../assets/sounds/06_tap_on_a_box@opt.mp3'),
  boxOpen: require('../assets/sounds/07_box_opens@opt.mp3'),
  getCard: require('../assets/sounds/08_card@opt.mp3'),
};

const bounceTo = (value: number) => withTiming(value, { duration: 800, easing: Easing.bounce });

interface Props {
  reward: Reward;
  /** Milliseconds until the scene begins. */
  delay: number;
  isYellow: boolean;
  /** Called when the child has taken the card, and the scene begins to fade. */
  onTaken: () => void;
  onGone: () => void;
}

/** A present drops in, waits to be opened and bursts; the card in it is taken with one more touch. */
export function OpeningScene({ reward, delay, isYellow, onTaken, onGone }: Props) {
  const { t } = useTranslation();
  const { registerSounds, playSound, loopSound, stopSound } = useComponentSound(SOUNDS);
  /** What the next touch does. */
  const next = useRef<'nothing' | 'open' | 'take'>('nothing');
  // State, because it mounts the hint, starts the hovering and changes the label.
  const [isCardOut, setIsCardOut] = useState(false);

  /** At 1 the scene is there, at 2 its beams, at 3 the present. */
  const entrance = useSharedValue(0);
  /**
   * At 0 the present is closed, at 1 squashed, at 2 stretched, at 4 gone. At 7 the card is there, at 8 its face shows.
   */
  const opening = useSharedValue(1);
  /** At 1 the card is squashed, at 2 it has jumped, at 3 it has fallen out of sight. */
  const exit = useSharedValue(0);

  const shimmer = () => loopSound('shineLoop');

  // Runs when the entrance has reached 3. Until then `next` is 'nothing', so earlier touches have
  // no effect.
  const land = () => {
    next.current = 'open';
    // Made here and not inside the worklet, since `scheduleOnRN` needs a function that was created
    // on the script's side.
    const jump = () => playSound('boxJump');
    const squash = linear(1, 200, finished => {
      'worklet';
      if (finished) scheduleOnRN(jump);
    });
    // The present first bounces from 1 to 0. Then it rests for 2000 ms, is squashed to 1 and
    // bounces back within 800 ms, again and again, until `open` sets a new animation on the same
    // value. The sound belongs to the end of each squash.
    opening.set(withSequence(bounceTo(0), withRepeat(withSequence(withDelay(2000, squash), bounceTo(0)), -1)));
  };

  // An effect event, so that the effect which runs once still reaches the functions of the latest
  // render when its timer fires.
  const enter = useEffectEvent(() => {
    playSound('appear');
    playSound('shine', shimmer);
    entrance.set(
      withSequence(
        linear(1, 300),
        linear(2, 200),
        linear(3, 200, finished => {
          'worklet';
          // An entrance that is cancelled, as on unmount, ends with `finished` false and so
          // doesn't start the hopping.
          if (finished) scheduleOnRN(land);
        }),
      ),
    );
  });

  const open = () => {
    playSound('tap');
    playSound('boxOpen');
    const showCard = () => {
      next.current = 'take';
      setIsCardOut(true);
    };
    // The card can be taken from 7 on, while its veil is still fading towards 8. So a quick second
    // touch needn't wait for `unveil`.
    const spin = linear(7, 100, finished => {
      'worklet';
      if (finished) scheduleOnRN(showCard);
    });
    const unveil = withTiming(8, { duration: 600, easing: Easing.out(Easing.cubic) });
    // Each phase of the opening is one whole number, against which the child components set their
    // own ranges. Changing a duration here alters the pace alone; changing a number means changing
    // those ranges too. The first step starts from wherever the hop is, for example 0.4.
    const steps = [linear(1, 200), linear(2, 150), linear(3, 100), linear(4, 200), linear(5, 200), linear(6, 200)];
    opening.set(withSequence(...steps, spin, unveil));
  };

  const take = () => {
    playSound('getCard');
    const leave = () => {
      onTaken();
      // This callback doesn't look at `finished`, so `onGone` doesn't depend on the fade running
      // to its end.
      const fade = linear(0, 250, () => {
        'worklet';
        scheduleOnRN(onGone);
      });
      // From 3 to 1 the scene stays opaque while its beams fade; from 1 to 0 the whole scene
      // fades.
      entrance.set(withSequence(linear(1, 200), fade));
    };
    const jump = linear(2, 200, finished => {
      'worklet';
      if (finished) scheduleOnRN(leave);
    });
    // `leave` is called at 2, the top of the jump, so the scene starts to go while the card is
    // still falling towards 3.
    exit.set(withSequence(linear(1, 200), jump, withTiming(3, { duration: 350, easing: Easing.in(Easing.quad) })));
  };

  // The step is read and cleared before it runs. A double tap therefore finds 'nothing' the second
  // time, and neither `open` nor `take` starts twice.
  const handlePress = () => {
    const step = next.current;
    next.current = 'nothing';
    if (step === 'open') open();
    if (step === 'take') take();
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: the scene plays once
  useEffect(() => {
    registerSounds();
    // The background sound rests from mounting on, the delay included, and the cleanup starts it
    // again.
    SoundService.pauseBackground(true);
    const timer = setTimeout(() => enter(), delay);
    return () => {
      clearTimeout(timer);
      // The hop repeats without end, so it has to be stopped here along with the others.
      for (const value of [entrance, opening, exit]) cancelAnimation(value);
      SoundService.playBackground(true);
    };
  }, []);

  // During the delay the entrance is still 0, so returning to the app then doesn't start the
  // shimmer early. The state 'inactive' changes nothing.
  const keepQuiet = useEffectEvent((state: string) => {
    if (state === 'background') stopSound('shineLoop');
    else if (state === 'active' && entrance.get() > 0) shimmer();
  });
  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => keepQuiet(state));
    return () => subscription.remove();
  }, []);

  const scene = useAnimatedStyle(() => ({
    opacity: interpolate(entrance.get(), [0, 1], [0, 1], Extrapolation.CLAMP),
  }));

  // The label names the card only once it is out, so a screen reader doesn't give it away; a
  // colouring page has no card and keeps the general label. The parcel comes last in order to
  // cover the card that grows behind it.
  return (
    <SoundTouchable
      testID="present-scene"
      accessibilityLabel={(isCardOut && reward.card?.name) || t('course:ColoringBlock.get')}
      style={styles.layer}
      onPress={handlePress}
    >
      <Animated.View style={[styles.scene, scene]}>
        <ZImage source={require('../../../images/sticker/bg@opt.webp')} resizeMode="cover" style={styles.ground} />
        <Beams entrance={entrance} opening={opening} />
        <RewardCard reward={reward} opening={opening} exit={exit} isHovering={isCardOut} />
        {isCardOut && <TapHint exit={exit} />}
        <Parcel entrance={entrance} opening={opening} isYellow={isYellow} />
      </Animated.View>
    </SoundTouchable>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, zIndex: 100 },
  scene: {
    ...OWN_LAYER,
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: '#542DBA',
  },
  ground: { position: 'absolute', width: '100%', height: '100%' },
});
