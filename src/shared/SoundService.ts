import { AppState } from 'react-native';
import { i18n } from '#/core/language/i18n';
import { appStore } from '#/core/store/appStore';
import { setActiveSound } from '#/core/store/globalActions';
import { getStoreUser } from '#/core/store/selectors';
import { captureException } from '#/platform/crashReports';
import { packsComeLater } from '#/platform/packDelivery';

import type { OpenSource } from './AssetsService';
import { type OnSoundEnd, SoundGroups } from './SoundGroups';
import { artBackground, cabinetBackground, clickSound } from './sounds/singleSounds';
import { loadSoundMaps, NO_VOICES, type SoundMaps } from './sounds/voices';
import { ZSound } from './ZSound';

/** A spoken line or music, with all that is needed to load and play it. */
export interface SoundEntry {
  name: string;
  group: string;
  path: OpenSource;
  volume?: number;
}

type ReactionKind = 'compliment' | 'encouragement';

const QUIET = 0.1;
/**
 * Milliseconds. Music that a browser loads earlier would slow down the first screen, and a card that is pressed at
 * once.
 */
const MUSIC_COMES_AFTER = 6000;
/** Narrations and the mentor speak in these groups, one at a time and with the music low. */
const SPEAKING_GROUPS = ['mentorSounds', 'problem'];

const ART_MUSIC: SoundEntry = { name: 'art-background', group: 'artSounds', path: artBackground, volume: 0.4 };
const BACKGROUND_SOUNDS: SoundEntry[] = [
  { name: 'background', group: 'cabinetSounds', path: cabinetBackground, volume: 0.4 },
  ART_MUSIC,
];

/** Recordings differ in loudness by language: the first prefix that fits holds. */
const VOICE_VOLUMES = { en: 0.3, ru: 0.3, de: 0.3, pl: 0.3, uk: 0.3, ptBr: 0.3, esMx: 1 };

export const voiceVolume = (key: string) =>
  Object.entries(VOICE_VOLUMES).find(([prefix]) => key.startsWith(prefix))?.[1] ?? 1;

const toEntries = (map: Readonly<Record<string, OpenSource>>, group: string): SoundEntry[] =>
  Object.entries(map).map(([name, path]) => ({ name, group, path, volume: voiceVolume(name) }));

/** The beginning of the keys of all lines in the current language: "ptBr" for "pt-br". */
export const getLocalePrefix = () => (i18n.language ?? '').replace(/-(.)/g, (_, letter) => letter.toUpperCase());

/** The app's one owner of sound: everything that is heard is played through it, by group and name. */
export const SoundService = new (class SoundService extends SoundGroups {
  /** The music that was loaded last. It plays in a loop. */
  background: { group: string; name: string } | undefined;
  private backgroundStopped = false;
  private prevCompliment = -1;
  private voices = { prefix: '', maps: NO_VOICES };
  /** The music asked for last; it may still be loading. */
  private wanted: { group: string; name: string } | undefined;
  /** The spoken line that was started last, or undefined if a narration has followed. It may still be loading. */
  private line: { group: string; name: string } | undefined;
  private lineEnd = Promise.resolve();
  private chimeEnd = Promise.resolve();
  private musicTimer: ReturnType<typeof setTimeout> | undefined;

  constructor() {
    super();
    ZSound.setCategory('Playback', true);
    this.addSoundGroup('cabinetSounds', { volume: 0.8, status: 1 });
    this.addSoundGroup('globalSounds', { volume: 1, status: 1 });
    this.addSoundGroup('mentorSounds', { volume: 1, status: 1 });
    this.registerSound('click', { groupName: 'cabinetSounds', sound: clickSound });
    if (!packsComeLater) this.setBackground('cabinetSounds', 'background');
    // Loads the list of a language's lines before the first one is needed.
    this.withVoices(() => {});
    i18n.on('languageChanged', () => this.withVoices(() => {}));
  }

  setBackground(group: string, name: string): void {
    const track = BACKGROUND_SOUNDS.find(entry => entry.name === name && entry.group === group);
    if (track) this.changeMusic(track);
  }

  /** The music of one game in place of the app's; the returned function brings the app's back. */
  playOwnMusic(track: SoundEntry): () => void {
    this.addSoundGroup(track.group, { volume: 1, status: 1 });
    this.changeMusic(track);
    return () => {
      this.setBackground('cabinetSounds', 'background');
      this.stopSoundGroupAndRelease(track.group);
    };
  }

  resetBgVolume(): void {
    const track = BACKGROUND_SOUNDS.find(
      ({ name, group }) => name === this.background?.name && group === this.background.group,
    );
    this.getBackgroundSound()?.model.setVolume(track?.volume ?? 1);
  }

  makeBgQuieter(): void {
    this.getBackgroundSound()?.model.setVolume(QUIET);
  }

  /** `onEnd` always comes: a sound that isn't there or may not play ends at once. */
  playSound(group: string, name: string, onEnd?: OnSoundEnd): void {
    const speaks = SPEAKING_GROUPS.includes(group);
    if (this.isSoundPlaying(group, name)) this.stopSound(group, name);
    const sound = this.getSound(group, name);

    if (speaks) {
      this.takeTurn();
      this.makeBgQuieter();
    }
    appStore.dispatch(setActiveSound({ name, group }, true));

    const handleEnd = (success = true) => {
      appStore.dispatch(setActiveSound({ name, group }, false));
      if (speaks) this.resetBgVolume();
      if (sound) sound.onEnd = undefined;
      onEnd?.(success);
    };

    if (!sound || AppState.currentState === 'background') {
      handleEnd();
      return;
    }
    sound.onEnd = handleEnd;
    sound.model.play(handleEnd);
  }

  /**
   * Plays the chime for a right or wrong answer. The spoken reaction (`playReaction`) waits until the chime is over, as
   * it is softer.
   */
  playChime(group: string, name: string): void {
    this.takeTurn();
    this.chimeEnd = new Promise(resolve => this.playSound(group, name, () => resolve()));
  }

  stopSound(group: string, name: string, release = false): void {
    const sound = this.getSound(group, name);
    if (!sound) return;
    const { model, onEnd } = sound;
    appStore.dispatch(setActiveSound({ name, group }, false));
    model.stop(() => {
      if (release) model.release();
    });
    sound.onEnd = undefined;
    onEnd?.(false);
    if (group === 'problem') this.resetBgVolume();
  }

  stopSoundGroup(group: string, except: string[] = []): void {
    // Otherwise a line that is still loading would be heard later.
    if (this.line?.group === group) this.line = undefined;
    for (const name of this.groups.get(group)?.sounds.keys() ?? []) {
      if (!except.includes(name)) this.stopSound(group, name);
    }
  }

  stopSoundGroupAndRelease(groupName: string, deleteGroup = false): void {
    for (const name of this.groups.get(groupName)?.sounds.keys() ?? []) this.stopSound(groupName, name, true);
    this.emptyGroup(groupName);
    if (deleteGroup) this.groups.delete(groupName);
  }

  pauseSound(group: string, name: string): void {
    const sound = this.getSound(group, name);
    if (!sound) return;
    sound.model.pause();
    appStore.dispatch(setActiveSound({ name, group }, false));
  }

  /** With `stop` the music stays off until `playBackground(true)` is called. */
  pauseBackground(stop = false): void {
    if (stop) this.backgroundStopped = true;
    clearTimeout(this.musicTimer);
    if (this.background) this.pauseSound(this.background.group, this.background.name);
  }

  playBackground(force = false): void {
    const user = getStoreUser();
    const sound = this.getBackgroundSound();
    if (this.backgroundStopped && !force) return;
    if (user && !user.audio.appMusic) return;
    // Music that still loads plays as soon as it can.
    this.backgroundStopped = false;
    if (!this.wanted) {
      clearTimeout(this.musicTimer);
      this.musicTimer = setTimeout(() => this.bringMusic(), MUSIC_COMES_AFTER);
      return;
    }
    if (!this.background || !sound || sound.model.isPlaying()) return;
    this.playSound(this.background.group, this.background.name);
  }

  /** Speaks a random compliment or encouragement. `onDone` is also called if the language has none. */
  playReaction(kind: ReactionKind, onDone?: () => void): void {
    this.withVoices(maps => {
      const lines = [...toEntries(maps.abSounds, 'globalSounds'), ...toEntries(maps.trainingSounds, 'globalSounds')];
      const pool = lines.filter(({ name }) => name.toLowerCase().includes(kind));
      if (pool.length === 0) {
        onDone?.();
        return;
      }
      let index: number;
      do index = Math.floor(Math.random() * pool.length);
      while (index === this.prevCompliment && pool.length > 1);
      this.prevCompliment = index;
      this.playOnce(pool[index], onDone, this.chimeEnd);
    });
  }

  playCompliment(onDone?: () => void): void {
    this.playReaction('compliment', onDone);
  }

  playEncouragement(onDone?: () => void): void {
    this.playReaction('encouragement', onDone);
  }

  playStickerSound(): void {
    this.withVoices((maps, prefix) =>
      this.playFirst(toEntries(maps.collectionsSounds, 'globalSounds'), name => name === `${prefix}$stickerBlocked`),
    );
  }

  initArtSounds(): () => void {
    return this.playOwnMusic(ART_MUSIC);
  }

  /** Loads the voices of all collections; the returned function lets them go. */
  initCollectionSounds(onReady?: () => void): () => void {
    let names: string[] | undefined;
    let closed = false;
    this.withVoices(maps => {
      if (closed) return;
      const entries = toEntries(maps.collectionsSounds, 'globalSounds');
      let waiting = entries.length;
      const countDown = () => {
        waiting -= 1;
        if (waiting === 0) onReady?.();
      };
      names = entries.map(({ name }) => name);
      for (const { name, group, path, volume } of entries) {
        this.registerSound(name, { groupName: group, sound: path, volume }, countDown);
      }
    });
    return () => {
      closed = true;
      if (names) this.releaseSounds(names);
    };
  }

  /** One of the collections' voices that `initCollectionSounds` has loaded: a hero's, or "stickerBlocked". */
  playCollectionSound(sound: string): void {
    const [group, name] = ['globalSounds', `${getLocalePrefix()}$${sound}`];
    this.takeTurn({ group, name });
    this.playSound(group, name);
  }

  playCallYourParents(): void {
    this.playCabinetSound({ sound: 'callParents' });
  }

  /** Announces a game or course by its sound name. */
  playCabinetSound(item?: { sound?: string }): void {
    const sound = item?.sound;
    if (!sound) return;
    this.withVoices(maps =>
      this.playFirst(toEntries(maps.cabinetSounds, 'cabinetSounds'), name => name.includes(sound)),
    );
  }

  isCabinetSoundPlaying(sound: string): boolean {
    return this.isSoundPlaying('cabinetSounds', `${getLocalePrefix()}$${sound}`);
  }

  playDigit(number: number): void {
    this.withVoices(maps =>
      this.playFirst(
        toEntries(maps.digitsSounds, 'globalSounds'),
        name => Number(/\d+/.exec(name)?.[0] ?? Number.NaN) === number,
      ),
    );
  }

  /** Resolves when the present spoken line is over, for a sound that should follow the line and not interrupt it. */
  waitForLine(): Promise<void> {
    return this.lineEnd;
  }

  private changeMusic({ group, name, path, volume }: SoundEntry): void {
    this.wanted = { group, name };
    this.registerSound(name, { groupName: group, sound: path, volume }, ({ model }) => {
      // Another screen may have asked for its own music while this track was loading.
      if (this.wanted?.group !== group || this.wanted.name !== name) return;
      model.setNumberOfLoops(-1);
      this.pauseBackground();
      this.background = { group, name };
      this.playBackground();
    });
  }

  private bringMusic(): void {
    if (!this.wanted) this.setBackground('cabinetSounds', 'background');
  }

  private getBackgroundSound() {
    return this.background && this.getSound(this.background.group, this.background.name);
  }

  /** Calls `use` with the lines of the current language, at once when they are there. */
  private withVoices(use: (maps: SoundMaps, prefix: string) => void): void {
    const prefix = getLocalePrefix();
    if (this.voices.prefix === prefix) {
      use(this.voices.maps, prefix);
      return;
    }
    loadSoundMaps(prefix).then(
      maps => {
        this.voices = { prefix, maps };
        use(maps, prefix);
      },
      error => {
        captureException(error);
        use(NO_VOICES, prefix);
      },
    );
  }

  private playFirst(entries: SoundEntry[], fits: (name: string) => boolean): void {
    const entry = entries.find(({ name }) => fits(name));
    if (entry) this.playOnce(entry);
  }

  /** Called before a voice speaks: ends the line and the narration that are heard, as only one may speak at a time. */
  private takeTurn(line?: { group: string; name: string }): void {
    const last = this.line;
    this.line = line;
    if (last) this.stopSound(last.group, last.name);
    this.stopSoundGroup('problem');
  }

  /** Loads a line, plays it (when the promise `after` has resolved) and releases it. */
  private playOnce({ name, group, path, volume }: SoundEntry, onDone?: () => void, after?: Promise<void>): void {
    let tellEnd = () => {};
    const end = new Promise<void>(resolve => {
      tellEnd = resolve;
    });
    const finish = () => {
      tellEnd();
      onDone?.();
    };
    const release = () => {
      this.releaseSounds([name]);
      finish();
    };
    this.takeTurn({ group, name });
    const sound = this.registerSound(name, { groupName: group, sound: path, volume, onFailed: finish }, async () => {
      await after;
      if (this.line?.name === name) this.playSound(group, name, release);
      else release();
    });
    if (sound) this.lineEnd = end;
    else finish();
  }
})();
