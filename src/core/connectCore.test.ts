import { User } from './account/User';
import { ActivityService } from './analytics/ActivityService';
import { Config } from './config/Config';
import { LeagueService } from './config/LeagueService';
import { TrackingService } from './config/TrackingService';
import { connectCore } from './connectCore';
import { ApiClient } from './http/ApiClient';
import { FakeServer } from './http/fakeServer';
import { appStore } from './store/appStore';
import { setOnboardingUser, setUser } from './store/authActions';
import { setConfig } from './store/globalActions';

beforeAll(() => {
  new FakeServer();
  connectCore();
});
afterAll(() => ActivityService.destroy());

it("tells the server a link's label once, as soon as there is a user", async () => {
  const loadAccessToken = jest.spyOn(ApiClient, 'loadAccessToken');
  await TrackingService.setLabel('summer');
  expect(loadAccessToken).not.toHaveBeenCalled();
  appStore.dispatch(setOnboardingUser(new User({ userId: 1 })));
  appStore.dispatch(setUser(new User({ userId: 1 })));
  expect(loadAccessToken.mock.calls.filter(([label]) => label)).toEqual([['summer']]);
});

it('notes a new league when the stars of the same child reach it', async () => {
  const namedLevels = [{ level: 1 }, { level: 6 }] as never[];
  appStore.dispatch(setConfig(new Config({ levels: { starsPerLevel: 450, namedLevels } })));
  const isNoted = async (...stars: number[]) => {
    await LeagueService.removeFromStorage();
    for (const count of stars) appStore.dispatch(setUser(new User({ userId: 1, stars: count })));
    return LeagueService.isAllowToShowNewLeagueModal();
  };
  expect(await isNoted(0, 2249)).toBe(false);
  expect(await isNoted(2250)).toBe(true);
});
