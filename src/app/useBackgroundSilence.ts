import { useEffect } from 'react';
import { AppState } from 'react-native';
import { SoundService } from '#/shared/SoundService';
import { ZSound } from '#/shared/ZSound';

/** Nothing is heard of an app in the background: voices end, music and lullabies wait. */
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
