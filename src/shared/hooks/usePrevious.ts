import { useEffect, useRef } from 'react';

/** The argument of the last drawing in which it changed; nothing at the first one. */
export function usePrevious<Value>(value: Value): Value | undefined {
  'use no memo'; // Reads what an earlier drawing left behind, which is the point.
  const previous = useRef<Value>(undefined);
  useEffect(() => {
    previous.current = value;
  }, [value]);
  return previous.current;
}
