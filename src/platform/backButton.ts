import { BackHandler } from 'react-native';

/**
 * Android's back button first closes what lies over the screen. If there is nothing to close, `closeTopmost` answers
 * false. Android then asks the listener that was added before this one: the navigation container, which goes back.
 */
export function onBackButton(closeTopmost: () => boolean, _goBack: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', closeTopmost);
  return () => subscription.remove();
}

/** Only browsers need this: the back button of a phone is heard wherever the focus is. */
export function takeKeys(): void {}
