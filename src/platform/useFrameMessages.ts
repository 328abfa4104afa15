import { type RefObject, useEffect, useEffectEvent } from 'react';

/** Hears what the page in a frame says; other frames and windows may write to this one too. */
export function useFrameMessages(
  frame: RefObject<HTMLIFrameElement | null>,
  onMessage: (event: MessageEvent) => void,
): void {
  const receive = useEffectEvent((event: MessageEvent) => {
    if (event.source === frame.current?.contentWindow) onMessage(event);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);
}
