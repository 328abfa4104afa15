import { NavigationBar } from 'expo-navigation-bar';
import { Platform, StatusBar } from 'react-native';

/**
 * The whole screen is the child's: on its side, the buttons of Android would lie over ours. A swipe from the edge
 * brings them back for a moment.
 */
export function hideSystemBars(): void {
  StatusBar.setHidden(true);
  if (Platform.OS === 'android') NavigationBar.setHidden(true);
}
