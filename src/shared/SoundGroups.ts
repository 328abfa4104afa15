import { appStore } from '#/core/store/appStore';
import { setActiveSound } from '#/core/store/globalActions';
import { captureException } from '#/platform/crashReports';

import { AssetsService } from './AssetsService';
import { type AnySource, getSource, isPackedAssetRef } from './getSource';
import { ZSound } from './ZSound';

export type OnSoundEnd = (success: boolean) => void;

export interface RegisteredSound {
  model: ZSound;
  /** Called when the sound ends. Only set while it plays. */
  onEnd?: OnSoundEnd;
}

export interface SoundGroup {
  status: number;
  volume: number;
  sounds: Map<string, RegisteredSound>;
}

export interface SoundOptions {
  groupName: string;
  sound: AnySource;
  volume?: number;
  /** Called when the file can't be loaded, which is then not tried again. */
  onFailed?: () => void;
}

type OnRegistered = (registered: { soundName: string; model: ZSound }) => void;

/**
 * Milliseconds before each further try to load a file. After the last one, a file of an asset pack is only tried again
 * when its pack has been fetched.
 */
const RETRY_PAUSES = [0, 1000, 4000, 15000];

/**
 * Loads sounds and keeps them by group and name. Each is loaded once in its group; a load that fails is tried again.
 */
export class SoundGroups {
  readonly groups = new Map<string, SoundGroup>();
  /** The loads that are running, by "<group>:<name>". */
  private readonly pendingSounds = new Map<string, symbol>();

  addSoundGroup(name: string, { volume, status }: { volume: number; status: number }): void {
    if (!this.groups.has(name)) this.groups.set(name, { volume, status, sounds: new Map() });
  }

  /** Loads a sound once in its group; `onRegistered` runs when it can be played, at once if it already can. */
  registerSound(name: string, options: SoundOptions, onRegistered: OnRegistered = () => {}) {
    const group = this.groups.get(options.groupName);
    const key = `${options.groupName}:${name}`;
    if (!group || this.pendingSounds.has(key) || !options.sound) return undefined;

    const present = group.sounds.get(name);
    if (present) {
      onRegistered({ soundName: name, model: present.model });
      return present;
    }
    return this.loadSound(name, options, onRegistered, 0);
  }

  getSound(group: string, name: string): RegisteredSound | undefined {
    return this.groups.get(group)?.sounds.get(name);
  }

  isSoundPlaying(group: string, name: string): boolean {
    return this.getSound(group, name)?.model.isPlaying() ?? false;
  }

  releaseSounds(names: string[]): void {
    for (const [groupName, { sounds }] of this.groups) {
      for (const name of names) {
        this.pendingSounds.delete(`${groupName}:${name}`);
        const model = sounds.get(name)?.model;
        if (model?.isPlaying()) appStore.dispatch(setActiveSound({ name, group: groupName }, false));
        model?.stop(() => model.release());
        sounds.delete(name);
      }
    }
  }

  /** Forgets the group's sounds, and those that are still loading: they must not start to play later. */
  protected emptyGroup(groupName: string): void {
    this.groups.get(groupName)?.sounds.clear();
    for (const key of this.pendingSounds.keys()) {
      if (key.startsWith(`${groupName}:`)) this.pendingSounds.delete(key);
    }
  }

  private loadSound(name: string, options: SoundOptions, onRegistered: OnRegistered, failures: number) {
    const key = `${options.groupName}:${name}`;
    const load = Symbol(key);
    this.pendingSounds.set(key, load);

    const handleLoad = (error?: unknown) => {
      const group = this.groups.get(options.groupName);
      if (this.pendingSounds.get(key) !== load || !group) {
        sound.model.release();
        return;
      }
      if (error) {
        this.retryLoad(name, options, onRegistered, failures, error);
        return;
      }
      this.pendingSounds.delete(key);
      sound.model.setVolume(options.volume || group.volume);
      group.sounds.set(name, sound);
      onRegistered({ soundName: name, model: sound.model });
    };

    const source = getSource(options.sound);
    const sound: RegisteredSound = { model: new ZSound(source, handleLoad) };
    if (!source) setTimeout(() => handleLoad(new Error(`${key} lies in a pack that isn't there`)), 0);
    return sound;
  }

  private retryLoad(
    name: string,
    options: SoundOptions,
    onRegistered: OnRegistered,
    failures: number,
    error: unknown,
  ): void {
    const key = `${options.groupName}:${name}`;
    const load = this.pendingSounds.get(key);
    const retry = () => {
      if (this.pendingSounds.get(key) === load) this.loadSound(name, options, onRegistered, failures + 1);
    };

    if (options.onFailed) {
      this.pendingSounds.delete(key);
      options.onFailed();
    } else if (failures < RETRY_PAUSES.length) {
      setTimeout(retry, RETRY_PAUSES[failures]);
    } else if (isPackedAssetRef(options.sound)) {
      const { packName } = options.sound;
      const unsubscribe = AssetsService.subscribe('success', readyPack => {
        if (readyPack !== packName) return;
        unsubscribe();
        retry();
      });
    } else {
      this.pendingSounds.delete(key);
      captureException(error, { sound: key });
    }
  }
}
