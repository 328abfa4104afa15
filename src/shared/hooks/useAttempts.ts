import { useEffect, useState } from 'react';
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';

/**
 * Counts the attempts to load something. After a failure (`noteFailure`) the number goes up when the network is back.
 * As the `key` of a view it makes that view load again.
 */
export function useAttempts(): { attempt: number; noteFailure: () => void } {
  const [attempt, setAttempt] = useState(0);
  const [failedAttempt, setFailedAttempt] = useState<number>();
  const hasFailed = failedAttempt === attempt;
  useEffect(() => {
    if (hasFailed) return NetInfoWatcher.subscribe('back', () => setAttempt(attempt + 1));
  }, [hasFailed, attempt]);
  return { attempt, noteFailure: () => setFailedAttempt(attempt) };
}
