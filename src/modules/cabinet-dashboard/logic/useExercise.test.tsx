/*
 * Runs the hook against a mocked exercise service to check how lessons are added, replaced and
 * dropped. The store and the query client are real, and the hook's result is read through
 * `track.current` after each step, since every render returns new functions and items. Answers are
 * queued in the order in which the hook asks for them.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { Analytics } from '#/core/analytics/Analytics';
import { Exercise } from '#/core/content/Exercise';
import { ExercisePredict } from '#/core/content/ExercisePredict';
import { queryClient } from '#/core/http/queryClient';
import { appStore } from '#/core/store/appStore';
import { ExerciseService } from '#/core/training/ExerciseService';
import * as crashReports from '#/platform/crashReports';
import { useExercise } from './useExercise';

const makeExercise = (seqNumber: number, isCompleted = false) =>
  new Exercise({ seqNumber, exercise: [{ items: [{ problemId: seqNumber }], isCompleted }] } as never);
const makePage = (seqNumber: number) =>
  new ExercisePredict({ exercises: [{ seqNumber, exercise: [{ items: [{ problemId: seqNumber }] }] }] } as never);

const loadExercise = jest.spyOn(ExerciseService, 'loadExercise');
jest.spyOn(Analytics, 'reportEvent');
jest.spyOn(crashReports, 'captureException');
const loadPage = jest.spyOn(ExerciseService, 'loadExercisePredict');

function renderTrack() {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={queryClient}>
      <Provider store={appStore}>{children}</Provider>
    </QueryClientProvider>
  );
  return renderHook(() => useExercise(1, 1), { wrapper }).result;
}

beforeEach(() => jest.resetAllMocks());
afterAll(() => queryClient.clear());

test('pages follow the exercise, the next exercise replaces the first of them, and a page asked for before is dropped', async () => {
  const track = renderTrack();
  loadExercise.mockResolvedValueOnce(makeExercise(1)).mockResolvedValueOnce(makeExercise(2));
  await act(() => track.current.fetchData());

  // A failed page is reported and not counted, so the next call asks for offset 0 again.
  loadPage.mockRejectedValueOnce(new Error('no network'));
  await act(() => track.current.loadPredictExercise());
  loadPage.mockImplementation(async (_tl, _complexity, { offset }: { offset?: number } = {}) => makePage(2 + offset!));
  await act(() => track.current.loadPredictExercise());
  // The card of exercise 1, which has no number in front as the first on the track, then number
  // and card of lesson 2.
  expect(track.current.items).toHaveLength(3);

  await act(async () => {
    // This request starts with offset 1. Finishing the exercise sets the page count back to 0
    // before the answer comes, so the answer no longer fits and is dropped.
    const late = track.current.loadPredictExercise();
    await Promise.all([late, track.current.onExerciseComplete()]);
  });
  expect(track.current.exercise?.seqNumber).toBe(2);
  // Still three, because exercise 2 has taken the place of the page that announced it.
  expect(track.current.items).toHaveLength(3);
  await act(() => track.current.loadPredictExercise());
  // The only page became an exercise, so counting starts at 0 again; the new page adds a number
  // and a card.
  expect(loadPage).toHaveBeenLastCalledWith(1, 1, { limit: 1, offset: 0 });
  expect(track.current.items).toHaveLength(5);
});

test('a server that only sends solved exercises is not asked again for ever', async () => {
  const track = renderTrack();
  // Each answer is solved, so bringExercise gives up after its fourth load and throws before any
  // lesson is set.
  loadExercise.mockImplementation(async () => makeExercise(1, true));
  await act(() => expect(track.current.fetchData()).rejects.toThrow());
  expect(loadExercise.mock.calls.length).toBeLessThan(10);
  expect(track.current.exercise).toBeUndefined();
});
