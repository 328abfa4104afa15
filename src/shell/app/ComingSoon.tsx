/*
 * Shows a gently moving cub and a short text, and goes back on a press. One shared value,
 * `breath`, runs between 0 and 1 and drives both the lift and the growth of the picture, without
 * drawing the component again.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { useTranslation } from '../i18n';
import { NavigationService } from '../NavigationService';

/**
 * Milliseconds for one way; up and back down take 2800.
 */
const BREATH = 1400;

/** Stands in for a screen that isn't built yet. */
export function ComingSoon() {
  return <Building onClose={() => NavigationService.goBack()} />;
}

/** Small children look at the cub and go back by the cross; a press anywhere leads back, too. */
function Building({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  const { top, left } = useSafeArea();
  const breath = useSharedValue(0);
  useEffect(() => {
    // -1 repeats without end, and `true` runs every second round backwards, so the cub sinks back
    // instead of jumping.
    breath.set(withRepeat(withTiming(1, { duration: BREATH, easing: Easing.inOut(Easing.ease) }), -1, true));
    // An endless animation doesn't finish by itself, so it is stopped when the screen goes.
    return () => cancelAnimation(breath);
  }, [breath]);
  // At the top of a breath, with the value at 1, the cub is 4 points higher and 2% larger.
  const breathing = useAnimatedStyle(() => ({
    transform: [{ translateY: -4 * breath.get() }, { scale: 1 + 0.02 * breath.get() }],
  }));

  // The whole screen is a single button. The cross is just a picture inside it, moved in by the
  // safe area so that a notch doesn't cover it.
  return (
    <SoundTouchable style={styles.screen} accessibilityLabel={t('shared:close')} onPress={onClose}>
      <Animated.View style={breathing}>
        <ZImage source={require('./images/building@opt.webp')} style={styles.cub} />
      </Animated.View>
      <Text style={[textObject('bold', 'large', 'header'), styles.text]}>{t('shared:comingSoon')}</Text>
      <ZImage
        source={require('#/shared/images/close-54@opt.png')}
        style={[styles.close, { top: top + moderateScale(SPACING.tiny), left: left + moderateScale(SPACING.tiny) }]}
      />
    </SoundTouchable>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#7446EE' },
  cub: { width: moderateScale(240), height: moderateScale(221) },
  text: { color: 'white', textAlign: 'center' },
  close: { position: 'absolute', width: moderateScale(54), height: moderateScale(54) },
});
