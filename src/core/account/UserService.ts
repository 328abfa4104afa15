import { deviceEvents } from '#/core/deviceEvents';
import { ApiClient } from '#/core/http/ApiClient';
import { activityProgressQuery } from '#/core/launchers/ActivityProgressService';
import { LAUNCHED_STORAGE_KEY } from '#/core/storage/CabinetService';
import { offlineCopies } from '#/core/storage/offlineCopies';
import { Storage } from '#/core/storage/Storage';
import { followProfile } from '#/core/store/ageLevel';
import { appStore } from '#/core/store/appStore';
import { setUser } from '#/core/store/authActions';
import { getStoreUser } from '#/core/store/selectors';
import { captureException, setCrashUser } from '#/platform/crashReports';
import { endKeptSession } from '#/platform/keptSession';
import { keyValueStore } from '#/platform/keyValueStore';
import { tellOtherTabs } from '#/platform/otherTabs';
import { ActivityService } from '../analytics/ActivityService';
import { Analytics } from '../analytics/Analytics';
import { AnalyticsService } from '../analytics/AnalyticsService';
import { queryClient } from '../http/queryClient';
import type { Answer } from '../http/requestOptions';
import { webSocketClient } from '../http/webSocketClient';
import { ModalService } from '../modals/ModalService';
import { AuthApi } from './AuthApi';
import { Choices } from './Choices';
import { LaidAsideSessions } from './LaidAsideSessions';
import { TARGET_LESSONS, User } from './User';
import { UserAnimationService } from './UserAnimationService';
import { UserApi } from './UserApi';

export const WIDGET_PRESSED_STORAGE_KEY = 'sendWidgetEvent';

async function forgetChild(session: string): Promise<void> {
  // Comes first: without a token `ApiClient` drops late answers, which would be stored under no child's id.
  ApiClient.resetToken();
  await Storage.reset(session);
  setCrashUser(null);
}

export const UserService = new (class UserService {
  /** A parent is signing out. The server then refuses requests of this account, which nobody has to be told. */
  isLeaving = false;
  /** The app shows the copy of the profile that the device has kept, as the server hasn't answered. */
  isProfileKept = false;

  /** Loads the signed-in user, and turns the storage, analytics and crash reports to this one. */
  async loadUser(): Promise<User> {
    const stars = getStoreUser()?.stars;
    const user = await Choices.layOver('profile', this.bringUser());
    // An answer was booked meanwhile. The server may have read the profile just before, without the new stars.
    if (getStoreUser()?.stars !== stars) return this.loadUser();
    if (!this.isProfileKept) await appStore.dispatch(followProfile(user));
    return user;
  }

  private async bringUser(): Promise<Answer<User>> {
    const answer = await UserApi.loadUser();
    if (answer.fromOffline && answer.status === 403) throw answer.error;
    this.isLeaving = false;
    this.isProfileKept = Boolean(answer.fromOffline);
    const user = new User(answer.data.commonProfile);

    // The widget may have been pressed before a child was signed in. That is noted under a key that `setUser` changes.
    const widgetKey = Storage.getKey(WIDGET_PRESSED_STORAGE_KEY);
    const [wasWidgetPressed] = await Promise.all([Storage.getItem(WIDGET_PRESSED_STORAGE_KEY), Storage.setUser(user)]);

    Analytics.setUserParams({ id: String(user.userId) });
    AnalyticsService.setDevicesIds();
    ActivityService.init(user.userId);
    setCrashUser({ id: user.userId, username: user.username, email: user.email });
    if (wasWidgetPressed) {
      Analytics.reportEvent('widget_pressed');
      await keyValueStore.removeItem(widgetKey);
    }
    return { ...answer, data: user };
  }

  /** Signs out for good, which only a parent does; the caller then starts the app again. */
  async logout(): Promise<void> {
    this.isLeaving = true;
    ActivityService.destroy();
    const session = ApiClient.getRefreshToken();
    const user = getStoreUser();
    await AuthApi.logout().catch(() => {
      // Whatever the server says, this device forgets the account.
    });
    await forgetChild(session);
    endKeptSession(session);
    const children = user ? [user, ...user.availableUsers].map(({ userId }) => userId) : [];
    await LaidAsideSessions.signOut(session, children);
  }

  /** Leaves an account that the server refuses. `LaidAsideSessions` asks for it again at later starts. */
  async layAside(): Promise<void> {
    ActivityService.destroy();
    const session = ApiClient.getRefreshToken();
    // Makes room on a full device.
    await offlineCopies.forgetPersonal();
    const isLaidAside = await LaidAsideSessions.add(session);
    // If there was no room, the token isn't deleted from its usual place, and the next start tries it again.
    await forgetChild(isLaidAside ? session : '');
  }

  /** Turns the account to another of its children; the caller then starts the app again. */
  async switchUser(userId: number): Promise<void> {
    const pupil = appStore.getState().auth.user?.availableUsers.find(other => other.userId === userId);
    if (pupil?.targetLessons === TARGET_LESSONS.ADULT) {
      ModalService.tryToActivateModal('ChangeTLModal', { trigger: 'change_age' });
      throw new Error('change tl');
    }
    // Animations that weren't reported stay stored on the device, and are sent when this child is back.
    UserAnimationService.reset();
    try {
      await AuthApi.switchUser(userId);
    } catch (error) {
      // The server may have switched although its answer was lost.
      const child = await ApiClient.findChild(ApiClient.getRefreshToken());
      if (child !== String(userId)) throw error;
    } finally {
      // The next access token names the child to whom the server has switched.
      ApiClient.resetAccessToken();
    }
    // A full device may refuse this, but the server has switched already.
    await Promise.allSettled([
      keyValueStore.setItem(`${userId}:${LAUNCHED_STORAGE_KEY}`, '1'),
      offlineCopies.forgetPersonal(),
    ]);
    tellOtherTabs('child');
  }

  /** Follows changes of the profile that are made elsewhere, until the socket closes. */
  watch(): void {
    webSocketClient.listen('zendry_by.profileUpdated', async () => {
      try {
        appStore.dispatch(setUser(await this.loadUser()));
        await queryClient.resetQueries({ queryKey: activityProgressQuery.queryKey });
        deviceEvents.emit('refresh-course', undefined);
      } catch (error) {
        captureException(error);
      }
    });
  }

  getUserToken(): Promise<{ token: string }> {
    return AuthApi.getUserToken();
  }
})();
