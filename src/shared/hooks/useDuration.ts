import dayjs from 'dayjs';
import duration, { type Duration } from 'dayjs/plugin/duration';
import { useEffect, useEffectEvent, useState } from 'react';

dayjs.extend(duration);

const SECOND = 1000;

/** Counts down from the first drawing's milliseconds, second by second; `onEnd` follows a second after the last one. */
export function useDuration(milliseconds: number, onEnd?: () => void): Duration {
  const [remaining, setRemaining] = useState(milliseconds);

  const tick = useEffectEvent(() => {
    const next = remaining - SECOND;
    if (next >= 0) setRemaining(next);
    else onEnd?.();
  });
  useEffect(() => {
    // Named here so that every new value starts the next timer.
    void remaining;
    const timer = setTimeout(tick, SECOND);
    return () => clearTimeout(timer);
  }, [remaining]);

  return dayjs.duration(remaining);
}
