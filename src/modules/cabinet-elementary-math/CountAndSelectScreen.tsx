import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { CloseIcon } from '#/shared/CloseIcon';
import { PageHost } from '#/shared/games/PageHost';
import { useCelebration } from '#/shared/games/useCelebration';
import { useCloseGame } from '#/shared/games/useCloseGame';
import { useOfflineGame } from '#/shared/games/useOfflineGame';
import { SoundService } from '#/shared/SoundService';
import { moderateScale } from '#/shared/scaling';
import { useShake } from '#/shared/useShake';
import { ZImage } from '#/shared/ZImage';
import type { CountAndSelectPageInput, CountAndSelectPageOutput } from '#contract/pageMessages';
import { AnswerCards } from './AnswerCards';
import { getBallCount } from './answers';

const BACKGROUNDS = [
  { source: require('./images/count-and-select/bg-1@opt.png'), color: '#77F7FF' },
  { source: require('./images/count-and-select/bg-2@opt.png'), color: '#FF9DBB' },
  { source: require('./images/count-and-select/bg-3@opt.png'), color: '#98E966' },
  { source: require('./images/count-and-select/bg-4@opt.png'), color: '#FFF175' },
];

interface Turn {
  index: number;
  background: (typeof BACKGROUNDS)[number];
  /** All balls are counted: the cards are on the screen. */
  isCounted: boolean;
}

const startTurn = (index: number): Turn => ({
  index,
  background: BACKGROUNDS[Math.floor(Math.random() * BACKGROUNDS.length)],
  isCounted: false,
});

/** The child counts the balls and chooses the card with their number. */
export function CountAndSelectScreen() {
  const [{ index, background, isCounted }, setTurn] = useState(() => startTurn(0));
  const ballCount = getBallCount(index);
  const close = useCloseGame();
  const { offset, fade, shake } = useShake();
  const { celebrate, isCelebrating, party } = useCelebration(() => setTurn(turn => startTurn(turn.index + 1)));
  useOfflineGame();

  const state = useMemo((): CountAndSelectPageInput => ({ type: 'config', data: { ballCount } }), [ballCount]);
  const receive = (message: CountAndSelectPageOutput) => {
    if (message.type === 'number') {
      SoundService.playDigit(message.number);
      if (message.number === ballCount) setTurn(turn => ({ ...turn, isCounted: true }));
    }
    if (message.type === 'finish') celebrate();
  };

  const shaking = useAnimatedStyle(() => ({ opacity: fade.get(), transform: [{ translateX: offset.get() }] }));
  return (
    <View style={[styles.screen, { backgroundColor: background.color }]}>
      <View aria-hidden style={styles.scene}>
        {BACKGROUNDS.map(scene => (
          <Animated.View key={scene.color} style={[styles.scene, scene === background ? styles.shown : styles.hidden]}>
            <ZImage source={scene.source} style={styles.picture} />
          </Animated.View>
        ))}
      </View>
      <Animated.View style={[styles.field, shaking]}>
        <PageHost<CountAndSelectPageInput, CountAndSelectPageOutput>
          page="count-and-select"
          name="game:countAndSelect"
          state={state}
          onMessage={receive}
          style={styles.page}
        />
        {isCounted && (
          <AnswerCards ballCount={ballCount} isFinished={isCelebrating} onCorrect={celebrate} onMistake={shake} />
        )}
      </Animated.View>
      {party}
      <CloseIcon onClose={close} />
    </View>
  );
}

const CHANGE = '500ms';
const FIELD_PADDING = moderateScale(54);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  scene: StyleSheet.absoluteFill,
  picture: { width: '100%', height: '100%' },
  // All scenes are loaded from the start. The next one appears in front of the last one, which is hidden afterwards.
  shown: { opacity: 1, zIndex: 1, transitionProperty: 'opacity', transitionDuration: CHANGE },
  hidden: { opacity: 0, zIndex: 0, transitionProperty: 'opacity', transitionDuration: '0ms', transitionDelay: CHANGE },
  field: { flex: 1, paddingVertical: FIELD_PADDING },
  // The page reaches up to the screen's edges, as the balls come from there.
  page: { marginTop: -FIELD_PADDING, marginBottom: -FIELD_PADDING },
});
