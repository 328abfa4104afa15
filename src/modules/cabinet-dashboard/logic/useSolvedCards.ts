import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { rewardSolvedCards } from '#/core/collections/rewardSolvedCards';
import { BOX_STATE } from '#/core/content/boxState';
import type { Exercise } from '#/core/content/Exercise';
import type { ExerciseItem } from '#/core/content/ExerciseItem';
import { deviceEvents } from '#/core/deviceEvents';
import { isOnePuzzleInBlock } from '#/core/training/isOnePuzzleInBlock';
import { SoundService } from '#/shared/SoundService';
import { SOLVED_TIME } from './SolvedBadge';

interface Listeners {
  /** Called when a solved card begins to get its tick. */
  onStart: (card: ExerciseItem) => void;
  /** Called when the card has its tick, and the track can go on. */
  onEnd: (card: ExerciseItem) => void;
}

/**
 * Celebrates the cards of the exercise that the child has just solved. The training marks such a card with
 * `shouldChangeState`, and it gets its tick when the child is back. The track does this and not the card's view, as a
 * card that is far off the screen has none.
 */
export function useSolvedCards(exercise: Exercise | undefined, { onStart, onEnd }: Listeners): void {
  const end = useEffectEvent(onEnd);

  const start = useEffectEvent((card: ExerciseItem) => {
    if (!isOnePuzzleInBlock()) SoundService.playCompliment();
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
        const isPlayedAgain = ticked.has(card);
        if (isPlayedAgain) rewardSolvedCards();
        start(card);
        timers.set(card, setTimeout(finish, isPlayedAgain ? 0 : SOLVED_TIME, card));
      }),
    );
    const stopListening = deviceEvents.subscribe('card:solved-elsewhere', ({ problemId }) => {
      const solved = cards.find(({ items }) => items.some(item => item.problemId === problemId));
      // The track may have been loaded since the server booked the answer, and then shows the card's tick already.
      if (solved && !ticked.has(solved)) solved.shouldChangeState = true;
    });
    return () => {
      stopListening();
      for (const stop of stops) stop();
      for (const timer of timers.values()) clearTimeout(timer);
    };
  }, [exercise]);

  useFocusEffect(
    useCallback(() => {
      for (const card of exercise?.exercise ?? []) {
        if (!card.shouldChangeState) continue;
        card.shouldChangeState = false;
        // Where the track is played in one go, `completeBlock` has already changed the card's state. It hasn't if the
        // card was solved outside the track.
        if (!isOnePuzzleInBlock() || card.boxState === BOX_STATE.AVAILABLE) card.changeState(BOX_STATE.CHANGE_STATE);
      }
    }, [exercise]),
  );
}
