import { reloadAppAsync } from 'expo';
import { BackHandler, Platform } from 'react-native';
import { captureException } from './crashReports';

/** Ends the app, for the sake of its next start. On iOS no app can end itself: there it starts anew at once. */
export function exitApp(): void {
  if (Platform.OS === 'ios') reloadAppAsync().catch(captureException);
  else BackHandler.exitApp();
}
