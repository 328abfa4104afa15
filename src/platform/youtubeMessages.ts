/** The player that sets no cookies for advertising. */
export const YOUTUBE_SITE = 'https://www.youtube-nocookie.com';

const ENDED = 0;

const OPTIONS = 'autoplay=1&playsinline=1&rel=0&iv_load_policy=3&enablejsapi=1';

export const getYoutubeAddress = (videoId: string, origin: string): string =>
  `${YOUTUBE_SITE}/embed/${encodeURIComponent(videoId)}?${OPTIONS}&origin=${encodeURIComponent(origin)}`;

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
