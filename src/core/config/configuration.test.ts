import { keyValueStore } from '#/platform/keyValueStore';
import { User } from '../account/User';
import { FakeServer } from '../http/fakeServer';
import { appStore } from '../store/appStore';
import { setUser } from '../store/authActions';
import { clearStore } from '../store/clearStore';
import { setConfig } from '../store/globalActions';
import { loadAppConfig, loadConfig } from '../store/globalThunks';
import { getExperimentValue } from '../store/selectors';
import { AppConfigService } from './AppConfigService';
import { Config } from './Config';
import { isVersionAtLeast } from './isVersionAtLeast';
import { LevelService } from './LevelService';

const namedLevels = [1, 6, 11].map(level => ({
  level,
  name: `League ${level}`,
  backgroundColor: '',
  borderColor: '',
  cardColor: '',
  icon: '',
}));

let server: FakeServer;

beforeEach(async () => {
  for (const key of await keyValueStore.getAllKeys()) await keyValueStore.removeItem(key);
  appStore.dispatch(clearStore());
  server = new FakeServer();
});

it.each([
  ['2.9.5', '2.10.0', false],
  ['2.10.0', '2.10.0', true],
  ['2.10', '2.10.0', true],
  ['3', '2.10.0', true],
])('%s is at least %s: %s', (version, minimum, isEnough) => {
  expect(isVersionAtLeast(version, minimum)).toBe(isEnough);
});

describe('levels', () => {
  const earn = (stars: number) => appStore.dispatch(setUser(new User({ stars })));

  beforeEach(() => {
    appStore.dispatch(setConfig(new Config({ levels: { starsPerLevel: 450, namedLevels } })));
  });

  it.each([
    [0, 1, 1],
    [449, 1, 1],
    [450, 2, 1],
    [2249, 5, 1],
    [2250, 6, 6],
    [2700, 7, 6],
    [99 * 450, 100, 11],
    [1_000_000, 100, 11],
  ])('%i stars are level %i in the league of level %i', (stars, level, league) => {
    earn(stars);
    expect(LevelService.getCurrentUserLevelNumber()).toBe(level);
    expect(LevelService.getCurrentConfigLevel().level).toBe(league);
    expect(LevelService.getConfigLevelByStars(stars)?.level).toBe(league);
  });

  it('tell how many stars open the next league', () => {
    earn(2700);
    expect(LevelService.getNextUserLeagueStars()).toBe(4500);
  });

  it('have defaults when the server tells none', async () => {
    server.answer(() => ({ body: { data: { revision: 'a' } } }));
    await appStore.dispatch(loadConfig());
    expect(appStore.getState().global.config).toMatchObject({
      revision: 'a',
      levels: { starsPerLevel: 450, namedLevels: [] },
    });
  });
});

describe('app configuration', () => {
  const experiment = (value: number | boolean) => ({ inCohort: true, state: 'open' as const, value });

  beforeEach(() => {
    server.answer(() => ({
      body: {
        messages: [{ id: 1 }, { id: 2 }],
        experiments: { kPrintables: experiment(1), developerMode: experiment(true) },
      },
    }));
  });

  it('shows a message once on each device', async () => {
    await appStore.dispatch(loadAppConfig());
    AppConfigService.markMessageAsViewed(1);
    await appStore.dispatch(loadAppConfig());
    expect(appStore.getState().global.appConfig?.messages).toEqual([{ id: 2 }]);
    expect(server.requests[0].query).toMatchObject({ sessionsCount: 0, countryCodeByStore: expect.any(String) });
  });

  it("follows the developer's experiments until they are reset", async () => {
    const read = () => [getExperimentValue('kPrintables'), getExperimentValue('developerMode')];
    await appStore.dispatch(loadAppConfig());
    await AppConfigService.updateLocalConfigWithNewExperiments({ kPrintables: experiment(5) });
    await appStore.dispatch(loadAppConfig());
    expect(read()).toEqual([5, true]);
    await AppConfigService.resetLocalAppConfig();
    await appStore.dispatch(loadAppConfig());
    expect(read()).toEqual([1, true]);
  });
});
