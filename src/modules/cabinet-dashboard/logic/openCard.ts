import { BOX_STATE } from '#/core/content/boxState';
import type { Exercise } from '#/core/content/Exercise';
import type { ExerciseItem } from '#/core/content/ExerciseItem';
import { OtherTriggers } from '#/core/enums';
import { stopAtDailyLimit } from '#/core/launchers/stopAtDailyLimit';
import { NavigationService } from '#/core/navigation/NavigationService';
import { appStore } from '#/core/store/appStore';
import { setActiveExercise, setActiveExerciseItem } from '#/core/store/courseActions';
import { isOnePuzzleInBlock } from '#/core/training/isOnePuzzleInBlock';
import { LOGIC_TOPIC_ID } from '#contract/ids';

const isAnotherOpen = () => appStore.getState().course.activeExerciseItem !== null;

let forgetNext = () => {};

/** Calls `open` as soon as no card is open any more. After several presses only the last one counts. */
function openNext(open: () => void): void {
  forgetNext();
  forgetNext = appStore.subscribe(() => {
    if (isAnotherOpen()) return;
    forgetNext();
    open();
  });
}

/** Opens a card of the track. If it can't be played, `showWay` leads the child to the next card that can. */
export function openCard(
  card: ExerciseItem,
  exercise: Exercise | undefined,
  showWay: (withHand?: boolean) => void,
): void {
  const isLocked = card.isPredict || card.boxState === BOX_STATE.UNAVAILABLE;
  const isSolvedForGood = isOnePuzzleInBlock() && card.boxState === BOX_STATE.COMPLETED;
  if (isLocked || isSolvedForGood) {
    showWay(card.isPredict && !isSolvedForGood);
    return;
  }
  if (isAnotherOpen()) {
    // The child has closed another card, which is still sliding away. This one opens right after it.
    if (NavigationService.getCurrentRoute()?.name === 'Dashboard') openNext(() => openCard(card, exercise, showWay));
    return;
  }
  if (stopAtDailyLimit({ theme_id: LOGIC_TOPIC_ID, trigger: OtherTriggers.LIMIT_REACHED })) return;
  if (card.disabled) {
    showWay();
    return;
  }
  appStore.dispatch(setActiveExercise(exercise ?? null));
  appStore.dispatch(setActiveExerciseItem(card));
  const { blockId, threadId, index, exerciseComplexity } = card;
  const block = blockId ? { blockId } : { exerciseBlockNumber: index + 1, complexity: exerciseComplexity };
  NavigationService.navigate('Training', { ...block, topicId: LOGIC_TOPIC_ID, threadId });
}
