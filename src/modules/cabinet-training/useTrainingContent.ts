import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { Problem } from '#/core/content/Problem';
import { deviceEvents } from '#/core/deviceEvents';
import { CANCELED_BY_USER } from '#/core/http/ApiClient';
import { ModalService } from '#/core/modals/ModalService';
import type { TrainingRouteParams } from '#/core/navigation/routeParams';
import { appStore } from '#/core/store/appStore';
import { loadUser } from '#/core/store/authThunks';
import { setActiveExerciseItem, setActiveSideProblem } from '#/core/store/courseActions';
import { getStoreUser } from '#/core/store/selectors';
import { clearTraining, setProblem } from '#/core/store/trainingActions';
import { ExerciseService } from '#/core/training/ExerciseService';
import { getThreadIdByExerciseProblem } from '#/core/training/getThreadIdByExerciseProblem';
import { captureException } from '#/platform/crashReports';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { SoundService } from '#/shared/SoundService';
import { BlockService } from './BlockService';
import { getStatus } from './getStatus';
import { findNextCard } from './nextSteps';
import { reportContent } from './trainingReports';
import { closeTrainingSounds, openTrainingSounds } from './trainingSounds';
import { useTrainingParams } from './useTrainingParams';

const isOnePuzzleInBlock = () => Boolean(getStoreUser()?.experiments.kOnePuzzleInBlock);

/** Loads what the route names, shows the problem that the route names, and leads the child out at the end. */
export function useTrainingContent() {
  const navigation = useNavigation();
  const goBack = useGoBack();
  const params = useTrainingParams();
  const { problemId, updatedAt } = params;
  const latest = useRef(params);
  const [openedWith] = useState(params);
  const isOpen = useRef(false);
  /** Came while another screen lay over this one. */
  const waiting = useRef<Problem | null>(null);
  const [isListOpen, setListOpen] = useState(false);

  const setParams = (changed: TrainingRouteParams) => {
    latest.current = { ...latest.current, ...changed };
    navigation.setParams(changed as never);
  };

  const leaveAfterFailure = (error: unknown) => {
    // The child has left already.
    if (!isOpen.current || (error as Error).message === CANCELED_BY_USER) return;
    // What the child owns may have changed behind the app's back. The next screen loads it again if this fails.
    appStore.dispatch(loadUser()).catch(() => {});
    if (getStatus(error) === 409) deviceEvents.emit('refresh-course', undefined);
    goBack();
  };

  const showProblem = (problem: Problem | null) => {
    if (!isOpen.current || !problem || problem.id !== latest.current.problemId) return;
    if (!navigation.isFocused()) {
      waiting.current = problem;
      return;
    }
    waiting.current = null;
    appStore.dispatch(setProblem(problem));
    reportContent('opened', latest.current);
  };

  const loadProblem = async () => {
    const { exerciseBlockNumber, blockId, eventId, threadId = 0, tenant, problemId: id } = latest.current;
    if (exerciseBlockNumber || blockId) return BlockService.getRecommendedBlockProblem();
    if (!id) return null;
    if (eventId && tenant) return BlockService.loadProblem(id, { eventId }, tenant);
    return BlockService.loadThreadData(threadId, id, tenant);
  };

  const processProblem = async () => {
    try {
      showProblem(await loadProblem());
    } catch (error) {
      leaveAfterFailure(error);
    }
  };

  /** A side course from its start. */
  const openCourse = async (threadId: number) => {
    const next = await BlockService.configureThreadCourse(threadId);
    if (next) {
      setParams({ problemId: next.id, threadId: next.threadId || threadId });
      return;
    }
    const { thread } = appStore.getState().training;
    if (thread?.isQuiz) {
      navigation.dispatch(StackActions.replace('QuizResult', { thread }));
      return;
    }
    const themeId = latest.current.topicId;
    ModalService.tryToActivateModal('SideCourseResetProgressModalV2', {
      themeId,
      threadId,
      thread: thread ?? undefined,
    });
    goBack();
  };

  const openBlockProblem = async ({ exerciseBlockNumber, complexity }: TrainingRouteParams) => {
    const next = await BlockService.getRecommendedBlockProblem();
    if (next) {
      setParams({ problemId: next.id, threadId: getThreadIdByExerciseProblem(next) });
      return;
    }
    if (isOnePuzzleInBlock()) return;
    if (exerciseBlockNumber && complexity) {
      // The server hears of the card again when it is opened the next time.
      ExerciseService.forceComplete(appStore.getState().course.tl, complexity, exerciseBlockNumber).catch(() => {});
    }
    // Nobody waits for it: the track asks the server again.
    BlockService.onBlockComplete().catch(captureException);
    goBack();
  };

  const fetchData = async (wanted: TrainingRouteParams) => {
    const { threadId, eventId, exerciseBlockNumber, complexity, blockId, tenant } = wanted;
    // A single problem loads by itself.
    if (wanted.problemId) return;
    try {
      if (threadId && tenant) {
        await openCourse(threadId);
        return;
      }
      // A link may name nothing that can be played.
      if (!blockId && !(eventId && tenant) && !(exerciseBlockNumber && complexity)) {
        goBack();
        return;
      }
      if (eventId && tenant) setParams({ problemId: await BlockService.loadEventData(eventId, tenant) });
      if (exerciseBlockNumber && complexity) {
        await BlockService.loadExerciseData(complexity, exerciseBlockNumber, tenant);
      }
      if (blockId) await BlockService.loadBlockData(blockId);
      if (exerciseBlockNumber || blockId) await openBlockProblem(wanted);
      deviceEvents.emit('training:open', latest.current);
    } catch (error) {
      leaveAfterFailure(error);
    }
  };

  const openBlockResult = async () => {
    const { stars } = (await BlockService.blockProgressPromise) ?? { stars: 0 };
    if (!isOpen.current) return;
    const { topicId, threadId } = openedWith;
    if (stars) navigation.dispatch(StackActions.replace('BlockResult', { stars, themeId: topicId, threadId }));
    else goBack();
  };

  /** After the last problem of a card: out, or on to the next card for those who play the track in one go. */
  const goNext = async () => {
    if (openedWith.blockId) {
      await openBlockResult();
      return;
    }
    const { exerciseBlockNumber, autoExerciseItemChange } = latest.current;
    const { activeExercise } = appStore.getState().course;
    const goesOn = isOnePuzzleInBlock() || autoExerciseItemChange;
    if (!exerciseBlockNumber || !goesOn || !activeExercise) {
      goBack();
      return;
    }
    const item = findNextCard(activeExercise.exercise, exerciseBlockNumber, isOnePuzzleInBlock());
    if (!item) {
      goBack();
      if (isOnePuzzleInBlock()) SoundService.playCompliment();
      return;
    }
    const { index, exerciseComplexity: complexity, threadId } = item;
    appStore.dispatch(setActiveExerciseItem(item));
    setParams({ problemId: undefined, exerciseBlockNumber: index + 1, complexity, threadId });
    await fetchData(latest.current);
  };

  const openThread = () => {
    if (!latest.current.fromPersonal) {
      goBack();
      return;
    }
    deviceEvents.emit('training:click', undefined);
    setListOpen(true);
  };

  const open = useEffectEvent(() => {
    isOpen.current = true;
    BlockService.startVisit();
    appStore.dispatch(clearTraining());
    // First, so that the server works while the rest gets ready.
    fetchData(params);
    openTrainingSounds();
  });

  const close = useEffectEvent(() => {
    isOpen.current = false;
    reportContent('closed', latest.current);
    closeTrainingSounds();
    BlockService.startVisit();
    appStore.dispatch(clearTraining());
    appStore.dispatch(setActiveExerciseItem(null));
    appStore.dispatch(setActiveSideProblem(null));
  });

  useLayoutEffect(() => {
    open();
    return () => close();
  }, []);

  const follow = useEffectEvent(() => {
    latest.current = params;
    processProblem();
  });
  useEffect(() => {
    if (problemId || updatedAt) follow();
  }, [problemId, updatedAt]);

  const showWaiting = useEffectEvent(() => showProblem(waiting.current));
  useEffect(() => navigation.addListener('focus', () => showWaiting()), [navigation]);

  return { goNext, openThread, isListOpen, closeList: () => setListOpen(false) };
}
