import { StackActions, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { ExerciseItem } from '#/core/content/ExerciseItem';
import { deviceEvents } from '#/core/deviceEvents';
import { isCanceled } from '#/core/http/canceled';
import { ModalService } from '#/core/modals/ModalService';
import type { TrainingRouteParams } from '#/core/navigation/routeParams';
import { appStore } from '#/core/store/appStore';
import { loadUser } from '#/core/store/authThunks';
import { setActiveExerciseItem } from '#/core/store/courseActions';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { getStatus } from './getStatus';
import { type Opening, openContent } from './openContent';
import { useContentEnd } from './useContentEnd';
import { useRouteProblem } from './useRouteProblem';
import { useTrainingParams } from './useTrainingParams';
import { useTrainingVisit } from './useTrainingVisit';

/** Opens the content that the route names. At its end it closes the training, or goes on with the next card. */
export function useTrainingContent() {
  const navigation = useNavigation();
  const goBack = useGoBack();
  /** The newest parameters of the route. `useTrainingParams` only returns them when the screen is drawn again. */
  const latestRef = useRef(useTrainingParams());
  const isOpenRef = useRef(false);
  const [isListOpen, setListOpen] = useState(false);

  const setParams = (changed: TrainingRouteParams) => {
    latestRef.current = { ...latestRef.current, ...changed };
    navigation.setParams(changed as never);
  };

  const leaveAfterFailure = (error: unknown) => {
    // The child has left already.
    if (!isOpenRef.current || isCanceled(error)) return;
    // The server may have refused because the child's data has changed there, so it is loaded again. If this fails, the
    // next screen does it.
    appStore.dispatch(loadUser()).catch(() => {});
    if (getStatus(error) === 409) deviceEvents.emit('refresh-course', undefined);
    goBack();
  };

  const follow = (opening: Opening) => {
    switch (opening.to) {
      case 'problem':
        setParams(opening.params);
        deviceEvents.emit('training:open', latestRef.current);
        break;
      case 'quizResult':
        navigation.dispatch(StackActions.replace('QuizResult', { thread: opening.thread }));
        break;
      case 'restart': {
        const { topicId: themeId, threadId = 0 } = latestRef.current;
        const thread = opening.thread ?? undefined;
        ModalService.tryToActivateModal('SideCourseResetProgressModalV2', { themeId, threadId, thread });
        goBack();
        break;
      }
      case 'exit':
        goBack();
        break;
    }
  };

  const open = async () => {
    // `useRouteProblem` loads a single problem.
    if (latestRef.current.problemId) return;
    try {
      follow(await openContent(latestRef.current));
    } catch (error) {
      leaveAfterFailure(error);
    }
  };

  const openCard = async (card: ExerciseItem) => {
    const { index, exerciseComplexity: complexity, threadId } = card;
    appStore.dispatch(setActiveExerciseItem(card));
    setParams({ problemId: undefined, exerciseBlockNumber: index + 1, complexity, threadId });
    await open();
  };

  const openThread = () => {
    if (!latestRef.current.fromPersonal) {
      goBack();
      return;
    }
    deviceEvents.emit('training:click', undefined);
    setListOpen(true);
  };

  const goNext = useContentEnd(isOpenRef, latestRef, openCard);
  useTrainingVisit(isOpenRef, latestRef, open);
  useRouteProblem(isOpenRef, latestRef, leaveAfterFailure);

  return { goNext, openThread, isListOpen, closeList: () => setListOpen(false) };
}
