import { useState } from 'react';

/** Gives a function that tells how many seconds the view has been there. */
export function useTimeInComponentInSeconds(): () => number {
  const [start] = useState(Date.now);
  return () => (Date.now() - start) / 1000;
}
