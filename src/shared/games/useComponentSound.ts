import { useEffect, useId, useState } from 'react';
import { areSoundsWanted } from '#/core/store/selectors';
import type { AnySource } from '#/shared/getSource';
import { SoundService } from '#/shared/SoundService';
import type { ZSound } from '#/shared/ZSound';

interface ComponentSounds<Name extends string> {
  registerSounds(): void;
  /** `onEnd` comes when the sound is over; at once when it isn't loaded or the user wants no sounds. */
  playSound(name: Name, onEnd?: () => void): void;
  stopSound(name: Name): void;
  getSound(name: Name): ZSound | undefined;
  /** Silences and frees them all. What waited for an end waits no longer. */
  unregisterSounds(): void;
}

/** Sounds that belong to one component alone: loaded when its scene begins, gone at the latest when it goes. */
export function useComponentSound<Name extends string>(
  table: Readonly<Record<Name, AnySource>>,
): ComponentSounds<Name> {
  const group = `component:${useId()}`;
  const [sounds] = useState(() => createSounds(table, group));
  useEffect(() => sounds.unregisterSounds, [sounds]);
  return sounds;
}

function createSounds<Name extends string>(
  table: Readonly<Record<Name, AnySource>>,
  groupName: string,
): ComponentSounds<Name> {
  return {
    registerSounds: () => {
      SoundService.addSoundGroup(groupName, { volume: 1, status: 1 });
      for (const [name, sound] of Object.entries<AnySource>(table)) {
        SoundService.registerSound(name, { groupName, sound });
      }
    },
    playSound: (name, onEnd) => {
      if (!areSoundsWanted()) onEnd?.();
      else SoundService.playSound(groupName, name, isOver => isOver && onEnd?.());
    },
    stopSound: name => SoundService.stopSound(groupName, name),
    getSound: name => SoundService.getSound(groupName, name)?.model,
    unregisterSounds: () => SoundService.stopSoundGroupAndRelease(groupName, true),
  };
}
