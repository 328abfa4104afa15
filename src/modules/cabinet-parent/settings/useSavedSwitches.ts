import { SETTING_TYPE, SettingsService } from '#/core/account/SettingsService';
import { getStoreUser } from '#/core/store/selectors';
import { useSavedOnLeaving } from '#/shared/hooks/useSavedOnLeaving';

/** The app follows a switch at once; the server hears of all of them together. Gives the function that notes a change. */
export function useSavedSwitches(): () => void {
  const saveLater = useSavedOnLeaving();
  return () => saveLater(saveSwitches);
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
  await SettingsService.saveSettings(settings, { outlivesScreen: true, outlivesPage: true, isKept: true });
}
