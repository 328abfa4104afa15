import { AppState } from 'react-native';
import { type AudioBuffer, AudioContext, AudioManager } from 'react-native-audio-api';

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

/** Seconds of silence at most with which an mp3 file begins. Browsers leave it out, phones would play it. */
const LEAD_IN = 0.06;
const AUDIBLE = 0.001;

let context: AudioContext | undefined;

function getContext(): AudioContext {
  if (!context) {
    const engine = new AudioContext();
    // Android would play silence in the background until the battery is empty. iOS takes the output away from an app
    // that rests or gets a call, and doesn't give it back by itself.
    AppState.addEventListener('change', state => {
      // Refused while the system holds the output; the next change asks again.
      if (state === 'background') engine.suspend().catch(() => {});
      if (state === 'active') engine.resume().catch(() => {});
    });
    context = engine;
  }
  return context;
}

/** Seconds of sound played so far; stands still while the engine does. */
export const getAudioTime = (): number => getContext().currentTime;

/** Plays with the phone's silent switch on, and beside the music of other apps. */
export function playBesideOtherApps(): void {
  // A mode that is left out reaches the system as null, which it has no use for.
  AudioManager.setAudioSessionOptions({ iosCategory: 'playback', iosMode: 'default', iosOptions: ['mixWithOthers'] });
}

/** Where a sound can be heard: a key that is pressed must answer at once. */
function findBeginning(buffer: AudioBuffer): number {
  const head = buffer.getChannelData(0).subarray(0, LEAD_IN * buffer.sampleRate);
  return Math.max(0, head.findIndex(sample => Math.abs(sample) > AUDIBLE) / buffer.sampleRate);
}

/** Phones are never silent until the first touch. */
export const isJustWoken = (): boolean => false;

/** Phones open theirs with the first sound, which costs them nothing. */
export function openOutput(): void {}

/** `source`: an address, a file path or a file of the app. */
export async function decodeSound(source: string | number): Promise<DecodedSound> {
  const audio = getContext();
  const buffer = await audio.decodeAudioData(source);
  const beginning = findBeginning(buffer);
  return {
    duration: buffer.duration - beginning,
    start({ from, volume, loop, onEnd }) {
      const gain = audio.createGain();
      gain.gain.value = volume;
      gain.connect(audio.destination);
      const node = audio.createBufferSource();
      node.buffer = buffer;
      node.loop = loop;
      node.loopStart = beginning;
      node.connect(gain);
      node.onEnded = () => {
        gain.disconnect();
        onEnd();
      };
      node.start(0, beginning + from);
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
