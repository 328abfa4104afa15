/*
 * Builds the list of social sign-ins from the app's edition, platform, language, region and user.
 */
import { isCnApp } from '#/core/config/editions';
import { REGISTRATION_TYPES } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { LanguageService } from '#/core/language/LanguageService';
import { getStoreUser } from '#/core/store/selectors';
import { deviceInfo } from '#/platform/deviceInfo';

/** The sign-ins of other companies that this parent can use, in the order to offer them. */
export function useAvailableSocials(): REGISTRATION_TYPES[] {
  const { i18n } = useTranslation();
  return getAvailableSocials(i18n.language);
}

/**
 * Starts with a new array at each call, so the pushes change nothing shared. On iOS in Russian,
 * with region RU and no user, it gives Apple, Google, Yandex, VK and Orvin.
 */
function getAvailableSocials(language: string): REGISTRATION_TYPES[] {
  if (isCnApp) return [];
  const { APPLE, GOOGLE, YANDEX, VK, ORVIN } = REGISTRATION_TYPES;
  const socials: REGISTRATION_TYPES[] = deviceInfo.platform === 'ios' ? [APPLE, GOOGLE] : [GOOGLE];
  if (language !== 'ru') return socials;

  if (LanguageService.getDeviceRegion() !== 'UA') socials.push(YANDEX, VK);
  const user = getStoreUser();
  // The flag matters once there is a user; before that the sign-in is offered.
  if (!user || user.experiments.mobile?.isOrvinVisible) socials.push(ORVIN);
  return socials;
}
