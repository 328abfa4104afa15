import { BackHandler } from 'react-native';

/**
 * The back button of Android first closes what lies over the screen. Where there is nothing, the navigation container
 * goes back by itself: it has listened longer, and the latest is asked first.
 */
export function onBackButton(closeTopmost: () => boolean, _goBack: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', closeTopmost);
  return () => subscription.remove();
}

/** The back button is heard wherever the focus is. */
export function takeKeys(): void {}
