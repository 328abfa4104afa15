import type { StyleProp, ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';
import { deviceInfo } from './deviceInfo';
import { getYoutubeAddress, LISTENING, YOUTUBE_SITE } from './youtubeMessages';

export interface YoutubeViewProps {
  videoId: string;
  /** Gets the player's messages; `readPlayerMessage` reads them. */
  onMessage: (message: unknown) => void;
  style?: StyleProp<ViewStyle>;
}

/** YouTube's player refuses pages without an origin. An app makes one of its own id. */
const ORIGIN = `https://${deviceInfo.bundleId.toLowerCase()}`;

/** A page that holds only the player, and passes the player's messages on to the app. */
const buildPage = (videoId: string) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1, user-scalable=no">
<meta name="referrer" content="strict-origin-when-cross-origin">
<style>html, body, iframe { width: 100%; height: 100%; margin: 0; border: 0; overflow: hidden; background: black }</style>
<iframe id="player" allow="autoplay; encrypted-media; fullscreen"></iframe>
<script>
  const player = document.getElementById('player');
  player.onload = () => player.contentWindow.postMessage(${JSON.stringify(LISTENING)}, '${YOUTUBE_SITE}');
  addEventListener('message', ({ source, data }) => {
    if (source === player.contentWindow) ReactNativeWebView.postMessage(data);
  });
  player.src = ${JSON.stringify(getYoutubeAddress(videoId, ORIGIN)).replace(/</g, '\\u003c')};
</script>`;

/** Plays a film in YouTube's own player, from its start. */
export function YoutubeView({ videoId, onMessage, style }: YoutubeViewProps) {
  return (
    <WebView
      source={{ html: buildPage(videoId), baseUrl: ORIGIN }}
      style={{ backgroundColor: 'black' }}
      containerStyle={style}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      // Links in the player open nothing, so that a child can't leave it.
      onShouldStartLoadWithRequest={({ url, isTopFrame }) =>
        isTopFrame ? url.startsWith(ORIGIN) || url === 'about:blank' : url.startsWith(`${YOUTUBE_SITE}/`)
      }
      setSupportMultipleWindows={false}
      mediaPlaybackRequiresUserAction={false}
      allowsInlineMediaPlayback
      scrollEnabled={false}
      textZoom={100}
      overScrollMode="never"
      androidLayerType="hardware"
    />
  );
}
