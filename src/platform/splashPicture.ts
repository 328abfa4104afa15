import * as SplashScreen from 'expo-splash-screen';
import type { ImageRequireSource } from 'react-native';

/** The system's start picture stays until the app has something to show. */
export function keepSplashPicture(): void {
  // This fails when the system has already removed the picture.
  SplashScreen.preventAutoHideAsync().catch(() => {});
}

export function hideSplashPicture(): void {
  // This fails when the picture has already gone.
  SplashScreen.hideAsync().catch(() => {});
}

/** The logo on the splash: on phones the given file. */
export const getSplashLogo = (file: ImageRequireSource): ImageRequireSource => file;
