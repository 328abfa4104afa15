/*
 * Divides the steps into sections and draws a title and a bar for them. A section ends at a step
 * whose component has the display name 'Complete', so the sections follow the list that is passed
 * in. One shared value moves towards the current step, and the titles and bars derive their
 * opacity and width from it, which animates them without rendering React again.
 */
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useTranslation } from '#/core/language/i18n';
import { TEXT } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { PAGE_SIDE } from '../pageSizes';
import type { OnboardingStep } from './stepMachine';

const TITLES = [
  'start:Ob3Steps.Loader.profile',
  'start:Ob3Steps.Loader.skills',
  'start:Ob3Steps.Loader.schedule',
] as const;
/**
 * Time for one change of `step`, however many steps it spans. For a move of one step, the change
 * of titles below takes a tenth of it, 40 ms.
 */
const MOVE_MS = 400;
/** In this part of a step one title makes way for the next. */
const CHANGE = 0.1;

interface Props {
  steps: readonly OnboardingStep[];
  /** Position of the shown step among `steps`. */
  step: number;
}

/** The three sections of the questions, each with a bar that its last page fills. */
export function StepsProgressHeader({ steps, step }: Props) {
  const { t } = useTranslation();
  // The indexes of the closing steps, in order. With 'Complete' at 3, 9 and 12 this is [3, 9, 12].
  const ends = steps.flatMap(({ component }, index) => (component.displayName === 'Complete' ? [index] : []));
  // Begins at the current step, so nothing moves when the header first appears.
  const position = useSharedValue(step);

  useEffect(() => {
    position.set(withTiming(step, { duration: MOVE_MS, easing: Easing.linear }));
  }, [position, step]);

  // Ends [3, 9, 12] give the sections 0–3, 4–9 and 10–12. Titles are counted from the back: with
  // two ends the first gets TITLES[3 - 2 + 0], the skills title, and the profile title is left
  // out. More ends than titles would leave the first ones without a title.
  const sections = ends.map((end, index) => {
    const previousEnd = ends[index - 1];
    return {
      title: t(TITLES[TITLES.length - ends.length + index]),
      start: previousEnd === undefined ? 0 : previousEnd + 1,
      end,
      isLast: index === ends.length - 1,
    };
  });
  // The first section that ends at or after the step: with the ends above, step 3 is still in the
  // first and step 4 in the second. After the last end there is none, and the bar has no label.
  const current = sections.find(({ end }) => step <= end);

  return (
    <View
      role="progressbar"
      aria-label={current?.title}
      aria-valuenow={step}
      aria-valuemin={0}
      aria-valuemax={steps.length - 1}
      style={styles.header}
    >
      <View style={styles.titles}>
        {sections.map(({ title, start, end, isLast }) => (
          <TitleText key={title} text={title} position={position} start={start} end={isLast ? undefined : end} />
        ))}
      </View>
      <View style={styles.bars}>
        {sections.map(({ title, start, end }) => (
          <ProgressBar key={title} position={position} start={start} end={end} />
        ))}
      </View>
    </View>
  );
}

interface SectionProps {
  position: SharedValue<number>;
  start: number;
  end: number;
}

/** A section's title. It's seen from the end of the section before to the end of its own; the last title stays. */
function TitleText({
  text,
  position,
  start,
  end,
}: Omit<SectionProps, 'end'> & { text: string; end: number | undefined }) {
  const fade = useAnimatedStyle(() => {
    const at = position.get();
    // A section starting at 4 fades in between 3 and 3.1, just where the section ending at 3 fades
    // out, so at 3.05 both are at one half. A section starting at 0 has nothing to wait for.
    const comes = start === 0 ? 1 : interpolate(at, [start - 1, start - 1 + CHANGE], [0, 1], 'clamp');
    const stays = end === undefined ? 1 : interpolate(at, [end, end + CHANGE], [1, 0], 'clamp');
    // The lower value wins, so a title is hidden both before its section and after it.
    return { opacity: Math.min(comes, stays) };
  });
  return (
    <Animated.View style={[styles.title, fade]}>
      <Text numberOfLines={1} style={styles.titleText}>
        {text}
      </Text>
    </Animated.View>
  );
}

/**
 * For the section 4–9 the bar is empty at 4, half full at 6.5 and full at 9. Clamping keeps bars
 * of earlier sections full and those of later ones empty.
 */
function ProgressBar({ position, start, end }: SectionProps) {
  const fill = useAnimatedStyle(() => ({
    width: `${interpolate(position.get(), [start, end], [0, 100], 'clamp')}%`,
  }));
  // The tick appears when the moving position reaches the end, not when the step changes, and
  // disappears again on the way back.
  const check = useAnimatedStyle(() => ({ opacity: position.get() >= end ? 1 : 0 }));
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.fill, fill as StyleProp<ViewStyle>]} />
      <Animated.View style={[styles.check, check]}>
        <ZImage source={require('../images/check-16-12@opt.png')} style={styles.tick} />
      </Animated.View>
    </View>
  );
}

const BAR_HEIGHT = moderateScale(14);

/**
 * The titles lie on top of each other in one place, which is why they can fade into one another.
 * The tracks share the row equally, whatever the number of steps in a section.
 */
const styles = StyleSheet.create({
  header: { marginHorizontal: PAGE_SIDE, marginBottom: moderateScale(SPACING.big), gap: moderateScale(SPACING.small) },
  // Room for the back arrow at the left, and as much at the right.
  titles: { height: moderateScale(18), marginHorizontal: moderateScale(SPACING.medium) },
  title: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  titleText: { ...textObject('bold', 'small', 'text'), color: TEXT },
  bars: { flexDirection: 'row', gap: moderateScale(SPACING.tiny) },
  track: { flex: 1, height: BAR_HEIGHT, borderRadius: BAR_HEIGHT / 2, overflow: 'hidden', backgroundColor: '#E3E6EC' },
  fill: { height: '100%', borderRadius: BAR_HEIGHT / 2, backgroundColor: '#4BCB7E' },
  check: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  tick: { width: moderateScale(13), height: moderateScale(10) },
});
