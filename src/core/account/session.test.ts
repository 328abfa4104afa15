import { waitFor } from '@testing-library/react-native';
import { keyValueStore, protectedStore } from '#/platform/keyValueStore';
import { ActivityService } from '../analytics/ActivityService';
import { Analytics } from '../analytics/Analytics';
import { ApiClient } from '../http/ApiClient';
import { FakeServer, makeToken } from '../http/fakeServer';
import { LanguageService } from '../language/LanguageService';
import { ModalService } from '../modals/ModalService';
import { LAID_ASIDE_STORAGE_KEY, Storage } from '../storage/Storage';
import { appStore } from '../store/appStore';
import { setDeviceId, setUser } from '../store/authActions';
import { clearStore } from '../store/clearStore';
import { followStars } from '../store/updateUser';
import { AuthService } from './AuthService';
import { LaidAsideSessions } from './LaidAsideSessions';
import { RegistrationService } from './RegistrationService';
import { User } from './User';
import { UserAnimationService } from './UserAnimationService';
import { UserService } from './UserService';

const profile = (userId: number) => ({ body: { common_profile: { user_id: userId } } });

let server: FakeServer;
let reportEvent: jest.SpyInstance;

beforeEach(async () => {
  reportEvent = jest.spyOn(Analytics, 'reportEvent').mockResolvedValue();
  Storage.registerPerUserServices([UserAnimationService]);
  await Storage.reset();
  await Storage.removeItem(LAID_ASIDE_STORAGE_KEY);
  for (const key of await keyValueStore.getAllKeys()) await keyValueStore.removeItem(key);
  appStore.dispatch(clearStore());
  UserAnimationService.resetSessionState();
  ApiClient.setToken('refresh');
  await Storage.setItem('authToken', 'refresh');
  server = new FakeServer();
});

afterEach(() => {
  LanguageService.languagesConfig = [];
  jest.restoreAllMocks();
});
afterAll(() => ActivityService.destroy());

describe('the profile', () => {
  it('turns the storage to its child and tells once that the widget was pressed', async () => {
    server.answer(() => profile(42));
    await Storage.setItem('sendWidgetEvent', true);
    expect(await UserService.loadUser()).toMatchObject({ userId: 42, locale: 'en' });
    await UserService.loadUser();
    expect(Storage.userId).toBe(42);
    expect(reportEvent.mock.calls).toEqual([['widget_pressed']]);
  });

  it('never shows fewer stars than an answer that was booked while it was on its way', async () => {
    appStore.dispatch(setUser(new User({ userId: 42, stars: 10 })));
    let booked = 10;
    server.answer(() => {
      const body = { common_profile: { user_id: 42, stars: booked } };
      booked = 20;
      appStore.dispatch(followStars(booked));
      return { body };
    });
    expect(await UserService.loadUser()).toMatchObject({ stars: 20 });
  });

  it('comes from the device without network, but not after a refusal', async () => {
    server.answer(() => profile(42));
    await UserService.loadUser();
    server.answer(() => 'no network');
    expect(await UserService.loadUser()).toMatchObject({ userId: 42 });
    server.answer(() => ({ status: 500 }));
    expect(await UserService.loadUser()).toMatchObject({ userId: 42 });
    // The splash waits for this answer: a minute of repetitions would be too long.
    expect(server.to('/user/common-profile.json').length).toBeLessThan(6);
    server.answer(() => ({ body: {} }));
    expect(await UserService.loadUser()).toMatchObject({ userId: 42 });
    server.answer(() => ({ status: 403 }));
    await expect(UserService.loadUser()).rejects.toMatchObject({ response: { status: 403 } });
  });

  it('survives a refusal that came only because no access token could be had', async () => {
    server.answer(() => profile(42));
    await UserService.loadUser();
    ApiClient.resetAccessToken();
    server.answerToken(() => 'no network');
    server.answer(() => ({ status: 403 }));
    expect(await UserService.loadUser()).toMatchObject({ userId: 42 });
    expect(await Storage.getItem('authToken')).toBe('refresh');
  });
});

describe('a switch to another child', () => {
  const signIn = (targetLessons: number) =>
    appStore.dispatch(setUser(new User({ userId: 1, availableUsers: [{ userId: 2, targetLessons } as never] })));

  it('keeps the account and leaves nothing of the former child', async () => {
    signIn(2);
    server.answer(({ address }) => (address.endsWith('animation') ? 'no network' : profile(1)));
    await UserService.loadUser();
    UserAnimationService.store('clip');
    await UserService.switchUser(2);
    const posts = server.to('/service/training/api/user/animation').length;
    expect(server.to('/auth/switch-user.json')[0]).toMatchObject({
      body: { userId: 2 },
      headers: { Authorization: 'Bearer refresh' },
    });
    expect(ApiClient.getRefreshToken()).toBe('refresh');
    expect(await keyValueStore.getItem('2:launched')).toBe('1');
    expect(await keyValueStore.getItem('@req:UserApiLoadUser')).toBeNull();
    server.answer(() => profile(2));
    await UserService.loadUser();
    await ApiClient.get('/good');
    // The first child's animation, which couldn't be reported, isn't reported as the second child's.
    expect(server.to('/service/training/api/user/animation')).toHaveLength(posts);
    expect(await keyValueStore.getItem('1:PENDING_ANIMATIONS_STORAGE_KEY')).toBe('["clip"]');
  });

  it('counts as done without an answer, and on a full device, if the next access token names the new child', async () => {
    signIn(2);
    jest.spyOn(keyValueStore, 'setItem').mockRejectedValue(new Error('Full'));
    server.answer(() => 'no network');
    server.answerToken(() => ({ body: { token: makeToken('1') } }));
    await expect(UserService.switchUser(2)).rejects.toThrow('Network Error');
    server.answerToken(() => ({ body: { token: makeToken('2') } }));
    await UserService.switchUser(2);
  });

  it('asks for the age first when the pupil is a grown-up', async () => {
    const ask = jest.spyOn(ModalService, 'tryToActivateModal').mockResolvedValue();
    signIn(3);
    await expect(UserService.switchUser(2)).rejects.toThrow('change tl');
    expect(ask).toHaveBeenCalledWith('ChangeTLModal', { trigger: 'change_age' });
    expect(server.requests).toEqual([]);
  });
});

it('signs out whatever the server says', async () => {
  server.answer(() => ({ status: 404 }));
  await UserService.logout();
  expect(server.to('/auth/logout')[0].headers.Authorization).toBe('Bearer refresh');
  expect(ApiClient.getRefreshToken()).toBe('');
  expect(await Storage.getItem('authToken')).toBeNull();
});

describe('a refused account', () => {
  const refuse = async (session: string) => {
    await Storage.setItem('authToken', session);
    ApiClient.setToken(session);
    await UserService.layAside();
  };

  it('is laid aside without a word to the server, and comes back as soon as it is known', async () => {
    for (const session of ['first', 'second', 'third', 'second']) await refuse(session);
    expect(server.requests).toEqual([]);
    expect(await Storage.getItem('authToken')).toBeNull();
    expect(ApiClient.getRefreshToken()).toBe('');

    server.answerToken(session => (session === 'first' ? { body: { token: makeToken() } } : { status: 403, body: {} }));
    expect(await LaidAsideSessions.bringBack(['first'])).toBeNull();
    expect(await LaidAsideSessions.bringBack()).toBe('first');
    expect(await Storage.getItem('authToken')).toBe('first');
    expect(await LaidAsideSessions.bringBack()).toBeNull();
    expect(server.tokenRequests).toEqual(['second', 'third', 'second', 'third', 'first', 'second', 'third']);
  });

  it('isn’t skipped when the server can’t be asked, and is forgotten once a parent has signed out', async () => {
    await refuse('first');
    server.answerToken(() => ({ status: 502, body: {} }));
    await expect(LaidAsideSessions.bringBack()).rejects.toThrow();
    ApiClient.setToken('first');
    await UserService.logout();
    server.answerToken(() => ({ body: { token: makeToken() } }));
    expect(await LaidAsideSessions.bringBack()).toBeNull();
  });

  it('doesn’t come back with a session from before a parent signed the child out, but with a later one', async () => {
    for (const session of ['42.older', '7.other']) await refuse(session);
    server.answerToken(session => ({ body: { token: makeToken(session.split('.')[0]) } }));
    appStore.dispatch(setUser(new User({ userId: 42 })));
    ApiClient.setToken('42.ended');
    // The server doesn't hear of the sign-out.
    server.answer(() => 'no network');
    await UserService.logout();
    await refuse('42.newer');
    expect(await LaidAsideSessions.bringBack()).toBe('42.newer');
    expect(await LaidAsideSessions.bringBack()).toBe('7.other');
    expect(await LaidAsideSessions.bringBack()).toBeNull();
  });

  it.each(['{"a":1}', 'true', 'word', '[null,{"a":1},["b"],"Mïa","a\\nb"]'])(
    'doesn’t hold up the start by the damaged list %s',
    async text => {
      await protectedStore.setItem(LAID_ASIDE_STORAGE_KEY, text);
      expect(await LaidAsideSessions.bringBack()).toBeNull();
      expect(server.tokenRequests).toEqual([]);
    },
  );

  it('keeps its token in the usual place when the device has no room to lay it aside', async () => {
    const write = jest.spyOn(protectedStore, 'setItem');
    await Storage.setItem('authToken', 'refused');
    ApiClient.setToken('refused');
    write.mockRejectedValue(new Error('Full'));
    await UserService.layAside();
    expect(ApiClient.getRefreshToken()).toBe('');
    expect(await Storage.getItem('authToken')).toBe('refused');
  });
});

it('doesn’t sign out an account that another tab has signed in to meanwhile', async () => {
  server.answer(() => profile(42));
  await UserService.loadUser();
  await Storage.setItem('authToken', 'of another tab');
  server.answer(() => ({ status: 403 }));
  await UserService.loadUser().catch(() => {});
  await UserService.logout();
  expect(ApiClient.getRefreshToken()).toBe('');
  expect(await Storage.getItem('authToken')).toBe('of another tab');
});

it.each([
  [{ refresh_token: 'new' }, true, 'new'],
  [{}, false, 'refresh'],
])('takes from the link answer %j', async (body, isSignedIn, stored) => {
  server.answer(() => ({ body }));
  expect(await AuthService.authUserByToken('token', 'a-token')).toBe(isSignedIn);
  expect(server.requests[0].query).toEqual({ type: 'jwt', 'a-token': 'token' });
  expect(await Storage.getItem('authToken')).toBe(stored);
  expect(reportEvent).toHaveBeenCalledWith('audience_transfered', { source: 'a_token' });
});

it('registers a device with its referral code, and with texts where nobody reads aloud', async () => {
  appStore.dispatch(setDeviceId('device'));
  await keyValueStore.setItem('hashedReferralCode', 'friend');
  LanguageService.languagesConfig = [
    { code: 'en', flag: 'us', title: 'English', soundAvailable: false, enabled: true },
  ];
  server.answer(() => ({ body: { authorization: 'new' } }));
  expect(await RegistrationService.registerUser({ goal: 1 })).toBe('new');
  expect(server.to('/user/registration')[0].body).toMatchObject({
    needToken: true,
    registrationDeviceId: 'device',
    hashedReferralCode: 'friend',
    goal: 1,
  });
  expect(server.to('/user/settings.json')[0]).toMatchObject({
    body: { settingsType: 4, withProblemsTextsApp: true },
    headers: { Authorization: 'Bearer new' },
  });
  expect(await Storage.getItem('authToken')).toBe('new');
  expect(await keyValueStore.getItem('hashedReferralCode')).toBeNull();
});

it('sends watched animations until the server has them', async () => {
  let isBroken = true;
  server.answer(({ address }) => (isBroken && address.endsWith('animation') ? { status: 404 } : profile(42)));
  await UserService.loadUser();
  await UserAnimationService.store('clip');
  await UserAnimationService.store('clip');
  expect(appStore.getState().global.sessionAwards.animations).toBe(1);
  expect(await Storage.getItem('PENDING_ANIMATIONS_STORAGE_KEY')).toEqual(['clip']);

  UserAnimationService.reset();
  isBroken = false;
  await UserService.loadUser();
  await ApiClient.get('/good');
  await waitFor(async () => expect(await Storage.getItem('PENDING_ANIMATIONS_STORAGE_KEY')).toEqual([]));
});
