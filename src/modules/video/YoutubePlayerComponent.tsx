import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { YoutubeView } from '#/platform/YoutubeView';
import { calculateWindowSize } from './calculateWindowSize';
import type { PlayerProps } from './PlayerProps';

export function YoutubePlayerComponent({ video, onEnd }: PlayerProps) {
  const { width, height } = useWindowDimensions();
  return (
    <View style={styles.screen}>
      <YoutubeView
        videoId={video?.youtubeId ?? ''}
        onEnd={onEnd}
        style={[styles.player, calculateWindowSize(width, height)]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  player: { flex: 0 },
});
