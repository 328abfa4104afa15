import { useEffect } from 'react';
import { SoundService } from '#/shared/SoundService';
import { type Instrument, SOUNDS } from './musicPack';

/** Loads an instrument; the returned function strikes a key, also one that still rings. */
export function useNotes(instrument: Instrument): (key: string) => void {
  useEffect(() => {
    SoundService.addSoundGroup(instrument, { volume: 0.8, status: 1 });
    for (const [name, sound] of Object.entries(SOUNDS[instrument])) {
      SoundService.registerSound(name, { groupName: instrument, sound });
    }
    return () => SoundService.stopSoundGroupAndRelease(instrument);
  }, [instrument]);

  // Not by way of the service's books: the whole app would be told of each note before it is heard.
  return key => SoundService.getSound(instrument, key)?.model.play();
}
