import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle, interpolate, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { Analytics } from '#/core/analytics/Analytics';
import type { Animation } from '#/core/content/Animation';
import { useAppDispatch, useAppSelector } from '#/core/store/appStore';
import { useExperiment } from '#/core/store/selectors';
import { forgetClipFiles, useClipFiles } from '#/core/training/useClipFiles';
import type { VideoLoad } from '#/platform/VideoView';
import { CloseIcon } from '#/shared/CloseIcon';
import { getClipTimes } from '#/shared/getClipTimes';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { linear } from '#/shared/linear';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { VideoPlayer } from '#/shared/VideoPlayer';
import { isExplaining, releaseProblemNarrations } from '../narration';
import { ProblemContext } from '../ProblemContext';
import { useTrainingParams } from '../useTrainingParams';

interface ResultMediaProps {
  style?: AnimatedStyle<ViewStyle>;
  /** The clip earned with a block, when clips follow blocks and not problems. */
  media: Animation | null;
  /** Called when the clip appears, so that the problem makes room for it. */
  onShow: () => void;
}

/** The short film after a right answer. */
export function ResultMedia({ media, ...props }: ResultMediaProps) {
  const resultMedia = useAppSelector(state => state.training.problem?.resultMedia);
  const clip = useExperiment('kGifEveryBlock') ? media : resultMedia;
  return clip ? <Clip key={clip.id} clip={clip} {...props} /> : null;
}

/** The child sees the verdict at least this long. */
const RESULT_MEDIA_ANIMATION_DELAY = 2000;
/** Milliseconds after which the child goes on without a clip that hasn't loaded. */
const LOAD_LIMIT = 6000;
/** Milliseconds after which the next puzzle or screen has taken the place of the clip. */
const LEAVING_TIME = 1000;

/** Shows the clip when the child has heard why its answer is right. A press shows it at once. */
function Clip({ clip, style, onShow }: Omit<ResultMediaProps, 'media'> & { clip: Animation }) {
  const goBack = useGoBack();
  const dispatch = useAppDispatch();
  const { applyAnswer } = use(ProblemContext);
  const isExplained = !useAppSelector(state => isExplaining(state.training));
  const { card, moveCard } = useCardMotion();
  const [isVerdictSeen, setVerdictSeen] = useState(false);
  /** The loaded film, or `null` when it can't be loaded. */
  const [film, setFilm] = useState<VideoLoad | null>();
  const files = useClipFiles(clip, film !== null);
  const [isPlaying, setPlaying] = useState(false);
  const { schedule, clear } = useTimers();
  const progress = useRef({ isShown: false, canGoOn: false, isDone: false }).current;
  useClipReport();

  const goOn = () => {
    if (progress.isDone) return;
    Object.assign(progress, { canGoOn: true, isDone: true });
    clear();
    setPlaying(false);
    moveCard(0);
    schedule(150, async () => {
      await applyAnswer();
      // If the clip is still there now, the next puzzle couldn't be loaded or the day's time is up. Another press tries
      // again.
      progress.isDone = false;
      if (film) schedule(LEAVING_TIME, () => moveCard(1));
    });
  };

  const show = () => {
    progress.isShown = true;
    dispatch(releaseProblemNarrations());
    if (!film) {
      goOn();
      return;
    }
    clear();
    onShow();
    moveCard(1);
    setPlaying(true);
    const { round, whole } = getClipTimes(film.duration);
    schedule(round, () => {
      progress.canGoOn = true;
    });
    schedule(whole, goOn);
  };

  const press = () => {
    if (progress.canGoOn) goOn();
    else if (!progress.isShown) show();
  };

  const start = useEffectEvent(() => {
    schedule(RESULT_MEDIA_ANIMATION_DELAY, () => setVerdictSeen(true));
    schedule(LOAD_LIMIT, () => setFilm(known => known ?? null));
  });
  useEffect(() => start(), []);

  const isDue = isVerdictSeen && isExplained && film !== undefined;
  const showDue = useEffectEvent(press);
  useEffect(() => {
    if (isDue) showDue();
  }, [isDue]);

  return (
    <Animated.View style={[styles.layer, style]}>
      <SoundTouchable role="none" testID="result-media" style={styles.cover} onPress={press}>
        <Animated.View style={[styles.card, card]}>
          <VideoPlayer
            source={files?.localVideoPath}
            poster={files?.localImagePath}
            resizeMode="contain"
            paused={!isPlaying}
            repeat
            onLoad={load => {
              if (load.naturalSize.width && load.naturalSize.height) setFilm(known => known ?? load);
            }}
            onError={() => {
              forgetClipFiles(clip);
              if (isPlaying) goOn();
              else setFilm(null);
            }}
            style={[styles.video, film && { aspectRatio: film.naturalSize.width / film.naturalSize.height }]}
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
  /** Shows the card with 1, and hides it with 0. */
  const moveCard = (to: 0 | 1) => {
    animation.set(linear(to, 400));
    opacity.set(linear(to, 150));
  };
  return { card, moveCard };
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
  video: { height: '100%', aspectRatio: 1, borderRadius: moderateScale(12) },
  close: { top: moderateScale(SPACING.small) },
});
