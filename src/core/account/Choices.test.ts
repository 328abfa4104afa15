import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import * as alert from '#/platform/alert';
import { keyValueStore } from '#/platform/keyValueStore';
import { ApiClient } from '../http/ApiClient';
import { FakeServer } from '../http/fakeServer';
import { queryClient } from '../http/queryClient';
import type { Answer } from '../http/requestOptions';
import { Storage } from '../storage/Storage';
import { appStore } from '../store/appStore';
import { setUser } from '../store/authActions';
import { clearStore } from '../store/clearStore';
import { Choices } from './Choices';
import { mayLeaveAccount } from './mayLeaveAccount';
import { User } from './User';
import { useAllowed } from './useAllowed';

jest.mock('#/platform/alert');

let server: FakeServer;
const getName = () => appStore.getState().auth.user?.names.first;
const getSent = () => server.requests.map(({ body }) => (body as { firstName: string }).firstName).join(' ');
const getLeft = async () =>
  Object.values((await Storage.getItem<Record<string, { value: string }>>('choices')) ?? {})
    .map(({ value }) => value)
    .join(' ');

/** Signs the child in, as a start of the app does, with what the device has stored of it. */
async function signIn(userId: number): Promise<void> {
  appStore.dispatch(setUser(new User({ userId })));
  await Storage.setUser({ userId });
  await Choices.send();
}

beforeEach(async () => {
  jest.clearAllMocks();
  for (const key of await keyValueStore.getAllKeys()) await keyValueStore.removeItem(key);
  Storage.registerPerUserServices([Choices]);
  appStore.dispatch(clearStore());
  ApiClient.setToken('refresh');
  server = new FakeServer();
  await signIn(2);
  await signIn(1);
});

describe('when a name is changed twice while its first value is being sent', () => {
  it.each<[string, { statuses: number[]; sent: RegExp; isOffline?: boolean; isTold?: boolean }]>([
    ['the last value is sent after the first', { statuses: [200], sent: /^Ann Cas$/ }],
    [
      'the last value is sent after the next start if there was no network',
      { statuses: [200], sent: /^Ann( Cas)+$/, isOffline: true },
    ],
    [
      'the last value is sent when the server works again',
      { statuses: [500, 500, 500, 200], sent: /^Ann Ann Ann Cas$/ },
    ],
    ['a refusal is shown to the parent', { statuses: [200, 400], sent: /^Ann Cas$/, isTold: true }],
  ])('%s', async (_, { statuses, sent, isOffline = false, isTold = false }) => {
    let arrive = () => {};
    const way = new Promise<void>(resolve => {
      arrive = resolve;
    });
    server.answer(async () => {
      await way;
      return isOffline ? 'no network' : { status: statuses[Math.min(server.requests.length, statuses.length) - 1] };
    });
    Choices.choose('firstName', 'Ann');
    await waitFor(() => expect(getSent()).toBe('Ann'));
    Choices.choose('firstName', 'Bob');
    Choices.choose('firstName', 'Cas');
    await waitFor(async () => expect(await getLeft()).toBe('Cas'));
    expect(getName()).toBe('Cas');
    arrive();
    await Choices.send();
    await signIn(2);
    isOffline = false;
    await signIn(1);
    expect(getSent()).toMatch(sent);
    await waitFor(async () => expect(await getLeft()).toBe(''));
    expect(alert.showAlert).toHaveBeenCalledTimes(isTold ? 1 : 0);
  });
});

it('sends the usable choices of a damaged record', async () => {
  const firstName = { name: 'firstName', value: 'Ann', at: Date.now() };
  const avatar = { name: 'avatar', value: null, at: 1 };
  const border = { name: 'border', value: {}, at: 1 };
  const game = { name: 'ban', value: null, at: 1 };
  const damaged = { music: null, ban: { name: 'ban' }, avatar, border, 'ban/game:memory': game };
  await Storage.setItem('choices', { ...damaged, firstName });
  await signIn(2);
  await Storage.setUser({ userId: 1 });
  const user = await Choices.layOver('profile', Promise.resolve({ data: new User({ userId: 1 }) }));
  expect(user.names.first).toBe('Ann');
  expect(user.avatarBorderUrl).toBeDefined();
  await Choices.send();
  expect(getSent()).toBe('Ann');
});

it('doesn’t send an answered choice again because a full device can’t delete it', async () => {
  server.answer(() => 'no network');
  Choices.choose('firstName', 'Ann');
  await waitFor(() => expect(getSent()).toBe('Ann'));
  const write = jest.spyOn(keyValueStore, 'setItem').mockRejectedValue(new Error('Full'));
  server.answer(() => ({}));
  await Choices.send();
  await signIn(1);
  expect(getSent()).toBe('Ann Ann');
  write.mockRestore();
});

it('hides a banned game in lists that were loaded before the ban, also once the server has answered', async () => {
  server.answer(() => ({ body: { data: [] } }));
  const wrapper = ({ children }: PropsWithChildren) =>
    createElement(QueryClientProvider, { client: queryClient }, children);
  const { result, unmount } = renderHook(useAllowed, { wrapper });
  expect(result.current('game:memory')).toBe(true);
  act(() => Choices.choose('ban', { tenant: 'side-courses', id: 'game:memory', name: 'Memory', isBanned: true }));
  await waitFor(async () => expect(await getLeft()).toBe(''));
  expect(result.current('game:memory')).toBe(false);
  unmount();
  queryClient.clear();
});

describe('an answer of the server', () => {
  const ask = () => {
    let answer = (_name: string, _isCopy?: true) => {};
    const question = new Promise<Answer<User>>(resolve => {
      answer = (first, fromOffline) =>
        resolve({ data: new User({ userId: 1, names: { first, last: 'Kim', middle: '' } }), fromOffline });
    });
    const shown = Choices.layOver('profile', question).then(user => {
      appStore.dispatch(setUser(user));
      return `${user.names.first} ${user.names.last}`;
    });
    return { answer, shown };
  };

  it('is shown with the choices that were made after it was asked for', async () => {
    const [early, late] = [ask(), ask()];
    Choices.choose('firstName', 'Ann');
    early.answer('Mia');
    expect(await early.shown).toBe('Ann Kim');
    await Choices.send();
    await waitFor(async () => expect(await getLeft()).toBe(''));
    late.answer('Mia');
    expect(await late.shown).toBe('Ann Kim');
    const { answer, shown } = ask();
    // Another device has chosen this name.
    answer('Eve');
    expect(await shown).toBe('Eve Kim');
  });

  it('isn’t shown when it is out of date', async () => {
    const early = ask();
    Choices.choose('firstName', 'Ann');
    await Choices.send();
    // Another device has chosen Eve since.
    const [late, copy] = [ask(), ask()];
    late.answer('Eve');
    expect(await late.shown).toBe('Eve Kim');
    early.answer('Mia');
    copy.answer('Mia', true);
    expect([await early.shown, await copy.shown]).toEqual(['Eve Kim', 'Eve Kim']);
  });
});

describe('a parent who leaves the account', () => {
  const leaveUnsent = {
    'a choice': () => Choices.choose('firstName', 'Ann'),
    'an answer of the child': () => ApiClient.post('/answer', {}, { isKept: true }).catch(() => {}),
    'an answer of the other child': () => keyValueStore.setItem('2:unconfirmed:answer', '{}'),
  };

  it.each(Object.entries(leaveUnsent))('is warned when %s wasn’t sent, and may stay', async (_, make) => {
    appStore.dispatch(setUser(new User({ userId: 1, availableUsers: [{ userId: 2 } as never] })));
    expect(await mayLeaveAccount()).toBe(true);
    expect(alert.showAlert).not.toHaveBeenCalled();
    server.answer(() => 'no network');
    make();
    const answer = mayLeaveAccount();
    await waitFor(() => expect(alert.showAlert).toHaveBeenCalled());
    const [[, , buttons]] = jest.mocked(alert.showAlert).mock.calls;
    buttons?.[0].onPress?.();
    expect(await answer).toBe(false);
    // Sends what is left, so that the next test begins without it.
    server.answer(() => ({}));
    await ApiClient.get('/good');
  });
});
