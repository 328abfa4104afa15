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

/** Asks the server what holds. */
const RELOAD: Record<RecordName, () => Promise<unknown>> = {
  profile: () => appStore.dispatch(loadUser()),
  limit: async () => {
    const user = getStoreUser();
    // The answer tells at once whether the child may play on.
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

/** What was chosen on this device goes out whenever there is a way. What was chosen on others holds here, too. */
export function followFamily(): () => void {
  // The profile and the lists come by `UserService.watch`.
  webSocketClient.listen('zendry_by.profileUpdated', () => reload(['limit']));
  const ends = [
    ApiClient.subscribe('answered', () => Choices.send()),
    // Another device may have chosen later.
    Choices.subscribe('answered', names => {
      const hasNewAge = names.includes('age');
      // The server reads the age from the token, and describes its content and experiments by it.
      if (hasNewAge) ApiClient.resetAccessToken();
      reload(names.map(name => SETTINGS[name].record));
      if (hasNewAge) appStore.dispatch(loadAppConfig()).catch(captureException);
      tellOtherTabs('choice');
    }),
    followOtherTabs('choice', () => reload(['profile', 'limit', 'bans'])),
    // Without a network they show as they were read last: that is done now, whether a screen shows them or not.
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

/** It is switched in the settings of any device. */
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
