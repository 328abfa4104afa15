import { useAppSelector } from '#/core/store/appStore';
import { ChangeRegion } from './ChangeRegion';
import { UpdateScreen } from './UpdateScreen';

/** The only screen of an app that the server no longer serves. */
export function Index() {
  const updateScreen = useAppSelector(state => state.global.appConfig?.versions?.updateScreen);
  return updateScreen === 'change-region' ? <ChangeRegion forceUpdate /> : <UpdateScreen />;
}
