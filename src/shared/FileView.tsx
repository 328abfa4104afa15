import type { ComponentType } from 'react';
import { Image, type ImageProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { File } from '#/core/content/File';
import { captureMessage } from '#/platform/crashReports';
import { SvgView } from '#/platform/SvgView';

import { useAttempts } from './hooks/useAttempts';
import { Spinner } from './Spinner';
import { moderateScale, SPACING } from './scaling';
import { VideoPlayer } from './VideoPlayer';

export interface FileViewProps {
  /** Anything but a `File` draws nothing. */
  file: unknown;
  resizeMode?: 'contain' | 'cover' | 'stretch';
  /** Called when the file can be seen. */
  onLoadEnd?: () => void;
  /** Called when the file can't be loaded. Its place stays empty. */
  onError?: () => void;
  /** Draws plain pictures, for example a view that keeps them. */
  imageComponent?: ComponentType<ImageProps>;
  style?: StyleProp<ViewStyle>;
  /** Tells screen readers what the file shows, where no text says it. */
  accessibilityLabel?: string;
}

/** Draws any media file of the server by its kind: video, svg drawing or picture. */
export function FileView({ onError, ...props }: FileViewProps) {
  const { attempt, noteFailure } = useAttempts();
  const handleError = () => {
    noteFailure();
    onError?.();
  };
  return <FileAttempt key={attempt} onError={handleError} {...props} />;
}

function FileAttempt({
  file,
  resizeMode = 'contain',
  onLoadEnd,
  onError,
  imageComponent: Picture = Image,
  style,
  accessibilityLabel,
}: FileViewProps) {
  if (!(file instanceof File)) return null;
  const handleError = () => {
    captureMessage('A file is missing', { url: file.url });
    onError?.();
  };

  if (file.isVideo()) {
    return (
      <View style={styles.video}>
        <Spinner style={styles.spinner} size={moderateScale(SPACING.big)} color="#6852C2" />
        <VideoPlayer
          accessibilityLabel={accessibilityLabel}
          source={file.url}
          resizeMode={resizeMode}
          repeat={file.loop}
          controls={Boolean(file.vimeoId)}
          style={[styles.player, style]}
          onLoad={onLoadEnd}
          onError={handleError}
        />
      </View>
    );
  }
  if (file.isSvg()) {
    return (
      <SvgView
        accessibilityLabel={accessibilityLabel}
        xml={file.getContent()}
        address={file.url}
        resizeMode={resizeMode}
        style={style}
        onLoad={onLoadEnd}
        onError={handleError}
      />
    );
  }
  return (
    <Picture
      accessibilityLabel={accessibilityLabel}
      source={{ uri: file.url }}
      resizeMode={resizeMode}
      style={[styles.picture, style as object]}
      onLoad={onLoadEnd}
      onError={handleError}
    />
  );
}

const styles = StyleSheet.create({
  video: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  spinner: { position: 'absolute' },
  player: { width: '100%', height: '100%', zIndex: 2 },
  picture: { width: '100%', height: '100%' },
});
