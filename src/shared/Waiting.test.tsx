import { act, render } from '@testing-library/react-native';
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';
import { Waiting } from './Waiting';

test('a failed request is repeated when the network is back, and after a while', async () => {
  jest.useFakeTimers();
  const onRetry = jest.fn();
  await render(<Waiting hasFailed onRetry={onRetry} />);
  expect(onRetry).not.toHaveBeenCalled();
  await act(async () => NetInfoWatcher.emit('back', undefined));
  expect(onRetry).toHaveBeenCalledTimes(1);
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  expect(onRetry).toHaveBeenCalledTimes(3);
});
