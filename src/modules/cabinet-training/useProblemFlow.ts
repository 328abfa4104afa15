import { useNavigation } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withDelay } from 'react-native-reanimated';
import type { Animation } from '#/core/content/Animation';
import { Passing } from '#/core/content/Passing';
import type { Problem } from '#/core/content/Problem';
import { deviceEvents } from '#/core/deviceEvents';
import { stopAtDailyLimit } from '#/core/launchers/stopAtDailyLimit';
import { appStore, useAppSelector } from '#/core/store/appStore';
import { getStoreUser, useExperiment } from '#/core/store/selectors';
import { setIsTrainingLoading, setPassing, setProblem } from '#/core/store/trainingActions';
import { GifsService } from '#/core/training/GifsService';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { linear } from '#/shared/linear';
import { useShake } from '#/shared/useShake';
import { checkAnswer, getAutoAdvanceDelay, isAutoAnswerMode } from './answerRules';
import { BlockService } from './BlockService';
import { getStatus } from './getStatus';
import { openNextProblem } from './openNextProblem';
import { TrainingContext } from './TrainingContext';
import { consoleAfterMistake, praiseSolved } from './trainingSounds';
import { useTrainingParams } from './useTrainingParams';

/** The child sees the verdict this long before a clip covers it. */
export const RESULT_MEDIA_ANIMATION_DELAY = 2000;

/** In auto-answer mode a solution that can't be heard must not hold the child up. */
const SILENT_SOLUTION_DELAY = 5000;

/**
 * Answers that are being sent or left. A press counts once, whichever view it comes from: the button, the reward clip
 * and the timers all have a flow of their own.
 */
const inFlight = new WeakSet<Passing>();

const getTraining = () => appStore.getState().training;

/** What a press of the arrow means: check the answer, send it, react to the verdict, and then go on. */
export function useProblemFlow(passing: Passing | null) {
  const navigation = useNavigation();
  const goBack = useGoBack();
  const params = useTrainingParams();
  const { openResult, openThread } = use(TrainingContext);
  const problem = useAppSelector(state => state.training.problem);
  const withBlockClips = Boolean(useExperiment('kGifEveryBlock'));

  /** The answer that this view sends or leaves; a new answer makes it idle again. */
  const [busyWith, setBusyWith] = useState<Passing | null>(null);
  const [reward, setReward] = useState<{ problem: Problem | null; gif: Animation } | null>(null);
  const solvedCount = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const rewardedProblem = useRef<Problem | null>(null);
  const { offset, fade, shake } = useShake();
  const opacity = useSharedValue(1);

  const startTimer = (ms: number, action: () => void) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(action, ms);
  };

  const applyAnswer = async (giveUp = false): Promise<void> => {
    const { problem: current, passing: answer } = getTraining();
    if (answer && inFlight.has(answer)) return;
    clearTimeout(timer.current);
    deviceEvents.emit('training:click', undefined);
    if (answer?.id) {
      await handleCompletedPassing(answer);
      return;
    }
    if (!giveUp) checkAnswer(current, answer);
    if (current && answer) await submit(answer);
  };

  const submit = async (answer: Passing) => {
    const { thread } = getTraining();
    inFlight.add(answer);
    setBusyWith(answer);
    try {
      const judged = await BlockService.applyAnswer(params.tenant);
      if (judged && getTraining().problem?.id === judged.problemId) react(judged, Boolean(thread?.isQuiz));
    } catch (error) {
      // Any other failure leaves the answer as it is, and the next press sends it again.
      if (getStatus(error) === 409) {
        if (getTraining().passing === answer) goBack();
        deviceEvents.emit('refresh-course', undefined);
      }
    }
    inFlight.delete(answer);
    setBusyWith(null);
  };

  const react = (judged: Passing, isQuiz: boolean) => {
    const user = getStoreUser();
    const { problem: current } = getTraining();
    if (!judged.isCorrect) {
      consoleAfterMistake(isQuiz);
      stopAtDailyLimit();
      return;
    }
    if (current?.solutionNarration) {
      if (isAutoAnswerMode(user, current)) startTimer(SILENT_SOLUTION_DELAY, pressAfterSolution);
      return;
    }
    const { exerciseBlockNumber, blockId } = params;
    if (!exerciseBlockNumber && !blockId && !isQuiz) {
      solvedCount.current += 1;
      praiseSolved(solvedCount.current);
    }
    const delay = getAutoAdvanceDelay(user, current, judged, withBlockClips);
    if (delay && rewardedProblem.current !== current) startTimer(delay, pressArrow);
  };

  const handleCompletedPassing = async (judged: Passing) => {
    clearTimeout(timer.current);
    const { thread, problem: current } = getTraining();
    if (stopAtDailyLimit()) return;
    if (!judged.isCorrect && !thread?.isQuiz) {
      if (current) appStore.dispatch(setProblem(current));
      return;
    }
    const stay = () => {
      inFlight.delete(judged);
      setBusyWith(null);
    };
    inFlight.add(judged);
    setBusyWith(judged);
    if (!params.fromPersonal) appStore.dispatch(setIsTrainingLoading(true));
    try {
      const setParams = (changed: object) => navigation.setParams(changed as never);
      const isNextComing = await openNextProblem({ params, setParams, goBack, openResult, openThread });
      // The list of problems may be closed without a choice.
      if (params.fromPersonal && !isNextComing) stay();
    } catch {
      stay();
      appStore.dispatch(setIsTrainingLoading(false));
    }
  };

  /** In the child's place. */
  const pressArrow = () => {
    // A refused answer needs the child.
    applyAnswer().catch(() => {});
  };

  const pressAfterSolution = () => {
    const { narrationIdLoading, narrationIdPlaying } = getTraining();
    if (narrationIdLoading || narrationIdPlaying) startTimer(SILENT_SOLUTION_DELAY, pressAfterSolution);
    else pressArrow();
  };

  const showVerdict = useEffectEvent((judged: Passing) => {
    const { passing: latest, thread, problem: current } = getTraining();
    if (judged.isCorrect) {
      if (!current?.resultMedia || withBlockClips) return;
      opacity.set(withDelay(RESULT_MEDIA_ANIMATION_DELAY, linear(0, 400)));
      return;
    }
    shake();
    if (!thread?.isQuiz && latest === judged) appStore.dispatch(setPassing(new Passing(judged.problemId)));
  });

  useEffect(() => {
    if (passing?.id) showVerdict(passing);
  }, [passing]);

  const handleGraphic = useEffectEvent(() => {
    // Next to answer cards a drawing that isn't checked is no answer.
    if (problem?.variants.length && !problem.settings.graphic.isVerifiable) return;
    pressArrow();
  });
  const handleSelection = useEffectEvent(pressArrow);
  const handleSolutionPlayed = useEffectEvent(() => startTimer(500, pressArrow));
  const handleGiveUp = useEffectEvent(() => {
    applyAnswer(true);
  });
  const handleBlockClip = useEffectEvent(async () => {
    rewardedProblem.current = problem;
    clearTimeout(timer.current);
    const gif = await GifsService.getCurrentGif();
    if (!gif) return;
    setReward({ problem, gif });
    opacity.set(withDelay(RESULT_MEDIA_ANIMATION_DELAY, linear(0, 400)));
  });

  useEffect(() => {
    opacity.set(linear(1, 200));
    const unsubscribe = [
      deviceEvents.subscribe('give-up', () => handleGiveUp()),
      deviceEvents.subscribe('completeBlock', () => handleBlockClip()),
    ];
    if (isAutoAnswerMode(getStoreUser(), problem)) {
      unsubscribe.push(
        deviceEvents.subscribe('variants:selected', () => handleSelection()),
        deviceEvents.subscribe('multi-variants:selected', () => handleSelection()),
        deviceEvents.subscribe('graphic:filled', () => handleGraphic()),
        deviceEvents.subscribe('solution-narration:played', () => handleSolutionPlayed()),
      );
    }
    return () => {
      clearTimeout(timer.current);
      for (const end of unsubscribe) end();
    };
  }, [problem, opacity]);

  const containerStyles = useAnimatedStyle(() => ({
    opacity: opacity.get() * fade.get(),
    transform: [{ translateX: offset.get() }],
  }));
  const reactionStyles = useAnimatedStyle(() => ({ opacity: 1 - opacity.get() }));

  return {
    applyAnswer,
    isLoading: busyWith !== null && busyWith === passing,
    containerStyles,
    reactionStyles,
    gif: reward?.problem === problem ? reward.gif : null,
  };
}
