import { File } from '#/core/content/File';
import type { Theory } from '#/core/content/Theory';
import { ApiClient } from '#/core/http/ApiClient';
import { HintType, PreloadService } from './PreloadService';

const PICTURE = 'https://cdn.test/apple.svg';
const LOST = 'https://cdn.test/lost.svg';

test('keeps pictures, drawings and theories that were fetched ahead, but no error pages', async () => {
  globalThis.fetch = jest.fn(async address => ({ ok: address === PICTURE, text: async () => '<svg/>' })) as never;
  const get = jest.spyOn(ApiClient, 'get').mockImplementation(async address => {
    const body = address.endsWith('/theory') ? { data: [{ id: 4 }, { id: 9 }] } : { items: [] };
    return { data: body } as never;
  });
  const drawing = 'https://cdn.test/drawing.json';

  await PreloadService.processPreloadHints([
    { type: HintType.theory, id: 9 },
    { type: HintType.image, link: PICTURE },
    { type: HintType.image, link: LOST },
    { type: HintType.graphicContent, link: drawing },
    { type: HintType.theory, id: 4 },
  ]);

  expect(new File({ url: PICTURE }).getContent()).toBe('<svg/>');
  expect(PreloadService.isLoaded(HintType.image, PICTURE)).toBe(true);
  expect(PreloadService.isLoaded(HintType.image, LOST)).toBe(false);
  expect(new File({ url: LOST }).getContent()).toBeUndefined();
  expect(PreloadService.getItem(HintType.graphicContent, drawing)).toEqual({ items: [] });
  expect(PreloadService.getItem<Theory>(HintType.theory, 9)?.id).toBe(9);
  // All theories come with one request.
  expect(get.mock.calls.map(([, options]) => options?.params)).toContainEqual(expect.objectContaining({ id: '9,4' }));
  expect(get).toHaveBeenCalledTimes(2);
});
