import { useEffect, useRef } from 'react';
import { SETTING_TYPE, SettingsService } from '#/core/account/SettingsService';
import type { User } from '#/core/account/User';
import { appStore, useAppSelector } from '#/core/store/appStore';
import { getStoreUser } from '#/core/store/selectors';
import { updateUser } from '#/core/store/updateUser';
import { useSavedOnLeaving } from '#/shared/hooks/useSavedOnLeaving';

interface Switch {
  isOn(user: User): boolean;
  turn(user: User, isOn: boolean): Partial<User>;
}

/** Where each switch stands in the profile. */
export const SWITCHES = {
  voice_over: {
    isOn: ({ audio }) => audio.autoplay,
    turn: ({ audio }, isOn) => ({ audio: { ...audio, autoplay: isOn } }),
  },
  task_text: {
    isOn: user => user.withProblemsTextsApp,
    turn: (_user, isOn) => ({ withProblemsTextsApp: isOn }),
  },
  music: {
    isOn: ({ audio }) => audio.appMusic,
    turn: ({ audio }, isOn) => ({ audio: { ...audio, appMusic: isOn } }),
  },
  answer_confirm: {
    isOn: user => !user.withAutoAnswer(),
    turn: (_user, isOn) => ({ webAutoAnswerEnabled: !isOn }),
  },
} as const satisfies Record<string, Switch>;

export type SwitchName = keyof typeof SWITCHES;

/** The app follows a switch at once; the server hears of all of them together. Gives the function that moves one. */
export function useSavedSwitches(): (name: SwitchName, isOn: boolean) => void {
  const saveLater = useSavedOnLeaving();
  const user = useAppSelector(getStoreUser);
  const moved = useRef(new Map<SwitchName, boolean>());

  // A profile that is loaded before they are saved doesn't know them yet.
  useEffect(() => {
    if (user) for (const [name, isOn] of moved.current) turn(name, isOn);
  }, [user]);

  return (name, isOn) => {
    moved.current.set(name, isOn);
    turn(name, isOn);
    saveLater(async () => {
      const sent = [...moved.current];
      await saveSwitches();
      for (const [known, wasOn] of sent) if (moved.current.get(known) === wasOn) moved.current.delete(known);
    });
  };
}

function turn(name: SwitchName, isOn: boolean): void {
  const user = getStoreUser();
  if (user && SWITCHES[name].isOn(user) !== isOn) appStore.dispatch(updateUser(SWITCHES[name].turn(user, isOn)));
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
