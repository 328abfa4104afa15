import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';

export const deviceInfo = {
  platform: Platform.OS as 'android' | 'ios' | 'web',
  model: Device.modelName ?? '',
  /** Apple's own name of the model, such as "iPhone7,2"; elsewhere the model. */
  hardware: (Device.modelId as string | null) ?? Device.modelName ?? '',
  systemName: Device.osName ?? '',
  systemVersion: Device.osVersion ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  bundleId: Application.applicationId ?? '',
  isTablet: Device.deviceType === Device.DeviceType.TABLET,
};

/** The locale the device is set to, as "ru_RU". */
export function getSystemLocale(): string {
  return getLocales()[0]?.languageTag.replace('-', '_') ?? '';
}

/** The text that the store passed on when it installed the app; empty when there is none. */
export async function getInstallReferrer(): Promise<string> {
  return Platform.OS === 'android' ? Application.getInstallReferrerAsync() : '';
}
