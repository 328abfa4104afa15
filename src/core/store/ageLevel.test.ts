import { keyValueStore } from '#/platform/keyValueStore';
import { User } from '../account/User';
import { ActivityService } from '../analytics/ActivityService';
import { FakeServer } from '../http/fakeServer';
import { Storage } from '../storage/Storage';
import { readAgeLevel } from './ageLevel';
import { appStore } from './appStore';
import { setUser } from './authActions';
import { loadUser } from './authThunks';
import { clearStore } from './clearStore';
import { restoreTl, setTl } from './courseThunks';

const SETTINGS = '/user/settings.json';
const HOUR = 3600_000;

let server: FakeServer;
/** What the account's profile says; null while there is no network. */
let saved: number | null;
let isProfileLost: boolean;

const settle = () => new Promise(resolve => setTimeout(resolve, 20));
const shown = () => appStore.getState().course.tl;
const kept = async () => JSON.parse((await keyValueStore.getItem('1:tl')) ?? 'null');

beforeEach(async () => {
  for (const key of await keyValueStore.getAllKeys()) await keyValueStore.removeItem(key);
  appStore.dispatch(clearStore());
  saved = 1;
  isProfileLost = false;
  server = new FakeServer();
  server.answer(({ address, body }) => {
    if (saved === null || (isProfileLost && address.includes('profile'))) return 'no network';
    if (address === SETTINGS) saved = (body as { targetLessons: number }).targetLessons;
    return { body: address.includes('profile') ? { common_profile: { user_id: 1, target_lessons: saved } } : {} };
  });
  await appStore.dispatch(loadUser());
});

afterAll(() => ActivityService.destroy());

it('saves a changed level once, then asks for what belongs to it', async () => {
  server.requests = [];
  appStore.dispatch(setTl(1));
  await settle();
  expect(server.requests).toEqual([]);

  appStore.dispatch(setTl(3, 2, 7));
  await settle();
  expect(server.to(SETTINGS)).toHaveLength(1);
  expect(server.to('/service/app/didaru/config')).toHaveLength(1);
  expect(appStore.getState().course).toMatchObject({ tl: 3, complexity: 2, goal: 7 });
  expect(await kept()).toEqual({ tl: 3, complexity: 2, goal: 7 });
});

it('saves a choice that is taken back before the profile tells of it', async () => {
  isProfileLost = true;
  appStore.dispatch(setTl(3));
  await settle();
  appStore.dispatch(setTl(1));
  await settle();
  expect([saved, shown()]).toEqual([1, 1]);
});

it.each([
  ['has chosen a level', 3],
  ['has never chosen any', undefined],
])('follows another device where somebody %s, and tells the server nothing', async (_, own) => {
  if (own) appStore.dispatch(setTl(own, 2));
  await settle();
  server.requests = [];
  saved = 5;
  const user = new User({ userId: 1, targetLessons: 5 });
  await appStore.dispatch(loadUser());
  expect(shown()).toBe(5);
  appStore.dispatch(setTl(shown(), 2));
  appStore.dispatch(restoreTl(await readAgeLevel(user)));
  await settle();
  expect([saved, shown()]).toEqual([5, 5]);
  expect(server.to(SETTINGS)).toEqual([]);
});

it('sends a choice that was made without a network at the next start, with its age', async () => {
  saved = null;
  appStore.dispatch(setTl(4));
  await settle();
  const choice = { ...(await kept()), chosenAt: Date.now() - HOUR };
  await Storage.setItem('tl', choice);
  // Harder puzzles of the same age don't make that choice a newer one.
  appStore.dispatch(setTl(4, 2));
  await settle();

  saved = 1;
  appStore.dispatch(setUser(null));
  await appStore.dispatch(loadUser());
  expect(shown()).toBe(4);
  appStore.dispatch(restoreTl(await readAgeLevel(new User({ userId: 1, targetLessons: 1 }))));
  await settle();
  expect([saved, shown()]).toEqual([4, 4]);
  expect(Number(server.to(SETTINGS).at(-1)?.headers['Request-Age'])).toBeGreaterThanOrEqual(HOUR);
  expect(await kept()).not.toHaveProperty('chosenAt');
});
