import type { PlayerEvents } from './PlayerEvents';

/** Some browsers play films with sound only after the first touch. Until then the film plays without. */
async function start(film: HTMLVideoElement): Promise<void> {
  try {
    await film.play();
  } catch {
    film.muted = true;
    await film.play();
  }
}

/**
 * Plays a film of our own. A touch anywhere turns on a missing sound, or else halts the film or lets it go on. The
 * returned function halts it, too.
 */
export function playOwnFilm(
  screen: HTMLElement,
  address: string,
  { onPlaying, onEnd, onError }: PlayerEvents,
): () => void {
  const film = document.createElement('video');
  film.playsInline = true;
  film.disablePictureInPicture = true;
  film.src = address;
  const button = document.createElement('button');
  button.type = 'button';
  button.ariaLabel = 'Play';

  film.onplaying = () => {
    screen.className = 'playing';
  };
  film.onpause = () => {
    if (!film.ended) screen.className = 'halted';
  };
  film.ontimeupdate = onPlaying;
  film.onended = onEnd;
  film.onerror = () => onError(film.error?.message || 'The film could not be loaded');
  screen.onclick = () => {
    if (film.paused) film.play();
    else if (!film.muted) film.pause();
    film.muted = false;
  };
  screen.append(film, button);
  start(film).catch(() => {
    screen.className = 'halted';
  });
  return () => film.pause();
}
