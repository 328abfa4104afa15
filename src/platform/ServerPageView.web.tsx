import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ServerPageViewProps } from './ServerPageView';
import { useFrameMessages } from './useFrameMessages';

/** A frame can't send headers with its request. The page is therefore fetched here, and its html put into the frame. */
export function ServerPageView({ address, title, headers, onLoad, onError, onMessage, style }: ServerPageViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [html, setHtml] = useState<string>();

  const fetchPage = useEffectEvent((signal: AbortSignal) => fetch(address, { headers, signal }));
  const tellError = useEffectEvent(() => onError?.());
  // biome-ignore lint/correctness/useExhaustiveDependencies: another address is another page
  useEffect(() => {
    const visit = new AbortController();
    const load = async () => {
      try {
        const answer = await fetchPage(visit.signal);
        if (!answer.ok) throw new Error(`The page answered ${answer.status}`);
        setHtml(await answer.text());
      } catch {
        if (!visit.signal.aborted) tellError();
      }
    };
    load();
    return () => visit.abort();
  }, [address]);

  useFrameMessages(frame, ({ origin, data }) => {
    if (origin === window.location.origin && typeof data === 'string') onMessage(data);
  });

  if (html === undefined) return null;
  return (
    <iframe
      ref={frame}
      title={title}
      srcDoc={html}
      onLoad={onLoad}
      style={{ border: 0, flex: 1, width: '100%', height: '100%', ...(StyleSheet.flatten(style) as object) }}
    />
  );
}
