/*
 * Checks that a failed load leaves a button to try again, and that a loaded screen is kept for
 * later mounts.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '#/shared/Text';
import { lazyScreen } from './lazyScreen';

const Game = ({ name }: { name: string }) => <Text>{name}</Text>;

test('a screen that could not be loaded can be asked for again, and is loaded once', async () => {
  // Rejects once, then resolves: the press on the button makes the second call.
  const load = jest.fn().mockRejectedValueOnce(new Error('no network')).mockResolvedValue(Game);
  jest.spyOn(console, 'warn').mockImplementation();
  const Lazy = lazyScreen<{ name: string }>(load);
  render(<Lazy name="Memory" />);
  fireEvent.press(await screen.findByRole('button'));
  expect(await screen.findByText('Memory')).toBeTruthy();
  screen.unmount();
  render(<Lazy name="Music" />);
  // getByText doesn't wait, so the kept component must show on the first render.
  expect(screen.getByText('Music')).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(2);
});
