import { type Dispatch, type RefObject, type SetStateAction, useLayoutEffect, useRef, useState } from 'react';

/** A state that timers and listeners made earlier can read through the reference. */
export function useStateWithRef<Value>(
  initialValue: Value,
): [Value, Dispatch<SetStateAction<Value>>, Readonly<RefObject<Value>>] {
  const [value, setValue] = useState(initialValue);
  const reference = useRef(value);
  useLayoutEffect(() => {
    reference.current = value;
  }, [value]);
  return [value, setValue, reference];
}
