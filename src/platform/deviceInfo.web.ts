import { expo } from '../../app.json';

export const deviceInfo = {
  platform: 'web' as 'android' | 'ios' | 'web',
  model: 'browser',
  hardware: 'browser',
  systemName: 'web',
  systemVersion: '',
  appVersion: expo.version,
  bundleId: expo.android.package,
  isTablet: Math.min(window.innerWidth, window.innerHeight) >= 600,
};

/** The browser's first language, as "ru_RU". */
export function getSystemLocale(): string {
  return (navigator.language ?? '').replace('-', '_');
}

export async function getInstallReferrer(): Promise<string> {
  return '';
}
