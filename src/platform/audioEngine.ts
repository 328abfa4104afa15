import { AudioContext, AudioManager } from 'react-native-audio-api';

export interface StartOptions {
  /** Seconds into the sound. */
  from: number;
  volume: number;
  loop: boolean;
  /** The sound reached its end by itself. */
  onEnd(): void;
}

export interface Voice {
  setVolume(volume: number): void;
  stop(): void;
}

/** A sound whose samples lie in memory: it starts at once and can play many times over itself. */
export interface DecodedSound {
  readonly duration: number;
  start(options: StartOptions): Voice;
}

/** Seconds: a sound cut off at once clicks. */
const FADE_OUT = 0.03;

let context: AudioContext | undefined;
const getContext = () => {
  context ??= new AudioContext();
  return context;
};

/** Seconds of sound played so far; stands still while the engine does. */
export const getAudioTime = (): number => getContext().currentTime;

/** Plays with the phone's silent switch on, and beside the music of other apps. */
export function playBesideOtherApps(): void {
  AudioManager.setAudioSessionOptions({ iosCategory: 'playback', iosOptions: ['mixWithOthers'] });
}

/** `source`: an address, a file path or a file of the app. */
export async function decodeSound(source: string | number): Promise<DecodedSound> {
  const audio = getContext();
  const buffer = await audio.decodeAudioData(source);
  return {
    duration: buffer.duration,
    start({ from, volume, loop, onEnd }) {
      const gain = audio.createGain();
      gain.gain.value = volume;
      gain.connect(audio.destination);
      const node = audio.createBufferSource();
      node.buffer = buffer;
      node.loop = loop;
      node.connect(gain);
      node.onEnded = () => {
        gain.disconnect();
        onEnd();
      };
      node.start(0, from);
      return {
        setVolume: next => {
          gain.gain.value = next;
        },
        stop: () => {
          node.onEnded = () => gain.disconnect();
          gain.gain.setTargetAtTime(0, audio.currentTime, FADE_OUT / 4);
          node.stop(audio.currentTime + FADE_OUT);
        },
      };
    },
  };
}
