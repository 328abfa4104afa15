import { Choices } from '#/core/account/Choices';
import { type RecordName, SETTINGS } from '#/core/account/settings';
import { ActivityService } from '#/core/analytics/ActivityService';
import { deviceEvents } from '#/core/deviceEvents';
import { ApiClient } from '#/core/http/ApiClient';
import { queryClient } from '#/core/http/queryClient';
import { webSocketClient } from '#/core/http/webSocketClient';
import { appStore } from '#/core/store/appStore';
import { loadAnalyticsPreferences, loadUser } from '#/core/store/authThunks';
import { loadAppConfig } from '#/core/store/globalThunks';
import { getStoreUser } from '#/core/store/selectors';
import { OFFER_KEY } from '#/core/training/bans';
import { captureException } from '#/platform/crashReports';
import { followOtherTabs, tellOtherTabs } from '#/platform/otherTabs';
import { SoundService } from '#/shared/SoundService';

/** Loads from the server what a family can choose, by the record that holds it. */
const RELOAD: Record<RecordName, () => Promise<unknown>> = {
  profile: () => appStore.dispatch(loadUser()),
  limit: async () => {
    const user = getStoreUser();
    // The answer to this report tells at once whether the child may play on.
    await Promise.all([
      user && appStore.dispatch(loadAnalyticsPreferences(user.userId)),
      ActivityService.sendActivity(),
    ]);
  },
  bans: async () => deviceEvents.emit('refresh-course', undefined),
};

function reload(records: RecordName[]): void {
  for (const record of new Set(records)) RELOAD[record]().catch(captureException);
}

/** Sends what was chosen on this device, and loads what was chosen on other devices and in other tabs. */
export function followFamily(): () => void {
  // On the same message `UserService.watch` loads the profile and the course.
  webSocketClient.listen('zendry_by.profileUpdated', () => reload(['limit']));
  const ends = [
    ApiClient.subscribe('answered', () => Choices.send()),
    // The server has taken or refused these choices. It may hold a later one of another device, so it is asked again.
    Choices.subscribe('answered', names => {
      const hasNewAge = names.includes('age');
      // The server reads the age from the access token, and chooses content and experiments by it.
      if (hasNewAge) ApiClient.resetAccessToken();
      reload(names.map(name => SETTINGS[name].record));
      if (hasNewAge) appStore.dispatch(loadAppConfig()).catch(captureException);
      tellOtherTabs('choice');
    }),
    followOtherTabs('choice', () => reload(['profile', 'limit', 'bans'])),
    // Loads the categories and the parents' programme anew even when no screen shows them: without a network they will
    // show what was loaded last.
    deviceEvents.subscribe('refresh-course', () =>
      queryClient.invalidateQueries({ queryKey: [OFFER_KEY], refetchType: 'all' }),
    ),
    followMusic(),
  ];
  Choices.send();
  return () => {
    for (const end of ends) end();
  };
}

/** Plays or pauses the music when its switch is moved, on this device or another one. */
function followMusic(): () => void {
  let wasOn: boolean | undefined;
  const follow = () => {
    const isOn = appStore.getState().auth.user?.audio.appMusic;
    if (isOn === undefined || isOn === wasOn) return;
    wasOn = isOn;
    if (isOn) SoundService.playBackground();
    else SoundService.pauseBackground();
  };
  follow();
  return appStore.subscribe(follow);
}
