import { NavigationBar } from 'expo-navigation-bar';
import { Platform, StatusBar } from 'react-native';

/**
 * Hides the system's bars: on a phone that lies on its side, Android's buttons would cover those of the app. A swipe
 * from the edge brings them back for a moment.
 */
export function hideSystemBars(): void {
  StatusBar.setHidden(true);
  if (Platform.OS === 'android') NavigationBar.setHidden(true);
}
