import * as ScreenOrientation from 'expo-screen-orientation';
import { Dimensions } from 'react-native';

export type Orientation = 'landscape' | 'portrait';

const LOCKS = {
  landscape: ScreenOrientation.OrientationLock.LANDSCAPE,
  portrait: ScreenOrientation.OrientationLock.PORTRAIT_UP,
};

// A device that refuses to turn keeps its orientation; the screens fit either.
const ignore = () => {};

export function lockOrientation(orientation: Orientation): void {
  ScreenOrientation.lockAsync(LOCKS[orientation]).catch(ignore);
}

export function unlockOrientation(): void {
  ScreenOrientation.unlockAsync().catch(ignore);
}

export function getOrientation(): Orientation {
  const { width, height } = Dimensions.get('window');
  return width > height ? 'landscape' : 'portrait';
}

export function onOrientationChange(listener: (orientation: Orientation) => void): () => void {
  let last = getOrientation();
  const subscription = Dimensions.addEventListener('change', () => {
    const now = getOrientation();
    if (now !== last) listener(now);
    last = now;
  });
  return () => subscription.remove();
}
