/** Push notifications of this installation. */
class PushNotifications {
  /** As the system's permission check gives it: "granted", "denied", "blocked". */
  status = 'denied';

  async init(): Promise<void> {}

  async sync(): Promise<void> {}

  registerUserForPushNotifications(_callback: (isAllowed: boolean) => void): void {}

  async getDeviceNotificationsStatus(): Promise<void> {}

  async getOneSignalId(): Promise<string | undefined> {
    return undefined;
  }
}

export const OneSignal = new PushNotifications();
