/*
 * Checks which sign-ins are offered, and in what order, by language, region and user.
 */
import { renderHook } from '@testing-library/react-native';
import { User } from '#/core/account/User';
import { i18n } from '#/core/language/i18n';
import { LanguageService } from '#/core/language/LanguageService';
import { appStore } from '#/core/store/appStore';
import { setUser } from '#/core/store/authActions';
import { useAvailableSocials } from './useAvailableSocials';

// Fixes the platform to Android, so `apple` appears in none of the expected lists; the rest of the
// module stays real.
jest.mock('#/platform/deviceInfo', () => ({
  ...jest.requireActual('#/platform/deviceInfo'),
  deviceInfo: { platform: 'android' },
}));

const child = (isOrvinVisible: boolean) => new User({ experiments: { mobile: { isOrvinVisible } } });

// Without a user `orvin` is offered in Russian, while a user needs the flag. The region `UA`
// removes `yandex` and `vkontakte` but leaves `orvin`.
test.each([
  ['en', 'US', null, ['google']],
  ['ru', 'RU', null, ['google', 'yandex', 'vkontakte', 'orvin']],
  ['ru', 'UA', null, ['google', 'orvin']],
  ['ru', 'RU', child(false), ['google', 'yandex', 'vkontakte']],
  ['ru', 'UA', child(true), ['google', 'orvin']],
])('language %s in %s', async (language, region, user, socials) => {
  await i18n.changeLanguage(language);
  jest.spyOn(LanguageService, 'getDeviceRegion').mockReturnValue(region);
  appStore.dispatch(setUser(user));
  expect(renderHook(useAvailableSocials).result.current).toEqual(socials);
});
