import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useFrameMessages } from './useFrameMessages';
import type { YoutubeViewProps } from './YoutubeView';
import { getYoutubeAddress, LISTENING, YOUTUBE_SITE } from './youtubeMessages';

/** Plays a film in YouTube's own player, from its start. */
export function YoutubeView({ videoId, onMessage, style }: YoutubeViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useFrameMessages(frame, ({ data }) => onMessage(data));

  return (
    <iframe
      ref={frame}
      title="YouTube"
      src={getYoutubeAddress(videoId, window.location.origin)}
      allow="autoplay; encrypted-media; fullscreen"
      // Without `allow-popups` links in the player open nothing, so that a child can't leave it.
      sandbox="allow-scripts allow-same-origin allow-presentation"
      referrerPolicy="strict-origin-when-cross-origin"
      onLoad={() => frame.current?.contentWindow?.postMessage(LISTENING, YOUTUBE_SITE)}
      style={{ border: 0, background: 'black', ...(StyleSheet.flatten(style) as object) }}
    />
  );
}
