import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { ErrorBoundary } from 'react-error-boundary';
import { ActivityService } from '#/core/analytics/ActivityService';
import { Analytics } from '#/core/analytics/Analytics';
import { deviceEvents } from '#/core/deviceEvents';
import { ApiClient } from '#/core/http/ApiClient';
import { ModalService } from '#/core/modals/ModalService';
import type { ActiveModal } from '#/core/modals/modals';
import { NavigationService } from '#/core/navigation/NavigationService';
import { offlineCopies } from '#/core/storage/offlineCopies';
import { appStore, useAppSelector } from '#/core/store/appStore';
import { useExperiment } from '#/core/store/selectors';
import { captureException } from '#/platform/crashReports';
import { lockOrientation } from '#/platform/orientation';
import { followOtherTabs } from '#/platform/otherTabs';
import { hideSystemBars } from '#/platform/systemBars';
import { LoadFailedView } from '#/shared/LoadFailedView';
import { RootContext } from '#/shell/RootContext';
import { useCloseOnBack } from '#/shell/useCloseOnBack';
import { ConnectionBanner } from './ConnectionBanner';
import { lazyScreen } from './lazyScreen';
import { RootStack } from './RootStack';
import { useAppPeriods } from './useAppPeriods';
import { useBackButton } from './useBackButton';
import { useIncomingLinks } from './useIncomingLinks';

const DeveloperTime = lazyScreen(
  () => import('./developer/DeveloperTime').then(m => m.DeveloperTime),
  () => null,
);

/**
 * Lets the back button close a modal that doesn't use it itself, also while the modal's code is loading. It is mounted
 * before the modal, so that a modal's own `useCloseOnBack` comes first.
 */
function ModalBack({ close }: { close: () => void }) {
  useCloseOnBack(close);
  return null;
}

function ModalHost({ modal }: { modal: ActiveModal }) {
  const { component: Modal } = modal;
  const close = () => {
    // A second call must not close the next modal, which shows as soon as this one has closed.
    if (appStore.getState().global.activeModal === modal) ModalService.closeModal();
  };
  const leaveBroken = (error: unknown) => {
    captureException(error);
    close();
  };
  return (
    <ErrorBoundary fallback={null} onError={leaveBroken}>
      <ModalBack close={close} />
      <Modal onClose={close} />
    </ErrorBoundary>
  );
}

/** The session now belongs to another child. The app starts again with that child, as the present one can't play on. */
function turnToNewChild(): void {
  offlineCopies.forgetPersonal().catch(captureException);
  deviceEvents.emit('app:reset', undefined);
}

/** Holds the navigation container, the open modal over it, and the overlays. */
export function Root() {
  const container = useNavigationContainerRef();
  const [remountKey, setRemountKey] = useState(0);
  const lastScreen = useRef('Splash');
  const isDeveloperMode = useExperiment('developerMode');
  const activeModal = useAppSelector(state => state.global.activeModal);

  const reset = () => setRemountKey(key => key + 1);
  useEffect(() => deviceEvents.subscribe('app:reset', () => setRemountKey(key => key + 1)), []);
  useEffect(() => followOtherTabs('child', turnToNewChild), []);
  useEffect(() => ApiClient.subscribe('turned', turnToNewChild), []);
  useEffect(() => NavigationService.setTopLevelNavigator(container), [container]);
  useAppPeriods(lastScreen, remountKey, reset);
  useIncomingLinks();
  useBackButton();
  useEffect(hideSystemBars, []);

  const handleStateChange = () => {
    const { orientationLock, idleType } = NavigationService.getCurrentOptions() ?? {};
    if (orientationLock) lockOrientation(orientationLock);
    ActivityService.setActivityType(idleType);

    const screen = NavigationService.getCurrentRoute()?.name;
    if (!screen || screen === lastScreen.current) return;
    lastScreen.current = screen;
    Analytics.logScreenView(screen);
  };

  return (
    <RootContext.Provider value={{ reset }}>
      <NavigationContainer ref={container} onStateChange={handleStateChange} documentTitle={{ enabled: false }}>
        <ErrorBoundary
          resetKeys={[remountKey]}
          onError={captureException}
          fallbackRender={() => <LoadFailedView onRetry={() => NavigationService.resetRoot()} />}
        >
          <RootStack key={remountKey} />
        </ErrorBoundary>
        {activeModal ? <ModalHost key={activeModal.number} modal={activeModal} /> : null}
      </NavigationContainer>
      <ConnectionBanner />
      {isDeveloperMode ? <DeveloperTime /> : null}
    </RootContext.Provider>
  );
}
