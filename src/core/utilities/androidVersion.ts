import { Platform } from 'react-native';

const apiLevel = Platform.OS === 'android' ? Number(Platform.Version) : null;

/** From this version on Android asks the person before it lets an app notify. */
export const ANDROID_33_PLUS = apiLevel !== null && apiLevel >= 33;
export const ANDROID_33_MINUS = apiLevel !== null && apiLevel < 33;
