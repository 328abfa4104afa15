import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { BOX_STATE } from '#/core/content/boxState';
import type { Exercise } from '#/core/content/Exercise';
import { deviceEvents } from '#/core/deviceEvents';
import { appStore } from '#/core/store/appStore';
import { loadUser } from '#/core/store/authThunks';
import { ExerciseService } from '#/core/training/ExerciseService';
import { useStableCallback } from '../track/useStableCallback';

/**
 * The puzzles of a card also stand among the categories and in the parents' programme. When the child comes back from
 * there, a card whose last puzzle was solved shows that it is solved, and the profile what it has earned.
 */
export function useSolvedElsewhere(exercise: Exercise | undefined, follow: (loading: Promise<unknown>) => void): void {
  const solved = useRef<number[]>([]);
  useEffect(
    () => deviceEvents.subscribe('problem:solved-alone', ({ problemId }) => solved.current.push(problemId)),
    [],
  );

  const showSolved = async (problemIds: number[]) => {
    const { tl, complexity } = appStore.getState().course;
    const [latest] = await Promise.all([ExerciseService.loadExercise(tl, complexity), appStore.dispatch(loadUser())]);
    const finished = new Set(latest.exercise.flatMap(({ id, isCompleted }) => (isCompleted ? id : [])));
    for (const card of exercise?.exercise ?? []) {
      const isTouched = card.items.some(({ problemId }) => problemIds.includes(problemId ?? 0));
      if (isTouched && finished.has(card.id) && card.boxState !== BOX_STATE.COMPLETED) {
        card.changeState(BOX_STATE.CHANGE_STATE);
      }
    }
  };
  const catchUp = useStableCallback(() => {
    if (solved.current.length > 0) follow(showSolved(solved.current.splice(0)));
  });
  useFocusEffect(useCallback(() => catchUp(), [catchUp]));
}
