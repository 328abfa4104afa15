import { registerAppParts } from '#/core/appParts';
import { Animation } from './Animation';
import { File } from './File';
import { mediaCache } from './mediaCache';

const SVG = 'https://server/leaf.svg';

function answerWith(response: { ok: boolean; body: string } | Error) {
  const fetchMock = jest.fn(async () => {
    if (response instanceof Error) throw response;
    return { ok: response.ok, text: async () => response.body };
  });
  globalThis.fetch = fetchMock as unknown as typeof fetch;
  return fetchMock;
}

test.each([
  ['nothing', {}, { video: false, svg: false }],
  ['a film', { url: '/a.mp4' }, { video: true, svg: false }],
  ['a film with the address of a drawing', { url: SVG, vimeoId: '7' }, { video: true, svg: false }],
  ['a drawing', { url: SVG }, { video: false, svg: true }],
  ['a drawing behind a query', { url: `${SVG}?v=2` }, { video: false, svg: false }],
])('knows what it holds: %s', (_, record, { video, svg }) => {
  const file = new File(record);
  expect([file.isVideo(), file.isSvg()]).toEqual([video, svg]);
});

test.each([
  ['a good answer', { ok: true, body: '<svg/>' }, '<svg/>'],
  ['an error page', { ok: false, body: '<h1>Not found</h1>' }, ''],
  ['no network', new Error('offline'), ''],
])('preloads a drawing: %s', async (_, response, content) => {
  mediaCache.clear();
  answerWith(response);
  const file = new File({ url: SVG });
  await file.preload();
  expect(file.content).toBe(content);
});

test('takes a drawing that was fetched before from the cache', async () => {
  const fetchMock = answerWith(new Error('not needed'));
  const early = new File({ url: 'https://server/early.svg' });
  mediaCache.set('https://server/early.svg', '<svg id="cached"/>');
  expect([early.getContent(false), early.getContent()]).toEqual([undefined, '<svg id="cached"/>']);

  const late = new File({ url: 'https://server/early.svg' });
  await late.preload();
  expect(late.content).toBe('<svg id="cached"/>');
  expect(fetchMock).not.toHaveBeenCalled();
});

test('an animation that ships with the app plays from the app', () => {
  registerAppParts({ rewardClips: { 111: { url: 'app://111.mp4', previewUrl: 'app://111.webp' } } });
  const file = { id: 1, url: '/clip.mp4' };
  expect(new Animation({ id: 111, file })).toMatchObject({
    localVideoPath: 'app://111.mp4',
    localImagePath: 'app://111.webp',
    file: expect.any(File),
  });
  expect(new Animation({ id: 156, file }).localVideoPath).toBe('');
});
