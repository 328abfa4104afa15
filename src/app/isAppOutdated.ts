import { isVersionAtLeast } from '#/core/config/isVersionAtLeast';
import { deviceInfo } from '#/platform/deviceInfo';
import type { AppConfigRecord } from '#contract/appConfig';

/** The server no longer serves this version. */
export function isAppOutdated(versions: AppConfigRecord['versions'] | undefined): boolean {
  return !isVersionAtLeast(deviceInfo.appVersion, versions?.minVersion ?? '0.0.0');
}
