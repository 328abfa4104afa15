import { LeagueService } from './config/LeagueService';
import { TrackingService } from './config/TrackingService';
import { setUserListener } from './store/globalMiddleware';

/** Lets the services that follow the user hear of every change. The app calls it once, before it starts. */
export function connectCore(): void {
  setUserListener({
    onUser: () => {
      TrackingService.track();
    },
    onStars: LeagueService.isNewLeague,
  });
}
