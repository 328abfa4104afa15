/*
 * Sets up navigation for the whole app and reacts to each change of it. `NavigationService`
 * receives the container, and `handleStateChange` then asks that service for the current screen
 * and its options. A reset, from the context or from the `app:reset` event, raises a key that
 * builds the stack anew while the container stays.
 */
import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { deviceEvents } from '#/core/deviceEvents';
import { useAppSelector } from '#/core/store/appStore';
import { useExperiment } from '#/core/store/selectors';
import { lockOrientation } from '#/platform/orientation';
import { ActivityService } from '../ActivityService';
import { Analytics } from '../Analytics';
import { ModalService } from '../ModalService';
import { NavigationService } from '../NavigationService';
import { RootContext } from '../RootContext';
import { ConnectionBanner } from './ConnectionBanner';
import { lazyScreen } from './lazyScreen';
import { RootStack } from './RootStack';
import { useAppPeriods } from './useAppPeriods';
import { useIncomingLinks } from './useIncomingLinks';

const DeveloperTime = lazyScreen(
  () => import('./developer/DeveloperTime').then(m => m.DeveloperTime),
  () => null,
);

/** Holds the one navigation container, and over it the modal of the moment and the overlays. */
export function Root() {
  const container = useNavigationContainerRef();
  const [remountKey, setRemountKey] = useState(0);
  // A ref, since a new screen name needs no new drawing. Starting at "Splash" keeps that screen
  // from being logged as a change.
  const lastScreen = useRef('Splash');
  const isDeveloperMode = useExperiment('developerMode');
  const activeModal = useAppSelector(state => state.global.activeModal);

  const reset = () => setRemountKey(key => key + 1);
  // The effect runs once, so the key is counted up from its current value and not from the one of
  // the first drawing.
  useEffect(() => deviceEvents.subscribe('app:reset', () => setRemountKey(key => key + 1)), []);
  useEffect(() => NavigationService.setTopLevelNavigator(container), [container]);
  useAppPeriods(lastScreen, remountKey, reset);
  useIncomingLinks();

  const handleStateChange = () => {
    const { orientationLock, idleType } = NavigationService.getCurrentOptions() ?? {};
    // A screen without a lock keeps the orientation it was opened in.
    if (orientationLock) lockOrientation(orientationLock);
    ActivityService.setActivityType(idleType);

    const screen = NavigationService.getCurrentRoute()?.name;
    // The state also changes when only parameters do; the same name twice in a row is logged once.
    if (!screen || screen === lastScreen.current) return;
    lastScreen.current = screen;
    Analytics.logScreenView(screen);
  };

  // JSX takes a name for a component only if it starts with a capital letter or has a dot in it.
  const ActiveModal = activeModal?.component;
  return (
    <RootContext.Provider value={{ reset }}>
      <NavigationContainer ref={container} onStateChange={handleStateChange} documentTitle={{ enabled: false }}>
        <RootStack key={remountKey} />
        {ActiveModal ? <ActiveModal onClose={() => ModalService.closeModal()} /> : null}
      </NavigationContainer>
      <ConnectionBanner />
      {isDeveloperMode ? <DeveloperTime /> : null}
    </RootContext.Provider>
  );
}
