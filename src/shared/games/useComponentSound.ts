import { useEffect, useId, useMemo } from 'react';
import { areSoundsWanted } from '#/core/store/selectors';
import type { AnySource } from '#/shared/getSource';
import { SoundService } from '#/shared/SoundService';
import type { ZSound } from '#/shared/ZSound';

interface ComponentSounds<Name extends string> {
  registerSounds(): void;
  /** `onEnd` comes when the sound is over; at once when it isn't loaded or the user wants no sounds. */
  playSound(name: Name, onEnd?: () => void): void;
  /** Tells how it went: a kind word waits for its end. */
  playChime(name: Name): void;
  /** Sounds on and on; one that is still loading begins as soon as it can. */
  loopSound(name: Name): void;
  stopSound(name: Name): void;
  getSound(name: Name): ZSound | undefined;
  /** Silences and frees them all. What waited for an end waits no longer. */
  unregisterSounds(): void;
}

interface Options {
  /** A name for the sounds' group, where others play in it, too. */
  group?: string;
  volume?: number;
}

/**
 * Sounds that belong to one screen or component alone: loaded when its scene begins, gone at the latest when it goes.
 * The table is a constant; another one takes its place with sounds of its own.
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
