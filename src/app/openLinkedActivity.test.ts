import { User } from '#/core/account/User';
import { ApiClient } from '#/core/http/ApiClient';
import { NavigationService } from '#/core/navigation/NavigationService';
import { appStore } from '#/core/store/appStore';
import { setUser } from '#/core/store/authActions';
import { clearStore } from '#/core/store/clearStore';
import { openLinkedActivity } from './openLinkedActivity';

const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test.each<[string, { state: string; after?: number; banned?: string }, string[]]>([
  ['opens', { state: 'active' }, ['Memory']],
  ['gives way to the limit', { state: 'cooldown' }, ['TimeLimitBlockScreen']],
  // If the game opened before the answer, a used-up limit would no longer stop the child.
  ['stays closed while nobody knows how long the child has played', { state: 'cooldown', after: 9000 }, []],
  ['stays closed when the parent has switched it off', { state: 'active', banned: 'game:memory' }, []],
])('a linked game %s', async (_, { state, after = 100, banned = 'game:music' }, expected) => {
  appStore.dispatch(clearStore());
  appStore.dispatch(setUser(new User({ userId: 7 })));
  jest.spyOn(ApiClient, 'get').mockResolvedValue({ data: { data: [{ activityId: banned }] } });
  jest.spyOn(ApiClient, 'post').mockImplementation(() => wait(after).then(() => ({ data: { id: 1, state } })) as never);
  const opened: string[] = [];
  jest.spyOn(NavigationService, 'navigate').mockImplementation(name => void opened.push(name));

  const opening = openLinkedActivity('game:memory', () => opened.push('Memory'));
  await jest.advanceTimersByTimeAsync(10_000);
  await opening;
  expect(opened).toEqual(expected);
});
