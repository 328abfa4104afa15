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

/** Closes modals that leave the back button to others, also while their code is on its way. It lies below the modal. */
function ModalBack({ close }: { close: () => void }) {
  useCloseOnBack(close);
  return null;
}

function ModalHost({ modal }: { modal: ActiveModal }) {
  const { component: Modal } = modal;
  const close = () => {
    // However often it is told to, it closes only itself, never the one that waited behind it.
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

/** The session has turned to another child, whom the app shows then: the one on the screen can't play on in it. */
function turnToNewChild(): void {
  offlineCopies.forgetPersonal().catch(captureException);
  deviceEvents.emit('app:reset', undefined);
}

/** Holds the one navigation container, and over it the modal of the moment and the overlays. */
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
