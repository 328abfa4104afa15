import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { BOX_STATE } from '#/core/content/boxState';
import { appStore, useAppSelector } from '#/core/store/appStore';
import { useExperiment } from '#/core/store/selectors';
import { fetchAhead } from '#/platform/packDelivery';
import { getAssetAddress } from '#/shared/getAssetAddress';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage, ZImageBackground } from '#/shared/ZImage';

const FAIL = require('../images/fail-background@opt.png');
const HEART = require('../images/heart-78@opt.png');
const SUCCESS = require('../images/success-background@opt.png');
const DOUBLE_STAR = require('../images/x2-stars-108@opt.png');
const STAR = require('../images/star-78@opt.png');

// The badge shows for a moment only: its pictures must not come while it fades again.
for (const picture of [FAIL, HEART, SUCCESS, DOUBLE_STAR, STAR]) {
  fetchAhead(getAssetAddress(picture)).catch(() => {
    // It is asked for again when it shows.
  });
}

/** Where the system holds back motion a jump to the end would hide the badge at once; fading disturbs nobody. */
const reduceMotion = ReduceMotion.Never;

/** Flashes over a judged problem: the stars won, or a heart. */
export function AnswerFeedback() {
  const opacity = useSharedValue(0);
  useEffect(() => {
    const fadeTo = (value: number, duration: number) => withTiming(value, { duration, reduceMotion });
    opacity.set(withSequence(reduceMotion, fadeTo(1, 500), withDelay(1000, fadeTo(0, 1500), reduceMotion)));
    return () => cancelAnimation(opacity);
  }, [opacity]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <Animated.View style={[styles.layer, fade]}>
      <Card />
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

/** What is known of the child's tries at the current problem. */
function getRecord(): { amountOfMistakes: number; isFinal: boolean } {
  const { training, course } = appStore.getState();
  return (
    training.blockProgress?.problems[training.problem?.id ?? 0] ?? {
      amountOfMistakes: 0,
      isFinal: course.activeSideProblem?.boxState === BOX_STATE.COMPLETED,
    }
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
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
  count: { ...textObject('bold', 'medium'), paddingTop: moderateScale(SPACING.xtiny), color: '#D18224' },
  doubleStar: { width: moderateScale(108), height: moderateScale(90) },
  half: {
    ...textObject('bold', 'regular'),
    position: 'absolute',
    width: moderateScale(36),
    color: '#D18224',
    textAlign: 'center',
  },
  firstHalf: { left: moderateScale(18), top: moderateScale(22) },
  secondHalf: { right: moderateScale(18), top: moderateScale(38) },
});
