import { fetchAhead } from '#/platform/packDelivery';

import { AssetsService } from './AssetsService';
import { getSource } from './getSource';

jest.mock('#/platform/crashReports');
jest.mock('#/platform/packDelivery', () => ({ packsComeLater: true, fetchAhead: jest.fn(async () => {}) }));
const mockFetch = jest.mocked(fetchAhead);

const FILES = { 'a.png': '/a.png', 'b.png': { uri: '/b.png' }, 'sounds/c.mp3': '/c.mp3', 'd.svg': '/d.svg' };

it('tells the true progress of a pack, and opens the game before the later files are there', async () => {
  const progress: number[] = [];
  const success = jest.fn();
  AssetsService.subscribe('progress', pack => progress.push(pack.progress));
  AssetsService.subscribe('success', success);
  AssetsService.registerPack('glade', FILES, { 'music.mp3': '/music.mp3' });
  expect(AssetsService.isAssetPackReady('glade')).toBe(false);

  let endMusic = () => {};
  mockFetch.mockImplementation(async address => {
    if (address === '/music.mp3') await new Promise<void>(resolve => (endMusic = resolve));
  });
  AssetsService.preloadAssetPack('glade');
  AssetsService.preloadAssetPack('glade');
  await new Promise(process.nextTick);
  expect(progress).toEqual([0.25, 0.5, 0.75, 1]);
  expect(success.mock.calls).toEqual([['glade']]);
  expect(AssetsService.isAssetPackReady('glade')).toBe(true);
  expect(AssetsService.isAssetPackComplete('glade')).toBe(false);

  endMusic();
  await new Promise(process.nextTick);
  expect(AssetsService.isAssetPackComplete('glade')).toBe(true);
  expect(mockFetch).toHaveBeenCalledTimes(5);
});

it('opens the game though a file is lost', async () => {
  jest.useFakeTimers();
  mockFetch.mockImplementation(async address => {
    if (address === '/c.mp3') throw new Error('404');
  });
  AssetsService.registerPack('music', FILES);
  AssetsService.preloadAssetPack('music');
  await jest.advanceTimersByTimeAsync(10_000);
  expect(AssetsService.isAssetPackReady('music')).toBe(true);
  jest.useRealTimers();
});

it('finds a packed file as soon as its pack is known', () => {
  const picture = AssetsService.resolveAsset('memory', 'a.png');
  expect(picture).toEqual({ packName: 'memory', fileName: 'a.png' });
  expect(getSource(picture)).toBeUndefined();
  AssetsService.registerPack('memory', FILES);
  expect(getSource(picture)).toBe('/a.png');
});

it.each([
  ['', undefined],
  [null, undefined],
  ['https://zendry.app/a.png', 'https://zendry.app/a.png'],
  [7, 7],
  [{ uri: '/a.png' }, { uri: '/a.png' }],
  [{ name: 'a.png' }, undefined],
])('makes of %j the source %j', (source, expected) => {
  expect(getSource(source as string)).toEqual(expected);
});
