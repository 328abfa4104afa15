/*
 * Builds the function that ends a card or block. The params of the first render choose the path:
 * without a card number the block's result follows, otherwise the track may lead on to another
 * card. The latest params then tell which card was just played.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { type RefObject, useState } from 'react';
import type { ExerciseItem } from '#/core/content/ExerciseItem';
import type { TrainingRouteParams } from '#/core/navigation/routeParams';
import { appStore } from '#/core/store/appStore';
import { isOnePuzzleInBlock } from '#/core/training/isOnePuzzleInBlock';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { SoundService } from '#/shared/SoundService';
import { BlockService } from './BlockService';
import { findNextCard } from './nextSteps';
import { useTrainingParams } from './useTrainingParams';

/**
 * Returns what to call after the last problem of a card or block. It closes the training, shows the result, or goes on
 * with the next card where the track is played in one go.
 */
export function useContentEnd(
  isOpenRef: RefObject<boolean>,
  latestRef: RefObject<TrainingRouteParams>,
  openCard: (card: ExerciseItem) => Promise<void>,
): () => Promise<void> {
  const navigation = useNavigation();
  const goBack = useGoBack();
  // State keeps its first value, so later changes of the route's params don't switch the path.
  const [openedWith] = useState(useTrainingParams());

  const openBlockResult = async () => {
    const { stars } = (await BlockService.blockProgressPromise) ?? { stars: 0 };
    // The child may have left during the wait, and the result must not replace another screen.
    if (!isOpenRef.current) return;
    const { topicId, threadId } = openedWith;
    // Without stars, or without any block progress to wait for, there is no result to show.
    if (stars) navigation.dispatch(StackActions.replace('BlockResult', { stars, themeId: topicId, threadId }));
    else goBack();
  };

  return async () => {
    if (!openedWith.exerciseBlockNumber) {
      await openBlockResult();
      return;
    }
    const { exerciseBlockNumber, autoExerciseItemChange } = latestRef.current;
    const { activeExercise } = appStore.getState().course;
    const inOneGo = isOnePuzzleInBlock();
    const goesOn = exerciseBlockNumber && activeExercise && (inOneGo || autoExerciseItemChange);
    // After card 3 the search for an open card begins at index 3, the fourth card.
    const card = goesOn && findNextCard(activeExercise.exercise, exerciseBlockNumber, inOneGo);
    if (card) {
      await openCard(card);
      return;
    }
    // Reached when the track doesn't go on or has no card left; only the end of a track played in
    // one go is praised.
    goBack();
    if (goesOn && inOneGo) SoundService.playCompliment();
  };
}
