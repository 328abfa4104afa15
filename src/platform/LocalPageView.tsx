import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Platform, type StyleProp, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';

export interface LocalPageHandle {
  postMessage(text: string): void;
}

export interface LocalPageViewProps {
  ref?: Ref<LocalPageHandle>;
  /** A folder of `Web.bundle`. */
  page: string;
  /** The page has loaded, or, in a browser without a network, the browser's error page in its place. */
  onLoad?: () => void;
  onMessage?: (text: string) => void;
  /** The one site, such as "https://player.vimeo.com", whose pages may show in a frame of this page. */
  framedSite?: string;
  style?: StyleProp<ViewStyle>;
}

const FOLDER = Platform.OS === 'android' ? 'file:///android_asset/Web.bundle' : 'Web.bundle';

/** Shows a page that ships with the app, and exchanges texts with it. */
export function LocalPageView({ ref, page, onLoad, onMessage, framedSite, style }: LocalPageViewProps) {
  const webView = useRef<WebView>(null);
  // A phone short of memory ends web pages while the app is in the background. With another `key` the page loads anew.
  const [life, setLife] = useState(0);
  const renew = () => setLife(before => before + 1);
  const address = `${FOLDER}/${page}/index.html`;
  useImperativeHandle(ref, () => ({ postMessage: text => webView.current?.postMessage(text) }), []);

  return (
    <WebView
      key={life}
      ref={webView}
      onRenderProcessGone={renew}
      onContentProcessDidTerminate={renew}
      source={{ uri: address }}
      // Without this iOS reads only `index.html`, not the page's script and pictures.
      allowingReadAccessToURL={FOLDER}
      style={{ backgroundColor: 'transparent' }}
      // The container takes the style: it is the view whose size and place count in the layout.
      containerStyle={style}
      onLoadEnd={onLoad}
      onMessage={event => {
        const { url, data } = event.nativeEvent;
        // Android names only the sender's origin, and for a file of the app that is "null".
        if (url === 'null' || url.includes(`Web.bundle/${page}/`)) onMessage?.(data);
      }}
      // The page is ours and never leaves its folder: a link inside it opens nothing.
      onShouldStartLoadWithRequest={({ url, isTopFrame }) =>
        url.includes(`Web.bundle/${page}/`) ||
        (!isTopFrame && framedSite !== undefined && url.startsWith(`${framedSite}/`))
      }
      originWhitelist={['*']}
      allowFileAccess
      allowFileAccessFromFileURLs
      allowUniversalAccessFromFileURLs
      mediaPlaybackRequiresUserAction={false}
      allowsInlineMediaPlayback
      textZoom={100}
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      overScrollMode="never"
      androidLayerType="hardware"
    />
  );
}
