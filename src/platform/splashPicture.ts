import * as SplashScreen from 'expo-splash-screen';
import type { ImageRequireSource } from 'react-native';

/** The system's start picture stays until the app has something to show. */
export function keepSplashPicture(): void {
  // Too late: the system has taken it away already.
  SplashScreen.preventAutoHideAsync().catch(() => {});
}

export function hideSplashPicture(): void {
  // It has gone already.
  SplashScreen.hideAsync().catch(() => {});
}

/** The system draws a picture of its own; the splash has the app's. */
export const getSplashLogo = (file: ImageRequireSource): ImageRequireSource => file;
