import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';
import { Text } from '#/shared/Text';
import { lazyScreen } from './lazyScreen';

interface Props {
  name: string;
  onClose?: () => void;
}

const Game = ({ name }: Props) => <Text>{name}</Text>;

test('a screen that could not be loaded can be left, comes by a press or with the network, and is loaded once', async () => {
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
