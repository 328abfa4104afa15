import { useRef } from 'react';

const PAUSE = 600;

/**
 * For presses that take something away: the second of two quick ones isn't meant for what comes to lie below the
 * finger.
 */
export function useCalmPress<Thing = void>(action: (thing: Thing) => void): (thing: Thing) => void {
  const last = useRef(0);
  return thing => {
    if (Date.now() - last.current < PAUSE) return;
    last.current = Date.now();
    action(thing);
  };
}
