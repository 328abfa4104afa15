import { useEffect } from 'react';

interface SharedFlag<Value> {
  /** Views that show the flag now. */
  count: number;
  calls: number;
  current: Value;
}

const flags = new Map<string, SharedFlag<unknown>>();

/**
 * A flag that all views with the same key share. It takes a new value when as many changes were asked for as there are
 * views.
 */
export function useGlobalNeedToUpdate<Value>(key: string, initialValue: Value) {
  const flag = (flags.get(key) ?? { count: 0, calls: 0, current: initialValue }) as SharedFlag<Value>;
  flags.set(key, flag);

  useEffect(() => {
    flag.count += 1;
    return () => {
      flag.count -= 1;
    };
  }, [flag]);

  const changeNeedToUpdate = (value: Value) => {
    flag.calls += 1;
    if (flag.calls < flag.count) return;
    flag.current = value;
    flag.calls = 0;
  };
  return { needToUpdate: flag as Readonly<SharedFlag<Value>>, changeNeedToUpdate };
}
