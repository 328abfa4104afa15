import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  ReduceMotion,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { BOX_STATE } from '#/core/content/boxState';
import { appStore, useAppSelector } from '#/core/store/appStore';
import { useExperiment } from '#/core/store/selectors';
import { TEXT } from '#/shared/colors';
import { fetchPictures } from '#/shared/fetchPictures';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage, ZImageBackground } from '#/shared/ZImage';
import { GLAD_STAR } from './VariantButton';

const FAIL = require('../images/fail-background@opt.png');
const HEART = require('../images/heart-78@opt.png');
const SUCCESS = require('../images/success-background@opt.png');
const DOUBLE_STAR = require('../images/x2-stars-108@opt.png');
const STAR = require('../images/star-78@opt.png');

/** Loads the pictures of the verdict ahead, as it only shows for a moment. */
export function fetchVerdict(): void {
  fetchPictures(FAIL, HEART, SUCCESS, DOUBLE_STAR, STAR, GLAD_STAR);
}

/**
 * The badge also moves when the system is set to reduce motion. Otherwise its animation would jump to the end, where
 * the badge is hidden.
 */
const reduceMotion = ReduceMotion.Never;

/** Milliseconds in which the badge appears, flies to the other stars, and the stars disappear. */
const COMES = [0, 300];
const FLIES = [900, 1500];
const GOES = [2700, 3000];

/**
 * Shows over a judged problem for a moment: the stars won, which fly to the child's others, or a heart for a mistake.
 */
export function AnswerFeedback() {
  const time = useSharedValue(0);
  const [size, setSize] = useState({ width: 0, height: 0 });
  const isCorrect = useAppSelector(state => state.training.passing?.isCorrect);
  const stars = useAppSelector(state => state.training.passing?.stars);
  const hasPresents = useExperiment('presentFunctionality');
  useEffect(() => {
    time.set(withTiming(GOES[1], { duration: GOES[1], easing: Easing.linear, reduceMotion }));
    return () => cancelAnimation(time);
  }, [time]);

  const wins = Boolean(isCorrect && stars && !hasPresents);
  const aside = (size.width + COLUMN) / 2;
  const up = (size.height - PURSE.height) / 2 - PURSE.top;
  const badge = useAnimatedStyle(() => {
    const now = time.get();
    const way = wins ? interpolate(now, FLIES, [0, 1], 'clamp') ** 2 : 0;
    const end = wins ? [FLIES[1] - 80, FLIES[1]] : [1500, GOES[1]];
    return {
      opacity: interpolate(now, [...COMES, ...end], [0, 1, 1, 0], 'clamp'),
      transform: [{ translateX: way * aside }, { translateY: -way * up }, { scale: 1 - way * 0.88 }],
    };
  });

  return (
    <View style={styles.layer} onLayout={event => setSize(event.nativeEvent.layout)}>
      {wins && <Purse time={time} won={stars ?? 0} />}
      <Animated.View style={badge}>
        <Card />
      </Animated.View>
    </View>
  );
}

/** The number of all the child's stars, which shows while new ones arrive. */
function Purse({ time, won }: { time: SharedValue<number>; won: number }) {
  const total = useAppSelector(state => state.auth.user?.stars ?? 0);
  const arrival = FLIES[1];
  const purse = useAnimatedStyle(() => ({
    opacity: interpolate(time.get(), [...COMES, ...GOES], [0, 1, 1, 0], 'clamp'),
    transform: [
      { scale: interpolate(time.get(), [arrival - 60, arrival + 120, arrival + 320], [1, 1.25, 1], 'clamp') },
    ],
  }));
  const before = useAnimatedStyle(() => ({ opacity: time.get() < arrival ? 1 : 0 }));
  const after = useAnimatedStyle(() => ({ opacity: time.get() < arrival ? 0 : 1 }));
  return (
    <Animated.View aria-hidden style={[styles.purse, purse]}>
      <ZImage source={STAR} style={styles.purseStar} />
      <View>
        <Animated.View style={after}>
          <Text style={styles.total}>{total}</Text>
        </Animated.View>
        <Animated.View style={[StyleSheet.absoluteFill, before]}>
          <Text style={styles.total}>{Math.max(0, total - won)}</Text>
        </Animated.View>
      </View>
    </Animated.View>
  );
}

function Card() {
  const passing = useAppSelector(state => state.training.passing);
  const hasPresents = useExperiment('presentFunctionality');
  const { amountOfMistakes, isFinal } = getRecord();

  if (!passing?.isCorrect) {
    if (isFinal) return null;
    return (
      <ZImageBackground source={FAIL} resizeMode="contain" style={styles.card}>
        <ZImage source={HEART} style={styles.icon} />
      </ZImageBackground>
    );
  }

  const { stars } = passing;
  if (!stars || hasPresents) return null;
  const isDoubled = !amountOfMistakes && stars % 2 === 0;
  return (
    <ZImageBackground source={SUCCESS} resizeMode="contain" style={styles.card}>
      <Text style={styles.sum}>+{stars}</Text>
      {isDoubled ? (
        <ZImageBackground source={DOUBLE_STAR} style={styles.doubleStar}>
          <Text style={[styles.half, styles.firstHalf]}>{stars / 2}</Text>
          <Text style={[styles.half, styles.secondHalf]}>{stars / 2}</Text>
        </ZImageBackground>
      ) : (
        <ZImageBackground source={STAR} style={[styles.icon, styles.star]}>
          <Text style={styles.count}>{stars}</Text>
        </ZImageBackground>
      )}
    </ZImageBackground>
  );
}

/** The child's mistakes at the current problem, and whether it was solved. */
function getRecord(): { amountOfMistakes: number; isFinal: boolean } {
  const { training, course } = appStore.getState();
  return (
    training.blockProgress?.problems[training.problem?.id ?? 0] ?? {
      amountOfMistakes: 0,
      isFinal: course.activeSideProblem?.boxState === BOX_STATE.COMPLETED,
    }
  );
}

/**
 * The purse hangs in the arrow's column, beside the puzzle and its explanation, and above the bar of the next present.
 */
const COLUMN = moderateScale(96);
const PURSE = { width: moderateScale(88), height: moderateScale(42), top: moderateScale(SPACING.small) };

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  purse: {
    ...PURSE,
    position: 'absolute',
    right: -(COLUMN + PURSE.width) / 2,
    flexDirection: 'row',
    gap: moderateScale(SPACING.xtiny),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(SPACING.regular),
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 8px rgba(57, 65, 75, 0.25)',
  },
  purseStar: { width: moderateScale(30), height: moderateScale(30) },
  total: { ...textObject('black', 'regular'), color: TEXT, textAlign: 'center' },
  card: {
    width: moderateScale(300),
    height: moderateScale(170),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: moderateScale(78), height: moderateScale(78) },
  star: { alignItems: 'center', justifyContent: 'center' },
  sum: { ...textObject('black', 'huge'), marginRight: moderateScale(SPACING.tiny), color: '#FFFFFF' },
  count: { ...textObject('bold', 'medium'), paddingTop: moderateScale(SPACING.xtiny), color: '#8A4B00' },
  doubleStar: { width: moderateScale(108), height: moderateScale(90) },
  half: {
    ...textObject('bold', 'regular'),
    position: 'absolute',
    width: moderateScale(36),
    color: '#8A4B00',
    textAlign: 'center',
  },
  firstHalf: { left: moderateScale(18), top: moderateScale(22) },
  secondHalf: { right: moderateScale(18), top: moderateScale(38) },
});
