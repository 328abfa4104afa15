import type { ReactNode, Ref } from 'react';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTranslation } from '#/core/language/i18n';
import { FitView } from '#/shared/FitView';
import { useModalFrame } from '#/shared/hooks/useModalFrame';
import { usePressDown } from '#/shared/hooks/usePressDown';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { useCloseOnBack } from '#/shell/useCloseOnBack';

export interface CardFrame {
  runEnterAnimation(): void;
  runCloseAnimation(): void;
}

interface Props {
  ref: Ref<CardFrame>;
  onClose: () => void;
  height: number;
  picture?: { width?: number; color: string; content: ReactNode };
  children: ReactNode;
}

const PICTURE_WIDTH = 210;
/** How far below its place the card begins. */
const DEPTH = moderateScale(100);
const FADE_MS = 200;
const RISE_MS = 400;

/** The white card of a notice, which rises over the darkened screen. `onClose` is called when it has faded out. */
export function AnimatedCardFrame({ ref, onClose, height, picture, children }: Props) {
  const { t } = useTranslation();
  const backdrop = useSharedValue(0);
  const card = useSharedValue(0);
  const isClosing = useRef(false);

  const close = () => {
    // A second touch must not close the notice that waits behind this one.
    if (isClosing.current) return;
    isClosing.current = true;
    backdrop.set(withTiming(0, { duration: FADE_MS, easing: Easing.linear }));
    card.set(
      withTiming(0, { duration: FADE_MS, easing: Easing.linear }, () => {
        scheduleOnRN(onClose);
      }),
    );
  };

  useImperativeHandle(ref, () => ({
    runEnterAnimation: () => {
      backdrop.set(withTiming(1, { duration: FADE_MS, easing: Easing.linear }));
      card.set(withTiming(1, { duration: RISE_MS, easing: Easing.linear }));
    },
    runCloseAnimation: close,
  }));
  useCloseOnBack(close);
  const dialog = useModalFrame();
  const cross = usePressDown(close);

  const backdropStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(backdrop.get(), [0, 1], ['rgba(0,0,0,0)', 'rgba(0,0,0,0.7)']),
  }));
  const cardStyle = useAnimatedStyle(() => ({
    opacity: card.get(),
    transform: [{ translateY: interpolate(card.get(), [0, 1], [DEPTH, 0]) }],
  }));

  return (
    <Animated.View {...dialog} style={[StyleSheet.absoluteFill, styles.backdrop, backdropStyle]}>
      <Animated.View style={cardStyle}>
        <FitView>
          <View style={[styles.card, { height: moderateScale(height) }]}>
            {picture ? (
              <View
                style={[
                  styles.picture,
                  { width: moderateScale(picture.width ?? PICTURE_WIDTH), backgroundColor: picture.color },
                ]}
              >
                {picture.content}
              </View>
            ) : null}
            <View style={styles.column}>{children}</View>
          </View>
          <View style={styles.cross}>
            <SoundTouchable {...cross} accessibilityLabel={t('shared:close')}>
              <ZImage source={require('#/shared/images/close-red-54@opt.png')} style={styles.crossPicture} />
            </SoundTouchable>
          </View>
        </FitView>
      </Animated.View>
    </Animated.View>
  );
}

/** Returns the reference that `AnimatedCardFrame` needs, and lets the card rise as soon as it's drawn. */
export function useCardFrame(onShow?: () => void) {
  const frame = useRef<CardFrame>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: shown once
  useEffect(() => {
    onShow?.();
    frame.current?.runEnterAnimation();
  }, []);
  return frame;
}

const styles = StyleSheet.create({
  backdrop: { zIndex: 100, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: moderateScale(498),
    flexDirection: 'row',
    overflow: 'hidden',
    borderRadius: moderateScale(18),
    backgroundColor: 'white',
  },
  picture: { alignItems: 'center', justifyContent: 'center' },
  column: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  cross: { position: 'absolute', top: -moderateScale(18), right: -moderateScale(24) },
  crossPicture: { width: moderateScale(54), height: moderateScale(54) },
});
