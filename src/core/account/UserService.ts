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
  // First of all: an answer that comes now would be stored as nobody's.
  ApiClient.resetToken();
  await Storage.reset(session);
  setCrashUser(null);
}

export const UserService = new (class UserService {
  /** The family itself is signing out: whatever the server refuses from now on is no news. */
  isLeaving = false;
  /** What shows is the profile that the device has kept: nobody has answered yet. */
  isProfileKept = false;

  /** Loads the signed-in user and turns everything that belongs to a user to this one. */
  async loadUser(): Promise<User> {
    const user = await Choices.layOver('profile', this.bringUser());
    if (!this.isProfileKept) await appStore.dispatch(followProfile(user));
    return user;
  }

  private async bringUser(): Promise<Answer<User>> {
    const answer = await UserApi.loadUser();
    if (answer.fromOffline && answer.status === 403) throw answer.error;
    this.isLeaving = false;
    this.isProfileKept = Boolean(answer.fromOffline);
    const user = new User(answer.data.commonProfile);

    // The widget may have been pressed before anybody was signed in: the note lies under the key of that time.
    const widgetKey = Storage.getKey(WIDGET_PRESSED_STORAGE_KEY);
    const [wasWidgetPressed] = await Promise.all([Storage.getItem(WIDGET_PRESSED_STORAGE_KEY), Storage.setUser(user)]);

    Analytics.setUserParams({ id: String(user.userId) });
    AnalyticsService.setDevicesIds();
    ActivityService.init();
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

  /** The server doesn't know the account: the device goes on without it, and asks for it again at later starts. */
  async layAside(): Promise<void> {
    ActivityService.destroy();
    const session = ApiClient.getRefreshToken();
    // On a full device the copies make room for it.
    await offlineCopies.forgetPersonal();
    const isLaidAside = await LaidAsideSessions.add(session);
    // Without room for that it stays in its place, and the next start asks for it there.
    await forgetChild(isLaidAside ? session : '');
  }

  /** Turns the account to another of its children; the caller then starts the app again. */
  async switchUser(userId: number): Promise<void> {
    const pupil = appStore.getState().auth.user?.availableUsers.find(other => other.userId === userId);
    if (pupil?.targetLessons === TARGET_LESSONS.ADULT) {
      ModalService.tryToActivateModal('ChangeTLModal', { trigger: 'change_age' });
      throw new Error('change tl');
    }
    // What this child still has to report waits on the device for the child's return.
    UserAnimationService.reset();
    try {
      await AuthApi.switchUser(userId);
    } catch (error) {
      // The server may have heard it, though its answer was lost.
      const child = await ApiClient.findChild(ApiClient.getRefreshToken());
      if (child !== String(userId)) throw error;
    } finally {
      // Where nobody could tell who plays now, the next token does.
      ApiClient.resetAccessToken();
    }
    // The server has turned: a full device can't hold that up.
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
