import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { SETTING_TYPE, SettingsService } from '#/core/account/SettingsService';
import { getStoreUser } from '#/core/store/selectors';
import { captureException } from '#/platform/crashReports';

/**
 * The app follows a switch at once; the server hears of all of them when the parent leaves the page or the app. Gives
 * the function that notes a change.
 */
export function useSavedSwitches(): () => void {
  const isChanged = useRef(false);
  const save = useCallback(() => {
    if (!isChanged.current) return;
    isChanged.current = false;
    saveSwitches().catch(error => {
      isChanged.current = true;
      captureException(error);
    });
  }, []);

  useFocusEffect(useCallback(() => save, [save]));
  useEffect(() => {
    const listener = AppState.addEventListener('change', state => {
      if (state !== 'active') save();
    });
    return () => listener.remove();
  }, [save]);

  return () => {
    isChanged.current = true;
  };
}

async function saveSwitches(): Promise<void> {
  const user = getStoreUser();
  if (!user) return;
  const settings = {
    settingsType: SETTING_TYPE.ACCOUNT_SETTINGS,
    audio: user.audio,
    targetLessons: user.targetLessons,
    withProblemsTextsApp: user.withProblemsTextsApp,
    webAutoAnswerEnabled: user.withAutoAnswer(),
  };
  await SettingsService.saveSettings(settings, { outlivesScreen: true, isKept: true });
}
