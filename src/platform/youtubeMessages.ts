/** The player that sets no cookies for advertising. */
export const YOUTUBE_SITE = 'https://www.youtube-nocookie.com';

const ENDED = 0;

const OPTIONS = 'autoplay=1&playsinline=1&rel=0&iv_load_policy=3&enablejsapi=1';

export const getYoutubeAddress = (videoId: string, origin: string): string =>
  `${YOUTUBE_SITE}/embed/${encodeURIComponent(videoId)}?${OPTIONS}&origin=${encodeURIComponent(origin)}`;

/** Asks the player in a frame to tell what it does. */
export const LISTENING = JSON.stringify({ event: 'listening', channel: 'widget' });

/** What the player says with this message: whether its film is over, and perhaps how many seconds it has played. */
export function readPlayerMessage(message: unknown): { hasEnded: boolean; seconds?: number } {
  try {
    const { event, info } = JSON.parse(String(message));
    const hasEnded = (event === 'onStateChange' && info === ENDED) || info?.playerState === ENDED;
    return { hasEnded, seconds: info?.currentTime };
  } catch {
    // Not from the player's own protocol.
    return { hasEnded: false };
  }
}
