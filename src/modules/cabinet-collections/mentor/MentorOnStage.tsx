import { type Ref, useEffect } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { Easing, interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { MentorFigure, type MentorFigureHandle } from '#/shared/mentor/MentorFigure';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale } from '#/shared/scaling';

export const MENTOR_NAME = 'Bromli';

/**
 * The mentor stands in the middle until the child has greeted him, then beside the sections. On a section's page he's
 * in the corner.
 */
export type MentorPlace = 'middle' | 'aside' | 'corner';

interface Props {
  ref: Ref<MentorFigureHandle>;
  isShown: boolean;
  place: MentorPlace;
  onPress: () => void;
}

const HEIGHT = moderateScale(300);
const EASE = Easing.inOut(Easing.quad);
/** The places as numbers, so that he can be between them. */
const STEPS: Record<MentorPlace, number> = { middle: 0, aside: 1, corner: 2 };
const SCALES = [1, 0.7, 0.45];
/** Milliseconds of his way into the corner. He has to be gone before the page's content slides in where he stood. */
const CLEARING = 350;

/** The mentor over the screens of the area. */
export function MentorOnStage({ ref, isShown, place, onPress }: Props) {
  const step = STEPS[place];
  const progress = useSharedValue(step);
  useEffect(() => {
    progress.set(withTiming(step, { duration: step === STEPS.corner ? CLEARING : 1000, easing: EASE }));
  }, [step, progress]);

  const { width, height } = useWindowDimensions();
  const right = [0, width / 2 - moderateScale(118), width / 2 - moderateScale(76)];
  // In the corner his feet stand on the lower edge.
  const down = [0, moderateScale(36), (height - HEIGHT * SCALES[2]) / 2 - moderateScale(6)];
  const way = useAnimatedStyle(() => {
    const now = progress.get();
    return {
      transform: [
        { translateX: interpolate(now, [0, 1, 2], right) },
        { translateY: interpolate(now, [0, 1, 2], down) },
        { scale: interpolate(now, [0, 1, 2], SCALES) },
      ],
    };
  });

  return (
    <Animated.View style={[styles.stage, !isShown && styles.away, { top: (height - HEIGHT) / 2 }, way]}>
      <SoundTouchable accessibilityLabel={MENTOR_NAME} onPress={onPress}>
        <MentorFigure ref={ref} isShown={isShown} height={HEIGHT} />
      </SoundTouchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  stage: { position: 'absolute', zIndex: 50, alignSelf: 'center', pointerEvents: 'box-none' },
  away: { display: 'none' },
});
