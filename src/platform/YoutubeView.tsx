import type { StyleProp, ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';
import { deviceInfo } from './deviceInfo';
import { getYoutubeAddress, isEndOfFilm, LISTENING, YOUTUBE_SITE } from './youtubeMessages';

export interface YoutubeViewProps {
  videoId: string;
  onEnd: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The player refuses pages without a name; apps give their own. */
const ORIGIN = `https://${deviceInfo.bundleId.toLowerCase()}`;

/** A page of nothing but the player, whose words it passes on. */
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
export function YoutubeView({ videoId, onEnd, style }: YoutubeViewProps) {
  return (
    <WebView
      source={{ html: buildPage(videoId), baseUrl: ORIGIN }}
      style={{ backgroundColor: 'black' }}
      containerStyle={style}
      onMessage={({ nativeEvent }) => {
        if (isEndOfFilm(nativeEvent.data)) onEnd();
      }}
      // Nothing in the player leads a child out of it.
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
