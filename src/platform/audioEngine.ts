import { AppState } from 'react-native';
import { type AudioBuffer, AudioContext, AudioManager } from 'react-native-audio-api';

export interface StartOptions {
  /** Seconds into the sound. */
  from: number;
  volume: number;
  loop: boolean;
  /** Called when the sound has played to its end, not when it was stopped. */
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

/** Seconds in which a stopped sound fades out. An abrupt end would be heard as a click. */
const FADE_OUT = 0.03;

/** An mp3 file begins with at most this many seconds of silence. Browsers skip it, phones would play it. */
const LEAD_IN = 0.06;
/** Louder samples count as sound. */
const AUDIBLE = 0.001;

let context: AudioContext | undefined;

function getContext(): AudioContext {
  if (!context) {
    const engine = new AudioContext();
    // Android would play silence in the background until the battery is empty. iOS takes the audio output away in the
    // background and during a call, and doesn't give it back by itself.
    AppState.addEventListener('change', state => {
      // The system refuses this while it holds the output. The next change of the app's state tries again.
      if (state === 'background') engine.suspend().catch(() => {});
      if (state === 'active') engine.resume().catch(() => {});
    });
    context = engine;
  }
  return context;
}

/** The clock of the audio engine, in seconds. It stands still while the engine is suspended. */
export const getAudioTime = (): number => getContext().currentTime;

/** Lets the app sound though the phone's silent switch is on, and leaves the music of other apps playing. */
export function playBesideOtherApps(): void {
  // Without `iosMode` the library would give iOS null for the mode.
  AudioManager.setAudioSessionOptions({ iosCategory: 'playback', iosMode: 'default', iosOptions: ['mixWithOthers'] });
}

/** The second at which sound can first be heard. Playing begins there, so that a pressed piano key sounds at once. */
function findBeginning(buffer: AudioBuffer): number {
  const head = buffer.getChannelData(0).subarray(0, LEAD_IN * buffer.sampleRate);
  return Math.max(0, head.findIndex(sample => Math.abs(sample) > AUDIBLE) / buffer.sampleRate);
}

/** Only browsers keep sounds waiting for a touch. */
export const isJustWoken = (): boolean => false;

/** Phones open the audio output with the first sound, without delay. */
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
