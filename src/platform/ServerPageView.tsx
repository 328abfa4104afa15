import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';

export interface ServerPageViewProps {
  address: string;
  /** What people hear who can't see the page. */
  title: string;
  /** To read: it scrolls, and its links open outside the app. */
  isForReading?: boolean;
  /** Sent with the request for the page. */
  headers: Record<string, string>;
  onLoad?: () => void;
  /** The page could not be fetched. */
  onError?: () => void;
  /** Texts of the server's own pages. Others can show here too, on their way back to them, and are not heard. */
  onMessage: (text: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** The sender's address may be a page's or its bare origin. */
const isFromServer = (sender: string, { origin }: URL) => sender === origin || sender.startsWith(`${origin}/`);

/** A page of our server, which may lead out to others and back again. It keeps nothing of earlier visits. */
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
