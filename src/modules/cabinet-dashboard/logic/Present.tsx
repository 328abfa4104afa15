import { use, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
  ZoomIn,
} from 'react-native-reanimated';
import { BOX_STATE } from '#/core/content/boxState';
import { useTranslation } from '#/core/language/i18n';
import { useAppSelector } from '#/core/store/appStore';
import { isOnePuzzleInBlock } from '#/core/training/isOnePuzzleInBlock';
import { useEmitterValue } from '#/core/useEmitterValue';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { roomScale } from '#/shared/scaling';
import { AnimatedZImage, ZImage } from '#/shared/ZImage';
import { DashboardContext } from '../DashboardContext';
import type { PresentBox } from './PresentBox';

interface Props {
  item: PresentBox;
  /**
   * Called for children who play the track in one go (`isOnePuzzleInBlock`): shows the card that leads to the present.
   */
  onDisabledPresentPress: () => void;
}

/** Milliseconds in which the lock disappears, the present grows, stars burst, and the present gets its size back. */
const STAGES = [300, 500, 600, 300];
export const OPENING_TIME = STAGES.reduce((sum, duration) => sum + duration, 0);
/** Opacity of a locked present. */
const AT_REST = 0.6;

/** A present between the cards of the track. */
export function Present({ item, onDisabledPresentPress }: Props) {
  const { t } = useTranslation();
  const { togglePresentInfo } = use(DashboardContext);
  const boxState = useEmitterValue(item, 'state:change', box => box.boxState);
  const isOpening = useEmitterValue(item, 'state:change', box => box.isOpening);
  const isWide = useAppSelector(isOnePuzzleInBlock);
  const isDone = boxState === BOX_STATE.COMPLETED;
  const isOpen = isDone || boxState === BOX_STATE.CHANGE_STATE;

  const stage = useSharedValue(0);
  useEffect(() => {
    if (isOpening) {
      const run = STAGES.map((duration, index) => withTiming(index + 1, { duration, easing: Easing.linear }));
      stage.set(withSequence(...run));
    } else if (boxState !== BOX_STATE.CHANGE_STATE) {
      stage.set(0);
    }
  }, [isOpening, boxState, stage]);

  const present = useAnimatedStyle(() => ({
    opacity: interpolate(stage.get(), [0, 1], [AT_REST, 1], Extrapolation.CLAMP),
    transform: [{ scale: interpolate(stage.get(), [1, 2, 3, 4], [1, 1.05, 1.05, 1], Extrapolation.CLAMP) }],
  }));
  const lock = useAnimatedStyle(() => ({
    opacity: interpolate(stage.get(), [0, 1], [1, 0], Extrapolation.CLAMP),
  }));
  const stars = useAnimatedStyle(() => ({
    opacity: interpolate(stage.get(), [1, 2, 3], [0, 1, 0], Extrapolation.CLAMP),
    transform: [{ scale: interpolate(stage.get(), [1, 2, 3], [0, 1, 3], Extrapolation.CLAMP) }],
  }));

  const handlePress = () => {
    if (isDone) return;
    if (isWide) onDisabledPresentPress();
    else togglePresentInfo(true);
  };

  return (
    <SoundTouchable
      accessibilityLabel={t('course:PresentInfo.title')}
      style={[styles.box, isWide && styles.wideBox]}
      onPress={handlePress}
    >
      <AnimatedZImage source={require('../images/stars-72@opt.png')} style={[styles.stars, stars]} />
      <AnimatedZImage
        source={isOpen ? require('../images/present-completed-136@opt.png') : require('../images/present-136@opt.png')}
        resizeMode="contain"
        style={[styles.present, present]}
      />
      {isDone ? (
        <Animated.View entering={ZoomIn.duration(200)} style={isWide ? styles.wideTick : styles.tick}>
          <ZImage source={require('../images/complete-30@opt.png')} style={styles.whole} />
        </Animated.View>
      ) : (
        <Animated.View style={[isWide ? styles.wideLock : styles.lock, lock]}>
          <ZImage source={require('../images/lock-42@opt.png')} style={styles.whole} />
        </Animated.View>
      )}
    </SoundTouchable>
  );
}

const square = (size: number) => ({ width: roomScale(size), height: roomScale(size) });

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', width: roomScale(136), height: roomScale(192) },
  wideBox: { width: roomScale(186) },
  stars: { position: 'absolute', ...square(72) },
  present: { width: '100%', height: '100%' },
  whole: { width: '100%', height: '100%' },
  lock: { position: 'absolute', top: roomScale(94), left: roomScale(91), ...square(42) },
  wideLock: { position: 'absolute', bottom: roomScale(42), right: roomScale(10), ...square(50) },
  tick: { position: 'absolute', top: roomScale(106), left: roomScale(100), ...square(30) },
  wideTick: { position: 'absolute', bottom: roomScale(42), right: roomScale(10), ...square(44) },
});
