import { useNavigation } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import type { Problem } from '#/core/content/Problem';
import type { TrainingRouteParams } from '#/core/navigation/routeParams';
import { appStore } from '#/core/store/appStore';
import { setProblem } from '#/core/store/trainingActions';
import { loadRouteProblem } from './openContent';
import { reportContent } from './trainingReports';
import { useTrainingParams } from './useTrainingParams';

/** Loads the problem that the route names and shows it, unless the route names another by then. */
export function useRouteProblem(
  isOpenRef: RefObject<boolean>,
  latestRef: RefObject<TrainingRouteParams>,
  onFailure: (error: unknown) => void,
): void {
  const navigation = useNavigation();
  const params = useTrainingParams();
  const { problemId, updatedAt } = params;
  /** A problem that was loaded while another screen lay over this one. It shows when the child is back. */
  const waiting = useRef<Problem | null>(null);

  const show = (problem: Problem | null) => {
    if (!isOpenRef.current || !problem || problem.id !== latestRef.current.problemId) return;
    if (!navigation.isFocused()) {
      waiting.current = problem;
      return;
    }
    waiting.current = null;
    appStore.dispatch(setProblem(problem));
    reportContent('opened', latestRef.current);
  };

  const follow = useEffectEvent(async () => {
    latestRef.current = params;
    try {
      show(await loadRouteProblem(params));
    } catch (error) {
      onFailure(error);
    }
  });
  useEffect(() => {
    if (problemId || updatedAt) follow();
  }, [problemId, updatedAt]);

  const showWaiting = useEffectEvent(() => show(waiting.current));
  useEffect(() => navigation.addListener('focus', () => showWaiting()), [navigation]);
}
