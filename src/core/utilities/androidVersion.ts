import { Platform } from 'react-native';

const apiLevel = Platform.OS === 'android' ? Number(Platform.Version) : null;

/** From version 33 of its API on, Android asks the person whether an app may show notifications. */
export const ANDROID_33_PLUS = apiLevel !== null && apiLevel >= 33;
export const ANDROID_33_MINUS = apiLevel !== null && apiLevel < 33;
