import { useEffect } from 'react';
import { useAppSelector } from '#/core/store/appStore';
import { getStoreUser } from '#/core/store/selectors';
import { LeftDrawings } from '#/modules/cabinet-art/LeftDrawings';
import { TimeZoneService } from '#/shell/TimeZoneService';
import { AppStack } from './AppStack';
import { preloadScreens } from './preloadScreens';
import { MAIN_ROUTES } from './routes';

export function MainStackScreen() {
  const timezone = useAppSelector(state => getStoreUser(state)?.timezone);
  useEffect(() => TimeZoneService.setTimeZone(timezone), [timezone]);
  useEffect(preloadScreens, []);

  return (
    <>
      <AppStack routes={MAIN_ROUTES} orientationLock="landscape" />
      <LeftDrawings />
    </>
  );
}
