import type { OpenSource } from '#/shared/AssetsService';
import { getLocalePrefix, SoundService, voiceVolume } from '#/shared/SoundService';
import { loadSoundMaps } from '#/shared/sounds/voices';
import type { TraceSound } from './traces';

/** The sounds of tracing have a place of their own while the game is open. */
export const TRACE_SOUNDS = 'traceSounds';

async function findRecording(sound: TraceSound): Promise<OpenSource | undefined> {
  if ('recording' in sound) return sound.recording;
  const prefix = getLocalePrefix();
  return (await loadSoundMaps(prefix))[sound.map][`${prefix}$${sound.line}`];
}

/** Says a line as soon as it is there; a language may lack it. The returned function silences it and lets it go. */
export function speak(name: string, sound: TraceSound): () => void {
  let isWanted = true;
  findRecording(sound).then(
    recording => {
      if (!recording || !isWanted) return;
      const options = { groupName: TRACE_SOUNDS, sound: recording, volume: voiceVolume(getLocalePrefix()) };
      SoundService.registerSound(name, options, async () => {
        // The game may still be saying what it is.
        await SoundService.waitForLine();
        if (isWanted) SoundService.playSound(TRACE_SOUNDS, name);
      });
    },
    // The game goes on without words.
    () => {},
  );
  return () => {
    isWanted = false;
    SoundService.releaseSounds([name]);
  };
}
