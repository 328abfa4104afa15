import * as SplashScreen from 'expo-splash-screen';
import type { ImageRequireSource } from 'react-native';

/** The system's start picture stays until the app has something to show. */
export function keepSplashPicture(): void {
  SplashScreen.preventAutoHideAsync().catch(() => {});
}

export function hideSplashPicture(): void {
  SplashScreen.hideAsync().catch(() => {});
}

/** The system draws a picture of its own; the splash has the app's. */
export const getSplashLogo = (file: ImageRequireSource): ImageRequireSource => file;
