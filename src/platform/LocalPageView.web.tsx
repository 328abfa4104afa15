import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { LocalPageViewProps } from './LocalPageView';

/** A page that ships with the app, and the texts that go there and back. */
export function LocalPageView({ ref, page, onLoad, onMessage, style }: LocalPageViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const latestOnMessage = useRef(onMessage);

  useImperativeHandle(
    ref,
    () => ({ postMessage: text => frame.current?.contentWindow?.postMessage(text, window.location.origin) }),
    [],
  );

  useEffect(() => {
    latestOnMessage.current = onMessage;
  }, [onMessage]);

  useEffect(() => {
    const receive = (event: MessageEvent) => {
      // Other frames and windows may write to this one too.
      if (event.source !== frame.current?.contentWindow || event.origin !== window.location.origin) return;
      if (typeof event.data === 'string') latestOnMessage.current?.(event.data);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, []);

  return (
    <iframe
      ref={frame}
      title={page}
      src={`/app/Web.bundle/${page}/index.html`}
      allow="autoplay; fullscreen; encrypted-media"
      onLoad={onLoad}
      style={{ border: 0, flex: 1, width: '100%', height: '100%', ...(StyleSheet.flatten(style) as object) }}
    />
  );
}
