import { useEffect } from 'react';
import { SoundService } from '#/shared/SoundService';
import type { Glade } from './glades';

const GROUP = 'gladeSounds';

/** The glade's own music takes the place of the app's for as long as the glade is open. */
export function useGladeMusic({ id, music }: Glade): void {
  useEffect(() => {
    const name = `glade-${id}-background`;
    SoundService.addSoundGroup(GROUP, { volume: 1, status: 1 });
    SoundService.registerSound(name, { groupName: GROUP, sound: music }, ({ model }) => {
      model.setNumberOfLoops(-1);
      SoundService.pauseBackground();
      SoundService.background = { group: GROUP, name };
      SoundService.playBackground();
    });
    return () => {
      SoundService.setBackground('cabinetSounds', 'background');
      SoundService.stopSoundGroupAndRelease(GROUP);
    };
  }, [id, music]);
}
