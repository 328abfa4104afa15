import { useEffect, useEffectEvent } from 'react';
import { BOX_STATE } from '#/core/content/boxState';
import type { ExerciseItem } from '#/core/content/ExerciseItem';
import { useAppSelector } from '#/core/store/appStore';
import { useStableCallback } from '../track/useStableCallback';
import { findNextStep } from './nextStep';
import { openCard } from './openCard';
import { solveUpTo } from './solveUpTo';
import { ItemType, isStep } from './trackItems';
import { useExercise } from './useExercise';
import { useSolvedCards } from './useSolvedCards';
import { useTrackLoading } from './useTrackLoading';
import { useDonePresents, useTrackPresents } from './useTrackPresents';
import { useTrackView } from './useTrackView';

/**
 * What both looks of the logic track share: it loads, opens cards, shows the next one and goes on when one is solved.
 * `onExerciseDone` is called for every finished exercise, before the next one is loaded.
 */
export function useLogicTrack(onExerciseDone: (tl: number, complexity: number) => void) {
  const tl = useAppSelector(state => state.course.tl);
  const complexity = useAppSelector(state => state.course.complexity);
  const track = useExercise(tl, complexity);
  const { exercise, items, isFresh } = track;
  const { backToStart, ...view } = useTrackView(items);
  const { pointer, scrollToAvailableItem } = view;

  const { givePresent, giveLeftPresent } = useTrackPresents(items, exercise);
  const { hasFailed, follow } = useTrackLoading(tl, complexity, {
    clear: () => {
      backToStart();
      track.refresh();
    },
    load: track.fetchData,
  });

  const finishExercise = () => {
    for (const card of exercise?.exercise ?? []) closeCard(card);
    onExerciseDone(tl, complexity);
    const goFurther = async () => {
      await track.onExerciseComplete();
      track.loadPredictExercise();
      scrollToAvailableItem();
    };
    follow(goFurther());
  };

  /** Called when a solved card has got its tick, or a present is done. */
  const goOn = useStableCallback((): void => {
    const next = findNextStep(items, exercise);
    if (next?.to === 'exercise') finishExercise();
    else if (next?.to === 'present') givePresent(next.box);
    else if (next?.to === 'card') next.card.changeState(BOX_STATE.AVAILABLE);
    scrollToAvailableItem();
  });

  useDonePresents(items, goOn);
  useSolvedCards(exercise, { onStart: () => pointer.pointAt(-1), onEnd: goOn });

  const begin = useEffectEvent(() => {
    if (items.length === 0) return;
    track.loadPredictExercise();
    const open = items.find(entry => isStep(entry) && entry.item.boxState === BOX_STATE.AVAILABLE);
    if (open?.type === ItemType.Present) giveLeftPresent(open.item);
    scrollToAvailableItem();
  });
  useEffect(() => {
    if (isFresh) begin();
  }, [isFresh]);

  const openItem = useStableCallback((card: ExerciseItem) => openCard(card, exercise, scrollToAvailableItem));
  /** For developers: a long press solves the exercise up to the card. */
  const solveItem = useStableCallback((card: ExerciseItem) => {
    if (!exercise || card.boxState === BOX_STATE.UNAVAILABLE) return;
    solveUpTo(card, exercise, tl, complexity);
  });

  const askAgain = () => follow(track.fetchData());
  return { ...track, ...view, tl, complexity, openItem, solveItem, hasFailed, askAgain };
}

/** Keeps a card of a finished exercise from being opened. Its tick stays. */
function closeCard(card: ExerciseItem): void {
  card.disabled = true;
  card.changeState(card.boxState);
}
