import { useNavigation } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Passing } from '#/core/content/Passing';
import { deviceEvents } from '#/core/deviceEvents';
import { stopAtDailyLimit } from '#/core/launchers/stopAtDailyLimit';
import { appStore, useAppSelector } from '#/core/store/appStore';
import { getStoreUser, useExperiment } from '#/core/store/selectors';
import { setIsTrainingLoading, setPassing, setProblem } from '#/core/store/trainingActions';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { checkAnswer, getAutoAdvanceDelay, isAutoAnswerMode } from './answerRules';
import { isExplaining } from './narration';
import { openNextProblem } from './openNextProblem';
import { sendAnswer } from './sendAnswer';
import { TrainingContext } from './TrainingContext';
import { consoleAfterMistake, praiseSolved } from './trainingSounds';
import { useBlockClip } from './useBlockClip';
import { useProblemTimer } from './useProblemTimer';
import { useSelfSentAnswers } from './useSelfSentAnswers';
import { useTrainingParams } from './useTrainingParams';
import { useVerdictMotion } from './useVerdictMotion';

/**
 * Milliseconds until the next problem opens in auto-answer mode when the explanation of the solution can't be heard.
 */
const SILENT_SOLUTION_DELAY = 5000;

/**
 * Answers that are being sent, or whose problem is being left. The arrow, the reward clip and the timers may all call
 * `applyAnswer` for the same answer: only the first call counts.
 */
const inFlight = new WeakSet<Passing>();

const getTraining = () => appStore.getState().training;

/** What a press of the arrow means: check the answer, send it, react to the verdict, and then go on. */
export function useProblemFlow(passing: Passing | null) {
  const params = useTrainingParams();
  const problem = useAppSelector(state => state.training.problem);
  const withBlockClips = Boolean(useExperiment('kGifEveryBlock'));
  const goBack = useGoBack();
  const leaveProblem = useWayOn(goBack);
  const { isLoading, hold, release } = useBusyAnswer(passing);
  const timer = useProblemTimer(problem);
  const { shake, ...motion } = useVerdictMotion(problem);
  const { gif, isDueAfter } = useBlockClip(problem, timer.stop);
  const solvedCount = useRef(0);

  const applyAnswer = async (giveUp = false): Promise<void> => {
    const { problem: current, passing: answer } = getTraining();
    if (answer && inFlight.has(answer)) return;
    timer.stop();
    deviceEvents.emit('training:click', undefined);
    if (answer?.id) {
      await goOn(answer);
      return;
    }
    if (!giveUp) checkAnswer(current, answer);
    if (!current || !answer) return;
    hold(answer);
    const judged = await sendAnswer(answer, params.tenant, goBack);
    if (judged) react(judged);
    release(answer);
  };

  /** Does what a press of the arrow does, without the child. */
  const pressArrow = () => {
    // The answer isn't complete yet, so the child has to go on.
    applyAnswer().catch(() => {});
  };

  /** Starts the timer, unless a clip follows: at its end the clip itself leads on. */
  const startUnlessClip = (ms: number, action: () => void) => {
    const { problem: solved, passing: judged } = getTraining();
    const hasClip = withBlockClips ? isDueAfter(solved) : solved?.resultMedia;
    if (!hasClip || !judged?.isCorrect) timer.start(ms, action);
  };

  const pressAfterSolution = () => {
    if (isExplaining(getTraining())) timer.start(SILENT_SOLUTION_DELAY, pressAfterSolution);
    else pressArrow();
  };

  // Parents may look at puzzles at any time.
  const isTimeUp = () => !params.fromPersonal && stopAtDailyLimit();

  const react = (judged: Passing) => {
    const user = getStoreUser();
    const { problem: current, thread } = getTraining();
    const isQuiz = Boolean(thread?.isQuiz);
    if (!judged.isCorrect) {
      consoleAfterMistake(isQuiz);
      // After a mistake the child tries again, or presses the arrow in a quiz. Only a quiz without an arrow has to go
      // on by itself.
      if (isTimeUp() || !isQuiz || !isAutoAnswerMode(user, current)) return;
    }
    if (current?.solutionNarration) {
      if (isAutoAnswerMode(user, current)) startUnlessClip(SILENT_SOLUTION_DELAY, pressAfterSolution);
      return;
    }
    if (!params.exerciseBlockNumber && !params.blockId && !isQuiz) {
      solvedCount.current += 1;
      praiseSolved(solvedCount.current);
    }
    const delay = getAutoAdvanceDelay(user, current, judged);
    if (delay) startUnlessClip(delay, pressArrow);
  };

  const goOn = async (judged: Passing) => {
    const { thread, problem: current } = getTraining();
    if (isTimeUp()) return;
    if (!judged.isCorrect && !thread?.isQuiz) {
      if (current) appStore.dispatch(setProblem(current));
      return;
    }
    hold(judged);
    if (!(await leaveProblem())) release(judged);
  };

  const showVerdict = useEffectEvent((judged: Passing) => {
    if (judged.isCorrect) return;
    const { passing: latest, thread } = getTraining();
    shake();
    if (!thread?.isQuiz && latest === judged) appStore.dispatch(setPassing(new Passing(judged.problemId)));
  });
  useEffect(() => {
    if (passing?.id) showVerdict(passing);
  }, [passing]);

  const giveUp = useEffectEvent(() => {
    applyAnswer(true);
  });
  useEffect(() => deviceEvents.subscribe('give-up', () => giveUp()), []);
  useSelfSentAnswers(problem, { onAnswer: pressArrow, onSolutionPlayed: () => startUnlessClip(500, pressArrow) });

  return { applyAnswer, isLoading, gif, ...motion };
}

/** Keeps further presses from an answer that is being sent or left; a new answer makes the view idle again. */
function useBusyAnswer(passing: Passing | null) {
  const [busyWith, setBusyWith] = useState<Passing | null>(null);
  const hold = (answer: Passing) => {
    inFlight.add(answer);
    setBusyWith(answer);
  };
  const release = (answer: Passing) => {
    inFlight.delete(answer);
    setBusyWith(null);
  };
  return { isLoading: busyWith !== null && busyWith === passing, hold, release };
}

/** Returns a function that leaves the solved problem. It gives false if the child stays there and may press again. */
function useWayOn(goBack: () => void) {
  const navigation = useNavigation();
  const params = useTrainingParams();
  const context = use(TrainingContext);

  return async (): Promise<boolean> => {
    const setParams = (changed: object) => navigation.setParams(changed as never);
    if (!params.fromPersonal) appStore.dispatch(setIsTrainingLoading(true));
    let isNextComing: boolean;
    try {
      isNextComing = await openNextProblem({ params, setParams, goBack, ...context });
    } catch {
      appStore.dispatch(setIsTrainingLoading(false));
      return false;
    }
    // The list of problems may be closed without a choice.
    return isNextComing || !params.fromPersonal;
  };
}
