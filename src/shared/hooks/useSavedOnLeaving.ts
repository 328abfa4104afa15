import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { captureException } from '#/platform/crashReports';

type Save = () => Promise<void>;

/** Saves what was changed on a page once somebody leaves it or the app. Gives the function that takes the latest change. */
export function useSavedOnLeaving(): (save: Save) => void {
  const waiting = useRef<Save>(undefined);
  const saveNow = useCallback(() => {
    const save = waiting.current;
    waiting.current = undefined;
    save?.().catch(error => {
      waiting.current ??= save;
      captureException(error);
    });
  }, []);

  useFocusEffect(useCallback(() => saveNow, [saveNow]));
  useEffect(() => {
    const listener = AppState.addEventListener('change', state => {
      if (state !== 'active') saveNow();
    });
    return () => listener.remove();
  }, [saveNow]);

  return save => {
    waiting.current = save;
  };
}
