import { isVersionAtLeast } from '#/core/config/isVersionAtLeast';
import { NavigationService } from '#/core/navigation/NavigationService';
import { appStore } from '#/core/store/appStore';
import { deviceInfo } from '#/platform/deviceInfo';

/** Whether to suggest a newer version. If that is another region's app, the screen `ChangeRegion` opens instead. */
export const SoftUpdateManager = new (class SoftUpdateManager {
  isAllowToShowModal(): boolean {
    const versions = appStore.getState().global.appConfig?.versions;
    const isNewer = !isVersionAtLeast(deviceInfo.appVersion, versions?.suggestedVersion ?? '0.0.0');
    if (isNewer && versions?.updateScreen === 'change-region') {
      setTimeout(() => NavigationService.navigate('ChangeRegion'), 0);
      return false;
    }
    return isNewer;
  }
})();
