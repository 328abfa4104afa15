import { AppState } from 'react-native';
import { type DecodedSound, decodeSound, getAudioTime, playBesideOtherApps, type Voice } from '#/platform/audioEngine';

import type { OpenSource } from './AssetsService';

type OnEnd = (success: boolean) => void;

interface SharedSound {
  users: number;
  sound: Promise<DecodedSound>;
}

// Decoded sounds are large: all players of one file share its samples, and the last one lets them go.
const decoded = new Map<string | number, SharedSound>();

function openShared(address: string | number): Promise<DecodedSound> {
  const shared = decoded.get(address) ?? { users: 0, sound: decodeSound(address) };
  shared.users += 1;
  decoded.set(address, shared);
  return shared.sound;
}

function closeShared(address: string | number): void {
  const shared = decoded.get(address);
  if (!shared) return;
  shared.users -= 1;
  if (shared.users === 0) decoded.delete(address);
}

const players = new Set<ZSound>();
/** Looping sounds that were paused when the app went into the background. They go on when it comes back. */
const waiting = new Set<ZSound>();

/** The player of one sound file. */
export class ZSound {
  private readonly address: string | number | undefined;
  private sound: DecodedSound | undefined;
  private voice: Voice | undefined;
  private onEnd: OnEnd | undefined;
  private volume = 1;
  private loops = 0;
  /** Where the sound goes on, in seconds. */
  private position = 0;
  private startedAt = 0;
  private released = false;

  /** `onLoad` is called once, with an error or with nothing; an empty source opens nothing and never calls. */
  constructor(source: OpenSource | null | undefined, onLoad?: (error?: unknown) => void) {
    this.address = typeof source === 'object' ? source?.uri : source || undefined;
    if (this.address === undefined) return;
    players.add(this);
    openShared(this.address).then(
      sound => {
        if (!this.released) this.sound = sound;
        onLoad?.();
      },
      error => {
        this.release();
        onLoad?.(error);
      },
    );
  }

  static setCategory(_category: 'Playback', mixWithOthers: boolean): void {
    if (mixWithOthers) playBesideOtherApps();
  }

  /** Called when the app goes into the background: looping sounds are paused until `goOn`, all others end. */
  static rest(): void {
    for (const player of players) {
      if (!player.voice) continue;
      if (player.loops < 0) {
        player.pause();
        waiting.add(player);
      } else player.cutOff();
    }
  }

  static goOn(): void {
    for (const player of waiting) player.play(player.onEnd);
    waiting.clear();
  }

  /** Goes on from where the sound was paused; a playing one starts anew. */
  play(onEnd?: OnEnd): void {
    if (this.voice) this.cutOff();
    this.onEnd = onEnd;
    if (!this.sound || AppState.currentState === 'background') {
      this.finish(false);
      return;
    }
    const from = this.position % this.sound.duration || 0;
    this.startedAt = getAudioTime() - from;
    try {
      this.voice = this.sound.start({
        from,
        volume: this.volume,
        loop: this.loops < 0,
        onEnd: () => {
          this.voice = undefined;
          this.position = 0;
          this.finish(true);
        },
      });
    } catch {
      this.finish(false);
    }
  }

  pause(): void {
    waiting.delete(this);
    if (!this.voice) return;
    this.position = getAudioTime() - this.startedAt;
    this.voice.stop();
    this.voice = undefined;
  }

  stop(onStopped?: () => void): void {
    this.pause();
    this.position = 0;
    this.onEnd = undefined;
    onStopped?.();
  }

  release(): void {
    if (this.released) return;
    this.released = true;
    players.delete(this);
    this.stop();
    this.sound = undefined;
    if (this.address !== undefined) closeShared(this.address);
  }

  setVolume(volume: number): void {
    this.volume = volume;
    this.voice?.setVolume(volume);
  }

  /** -1 plays without end. */
  setNumberOfLoops(loops: number): void {
    this.loops = loops;
  }

  setCurrentTime(seconds: number): void {
    this.position = seconds;
  }

  isPlaying(): boolean {
    return this.voice !== undefined;
  }

  private cutOff(): void {
    const { onEnd } = this;
    this.stop();
    onEnd?.(false);
  }

  private finish(success: boolean): void {
    const { onEnd } = this;
    this.onEnd = undefined;
    onEnd?.(success);
  }
}
