import { StyleSheet } from 'react-native';
import { PageHost } from '#/shared/games/PageHost';
import type { VimeoPageInput, VimeoPageOutput } from '#contract/pageMessages';
import type { PlayerProps } from './PlayerProps';

/** The local page that plays films of the film service and of the app's own server. */
export function VimeoPlayer({ video, onEnd }: PlayerProps) {
  return (
    <PageHost<VimeoPageInput, VimeoPageOutput>
      page="vimeo-player"
      name="vimeo"
      framedSite="https://player.vimeo.com"
      state={{ type: 'config', data: { id: video?.vimeoId ?? '' } }}
      onMessage={({ type }) => type === 'onEnd' && onEnd()}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: 'black' } });
