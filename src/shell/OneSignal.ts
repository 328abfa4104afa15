/*
 * Ties this installation's push id to the signed-in account, reports opened notifications and
 * holds the last known permission. `init` passes the object itself to `startPush` as the listener
 * and then calls `sync`, which hands the id to `onId`.
 */
import { UserApi } from '#/core/account/UserApi';
import { appStore } from '#/core/store/appStore';
import { getStoreUser } from '#/core/store/selectors';
import { updateUser } from '#/core/store/updateUser';
import { captureException } from '#/platform/crashReports';
import {
  askForPushPermission,
  getPushId,
  getPushPermission,
  type PushListener,
  type PushPermission,
  startPush,
} from '#/platform/push';
import { OneSignalApi } from './OneSignalApi';

/** Push notifications of this installation. */
export const OneSignal = new (class OneSignal implements PushListener {
  /**
   * Stays "denied" until one of the two permission methods below has run.
   */
  status: PushPermission = 'denied';
  private stop = () => {};

  async init(): Promise<void> {
    // Ends the previous listening, so a repeated `init` doesn't leave two listeners. Before the
    // first one, `stop` does nothing.
    this.stop();
    this.stop = startPush(this);
    await this.sync();
  }

  /** Stores this installation's push id in the account. */
  async sync(): Promise<void> {
    const pushId = await getPushId();
    if (pushId) this.onId(pushId);
  }

  onId(pushId: string): void {
    const user = getStoreUser();
    // Without a user the id isn't kept, so `sync` has to run again after a sign-in.
    if (!user || user.devices.includes(pushId)) return;
    // The store changes before the request goes out, so a second call with the same id stops at
    // the check above.
    appStore.dispatch(updateUser({ devices: [...user.devices, pushId] }));
    UserApi.setOneSignalId(pushId).catch(captureException);
  }

  onOpened({ request_id }: { request_id?: string }): void {
    if (request_id) this.sentToZendryServer(request_id, 'notification.clicked').catch(captureException);
  }

  async sentToZendryServer(requestId: string, event: string): Promise<void> {
    const userId = await getPushId();
    // `userId` is left out of the body when there is no push id.
    await OneSignalApi.webhook({ data: { request_id: requestId }, event, ...(userId && { userId }) });
  }

  /** Asks for the permission to notify and calls back with the answer. Where the system doesn't ask, it never calls. */
  async registerUserForPushNotifications(callback: (isAllowed: boolean) => void): Promise<void> {
    const answer = await askForPushPermission();
    if (!answer) return;
    this.status = answer;
    callback(answer === 'granted');
  }

  async getDeviceNotificationsStatus(): Promise<void> {
    this.status = await getPushPermission();
  }

  getOneSignalId(): Promise<string | null> {
    return getPushId();
  }
})();
