import { useEffect } from 'react';
import { areSoundsWanted } from '#/core/store/selectors';
import type { OpenSource } from '#/shared/AssetsService';
import { getLocalePrefix, SoundService, voiceVolume } from '#/shared/SoundService';
import { loadSoundMaps } from '#/shared/sounds/voices';
import type { TraceSound } from './traces';

const GROUP = 'traceSounds';
const STROKE = 'trace:trace';

/** The sounds of tracing and spelling have a place of their own while such a game is open. Gives the stroke's sound. */
export function useTraceSounds(): { play(): void; stop(): void } {
  useEffect(() => {
    SoundService.addSoundGroup(GROUP, { volume: 1, status: 1 });
    SoundService.registerSound(STROKE, { groupName: GROUP, sound: require('./sounds/traces/1@opt.mp3') });
    return () => SoundService.stopSoundGroupAndRelease(GROUP, true);
  }, []);
  return STROKE_SOUND;
}

const STROKE_SOUND = {
  play: () => {
    if (areSoundsWanted() && !SoundService.isSoundPlaying(GROUP, STROKE)) SoundService.playSound(GROUP, STROKE);
  },
  stop: () => SoundService.stopSound(GROUP, STROKE),
};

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
      const options = { groupName: GROUP, sound: recording, volume: voiceVolume(getLocalePrefix()) };
      SoundService.registerSound(name, options, async () => {
        // The game may still be saying what it is.
        await SoundService.waitForLine();
        if (isWanted) SoundService.playSound(GROUP, name);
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
