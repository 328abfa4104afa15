import { download } from '#/platform/files';
import { getFSAssetPath } from './getFSAssetPath';

const mockDisk = new Set<string>();

jest.mock('#/platform/files', () => ({
  cachesFolder: '/caches',
  makeFolder: async () => {},
  exists: async (path: string) => mockDisk.has(path),
  getFileAddress: async (path: string) => path,
  download: jest.fn(async (_address: string, path: string) => {
    if (path.includes('lost')) throw new Error('No network');
    mockDisk.add(path);
  }),
}));

it('fetches a picture once, also for several cards at the same time', async () => {
  const picture = 'https://server/sheet 1.png';
  const paths = await Promise.all([getFSAssetPath(picture), getFSAssetPath(picture)]);
  expect(paths).toEqual(Array(2).fill('/caches/previews/https_server_sheet_1.png'));
  await getFSAssetPath(picture);
  expect(download).toHaveBeenCalledTimes(1);
});

it.each(['https://server/lost.png', 'https://server/', undefined])('answers undefined for %s', async address => {
  expect(await getFSAssetPath(address)).toBeUndefined();
});
