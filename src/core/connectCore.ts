import { ignoreErrors } from '#/platform/crashReports';
import { DeviceService } from './account/DeviceService';
import { LeagueService } from './config/LeagueService';
import { TrackingService } from './config/TrackingService';
import { isCanceled } from './http/canceled';
import { setIdentityReaders } from './identity';
import { setUserListener } from './store/globalMiddleware';
import { getStoreUser } from './store/selectors';

/**
 * Tells `identity.ts` how to read the user and the device, `globalMiddleware.ts` which services follow the user,
 * and the crash reports which errors are none. The app calls this once, before the first screen.
 */
export function connectCore(): void {
  ignoreErrors(isCanceled);
  setIdentityReaders({ getUser: () => getStoreUser(), getDeviceId: () => DeviceService.getDeviceId() });
  setUserListener({
    onUser: () => {
      TrackingService.track();
    },
    onStars: LeagueService.isNewLeague,
  });
}
