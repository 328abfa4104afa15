import { type ComponentType, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Analytics } from '#/core/analytics/Analytics';
import { useTranslation } from '#/core/language/i18n';
import { INK, LIGHT_GREEN } from './colors';

import { useAssetPack } from './hooks/useAssetPack';
import { useEndlessTurn } from './hooks/useEndlessTurn';
import { useGoBack } from './hooks/useGoBack';
import { useSafeArea } from './hooks/useSafeArea';
import { useTimeInComponentInSeconds } from './hooks/useTimeInComponentInSeconds';
import { SoundTouchable } from './SoundTouchable';
import { moderateScale, SPACING } from './scaling';
import { Text } from './Text';
import { textObject } from './typography';
import { ZImage } from './ZImage';

/** A game screen that waits behind a loading screen until its asset pack is there. */
export function withAssetPack<Props extends object>(Component: ComponentType<Props>, packName: string) {
  return function AssetPackScreen(props: Props) {
    const { isLoaded, progress } = useAssetPack(packName);
    return isLoaded ? <Component {...props} /> : <PackLoader progress={progress} />;
  };
}

function PackLoader({ progress }: { progress: number }) {
  const { t } = useTranslation();
  const goBack = useGoBack();
  const { left, top } = useSafeArea();
  const getSeconds = useTimeInComponentInSeconds();
  const report = useEffectEvent(() => {
    Analytics.reportEvent('loading_screen_showed', {
      trigger: 'asset_pack',
      type: 'content',
      loading_time: getSeconds(),
    });
  });
  // Reported when the loading screen goes, whether the game opens or the child leaves.
  useEffect(() => () => report(), []);

  return (
    <View style={styles.screen}>
      <Bouncer />
      <ZImage source={require('./images/mentor-bust@opt.png')} style={styles.cub} resizeMode="contain" />
      <View
        role="progressbar"
        accessibilityLabel={t('shared:loading')}
        aria-valuenow={progress}
        aria-valuemin={0}
        aria-valuemax={100}
        style={styles.track}
      >
        <View style={[styles.fill, { width: `${progress}%` }]} />
      </View>
      <Text style={styles.label}>{progress}%</Text>
      <SoundTouchable
        accessibilityLabel={t('shared:close')}
        style={[styles.close, { left: CLOSE_LEFT + left, top: CLOSE_TOP + top }]}
        onPress={goBack}
      >
        <ZImage source={require('./images/close-36@opt.png')} style={styles.cross} />
      </SoundTouchable>
    </View>
  );
}

const BALLS = ['#FFDF60', '#5CBB73', '#8E6DF2'];

/** Three balls that the cub keeps in the air, one after the other. */
function Bouncer() {
  const time = useEndlessTurn(900);
  return (
    <View style={styles.balls}>
      {BALLS.map((color, index) => (
        <Ball key={color} color={color} index={index} time={time} />
      ))}
    </View>
  );
}

function Ball({ color, index, time }: { color: string; index: number; time: { get(): number } }) {
  const hop = useAnimatedStyle(() => ({
    transform: [{ translateY: -Math.abs(Math.sin((time.get() + index / BALLS.length) * Math.PI)) * HOP }],
  }));
  return <Animated.View style={[styles.ball, { backgroundColor: color }, hop]} />;
}

const HOP = moderateScale(42);
const CLOSE_LEFT = moderateScale(SPACING.regular);
const CLOSE_TOP = moderateScale(SPACING.small);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#E3F4FE' },
  balls: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    width: moderateScale(120),
    height: moderateScale(72),
    marginBottom: moderateScale(SPACING.tiny),
  },
  cub: { width: moderateScale(120), height: moderateScale(120) },
  ball: { width: moderateScale(24), height: moderateScale(24), borderRadius: moderateScale(12) },
  track: {
    width: moderateScale(300),
    height: moderateScale(18),
    marginBottom: moderateScale(SPACING.small),
    borderRadius: moderateScale(9),
    overflow: 'hidden',
    backgroundColor: '#FFFFFF',
  },
  fill: { height: '100%', borderRadius: moderateScale(9), backgroundColor: LIGHT_GREEN },
  label: { ...textObject('bold'), color: INK },
  close: { position: 'absolute', zIndex: 10 },
  cross: { width: moderateScale(36), height: moderateScale(36) },
});
