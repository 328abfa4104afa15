import type { DecodedSound } from './audioEngine';

const WAKING_EVENTS = ['pointerdown', 'pointerup', 'touchend', 'keydown'] as const;

/** Seconds in which a stopped sound fades out. An abrupt end would be heard as a click. */
const FADE_OUT = 0.03;

/** Milliseconds by which a sound may end late, as it takes a moment to begin. */
const LATE = 1000;

/** The sample rate of the app's recordings. */
const SAMPLE_RATE = 44_100;

let context: AudioContext | undefined;
/** Reads files without opening the audio output. */
let reader: OfflineAudioContext | undefined;
let wokenAt = Number.NEGATIVE_INFINITY;

/**
 * Browsers play nothing until the first touch, and a phone call or a hidden page can silence them again. Sounds that
 * start meanwhile wait at their beginning, since the engine's clock stands still. The next touch lets them play.
 */
function wake(): void {
  if (!context || context.state === 'running') return;
  wokenAt = performance.now();
  // The browser refuses this until the child touches the page. The next touch tries again.
  context.resume().catch(() => {});
}

/** True just after a touch that has let waiting sounds play: they count as playing, but are heard only from now on. */
export const isJustWoken = (): boolean => performance.now() - wokenAt < 1000;

/**
 * Without loudspeakers Firefox never starts the engine's clock, so that no sound would end. A page that nobody has
 * touched yet is silent, too, but there the sounds wait for the touch.
 */
const isMute = ({ state }: AudioContext): boolean =>
  state !== 'running' && Boolean(navigator.userActivation?.hasBeenActive) && !isJustWoken();

function getContext(): AudioContext {
  if (!context) {
    context = new AudioContext({ latencyHint: 'interactive' });
    for (const event of WAKING_EVENTS) window.addEventListener(event, wake, { capture: true, passive: true });
    document.addEventListener('visibilitychange', wake);
  }
  return context;
}

export const getAudioTime = (): number => getContext().currentTime;

/** Opens the audio output. The browser freezes for a moment meanwhile, so call this when nobody waits for anything. */
export function openOutput(): void {
  getContext();
}

/** Lets the app sound on an iPad in silent mode. Only Safari has an `audioSession`; other browsers need nothing. */
export function playBesideOtherApps(): void {
  const { audioSession } = navigator as Navigator & { audioSession?: { type: string } };
  if (audioSession) audioSession.type = 'playback';
}

export async function decodeSound(source: string | number): Promise<DecodedSound> {
  // Pictures load before sounds.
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
      const end = () => {
        clearInterval(watch);
        node.onended = null;
        gain.disconnect();
        onEnd();
      };
      const watch = setInterval(() => !loop && isMute(audio) && end(), (buffer.duration - from) * 1000 + LATE);
      node.onended = end;
      node.start(0, from);
      return {
        setVolume: next => {
          gain.gain.value = next;
        },
        stop: () => {
          clearInterval(watch);
          node.onended = () => gain.disconnect();
          gain.gain.setTargetAtTime(0, audio.currentTime, FADE_OUT / 4);
          node.stop(audio.currentTime + FADE_OUT);
        },
      };
    },
  };
}
