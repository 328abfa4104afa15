import { useEffect, useState } from 'react';
import { areSoundsWanted } from '#/core/store/selectors';
import { SoundService } from '#/shared/SoundService';
import { SOUNDS } from './petPack';

type SoundName = keyof typeof SOUNDS;

export interface RoomSounds {
  play(name: SoundName): void;
  /** Sounds on and on; one that is still loading begins as soon as it can. */
  start(name: SoundName): void;
  stop(name: SoundName): void;
}

/** The sounds of one room, in the group `tamagotchi:<room>`. They fall silent when it is left. */
export function useRoomSounds(room: string, names: readonly SoundName[]): RoomSounds {
  const [sounds] = useState(() => createRoomSounds(`tamagotchi:${room}`, names));
  useEffect(() => sounds.open(), [sounds]);
  return sounds;
}

function createRoomSounds(group: string, names: readonly SoundName[]): RoomSounds & { open(): () => void } {
  const lasting = new Set<SoundName>();

  const begin = (name: SoundName) => {
    const sound = SoundService.getSound(group, name);
    if (!sound || sound.model.isPlaying()) return;
    sound.model.setNumberOfLoops(-1);
    SoundService.playSound(group, name);
  };

  return {
    open: () => {
      SoundService.addSoundGroup(group, { volume: 0.8, status: 1 });
      for (const name of names) {
        SoundService.registerSound(name, { groupName: group, sound: SOUNDS[name] }, () => {
          if (lasting.has(name)) begin(name);
        });
      }
      return () => {
        lasting.clear();
        SoundService.stopSoundGroupAndRelease(group, true);
      };
    },
    play: name => {
      if (areSoundsWanted()) SoundService.playSound(group, name);
    },
    start: name => {
      if (!areSoundsWanted()) return;
      lasting.add(name);
      begin(name);
    },
    stop: name => {
      lasting.delete(name);
      SoundService.stopSound(group, name);
    },
  };
}
