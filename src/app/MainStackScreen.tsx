import { useEffect } from 'react';
import { getStoreUser } from '#/core/store/selectors';
import { TimeZoneService } from '#/shell/TimeZoneService';
import { AppStack } from './AppStack';
import { preloadScreens } from './preloadScreens';
import { MAIN_ROUTES } from './routes';

export function MainStackScreen() {
  useEffect(() => TimeZoneService.setTimeZone(getStoreUser()?.timezone), []);
  useEffect(preloadScreens, []);

  return <AppStack routes={MAIN_ROUTES} orientationLock="landscape" />;
}
