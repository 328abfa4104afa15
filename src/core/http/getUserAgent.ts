import { isCnApp, isRuApp } from '#/core/config/editions';
import { deviceInfo } from '#/platform/deviceInfo';

/** Tells the server which app on which device asks. */
export function getUserAgent(): string {
  const { isTablet, hardware, platform, systemVersion, appVersion } = deviceInfo;
  const system = platform === 'ios' ? 'iOS' : 'Android';
  const edition = (isRuApp && 'ZendryRu') || (isCnApp && 'ZendryCn') || 'Zendry';
  return `${isTablet ? 'tablet' : 'phone'}(${hardware}) ${system} ${systemVersion} ${edition} tl1/${appVersion}`;
}
