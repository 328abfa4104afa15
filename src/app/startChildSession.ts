import type { User } from '#/core/account/User';
import { UserApi } from '#/core/account/UserApi';
import { UserService } from '#/core/account/UserService';
import { Analytics } from '#/core/analytics/Analytics';
import { AchievementService } from '#/core/collections/AchievementService';
import { AppConfigService } from '#/core/config/AppConfigService';
import { REGISTRATION_TYPES } from '#/core/enums';
import { webSocketClient } from '#/core/http/webSocketClient';
import { i18n } from '#/core/language/i18n';
import { getDrawingsPath } from '#/core/launchers/drawings';
import { ModalService } from '#/core/modals/ModalService';
import { NavigationService } from '#/core/navigation/NavigationService';
import { CabinetService } from '#/core/storage/CabinetService';
import { readAgeLevel, showLevel } from '#/core/store/ageLevel';
import { appStore } from '#/core/store/appStore';
import { getExperimentValue } from '#/core/store/selectors';
import { ProblemService } from '#/core/training/ProblemService';
import { showAlert } from '#/platform/alert';
import { captureException } from '#/platform/crashReports';
import { deviceInfo } from '#/platform/deviceInfo';
import { getFreeSpace, makeFolder } from '#/platform/files';
import { AvatarBorderService } from '#/shell/AvatarBorderService';
import { DailyAwardService } from '#/shell/DailyAwardService';
import { NotificationService } from '#/shell/NotificationService';
import { OneSignal } from '#/shell/OneSignal';
import { RATE_TRIGGERS } from '#/shell/RateService';

import { followFamily } from './followFamily';
import { followRefusals } from './followRefusals';

const USER_PROPERTY_OF_SAVED_EMAIL = 'savedEmailWithRuBlockedSocialNetworks';
const { APPLE, GOOGLE, VK, YANDEX } = REGISTRATION_TYPES;
const BLOCKED_SIGN_INS: string[] = [APPLE, GOOGLE, 'facebook'];
const OPEN_SIGN_INS: string[] = [VK, YANDEX];
const LEAST_FREE_SPACE = 100 * 1024 * 1024;

/** Starts what runs while a child is signed in; the returned function ends it. A step that fails stops no other. */
export function startChildSession(): () => void {
  const state = appStore.getState();
  const { user } = state.auth;
  if (!user) return () => {};

  run(async () => {
    await restoreAgeLevel(user);
    if (deviceInfo.platform !== 'ios') return;
    const trigger = { trigger: RATE_TRIGGERS.EVEN_SESSION };
    await ModalService.tryToActivateModal('RateModal', trigger, trigger);
  });
  run(() => makeFolder(getDrawingsPath(user.userId)));
  run(() => askForRussianRegistration(user));
  run(() => OneSignal.sync());
  run(() => Analytics.reportDisposableUserEvent(`cohort_${user.userId % 2 === 0 ? 1 : 2}`));
  if (!state.global.appConfig?.userProperties?.onboardingCompleted) {
    run(() => AppConfigService.updateUserProp({ name: 'onboardingCompleted', value: true }));
  }
  run(warnOfFullDevice);

  webSocketClient.open(UserService.isProfileKept);
  AchievementService.watch();
  NotificationService.watch();
  AvatarBorderService.watch();
  UserService.watch();
  ProblemService.watch();
  run(() => DailyAwardService.getWelcomeAward());

  for (const message of state.global.appConfig?.messages ?? []) {
    ModalService.tryToActivateModal(message.poll ? 'WhyDoNotStartModal' : 'MessageModal', message);
  }
  const unfollowRefusals = followRefusals();
  const unfollowFamily = followFamily();
  return () => {
    unfollowRefusals();
    unfollowFamily();
    webSocketClient.close();
  };
}

function run(step: () => Promise<unknown>): void {
  step().catch(captureException);
}

async function restoreAgeLevel(user: User): Promise<void> {
  const [level] = await Promise.all([readAgeLevel(user), CabinetService.setLaunched()]);
  appStore.dispatch(showLevel(level));
}

/** Some sign-ins may stop working in Russia: a child who has no other one is asked for an e-mail address. */
async function askForRussianRegistration(user: User): Promise<void> {
  const { properties } = await UserApi.getUserProperty(USER_PROPERTY_OF_SAVED_EMAIL);
  if (properties[USER_PROPERTY_OF_SAVED_EMAIL] || !getExperimentValue('forceRegisterRuAudience')) return;
  const names = user.socialNetworks.map(({ name }) => name);
  const needsAnother = names.some(name => BLOCKED_SIGN_INS.includes(name));
  if (needsAnother && !names.some(name => OPEN_SIGN_INS.includes(name))) NavigationService.navigate('RuRegistration');
}

async function warnOfFullDevice(): Promise<void> {
  if ((await getFreeSpace()) < LEAST_FREE_SPACE) {
    showAlert(i18n.t('shared:attention'), i18n.t('shared:memoryWarning'));
  }
}
