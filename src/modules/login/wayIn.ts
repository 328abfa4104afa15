import { RegistrationService } from '#/core/account/RegistrationService';
import { SETTING_TYPE, SettingsService } from '#/core/account/SettingsService';
import { REGISTRATION_TYPES, type TRIGGER_FOR_LOGINS } from '#/core/enums';
import { ApiClient } from '#/core/http/ApiClient';
import { i18n } from '#/core/language/i18n';
import { appStore } from '#/core/store/appStore';
import { loadUser } from '#/core/store/authThunks';
import { captureException } from '#/platform/crashReports';
import { reportSignIn } from './reportSignIn';

// An e-mail address and a password open an account on any device. The functions that ask the server give a message to
// show, or undefined if all went well. A lost connection gives a message, too.

const SHORTEST_PASSWORD = 6;

/** What is wrong with a new password, and with its repetition where the form has one. */
export function checkPassword(password: string, repeated = password): { password?: string; repeated?: string } {
  return {
    ...(password.length < SHORTEST_PASSWORD && {
      password: i18n.t('settings:SettingsScreen.modals.changePassword.error1'),
    }),
    ...(password !== repeated && { repeated: i18n.t('settings:SettingsScreen.modals.changePassword.error2') }),
  };
}

/** Whether this account may have the address. */
export function checkEmail(email: string): Promise<string | undefined> {
  return tellFailure(async () => {
    const { errorMessages } = await RegistrationService.checkEmail(email);
    if (!errorMessages?.email) return undefined;
    return errorMessages.email.notUnique
      ? i18n.t('cabinet:SavePasswordModal.stage2.not_unique')
      : i18n.t('cabinet:SavePasswordModal.stage2.emailAddressInvalidFormat');
  });
}

export function savePassword(password: string): Promise<string | undefined> {
  return tellFailure(() => SettingsService.submitForm({ settingType: SETTING_TYPE.PASSWORD, password }));
}

/**
 * Saves an address and a password, with which the account can be opened on any device. `trigger` tells where that
 * began.
 */
export function saveWayIn(email: string, password: string, trigger?: TRIGGER_FOR_LOGINS): Promise<string | undefined> {
  return tellFailure(async () => {
    const refusal =
      (await submitEmail(email)) ??
      (await SettingsService.submitForm({ settingType: SETTING_TYPE.PASSWORD, password }));
    if (!refusal) noteSavedAccount(trigger);
    return refusal;
  });
}

/** Saves the address alone. That is enough to get back to the account, as a new password can be sent by e-mail. */
export function saveEmail(email: string, trigger?: TRIGGER_FOR_LOGINS): Promise<string | undefined> {
  return tellFailure(async () => {
    const refusal = await submitEmail(email);
    if (!refusal) noteSavedAccount(trigger);
    return refusal;
  });
}

const submitEmail = (email: string) => SettingsService.submitForm({ settingType: SETTING_TYPE.SAVE_PROGRESS, email });

function noteSavedAccount(trigger?: TRIGGER_FOR_LOGINS): void {
  // Access tokens tell whether the account is saved.
  ApiClient.resetAccessToken();
  appStore.dispatch(loadUser()).catch(captureException);
  reportSignIn(REGISTRATION_TYPES.EMAIL, trigger, false);
}

async function tellFailure(ask: () => Promise<string | undefined>): Promise<string | undefined> {
  try {
    return await ask();
  } catch (error) {
    captureException(error);
    return i18n.t('personal:certificates.Certificate.somethingWentWrong');
  }
}
