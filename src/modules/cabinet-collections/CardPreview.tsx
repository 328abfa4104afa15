import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  Extrapolation,
  FadeIn,
  FadeOut,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTranslation } from '#/core/language/i18n';
import type { AnySource } from '#/shared/getSource';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';

interface Props {
  picture?: AnySource;
  /** The picture's size before scaling. */
  width: number;
  height: number;
  onClose: () => void;
}

const SPRING = { stiffness: 100, damping: 15, mass: 1 };
/** Closing ends when the card is gone. A swinging spring would keep the dark layer for half a second longer. */
const GONE = { ...SPRING, overshootClamping: true };
const DIM = FadeIn.duration(300);
const CLEAR = FadeOut.duration(200);

/** Shows a card large, over a dark layer. It turns up as it appears, and a press anywhere closes it. */
export function CardPreview({ picture, width, height, onClose }: Props) {
  const { t } = useTranslation();
  const progress = useSharedValue(0);
  const end = useEffectEvent(onClose);

  useEffect(() => {
    progress.set(withSpring(1, SPRING));
    return () => cancelAnimation(progress);
  }, [progress]);

  const flip = useAnimatedStyle(() => {
    const now = progress.get();
    return {
      opacity: now,
      transform: [
        { perspective: 1000 },
        { rotateX: `${interpolate(now, [0, 1], [180, 0], Extrapolation.CLAMP)}deg` },
        { rotate: '-2deg' },
        { scale: now },
      ],
    };
  });

  // A second press ends the animation, which calls `finish` at once.
  const close = () => {
    const finish = () => end();
    progress.set(
      withSpring(0, GONE, () => {
        scheduleOnRN(finish);
      }),
    );
  };

  return (
    <Animated.View entering={DIM} exiting={CLEAR} style={styles.layer}>
      <SoundTouchable accessibilityLabel={t('shared:close')} style={styles.middle} onPress={close}>
        <Animated.View style={flip}>
          <ZImage
            source={picture}
            resizeMode="contain"
            style={{ width: moderateScale(width), height: moderateScale(height) }}
          />
        </Animated.View>
      </SoundTouchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, zIndex: 60, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
