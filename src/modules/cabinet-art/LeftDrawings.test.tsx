import { act, render } from '@testing-library/react-native';
import { Storage } from '#/core/storage/Storage';
import type { LocalPageViewProps } from '#/platform/LocalPageView';
import { LeftDrawings } from './LeftDrawings';

const mockPost = jest.fn();
let mockPage: LocalPageViewProps | undefined;
jest.mock('#/platform/LocalPageView', () => ({
  LocalPageView: (props: LocalPageViewProps) => {
    mockPage = props;
    require('react').useImperativeHandle(props.ref, () => ({ postMessage: mockPost }));
    return null;
  },
}));
jest.mock('#/platform/files');

it('makes pictures of what the app was closed over, not of what another tab is drawing', async () => {
  jest.useFakeTimers();
  const keep = (id: string, places: number[]) =>
    Storage.setItem(
      `drawing:${id}`,
      places.map(x => ({ color: '#EC161E', to: [{ x, y: 0 }] })),
    );
  await keep('00001', [1]);
  await keep('00002', [1]);
  render(<LeftDrawings />);
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(mockPage).toBeUndefined();
  await keep('00001', [1, 2]);
  await act(() => jest.advanceTimersByTimeAsync(3000));
  await act(async () => mockPage?.onMessage?.('{"type":"load"}'));
  expect(mockPost.mock.calls.map(([text]) => JSON.parse(text).data.id)).toEqual(['00002']);
});
