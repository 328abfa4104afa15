import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { YoutubeViewProps } from './YoutubeView';
import { getYoutubeAddress, isEndOfFilm, LISTENING, YOUTUBE_SITE } from './youtubeMessages';

/** Plays a film in YouTube's own player, from its start. */
export function YoutubeView({ videoId, onEnd, style }: YoutubeViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const receive = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow && isEndOfFilm(data)) onEnd();
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <iframe
      ref={frame}
      title="YouTube"
      src={getYoutubeAddress(videoId, window.location.origin)}
      allow="autoplay; encrypted-media; fullscreen"
      // No pop-ups: nothing in the player leads a child out of it.
      sandbox="allow-scripts allow-same-origin allow-presentation"
      referrerPolicy="strict-origin-when-cross-origin"
      onLoad={() => frame.current?.contentWindow?.postMessage(LISTENING, YOUTUBE_SITE)}
      style={{ border: 0, background: 'black', ...(StyleSheet.flatten(style) as object) }}
    />
  );
}
