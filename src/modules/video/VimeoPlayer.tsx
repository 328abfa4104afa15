import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { captureMessage } from '#/platform/crashReports';
import { type LocalPageHandle, LocalPageView } from '#/platform/LocalPageView';
import type { VimeoPageInput, VimeoPageOutput } from '#contract/pageMessages';
import type { PlayerProps } from './PlayerProps';

/** The local page that plays films of the film service and of the app's own server. */
export function VimeoPlayer({ video, onEnd }: PlayerProps) {
  const page = useRef<LocalPageHandle>(null);

  const receive = (text: string) => {
    const message = parseMessage(text);
    if (message?.type === 'webview-load') {
      const config: VimeoPageInput = { type: 'config', data: { id: video?.vimeoId ?? '' } };
      page.current?.postMessage(JSON.stringify(config));
    }
    if (message?.type === 'onEnd') onEnd();
    if (message?.type === 'webview-error') captureMessage(`webview vimeo: ${message.data?.msg}`, message.data);
  };

  return (
    <LocalPageView
      ref={page}
      page="vimeo-player"
      framedSite="https://player.vimeo.com"
      onMessage={receive}
      style={styles.page}
    />
  );
}

/** On phones the film service's own player, in its frame, can speak to the app too. */
function parseMessage(text: string): VimeoPageOutput | null {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

const styles = StyleSheet.create({ page: { backgroundColor: 'black' } });
