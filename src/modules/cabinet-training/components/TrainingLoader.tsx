import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedStyle, useFrameCallback, useSharedValue } from 'react-native-reanimated';
import { Analytics } from '#/core/analytics/Analytics';
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';
import { useTranslation } from '#/core/language/i18n';
import { appStore, useAppSelector } from '#/core/store/appStore';
import { fetchForOutage } from '#/shared/fetchPictures';
import type { AnySource } from '#/shared/getSource';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { useSafeValue } from '#/shared/hooks/useSafeValue';
import { useTimeInComponentInSeconds } from '#/shared/hooks/useTimeInComponentInSeconds';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Waiting } from '#/shared/Waiting';
import { AnimatedZImage, ZImage } from '#/shared/ZImage';
import { useTrainingParams } from '../useTrainingParams';

const FRAMES = require('../images/loader.png');
// Loaded ahead, as a child without a network waits longest.
fetchForOutage(FRAMES);

/** Milliseconds before the animation shows. */
const PATIENCE = 1500;

/** An animation over the screen when loading takes long. Touches go through it to the close button below. */
export function TrainingLoader() {
  const isLoading = useAppSelector(state => state.training.isLoading);
  const [isShown, setShown] = useState(false);
  const { t } = useTranslation();
  const { left } = useSafeArea();
  useLoadingReport(isLoading);

  if (isShown && !isLoading) setShown(false);
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setShown(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isLoading]);

  if (!isShown) return null;
  return (
    <View role="progressbar" accessibilityLabel={t('shared:loading')} style={styles.veil}>
      <View aria-hidden style={[styles.close, { left: left + moderateScale(SPACING.regular) }]}>
        <ZImage source={require('#/shared/images/close-54@opt.png')} style={styles.closePicture} />
      </View>
      <Waiting onRetry={() => NetInfoWatcher.processPendingRequests()}>
        <Loader image={FRAMES} dimensions={{ width: 4800, height: 100 }} fps={30} />
      </Waiting>
    </View>
  );
}

/** Reports once how long the child has waited for the first puzzle. */
function useLoadingReport(isLoading: boolean): void {
  const { tenant, topicId, threadId } = useSafeValue(useTrainingParams());
  const getLoadingTime = useTimeInComponentInSeconds();
  const isReported = useRef(false);

  const report = useEffectEvent(() => {
    if (isReported.current) return;
    isReported.current = true;
    const { problem, thread } = appStore.getState().training;
    const params = {
      trigger: 'content',
      id: problem?.id ?? null,
      type: !tenant ? 'logic' : thread?.isQuiz ? 'quiz' : 'side-course',
      thread_id: threadId,
      theme_id: topicId,
      loading_time: getLoadingTime(),
    };
    Analytics.reportEvent('loading_screen_showed', params, ['appsFlyer']);
  });

  const firstState = useSafeValue(isLoading);
  useEffect(() => {
    if (isLoading !== firstState) report();
  }, [isLoading, firstState]);
  useEffect(() => () => report(), []);
}

interface LoaderProps {
  /** A picture with square frames in one row. */
  image: AnySource;
  /** Width of the row, height of a frame. */
  dimensions: { width: number; height: number };
  /** Frames a second. */
  fps?: number;
}

/** Shows the frames of a picture one after another. */
function Loader({ image, dimensions: { width, height }, fps = 60 }: LoaderProps) {
  const offset = useSharedValue(0);
  const ticks = useSharedValue(0);
  useFrameCallback(({ timeSincePreviousFrame }) => {
    ticks.set(ticks.get() + (timeSincePreviousFrame ?? 0));
    // A little less than a frame's time, as the display's own frames never add up to it exactly.
    if (ticks.get() <= 1000 / fps - 0.1) return;
    ticks.set(0);
    offset.set((offset.get() + height) % width);
  });
  const move = useAnimatedStyle(() => ({ transform: [{ translateX: -offset.get() }] }));

  return (
    <View style={{ width: height, height, overflow: 'hidden' }}>
      <AnimatedZImage source={image} style={[{ width, height }, move]} />
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    zIndex: 100,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
    pointerEvents: 'box-none',
  },
  // A picture of the close button. It lies exactly over the real one, which gets the press.
  close: { position: 'absolute', top: moderateScale(SPACING.small), pointerEvents: 'none' },
  closePicture: { width: moderateScale(60), height: moderateScale(60) },
});
