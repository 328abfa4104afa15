import { useEffect } from 'react';
import { AppState } from 'react-native';
import { SoundService } from '#/shared/SoundService';

/** Music rests while the app is in the background; the mentor stops talking. */
export function useBackgroundSilence(): void {
  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'background') {
        SoundService.pauseBackground();
        SoundService.stopSoundGroup('mentorSounds');
      }
      if (state === 'active') SoundService.playBackground();
    });
    return () => subscription.remove();
  }, []);
}
