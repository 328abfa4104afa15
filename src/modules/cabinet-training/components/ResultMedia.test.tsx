import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Problem } from '#/core/content/Problem';
import { queryClient } from '#/core/http/queryClient';
import { appStore } from '#/core/store/appStore';
import { setNarrationIdPlaying, setProblem } from '#/core/store/trainingActions';
import type { VideoPlayerProps } from '#/shared/VideoPlayer';
import { ProblemContext } from '../ProblemContext';
import { ResultMedia } from './ResultMedia';

let mockVideo: VideoPlayerProps;
jest.mock('#/shared/VideoPlayer', () => ({
  VideoPlayer: (props: VideoPlayerProps) => {
    mockVideo = props;
    return null;
  },
}));
jest.mock('#/shared/hooks/useGoBack', () => ({ useGoBack: () => jest.fn() }));
jest.mock('../useTrainingParams', () => ({ useTrainingParams: () => ({}) }));
jest.useFakeTimers();

const goOn = jest.fn(async () => {});
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const load = () => act(() => mockVideo.onLoad?.({ naturalSize: { width: 300, height: 200 }, duration: 1.2 }));
const explain = (id: number | null) => act(() => appStore.dispatch(setNarrationIdPlaying(id)));
const press = () => fireEvent.press(screen.getByTestId('result-media'));

beforeEach(() => {
  goOn.mockClear();
  const problem = new Problem({ id: 7 });
  problem.resultMedia = Object.assign(Object.create(null), { id: 1, localVideoPath: 'clip.mp4', localImagePath: '' });
  appStore.dispatch(setProblem(problem));
  render(
    <Provider store={appStore}>
      <QueryClientProvider client={queryClient}>
        <ProblemContext
          value={{
            showExplanation: false,
            activeTheoryId: 0,
            setActiveTheoryId: jest.fn(),
            isLoading: false,
            applyAnswer: goOn,
          }}
        >
          <ResultMedia media={null} onShow={jest.fn()} />
        </ProblemContext>
      </QueryClientProvider>
    </Provider>,
  );
});

it('plays a short clip for three seconds, lets the child go on after the first round, and goes on once', async () => {
  load();
  expect(mockVideo.paused).toBe(true);
  await wait(2000);
  expect(mockVideo).toMatchObject({ paused: false, repeat: true });
  press();
  await wait(1300);
  expect(goOn).not.toHaveBeenCalled();
  await wait(2250);
  expect(mockVideo.paused).toBe(false);
  await wait(50);
  expect(mockVideo.paused).toBe(true);
  press();
  await wait(150);
  expect(goOn).toHaveBeenCalledTimes(1);
});

it('lets the child hear first why the answer is right, unless the child presses on', async () => {
  load();
  explain(3);
  await wait(10_000);
  expect(mockVideo.paused).toBe(true);
  press();
  expect(mockVideo.paused).toBe(false);
  expect(appStore.getState().training.narrationIdPlaying).toBeNull();
  expect(goOn).not.toHaveBeenCalled();
});

it.each([
  ['is broken', () => mockVideo.onError?.(new Error('broken')), 2200],
  ['never comes', () => {}, 6200],
])('goes on without a clip that %s', async (_, fail, patience) => {
  explain(3);
  act(() => fail());
  await wait(patience);
  expect(goOn).not.toHaveBeenCalled();
  explain(null);
  await wait(200);
  expect(goOn).toHaveBeenCalledTimes(1);
});
