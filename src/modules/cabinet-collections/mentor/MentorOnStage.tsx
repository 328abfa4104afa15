import { type Ref, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { MentorFigure, type MentorFigureHandle } from '#/shared/mentor/MentorFigure';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SCREEN_HEIGHT, SCREEN_WIDTH } from '#/shared/scaling';

export const MENTOR_NAME = 'Bromli';

interface Props {
  ref: Ref<MentorFigureHandle>;
  isShown: boolean;
  /** He makes room for the sections. */
  isAside: boolean;
  onPress: () => void;
}

const HEIGHT = 300;
const SMALL = 0.7;
const ASIDE = { fromEdge: 118, down: 36 };

/** The mentor over the screens of the area: in the middle at first, later in the lower right corner. */
export function MentorOnStage({ ref, isShown, isAside, onPress }: Props) {
  const progress = useSharedValue(isAside ? 1 : 0);
  useEffect(() => {
    progress.set(withTiming(isAside ? 1 : 0, { duration: 1000, easing: Easing.linear }));
  }, [isAside, progress]);

  const height = moderateScale(HEIGHT);
  const right = SCREEN_WIDTH / 2 - moderateScale(ASIDE.fromEdge);
  const down = moderateScale(ASIDE.down);
  const place = useAnimatedStyle(() => {
    const now = progress.get();
    return { transform: [{ translateX: now * right }, { translateY: now * down }, { scale: 1 - (1 - SMALL) * now }] };
  });

  return (
    <Animated.View style={[styles.stage, { top: (SCREEN_HEIGHT - height) / 2 }, place]}>
      <SoundTouchable accessibilityLabel={MENTOR_NAME} disabled={!isShown} aria-hidden={!isShown} onPress={onPress}>
        <MentorFigure ref={ref} isShown={isShown} height={height} />
      </SoundTouchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  stage: { position: 'absolute', zIndex: 50, alignSelf: 'center', pointerEvents: 'box-none' },
});
