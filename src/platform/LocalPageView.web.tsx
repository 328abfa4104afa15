import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { getPageFileAddress } from './getPageFileAddress';
import type { LocalPageViewProps } from './LocalPageView';
import { useFrameMessages } from './useFrameMessages';

/** Shows a page that ships with the app, and exchanges texts with it. */
export function LocalPageView({ ref, page, onLoad, onMessage, style }: LocalPageViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);

  useImperativeHandle(
    ref,
    () => ({ postMessage: text => frame.current?.contentWindow?.postMessage(text, window.location.origin) }),
    [],
  );

  useFrameMessages(frame, ({ origin, data }) => {
    if (origin === window.location.origin && typeof data === 'string') onMessage?.(data);
  });

  return (
    <iframe
      ref={frame}
      title={page}
      src={getPageFileAddress(`${page}/index.html`)}
      allow="autoplay; fullscreen; encrypted-media"
      onLoad={onLoad}
      style={{
        border: 0,
        flex: 1,
        minWidth: 0,
        width: '100%',
        height: '100%',
        ...(StyleSheet.flatten(style) as object),
      }}
    />
  );
}
