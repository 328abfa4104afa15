import { waitFor } from '@testing-library/react-native';
import { keyValueStore } from '#/platform/keyValueStore';
import { Choices } from '../account/Choices';
import { User } from '../account/User';
import { ActivityService } from '../analytics/ActivityService';
import { FakeServer } from '../http/fakeServer';
import { Storage } from '../storage/Storage';
import { adoptLevel, readAgeLevel } from './ageLevel';
import { appStore } from './appStore';
import { loadUser } from './authThunks';
import { clearStore } from './clearStore';
import { setTl } from './courseThunks';

const SETTINGS = '/user/settings.json';
const HOUR = 3600_000;

let server: FakeServer;
/** What the account's profile says. */
let saved: number;

const shown = () => appStore.getState().course.tl;
const kept = async () => JSON.parse((await keyValueStore.getItem('1:tl')) ?? 'null');

beforeEach(async () => {
  for (const key of await keyValueStore.getAllKeys()) await keyValueStore.removeItem(key);
  Storage.registerPerUserServices([Choices, { configure: adoptLevel }]);
  appStore.dispatch(clearStore());
  saved = 1;
  server = new FakeServer();
  server.answer(({ address, body }) => {
    if (address === SETTINGS) saved = (body as { targetLessons: number }).targetLessons;
    return { body: address.includes('profile') ? { common_profile: { user_id: 1, target_lessons: saved } } : {} };
  });
  await appStore.dispatch(loadUser());
});

afterAll(() => ActivityService.destroy());

it('sends another age to the server, but not a higher complexity', async () => {
  await appStore.dispatch(setTl(1, 2));
  await appStore.dispatch(setTl(3, 2, 7));
  await waitFor(() => expect(saved).toBe(3));
  await appStore.dispatch(setTl(3, 3));
  await Choices.send();
  expect(server.to(SETTINGS)).toHaveLength(1);
  expect(appStore.getState().course).toMatchObject({ tl: 3, complexity: 3 });
  expect(await kept()).toEqual({ tl: 3, complexity: 3 });
});

it.each([
  ['has chosen a level', 3],
  ['has never chosen any', undefined],
])('takes over the level of another device if a parent here %s, and sends nothing', async (_, own) => {
  if (own) await appStore.dispatch(setTl(own, 2));
  await Choices.send();
  server.requests = [];
  saved = 5;
  await appStore.dispatch(loadUser());
  expect(shown()).toBe(5);
  await appStore.dispatch(setTl(shown(), 2));
  expect(await readAgeLevel(new User({ userId: 1, targetLessons: 5 }))).toMatchObject({ tl: 5 });
  await Choices.send();
  expect(server.to(SETTINGS)).toEqual([]);
});

it('sends the age that an earlier version of the app has stored but couldn’t send', async () => {
  const chosenAt = Date.now() - HOUR;
  await Storage.setItem('tl', { tl: 4, complexity: 2, chosenAt });
  appStore.dispatch(clearStore());
  await appStore.dispatch(loadUser());
  expect(appStore.getState().auth.user?.targetLessons).toBe(4);
  await waitFor(() => expect(saved).toBe(4));
  expect(server.to(SETTINGS)[0].headers['Chosen-At']).toBe(String(chosenAt));
  expect(await kept()).toEqual({ tl: 4, complexity: 2 });
});
