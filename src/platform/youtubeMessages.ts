/** The player that sets no cookies for advertising. */
export const YOUTUBE_SITE = 'https://www.youtube-nocookie.com';

const ENDED = 0;

export function getYoutubeAddress(videoId: string, origin: string): string {
  const options = new URLSearchParams({
    autoplay: '1',
    playsinline: '1',
    rel: '0',
    modestbranding: '1',
    iv_load_policy: '3',
    enablejsapi: '1',
    origin,
  });
  return `${YOUTUBE_SITE}/embed/${encodeURIComponent(videoId)}?${options}`;
}

/** Asks the player in a frame to tell what it does. */
export const LISTENING = JSON.stringify({ event: 'listening', channel: 'widget' });

/** Whether the player says with this message that its film is over. */
export function isEndOfFilm(message: unknown): boolean {
  try {
    const { event, info } = JSON.parse(String(message));
    return (event === 'onStateChange' && info === ENDED) || info?.playerState === ENDED;
  } catch {
    // Not from the player's own protocol.
    return false;
  }
}
