import { LaidAsideSessions } from '#/core/account/LaidAsideSessions';
import { User } from '#/core/account/User';
import { UserService } from '#/core/account/UserService';
import { StoreRegionService } from '#/core/config/StoreRegionService';
import { deviceEvents } from '#/core/deviceEvents';
import { ApiClient } from '#/core/http/ApiClient';
import { noteOutage } from '#/core/http/serverState';
import { CabinetService } from '#/core/storage/CabinetService';
import { Storage } from '#/core/storage/Storage';
import { appStore } from '#/core/store/appStore';
import { timeout } from '#/core/utilities/timeout';
import { findKeptSession } from '#/platform/keptSession';
import { clearSession, startSession } from './startSession';

jest.mock('#/core/http/serverState', () => ({ noteOutage: jest.fn() }));
jest.mock('#/platform/keptSession', () => ({ keepSession: () => {}, findKeptSession: jest.fn(async () => null) }));
let mockLanguageOfStickers = '';
const mockLoadAppConfig = jest.fn(async () => {});
jest.mock('#/core/store/globalThunks', () => ({
  loadAppConfig: () => () => mockLoadAppConfig(),
  loadCollections: () => async () => {
    mockLanguageOfStickers = require('#/core/language/i18n').i18n.language;
  },
  loadConfig: () => async () => {},
}));
jest.mock('#/core/store/authThunks', () => ({ loadAnalyticsPreferences: () => async () => {} }));

const failure = (status: number) => Object.assign(new Error(), { response: { status } });
const child = (fields: object = {}) => new User({ userId: 7, locale: 'en', registrationType: 19, ...fields });

async function startWith(token: string | null) {
  jest.spyOn(Storage, 'getItem').mockImplementation(async key => (key === 'authToken' ? token : null) as never);
  jest.spyOn(StoreRegionService, 'getStoreCountryCode').mockResolvedValue('DE');
  clearSession();
  const finished = jest.fn();
  startSession(new AbortController().signal).then(finished);
  await jest.advanceTimersByTimeAsync(0);
  return finished;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(ApiClient, 'get').mockResolvedValue({ data: { languagesData: [] } });
});

afterEach(() => {
  jest.restoreAllMocks();
  jest.mocked(noteOutage).mockClear();
  jest.useRealTimers();
});

test('a new device closes the splash 1500 ms after the settings came, without a user', async () => {
  const finished = await startWith(null);
  await jest.advanceTimersByTimeAsync(1499);
  expect(finished).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(finished).toHaveBeenCalled();
  expect(appStore.getState().auth.user).toBeNull();
});

test('an outage is waited out, and told when it lasts; it never ends in the onboarding', async () => {
  const loadUser = jest.spyOn(UserService, 'loadUser').mockRejectedValue(failure(503));
  const finished = await startWith('token');
  await jest.advanceTimersByTimeAsync(5000);
  expect(noteOutage).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(noteOutage).toHaveBeenCalled();
  expect(finished).not.toHaveBeenCalled();

  loadUser.mockResolvedValue(child());
  await jest.advanceTimersByTimeAsync(3500);
  expect(finished).toHaveBeenCalled();
  expect(appStore.getState().auth.user?.userId).toBe(7);
});

test('the stickers speak the language of the child, also on a device that speaks another', async () => {
  jest.spyOn(UserService, 'loadUser').mockResolvedValue(child({ locale: 'de' }));
  await startWith('token');
  await jest.advanceTimersByTimeAsync(1500);
  expect(mockLanguageOfStickers).toBe('de');
});

test('the splash doesn’t wait for a late configuration, and the track loads again when it comes', async () => {
  jest.spyOn(UserService, 'loadUser').mockResolvedValue(child());
  mockLoadAppConfig.mockImplementationOnce(() => timeout(20_000));
  const refresh = jest.fn();
  const unsubscribe = deviceEvents.subscribe('refresh-course', refresh);
  const finished = await startWith('token');
  await jest.advanceTimersByTimeAsync(12_000);
  expect(finished).toHaveBeenCalled();
  expect(refresh).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(9000);
  expect(refresh).toHaveBeenCalledTimes(1);
  unsubscribe();
});

test.each([
  ['the onboarding', null],
  ['the child that was laid aside before, when that is known again', 'second'],
])('a refused account leads to %s', async (_where, known) => {
  jest.spyOn(LaidAsideSessions, 'bringBack').mockImplementation(async (refused = []) => {
    return ['first', 'second'].find(session => !refused.includes(session)) ?? null;
  });
  const loadUser = jest.spyOn(UserService, 'loadUser').mockImplementation(async () => {
    if (ApiClient.getRefreshToken() !== known) throw failure(403);
    return child();
  });
  const finished = await startWith('token');
  await jest.advanceTimersByTimeAsync(1500);
  expect(finished).toHaveBeenCalled();
  expect(loadUser).toHaveBeenCalledTimes(3);
  expect(ApiClient.getRefreshToken()).toBe(known ?? '');
  expect(appStore.getState().auth.user?.userId).toBe(known ? 7 : undefined);
});

test('nobody is taken for new as long as the backend doesn’t say whether the browser has forgotten a child', async () => {
  jest
    .mocked(findKeptSession)
    .mockRejectedValueOnce(failure(500))
    .mockReturnValueOnce(new Promise(() => {}));
  const finished = await startWith(null);
  await jest.advanceTimersByTimeAsync(11_000);
  expect(finished).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(4500);
  expect(finished).toHaveBeenCalled();
});

test.each([
  ['never got past the onboarding', { stars: 0 }, false, true],
  ['has earned a star', { stars: 1 }, false, false],
  ['has seen the app', { stars: 0 }, true, false],
  ['came from the web site', { stars: 0, registrationType: 1 }, false, false],
])('a child in the experiment who %s', async (_who, fields, wasAppShown, seesOnboarding) => {
  const user = child({
    ...fields,
    globalPopup: { saveProgress: true },
    experiments: { mobile: { returnToOnboarding: true } },
  });
  jest.spyOn(UserService, 'loadUser').mockResolvedValue(user);
  jest.spyOn(CabinetService, 'isCabinetShown').mockResolvedValue(wasAppShown);
  await startWith('token');
  const { auth } = appStore.getState();
  expect([auth.onboardingUser !== null, auth.user !== null]).toEqual([seesOnboarding, !seesOnboarding]);
});
