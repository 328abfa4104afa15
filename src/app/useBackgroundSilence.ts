import { useEffect } from 'react';
import { AppState } from 'react-native';
import { SoundService } from '#/shared/SoundService';
import { ZSound } from '#/shared/ZSound';

/** Silences the app in the background. Voices end; music and lullabies go on when the app comes back. */
export function useBackgroundSilence(): void {
  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'background') {
        SoundService.pauseBackground();
        ZSound.rest();
      }
      if (state === 'active') {
        ZSound.goOn();
        SoundService.playBackground();
      }
    });
    return () => subscription.remove();
  }, []);
}
