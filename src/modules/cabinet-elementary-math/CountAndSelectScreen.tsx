import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { CloseIcon } from '#/shared/CloseIcon';
import { PageHost } from '#/shared/games/PageHost';
import { useCelebration } from '#/shared/games/useCelebration';
import { useCloseGame } from '#/shared/games/useCloseGame';
import { useOfflineGame } from '#/shared/games/useOfflineGame';
import { SoundService } from '#/shared/SoundService';
import { moderateScale } from '#/shared/scaling';
import { useShake } from '#/shared/useShake';
import { ZImageBackground } from '#/shared/ZImage';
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
  const { celebrate, isCelebrating, confetti } = useCelebration(() => setTurn(turn => startTurn(turn.index + 1)));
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
    <ZImageBackground source={background.source} style={[styles.screen, { backgroundColor: background.color }]}>
      <Animated.View style={[styles.field, shaking]}>
        <PageHost<CountAndSelectPageInput, CountAndSelectPageOutput>
          page="count-and-select"
          name="game:countAndSelect"
          state={state}
          onMessage={receive}
        />
        {isCounted && (
          <AnswerCards ballCount={ballCount} isFinished={isCelebrating} onCorrect={celebrate} onMistake={shake} />
        )}
      </Animated.View>
      {confetti}
      <CloseIcon onClose={close} />
    </ZImageBackground>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  field: { flex: 1, paddingVertical: moderateScale(54) },
});
