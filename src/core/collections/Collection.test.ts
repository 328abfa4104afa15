import { registerAppParts } from '#/core/appParts';
import { ApiClient } from '#/core/http/ApiClient';
import { ServerTimeService } from '#/core/storage/ServerTimeService';
import { CollectionCard } from './CollectionCard';
import { CollectionsService } from './CollectionsService';

const NOW = 1_700_000_000_000;
const { CLOSED, BOUGHT, READY_TO_OPEN, OPENED } = CollectionCard.CARD_STATE;

beforeEach(() => {
  jest.spyOn(Date, 'now').mockReturnValue(NOW);
  const artwork = { preview: 1, background: 2 };
  registerAppParts({ loadCardArtwork: async () => ({ 1: { ...artwork, favorite: true }, 435: artwork }) });
});

test.each([
  ['not bought', { purchase: null }, CLOSED],
  ['chosen, not paid', { purchase: { boughtTime: 0 } }, CLOSED],
  ['its time is just reached', { purchase: { boughtTime: NOW - 45_000 } }, BOUGHT],
  ['its time has passed', { purchase: { boughtTime: NOW - 45_001 } }, READY_TO_OPEN],
  ['opened', { opened: true, purchase: null }, OPENED],
])('a card is in the state of its purchase: %s', (_, record, state) => {
  expect(new CollectionCard({ openingDuration: 45, ...record } as never).state).toBe(state);
});

test("counts by the server's clock", () => {
  jest.spyOn(ServerTimeService, 'getTimeDiff').mockReturnValueOnce(60_000);
  const purchase = { id: 1, bought: true, boughtTime: NOW - 90_000 };
  expect(new CollectionCard({ openingDuration: 45, purchase }).state).toBe(BOUGHT);
});

test('keeps the cards that the app has pictures of, the opened ones first', async () => {
  const cards = [
    { id: 700, collectionId: 1, price: 30 },
    { id: 1, collectionId: 1, opened: true, weight: 1, preview: 'https://s/1.png' },
    { id: 701, collectionId: 1, price: 10 },
    { id: 702, collectionId: 1, opened: true, weight: 5 },
  ];
  const collections = [
    { id: 1, cards },
    {
      id: 23,
      cards: [
        { id: 700, collectionId: 23 },
        { id: 435, collectionId: 23 },
      ],
    },
    { id: 24, cards: [{ id: 700, collectionId: 24 }] },
  ];
  jest.spyOn(ApiClient, 'get').mockResolvedValue({ data: { collections } } as never);
  const loaded = await CollectionsService.loadCollections();
  expect(loaded.map(({ id, cards: kept }) => [id, kept.map(card => card.id)])).toEqual([
    [1, [702, 1, 701, 700]],
    [23, [435]],
  ]);
  expect(loaded[0].cards[1]).toMatchObject({ preview: 1, previewSrc: 'https://s/1.png', favorite: true });
});

test('a situational card may be there or not', async () => {
  const get = jest.spyOn(ApiClient, 'get').mockResolvedValue({ data: {} } as never);
  expect(await CollectionsService.getSituationalCard()).toEqual({ card: null, currentDayState: null });
  get.mockResolvedValue({ data: { card: { id: 9 } } } as never);
  const { card, currentDayState } = await CollectionsService.getSituationalCard({ for_free: true });
  expect([card?.id, currentDayState?.isAvailableToOpenMore()]).toEqual([9, true]);
});
