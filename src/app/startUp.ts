import { I18nManager, LogBox } from 'react-native';
import { AnalyticsService } from '#/core/analytics/AnalyticsService';
import { PRODUCTION_API_URL } from '#/core/config/editions';
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';
import { ModalService } from '#/core/modals/ModalService';
import { captureException } from '#/platform/crashReports';
import { answerMissedPresses } from '#/platform/missedPresses';
import { keepSplashPicture } from '#/platform/splashPicture';
import { onUncaughtError } from '#/platform/uncaughtErrors';
import { AppsFlyerService } from '#/shell/AppsFlyerService';
import { handOver } from './handOver';
import { MODAL_REGISTRY } from './modalRegistry';

/** What happens once in the life of the process, before the first screen. */
export function startUp(): void {
  keepSplashPicture();
  answerMissedPresses();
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
