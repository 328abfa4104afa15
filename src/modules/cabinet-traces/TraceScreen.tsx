import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { ActivityProgressService } from '#/core/launchers/ActivityProgressService';
import type { RouteParams } from '#/core/navigation/routeParams';
import { CloseIcon } from '#/shared/CloseIcon';
import { ConfettiOverlay } from '#/shared/ConfettiOverlay';
import { PageHost } from '#/shared/games/PageHost';
import { useComponentSound } from '#/shared/games/useComponentSound';
import { useOfflineGame } from '#/shared/games/useOfflineGame';
import { useReportOfClosing } from '#/shared/games/useReportOfClosing';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZImageBackground } from '#/shared/ZImage';
import type { TracePageInput, TracePageOutput } from '#contract/pageMessages';
import { fetchReward, TraceReward } from './TraceReward';
import { speak, TRACE_SOUNDS } from './traceSounds';
import { findNextTrace, getTraces, type TraceItem } from './traces';

/**
 * Milliseconds in which the page fades out for the reward, and in which it then loads the next figure before it is seen
 * again.
 */
const FADE = 1000;
const CHANGE = 100;

const SOUNDS = { 'trace:trace': require('./sounds/traces/1@opt.mp3') };

/** One shape, digit or letter after another under the finger, each with its reward. */
export function TraceScreen() {
  const navigation = useNavigation();
  const close = useGoBack();
  const { params } = useRoute<RouteProp<Pick<RouteParams, 'Trace'>, 'Trace'>>();
  const { type, locale, gameId = '', topicId = 0, goBackOnComplete } = params;
  const [first] = useState(() => getTraces(type, locale)[0]);
  const { trace = first } = params;
  const { left, right, top, bottom } = useSafeArea();
  const [drawn, setDrawn] = useState<TraceItem>();
  const [written, setWritten] = useState<TraceItem>();
  const isWritten = written === trace;
  const pageOpacity = useSharedValue(1);
  const { registerSounds, playSound, stopSound, getSound } = useComponentSound(SOUNDS, { group: TRACE_SOUNDS });
  useEffect(registerSounds, [registerSounds]);
  useOfflineGame();
  useReportOfClosing();

  useEffect(() => {
    const item = { id: `${gameId}:${trace.name}` };
    // If this fails, the figure only looks unplayed in the list.
    ActivityProgressService.markActivityAsComplete(item, 'game', gameId).catch(() => {});
    const timer = setTimeout(() => pageOpacity.set(1), CHANGE);
    return () => clearTimeout(timer);
  }, [gameId, trace, pageOpacity]);
  useEffect(() => fetchReward(trace), [trace]);
  useEffect(() => (drawn === trace ? speak('trace:intro', trace.intro.sound) : undefined), [drawn, trace]);

  const goOn = () => {
    const next = goBackOnComplete ? undefined : findNextTrace(trace, type, locale);
    if (next) navigation.setParams({ trace: next } as never);
    else close();
  };
  const soundStroke = () => {
    if (!getSound('trace:trace')?.isPlaying()) playSound('trace:trace');
  };
  const receive = ({ type: message }: TracePageOutput) => {
    if (message === 'placeholder:end') setDrawn(trace);
    else if (message === 'trace') soundStroke();
    else if (message === 'trace:end') stopSound('trace:trace');
    else if (message === 'finish') setWritten(trace);
  };

  const { name, userBrush, placeholderBrush } = trace;
  const figure: TracePageInput = { type: 'text', data: { name, type, userBrush, placeholderBrush } };
  const pageStyle = useAnimatedStyle(() => ({ opacity: pageOpacity.get() }));
  const rewardStyle = useAnimatedStyle(() => ({ opacity: 1 - pageOpacity.get() }));
  const place = {
    left: PADDING + left,
    right: PADDING + right,
    top: PADDING + top,
    bottom: PADDING + bottom,
  };

  return (
    <ZImageBackground
      source={require('./images/trace-bg@opt.png')}
      style={[styles.screen, { backgroundColor: trace.background }]}
    >
      <Animated.View needsOffscreenAlphaCompositing style={[styles.layer, styles.page, place, pageStyle]}>
        <PageHost<TracePageInput, TracePageOutput> page="trace-ui" name={type} state={figure} onMessage={receive} />
      </Animated.View>
      {isWritten && (
        <Animated.View needsOffscreenAlphaCompositing style={[styles.layer, styles.reward, place, rewardStyle]}>
          <TraceReward
            key={name}
            trace={trace}
            gameId={gameId}
            topicId={topicId}
            onShow={() => pageOpacity.set(withTiming(0, { duration: FADE, easing: Easing.linear }))}
            onOver={goOn}
          />
        </Animated.View>
      )}
      <CloseIcon onClose={close} />
      {isWritten && <ConfettiOverlay style={StyleSheet.absoluteFill} />}
    </ZImageBackground>
  );
}

const PADDING = moderateScale(SPACING.medium);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  layer: { position: 'absolute' },
  page: { marginHorizontal: moderateScale(SPACING.small) },
  reward: { pointerEvents: 'none' },
});
