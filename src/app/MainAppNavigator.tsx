import { useEffect } from 'react';
import { useAnimationGifs } from '#/core/collections/useAnimationGifs';
import { ModalService } from '#/core/modals/ModalService';
import { useAppSelector } from '#/core/store/appStore';
import { AppStack } from './AppStack';
import { handOverChildParts } from './childParts';
import { MainStackScreen } from './MainStackScreen';
import { type AppRoutes, OUTER_ROUTES } from './routes';
import { startChildSession } from './startChildSession';

handOverChildParts();

const ROUTES: AppRoutes = { Main: { component: MainStackScreen }, ...OUTER_ROUTES };

/** The app of a signed-in child. */
export function MainAppNavigator() {
  const updateScreen = useAppSelector(state => state.global.appConfig?.versions?.updateScreen);
  const suggestedVersion = useAppSelector(state => state.global.appConfig?.versions?.suggestedVersion);

  useAnimationGifs();
  useEffect(startChildSession, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked again whenever the server suggests something else
  useEffect(() => {
    ModalService.tryToActivateModal('SoftUpdateModal');
  }, [updateScreen, suggestedVersion]);

  return <AppStack routes={ROUTES} orientationLock="landscape" />;
}
