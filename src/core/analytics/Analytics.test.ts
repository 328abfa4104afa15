import { keyValueStore } from '#/platform/keyValueStore';
import { User } from '../account/User';
import { ApiClient } from '../http/ApiClient';
import { FakeServer } from '../http/fakeServer';
import { Storage } from '../storage/Storage';
import { appStore } from '../store/appStore';
import { setUser } from '../store/authActions';
import { clearStore } from '../store/clearStore';
import { setAppConfig } from '../store/globalActions';
import { Analytics } from './Analytics';
import { AnalyticsService } from './AnalyticsService';

const EVENTS = '/service/analytics/api/event';

let server: FakeServer;
const getNames = () => server.to(EVENTS).map(({ body }) => (body as { name: string }).name);

beforeEach(async () => {
  for (const key of await keyValueStore.getAllKeys()) await keyValueStore.removeItem(key);
  appStore.dispatch(clearStore());
  await Storage.setUser({ userId: 7 });
  server = new FakeServer();
});

it('tells who the user is and which open experiments he takes part in', async () => {
  const experiment = { inCohort: true, state: 'open', value: 0 } as const;
  appStore.dispatch(setUser(new User({ userId: 7, goal: 2, targetLessons: 1, gradeId: 4 })));
  appStore.dispatch(
    setAppConfig({
      experiments: { zero: experiment, closed: { ...experiment, state: 'closed' } },
      countryTier: 3,
    } as never),
  );
  Analytics.identify(7, { goal: 5, shoe_size: 30 });
  await Analytics.reportEvent('opened', { theme_id: 1 });
  await Analytics.reportEvent('hidden', {}, ['zendry']);
  expect(server.to(EVENTS)).toHaveLength(1);
  expect(server.to(EVENTS)[0].body).toMatchObject({
    name: 'opened',
    params: { theme_id: 1 },
    user_params: { goal: 5, tl: 1, grade_id: 4, country_tier: 3 },
    experiments: { zero: false },
    user_id: 7,
  });
  expect(server.to(EVENTS)[0].body).not.toHaveProperty('occurred_at');
});

it('keeps what could not be sent until the server has taken it', async () => {
  server.answer(() => 'no network');
  await Analytics.reportEvent('lost');
  await Analytics.reportEvent('refused');
  await AnalyticsService.processQueue();
  // Without a network the first failure ends the attempt.
  expect(getNames()).toEqual(['lost', 'refused', 'lost']);

  server.answer(({ body }) => ((body as { name: string }).name === 'refused' ? { status: 404 } : {}));
  await AnalyticsService.processQueue();
  expect(server.to(EVENTS)[3].body).toMatchObject({ name: 'lost', isOffline: true, occurred_at: expect.any(String) });
  const waiting = JSON.parse((await keyValueStore.getItem('PENDING_EVENTS_STORAGE_KEY')) ?? '[]');
  expect(waiting.map((text: string) => JSON.parse(text).name)).toEqual(['refused']);
});

it('reports some events only once', async () => {
  await Analytics.reportDisposableEvent('seen');
  await Analytics.reportDisposableEvent('seen');
  await Analytics.reportDisposableEvent('seen', {}, true);
  expect(getNames()).toEqual(['first_seen', 'seen']);

  const reports = [Analytics.reportDisposableUserEvent, Analytics.reportSessionEvent];
  for (const [place, report] of reports.entries()) {
    for (const params of [undefined, { a: 1 }, { a: 2 }, { a: 1 }, undefined]) {
      await report.call(Analytics, `once_${place}`, params);
    }
    expect(getNames().filter(name => name === `once_${place}`)).toHaveLength(3);
  }
  await Storage.setUser({ userId: 8 });
  Analytics.resetSessionEvents();
  await Analytics.reportDisposableUserEvent('once_0');
  await Analytics.reportSessionEvent('once_1');
  expect(getNames().slice(-2)).toEqual(['once_0', 'once_1']);
});

it('sends no token as long as nobody is signed in', async () => {
  ApiClient.resetToken();
  await Analytics.reportEvent('started');
  expect(server.tokenRequests).toEqual([]);
});
