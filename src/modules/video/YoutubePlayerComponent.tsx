import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { deviceEvents } from '#/core/deviceEvents';
import { YoutubeView } from '#/platform/YoutubeView';
import { readPlayerMessage } from '#/platform/youtubeMessages';
import { calculateWindowSize } from './calculateWindowSize';
import type { PlayerProps } from './PlayerProps';

export function YoutubePlayerComponent({ video, onEnd }: PlayerProps) {
  const { width, height } = useWindowDimensions();
  const place = useRef(0);
  const receive = (message: unknown) => {
    const { hasEnded, seconds = place.current } = readPlayerMessage(message);
    // A child who watches a film doesn't touch the screen, but isn't away.
    if (seconds !== place.current) deviceEvents.emit('user:tap', undefined);
    place.current = seconds;
    if (hasEnded) onEnd();
  };

  return (
    <View style={styles.screen}>
      {/* Under another screen the film ends. When the child comes back it begins anew. */}
      {useIsFocused() && (
        <YoutubeView
          videoId={video?.youtubeId ?? ''}
          onMessage={receive}
          style={[styles.player, calculateWindowSize(width, height)]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  player: { flex: 0 },
});
