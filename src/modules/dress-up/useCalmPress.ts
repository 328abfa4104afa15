import { useRef } from 'react';

const PAUSE = 600;

/** What is deleted makes room for the next thing, right below the finger: the second of two quick presses isn't meant for that. */
export function useCalmPress<Thing>(action: (thing: Thing) => void): (thing: Thing) => void {
  const last = useRef(0);
  return thing => {
    if (Date.now() - last.current < PAUSE) return;
    last.current = Date.now();
    action(thing);
  };
}
