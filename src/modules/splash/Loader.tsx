import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useTranslation } from '#/core/language/i18n';
import { moderateScale } from '#/shared/scaling';

const TRACK_WIDTH = moderateScale(102);
const BAR_WIDTH = moderateScale(24);
const HEIGHT = moderateScale(12);
const ONE_WAY_MS = 1000;

/** A bar that slides to and fro. Its animation needs no script, which is busy with the start. */
export function Loader() {
  const { t } = useTranslation();
  return (
    <View role="progressbar" accessibilityLabel={t('shared:loading')} style={styles.track}>
      <Animated.View style={styles.bar} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    width: TRACK_WIDTH,
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    overflow: 'hidden',
    backgroundColor: '#E9E4FB',
  },
  bar: {
    width: BAR_WIDTH,
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    backgroundColor: '#9A7CF0',
    animationName: {
      from: { transform: [{ translateX: 0 }] },
      to: { transform: [{ translateX: TRACK_WIDTH - BAR_WIDTH }] },
    },
    animationDuration: ONE_WAY_MS,
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  },
});
