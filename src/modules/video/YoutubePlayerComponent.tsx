import { StyleSheet, View } from 'react-native';
import { YoutubeView } from '#/platform/YoutubeView';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '#/shared/scaling';
import { calculateWindowSize } from './calculateWindowSize';
import type { PlayerProps } from './PlayerProps';

export function YoutubePlayerComponent({ video, onEnd }: PlayerProps) {
  return (
    <View style={styles.screen}>
      <YoutubeView
        videoId={video?.youtubeId ?? ''}
        onEnd={onEnd}
        style={[styles.player, calculateWindowSize(SCREEN_WIDTH, SCREEN_HEIGHT)]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  player: { flex: 0 },
});
