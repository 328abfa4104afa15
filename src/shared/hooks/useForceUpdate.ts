import { useReducer } from 'react';

/** Gives a function that draws the view again. */
export function useForceUpdate(): () => void {
  const [, forceUpdate] = useReducer((count: number) => count + 1, 0);
  return forceUpdate;
}
