import type { DecodedSound } from './audioEngine';

const WAKING_EVENTS = ['pointerdown', 'pointerup', 'touchend', 'keydown'] as const;

/** Seconds: a sound cut off at once clicks. */
const FADE_OUT = 0.03;

let context: AudioContext | undefined;

/**
 * A browser keeps quiet until the first touch, and a phone call or a hidden page can silence it again. What was started
 * meanwhile waits at its beginning, since the engine's clock stands still, and sounds with the next touch.
 */
function wake(): void {
  if (context && context.state !== 'running') context.resume().catch(() => {});
}

function getContext(): AudioContext {
  if (!context) {
    context = new AudioContext({ latencyHint: 'interactive' });
    for (const event of WAKING_EVENTS) window.addEventListener(event, wake, { capture: true, passive: true });
    document.addEventListener('visibilitychange', wake);
  }
  return context;
}

export const getAudioTime = (): number => getContext().currentTime;

/** Browsers mix all sound by themselves. */
export function playBesideOtherApps(): void {}

export async function decodeSound(source: string | number): Promise<DecodedSound> {
  // What a child sees comes before what it hears.
  const answer = await fetch(String(source), { priority: 'low' });
  if (!answer.ok) throw new Error(`${answer.status} for ${source}`);
  const file = await answer.arrayBuffer();
  // Not before: a browser takes a while to open its audio output, and the first screen would wait for it.
  const audio = getContext();
  const buffer = await audio.decodeAudioData(file);
  return {
    duration: buffer.duration,
    start({ from, volume, loop, onEnd }) {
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
