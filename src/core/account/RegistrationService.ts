import { isCnApp, isRuApp } from '#/core/config/editions';
import { ApiClient } from '#/core/http/ApiClient';
import { AUTH_TOKEN_STORAGE_KEY, Storage } from '#/core/storage/Storage';
import { appStore } from '#/core/store/appStore';
import { showAlert } from '#/platform/alert';
import { captureException } from '#/platform/crashReports';
import { deviceInfo } from '#/platform/deviceInfo';
import { keyValueStore } from '#/platform/keyValueStore';
import { i18n } from '../language/i18n';
import { LanguageService } from '../language/LanguageService';
import { AuthApi, type SocialSignIn } from './AuthApi';
import { mayLeaveAccount } from './mayLeaveAccount';
import { SETTING_TYPE, SettingsService } from './SettingsService';

export const APP_REGISTRATION_TYPES = {
  ZENDRYAPP_ANDROID: 20,
  ZENDRYAPP_IOS: 21,
  ZENDRYAPP_ANDROID_RU: 24,
  ZENDRYAPP_IOS_RU: 25,
  ZENDRYAPP_ANDROID_RU_STORE: 26,
  ZENDRYAPP_ANDROID_APP_GALLERY: 27,
  ZENDRYAPP_ANDROID_XIAOMI_STORE: 28,
  ZENDRYAPP_IOS_CN: 29,
} as const;

/** Where the device keeps the code of the friend whose link it was installed by, until it is registered. */
export const REFERRAL_CODE_STORAGE_KEY = 'hashedReferralCode';

function getRegistrationType(): number {
  if (deviceInfo.platform === 'ios') {
    if (isRuApp) return APP_REGISTRATION_TYPES.ZENDRYAPP_IOS_RU;
    return isCnApp ? APP_REGISTRATION_TYPES.ZENDRYAPP_IOS_CN : APP_REGISTRATION_TYPES.ZENDRYAPP_IOS;
  }
  return isRuApp ? APP_REGISTRATION_TYPES.ZENDRYAPP_ANDROID_RU : APP_REGISTRATION_TYPES.ZENDRYAPP_ANDROID;
}

/** Whether there is no voice that reads the puzzles aloud in the app's language. */
function isLanguageSilent(): boolean {
  return LanguageService.languagesConfig.length > 0 && !LanguageService.isSoundAvailableByLocale(i18n.language);
}

/**
 * Stores the new family's refresh token. On a full device the family can play, but loses its account when the app is
 * closed: the parent is told to make room and can try again.
 */
async function keepSignedIn(authorization: string): Promise<void> {
  try {
    await Storage.setItem(AUTH_TOKEN_STORAGE_KEY, authorization);
  } catch (error) {
    captureException(error);
    showAlert(i18n.t('shared:memoryWarning'), undefined, [
      { text: i18n.t('shared:tryAgain'), onPress: () => keepSignedIn(authorization) },
      { text: i18n.t('shared:close') },
    ]);
  }
}

export const RegistrationService = new (class RegistrationService {
  /** Makes the account of a new device; gives its refresh token. */
  async registerUser(fields: object = {}): Promise<string | undefined> {
    const referralCode = await keyValueStore.getItem(REFERRAL_CODE_STORAGE_KEY);
    const { authorization } = await AuthApi.register({
      type: getRegistrationType(),
      needToken: true,
      registrationDeviceId: appStore.getState().auth.deviceId,
      ...fields,
      ...(referralCode && { hashedReferralCode: referralCode }),
    });
    // The account exists by now: if the code can't be deleted, the registration has worked all the same.
    if (referralCode) keyValueStore.removeItem(REFERRAL_CODE_STORAGE_KEY).catch(() => {});
    if (authorization) {
      ApiClient.setToken(authorization);
      await keepSignedIn(authorization);
    }
    if (isLanguageSilent()) {
      await SettingsService.saveSettings({ settingsType: SETTING_TYPE.ACCOUNT_SETTINGS, withProblemsTextsApp: true });
    }
    return authorization;
  }

  async registerUserFromSocialNetwork(network: string, body: object): Promise<SocialSignIn> {
    const answer = await AuthApi.registerFromSocialNetwork(network, {
      ...body,
      platform: deviceInfo.platform + (isRuApp ? '-ru' : ''),
      bundle_id: deviceInfo.bundleId,
    });
    if (answer.alreadyRegistered && !(await mayLeaveAccount())) throw new Error('The parent stays in this account');
    ApiClient.setToken(answer.authorization);
    if (answer.accessToken) ApiClient.setAccessToken(answer.accessToken);
    return answer;
  }

  checkEmail(email: string) {
    return AuthApi.checkEmail(email);
  }
})();
