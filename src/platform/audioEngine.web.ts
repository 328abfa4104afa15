import type { DecodedSound } from './audioEngine';

const WAKING_EVENTS = ['pointerdown', 'pointerup', 'touchend', 'keydown'] as const;

/** Seconds: a sound cut off at once clicks. */
const FADE_OUT = 0.03;

/** That of the app's recordings. */
const SAMPLE_RATE = 44_100;

let context: AudioContext | undefined;
/** Reads files without opening the audio output. */
let reader: OfflineAudioContext | undefined;
let wokenAt = Number.NEGATIVE_INFINITY;

/**
 * A browser keeps quiet until the first touch, and a phone call or a hidden page can silence it again. What was started
 * meanwhile waits at its beginning, since the engine's clock stands still, and sounds with the next touch.
 */
function wake(): void {
  if (!context || context.state === 'running') return;
  wokenAt = performance.now();
  // Refused until the child touches the page: the next touch asks again.
  context.resume().catch(() => {});
}

/** Whether what seems to play already is heard only since this very touch. */
export const isJustWoken = (): boolean => performance.now() - wokenAt < 1000;

function getContext(): AudioContext {
  if (!context) {
    context = new AudioContext({ latencyHint: 'interactive' });
    for (const event of WAKING_EVENTS) window.addEventListener(event, wake, { capture: true, passive: true });
    document.addEventListener('visibilitychange', wake);
  }
  return context;
}

export const getAudioTime = (): number => getContext().currentTime;

/**
 * A browser stands still while it opens its audio output: this chooses a moment when nobody waits for anything else.
 */
export function openOutput(): void {
  getContext();
}

/** An iPad in silent mode would play nothing. Other browsers have no such session: they mix all sound by themselves. */
export function playBesideOtherApps(): void {
  const { audioSession } = navigator as Navigator & { audioSession?: { type: string } };
  if (audioSession) audioSession.type = 'playback';
}

export async function decodeSound(source: string | number): Promise<DecodedSound> {
  // What a child sees comes before what it hears.
  const answer = await fetch(String(source), { priority: 'low' });
  if (!answer.ok) throw new Error(`${answer.status} for ${source}`);
  reader ??= new OfflineAudioContext(1, 1, SAMPLE_RATE);
  const buffer = await reader.decodeAudioData(await answer.arrayBuffer());
  return {
    duration: buffer.duration,
    start({ from, volume, loop, onEnd }) {
      const audio = getContext();
      const gain = new GainNode(audio, { gain: volume });
      gain.connect(audio.destination);
      const node = new AudioBufferSourceNode(audio, { buffer, loop });
      node.connect(gain);
      node.onended = () => {
        gain.disconnect();
        onEnd();
      };
      node.start(0, from);
      return {
        setVolume: next => {
          gain.gain.value = next;
        },
        stop: () => {
          node.onended = () => gain.disconnect();
          gain.gain.setTargetAtTime(0, audio.currentTime, FADE_OUT / 4);
          node.stop(audio.currentTime + FADE_OUT);
        },
      };
    },
  };
}
