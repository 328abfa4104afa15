import { useIsFocused } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

function subscribe(listener: () => void): () => void {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}

/** False while another screen lies over this one, or the app is in the background. */
export function useIsSeen(): boolean {
  const isOpen = useSyncExternalStore(subscribe, () => AppState.currentState !== 'background');
  return useIsFocused() && isOpen;
}
