import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  ReduceMotion,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTranslation } from '#/core/language/i18n';
import { CircularProgress } from '#/shared/CircularProgress';
import { LIGHT_GREEN, TEXT } from '#/shared/colors';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { PeekingCub } from '../PeekingCub';
import { PAGE_BOTTOM } from '../pageSizes';
import { SpokenTitle } from '../SpokenTitle';
import { usePageAnalytics } from '../usePageAnalytics';
import { Step } from './Step';
import { TryAgain } from './TryAgain';
import { useCourseStart } from './useCourseStart';

const PROGRESS_STEP_TITLES = [
  'start:Ob3Steps.Progress.step1',
  'start:Ob3Steps.Progress.step2',
  'start:Ob3Steps.Progress.step3',
] as const;

const RING_MS = 10_000;
/** The ring also moves on devices set to reduced motion, as it shows how far the work is. */
const reduceMotion = ReduceMotion.Never;

/** A ring that fills while the child's course is made ready. Then the child's own screen opens. */
export function Progress() {
  const { t } = useTranslation();
  const { top, bottom } = useSafeArea();
  const ring = useSharedValue(0);
  const pulse = useSharedValue(0);
  const [isRingDone, setRingDone] = useState(false);
  const isLate = useCourseStart(isRingDone);
  usePageAnalytics('course_ready', 170);

  useEffect(() => {
    const end = () => setRingDone(true);
    ring.set(0);
    ring.set(
      withTiming(1, { duration: RING_MS, easing: Easing.linear, reduceMotion }, isFilled => {
        if (!isFilled) return;
        const grow = withSpring(1, { stiffness: 50, damping: 12, mass: 1, reduceMotion });
        const fallBack = withTiming(0, { duration: 500, easing: Easing.bounce, reduceMotion }, isOver => {
          if (isOver) scheduleOnRN(end);
        });
        pulse.set(withDelay(400, withSequence(grow, fallBack), reduceMotion));
      }),
    );
    return () => {
      cancelAnimation(ring);
      cancelAnimation(pulse);
    };
  }, [ring, pulse]);

  const grown = useAnimatedStyle(() => ({ transform: [{ scale: interpolate(pulse.get(), [0, 1], [1, 1.2]) }] }));

  if (isLate) return <TryAgain />;
  return (
    <View style={[styles.screen, { paddingTop: top + moderateScale(55), paddingBottom: PAGE_BOTTOM + bottom }]}>
      <ZImage source={require('../images/progress-image@opt.png')} style={[styles.scenery, { top }]} />
      <View style={styles.ring}>
        <CircularProgress
          animation={ring}
          R={RADIUS}
          center={SIZE / 2}
          width={SIZE}
          height={SIZE}
          strokeWidth={STROKE}
          backgroundColor="#E3F4E8"
          color={LIGHT_GREEN}
        >
          <Animated.View style={grown}>
            <Percentage value={ring} />
          </Animated.View>
        </CircularProgress>
      </View>
      <SpokenTitle style={styles.title}>{t('start:Ob3Steps.Progress.title')}</SpokenTitle>
      <View style={styles.steps}>
        {PROGRESS_STEP_TITLES.map((title, index, { length }) => (
          <Step key={title} animation={ring} step={(index + 1) / length} title={t(title)} totalSteps={length} />
        ))}
      </View>
      <PeekingCub image={require('../images/cub-looks-up@opt.png')} />
    </View>
  );
}

/** Draws itself again at each new number; the screen around it stays as it is. */
function Percentage({ value }: { value: SharedValue<number> }) {
  const [percent, setPercent] = useState(0);
  useAnimatedReaction(
    () => Math.round(value.get() * 100),
    (now, before) => {
      if (now !== before) scheduleOnRN(setPercent, now);
    },
  );
  return (
    <Text role="progressbar" aria-valuenow={percent} style={styles.percentage}>
      {`${percent}%`}
    </Text>
  );
}

const RADIUS = moderateScale(246 / 2);
const STROKE = moderateScale(24);
const SIZE = 2 * RADIUS + STROKE;

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', backgroundColor: 'white' },
  scenery: { position: 'absolute', left: 0, width: '100%', height: 'auto', aspectRatio: 360 / 190 },
  ring: { borderRadius: SIZE / 2, backgroundColor: 'white' },
  percentage: { ...textObject('black', 'huge', 'text'), color: TEXT, textAlign: 'center' },
  title: {
    ...textObject('bold', 'medium', 'header'),
    marginTop: moderateScale(SPACING.medium),
    color: TEXT,
    textAlign: 'center',
  },
  steps: { width: moderateScale(236), marginTop: moderateScale(SPACING.medium), gap: moderateScale(SPACING.small) },
});
