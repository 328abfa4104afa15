import { useNavigation } from '@react-navigation/native';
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
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { appStore } from '#/core/store/appStore';
import { CloseIcon } from '#/shared/CloseIcon';
import type { AnySource } from '#/shared/getSource';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { AnimatedZImage } from '#/shared/ZImage';
import { Analytics } from '#/shell/Analytics';
import { useTranslation } from '#/shell/i18n';
import { useResultParams } from './useResultParams';

const STAR_OFFSET = moderateScale(18);
const SMALL_STAR = require('./images/star-72@opt.png');
const BIG_STAR = require('./images/star-108@opt.png');

/** In seconds: the stars come one after the other, then the light with their number. */
const LENGTH = 2.4;
const LIGHT_TIME = [1.8, 2.4];
const TURN_TIME = 20_000;

const linear = (duration: number) => ({ duration, easing: Easing.linear });

/** Celebrates a finished block. */
export function BlockResult() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { stars = 0 } = useResultParams<'BlockResult'>();
  const { right, bottom } = useSafeArea();
  const { animation, light, count } = useCelebration();
  useReport();

  return (
    <View style={styles.screen}>
      <CloseIcon style={styles.close} onClose={navigation.goBack} />
      <View accessible role="img" accessibilityLabel={`★ ${stars}`} style={styles.stars}>
        <AnimatedZImage source={require('./images/light-234@opt.png')} style={[styles.light, light]} />
        <Star animation={animation} from={0} source={SMALL_STAR} offset={STAR_OFFSET} style={styles.smallStar} />
        <Star animation={animation} from={0.6} source={BIG_STAR} style={styles.bigStar} />
        <Star animation={animation} from={1.2} source={SMALL_STAR} offset={STAR_OFFSET} style={styles.smallStar} />
        <Animated.View style={[styles.count, count]}>
          <Text style={styles.number}>{stars}</Text>
        </Animated.View>
      </View>
      <Text role="heading" style={styles.title}>
        {t('training:BlockResult.title')}
      </Text>
      <AnimatedZImage
        entering={SlideInRight.duration(600)}
        source={require('./images/mentor@opt.png')}
        style={[
          styles.mentor,
          { right: moderateScale(SPACING.medium) + right, bottom: moderateScale(SPACING.medium) + bottom },
        ]}
      />
    </View>
  );
}

function useCelebration() {
  const animation = useSharedValue(0);
  const rotation = useSharedValue(0);
  useEffect(() => {
    animation.set(withTiming(LENGTH, linear(LENGTH * 1000)));
    rotation.set(withRepeat(withTiming(1, linear(TURN_TIME)), -1));
    return () => {
      cancelAnimation(animation);
      cancelAnimation(rotation);
    };
  }, [animation, rotation]);

  const light = useAnimatedStyle(() => ({
    opacity: interpolate(animation.get(), LIGHT_TIME, [0, 1], 'clamp'),
    transform: [
      { rotate: `${rotation.get() * 360}deg` },
      { scale: interpolate(animation.get(), LIGHT_TIME, [0.34, 1], 'clamp') },
    ],
  }));
  const count = useAnimatedStyle(() => ({
    opacity: interpolate(animation.get(), LIGHT_TIME, [0, 1], 'clamp'),
    transform: [{ scale: interpolate(animation.get(), LIGHT_TIME, [0, 1], 'clamp') }],
  }));
  return { animation, light, count };
}

interface StarProps {
  animation: SharedValue<number>;
  /** When it comes, in seconds. */
  from: number;
  source: AnySource;
  /** How much lower than its neighbour it lies. */
  offset?: number;
  style: ViewStyle;
}

/** Turns upright while it grows a little too large, then settles. */
function Star({ animation, from, source, offset = 0, style }: StarProps) {
  const pop = useAnimatedStyle(() => {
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
    const params = threadId
      ? { theme_id: themeId, content_type: 'side_course', thread_id: threadId }
      : { problem_id: appStore.getState().training.problem?.id, content_type: 'logic' };
    Analytics.reportEvent('capsule_complete_showed', params, ['appsFlyer']);
  });
  useEffect(() => report(), []);
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#FFFFFF' },
  close: { top: moderateScale(SPACING.small) },
  stars: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: moderateScale(SPACING.regular),
  },
  light: { position: 'absolute', width: moderateScale(234), height: moderateScale(234) },
  smallStar: { width: moderateScale(72), height: moderateScale(72), marginHorizontal: moderateScale(-18) },
  bigStar: { width: moderateScale(108), height: moderateScale(108) },
  star: { width: '100%', height: '100%' },
  count: { position: 'absolute' },
  number: { ...textObject('bold', 'medium'), color: '#A2730D' },
  title: { ...textObject('bold', 'big'), color: '#39414B', textAlign: 'center' },
  mentor: { position: 'absolute', width: moderateScale(96), height: moderateScale(168) },
});
