import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Analytics } from '#/core/analytics/Analytics';
import { Storage } from '#/core/storage/Storage';
import { appStore } from '#/core/store/appStore';
import { setOneLineLevels } from '#/core/store/courseActions';
import type { OneLinePageInput, OneLinePageOutput } from '#contract/pageMessages';
import { OneLineGame } from './OneLineGame';
import { OneLineService } from './OneLineService';

let mockPage: { state: OneLinePageInput[]; onMessage(message: OneLinePageOutput): void };
jest.mock('#/shared/games/PageHost', () => ({
  PageHost: (props: typeof mockPage) => {
    mockPage = props;
    return null;
  },
}));
const mockRoute = { params: { id: 0 } };
const mockNavigation = {
  goBack: jest.fn(),
  setParams: jest.fn(),
  isFocused: () => true,
  addListener: () => () => {},
};
jest.mock('@react-navigation/native', () => ({
  NavigationContext: jest.requireActual('react').createContext(undefined),
  useRoute: () => mockRoute,
  useNavigation: () => mockNavigation,
  useFocusEffect: () => {},
}));
jest.useFakeTimers();

/** Plays a level that was never passed; each answer comes when the last one has had its time. */
async function play(id: number, answers: ('success' | 'fail')[], pause = 3000) {
  const report = jest.spyOn(Analytics, 'reportEvent').mockResolvedValue();
  await Storage.setUser({ userId: id });
  appStore.dispatch(setOneLineLevels(await OneLineService.list()));
  mockRoute.params = { id };
  render(<OneLineGame />, { wrapper: props => <Provider store={appStore} {...props} /> });
  for (const type of answers) {
    await act(async () => mockPage.onMessage({ type }));
    await act(() => jest.advanceTimersByTimeAsync(pause));
  }
  await act(() => jest.advanceTimersByTimeAsync(3000));
  screen.unmount();
  return report.mock.calls.flatMap(([name, event]) => (name === 'content_passed' ? [event] : []));
}

beforeEach(jest.clearAllMocks);

test('every try is told with its number; the right one opens the next level', async () => {
  const events = await play(95, ['fail', 'fail', 'success']);
  expect(events).toMatchObject([
    { level_number: 95, is_correct: false, is_final: false, attempt_number: 1 },
    { attempt_number: 2 },
    { is_correct: true, is_final: true, attempt_number: 3 },
  ]);
  expect(mockNavigation.setParams.mock.calls).toEqual([[{ id: 97 }]]);
  expect(await OneLineService.hasPassing(95)).toBe(true);
});

test('after the last level the game closes once, whatever the page says again', async () => {
  await play(180, ['success', 'success'], 100);
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
});
