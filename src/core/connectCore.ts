import { DeviceService } from './account/DeviceService';
import { LeagueService } from './config/LeagueService';
import { TrackingService } from './config/TrackingService';
import { setIdentityReaders } from './identity';
import { setUserListener } from './store/globalMiddleware';
import { getStoreUser } from './store/selectors';

/**
 * Lets records and requests know the user and the device, and the services that follow the user hear of every change.
 * The app calls it once, before it starts.
 */
export function connectCore(): void {
  setIdentityReaders({ getUser: () => getStoreUser(), getDeviceId: () => DeviceService.getDeviceId() });
  setUserListener({
    onUser: () => {
      TrackingService.track();
    },
    onStars: LeagueService.isNewLeague,
  });
}
