import { useEffect } from 'react';
import { useComponentSound } from '#/shared/games/useComponentSound';
import { type Instrument, SOUNDS } from './musicPack';

/** Loads an instrument; the returned function strikes a key, also one that still rings. */
export function useNotes(instrument: Instrument): (key: string) => void {
  const { registerSounds, getSound } = useComponentSound<string>(SOUNDS[instrument], { volume: 0.8 });
  useEffect(registerSounds, [registerSounds]);

  // Played directly, not by `SoundService.playSound`: that would tell the whole app of each note before it is heard.
  return key => getSound(key)?.play();
}
