import { useEffect, useState } from 'react';
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';

/** Numbers the tries to show something: what couldn't be had without a network gets another one when that is back. */
export function useAttempts(): { attempt: number; noteFailure: () => void } {
  const [attempt, setAttempt] = useState(0);
  const [failedAttempt, setFailedAttempt] = useState<number>();
  const hasFailed = failedAttempt === attempt;
  useEffect(() => {
    if (hasFailed) return NetInfoWatcher.subscribe('back', () => setAttempt(attempt + 1));
  }, [hasFailed, attempt]);
  return { attempt, noteFailure: () => setFailedAttempt(attempt) };
}
