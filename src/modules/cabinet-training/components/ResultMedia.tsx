import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle, interpolate, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { Analytics } from '#/core/analytics/Analytics';
import type { Animation } from '#/core/content/Animation';
import { useAppSelector } from '#/core/store/appStore';
import { useExperiment } from '#/core/store/selectors';
import { AnimationService } from '#/core/training/AnimationService';
import type { VideoLoad } from '#/platform/VideoView';
import { CloseIcon } from '#/shared/CloseIcon';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { linear } from '#/shared/linear';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { VideoPlayer } from '#/shared/VideoPlayer';
import { ProblemContext } from '../ProblemContext';
import { useTrainingParams } from '../useTrainingParams';
import { RESULT_MEDIA_ANIMATION_DELAY } from '../useVerdictMotion';

interface ResultMediaProps {
  style?: AnimatedStyle<ViewStyle>;
  /** The clip earned with a block, when clips follow blocks and not problems. */
  media: Animation | null;
}

/** The short film after a right answer. */
export function ResultMedia({ style, media }: ResultMediaProps) {
  const resultMedia = useAppSelector(state => state.training.problem?.resultMedia);
  const clip = useExperiment('kGifEveryBlock') ? media : resultMedia;
  return clip ? <Clip key={clip.id} clip={clip} style={style} /> : null;
}

/** The clip plays as often as it takes to last this long, in seconds. */
const SHOW_TIME = 3;
/** A clip that isn't there by then won't come: the child goes on without it. */
const LOAD_LIMIT = 6000;

function Clip({ clip, style }: { clip: Animation; style?: AnimatedStyle<ViewStyle> }) {
  const goBack = useGoBack();
  const { applyAnswer } = use(ProblemContext);
  const { animation, opacity, card } = useCardMotion();
  const [aspectRatio, setAspectRatio] = useState(1);
  const [isPlaying, setPlaying] = useState(false);
  const [isRepeating, setRepeating] = useState(true);
  const { schedule, clear } = useTimers();
  const progress = useRef({ isLoaded: false, canGoOn: false, isDone: false }).current;
  useClipReport();

  const goOn = () => {
    if (!progress.canGoOn || progress.isDone) return;
    progress.isDone = true;
    clear();
    setPlaying(false);
    animation.set(linear(0, 400));
    opacity.set(linear(0, 150));
    schedule(150, async () => {
      await applyAnswer();
      // Still here: the next puzzle didn't come, and another press tries again.
      progress.isDone = false;
    });
  };

  const skip = () => {
    progress.canGoOn = true;
    goOn();
  };

  const handleLoad = ({ naturalSize: { width, height }, duration }: VideoLoad) => {
    if (progress.isLoaded || !width || !height) return;
    progress.isLoaded = true;
    clear();
    setAspectRatio(width / height);
    schedule(RESULT_MEDIA_ANIMATION_DELAY, () => {
      const seconds = duration || SHOW_TIME;
      animation.set(linear(1, 400));
      opacity.set(linear(1, 150));
      setPlaying(true);
      schedule((Math.ceil(SHOW_TIME / seconds) - 1) * seconds * 1000 + 100, () => setRepeating(false));
      schedule(seconds * 1000, () => {
        progress.canGoOn = true;
      });
    });
  };

  const handleError = () => {
    AnimationService.forget(clip.id);
    clear();
    // The verdict has its time all the same.
    schedule(RESULT_MEDIA_ANIMATION_DELAY, skip);
  };

  const start = useEffectEvent(() => {
    schedule(clip.localVideoPath ? LOAD_LIMIT : RESULT_MEDIA_ANIMATION_DELAY, skip);
  });
  useEffect(() => start(), []);

  return (
    <Animated.View style={[styles.layer, style]}>
      <SoundTouchable role="none" testID="result-media" style={styles.cover} onPress={goOn}>
        <Animated.View style={[styles.card, card]}>
          <VideoPlayer
            source={clip.localVideoPath}
            poster={clip.localImagePath}
            resizeMode="contain"
            paused={!isPlaying}
            repeat={isRepeating}
            onLoad={handleLoad}
            onEnd={() => {
              if (!isRepeating) skip();
            }}
            onError={handleError}
            style={[styles.video, { aspectRatio }]}
          />
        </Animated.View>
      </SoundTouchable>
      <CloseIcon style={styles.close} onClose={goBack} />
    </Animated.View>
  );
}

function useCardMotion() {
  const opacity = useSharedValue(0);
  const animation = useSharedValue(0);
  const card = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [
      { translateY: interpolate(animation.get(), [0, 1], [50, 0]) },
      { rotate: `${interpolate(animation.get(), [0, 1], [0, -3])}deg` },
    ],
  }));
  return { opacity, animation, card };
}

function useTimers() {
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]).current;
  const clear = () => {
    for (const timer of timers.splice(0)) clearTimeout(timer);
  };
  const end = useEffectEvent(clear);
  useEffect(() => () => end(), []);
  return { clear, schedule: (ms: number, action: () => void) => timers.push(setTimeout(action, ms)) };
}

function useClipReport(): void {
  const { topicId, threadId } = useTrainingParams();
  const problemId = useAppSelector(state => state.training.problem?.id ?? null);
  const report = useEffectEvent(() => {
    const params = { id: problemId, content_type: 'logic', theme_id: topicId, thread_id: threadId };
    Analytics.reportEvent('gif_animation_showed', params, ['appsFlyer']);
  });
  useEffect(() => report(), []);
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 10 },
  cover: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: moderateScale(300),
    height: moderateScale(300),
    alignItems: 'center',
    padding: moderateScale(SPACING.small),
    borderRadius: moderateScale(12),
    backgroundColor: '#FFFFFF',
    boxShadow: '0 4px 12px rgba(57, 65, 75, 0.25)',
  },
  video: { height: '100%', borderRadius: moderateScale(12) },
  close: { top: moderateScale(SPACING.small) },
});
