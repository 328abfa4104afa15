/*
 * Tests the sign-in hook with Google: what is sent, stored and reported, and which way it goes on
 * afterwards. The native sign-in, the registration call and the analytics are mocked, while the
 * storage is used through its own interface. A shared helper runs the hook from press to end, and
 * the tests then look at the traces it left.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { RegistrationService } from '#/core/account/RegistrationService';
import { Analytics } from '#/core/analytics/Analytics';
import { AUTH_TOKEN_STORAGE_KEY, Storage } from '#/core/storage/Storage';
import { signInWithGoogle } from '#/platform/nativeSignIn';
import { RootContext } from '#/shell/RootContext';
import { useSignIn } from './useSignIn';

jest.mock('#/platform/nativeSignIn', () => ({ hasGoogleSignIn: true, signInWithGoogle: jest.fn() }));
jest.mock('#/core/account/RegistrationService', () => ({
  RegistrationService: { registerUserFromSocialNetwork: jest.fn() },
}));
jest.mock('#/core/analytics/Analytics', () => ({ Analytics: { reportEvent: jest.fn(async () => {}) } }));

const reset = jest.fn();
const onNewLink = jest.fn();
const register = jest.mocked(RegistrationService.registerUserFromSocialNetwork);

/**
 * Calls `onLogin` twice before React renders again, so the hook can't rely on its `isLoading`
 * state to stop the second call. The tests then expect a single registration.
 */
async function signIn() {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <RootContext.Provider value={{ reset }}>{children}</RootContext.Provider>
  );
  const { result } = renderHook(() => useSignIn('start_screen', onNewLink), { wrapper });
  act(() => {
    result.current.onLogin('google');
    result.current.onLogin('google');
  });
  expect(result.current).toMatchObject({ isLoading: true, registrationType: 'google' });
  // An empty async `act` lets the pending promises settle and their state updates apply.
  await act(async () => {});
  expect(result.current.isLoading).toBe(false);
}

// `clearAllMocks` forgets the calls but keeps the implementations, so the Google answer is set
// anew for each test.
beforeEach(async () => {
  jest.clearAllMocks();
  jest.mocked(signInWithGoogle).mockResolvedValue('proof');
  await Storage.setItem(AUTH_TOKEN_STORAGE_KEY, 'old');
});

// `next` is the callback that must run and `other` the one that must not; the two rows swap them.
test.each([
  ['a known account starts the app again', true, 'sign_in_completed', reset, onNewLink],
  ['a new link goes the way of the screen', false, 'sign_up_completed', onNewLink, reset],
])('%s', async (_, alreadyRegistered, event, next, other) => {
  register.mockResolvedValue({ authorization: 'new', alreadyRegistered });
  await signIn();
  expect(register.mock.calls).toEqual([['google', { idToken: 'proof' }]]);
  expect(await Storage.getItem(AUTH_TOKEN_STORAGE_KEY)).toBe('new');
  expect(jest.mocked(Analytics.reportEvent).mock.calls[0][0]).toBe(event);
  expect(next).toHaveBeenCalledTimes(1);
  expect(other).not.toHaveBeenCalled();
});

// The old token is still stored, and neither the registration nor a callback ran. The helper has
// also checked that loading ended despite the rejection.
test('a cancelled sign-in changes nothing', async () => {
  jest.mocked(signInWithGoogle).mockRejectedValue(new Error('cancelled'));
  await signIn();
  expect(await Storage.getItem(AUTH_TOKEN_STORAGE_KEY)).toBe('old');
  expect([...register.mock.calls, ...reset.mock.calls, ...onNewLink.mock.calls]).toEqual([]);
});
