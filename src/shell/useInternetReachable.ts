import { useEffect, useState } from 'react';
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';

/** Whether a screen may offer what needs the server. */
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
