import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';
import { captureMessage } from '#/platform/crashReports';
import type { LocalPageViewProps } from '#/platform/LocalPageView';
import type { DrawPageInput, DrawPageOutput } from '#contract/pageMessages';
import { type PageHandle, PageHost } from './PageHost';

const mockPost = jest.fn();
let mockPage: LocalPageViewProps;
jest.mock('#/platform/LocalPageView', () => ({
  LocalPageView: (props: LocalPageViewProps) => {
    mockPage = props;
    require('react').useImperativeHandle(props.ref, () => ({ postMessage: mockPost }));
    return null;
  },
}));
jest.mock('#/platform/crashReports');

beforeEach(jest.clearAllMocks);
const hear = jest.fn();
const handle = createRef<PageHandle<DrawPageInput>>();
const makeHost = (id: number) => (
  <PageHost<DrawPageInput, DrawPageOutput>
    ref={handle}
    page="draw-ui"
    name="game:art"
    state={{ type: 'coloring', data: { id, contour: '', draw: '' } }}
    errorDetails={{ id }}
    onMessage={hear}
  />
);
const say = (text: string) => act(() => mockPage.onMessage?.(text));

/** The messages that the page got since the last call: each by its picture's id, or by its type. */
function readPosts() {
  const posts = mockPost.mock.calls.map(([text]) => JSON.parse(text)).map(({ type, data }) => data?.id ?? type);
  mockPost.mockClear();
  return posts;
}

it('sends the state when the page is ready, when the state changes and when the page loads again', () => {
  const { rerender } = render(makeHost(1));
  rerender(makeHost(2));
  handle.current?.send({ type: 'clear' });
  expect(readPosts()).toEqual([]);

  say('{"type":"load"}');
  expect(readPosts()).toEqual([2]);
  rerender(makeHost(2));
  handle.current?.send({ type: 'clear' });
  expect(readPosts()).toEqual(['clear']);
  rerender(makeHost(3));
  expect(readPosts()).toEqual([3]);
  say('{"type":"load"}');
  expect(readPosts()).toEqual([3]);
});

it('passes on messages of the page, reports its errors and ignores messages of other sites', () => {
  render(makeHost(1));
  for (const text of ['no json', 'null', '{"event":"ready"}', '{"type":"image","image":"data:"}']) say(text);
  say('{"type":"webview-error","data":{"msg":"no brush","line":7}}');
  expect(hear.mock.calls).toEqual([[{ type: 'image', image: 'data:' }]]);
  expect(captureMessage).toHaveBeenCalledWith('webview game:art: no brush', { msg: 'no brush', line: 7, id: 1 });
});

it('offers another try if another page has loaded, and loads by itself when the network is back', () => {
  jest.useFakeTimers();
  render(makeHost(1));
  const load = () => act(() => mockPage.onLoad?.());
  const wait = () => act(() => jest.advanceTimersByTime(10_000));
  load();
  wait();
  fireEvent.press(screen.getByRole('button'));
  load();
  say('{"type":"load"}');
  wait();
  expect(screen.queryByRole('button')).toBeNull();
  expect(readPosts()).toEqual([1]);

  screen.unmount();
  render(makeHost(1));
  load();
  wait();
  expect(screen.getByRole('button')).toBeTruthy();
  const comeBack = () => act(() => NetInfoWatcher.emit('back', undefined));
  comeBack();
  expect(screen.queryByRole('button')).toBeNull();
  // The network may be back before the page counts as lost.
  load();
  comeBack();
  wait();
  expect(screen.queryByRole('button')).toBeNull();
  jest.useRealTimers();
});
