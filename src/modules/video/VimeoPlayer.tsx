import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { type PageHandle, PageHost } from '#/shared/games/PageHost';
import { useIsSeen } from '#/shared/hooks/useIsSeen';
import type { VimeoPageInput, VimeoPageOutput } from '#contract/pageMessages';
import type { PlayerProps } from './PlayerProps';

/** The local page that plays films of the film service and of the app's own server. */
export function VimeoPlayer({ video, onEnd }: PlayerProps) {
  const page = useRef<PageHandle<VimeoPageInput>>(null);
  const isSeen = useIsSeen();
  // A child who comes back goes on with a press on the film.
  useEffect(() => {
    if (!isSeen) page.current?.send({ type: 'pause' });
  }, [isSeen]);

  return (
    <PageHost<VimeoPageInput, VimeoPageOutput>
      ref={page}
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
