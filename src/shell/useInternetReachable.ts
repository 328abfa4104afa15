import { useEffect, useState } from 'react';
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';

/** Whether the server can be reached. Screens use it to offer only what works now. */
export function useInternetReachable(): boolean {
  const [isReachable, setIsReachable] = useState(!NetInfoWatcher.isOffline);
  useEffect(() => {
    const stops = [
      NetInfoWatcher.subscribe('show', () => setIsReachable(false)),
      NetInfoWatcher.subscribe('close', () => setIsReachable(true)),
      NetInfoWatcher.subscribe('hide', () => setIsReachable(true)),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
  return isReachable;
}
