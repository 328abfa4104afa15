import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { Storage } from '#/core/storage/Storage';
import { appStore } from '#/core/store/appStore';
import { setAppConfig, setCollections } from '#/core/store/globalActions';
import { SEASONS_COLLECTION_ID } from '#contract/ids';
import { queryClient } from '../http/queryClient';
import type { Collection } from './Collection';
import { CollectionsService } from './CollectionsService';
import { openRevealedStickers, presentRecord } from './present';
import { countCard, NEW_PRESENT } from './presentRules';
import { rewardSolvedCards } from './rewardSolvedCards';
import { useColoringReward } from './useColoringReward';
import { usePresent, useStickersCount } from './usePresent';

const STICKER = { card: { id: 7 }, currentDayState: {} } as never;
const NO_STICKER = { card: null, currentDayState: null };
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

test('a present gets one sticker, however often the server fails or two things happen at once', async () => {
  const { result } = renderHook(() => ({ ...usePresent(), count: useStickersCount() }), { wrapper });
  await waitFor(() => expect(result.current.config).toMatchObject({ completed: 0, required: 2 }));
  getCard.mockRejectedValue(new Error('no network'));
  await act(async () => {
    const cards = [result.current.markComplete(), result.current.markComplete()];
    expect((await Promise.allSettled(cards)).map(({ status }) => status)).toContain('rejected');
  });
  getCard.mockResolvedValueOnce(NO_STICKER);
  await act(() => result.current.markComplete());
  await waitFor(() => expect(result.current.config).toMatchObject({ completed: 1, stickers: [] }));

  getCard.mockResolvedValue(STICKER);
  await act(() => result.current.markComplete());
  await waitFor(() => expect(result.current.config).toMatchObject({ completed: 2, stickers: [7] }));
  expect(new Set(getCard.mock.calls.map(([, claim]) => claim)).size).toBe(1);
  expect(result.current.count).toBe(0);

  // The child has won the last sticker. Only cups are left to win, but this sticker still waits to be revealed.
  const cups = { id: SEASONS_COLLECTION_ID, cards: [{ id: 590, state: -1 }] } as Collection;
  act(() => void appStore.dispatch(setCollections([{ cards: [{ id: 7, state: 1 }] } as Collection, cups])));
  expect(result.current.isOver).toBe(false);
  await act(() => result.current.receive());
  // Two cards were solved while the sticker was on its way.
  await waitFor(() => expect(result.current.config).toMatchObject({ completed: 2, required: 6, stickers: [7] }));
  expect(result.current).toMatchObject({ count: 1, isOver: true });

  const open = jest.spyOn(CollectionsService, 'openCard').mockRejectedValueOnce(new Error('500'));
  await act(() => expect(result.current.openSticker(7)).rejects.toThrow('500'));
  expect(result.current.config?.stickers).toEqual([7]);
  // The child has seen the sticker open. The server is told at the next visit of the heroes screen.
  act(() => void appStore.dispatch(setCollections([{ cards: [{ id: 7, state: 2 }] } as Collection, cups])));
  open.mockResolvedValueOnce({});
  await act(() => openRevealedStickers());
  expect(open).toHaveBeenLastCalledWith(7);
  await waitFor(() => expect(result.current.config).toBeUndefined());
});

test('a solved card counts while the collections are still loading, and when the configuration comes late', async () => {
  await Storage.setUser({ userId: 3 });
  const { appConfig } = appStore.getState().global;
  appStore.dispatch(setCollections([]));
  appStore.dispatch(setAppConfig(null as never));
  rewardSolvedCards([]);
  rewardSolvedCards([100]);
  appStore.dispatch(setAppConfig(appConfig!));
  // Two tabs of a browser get the same list.
  for (const solvedHere of [[100], [100]]) rewardSolvedCards(solvedHere);
  await waitFor(async () => expect(await presentRecord.read()).toMatchObject({ completed: 1, countedUntil: 100 }));
  expect(await Storage.getItem('COLORING_STORAGE_KEY_V2')).toMatchObject({ completed: 1, countedUntil: 100 });
});

test('colouring pages are earned in their order until none is left; the blank sheet counts for nothing', async () => {
  await Storage.setItem('COLORING_STORAGE_KEY_V2', { completed: 1, completedEntities: [1, 99999], newEntities: [2] });
  const { result } = renderHook(useColoringReward, { wrapper });
  await waitFor(() => expect(result.current.config).toMatchObject({ completed: 1, required: 2 }));
  await act(() => result.current.markComplete());
  // The new page lies in a present that the child hasn't opened, so it isn't revealed yet.
  await act(() => result.current.setNextActivePad());
  await waitFor(() =>
    expect(result.current.config).toMatchObject({ completed: 2, pendingEntities: [3], activeEntityId: 0 }),
  );
  // The child solves another card before it opens the present.
  await act(() => result.current.markComplete());
  await act(async () => void (await Promise.all([result.current.getEntity('00003'), result.current.receive()])));
  await act(() => result.current.openEntity('00003'));
  await waitFor(() =>
    expect(result.current.config).toMatchObject({ completed: 1, newEntities: [2], completedEntities: [1, 99999, 3] }),
  );

  const pages = Array.from({ length: 76 }, (_, index) => index + 1);
  await Storage.setItem('COLORING_STORAGE_KEY_V2', { completed: 1, completedEntities: [99999, ...pages] });
  await act(() => result.current.markComplete());
  await waitFor(() => expect(result.current.config?.pendingEntities).toEqual([77]));
  await act(() => result.current.receive());
  await act(() => result.current.markComplete());
  await waitFor(() => expect(result.current.config).toMatchObject({ completed: 0, pendingEntities: [77] }));
});

test('what a child earns is stored for that child, though another child signs in before it is written', async () => {
  await Storage.setUser({ userId: 1 });
  const cards = [1, 2].map(() => presentRecord.change(config => countCard(config, 'claim')));
  await Storage.setUser({ userId: 2 });
  await Promise.all(cards);
  expect(await presentRecord.read()).toEqual(NEW_PRESENT);
  await Storage.setUser({ userId: 1 });
  expect(await presentRecord.read()).toMatchObject({ completed: 1, claims: ['claim'] });
});
