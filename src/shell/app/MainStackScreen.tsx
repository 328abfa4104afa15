import { useEffect } from 'react';
import { getStoreUser } from '#/core/store/selectors';
import { TimeZoneService } from '../TimeZoneService';
import { AppStack } from './AppStack';
import { MAIN_ROUTES, TrainingScreen } from './routes';

/** The track draws itself first. */
const QUIET_TIME = 1500;

export function MainStackScreen() {
  useEffect(() => TimeZoneService.setTimeZone(getStoreUser()?.timezone), []);

  // A pressed card must not wait for the code behind it.
  useEffect(() => {
    const timer = setTimeout(TrainingScreen.preload, QUIET_TIME);
    return () => clearTimeout(timer);
  }, []);

  return <AppStack routes={MAIN_ROUTES} orientationLock="landscape" />;
}
