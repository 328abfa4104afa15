import { useEffect, useId, useMemo } from 'react';
import { areSoundsWanted } from '#/core/store/selectors';
import type { AnySource } from '#/shared/getSource';
import { SoundService } from '#/shared/SoundService';
import type { ZSound } from '#/shared/ZSound';

interface ComponentSounds<Name extends string> {
  registerSounds(): void;
  /** `onEnd` comes when the sound is over; at once when it isn't loaded or the user wants no sounds. */
  playSound(name: Name, onEnd?: () => void): void;
  /** Plays the chime for a right or wrong answer. The spoken reaction waits until it's over. */
  playChime(name: Name): void;
  /** Repeats the sound until it is stopped. One that is still loading begins as soon as it can. */
  loopSound(name: Name): void;
  stopSound(name: Name): void;
  getSound(name: Name): ZSound | undefined;
  /** Stops and releases all sounds, without a call of their `onEnd`. */
  unregisterSounds(): void;
}

interface Options {
  /** The name of the sounds' group, if other code plays sounds in it, too. */
  group?: string;
  volume?: number;
}

/**
 * The sounds of one screen or component. `registerSounds` loads them, and they are released at the latest when the
 * component goes. `table` has to be a constant: whenever it changes, the sounds are released.
 */
export function useComponentSound<Name extends string>(
  table: Readonly<Record<Name, AnySource>>,
  { group, volume = 1 }: Options = {},
): ComponentSounds<Name> {
  const ownGroup = `component:${useId()}`;
  const groupName = group ?? ownGroup;
  const sounds = useMemo(() => createSounds(table, groupName, volume), [table, groupName, volume]);
  useEffect(() => sounds.unregisterSounds, [sounds]);
  return sounds;
}

function createSounds<Name extends string>(
  table: Readonly<Record<Name, AnySource>>,
  groupName: string,
  volume: number,
): ComponentSounds<Name> {
  const looping = new Set<string>();

  const loop = (name: string) => {
    const sound = SoundService.getSound(groupName, name);
    if (!sound || sound.model.isPlaying()) return;
    sound.model.setNumberOfLoops(-1);
    SoundService.playSound(groupName, name);
  };

  return {
    registerSounds: () => {
      SoundService.addSoundGroup(groupName, { volume, status: 1 });
      for (const [name, sound] of Object.entries<AnySource>(table)) {
        SoundService.registerSound(name, { groupName, sound }, () => {
          if (looping.has(name)) loop(name);
        });
      }
    },
    playSound: (name, onEnd) => {
      if (!areSoundsWanted()) onEnd?.();
      else SoundService.playSound(groupName, name, isOver => isOver && onEnd?.());
    },
    playChime: name => {
      if (areSoundsWanted()) SoundService.playChime(groupName, name);
    },
    loopSound: name => {
      if (!areSoundsWanted()) return;
      looping.add(name);
      loop(name);
    },
    stopSound: name => {
      looping.delete(name);
      SoundService.stopSound(groupName, name);
    },
    getSound: name => SoundService.getSound(groupName, name)?.model,
    unregisterSounds: () => {
      looping.clear();
      SoundService.stopSoundGroupAndRelease(groupName, true);
    },
  };
}
