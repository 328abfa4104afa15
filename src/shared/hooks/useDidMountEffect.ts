import { type DependencyList, type EffectCallback, useEffect, useRef } from 'react';

/** An effect that leaves out the first drawing. */
export function useDidMountEffect(effect: EffectCallback, watched?: DependencyList): void {
  const isShown = useRef(false);
  useEffect(() => {
    if (isShown.current) return effect();
    isShown.current = true;
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what it watches
  }, watched);
}
