/*
 * Runs the real `Registration` against spied services, along two paths: a device that turns out to
 * have a child already, and an attempt that fails halfway and is repeated. `Registration` is a
 * single object that works on after `start` returns, so the tests wait for its event or its state
 * before they check anything.
 */
import { waitFor } from '@testing-library/react-native';
import { LaidAsideSessions } from '#/core/account/LaidAsideSessions';
import { RegistrationService } from '#/core/account/RegistrationService';
import { SettingsService } from '#/core/account/SettingsService';
import { User } from '#/core/account/User';
import { UserService } from '#/core/account/UserService';
import { deviceEvents } from '#/core/deviceEvents';
import { ApiClient } from '#/core/http/ApiClient';
import { Storage } from '#/core/storage/Storage';
import { appStore } from '#/core/store/appStore';
import { Registration } from './Registration';

// Each thunk does nothing but resolve, so the registration gets past its loading steps without a
// server.
jest.mock('#/core/store/globalThunks', () => ({
  loadAppConfig: () => async () => {},
  loadCollections: () => async () => {},
  loadConfig: () => async () => {},
}));
jest.mock('#/core/store/authThunks', () => ({ loadAnalyticsPreferences: () => async () => {} }));

test('a child that was refused at the start and is known again takes the place of a new account', async () => {
  // A session that is brought back makes `hasChildAgain` answer true, and the run ends before an
  // account is made or settings are saved.
  jest.spyOn(LaidAsideSessions, 'bringBack').mockResolvedValueOnce('token');
  const [register, save] = [
    jest.spyOn(RegistrationService, 'registerUser'),
    jest.spyOn(SettingsService, 'saveSettings'),
  ];
  const startAnew = jest.fn();
  // Subscribed before the start, so the event can't be missed.
  const unsubscribe = deviceEvents.subscribe('app:reset', startAnew);
  Registration.start({ name: 'Somebody', tl: 4, grade: 10, goal: 1 });
  await waitFor(() => expect(startAnew).toHaveBeenCalledTimes(1));
  unsubscribe();
  expect(register).not.toHaveBeenCalled();
  expect(save).not.toHaveBeenCalled();
});

test('what fails after the account was made is tried again for the same account', async () => {
  const register = jest.spyOn(RegistrationService, 'registerUser').mockImplementation(async () => {
    // The real service isn't run, so the token is set by hand. The second attempt recognises by it
    // that an account exists and skips the registration.
    ApiClient.setToken('token');
    return 'token';
  });
  // The first save fails, after the account was made; later ones succeed.
  const save = jest
    .spyOn(SettingsService, 'saveSettings')
    .mockRejectedValueOnce(new Error('400'))
    .mockResolvedValue({});
  jest.spyOn(UserService, 'loadUser').mockResolvedValue(new User({ userId: 7 }));
  // A full device had no room to lay the refused session aside.
  await Storage.setItem('authToken', 'refused');
  // The stored session belongs to no child, so it must not keep a new account from being made.
  jest.spyOn(ApiClient, 'findChild').mockResolvedValue(null);

  Registration.start({ name: '', tl: 4, grade: 10, goal: 1 });
  await waitFor(() => expect(Registration.state).toBe('failed'));
  // The user is loaded after the settings are saved, so the failed attempt leaves none in the
  // store.
  expect(appStore.getState().auth.onboardingUser).toBeNull();

  Registration.tryAgain();
  await waitFor(() => expect(Registration.state).toBe('ready'));
  // The loaded user brings just the id 7; the lessons and the grade come from the answers, which
  // `tryAgain` uses again.
  expect(appStore.getState().auth.onboardingUser).toMatchObject({ userId: 7, targetLessons: 4, gradeId: 10 });
  expect(appStore.getState().course).toMatchObject({ tl: 4, goal: 1 });
  // One account for two attempts at saving.
  expect(register).toHaveBeenCalledTimes(1);
  expect(save).toHaveBeenCalledTimes(2);
});
