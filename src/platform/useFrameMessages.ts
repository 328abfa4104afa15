import { type RefObject, useEffect, useEffectEvent } from 'react';

/** Calls `onMessage` with the messages of the page in this frame. Those of other frames and windows are ignored. */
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
