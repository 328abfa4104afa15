import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { Storage } from '#/core/storage/Storage';
import { appStore } from '#/core/store/appStore';
import { setAppConfig, setCollections } from '#/core/store/globalActions';
import { queryClient } from '#/shell/queryClient';
import type { Collection } from './Collection';
import { CollectionsService } from './CollectionsService';
import { useColoringReward } from './useColoringReward';
import { usePresent, useStickersCount } from './usePresent';

const STICKER = { card: { id: 7 }, currentDayState: {} } as never;
const getCard = jest.spyOn(CollectionsService, 'getSituationalCard');
jest.spyOn(CollectionsService, 'loadCollections').mockResolvedValue([{ cards: [{ id: 7, state: -1 }] } as Collection]);

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <Provider store={appStore}>{children}</Provider>
  </QueryClientProvider>
);

beforeEach(() => {
  const on = { inCohort: true, value: true };
  appStore.dispatch(setAppConfig({ experiments: { presentFunctionality: on, coloringAsReward: on } } as never));
  appStore.dispatch(setCollections([{ cards: [{ id: 7, state: -1 }] } as Collection]));
});
afterEach(() => queryClient.clear());

test('two cards fill the first present, and a sticker that the server refuses comes with the next card', async () => {
  const { result } = renderHook(() => ({ ...usePresent(), count: useStickersCount() }), { wrapper });
  await waitFor(() => expect(result.current.config).toMatchObject({ completed: 0, required: 2 }));
  await act(() => result.current.markComplete());
  await waitFor(() => expect(result.current.config?.completed).toBe(1));

  getCard.mockRejectedValueOnce(new Error('no network'));
  await act(() => expect(result.current.markComplete()).rejects.toThrow('no network'));
  getCard.mockResolvedValueOnce(STICKER);
  await act(() => result.current.markComplete());
  await waitFor(() => expect(result.current.config).toMatchObject({ completed: 2, stickers: [7] }));
  expect(result.current.count).toBe(0);

  await act(() => result.current.markComplete());
  expect(getCard).toHaveBeenCalledTimes(2);
  await act(() => result.current.receive());
  await waitFor(() => expect(result.current.config).toMatchObject({ completed: 0, required: 6, stickers: [7] }));
  expect(result.current.count).toBe(1);
});

test('two cards earn the first colouring page that the child has not got', async () => {
  await Storage.setItem('COLORING_STORAGE_KEY_V2', { completed: 1, completedEntities: [1], newEntities: [2] });
  const { result } = renderHook(useColoringReward, { wrapper });
  await waitFor(() => expect(result.current.config).toMatchObject({ completed: 1, required: 2 }));
  await act(() => result.current.markComplete());
  await waitFor(() => expect(result.current.config).toMatchObject({ completed: 2, pendingEntities: [3] }));
  await act(() => result.current.getEntity('00003'));
  await waitFor(() => expect(result.current.config?.newEntities).toEqual([2, 3]));
  await act(() => result.current.openEntity('00003'));
  await waitFor(() => expect(result.current.config).toMatchObject({ newEntities: [2], completedEntities: [1, 3] }));
});
