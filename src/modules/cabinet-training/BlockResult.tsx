/*
 * Runs the celebration from one clock that counts seconds from 0 to `LENGTH`. The stars and the
 * number derive their looks from that shared value, each with its own stretch of time, while the
 * light and the confetti get the same start as a delay in milliseconds. The close icon and the
 * arrow both go back, and one analytics event is sent when the screen mounts.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  type SharedValue,
  SlideInRight,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Analytics } from '#/core/analytics/Analytics';
import { useTranslation } from '#/core/language/i18n';
import { appStore } from '#/core/store/appStore';
import { CloseIcon } from '#/shared/CloseIcon';
import { INK, TEXT } from '#/shared/colors';
import type { AnySource } from '#/shared/getSource';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { CheeringCub } from '#/shared/mentor/CheeringCub';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { AnimatedZImage } from '#/shared/ZImage';
import { ArrowButton } from './components/ArrowButton';
import { Light, TriumphScene } from './TriumphScene';
import { useHops } from './useHops';
import { useResultParams } from './useResultParams';

const STAR_OFFSET = moderateScale(24);
const SMALL_STAR = require('./images/star-72@opt.png');
const BIG_STAR = require('./images/star-108@opt.png');

/** In seconds: the stars come one after the other, then the light with their number, which counts up. */
const LENGTH = 3.4;
const LIGHT_TIME = [1.8, 2.4];
/**
 * The count starts 0.2 seconds after the number begins to appear, and ends just as the clock
 * stops, so the wheel comes to rest on the last number.
 */
const COUNT_TIME = [2, LENGTH];
/** The number of stars counts up in this many steps at most, so that a high number begins near its end. */
const MOST_STEPS = 20;

/** Celebrates a finished block. */
export function BlockResult() {
  const { t } = useTranslation();
  const goBack = useGoBack();
  // Without the parameter the wheel has a single row, which shows 0.
  const { stars = 0 } = useResultParams<'BlockResult'>();
  const animation = useTime();
  useReport();

  return (
    <>
      <TriumphScene
        confettiAt={LIGHT_TIME[0] * 1000}
        renderFigure={height => (
          <Animated.View entering={SlideInRight.duration(600)} style={styles.cub}>
            <CheeringCub height={height} />
          </Animated.View>
        )}
      >
        <View accessible role="img" accessibilityLabel={`★ ${stars}`} style={styles.stars}>
          <Light size={LIGHT_SIZE} delay={LIGHT_TIME[0] * 1000} />
          <Star animation={animation} from={0} source={SMALL_STAR} offset={STAR_OFFSET} style={styles.smallStar} />
          <Star animation={animation} from={0.6} source={BIG_STAR} style={styles.bigStar} />
          <Star animation={animation} from={1.2} source={SMALL_STAR} offset={STAR_OFFSET} style={styles.smallStar} />
          <Count animation={animation} to={stars} />
        </View>
        <Text role="heading" style={styles.title}>
          {t('training:BlockResult.title')}
        </Text>
      </TriumphScene>
      <CloseIcon onClose={goBack} />
      <WayOn onPress={goBack} />
    </>
  );
}

/** The arrow stands where it stood in the puzzles, and hops at once. */
function WayOn({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { right, bottom } = useSafeArea();
  const { hop, startHopping } = useHops();
  // The effect event lets the effect run once with no dependencies, even if `startHopping` is a
  // new function on each render.
  const invite = useEffectEvent(startHopping);
  useEffect(() => invite(), []);
  const place = { right: right + moderateScale(SPACING.small), bottom: bottom + moderateScale(SPACING.small) };
  return (
    <Animated.View style={[styles.arrow, place, hop]}>
      <ArrowButton accessibilityLabel={t('shared:continue')} onPress={onPress} />
    </Animated.View>
  );
}

function useTime(): SharedValue<number> {
  const animation = useSharedValue(0);
  useEffect(() => {
    // The target is in seconds and the duration in milliseconds. Together with linear easing this
    // makes the value equal to the seconds passed, which the times at the top rely on.
    animation.set(withTiming(LENGTH, { duration: LENGTH * 1000, easing: Easing.linear }));
    return () => cancelAnimation(animation);
  }, [animation]);
  return animation;
}

/** Runs up to its number like the wheel of a meter. */
function Count({ animation, to }: { animation: SharedValue<number>; to: number }) {
  // With 50 stars the wheel holds the 21 numbers from 30 to 50, with 3 stars those from 0 to 3.
  const steps = Math.min(to, MOST_STEPS);
  const arrival = useAnimatedStyle(() => ({
    opacity: interpolate(animation.get(), LIGHT_TIME, [0, 1], 'clamp'),
    transform: [{ scale: interpolate(animation.get(), LIGHT_TIME, [0, 1], 'clamp') }],
  }));
  const wheel = useAnimatedStyle(() => {
    // `left` falls from 1 to 0 during the count. Its square makes the wheel slow down: halfway, at
    // 2.7 seconds, `left` is 0.5 and the wheel has done 0.75 of its way, so with 50 stars it shows
    // 45.
    const left = 1 - interpolate(animation.get(), COUNT_TIME, [0, 1], 'clamp');
    return { transform: [{ translateY: (left * left - 1) * steps * NUMBER_HEIGHT }] };
  });
  // The outer view is one number high and clips the rest, while the inner one slides up behind it.
  return (
    <Animated.View style={[styles.count, arrival]}>
      <Animated.View style={wheel}>
        {Array.from({ length: steps + 1 }, (_, step) => to - steps + step).map(number => (
          <Text key={number} style={styles.number}>
            {number}
          </Text>
        ))}
      </Animated.View>
    </Animated.View>
  );
}

interface StarProps {
  /**
   * The clock from `useTime`, in seconds.
   */
  animation: SharedValue<number>;
  /** The second at which the star appears. */
  from: number;
  source: AnySource;
  /** How much lower the star lies than the one in the middle. */
  offset?: number;
  /**
   * Gives the star its size, which the picture inside fills.
   */
  style: ViewStyle;
}

/** Turns upright while it grows a little too large, then settles. */
function Star({ animation, from, source, offset = 0, style }: StarProps) {
  const pop = useAnimatedStyle(() => {
    // Negative until the star's turn, when the clamps keep it invisible. A star needs 0.6 seconds
    // to settle, so each starts as the one before comes to rest, and the last is done at 1.8, when
    // the light begins. The offset comes before the rotation in the transform, so that it points
    // straight down however far the star is turned.
    const time = animation.get() - from;
    return {
      opacity: interpolate(time, [0, 0.4], [0, 1], 'clamp'),
      transform: [
        { translateY: offset },
        { rotate: `${interpolate(time, [0, 0.4], [74, 0], 'clamp')}deg` },
        { scale: interpolate(time, [0, 0.4, 0.6], [0.34, 1.12, 1], 'clamp') },
      ],
    };
  });
  return (
    <Animated.View style={[style, pop]}>
      <AnimatedZImage source={source} style={styles.star} />
    </Animated.View>
  );
}

function useReport(): void {
  const { themeId, threadId } = useResultParams<'BlockResult'>();
  const report = useEffectEvent(() => {
    // A `threadId` marks a block of a side course. Otherwise the event names the problem that is
    // in the store at that moment, read without subscribing to it.
    const params = threadId
      ? { theme_id: themeId, content_type: 'side_course', thread_id: threadId }
      : { problem_id: appStore.getState().training.problem?.id, content_type: 'logic' };
    Analytics.reportEvent('capsule_complete_showed', params, ['appsFlyer']);
  });
  useEffect(() => report(), []);
}

/**
 * The components read these sizes only while rendering, when the module has finished loading, but
 * `styles` reads them at once and has to stay below them.
 */
const LIGHT_SIZE = moderateScale(234);
/**
 * Both the height of a row and the distance the wheel moves per number. If the two differed, the
 * wheel would stop between numbers.
 */
const NUMBER_HEIGHT = moderateScale(60);

/**
 * The arrow's width and the cub's margin are the same 72 and have to change together.
 */
const styles = StyleSheet.create({
  arrow: { position: 'absolute', width: moderateScale(72) },
  // Keeps the cub out of the arrow's column.
  cub: { marginRight: moderateScale(72) },
  stars: {
    minHeight: LIGHT_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  smallStar: { width: moderateScale(96), height: moderateScale(96), marginHorizontal: moderateScale(-24) },
  bigStar: { width: moderateScale(150), height: moderateScale(150) },
  star: { width: '100%', height: '100%' },
  count: { position: 'absolute', height: NUMBER_HEIGHT, overflow: 'hidden' },
  number: {
    ...textObject('black', 'huge'),
    height: NUMBER_HEIGHT,
    lineHeight: NUMBER_HEIGHT,
    color: INK,
    textAlign: 'center',
  },
  title: {
    ...textObject('black', 'large'),
    marginTop: moderateScale(SPACING.tiny),
    color: TEXT,
    textAlign: 'center',
  },
});
