import type { AppConfigRecord } from '#contract/appConfig';
import { User } from '../account/User';
import type { Problem } from '../content/Problem';
import { NavigationService } from '../navigation/NavigationService';
import type { AppAction } from './AppAction';
import { type AppState, appStore } from './appStore';
import { setDeviceId, setOnboardingUser, setUser } from './authActions';
import { clearStore } from './clearStore';
import { setComplexity, setGoal, setTlAction } from './courseActions';
import { setSkin } from './dressUpActions';
import { resetSessionAward, setActiveSound, setActivityState, setAppConfig, setSessionAward } from './globalActions';
import { setUserListener } from './globalMiddleware';
import { setCalendarState, setMultiSettings } from './parentZoneActions';
import { getExperimentValue, getStoreUser, hasAvailableCollectionCards } from './selectors';
import { setStats } from './tamagotchiActions';
import { clearTraining, setIsTrainingLoading, setProblem } from './trainingActions';
import { followStars, updateUser } from './updateUser';

const child = new User({ userId: 1, stars: 10 });
const stats = { food: 50, purity: 50, sleep: 50, education: null, isSleeping: false, lastAccrual: 0 };

beforeEach(() => {
  appStore.dispatch(clearStore());
});

it.each<[string, AppAction[], (state: AppState) => unknown, unknown]>([
  [
    'a signed-in user ends the onboarding',
    [setOnboardingUser(child), setUser(child)],
    ({ auth }) => [auth.user, auth.onboardingUser],
    [child, null],
  ],
  [
    'no signed-in user leaves the onboarding as it is',
    [setOnboardingUser(child), setUser(null)],
    ({ auth }) => auth.onboardingUser,
    child,
  ],
  ['setting no goal clears the goal', [setGoal(3), setGoal()], ({ course }) => course.goal, undefined],
  [
    'clearing the store keeps nothing but the dress-up character',
    [setSkin({ hat: 4 }), setDeviceId('id'), setTlAction(5), setComplexity(3), clearStore()],
    ({ auth, course, dressUp }) => [auth.deviceId, course.tl, course.complexity, dressUp.skin.hat],
    ['', 1, 1, 4],
  ],
  [
    'setting a part of a skin keeps the rest',
    [setSkin({ hat: 4 }), setSkin({ hairColor: '#fff' })],
    ({ dressUp }) => [dressUp.skin.hat, dressUp.skin.hairColor, dressUp.skin.background],
    [4, '#fff', 2],
  ],
  [
    'a new problem starts with an answer of its own',
    [setProblem({ id: 42, variants: [] } as unknown as Problem)],
    ({ training: { passing, theory, isLoading } }) => [passing?.problemId, passing?.isCorrect, theory, isLoading],
    [42, false, null, false],
  ],
  [
    'a cleared training is loading again',
    [setIsTrainingLoading(false), clearTraining()],
    ({ training }) => training.isLoading,
    true,
  ],
  [
    'awards add up',
    [setSessionAward(3, 'stars'), setSessionAward(2, 'stars')],
    ({ global }) => global.sessionAwards,
    { stars: 5, cards: 0, achievements: 0, animations: 0 },
  ],
  [
    'awards start again with a session',
    [setSessionAward(3, 'stars'), resetSessionAward()],
    ({ global }) => global.sessionAwards.stars,
    0,
  ],
  [
    'a sound that ends is gone from every group',
    [
      setActiveSound({ name: 'a', group: 'one' }, true),
      setActiveSound({ name: 'a', group: 'two' }, true),
      setActiveSound({ name: 'b', group: 'one' }, true),
      setActiveSound({ name: 'a', group: 'one' }, false),
    ],
    ({ global }) => global.activeSounds,
    [{ name: 'b', group: 'one' }],
  ],
  [
    'without stats no pet is played',
    [setStats(stats, 'cat'), setStats(null)],
    ({ tamagotchi }) => tamagotchi.animal,
    null,
  ],
  [
    'setting a part of the calendar or the settings keeps the rest',
    [setCalendarState({ isLoading: true }), setMultiSettings({ users: [] }), setMultiSettings({ socials: [] })],
    ({ parentZone }) => [parentZone.calendarInfo.isLoading, parentZone.calendarInfo.date, parentZone.multiSettings],
    [true, null, { users: [], socials: [] }],
  ],
])('%s', (_rule, actions, select, expected) => {
  for (const action of actions) appStore.dispatch(action);
  expect(select(appStore.getState())).toEqual(expected);
});

it('keeps the identity of every slice that an action does not concern', () => {
  const before = appStore.getState();
  appStore.dispatch(setDeviceId('id'));
  const { auth, ...others } = appStore.getState();
  expect(auth).not.toBe(before.auth);
  for (const [name, slice] of Object.entries(others)) expect(slice).toBe(before[name as keyof AppState]);
});

it('updates the present user by a changed copy', () => {
  appStore.dispatch(setOnboardingUser(child));
  appStore.dispatch(updateUser({ stars: 11 }));
  expect(getStoreUser()).toMatchObject({ userId: 1, stars: 11 });
  expect(child.stars).toBe(10);
  expect(appStore.getState().auth.user).toBeNull();
});

it('shows the stars that the server names once, though the profile was loaded with them before', () => {
  appStore.dispatch(followStars(20));
  expect(getStoreUser()).toBeNull();
  appStore.dispatch(setUser(new User({ userId: 1, stars: 40, starsOnBalance: 5 })));
  for (const inAll of [50, 50, 40]) appStore.dispatch(followStars(inAll));
  expect(getStoreUser()).toMatchObject({ stars: 50, starsOnBalance: 15 });
});

it('reads an experiment only for users in its cohort', () => {
  expect(getExperimentValue('kPrintables')).toBe(false);
  const experiments = {
    kPrintables: { inCohort: true, state: 'open', value: 'text' },
    developerMode: { inCohort: false, state: 'open', value: true },
  };
  appStore.dispatch(setAppConfig({ experiments } as unknown as AppConfigRecord));
  expect((['kPrintables', 'developerMode', 'noParentGate'] as const).map(getExperimentValue)).toEqual([
    'text',
    false,
    false,
  ]);
  expect(hasAvailableCollectionCards()).toBe(false);
});

it('opens the limit screen only when a child runs out of time while playing', () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  const enter = (...states: string[]) => {
    navigate.mockClear();
    appStore.dispatch(clearStore());
    for (const state of states) appStore.dispatch(setActivityState(state));
    return navigate.mock.calls.length;
  };
  expect(enter('cooldown')).toBe(0);
  expect(enter('active', 'cooldown', 'cooldown')).toBe(1);
  expect(enter('stale', 'cooldown')).toBe(1);
  // A game that was opened before the first answer came.
  jest.spyOn(NavigationService, 'canGoBack').mockReturnValue(true);
  expect(enter('cooldown')).toBe(1);
  jest.spyOn(NavigationService, 'getCurrentOptions').mockReturnValue({ idleType: 'parentZone' });
  expect(enter('active', 'cooldown')).toBe(0);
});

it('tells the listener of each user, and of stars when the user is the same', () => {
  const listener = { onUser: jest.fn(), onStars: jest.fn() };
  setUserListener(listener);
  appStore.dispatch(setOnboardingUser(child));
  appStore.dispatch(setUser(child));
  appStore.dispatch(setUser(new User({ userId: 1, stars: 20 })));
  appStore.dispatch(setUser(new User({ userId: 2, stars: 0 })));
  appStore.dispatch(setUser(null));
  expect(listener.onUser).toHaveBeenCalledTimes(4);
  expect(listener.onStars.mock.calls).toEqual([[10, 20]]);
});
