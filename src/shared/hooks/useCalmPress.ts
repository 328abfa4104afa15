import { useRef } from 'react';

const PAUSE = 600;

/**
 * For buttons that delete something. A second press right after the first is ignored, as it would hit whatever has come
 * to lie below the finger.
 */
export function useCalmPress<Thing = void>(action: (thing: Thing) => void): (thing: Thing) => void {
  const last = useRef(0);
  return thing => {
    if (Date.now() - last.current < PAUSE) return;
    last.current = Date.now();
    action(thing);
  };
}
