import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';
import { NavigationService } from '#/core/navigation/NavigationService';
import { loadNewerApp } from '#/platform/newerApp';
import { Text } from '#/shared/Text';
import { lazyScreen } from './lazyScreen';

jest.mock('#/platform/newerApp', () => ({ loadNewerApp: jest.fn().mockResolvedValue(undefined) }));

interface Props {
  name: string;
  onClose?: () => void;
}

const Game = ({ name }: Props) => <Text>{name}</Text>;

test('a screen that could not be loaded can be closed or loaded again, and is then kept', async () => {
  const lost = new Error('no network');
  const load = jest.fn().mockRejectedValueOnce(lost).mockRejectedValueOnce(lost).mockResolvedValue(Game);
  jest.spyOn(console, 'warn').mockImplementation();
  const Lazy = lazyScreen<Props>(load);
  const onClose = jest.fn();
  render(<Lazy name="Memory" onClose={onClose} />);
  fireEvent.press(await screen.findByRole('button', { name: 'Close' }));
  expect(onClose).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await screen.findByRole('button', { name: 'Try again' });
  act(() => NetInfoWatcher.emit('back', undefined));
  expect(await screen.findByText('Memory')).toBeTruthy();
  screen.unmount();
  render(<Lazy name="Music" />);
  expect(screen.getByText('Music')).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(3);
});

test('a screen that failed in a short outage is loaded when the server answers again, not before', async () => {
  jest.useFakeTimers();
  // Ends the outage of the test before.
  NetInfoWatcher.processPendingRequests();
  const load = jest.fn().mockRejectedValueOnce(new Error('no server')).mockResolvedValue(Game);
  const askServer = jest.mocked(loadNewerApp).mockRejectedValue(new Error('no server'));
  const Lazy = lazyScreen<Props>(load);
  render(<Lazy name="Music" />);
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(screen.getByRole('button', { name: 'Try again' })).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(1);
  askServer.mockResolvedValue(undefined);
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(screen.getByText('Music')).toBeTruthy();
  jest.useRealTimers();
});

test('a dialog that an update has removed doesn’t end the game behind it', async () => {
  jest.useFakeTimers();
  const askServer = jest.mocked(loadNewerApp).mockReset().mockResolvedValue(undefined);
  jest.spyOn(NavigationService, 'getCurrentRoute').mockReturnValue({ key: 'Draw-1', name: 'Draw' });
  const options = jest.spyOn(NavigationService, 'getCurrentOptions').mockReturnValue({ idleType: 'game:art' });
  const Lazy = lazyScreen<Props>(jest.fn().mockRejectedValue(new Error('removed')));
  render(<Lazy name="News" onClose={() => {}} />);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(askServer).not.toHaveBeenCalled();
  options.mockReturnValue({ idleType: 'parentZone' });
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(askServer).toHaveBeenCalled();
  jest.useRealTimers();
});
