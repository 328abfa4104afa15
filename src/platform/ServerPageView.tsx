import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';

export interface ServerPageViewProps {
  address: string;
  /** What screen readers call the page. */
  title: string;
  /** For a page to read: it scrolls, and its links open outside the app. */
  isForReading?: boolean;
  /** Sent with the request for the page. */
  headers: Record<string, string>;
  onLoad?: () => void;
  /** The page could not be fetched. */
  onError?: () => void;
  /** Called with the messages of our server's pages. Other sites can show here, too; their messages are ignored. */
  onMessage: (text: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** `sender` is the address of a page, or only its origin. */
const isFromServer = (sender: string, { origin }: URL) => sender === origin || sender.startsWith(`${origin}/`);

/** Shows a page of our server, which may lead to other sites and back, as a sign-in does. No cookies are kept. */
export function ServerPageView({
  address,
  title,
  isForReading = false,
  headers,
  onLoad,
  onError,
  onMessage,
  style,
}: ServerPageViewProps) {
  return (
    <WebView
      accessibilityLabel={title}
      source={{ uri: address, headers }}
      style={styles.page}
      containerStyle={style}
      onLoad={onLoad}
      onError={onError}
      onMessage={({ nativeEvent: { url, data } }) => {
        if (isFromServer(url, new URL(address))) onMessage(data);
      }}
      originWhitelist={isForReading ? [new URL(address).origin] : ['https://*', 'http://*']}
      incognito
      domStorageEnabled
      textZoom={100}
      scrollEnabled={isForReading}
      bounces={false}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      overScrollMode="never"
      mediaPlaybackRequiresUserAction={false}
      allowsInlineMediaPlayback
      androidLayerType="hardware"
    />
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } });
