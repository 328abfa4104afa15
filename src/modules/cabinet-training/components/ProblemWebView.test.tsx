import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Passing } from '#/core/content/Passing';
import { Problem } from '#/core/content/Problem';
import { deviceEvents } from '#/core/deviceEvents';
import { appStore } from '#/core/store/appStore';
import { setPassing, setProblem } from '#/core/store/trainingActions';
import type { LocalPageViewProps } from '#/platform/LocalPageView';
import { loadNewerApp } from '#/platform/newerApp';
import type { GraphicState } from '#contract/graphic';
import type { ProblemPageOutput } from '#contract/pageMessages';
import { ProblemWebView } from './ProblemWebView';

const mockPost = jest.fn();
let mockPage: LocalPageViewProps;
jest.mock('#/platform/LocalPageView', () => ({
  LocalPageView: (props: LocalPageViewProps) => {
    mockPage = props;
    require('react').useImperativeHandle(props.ref, () => ({ postMessage: mockPost }));
    return null;
  },
}));
jest.mock('#/shared/SoundTouchable', () => ({ SoundTouchable: () => null, playFeedback: jest.fn() }));
jest.mock('#/platform/newerApp', () => ({ loadNewerApp: jest.fn().mockResolvedValue(undefined) }));
jest.useFakeTimers();

const openRequest = jest.fn();
const say = (message: ProblemPageOutput) => act(() => mockPage.onMessage?.(JSON.stringify(message)));
const layOut = (height: number) =>
  act(() => fireEvent(screen.getByTestId('problem-page'), 'layout', { nativeEvent: { layout: { height } } }));
const put = (passing: Passing) => act(() => void appStore.dispatch(setPassing(passing)));

const draw = ({ isUnseen }: { isUnseen: boolean }) => (
  <Provider store={appStore}>
    <ProblemWebView isUnseen={isUnseen} setGraphicVariants={openRequest} />
  </Provider>
);

/** The types of the messages that were sent to the page since the last call. */
function readPosts(): string[] {
  act(() => jest.runAllTimers());
  const types = mockPost.mock.calls.map(([text]) => JSON.parse(text).type);
  mockPost.mockClear();
  return types;
}

beforeEach(() => {
  const graphic = { id: 1, fileKey: '', nodeId: '', texts: {}, url: '' };
  appStore.dispatch(setProblem(new Problem({ id: 7, graphic })));
  render(draw({ isUnseen: false }));
  readPosts();
});

it.each([
  ['room', [() => say({ type: 'webview-load' }), () => layOut(200)]],
  ['the page', [() => layOut(200), () => say({ type: 'webview-load' })]],
])('shows the drawing once %s comes last', (_, steps) => {
  steps[0]();
  expect(readPosts()).toEqual([]);
  steps[1]();
  expect(readPosts()).toEqual(['destroy', 'problem']);
});

it('leaves a judged answer as it was built and starts anew after a mistake', () => {
  say({ type: 'webview-load' });
  layOut(200);
  readPosts();
  put(new Passing(7, { id: 55, isCorrect: true }));
  expect(readPosts()).toEqual([]);
  put(new Passing(7));
  expect(readPosts()).toContain('problem');
  put(new Passing(7, { id: 56, rightAnswerRequested: true }));
  expect(readPosts()).toContain('problem');
});

it('tells of a finished drawing only when the child has finished it', () => {
  const filled = jest.fn();
  const unsubscribe = deviceEvents.subscribe('graphic:filled', filled);
  const report = (store: GraphicState) => say({ type: 'state', data: { state: { store }, isFilled: true } });
  report({ zone1: { droppable: { items: ['apple1'] } } });
  expect(filled).not.toHaveBeenCalled();

  say({ type: 'item-changed' });
  report({ spot1: { replaceable: { index: -1 } } });
  expect(filled).not.toHaveBeenCalled();
  report({ spot1: { replaceable: { index: 2 } } });
  report({ spot1: { replaceable: { index: 1 } } });
  expect(filled).toHaveBeenCalledTimes(1);
  expect(appStore.getState().training.passing?.solution.content.graphicState).toEqual({
    spot1: { replaceable: { index: 1 } },
  });

  act(() => mockPage.onMessage?.('no json'));
  say({ type: 'input-clicked', data: {} });
  expect(openRequest).toHaveBeenCalledWith({});
  unsubscribe();
});

it('asks for a newer app in place of a missing page only when a puzzle needs the page', async () => {
  const waitAMinute = () => act(() => jest.advanceTimersByTimeAsync(60_000));
  screen.rerender(draw({ isUnseen: true }));
  mockPage.onLoad?.();
  await waitAMinute();
  expect(loadNewerApp).not.toHaveBeenCalled();
  screen.rerender(draw({ isUnseen: false }));
  await waitAMinute();
  expect(loadNewerApp).toHaveBeenCalled();
});
