import { LaidAsideSessions } from '#/core/account/LaidAsideSessions';
import { RegistrationService } from '#/core/account/RegistrationService';
import { readAuthToken } from '#/core/account/readAuthToken';
import { SETTING_TYPE, SettingsService } from '#/core/account/SettingsService';
import { UserService } from '#/core/account/UserService';
import { Analytics } from '#/core/analytics/Analytics';
import { appParts } from '#/core/appParts';
import { Complexity, TargetLesson } from '#/core/content/targetLessons';
import { deviceEvents } from '#/core/deviceEvents';
import { EventEmitter } from '#/core/EventEmitter';
import { ApiClient } from '#/core/http/ApiClient';
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';
import { appStore } from '#/core/store/appStore';
import { setOnboardingUser } from '#/core/store/authActions';
import { loadAnalyticsPreferences } from '#/core/store/authThunks';
import { setTl } from '#/core/store/courseThunks';
import { loadAppConfig, loadCollections, loadConfig } from '#/core/store/globalThunks';
import { getStoreUser } from '#/core/store/selectors';
import { updateUser } from '#/core/store/updateUser';
import { captureException } from '#/platform/crashReports';
import type { OnboardingSettings } from './steps/stepMachine';

/** "ready": the child can start; the rest of the work goes on behind. */
type State = 'idle' | 'running' | 'ready' | 'failed';

/** Gives this device a user of its own, with the answers of the questions. Outlives the screen that starts it. */
export const Registration = new (class Registration extends EventEmitter<{ change: undefined }> {
  state: State = 'idle';
  private answers: OnboardingSettings = {};

  start(answers: OnboardingSettings): void {
    this.answers = answers;
    this.run();
  }

  /** There is one registration however often this is called: one that waits for the network is only sent again. */
  tryAgain(): void {
    if (this.state === 'failed') this.run();
    else NetInfoWatcher.processPendingRequests();
  }

  private async run(): Promise<void> {
    if (this.state === 'running') return;
    this.setState('running');
    try {
      await this.registerUser(this.answers);
    } catch (error) {
      captureException(error);
      if (!this.isReady()) this.setState('failed');
    }
  }

  private async registerUser({ tl, grade, goal: chosenGoal, name }: OnboardingSettings): Promise<void> {
    const background: Promise<unknown>[] = [];
    // The goal may have been chosen before the parent went back and corrected the age.
    const goal = tl === TargetLesson.TL2 ? undefined : chosenGoal;

    if (!getStoreUser()) {
      // A token without a user is left from an attempt that got no further.
      if (!ApiClient.getRefreshToken()) {
        if (await hasChildAgain()) {
          this.setState('idle');
          deviceEvents.emit('app:reset', undefined);
          return;
        }
        await RegistrationService.registerUser();
      }
      background.push(inBackground(appStore.dispatch(loadCollections())));
    }
    await Promise.all([
      SettingsService.saveSettings({
        settingType: SETTING_TYPE.SETTINGS,
        targetLessons: tl,
        gradeId: grade,
        goal,
        firstName: name,
      }),
      appStore.dispatch(loadAppConfig()),
      appStore.dispatch(loadConfig()),
    ]);
    // The server reads the age level from the token.
    ApiClient.resetAccessToken();
    if (!getStoreUser()) appStore.dispatch(setOnboardingUser(await UserService.loadUser()));

    const user = getStoreUser();
    if (user) {
      background.push(inBackground(appStore.dispatch(loadAnalyticsPreferences(user.userId))));
      appStore.dispatch(updateUser({ targetLessons: tl, gradeId: grade }));
    }
    if (tl) appStore.dispatch(setTl(tl, Complexity.Easy, goal));
    this.setState('ready');
    appParts.prepareDashboard().catch(captureException);

    await Promise.all(background);
    Analytics.reportEvent('user_registered', {}, ['appsFlyer', 'firebase']);
  }

  private isReady(): boolean {
    return this.state === 'ready';
  }

  private setState(state: State): void {
    this.state = state;
    this.emit('change', undefined);
  }
})();

/**
 * Whether this device has a child after all: another tab may have made an account meanwhile, or the server knows the
 * child again that it refused at the start.
 */
async function hasChildAgain(): Promise<boolean> {
  const session = await readAuthToken();
  // This may still be the refused session, as a full device couldn't delete it.
  const isKnown = session && (await ApiClient.findChild(session));
  return Boolean(isKnown || (await LaidAsideSessions.bringBack()));
}

/** Keeps a task's failure from being reported as unhandled. The task may fail before somebody waits for it. */
function inBackground<Result>(task: Promise<Result>): Promise<Result> {
  task.catch(() => {});
  return task;
}
