import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { User } from '#/core/account/User';
import type { Animation } from '#/core/content/Animation';
import { Passing } from '#/core/content/Passing';
import { Problem, type ProblemInput } from '#/core/content/Problem';
import { Thread } from '#/core/content/Thread';
import { deviceEvents } from '#/core/deviceEvents';
import { appStore, useAppSelector } from '#/core/store/appStore';
import { setUser } from '#/core/store/authActions';
import { setPassing, setProblem, setThread } from '#/core/store/trainingActions';
import { GifsService } from '#/core/training/GifsService';
import { BlockService } from './BlockService';
import { openNextProblem } from './openNextProblem';
import { useProblemFlow } from './useProblemFlow';

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({}) }));
jest.mock('#/shared/hooks/useGoBack', () => ({ useGoBack: () => jest.fn() }));
jest.mock('./useTrainingParams', () => ({ useTrainingParams: () => ({ exerciseBlockNumber: 1 }) }));
jest.mock('./openNextProblem', () => ({ openNextProblem: jest.fn(async () => true) }));
jest.useFakeTimers();

const send = jest.spyOn(BlockService, 'applyAnswer');
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const choose = () => act(async () => deviceEvents.emit('variants:selected', undefined));

/** There is no arrow: answers go out by themselves. */
function play(fields: Partial<ProblemInput> = {}, isCorrect = true) {
  const settings = { autoAnswerSend: true } as ProblemInput['settings'];
  appStore.dispatch(setUser(new User({ userId: 1, experiments: { mobile: { withAutoAnswer: true } } })));
  appStore.dispatch(setProblem(new Problem({ id: 7, settings, ...fields })));
  send.mockReset().mockImplementation(async () => {
    // The server takes its time.
    await Promise.resolve();
    const judged = new Passing(7, { id: 9, isCorrect });
    appStore.dispatch(setPassing(judged));
    return judged;
  });
  jest.mocked(openNextProblem).mockClear();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={appStore}>{children}</Provider>;
  return renderHook(() => useProblemFlow(useAppSelector(state => state.training.passing)), { wrapper }).result;
}

test('an answer goes out once, is looked at for three seconds, and gives way to the next problem', async () => {
  const flow = play();
  await act(async () => {
    deviceEvents.emit('variants:selected', undefined);
    deviceEvents.emit('variants:selected', undefined);
  });
  expect(send).toHaveBeenCalledTimes(1);
  await wait(2900);
  expect(openNextProblem).not.toHaveBeenCalled();
  await wait(200);
  expect(openNextProblem).toHaveBeenCalledTimes(1);
  // The next problem is on its way.
  expect(flow.current.isLoading).toBe(true);
});

test('after a mistake the child answers anew', async () => {
  const flow = play({}, false);
  await choose();
  await wait(10_000);
  expect(appStore.getState().training.passing).toMatchObject({ id: 0, problemId: 7 });
  expect(openNextProblem).not.toHaveBeenCalled();
  expect(flow.current.isLoading).toBe(false);
});

test('a quiz asks only once: a mistake gives way to the next problem, too', async () => {
  appStore.dispatch(setThread(new Thread({ id: 1, isQuiz: true })));
  play({}, false);
  await choose();
  await wait(3100);
  expect(openNextProblem).toHaveBeenCalledTimes(1);
  appStore.dispatch(setThread(null));
});

test('a solution is heard to its end first', async () => {
  play({ solutionNarration: { id: 3 } as ProblemInput['solutionNarration'] });
  await choose();
  await wait(4000);
  expect(openNextProblem).not.toHaveBeenCalled();
  act(() => deviceEvents.emit('solution-narration:played', undefined));
  await wait(600);
  expect(openNextProblem).toHaveBeenCalledTimes(1);
});

test('no voice and no timer leads away from a clip', async () => {
  const flow = play({
    solutionNarration: { id: 3 } as ProblemInput['solutionNarration'],
    resultMedia: { id: 5 },
  });
  await choose();
  act(() => deviceEvents.emit('solution-narration:played', undefined));
  await wait(10_000);
  expect(openNextProblem).not.toHaveBeenCalled();
  await act(() => flow.current.applyAnswer());
  expect(openNextProblem).toHaveBeenCalledTimes(1);
});

test('the clip of a finished block waits for the child', async () => {
  const gif = { id: 5 } as unknown as Animation;
  jest.spyOn(GifsService, 'getCurrentGif').mockResolvedValue(gif);
  const flow = play();
  await choose();
  await act(async () => deviceEvents.emit('completeBlock', undefined));
  await wait(10_000);
  expect(flow.current.gif).toBe(gif);
  expect(openNextProblem).not.toHaveBeenCalled();
  await act(() => flow.current.applyAnswer());
  expect(openNextProblem).toHaveBeenCalledTimes(1);
});
