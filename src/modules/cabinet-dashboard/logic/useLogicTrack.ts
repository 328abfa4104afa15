import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { usePresent } from '#/core/collections/usePresent';
import { BOX_STATE } from '#/core/content/boxState';
import type { ExerciseItem } from '#/core/content/ExerciseItem';
import { deviceEvents } from '#/core/deviceEvents';
import { OtherTriggers } from '#/core/enums';
import { stopAtDailyLimit } from '#/core/launchers/stopAtDailyLimit';
import { NavigationService } from '#/core/navigation/NavigationService';
import { appStore, useAppSelector } from '#/core/store/appStore';
import { setActiveExercise, setActiveExerciseItem } from '#/core/store/courseActions';
import { getExperimentValue } from '#/core/store/selectors';
import { captureException } from '#/platform/crashReports';
import type { TrackListHandle } from '#/shared/TrackList';
import { LOGIC_TOPIC_ID } from '#contract/ids';
import { useStableCallback } from '../track/useStableCallback';
import { useTrackPointer } from '../track/useTrackPointer';
import { isOnePuzzleInBlock } from './isOnePuzzleInBlock';
import type { PresentBox } from './PresentBox';
import { solveUpTo } from './solveUpTo';
import { findStep, ItemType, isStep } from './trackItems';
import { useExercise } from './useExercise';
import { usePresentBoxes } from './usePresentBoxes';
import { useSolvedCards } from './useSolvedCards';

/** The list has drawn what it was just given. */
const SCROLL_DELAY = 100;

/**
 * What both looks of the logic track share: it loads, opens cards, shows the next one and goes on when one is solved.
 * `onExerciseDone` hears of every finished exercise before the next one is loaded.
 */
export function useLogicTrack(onExerciseDone: (tl: number, complexity: number) => void) {
  const tl = useAppSelector(state => state.course.tl);
  const complexity = useAppSelector(state => state.course.complexity);
  const track = useExercise(tl, complexity);
  const { exercise, items, isFresh } = track;
  const present = usePresent();
  const isFocused = useIsFocused();
  const pointer = useTrackPointer();
  const scrollX = useSharedValue(0);
  const list = useRef<TrackListHandle>(null);
  const scrollTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isOutdated = useRef(false);
  /** A present that fell due while the child was still solving. */
  const pendingPresent = useRef<PresentBox>(undefined);

  /** The next visit tries again. */
  const fail = (error: unknown) => {
    isOutdated.current = true;
    captureException(error);
  };

  const refreshCourse = useStableCallback(() => {
    isOutdated.current = false;
    clearTimeout(scrollTimer.current);
    pointer.pointAt(-1);
    pendingPresent.current = undefined;
    track.refresh();
    scrollX.set(0);
    // Loaded now, the track wouldn't know that the card which the child is playing gets solved.
    if (!isFocused && appStore.getState().course.activeExerciseItem) isOutdated.current = true;
    else track.fetchData().catch(fail);
  });

  const scrollToAvailableItem = useStableCallback((withHand?: boolean): void => {
    clearTimeout(scrollTimer.current);
    scrollTimer.current = setTimeout(() => showNextStep(Boolean(withHand)), SCROLL_DELAY);
  });
  const showNextStep = useStableCallback((withHand: boolean): void => {
    // What has just been solved is seen first; then the open step, or the first that will open.
    const { CHANGE_STATE, AVAILABLE, UNAVAILABLE } = BOX_STATE;
    const solved = findStep(items, CHANGE_STATE);
    const index = solved < 0 ? findStep(items, AVAILABLE, UNAVAILABLE) : solved;
    if (index < 0) return;
    list.current?.scrollToIndex(index);
    if (index !== solved) pointer.pointAt(index, withHand);
  });

  const openPresent = usePresentBoxes(box => {
    // The track may have been loaded anew meanwhile.
    if (items.some(({ item }) => item === box)) goOn();
  });
  const givePresent = (box: PresentBox, reward?: Promise<void>, isLeft?: boolean) => {
    openPresent(box, exercise?.id ?? '', reward, isLeft).catch(captureException);
  };

  /** A card has shown that it is solved, or a present is done. */
  const goOn = useStableCallback((): void => {
    const steps = items.filter(isStep);
    const isAllDone = exercise?.exercise.every(({ boxState }) => boxState === BOX_STATE.COMPLETED);
    const isNext = isOnePuzzleInBlock()
      ? (state: number) => state !== BOX_STATE.COMPLETED
      : (state: number) => state === BOX_STATE.UNAVAILABLE;
    const next = steps.find(({ item }) => isNext(item.boxState));

    if (isAllDone && next?.type !== ItemType.Present) {
      for (const card of exercise?.exercise ?? []) {
        card.disabled = true;
        card.changeState(card.boxState);
      }
      onExerciseDone(tl, complexity);
      track.onExerciseComplete().then(() => {
        track.loadPredictExercise();
        scrollToAvailableItem();
      }, fail);
    } else if (next?.type === ItemType.Present) {
      if (!isOnePuzzleInBlock()) givePresent(next.item, present.forceComplete(next.item.claim));
      else if (isFocused) givePresent(next.item);
      else pendingPresent.current = next.item;
    } else if (next && getExperimentValue('rewardsInLevelTrack') && !isOnePuzzleInBlock()) {
      next.item.changeState(BOX_STATE.AVAILABLE);
    }
    scrollToAvailableItem();
  });

  useSolvedCards(exercise, { onStart: () => pointer.pointAt(-1), onEnd: goOn });

  const openItem = useStableCallback((card: ExerciseItem) => {
    const { course } = appStore.getState();
    const isLocked = card.isPredict || card.boxState === BOX_STATE.UNAVAILABLE;
    const isSolvedForGood = isOnePuzzleInBlock() && card.boxState === BOX_STATE.COMPLETED;
    if (isLocked || isSolvedForGood) {
      scrollToAvailableItem(card.isPredict && !isSolvedForGood);
    } else if (course.activeExerciseItem) {
      // Another card is opening.
    } else if (stopAtDailyLimit({ theme_id: LOGIC_TOPIC_ID, trigger: OtherTriggers.LIMIT_REACHED })) {
      // The child has been told.
    } else if (card.disabled) {
      scrollToAvailableItem();
    } else {
      appStore.dispatch(setActiveExercise(exercise ?? null));
      appStore.dispatch(setActiveExerciseItem(card));
      const { blockId, threadId, index, exerciseComplexity } = card;
      const block = blockId ? { blockId } : { exerciseBlockNumber: index + 1, complexity: exerciseComplexity };
      NavigationService.navigate('Training', { ...block, topicId: LOGIC_TOPIC_ID, threadId });
    }
  });

  /** For developers: a long press solves the exercise up to the card. */
  const solveItem = useStableCallback((card: ExerciseItem) => {
    if (!exercise || !getExperimentValue('developerMode') || card.boxState === BOX_STATE.UNAVAILABLE) return;
    solveUpTo(card, exercise, tl, complexity);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another level is another track
  useEffect(() => {
    refreshCourse();
    return deviceEvents.subscribe('refresh-course', refreshCourse);
  }, [tl, complexity, refreshCourse]);
  useEffect(() => () => clearTimeout(scrollTimer.current), []);

  const begin = useEffectEvent(() => {
    if (items.length === 0) return;
    track.loadPredictExercise();
    const open = items.find(entry => isStep(entry) && entry.item.boxState === BOX_STATE.AVAILABLE);
    // The app was left before this present could open.
    if (open?.type === ItemType.Present) givePresent(open.item, present.forceComplete(open.item.claim), true);
    scrollToAvailableItem();
  });
  useEffect(() => {
    if (isFresh) begin();
  }, [isFresh]);

  useFocusEffect(
    useCallback(() => {
      if (isOutdated.current) refreshCourse();
    }, [refreshCourse]),
  );
  const givePending = useEffectEvent(() => {
    const box = pendingPresent.current;
    pendingPresent.current = undefined;
    if (box) givePresent(box);
  });
  useEffect(() => {
    if (isFocused) givePending();
  }, [isFocused]);

  return { ...track, tl, complexity, pointer, scrollX, list, openItem, solveItem, scrollToAvailableItem };
}
