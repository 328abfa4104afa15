import type { PlayerEvents } from './PlayerEvents';

const SITE = 'https://player.vimeo.com';
const OPTIONS = 'autoplay=1&playsinline=1&title=0&byline=0&portrait=0&dnt=1';

interface PlayerMessage {
  event?: string;
  /** In an answer: the method that was asked for. */
  method?: string;
  data?: { message?: string };
}

/** Plays a film in the film service's own player, in a frame. The returned function halts it. */
export function playOutsideFilm(
  screen: HTMLElement,
  id: string,
  { onPlaying, onEnd, onError }: PlayerEvents,
): () => void {
  const frame = document.createElement('iframe');
  const ask = (method: string, value?: string) => frame.contentWindow?.postMessage({ method, value }, SITE);

  window.addEventListener('message', ({ source, origin, data }) => {
    if (source !== frame.contentWindow || origin !== SITE) return;
    const { event, method, data: details }: PlayerMessage = typeof data === 'string' ? JSON.parse(data) : data;
    // The player reports only events that were asked for.
    if (event === 'ready' || method === 'ping') {
      screen.className = 'playing';
      for (const name of ['timeupdate', 'ended', 'error']) ask('addEventListener', name);
    }
    if (event === 'timeupdate') onPlaying();
    if (event === 'ended') onEnd();
    if (event === 'error') onError(details?.message ?? 'The film could not be played');
  });

  frame.title = 'Film';
  frame.allow = 'autoplay; fullscreen; encrypted-media';
  frame.src = `${SITE}/video/${encodeURIComponent(id)}?${OPTIONS}`;
  frame.onload = () => ask('ping');
  screen.append(frame);
  return () => ask('pause');
}
