import { useEffect, useRef } from 'react';

/** The value of the last drawing; undefined at the first one. */
export function usePrevious<Value>(value: Value): Value | undefined {
  'use no memo'; // The compiler doesn't expect a component to read a reference while it is drawn, as this does.
  const previous = useRef<Value>(undefined);
  useEffect(() => {
    previous.current = value;
  }, [value]);
  return previous.current;
}
