import { reloadAppAsync } from 'expo';
import { BackHandler, Platform } from 'react-native';
import { captureException } from './crashReports';

/** Ends the app, so that it takes up a new language's font at its next start. On iOS it starts anew at once. */
export function exitApp(): void {
  if (Platform.OS === 'ios') reloadAppAsync().catch(captureException);
  else BackHandler.exitApp();
}
