import { I18nManager, LogBox } from 'react-native';
import { PRODUCTION_API_URL } from '#/core/config/editions';
import { captureException } from '#/platform/crashReports';
import { keepSplashPicture } from '#/platform/splashPicture';
import { onUncaughtError } from '#/platform/uncaughtErrors';
import { AnalyticsService } from '../AnalyticsService';
import { AppsFlyerService } from '../AppsFlyerService';
import { ModalService } from '../ModalService';
import { NetInfoWatcher } from '../NetInfoWatcher';
import { handOver } from './handOver';
import { MODAL_REGISTRY } from './modalRegistry';

/** What happens once in the life of the process, before the first screen. */
export function startUp(): void {
  keepSplashPicture();
  onUncaughtError(captureException);
  handOver();
  ModalService.setRegistry(MODAL_REGISTRY);
  NetInfoWatcher.start(`${PRODUCTION_API_URL}/server-time.php`);
  NetInfoWatcher.subscribe('reachable', () => AnalyticsService.processQueue());
  I18nManager.allowRTL(false);
  // Route parameters carry whole records, such as a video.
  LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);
  AppsFlyerService.init();
}
