import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useColoringReward } from '#/core/collections/useColoringReward';
import { usePresent } from '#/core/collections/usePresent';
import { useTranslation } from '#/core/language/i18n';
import { useAppSelector } from '#/core/store/appStore';
import { useExperiment } from '#/core/store/selectors';
import { isOnePuzzleInBlock } from '#/core/training/isOnePuzzleInBlock';
import { LIGHT_GREEN } from '#/shared/colors';
import { useComponentSound } from '#/shared/games/useComponentSound';
import { SoundService } from '#/shared/SoundService';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, scale } from '#/shared/scaling';
import { AnimatedZImage, ZImage } from '#/shared/ZImage';
import { DashboardContext } from '../../DashboardContext';

const SOUNDS = {
  step0: require('./assets/sounds/01_progress_07@opt.mp3'),
  step1: require('./assets/sounds/01_progress_01@opt.mp3'),
  step2: require('./assets/sounds/01_progress_02@opt.mp3'),
  step3: require('./assets/sounds/01_progress_03@opt.mp3'),
  step4: require('./assets/sounds/01_progress_04@opt.mp3'),
  step5: require('./assets/sounds/01_progress_05@opt.mp3'),
  step6: require('./assets/sounds/01_progress_06@opt.mp3'),
  full: require('./assets/sounds/02_progress_full@opt.mp3'),
};

/**
 * Milliseconds from the child's return to the check for a solved card, as the card is praised first. The checks of a
 * present that was opened go at once: they would show in the column of the next one.
 */
const STEP_DELAY = 1800;

/** A column of checks, which shows how many cards are left to the next present or colouring page. */
export function PresentProgress({ style }: { style?: StyleProp<ViewStyle> }) {
  const hasPresents = useExperiment('presentFunctionality');
  const hasPages = useExperiment('coloringAsReward');
  const playsAllAtOnce = useAppSelector(isOnePuzzleInBlock);
  const { config, isOver } = usePresent();
  const present = isOver ? undefined : config;
  const { config: pages } = useColoringReward();
  const { toggleColoringBlock } = use(DashboardContext);
  const { t } = useTranslation();

  const shown = hasPresents || playsAllAtOnce ? present : hasPages ? pages : undefined;
  if (!shown) return null;
  const column = <Column completed={shown.completed} required={shown.required} isSilent={playsAllAtOnce} />;
  if (playsAllAtOnce && !hasPages) return <View style={[styles.column, styles.quiet, style]}>{column}</View>;
  return (
    <SoundTouchable
      accessibilityLabel={t('course:PresentInfo.title')}
      style={[styles.column, style]}
      onPress={() => (hasPages ? toggleColoringBlock(true) : SoundService.playStickerSound())}
    >
      {column}
    </SoundTouchable>
  );
}

interface ColumnProps {
  completed: number;
  required: number;
  isSilent: boolean;
}

function Column({ completed, required, isSilent }: ColumnProps) {
  const isFull = completed >= required;
  /**
   * How far the green bar reaches, in checks. When the present is full, the bar goes one further, up to its picture.
   */
  const target = isFull ? required + 1 : completed;
  const progress = useSharedValue(target);
  /** At 0 the present is at rest, at 1 it is largest, at 2 it has its size back and the stars are gone. */
  const pulse = useSharedValue(0);
  const { registerSounds, playSound } = useComponentSound(SOUNDS);
  const shown = useRef(target);
  const isFocused = useIsFocused();
  // The checks of a long exercise are smaller, as the column must not cover the controls below it.
  const step = required > MOST_CHECKS ? (STEP * (MOST_CHECKS - 1)) / required : STEP;

  const show = useEffectEvent(() => {
    if (!isSilent) registerSounds();
    const delay = target > shown.current ? STEP_DELAY : 0;
    return setTimeout(() => {
      shown.current = target;
      progress.set(withTiming(target, { duration: 300, easing: Easing.out(Easing.quad) }));
      const sound = `step${completed}`;
      if (!isSilent && sound in SOUNDS) playSound(sound as keyof typeof SOUNDS);
      if (!isFull) return;
      if (!isSilent) playSound('full');
      pulse.set(0);
      const swell = withTiming(1, { duration: 300, easing: Easing.out(Easing.quad) });
      pulse.set(withSequence(swell, withTiming(2, { duration: 400, easing: Easing.linear })));
    }, delay);
  });
  // A card counts while the child still looks at its last puzzle. The column grows when the child is back to see it.
  useEffect(() => {
    if (!isFocused || shown.current === target) return;
    const timer = show();
    return () => clearTimeout(timer);
  }, [target, isFocused]);
  useEffect(
    () => () => {
      cancelAnimation(progress);
      cancelAnimation(pulse);
    },
    [progress, pulse],
  );

  const bar = useAnimatedStyle(() => ({
    opacity: progress.get() < 0.1 ? 0 : 1,
    transform: [{ translateY: (required + 1 - progress.get()) * step }],
  }));
  const icon = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [required, required + 1], [0.6, 1], Extrapolation.CLAMP),
    transform: [{ scale: interpolate(pulse.get(), [0, 1, 2], [1, 1.5, 1]) }],
  }));
  const stars = useAnimatedStyle(() => ({
    opacity: interpolate(pulse.get(), [0, 1, 2], [0, 1, 0]),
    transform: [{ scale: interpolate(pulse.get(), [0, 1, 2], [0, 0.3, 1]) }],
  }));

  return (
    <View testID="present-progress" style={styles.pill}>
      <View style={[styles.groove, { height: step * (required + 1) }]}>
        <Animated.View style={[styles.bar, bar]} />
      </View>
      <View style={styles.present}>
        <AnimatedZImage source={require('../../images/stars-yellow-264@opt.png')} style={[styles.stars, stars]} />
        <AnimatedZImage
          source={require('../../images/present-30@opt.png')}
          style={[isSilent ? styles.smallIcon : styles.icon, icon]}
        />
      </View>
      {Array.from({ length: required }, (_, place) => required - 1 - place).map(index => (
        <Check key={index} index={index} size={step} progress={progress} />
      ))}
    </View>
  );
}

function Check({ index, size, progress }: { index: number; size: number; progress: SharedValue<number> }) {
  const mark = { width: 0.75 * size, height: 0.75 * size };
  const reached = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [index, index + 1], [0, 1], Extrapolation.CLAMP),
  }));
  return (
    <View testID="present-check" style={{ height: size }}>
      <ZImage source={require('../../images/check-purple-18@opt.png')} style={mark} />
      <AnimatedZImage source={require('../../images/check-white-18@opt.png')} style={[mark, styles.above, reached]} />
    </View>
  );
}

const square = (size: number) => ({ width: moderateScale(size), height: moderateScale(size) });
/** The height of a check. It is smaller on small phones, where the arrow begins right below the column. */
const STEP = Math.min(moderateScale(24), scale(24));
const MOST_CHECKS = 6;
/** How far a finger may miss the narrow column. */
const ROOM = moderateScale(6);

const styles = StyleSheet.create({
  column: { margin: -ROOM, padding: ROOM },
  quiet: { pointerEvents: 'none' },
  pill: {
    alignItems: 'center',
    width: moderateScale(36),
    paddingVertical: moderateScale(3),
    borderRadius: moderateScale(18),
    backgroundColor: 'white',
    // Sets the column off from the cards that scroll by behind it, which are white, too.
    boxShadow: '0 2px 8px rgba(43, 20, 112, 0.3)',
  },
  groove: {
    position: 'absolute',
    bottom: moderateScale(6),
    width: moderateScale(24),
    borderRadius: moderateScale(12),
    overflow: 'hidden',
  },
  bar: { width: '100%', height: '100%', borderRadius: moderateScale(12), backgroundColor: LIGHT_GREEN },
  present: {
    ...square(36),
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: moderateScale(3),
    pointerEvents: 'none',
  },
  icon: square(36),
  smallIcon: square(30),
  stars: { position: 'absolute', ...square(264) },
  above: { position: 'absolute' },
});
