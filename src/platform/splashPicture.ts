import * as SplashScreen from 'expo-splash-screen';

/** The system's start picture stays until the app has something to show. */
export function keepSplashPicture(): void {
  SplashScreen.preventAutoHideAsync().catch(() => {});
}

export function hideSplashPicture(): void {
  SplashScreen.hideAsync().catch(() => {});
}
