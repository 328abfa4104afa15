import type { OpenSource } from '#/shared/AssetsService';
import { getLocalePrefix, SoundService, voiceVolume } from '#/shared/SoundService';
import { loadSoundMaps } from '#/shared/sounds/voices';
import type { TraceSound } from './traces';

/** The group of all sounds in the tracing games. */
export const TRACE_SOUNDS = 'traceSounds';

async function findRecording(sound: TraceSound): Promise<OpenSource | undefined> {
  if ('recording' in sound) return sound.recording;
  const prefix = getLocalePrefix();
  return (await loadSoundMaps(prefix))[sound.map][`${prefix}$${sound.line}`];
}

/**
 * Says a line as soon as it's loaded. A language without a recording of it stays silent. The returned function stops
 * and releases the line.
 */
export function speak(name: string, sound: TraceSound): () => void {
  let isWanted = true;
  findRecording(sound).then(
    recording => {
      if (!recording || !isWanted) return;
      const options = { groupName: TRACE_SOUNDS, sound: recording, volume: voiceVolume(getLocalePrefix()) };
      SoundService.registerSound(name, options, async () => {
        // A voice may still be saying which game opens.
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
