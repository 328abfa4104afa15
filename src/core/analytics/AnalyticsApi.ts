import { deviceInfo } from '#/platform/deviceInfo';
import { ApiClient } from '../http/ApiClient';

/** The `analyticsType` of an id that the attribution vendor has given. */
const ATTRIBUTION = 0;

export const AnalyticsApi = {
  async addDevice(deviceId: string, analyticsType = ATTRIBUTION): Promise<void> {
    const body = { deviceId, analyticsType, platform: `${deviceInfo.platform}-kids` };
    await ApiClient.post('/user/analytics/add-device', body, { saveCase: true });
  },
};
