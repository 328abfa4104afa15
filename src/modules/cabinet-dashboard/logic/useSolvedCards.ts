import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { useColoringReward } from '#/core/collections/useColoringReward';
import { usePresent } from '#/core/collections/usePresent';
import { BOX_STATE } from '#/core/content/boxState';
import type { Exercise } from '#/core/content/Exercise';
import type { ExerciseItem } from '#/core/content/ExerciseItem';
import { getExperimentValue } from '#/core/store/selectors';
import { isOnePuzzleInBlock } from '#/core/training/isOnePuzzleInBlock';
import { playedCards } from '#/core/training/playedCards';
import { SoundService } from '#/shared/SoundService';
import { SOLVED_TIME } from './SolvedBadge';

interface Listeners {
  /** A solved card begins to show it. */
  onStart: (card: ExerciseItem) => void;
  /** It shows it, and the track may go on. */
  onEnd: (card: ExerciseItem) => void;
}

/**
 * Celebrates the cards of the exercise that the child has just solved. Training marks such a card; it is shown once the
 * child is back. This belongs to the track and not to the card's view, which may be far off the screen.
 */
export function useSolvedCards(exercise: Exercise | undefined, { onStart, onEnd }: Listeners): void {
  const present = usePresent();
  const coloring = useColoringReward();
  const end = useEffectEvent(onEnd);

  const start = useEffectEvent((card: ExerciseItem) => {
    const playsAllAtOnce = isOnePuzzleInBlock();
    playedCards.forget(card);
    // A reward that couldn't be had now comes with the next card.
    if (playsAllAtOnce || getExperimentValue('presentFunctionality')) present.markComplete().catch(() => {});
    if (getExperimentValue('coloringAsReward')) coloring.markComplete().catch(() => {});
    if (!playsAllAtOnce) SoundService.playCompliment();
    onStart(card);
  });

  useEffect(() => {
    const cards = exercise?.exercise ?? [];
    const ticked = new Set(cards.filter(({ boxState }) => boxState === BOX_STATE.COMPLETED));
    const timers = new Map<ExerciseItem, ReturnType<typeof setTimeout>>();

    const finish = (card: ExerciseItem) => {
      timers.delete(card);
      ticked.add(card);
      card.changeState(BOX_STATE.COMPLETED);
      end(card);
    };
    const stops = cards.map(card =>
      card.subscribe('state:change', state => {
        if (state !== BOX_STATE.CHANGE_STATE || timers.has(card)) return;
        start(card);
        timers.set(card, setTimeout(finish, ticked.has(card) ? 0 : SOLVED_TIME, card));
      }),
    );
    return () => {
      for (const stop of stops) stop();
      for (const timer of timers.values()) clearTimeout(timer);
    };
  }, [exercise]);

  useFocusEffect(
    useCallback(() => {
      for (const card of exercise?.exercise ?? []) {
        if (!card.shouldChangeState) continue;
        card.shouldChangeState = false;
        // Who plays the track in one go has had it shown at once, unless the app was closed.
        if (!isOnePuzzleInBlock() || card.boxState === BOX_STATE.AVAILABLE) card.changeState(BOX_STATE.CHANGE_STATE);
      }
    }, [exercise]),
  );
}
