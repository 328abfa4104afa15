import { Storage } from '#/core/storage/Storage';
import { appStore } from '#/core/store/appStore';
import { setDeviceId } from '#/core/store/authActions';
import { randomUuid } from '#/platform/randomUuid';

const DEVICE_ID_STORAGE_KEY = 'deviceId';

/** The installation's own id. */
export const DeviceService = new (class DeviceService {
  /** The look-up that is running. Calls at the same time share it, or a first start would make two ids. */
  private promise: Promise<string> | undefined;

  async getDeviceId(): Promise<string> {
    const { deviceId } = appStore.getState().auth;
    if (deviceId && !this.promise) return deviceId;
    this.promise ??= this.lookUp().finally(() => {
      this.promise = undefined;
    });
    return this.promise;
  }

  private async lookUp(): Promise<string> {
    const stored = await Storage.getItem<string>(DEVICE_ID_STORAGE_KEY);
    const deviceId = stored ?? randomUuid();
    // A device that can't remember its id gets another at the next start.
    if (!stored) Storage.setItem(DEVICE_ID_STORAGE_KEY, deviceId).catch(() => {});
    appStore.dispatch(setDeviceId(deviceId));
    return deviceId;
  }
})();
