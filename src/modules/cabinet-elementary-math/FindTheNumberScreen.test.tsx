import { act, render, screen } from '@testing-library/react-native';
import type { FindTheNumberPageInput, FindTheNumberPageOutput } from '#contract/pageMessages';
import { FindTheNumberScreen } from './FindTheNumberScreen';

let mockPage: { state: FindTheNumberPageInput; onMessage(message: FindTheNumberPageOutput): void };
jest.mock('#/shared/games/PageHost', () => ({
  PageHost: (props: typeof mockPage) => {
    mockPage = props;
    return null;
  },
}));
jest.mock('#/shared/games/useCloseGame', () => ({ useCloseGame: () => jest.fn() }));
jest.mock('#/shared/games/useOfflineGame', () => ({ useOfflineGame: () => {} }));
jest.useFakeTimers();

test('five finds fill the bar; after the celebration it is empty and the next number comes', () => {
  jest.spyOn(Math, 'random').mockReturnValue(0);
  render(<FindTheNumberScreen />);
  const find = (times: number) => {
    for (let i = 0; i < times; i++) act(() => mockPage.onMessage({ type: 'consume' }));
    return screen.getByRole('progressbar').props['aria-valuenow'];
  };
  expect(mockPage.state.data).toEqual({ number: 1 });
  expect(find(4)).toBe(80);
  expect(find(1)).toBe(100);
  jest.spyOn(Math, 'random').mockReturnValue(0.99);
  // What is found while the confetti flies counts for nothing.
  expect(find(1)).toBe(100);
  act(() => jest.advanceTimersByTime(3000));
  expect(mockPage.state.data).toEqual({ number: 9 });
  expect(find(0)).toBe(0);
});
